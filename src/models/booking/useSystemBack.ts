import {back} from '@/platform/back';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {useStableCallback} from '@/utils/useStableCallback';

/** Makes the system's back button call `onBack` instead of leaving the screen. If that is undefined, it leaves. */
export function useSystemBack(onBack: (() => void) | undefined) {
  const handleBack = useStableCallback(onBack);
  const isHandled = onBack !== undefined;
  useOnFocus(() => {
    if (!isHandled) return undefined;
    return back.listen(() => {
      handleBack();
      return true;
    });
  }, isHandled);
}
