import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {gutter, moderateScaleVertical} from '@/theme/sizes';

/** The padding of a list of cards that scrolls under the tab bar. Each card adds the gap below itself. */
export function useListPadding() {
  const {bottom} = useSafeAreaInsets();
  return {paddingHorizontal: gutter, paddingTop: CARD_GAP, paddingBottom: bottom + CARD_GAP};
}

export const CARD_GAP = moderateScaleVertical(12);
