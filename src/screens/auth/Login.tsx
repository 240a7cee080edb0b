import {View} from 'react-native';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {CountryButton} from '@/components/inputs/CountryButton';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';
import {AuthPage} from './AuthPage';
import {LoginForm} from './LoginForm';
import {LoginPasswordInput} from './LoginPasswordInput';
import {useLogin} from './useLogin';

export function Login() {
  const {form, usernameField, isPhoneLogin, country, busy, signIn} = useLogin();
  const styles = useStyles();
  // One input with one keyboard type serves both e-mail and phone: swapping either while the user types would drop digits.
  const countryButton = (
    <View style={styles.country}>
      <CountryButton {...country} />
    </View>
  );
  return (
    <LoginForm Page={AuthPage} busy={busy} onSubmit={signIn} socialTitle={Strings.OR_LOGIN_WITH}>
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
        <LoginPasswordInput kit={borderedKit} {...form.field('password')} onSubmitEditing={signIn} />
      )}
    </LoginForm>
  );
}

const useStyles = makeStyles(t => ({
  country: {alignSelf: 'stretch', borderEndWidth: 1, borderColor: t.border},
}));
