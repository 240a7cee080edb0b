import {useNavigation, usePreventRemove} from '@react-navigation/native';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

/**
 * Blocks every way back: the buttons of the app and the system, and the swipe. They call `onBack` instead. Other
 * navigation still works.
 */
export function useBlockedBack(isBlocked: boolean, onBack?: () => void) {
  const navigation = useNavigation();
  usePreventRemove(isBlocked, ({data: {action}}) => {
    if (BACK_ACTIONS.includes(action.type)) onBack?.();
    else navigation.dispatch(action);
  });
}
