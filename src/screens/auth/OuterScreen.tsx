import {Text} from 'react-native';
import {Actions} from '@/actions/actions';
import {GradientButton} from '@/components/buttons/GradientButton';
import {PlainButton} from '@/components/buttons/PlainButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {device} from '@/platform/device';
import {openRoute} from '@/routing/navigate';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AuthPage} from './AuthPage';
import {enterApp} from './enterApp';
import {LanguageSheet} from './LanguageSheet';
import {PromptWithLink} from './PromptWithLink';
import {SocialButtons} from './SocialButtons';
import {useLanguagePicker} from './useLanguagePicker';
import {useSocialSignIn} from './useSocialSignIn';

/** The landing screen for guests. Opens when an action requires sign-in, and when a session ends. */
export function OuterScreen() {
  const {home_tag_line} = useAppSelector(selectPreferences);
  const canGoBack = useAppSelector(state => Boolean(state.initBoot.shortCodeStatus));
  const languagePicker = useLanguagePicker();
  const {busy, ...social} = useSocialSignIn(`${device.applicationId.split('.').at(-1)} user`);
  const styles = useStyles();

  const renderLanguageChip = () => (
    <Tap
      onPress={languagePicker.open}
      accessibilityLabel={Strings.CHANGE_LANG}
      hitSlop={6}
      style={styles.chip}
    >
      <Text style={styles.code}>{languagePicker.code}</Text>
    </Tap>
  );

  return (
    <AuthPage
      title={Strings.CREATE_YOUR_ACCOUNT}
      subtitle={home_tag_line}
      subtitleLines={2}
      busy={busy}
      header={<HeaderBar noLeftIcon={!canGoBack} customRight={renderLanguageChip} />}
      footer={
        <PromptWithLink
          text={Strings.ALREADY_HAVE_AN_ACCOUNT}
          link={Strings.LOGIN}
          onPress={() => openRoute('login')}
        />
      }
    >
      <GradientButton btnText={Strings.CREATE_AN_ACCOUNT} onPress={() => openRoute('signUp')} />
      <PlainButton
        btnText={Strings.GUEST_LOGIN}
        onPress={enterAsGuest}
        btnStyle={styles.guest}
        btnTextStyle={styles.guestText}
      />
      <SocialButtons title={Strings.OR_SIGNUP_WITH} {...social} />
      <LanguageSheet {...languagePicker} />
    </AuthPage>
  );
}

function enterAsGuest() {
  Actions.userLogout();
  enterApp();
}

const useStyles = makeStyles(t => ({
  chip: {
    minWidth: 36,
    height: 36,
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.primary,
  },
  code: {...t.type('bold', 11, t.onPrimary), textTransform: 'uppercase'},
  guest: {marginTop: moderateScaleVertical(14), borderWidth: 0, backgroundColor: t.tint},
  guestText: {color: t.accent},
}));
