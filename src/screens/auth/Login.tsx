import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {CountryButton} from '@/components/inputs/CountryButton';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AuthPage} from './AuthPage';
import {PromptWithLink} from './PromptWithLink';
import {SocialButtons} from './SocialButtons';
import {useLogin} from './useLogin';
import {useSocialSignIn} from './useSocialSignIn';

export function Login() {
  const {form, usernameField, isPhoneLogin, country, busy, signIn} = useLogin();
  const {busy: socialBusy, ...social} = useSocialSignIn();
  const styles = useStyles();
  // One input with one keyboard type serves both e-mail and phone: swapping either while the user types would drop digits.
  const countryButton = (
    <View style={styles.country}>
      <CountryButton {...country} />
    </View>
  );
  return (
    <AuthPage
      title={Strings.LOGIN_YOUR_ACCOUNT}
      subtitle={Strings.ENTE_REGISTERED_EMAIL}
      busy={busy || socialBusy}
      footer={
        <PromptWithLink
          text={Strings.ALREADY_HAVE_AN_ACCOUNT1}
          link={Strings.SIGN_UP}
          onPress={() => openRoute('signUp')}
        />
      }
    >
      <BorderedTextInput
        {...usernameField}
        prefix={isPhoneLogin ? countryButton : null}
        placeholder={Strings.YOUR_EMAIL_PHONE}
        inputMode="email"
        autoComplete="username"
        autoCorrect={false}
        autoFocus
      />
      {isPhoneLogin ? null : (
        <PasswordInput
          kit={borderedKit}
          {...form.field('password')}
          label={Strings.ENTER_PASSWORD}
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={signIn}
        />
      )}
      <Tap onPress={() => openRoute('forgotPassword')} hitSlop={hitSlopProp} style={styles.forgot}>
        <Text style={styles.link}>{Strings.FORGOT}</Text>
      </Tap>
      <GradientButton btnText={Strings.LOGIN_ACCOUNT} indicator={busy} onPress={signIn} />
      <SocialButtons title={Strings.OR_LOGIN_WITH} {...social} />
    </AuthPage>
  );
}

const useStyles = makeStyles(t => ({
  country: {alignSelf: 'stretch', borderEndWidth: 1, borderColor: t.border},
  forgot: {alignSelf: 'flex-end', marginBottom: moderateScaleVertical(24)},
  link: t.type('bold', 12, t.accent),
}));
