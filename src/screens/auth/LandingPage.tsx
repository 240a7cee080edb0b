import {useEffect} from 'react';
import {GradientButton} from '@/components/buttons/GradientButton';
import {PlainButton} from '@/components/buttons/PlainButton';
import {Strings} from '@/languages/strings';
import {hasSessionExpired} from '@/routing/interruptedScreens';
import {openRoute} from '@/routing/navigate';
import {useBlockedBack} from '@/routing/useBlockedBack';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AuthPage, type AuthPageProps} from './AuthPage';
import {enterAsGuest} from './enterApp';
import {LoginPrompt} from './PromptWithLink';

/** The tag line and the sign-in buttons that all landing screens offer. `children` follow the buttons. */
export function LandingPage({
  children,
  ...page
}: Pick<AuthPageProps, 'title' | 'header' | 'busy' | 'children'>) {
  const {home_tag_line} = useAppSelector(selectPreferences);
  const styles = useStyles();
  useBlockedBack(hasSessionExpired(), enterAsGuest); // below are the screens of the user who was signed in
  // A late response can still open one of them, which closes this screen.
  useEffect(() => () => void (hasSessionExpired() && openRoute('outerScreen')), []);
  return (
    <AuthPage {...page} subtitle={home_tag_line} subtitleLines={2} footer={<LoginPrompt />}>
      <GradientButton btnText={Strings.CREATE_AN_ACCOUNT} onPress={() => openRoute('signUp')} />
      <PlainButton
        btnText={Strings.GUEST_LOGIN}
        onPress={enterAsGuest}
        btnStyle={styles.guest}
        btnTextStyle={styles.guestText}
      />
      {children}
    </AuthPage>
  );
}

/** A landing screen has a back button once a short code is saved. */
export const useLandingCanGoBack = () => useAppSelector(state => Boolean(state.initBoot.shortCodeStatus));

const useStyles = makeStyles(t => ({
  guest: {marginTop: moderateScaleVertical(14), borderWidth: 0, backgroundColor: t.tint},
  guestText: {color: t.accent},
}));
