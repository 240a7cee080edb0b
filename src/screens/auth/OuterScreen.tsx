import {HeaderBar} from '@/components/headers/HeaderBar';
import {Strings} from '@/languages/strings';
import {LandingPage, useLandingCanGoBack} from './LandingPage';
import {LanguageChip} from './LanguageChip';
import {LanguageSheet} from './LanguageSheet';
import {SocialButtons, SocialDivider} from './SocialButtons';
import {useLanguagePicker} from './useLanguagePicker';
import {useSocialSignIn} from './useSocialSignIn';

/** The landing screen for guests. Opens when an action requires sign-in, and when a session ends. */
export function OuterScreen() {
  const canGoBack = useLandingCanGoBack();
  const languagePicker = useLanguagePicker();
  const social = useSocialSignIn({defaultNameFor: 'all'});
  const renderLanguageChip = () => <LanguageChip code={languagePicker.code} onPress={languagePicker.open} />;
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
