/*
 * Fetches a list of content pages and shows one of three states: numbered rows once there is data,
 * a retry view after a failure, or skeleton rows until then. A press on a row hands the whole page
 * record to the `weblinks` route, which reads its id and title from it.
 */
import {Image, Text} from 'react-native';
import {Actions} from '@/actions/actions';
import {CardPage} from '@/components/CardPage';
import {TryAgain} from '@/components/lists/TryAgain';
import {SkeletonRows} from '@/components/skeletons/SkeletonRows';
import {Tap} from '@/components/Tap';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import {useRequest} from '@/models/requests/useRequest';
import {openRoute} from '@/routing/navigate';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** The list of the tenant's content pages. */
export function CMSLinks() {
  const styles = useStyles();
  const card = useCardStyles();
  // A response without data becomes an empty list. That is truthy, so the screen then shows a page
  // without rows instead of staying on the skeleton.
  const {
    data: pages,
    hasFailed,
    reload,
  } = useRequest(async () => (await Actions.getListOfAllCmsLinks()).data ?? []);
  return (
    <TitledScreen title={Strings.LINKS}>
      {pages ? (
        <CardPage>
          {pages.map((page, i) => (
            <Tap
              key={i}
              onPress={() => openRoute('weblinks', page)}
              style={[card.card, card.row, styles.row]}
            >
              <Text style={[styles.title, card.flex]}>{`${i + 1}. ${page.title ?? ''}`}</Text>
              <Image source={ImageMap.goRight} style={[card.arrow, mirrored]} />
            </Tap>
          ))}
        </CardPage>
      ) : hasFailed ? (
        <TryAgain onPress={reload} />
      ) : (
        <SkeletonRows count={5} height={56} style={styles.skeleton} />
      )}
    </TitledScreen>
  );
}

const useStyles = makeStyles(t => ({
  row: {minHeight: 56},
  title: t.type('medium', 14),
  skeleton: {padding: gutter},
}));
