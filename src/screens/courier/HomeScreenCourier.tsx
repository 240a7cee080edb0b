import type {StaticScreenProps} from '@react-navigation/native';
import {Image, ScrollView, Text, View} from 'react-native';
import {AcceptanceNote} from '@/components/booking/AcceptanceNote';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {courierTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {gutter, height, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

// The tips read the same in every language.
const PACKING_TIPS = [
  {
    icon: 'bmi',
    title: 'Watch the weight',
    subTitle: 'Please ensure that the package can be carried in a hatchback car.',
  },
  {
    icon: 'openBox',
    title: 'Keep them ready to go',
    subTitle: 'Please keep the items ready before the partner arrives for pickup.',
  },
] as const;

/** The landing page of a courier category. */
export function HomeScreenCourier({route}: StaticScreenProps<RouteParams['homeScreenCourier']>) {
  const styles = useStyles();
  const shared = useBookingStyles();
  return (
    <ScreenWrapper>
      <HeaderBar leftIcon={ImageMap.backArrowCourier} />
      <ScrollView bounces={false} contentContainerStyle={shared.content}>
        <Image source={ImageMap.frameorder} resizeMode="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {Strings.PICKUPANDDROP}
        </Text>
        <Text style={styles.lead}>{Strings.PICKUPDROPCONTENT}</Text>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
          style={styles.rail}
          contentContainerStyle={styles.tips}
        >
          {PACKING_TIPS.map(({icon, title, subTitle}) => (
            <View key={icon} style={styles.tip}>
              <Image source={ImageMap[icon]} />
              <Text style={shared.title}>{title}</Text>
              <Text style={shared.caption}>{subTitle}</Text>
            </View>
          ))}
        </ScrollView>
      </ScrollView>
      <View style={shared.footer}>
        <GradientButton
          btnText={Strings.sendPackage}
          onPress={() => openTarget(courierTarget(route.params?.data))}
        />
        <AcceptanceNote lead={Strings.BYTAPPING} />
      </View>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  picture: {width: '100%', height: height / 3.5},
  title: t.type('bold', 24),
  lead: {...t.type('regular', 13, t.textSecondary), lineHeight: textScale(19)},
  rail: {marginHorizontal: -gutter},
  tips: {gap: 12, paddingHorizontal: gutter},
  tip: {
    width: (width * 2) / 3,
    gap: 6,
    padding: 14,
    borderWidth: 1,
    borderRadius: t.radius.xl,
    borderColor: t.border,
  },
}));
