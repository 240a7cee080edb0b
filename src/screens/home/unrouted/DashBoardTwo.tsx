/*
 * Shows the home model's categories on a ring around a picture, or a retry button in place of
 * everything after a failure. `CircularList` handles turning and tells a drag from a tap; this
 * component sets the sizes and draws the items.
 */
import {Image, View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {TryAgain} from '@/components/lists/TryAgain';
import {Picture} from '@/components/pictures/Picture';
import type {HomeModel} from '@/models/home/useHome';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CircularList} from './CircularList';

/**
 * The whole circle takes 2 * 0.3 + 0.25 = 0.85 of the screen's width. At a width of 400 it is 340
 * across, and neighbouring items of 100 have centres 120 apart, so they do not overlap.
 */
const RING_SIZE = width / 4;

/** A home body with the first six categories on a circle that the user turns. */
export function DashBoardTwo({home}: {home: HomeModel}) {
  const styles = useStyles();
  if (home.hasFailed) return <TryAgain onPress={home.load} />;
  // Pass the model's own array. `CircularList` compares `data` by identity, so a copy made here
  // would turn the circle back to its start whenever this component renders.
  return (
    <View style={styles.body}>
      <CircularList
        data={home.data.categories}
        slots={6}
        radius={width * 0.3}
        itemSize={RING_SIZE}
        onPressItem={home.onPressCategory}
        renderItem={category => (
          <View style={styles.ring}>
            <Picture source={category.icon} width={40} height={40} priority="high" style={styles.icon} />
            <FittedText width={RING_SIZE - 20} style={styles.name}>
              {category.name}
            </FittedText>
          </View>
        )}
      >
        <Image source={ImageMap.mizzaroFace} style={styles.centre} resizeMode="contain" />
      </CircularList>
    </View>
  );
}

/**
 * The padding of 8 and the border of 2 in `ring` take 20 off its width, the same 20 that the
 * name's width subtracts.
 */
const useStyles = makeStyles(t => ({
  body: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: moderateScaleVertical(70)},
  ring: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 8,
    borderWidth: 2,
    borderRadius: t.radius.full,
    borderColor: t.accent,
    backgroundColor: t.surface,
  },
  icon: {borderRadius: t.radius.sm, backgroundColor: 'transparent'},
  name: {...t.type('medium', 9), textAlign: 'center'},
  centre: {width: RING_SIZE, height: RING_SIZE},
}));
