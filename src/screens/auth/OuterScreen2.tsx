import {Text} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';
import {LandingPage, useLandingCanGoBack} from './LandingPage';
import {SocialButtons} from './SocialButtons';
import {useSocialSignIn} from './useSocialSignIn';

/** The second design's landing screen. It has no language picker, and its title is in the header if there is one. */
export function OuterScreen2() {
  const canGoBack = useLandingCanGoBack();
  // Apple returns a name only on the first sign-in.
  const social = useSocialSignIn({defaultNameFor: 'apple'});
  const styles = useStyles();
  const title = Strings.CREATE_YOUR_ACCOUNT;
  return (
    <LandingPage
      header={canGoBack ? <HeaderBar centerTitle={title} /> : null}
      title={canGoBack ? undefined : title}
      busy={social.busy}
    >
      <SocialButtons social={social} heading={<Text style={styles.heading}>Connect social</Text>} />
    </LandingPage>
  );
}

const useStyles = makeStyles(t => ({heading: {...t.type('bold', 14), textAlign: 'center'}}));
