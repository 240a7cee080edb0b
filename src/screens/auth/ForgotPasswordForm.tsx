/*
 * Renders the e-mail form shared by both password recovery designs. The caller supplies the page
 * layout, the input kit and the model, whose `send` serves both the button and the keyboard's send
 * key. While `busy` is set, page and button both show it.
 */
import {GradientButton} from '@/components/buttons/GradientButton';
import {Strings} from '@/languages/strings';
import type {AuthDesign} from './authDesign';
import type {ForgotPasswordModel} from './usePasswordRecovery';

export function ForgotPasswordForm({Page, kit, model}: AuthDesign & {model: ForgotPasswordModel}) {
  const {form, busy, send} = model;
  return (
    <Page title={Strings.FORGOT_PASSWORD} subtitle={Strings.FORGOT_DESCRIPTION} busy={busy}>
      <kit.Input
        {...form.field('email')}
        label={Strings.YOUR_EMAIL}
        inputMode="email"
        autoComplete="email"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={send}
      />
      <GradientButton btnText={Strings.FORGOT_PASSWORD} indicator={busy} onPress={send} />
    </Page>
  );
}
