/*
 * Shows a tracking number above a row of four delivery steps, with a link to the order details.
 * Only the number can vary, coming from the route; the progress is fixed and nothing is requested.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {RadioIcon} from '@/components/RadioIcon';
import {Tap} from '@/components/Tap';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useSampleStyles} from './styles';

/**
 * The line breaks split each label over two lines to suit narrow columns. The labels double as
 * React keys, so they must stay distinct.
 */
const STEPS = ['Order\nSubmitted', 'Start\nShipping', 'On the\nWay', 'Will be\nDelivered'];

export function TrackDetail({route}: StaticScreenProps<RouteParams['trackingDetail']>) {
  const styles = useStyles();
  const {row, content, caption, centred} = useBookingStyles();
  const {hero, large} = useSampleStyles();
  // The number is trimmed, and || also replaces an empty result: " ZH20417 " shows as "ZH20417",
  // while blanks or a missing param show the sample number. The first step alone is marked.
  return (
    <TitledScreen title={Strings.TRACKDETAIL}>
      <View style={hero}>
        <Text style={caption}>{Strings.TRACKINGID}</Text>
        <Text style={large}>{route.params?.data?.trackId?.trim() || 'CVA4500238'}</Text>
      </View>
      <View style={[row, content]}>
        {STEPS.map((step, i) => (
          <View key={step} style={styles.step}>
            <RadioIcon isSelected={i === 0} />
            <Text style={[caption, centred]}>{step}</Text>
          </View>
        ))}
      </View>
      <Tap onPress={() => openRoute('orderDetail')} style={styles.link}>
        <Text style={styles.linkText}>{Strings.VIEW_ORDER_DETAIL}</Text>
      </Tap>
    </TitledScreen>
  );
}

/**
 * The automatic top margin pushes the link down, and the bottom margin holds it a quarter of the
 * window height above the end, 200 at a height of 800.
 */
const useStyles = makeStyles(t => ({
  step: {flex: 1, alignItems: 'center', gap: 8},
  link: {alignSelf: 'center', marginTop: 'auto', marginBottom: height / 4, padding: 12},
  linkText: t.type('bold', 14, t.accent),
}));
