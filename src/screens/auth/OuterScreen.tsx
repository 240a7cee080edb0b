import {Text} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';
import {LandingPage, useLandingCanGoBack} from './LandingPage';
import {LanguageSheet} from './LanguageSheet';
import {SocialButtons, SocialDivider} from './SocialButtons';
import {useLanguagePicker} from './useLanguagePicker';
import {useSocialSignIn} from './useSocialSignIn';

/** The landing screen for guests. Opens when an action requires sign-in, and when a session ends. */
export function OuterScreen() {
  const canGoBack = useLandingCanGoBack();
  const languagePicker = useLanguagePicker();
  const social = useSocialSignIn({defaultNameFor: 'all'});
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
    <LandingPage
      title={Strings.CREATE_YOUR_ACCOUNT}
      busy={social.busy}
      header={<HeaderBar noLeftIcon={!canGoBack} customRight={renderLanguageChip} />}
    >
      <SocialButtons social={social} heading={<SocialDivider title={Strings.OR_SIGNUP_WITH} />} />
      <LanguageSheet {...languagePicker} />
    </LandingPage>
  );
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
}));
