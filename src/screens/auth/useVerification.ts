import {Actions} from '@/actions/actions';
import type {SendTokenRequest, VerifyAccountRequest} from '@/domain/account/requests';
import {missingVerification} from '@/domain/account/verification';
import {createUserUpdater} from '@/models/account/createUserUpdater';
import {useBusy} from '@/models/requests/useBusy';
import {goBack} from '@/routing/navigate';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showSuccess} from '@/utils/feedback/messages';

/** Proves the channels that the tenant wants verified. Each leaves the page when it is done; after the last one so does the user. */
export function useVerification() {
  const missing = missingVerification(useAppSelector(selectUser));
  const {busy, run} = useBusy();
  return {
    missing,
    busy,
    sendCode: (to: SendTokenRequest) =>
      run(async () => {
        const {message} = await Actions.resendOTP(to);
        showSuccess(message);
      }),
    verify: (code: VerifyAccountRequest) =>
      run(async () => {
        const keep = createUserUpdater();
        const {data, message} = await Actions.verifyAccount(code);
        keep(data);
        showSuccess(message);
        if (missingVerification(data).length === 0) goBack();
      }),
  };
}

export type Verification = Pick<ReturnType<typeof useVerification>, 'sendCode' | 'verify'>;
