import {RefreshControl} from 'react-native';
import type {Theme} from '@/theme/theme';

/** Lists and pages want the control itself, not a widget around it. */
export const pullToRefresh = ({accent, surface}: Theme, refreshing: boolean, onRefresh: () => void) => (
  <RefreshControl
    refreshing={refreshing}
    onRefresh={onRefresh}
    tintColor={accent}
    colors={[accent]}
    progressBackgroundColor={surface}
  />
);
