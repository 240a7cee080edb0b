import {Text, View} from 'react-native';
import Svg, {G, Line, Polyline, Rect, Text as SvgText} from 'react-native-svg';
import {useCardStyles} from '@/theme/cards';
import {gutter, height, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {axisTicks, type RevenuePoint} from './chartData';

const BAR_COLOUR = '#41A2E633';
const BAR_LABEL = 'Total Sale';
const LINE_LABEL = 'Total Order';

const PADDING = 8;
const CHART_WIDTH = width - 2 * (gutter + PADDING);
const CHART_HEIGHT = height * 0.45;
const FONT_SIZE = 10;
const CHARACTER_WIDTH = 0.6 * FONT_SIZE;
const [TOP, BOTTOM] = [18, CHART_HEIGHT - 24];

const longest = (texts: readonly (string | number)[]) =>
  Math.max(...texts.map(text => String(text).length)) * CHARACTER_WIDTH;

/** The amounts as bars and the numbers of orders as a line, on one scale. Time runs left to right in every language. */
export function RevenueChart({points}: {points: readonly RevenuePoint[]}) {
  const theme = useTheme();
  const card = useCardStyles();
  const styles = useStyles();

  const values = points.flatMap(({revenue = 0, sales = 0}) => [revenue, sales]);
  const ticks = axisTicks(values, 10);
  const [low, high] = [ticks[0]!, ticks.at(-1)!];
  const axisWidth = longest(ticks) + 6;
  const slot = (CHART_WIDTH - 2 * axisWidth) / points.length;
  const x = (i: number) => axisWidth + (i + 0.5) * slot;
  const y = (value: number) => BOTTOM - ((value - low) / (high - low)) * (BOTTOM - TOP);
  /** Only every nth date is labelled if the labels would overlap. */
  const labelStep = Math.ceil((longest(points.map(point => point.label)) + 2) / slot);
  const line = points.flatMap(({sales}, i) => (sales === undefined ? [] : [{i, sales}]));

  // Centred, because the browser swaps the other anchors in a right-to-left layout.
  const text = {
    fontSize: FONT_SIZE,
    fontFamily: theme.fonts.medium,
    textAnchor: 'middle',
    fill: theme.textSecondary,
  } as const;
  const summary = points
    .map(({label, revenue = 0, sales = 0}) => `${label}: ${BAR_LABEL} ${revenue}, ${LINE_LABEL} ${sales}`)
    .join('. ');

  return (
    <View style={[card.card, styles.card]}>
      <View accessible role="img" aria-label={summary}>
        <Svg width={CHART_WIDTH} height={CHART_HEIGHT}>
          {ticks.map(tick => (
            <G key={tick} y={y(tick)}>
              <Line x1={axisWidth} x2={CHART_WIDTH - axisWidth} stroke={theme.border} />
              <SvgText {...text} x={axisWidth / 2 - 2} y={3}>
                {tick}
              </SvgText>
              {tick % 100 === 0 ? (
                <SvgText {...text} x={CHART_WIDTH - axisWidth / 2 + 2} y={3}>
                  {tick}
                </SvgText>
              ) : null}
            </G>
          ))}
          <Polyline
            points={line.map(({i, sales}) => `${x(i)},${y(sales)}`).join(' ')}
            fill="none"
            stroke={theme.success}
          />
          {points.map(({label, revenue = 0}, i) => (
            <G key={i} x={x(i)}>
              <Rect
                x={-0.4 * slot}
                y={y(Math.max(0, revenue))}
                width={0.8 * slot}
                height={Math.abs(y(revenue) - y(0))}
                rx={2}
                fill={BAR_COLOUR}
              />
              {(points.length - 1 - i) % labelStep === 0 ? (
                <SvgText {...text} y={BOTTOM + 16}>
                  {label}
                </SvgText>
              ) : null}
            </G>
          ))}
          {line.map(({i, sales}) => (
            <SvgText key={i} {...text} x={x(i)} y={y(sales) - 5} fill={theme.success}>
              {sales}
            </SvgText>
          ))}
        </Svg>
      </View>
      <View style={styles.legend}>
        <View style={styles.barKey} />
        <Text style={card.caption}>{BAR_LABEL}</Text>
        <View style={styles.lineKey} />
        <Text style={card.caption}>{LINE_LABEL}</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {padding: PADDING, paddingBottom: 14},
  legend: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: 6},
  barKey: {width: 12, height: 12, borderRadius: 2, backgroundColor: BAR_COLOUR},
  lineKey: {width: 14, height: 2, marginStart: 12, backgroundColor: t.success},
}));
