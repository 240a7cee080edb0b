/*
 * Lets the user pick a minimum and a maximum price by dragging, or by accessibility steps. Prices
 * live with the parent; what is kept here is the measured track width and, in each handle, where
 * its drag began. Every position is computed from a price with fractionOf, and every gesture is
 * turned back into a price with priceAt, so the two functions must stay exact inverses apart from
 * rounding. A move goes from Handle through onMove, is limited by the other price, and reaches the
 * parent through onChange.
 */
import {useRef, useState} from 'react';
import {Text, View} from 'react-native';
import {PRICE_RANGE, type ProductFilterSelection} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {rightToLeft} from '@/theme/direction';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * These bounds are the two ends of the track, and prices passed in must lie between them.
 */
const {from, to} = PRICE_RANGE;

/**
 * The scale is non-linear because most products are cheap: the first half of the track covers the lowest sixteenth of
 * the range, so that low prices can be selected precisely.
 */
const SCALE_EXPONENT = 4;

/**
 * Clamps the fraction first, so a drag past either end gives that end's price. With a range of 0
 * to 1600, half the track gives 1600 × 0.5⁴ = 100.
 */
const priceAt = (fraction: number) =>
  Math.round(from + (to - from) * Math.min(1, Math.max(0, fraction)) ** SCALE_EXPONENT);

/**
 * Undoes priceAt: in a range of 0 to 1600, a price of 100 gives 0.5. There is no clamp, and a
 * price below `from` would give NaN, as the root of a negative number.
 */
const fractionOf = (price: number) => ((price - from) / (to - from)) ** (1 / SCALE_EXPONENT);

type Prices = Pick<ProductFilterSelection, 'minimumPrice' | 'maximumPrice'>;
/**
 * Each handle reports just its own bound, hence Partial: the parent merges it into the selection.
 */
type Props = {selection: Prices; onChange: (prices: Partial<Prices>) => void};

/** A price range slider with two handles that cannot cross. */
export function PriceRange({selection: {minimumPrice, maximumPrice}, onChange}: Props) {
  const styles = useStyles();
  // Starts at 1 and not 0, because handles divide by it; onLayout replaces it with the real width.
  const [trackWidth, setTrackWidth] = useState(1);
  // The handles stay at least 1 apart: with a maximum of 50, dragging the minimum to 80 reports
  // 49.
  return (
    <View style={styles.container}>
      <View style={styles.track} onLayout={({nativeEvent}) => setTrackWidth(nativeEvent.layout.width)}>
        <View style={styles.line} />
        <View
          style={[
            styles.line,
            styles.selectedRange,
            {start: `${fractionOf(minimumPrice) * 100}%`, end: `${100 - fractionOf(maximumPrice) * 100}%`},
          ]}
        />
        <Handle
          price={minimumPrice}
          trackWidth={trackWidth}
          // At the end of the track the other handle can't move, so this one must receive the touch.
          isOnTop={fractionOf(minimumPrice) > 0.5}
          onMove={price => onChange({minimumPrice: Math.min(price, maximumPrice - 1)})}
        />
        <Handle
          price={maximumPrice}
          trackWidth={trackWidth}
          onMove={price => onChange({maximumPrice: Math.max(price, minimumPrice + 1)})}
        />
      </View>
      <View style={styles.labels}>
        <Text style={styles.price}>{minimumPrice}</Text>
        <Text style={styles.price}>{maximumPrice}</Text>
      </View>
    </View>
  );
}

const STEP_FRACTION = 0.02;

/** Returns the price one step up or down. Moves by at least 1, since a step at the low end rounds to 0. */
function stepPrice(price: number, direction: 1 | -1): number {
  const next = priceAt(fractionOf(price) + direction * STEP_FRACTION);
  // From 0 in a range of 0 to 1600, a step up computes 0.02⁴ × 1600, which rounds to 0, so the
  // fallback gives 1. At `to`, a step up stays at `to`.
  return next === price ? Math.min(to, Math.max(from, price + direction)) : next;
}

type HandleProps = {
  price: number;
  trackWidth: number;
  isOnTop?: boolean;
  onMove: (price: number) => void;
};

function Handle({price, trackWidth, isOnTop, onMove}: HandleProps) {
  const styles = useStyles();
  // A ref, because it must outlive the renders that each move causes without causing one itself.
  const dragStart = useRef({x: 0, fraction: 0});
  const fraction = fractionOf(price);
  // Claims the touch as soon as it starts and refuses requests to hand it over, so a drag is not
  // dropped halfway.
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={Strings.PRICE}
      accessibilityValue={{now: price}}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) =>
        onMove(stepPrice(price, nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({nativeEvent}) => {
        dragStart.current = {x: nativeEvent.pageX, fraction};
      }}
      onResponderMove={({nativeEvent}) => {
        // Measures from the start of the drag, not from the last move, so rounding doesn't add up.
        // On a track 300 wide, 30 to the right adds 0.1, or takes it away in a right-to-left
        // layout, where `start` is the right edge.
        const moved = ((nativeEvent.pageX - dragStart.current.x) / trackWidth) * (rightToLeft ? -1 : 1);
        onMove(priceAt(dragStart.current.fraction + moved));
      }}
      style={[styles.touchTarget, {start: fraction * trackWidth - TOUCH_SIZE / 2, zIndex: isOnTop ? 1 : 0}]}
    >
      <View style={styles.handle} />
    </View>
  );
}

/**
 * Larger than the visible 18-point handle, to be easy to hit. Half of it is subtracted from the
 * position so that the handle's centre sits on the price.
 */
const TOUCH_SIZE = 44;

const useStyles = makeStyles(t => ({
  container: {paddingHorizontal: moderateScale(24), paddingTop: moderateScaleVertical(24)},
  track: {height: TOUCH_SIZE, justifyContent: 'center'},
  line: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: 3,
    borderRadius: t.radius.full,
    backgroundColor: t.border,
  },
  selectedRange: {backgroundColor: t.accent},
  touchTarget: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  handle: {width: 18, height: 18, borderRadius: t.radius.full, backgroundColor: t.accent},
  labels: {flexDirection: 'row', justifyContent: 'space-between', marginTop: moderateScaleVertical(6)},
  price: t.type('medium', 13, t.textSecondary),
}));
