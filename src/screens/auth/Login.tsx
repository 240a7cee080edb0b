import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {CountryButton} from '@/components/inputs/CountryButton';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AuthPage} from './AuthPage';
import {LinkLine} from './LinkLine';
import {SocialButtons} from './SocialButtons';
import {useLogin} from './useLogin';
import {useSocialSignIn} from './useSocialSignIn';

export function Login() {
  const {form, nameField, byPhone, country, busy, signIn} = useLogin();
  const {busy: socialBusy, ...social} = useSocialSignIn();
  const styles = useStyles();
  // The entry and its keyboard stay while the country comes and goes: changing them under the thumb would lose digits.
  const countryOfPhone = (
    <View style={styles.country}>
      <CountryButton {...country} />
    </View>
  );
  return (
    <AuthPage
      title={Strings.LOGIN_YOUR_ACCOUNT}
      text={Strings.ENTE_REGISTERED_EMAIL}
      busy={busy || socialBusy}
      foot={
        <LinkLine
          text={Strings.ALREADY_HAVE_AN_ACCOUNT1}
          link={Strings.SIGN_UP}
          onPress={() => openRoute('signUp')}
        />
      }
    >
      <BorderedTextInput
        {...nameField}
        before={byPhone ? countryOfPhone : null}
        placeholder={Strings.YOUR_EMAIL_PHONE}
        inputMode="email"
        autoComplete="username"
        autoCorrect={false}
        autoFocus
      />
      {byPhone ? null : (
        <PasswordInput
          {...form.field('password')}
          placeholder={Strings.ENTER_PASSWORD}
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
