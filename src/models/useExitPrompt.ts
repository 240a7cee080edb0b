import {Strings} from '@/languages/strings';
import {app} from '@/platform/app';
import {back} from '@/platform/back';
import {ask} from '@/utils/dialogs';
import {useOnFocus} from '@/utils/useOnFocus';

/** On the first screen of the app the phone's back button leads out of it: not without a question. */
export function useExitPrompt() {
  useOnFocus(() =>
    back.listen(() => {
      void ask(Strings.HOLD_ON, Strings.EXIT_WARNING, {no: Strings.CANCEL, yes: Strings.YES}).then(
        leaves => leaves && app.exit(),
      );
      return true;
    }),
  );
}
