import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {KeyboardScroll} from '@/platform/keyboard';
import {goBack} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {LoaderAnimations} from '@/theme/animations';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useVerification} from './useVerification';
import {VerifyEmail} from './VerifyEmail';
import {VerifyPhone} from './VerifyPhone';

/** Opens above the cart, a booking or the tabs. Skipping or finishing goes back to that screen. */
export function VerifyAccount({route}: StaticScreenProps<RouteParams['verifyAccount']>) {
  const {missing, busy, ...verification} = useVerification();
  const mustVerify = route.params?.data.formCart === true;
  return (
    <ScreenWrapper isLoadingB={busy} source={LoaderAnimations.loaderOne}>
      <HeaderBar isRightText={!mustVerify} rightTxt={Strings.SKIP} onPressRightTxt={goBack} />
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {missing.includes('email') ? <VerifyEmail {...verification} /> : null}
        {missing.includes('phone') ? <VerifyPhone {...verification} /> : null}
        <View style={styles.bottomSpacer} />
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: {
    paddingHorizontal: moderateScale(24),
    gap: moderateScaleVertical(40),
    paddingTop: moderateScaleVertical(20),
  },
  bottomSpacer: {height: 10},
});
