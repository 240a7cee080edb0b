/*
 * Shows a fixed total and two payment tiles, card and cash, of which at most one is active. Both
 * tiles get their handler, accessibility state and outline from one helper, so they behave alike.
 * The choice stays on this page: the submit button opens the success page with no params, whatever
 * is selected.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {Image, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {RadioIcon} from '@/components/RadioIcon';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {SamplePage} from './SamplePage';
import {useSampleStyles} from './styles';

type Method = 'card' | 'cash';

/** A sample payment page. It charges nothing. */
export function Payment({route}: StaticScreenProps<RouteParams['payment']>) {
  const {row, title, text, caption, link, centred} = useBookingStyles();
  const styles = useSampleStyles();
  // A second tap turns the radio button off, but the tile keeps its outline.
  const [choice, setChoice] = useState<{method: Method; active: boolean}>();
  // False for both methods before the first tap, when choice is still undefined.
  const isActive = (method: Method) => choice?.method === method && choice.active;
  // Tapping card gives {card, true}, tapping it again {card, false}, and then tapping cash {cash,
  // true}. The outline follows the method alone, while the radio button and accessibility state
  // also need active. Since one object holds both parts, choosing one method always clears the
  // other.
  const tileProps = (method: Method) => ({
    onPress: () => setChoice({method, active: !isActive(method)}),
    accessibilityState: {selected: isActive(method)},
    style: [styles.tile, choice?.method === method && styles.selectedTile],
  });
  // The title comes from the route and may be missing, in which case the header gets no title.
  return (
    <SamplePage
      title={route.params?.screenName}
      backIcon={ImageMap.back}
      action={Strings.PAY_AND_SUBMIT_REQUEST}
      onAction={() => openRoute('paymentSuccess')}
    >
      <View style={styles.hero}>
        <Text style={text}>{Strings.TOTAL_PAYABLE}</Text>
        <Text style={styles.large}>$ 606.21</Text>
        <Text style={caption}>{Strings.INCLUDED_ALL_TAXES}</Text>
      </View>
      <Tap {...tileProps('card')}>
        <View style={[row, styles.spread]}>
          <RadioIcon isSelected={isActive('card')} />
          <View style={{alignItems: 'flex-end'}}>
            <Text style={caption}>EXP</Text>
            <Text style={text}>09/2030</Text>
          </View>
        </View>
        <View style={row}>
          <Image source={ImageMap.masterCard} resizeMode="contain" style={{width: 40, height: 28}} />
          <View>
            <Text style={title}>Master Card</Text>
            <Text style={caption}>**** **** **** 4589</Text>
          </View>
        </View>
      </Tap>
      <Tap {...tileProps('cash')}>
        <View style={row}>
          <RadioIcon isSelected={isActive('cash')} />
          <Text style={text}>{Strings.CASH_ON_DELIVERY}</Text>
        </View>
      </Tap>
      <Tap style={styles.tile}>
        <Text style={[link, centred]}>{Strings.USE_A_NEW_CARD}</Text>
      </Tap>
    </SamplePage>
  );
}
