/*
 * Shows loyalty points and tiers with artwork bundled in the app, chosen by the tier's name. Data
 * comes from useLoyalty, and a small lookup turns each name into a picture and a colour. The
 * current tier and the two points tiles appear together once a tier is known, and the upcoming
 * tiers follow in a grid of two columns.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {TryAgain} from '@/components/lists/TryAgain';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {readableColourOn} from '@/theme/contrast';
import {ImageMap} from '@/theme/images';
import {gutter, height, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {useLoyalty} from '../loyalty/useLoyalty';

/**
 * Names are compared exactly, including case: 'Gold' finds its entry, while 'gold' falls through
 * to the other tier. The image values are keys of ImageMap, and as const keeps them literal so
 * that the compiler can check the lookup.
 */
const TIERS = [
  {name: 'Bronze', image: 'bronze', colour: '#8E572F'},
  {name: 'Silver', image: 'silver', colour: '#D2D2D2'},
  {name: 'Gold', image: 'gold', colour: '#BD9B4A'},
] as const;
/**
 * Stands in for each name not listed above, and for a missing one, so the lookup always has a
 * picture to give.
 */
const OTHER_TIER = {image: 'platinum', colour: '#D2D2D2'} as const;

const artOf = (name: string | null | undefined) => TIERS.find(tier => tier.name === name) ?? OTHER_TIER;

/** The user's points and tiers, with the app's own picture for each tier. */
export function Loyalty() {
  const styles = useStyles();
  // The tier's name is drawn on a card of this colour, so the tier's own colour is adjusted
  // against it before use.
  const {surface} = useTheme();
  const {data, isLoading, hasFailed, reload} = useLoyalty();
  // Worked out even before data arrives, when it gives the fallback, but drawn only inside the
  // block that requires a tier.
  const art = artOf(data?.tier?.name);
  // A response without a tier leaves out both the medal card and the points tiles, though upcoming
  // tiers are still listed. The conditions use a ternary and not &&, because a length of 0 would
  // otherwise be rendered as a bare number, which React Native rejects outside a Text. Missing
  // names or points become empty text, so 'null' never shows in the sentence.
  return (
    <TitledScreen title={Strings.LOYALTYPOINTS} busy={isLoading}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        {hasFailed ? <TryAgain onPress={reload} /> : null}
        {data?.tier ? (
          <>
            <View style={[styles.card, styles.current]}>
              <Image source={ImageMap[art.image]} style={styles.medal} resizeMode="contain" />
              <View style={styles.shrink}>
                <Text style={styles.caption}>You are at</Text>
                <Text
                  style={[styles.tierName, {color: readableColourOn(surface, art.colour, {keepHue: true})}]}
                >
                  {data.tier.name}
                </Text>
              </View>
            </View>
            <View style={styles.row}>
              <View style={[styles.tile, styles.earned]}>
                <Image
                  source={ImageMap.totalLoyaltyBackground}
                  style={styles.background}
                  resizeMode="cover"
                />
                <Text style={[styles.points, styles.white]}>{data.earned}</Text>
                <Text style={[styles.caption, styles.white]}>Total Earned Points</Text>
              </View>
              <View style={styles.tile}>
                <Text style={styles.points}>{data.used}</Text>
                <Text style={[styles.caption, styles.accent]}>Spendable points</Text>
              </View>
            </View>
          </>
        ) : null}
        {data?.upcoming.length ? (
          <Text role="heading" style={styles.heading}>
            {Strings.UPCOMING}
          </Text>
        ) : null}
        <View style={styles.grid}>
          {data?.upcoming.map(({name, points_to_reach}, index) => (
            <View key={index} style={[styles.card, styles.cell]}>
              <Image source={ImageMap[artOf(name).image]} style={styles.medal} resizeMode="contain" />
              <Text style={styles.needed}>{`${points_to_reach ?? ''} points to ${name ?? ''}`}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
    </TitledScreen>
  );
}

/**
 * Has to be set before the styles below, which read it while the module loads.
 */
const GAP = moderateScale(12);

/**
 * Two cells of 48.2% take 96.4% of a row, and space-between leaves the remaining 3.6% as the gap;
 * a third cell wraps. The tiles share their row 4 to 3, because earned raises flex from 3 to 4. In
 * background, the undefined width and height clear the size an Image takes from a bundled picture,
 * so that it can fill the tile. Colours such as white and accent must come after the text style
 * they override.
 */
const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, gap: GAP, padding: gutter},
  card: {
    alignItems: 'center',
    gap: GAP,
    padding: gutter,
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
  current: {flexDirection: 'row', justifyContent: 'center'},
  medal: {width: 75, height: 75, borderRadius: t.radius.lg},
  shrink: {flexShrink: 1},
  caption: t.type('medium', 12, t.textSecondary),
  tierName: t.type('bold', 30),
  row: {flexDirection: 'row', gap: GAP},
  tile: {
    flex: 3,
    minHeight: height / 7,
    justifyContent: 'center',
    padding: GAP,
    borderRadius: t.radius.xl,
    overflow: 'hidden',
    backgroundColor: t.tint,
  },
  earned: {flex: 4, backgroundColor: '#333336'},
  // Dimmed, to keep white text readable.
  background: {...fill, width: undefined, height: undefined, opacity: 0.6},
  points: t.type('bold', 26, t.accent),
  white: {color: '#FFFFFF'},
  accent: {color: t.accent},
  heading: {...t.type('bold', 15), marginTop: 4},
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP},
  cell: {width: '48.2%'},
  needed: {...t.type('medium', 12), textAlign: 'center'},
}));
