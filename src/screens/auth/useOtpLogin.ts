import {Actions} from '@/actions/actions';
import {useForm} from '@/models/forms/useForm';
import {useBusy} from '@/models/requests/useBusy';
import type {RouteParams} from '@/routing/params';
import {enterApp, getAuthDeviceFields} from './enterApp';
import {RESEND_DELAY_SECONDS, useCountdown} from './useCountdown';

/** Signs in with a one-time code, and requests a new code once the countdown has ended. */
export function useOtpLogin({username, dialCode, countryData}: RouteParams['OtpVerfication']) {
  const form = useForm({otp: ''});
  const countdown = useCountdown(RESEND_DELAY_SECONDS);
  const {busy, run, runIfIdle} = useBusy();

  const verify = () => {
    const {otp} = form.values;
    if (!form.validate({otp})) return;
    runIfIdle(async () => {
      await Actions.phoneloginOtp({username, dialCode, verifyToken: otp, ...getAuthDeviceFields()});
      enterApp({skipsVerification: true}); // an e-mail address is verified later, when that is required
    });
  };

  const resend = () => {
    countdown.start(RESEND_DELAY_SECONDS);
    void run(() => Actions.resendLoginCode({username, dialCode, ...getAuthDeviceFields(), countryData}));
  };

  return {form, secondsLeft: countdown.secondsLeft, busy, verify, resend};
}
