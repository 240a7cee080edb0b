import {Text} from 'react-native';
import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {GradientButton} from '@/components/buttons/GradientButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {useBusy} from '@/models/requests/useBusy';
import {KeyboardScroll} from '@/platform/keyboard';
import {goBack} from '@/routing/navigate';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showSuccess} from '@/utils/feedback/messages';

/** Asks the server to send the user's referral code to an e-mail address. */
export function SendRefferal() {
  const styles = useStyles();
  const name = useAppSelector(selectUser)?.name ?? '';
  const form = useForm({email: ''});
  const {busy, runIfIdle} = useBusy();

  function submit() {
    if (!form.validate(form.values)) return;
    runIfIdle(async () => {
      showSuccess((await rejectIfSessionChanged(Actions.sendRefferalCode(form.values))).message);
      goBack();
    });
  }

  return (
    <ScreenWrapper isLoadingB={busy}>
      <HeaderBar />
      <KeyboardScroll
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <Text role="heading" style={styles.title}>
          {Strings.SENDREFFERAL}
        </Text>
        <Text style={styles.greeting}>{`${Strings.REFERRAL_GREETING}${name}`}</Text>
        <BorderedTextInput
          {...form.field('email')}
          placeholder={Strings.YOUR_EMAIL}
          inputMode="email"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={submit}
        />
        <GradientButton btnText={Strings.SUBMIT} onPress={submit} />
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  page: {padding: moderateScale(24)},
  title: {...t.type('bold', 24), textAlign: 'center'},
  greeting: {
    ...t.type('medium', 14, t.textSecondary),
    textAlign: 'center',
    marginTop: moderateScaleVertical(10),
    marginBottom: moderateScaleVertical(36),
  },
}));
