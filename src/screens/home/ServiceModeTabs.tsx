/*
 * Turns the home model's modes into items for the shared text tab bar and passes the pressed
 * item's mode back to the model.
 */
import {TextTabBar} from '@/components/tabs/TextTabBar';
import type {ServiceMode} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import type {HomeModel} from '@/models/home/useHome';

/** Tabs for switching the service mode. Hidden if the tenant offers fewer than two. */
export function ServiceModeTabs({
  modes,
  mode,
  selcetedToggle,
}: Pick<HomeModel, 'modes' | 'mode' | 'selcetedToggle'>) {
  if (modes.length < 2) return null;
  // The Record type makes the compiler demand a label here for any mode added to ServiceMode.
  const labels: Record<ServiceMode, string> = {
    delivery: Strings.DELIVERY,
    dine_in: Strings.DINE_IN,
    takeaway: Strings.TAKEAWAY,
  };
  return (
    <TextTabBar
      tabBarItems={modes.map(each => ({mode: each, title: labels[each], isActive: each === mode}))}
      onPress={tab => void selcetedToggle(tab.mode)}
      scrollEnabled={false}
    />
  );
}
