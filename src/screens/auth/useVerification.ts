import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import type {SendTokenRequest, VerifyAccountRequest} from '@/domain/account/requests';
import {missingVerification} from '@/domain/account/verification';
import {createUserUpdater} from '@/models/account/createUserUpdater';
import {useBusy} from '@/models/requests/useBusy';
import {goBack} from '@/routing/navigate';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showSuccess} from '@/utils/feedback/messages';

/** Verifies the channels that the tenant requires, and closes the screen after the last one. */
export function useVerification() {
  const missing = missingVerification(useAppSelector(selectUser));
  const {busy, run, runIfIdle} = useBusy();
  return {
    missing,
    busy,
    sendCode: (request: SendTokenRequest) =>
      run(async () => {
        const {message} = await Actions.resendOTP(request);
        showSuccess(message);
      }),
    verify: (request: VerifyAccountRequest) =>
      runIfIdle(async () => {
        const updateUser = createUserUpdater();
        const {data, message} = await Actions.verifyAccount(request);
        const user = updateUser(requireData(data));
        showSuccess(message);
        if (user && missingVerification(user).length === 0) goBack();
      }),
  };
}

export type Verification = Pick<ReturnType<typeof useVerification>, 'sendCode' | 'verify'>;
