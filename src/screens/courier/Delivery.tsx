import type {StaticScreenProps} from '@react-navigation/native';
import {Image, ScrollView, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {courierTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

// The notice and its list read the same in every language.
const NOTICE =
  'To make sure that your shipment does not contain items that are classifield as hazardousmaterial, dangerous goods, prohibited or restricted article by international and local shipping regulation, please allow us to inspect your shipment in your presence before picking it up';

const PROHIBITED_ITEMS = [
  'Cash & Bearer Bonds',
  'Gold and Other Precious Metals',
  'Liquids',
  'Drugs & Narcotics',
  'Chemicals',
  'Weapons & Firearms',
  'Explosive Materials',
  'Perishables (Food,fresh, and Veggies)',
  'Plants & Flowers',
  'Live Animals',
  'Counterfeit & Illegal goods',
  'Human Remains',
];

/** Lists the goods that may not be sent, before a courier booking. */
export function Delivery({route}: StaticScreenProps<RouteParams['delivery']>) {
  const styles = useStyles();
  const {content, row} = useBookingStyles();
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={Strings.WHAT_WOULD_YOU_LIKE_TO_DO} textStyle={styles.title} />
      <DividerLine />
      <ScrollView contentContainerStyle={content}>
        <Image source={ImageMap.ic_package1} style={styles.picture} />
        <Text style={styles.notice}>{NOTICE}</Text>
        <View style={styles.list}>
          {PROHIBITED_ITEMS.map(name => (
            <View key={name} style={row}>
              <Image source={ImageMap.crossB} style={styles.cross} />
              <Text style={styles.item}>{name}</Text>
            </View>
          ))}
        </View>
        <GradientButton
          btnText={Strings.CONTINUE}
          onPress={() => openTarget(courierTarget(route.params?.data))}
        />
      </ScrollView>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  title: {fontSize: textScale(13)},
  picture: {alignSelf: 'center'},
  notice: {...t.type('regular', 13), lineHeight: textScale(19)},
  list: {gap: 8, padding: 14, borderRadius: t.radius.lg, backgroundColor: t.surfaceVariant},
  cross: {width: 14, height: 14, tintColor: t.danger},
  item: {...t.type('regular', 12, t.textSecondary), flexShrink: 1},
}));
