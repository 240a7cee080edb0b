import {Strings} from '@/languages/strings';
import {app} from '@/platform/app';
import {back} from '@/platform/back';
import {showConfirm} from '@/utils/feedback/dialogs';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** On the first screen of the app the phone's back button leads out of it: not without a question. */
export function useExitPrompt() {
  useOnFocus(() =>
    back.listen(() => {
      void showConfirm(Strings.HOLD_ON, Strings.EXIT_WARNING, {no: Strings.CANCEL, yes: Strings.YES}).then(
        leaves => leaves && app.exit(),
      );
      return true;
    }),
  );
}
