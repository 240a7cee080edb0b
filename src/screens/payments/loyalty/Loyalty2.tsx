/*
 * Shows the user's loyalty points, current tier and the tiers still ahead, from the one request
 * behind useLoyalty. The points tiles are laid out whatever the state of that request, while the
 * tier card and the list of upcoming tiers wait for data. After a failure a retry button appears
 * between them and starts the same request again.
 */
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TryAgain} from '@/components/lists/TryAgain';
import {Picture} from '@/components/pictures/Picture';
import {TitledScreen} from '@/components/TitledScreen';
import {TransformedText} from '@/components/TransformedText';
import {Strings} from '@/languages/strings';
import {gutter, moderateScale, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useLoyalty} from './useLoyalty';

/**
 * The tier's name goes into its label through a function, because String.replace would read
 * sequences such as $& in a plain replacement string as patterns. A tier without a name gets the
 * general card text instead.
 */
export function Loyalty2() {
  const styles = useStyles();
  // The page runs under the tab bar, so this inset is added to the gutter below the last card.
  // paddingBottom wins over the padding in styles.page, which keeps the other three sides.
  const {bottom} = useSafeAreaInsets();
  const {data, isLoading, hasFailed, reload} = useLoyalty();
  // Before the first response data is undefined. The empty default lets upcoming.length and
  // upcoming.map run without a check, while earned and used just leave their tiles blank. They are
  // not tested for truth, so a total of 0 is shown as 0.
  const {tier, earned, used, upcoming = []} = data ?? {};
  return (
    <TitledScreen title={Strings.LOYALTYPOINTS} busy={isLoading} extendsUnderTabBar>
      <ScrollView contentContainerStyle={[styles.page, {paddingBottom: bottom + gutter}]}>
        <View style={styles.tiles}>
          <View style={[styles.card, styles.tile]}>
            <Text style={styles.points}>{earned}</Text>
            <TransformedText style={styles.caption}>{Strings.POINTS_EARNED}</TransformedText>
          </View>
          <View style={[styles.card, styles.tile]}>
            <Text style={[styles.points, styles.spent]}>{used}</Text>
            <TransformedText style={[styles.caption, styles.spent]}>{Strings.POINTS_SPENT}</TransformedText>
          </View>
        </View>
        {hasFailed ? <TryAgain onPress={reload} /> : null}
        {tier ? (
          <View style={styles.card}>
            {tier.image ? (
              <Picture source={tier.image} width={width - 2 * gutter} height={moderateScale(160)} />
            ) : null}
            <View style={styles.tierText}>
              <TransformedText style={styles.caption}>{Strings.CARD_EARNED}</TransformedText>
              <Text style={styles.tierName}>{tier.name}</Text>
            </View>
          </View>
        ) : null}
        {upcoming.length ? (
          <TransformedText role="heading" style={[styles.caption, styles.heading]}>
            {Strings.ADDITIONAL_POINTS_REQUIRED_FOR}
          </TransformedText>
        ) : null}
        {upcoming.map(({name, points_to_reach}, i) => (
          <View key={i} style={[styles.card, styles.row]}>
            <Text style={styles.name}>
              {name ? Strings.LOYALTY_CARD.replace('{0}', () => name) : Strings.CARD}
            </Text>
            <Text style={styles.required}>{points_to_reach}</Text>
          </View>
        ))}
      </ScrollView>
    </TitledScreen>
  );
}

/**
 * The minimum height of points equals its line height, which keeps the tiles from jumping when the
 * numbers arrive. The spent style has to come last in a style array, since it replaces the colour
 * set by points or caption.
 */
const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, gap: moderateScale(12), padding: gutter},
  card: {borderRadius: t.radius.xl, overflow: 'hidden', backgroundColor: t.surface},
  tiles: {flexDirection: 'row', gap: moderateScale(12)},
  tile: {flex: 1, alignItems: 'flex-start', gap: 2, padding: moderateScale(16)},
  points: {...t.type('bold', 26), minHeight: textScale(34), lineHeight: textScale(34)},
  caption: {...t.type('medium', 11, t.textSecondary), textTransform: 'uppercase'},
  spent: {color: t.danger},
  tierText: {alignItems: 'flex-start', padding: moderateScale(16)},
  tierName: t.type('bold', 20),
  heading: {marginTop: 8},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: moderateScale(16),
  },
  name: {...t.type('medium', 14), flexShrink: 1},
  required: t.type('bold', 14, t.accent),
}));
