import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale} from '@/theme/sizes';

/** Returns the content padding of a list that extends under the tab bar. Takes unscaled lengths. */
export function useListPadding(top: number, horizontal = 0) {
  const {bottom} = useSafeAreaInsets();
  return {
    paddingTop: moderateScale(top),
    paddingHorizontal: moderateScale(horizontal),
    paddingBottom: bottom + moderateScale(20),
  };
}
