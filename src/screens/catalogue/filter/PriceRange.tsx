import {useRef, useState} from 'react';
import {Text, View} from 'react-native';
import {PRICE_RANGE, type ProductFilterSelection} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {rightToLeft} from '@/theme/direction';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const {from, to} = PRICE_RANGE;

/** Most things cost little: half of the way is for the first sixteenth of the prices, and a thumb can still meet them. */
const BEND = 4;

const priceAt = (share: number) => Math.round(from + (to - from) * Math.min(1, Math.max(0, share)) ** BEND);

const shareOf = (price: number) => ((price - from) / (to - from)) ** (1 / BEND);

type Prices = Pick<ProductFilterSelection, 'minimumPrice' | 'maximumPrice'>;
type Props = {selection: Prices; onChange: (prices: Partial<Prices>) => void};

/** The least and the highest price, each on a handle that cannot pass the other. */
export function PriceRange({selection: {minimumPrice, maximumPrice}, onChange}: Props) {
  const styles = useStyles();
  const [length, setLength] = useState(1);
  return (
    <View style={styles.box}>
      <View style={styles.track} onLayout={({nativeEvent}) => setLength(nativeEvent.layout.width)}>
        <View style={styles.line} />
        <View
          style={[
            styles.line,
            styles.chosen,
            {start: `${shareOf(minimumPrice) * 100}%`, end: `${100 - shareOf(maximumPrice) * 100}%`},
          ]}
        />
        <Handle
          price={minimumPrice}
          length={length}
          onMove={price => onChange({minimumPrice: Math.min(price, maximumPrice - 1)})}
        />
        <Handle
          price={maximumPrice}
          length={length}
          onMove={price => onChange({maximumPrice: Math.max(price, minimumPrice + 1)})}
        />
      </View>
      <View style={styles.ends}>
        <Text style={styles.price}>{minimumPrice}</Text>
        <Text style={styles.price}>{maximumPrice}</Text>
      </View>
    </View>
  );
}

const STEP = 0.02;

/** One step up or down. Where prices are low, it would be less than one. */
function priceBeside(price: number, way: 1 | -1): number {
  const next = priceAt(shareOf(price) + way * STEP);
  return next === price ? Math.min(to, Math.max(from, price + way)) : next;
}

function Handle({price, length, onMove}: {price: number; length: number; onMove: (price: number) => void}) {
  const styles = useStyles();
  const start = useRef({x: 0, share: 0});
  const share = shareOf(price);
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={Strings.PRICE}
      accessibilityValue={{now: price}}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) =>
        onMove(priceBeside(price, nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({nativeEvent}) => {
        start.current = {x: nativeEvent.pageX, share};
      }}
      onResponderMove={({nativeEvent}) => {
        const moved = ((nativeEvent.pageX - start.current.x) / length) * (rightToLeft ? -1 : 1);
        onMove(priceAt(start.current.share + moved));
      }}
      style={[styles.touch, {start: share * length - TOUCH / 2}]}
    >
      <View style={styles.handle} />
    </View>
  );
}

const TOUCH = 44;

const useStyles = makeStyles(t => ({
  box: {paddingHorizontal: moderateScale(24), paddingTop: moderateScaleVertical(24)},
  track: {height: TOUCH, justifyContent: 'center'},
  line: {position: 'absolute', start: 0, end: 0, height: 3, borderRadius: 2, backgroundColor: t.border},
  chosen: {backgroundColor: t.accent},
  touch: {position: 'absolute', width: TOUCH, height: TOUCH, alignItems: 'center', justifyContent: 'center'},
  handle: {width: 18, height: 18, borderRadius: 9, backgroundColor: t.accent},
  ends: {flexDirection: 'row', justifyContent: 'space-between', marginTop: moderateScaleVertical(6)},
  price: t.type('medium', 13, t.textSoft),
}));
