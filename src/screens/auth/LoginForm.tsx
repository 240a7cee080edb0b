import type {ReactNode} from 'react';
import {Text} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {AuthDesign} from './authDesign';
import {SignupPrompt} from './PromptWithLink';
import {SocialButtons, SocialDivider} from './SocialButtons';
import {useSocialSignIn} from './useSocialSignIn';

type Props = Pick<AuthDesign, 'Page'> & {
  busy: boolean;
  onSubmit: () => void;
  socialTitle: string;
  /** The inputs. */
  children: ReactNode;
};

/** Everything on a login screen except its inputs. */
export function LoginForm({Page, busy, onSubmit, socialTitle, children}: Props) {
  const social = useSocialSignIn();
  const styles = useStyles();
  return (
    <Page
      title={Strings.LOGIN_YOUR_ACCOUNT}
      subtitle={Strings.ENTE_REGISTERED_EMAIL}
      busy={busy || social.busy}
      footer={<SignupPrompt />}
    >
      {children}
      <Tap onPress={() => openRoute('forgotPassword')} hitSlop={hitSlopProp} style={styles.forgot}>
        <Text style={styles.link}>{Strings.FORGOT}</Text>
      </Tap>
      <GradientButton btnText={Strings.LOGIN_ACCOUNT} indicator={busy} onPress={onSubmit} />
      <SocialButtons social={social} heading={<SocialDivider title={socialTitle} />} />
    </Page>
  );
}

const useStyles = makeStyles(t => ({
  forgot: {alignSelf: 'flex-end', marginBottom: moderateScaleVertical(24)},
  link: t.type('bold', 12, t.accent),
}));
