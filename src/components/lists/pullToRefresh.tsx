import {RefreshControl} from 'react-native';
import type {Theme} from '@/theme/theme';

/** Returns a themed `RefreshControl`. Not a component, because `refreshControl` needs the element itself. */
export const pullToRefresh = ({accent, surface}: Theme, refreshing: boolean, onRefresh: () => void) => (
  <RefreshControl
    refreshing={refreshing}
    onRefresh={onRefresh}
    tintColor={accent}
    colors={[accent]}
    progressBackgroundColor={surface}
  />
);
