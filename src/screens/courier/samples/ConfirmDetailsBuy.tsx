/*
 * Sums up the sample package before payment: product figures, the two addresses and the
 * description. It has no state and reads no params; addresses and description come from the same
 * sample constant as the form before it, and the figures are fixed text. The button opens the
 * payment page.
 */
import {Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {DottedRail} from '@/components/booking/DottedRail';
import {RadioIcon} from '@/components/RadioIcon';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {SAMPLE_PACKAGE} from './content';
import {SamplePage} from './SamplePage';
import {useSampleStyles} from './styles';
import {ValueRows} from './ValueRows';

export function ConfirmDetailsBuy() {
  const {row, flex, title, text, caption} = useBookingStyles();
  const {tile, rule} = useSampleStyles();
  // The screenName param becomes the heading of the payment page, so it is passed already
  // translated. The address pairs are keyed by the address itself, which means pickup and drop-off
  // must differ. The rail beside them marks the pickup end with a filled radio icon and the
  // drop-off end with an empty one.
  return (
    <SamplePage
      title={Strings.BUY_SOME}
      action={Strings.CONTINUE_TO_PAYMENT}
      onAction={() => openRoute('payment', {screenName: Strings.PAYMENT})}
    >
      <View style={row}>
        <Text role="heading" style={title}>
          {Strings.CONFIRM_DETAILS}
        </Text>
        <View style={rule} />
      </View>
      <View style={tile}>
        <Text role="heading" style={title}>
          {Strings.PRODUCTS_DETAILS}
        </Text>
        <ValueRows
          rows={[
            [Strings.DIMENTIONS, '120 cm x 120 cm x 40 cm'],
            [Strings.WEIGHT, '3 kg'],
            [Strings.TRANSIT_CHARGE, '$ 20'],
          ]}
        />
      </View>
      <View style={[tile, row]}>
        <DottedRail start={<RadioIcon isSelected />} end={<RadioIcon isSelected={false} />} />
        <View style={[flex, {gap: 20}]}>
          {[
            [Strings.PICK_UP_FROM, SAMPLE_PACKAGE.pickupFrom],
            [Strings.DROP_OFF_ADDRESS, SAMPLE_PACKAGE.deliverTo],
          ].map(([label, address]) => (
            <View key={address}>
              <Text style={caption}>{label}</Text>
              <Text style={text}>{address}</Text>
            </View>
          ))}
        </View>
      </View>
      <View style={tile}>
        <Text role="heading" style={title}>
          {Strings.PACKAGE_DESC}
        </Text>
        <Text style={text}>{SAMPLE_PACKAGE.packageDesc}</Text>
      </View>
    </SamplePage>
  );
}
