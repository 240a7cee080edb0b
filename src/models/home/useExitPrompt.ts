import {Strings} from '@/languages/strings';
import {app} from '@/platform/app';
import {back} from '@/platform/back';
import {showConfirm} from '@/utils/feedback/dialogs';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** Asks for confirmation before the system's back button exits the app from its first screen. */
export function useExitPrompt() {
  useOnFocus(() =>
    back.listen(() => {
      void showConfirm(Strings.HOLD_ON, Strings.EXIT_WARNING, {no: Strings.CANCEL, yes: Strings.YES}).then(
        confirmed => confirmed && app.exit(),
      );
      return true;
    }),
  );
}
