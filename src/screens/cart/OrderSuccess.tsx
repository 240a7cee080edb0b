/*
 * Confirms a submitted order, showing its number and a button to its details. The order comes from
 * the route's parameters, so nothing is loaded here. The cross goes back one step, while the
 * button opens the detail route and passes only the order's id.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {Image, ScrollView, Text, View} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {goBack, openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';

export function OrderSuccess({route}: StaticScreenProps<RouteParams['orderSuccess']>) {
  const styles = useStyles();
  const {groupedBackground} = useTheme();
  // Each step is optional, so the screen still renders when it is opened without parameters. The
  // number line then shows its label alone.
  const order = route.params?.data?.orderDetail;
  return (
    <ScreenWrapper bgColor={groupedBackground}>
      <HeaderIcon
        icon={ImageMap.cross}
        onPress={goBack}
        accessibilityLabel={Strings.BACK}
        style={styles.close}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={ImageMap.successfulIcon} style={styles.image} />
        <Text role="heading" style={styles.text}>
          {Strings.YOUR_ORDER_HAS_BEEN_SUBMITTED}
        </Text>
        <Text style={styles.done}>{Strings.SUCCESSFULLY}</Text>
        <Text style={styles.number}>
          {Strings.YOUR_ORDER_NUMBER} {order?.order_number}
        </Text>
      </ScrollView>
      <View style={styles.footer}>
        <IconTextButton
          btnText={Strings.VIEW_DETAIL}
          onPress={() => openRoute('orderDetail', {orderId: order?.id})}
          borderRadius={radius.lg}
          containerStyle={styles.button}
        />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The page grows to the free height, which centres short content, yet scrolls when large text
 * makes it taller. The footer sits outside the scroll view, so the button stays in view meanwhile.
 * Its width is the screen's divided by 1.2: 360 gives 300. The tint recolours the image with the
 * theme's success colour.
 */
const useStyles = makeStyles(t => ({
  close: {marginStart: moderateScale(8), alignSelf: 'flex-start'},
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: moderateScale(20)},
  image: {tintColor: t.success, marginBottom: moderateScaleVertical(30)},
  text: {...t.type('regular', 16), textAlign: 'center'},
  done: {...t.type('bold', 22), marginVertical: moderateScaleVertical(10)},
  number: {
    ...t.type('regular', 14, t.textSecondary),
    marginTop: moderateScaleVertical(40),
    textAlign: 'center',
  },
  footer: {alignItems: 'center', paddingVertical: moderateScaleVertical(30)},
  button: {width: width / 1.2},
}));
