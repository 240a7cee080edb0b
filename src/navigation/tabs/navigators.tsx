/*
 * Pairs a set of tabs with a bar design and renders them in TabNavigator. Customers and taxi
 * tenants get the design for the style in the store, and a change of style there swaps the bar.
 */
import {shallowEqual} from 'react-redux';
import {selectTabBarStyle} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {getTabBarDesign, gradientBar} from './bars';
import {TabNavigator} from './TabNavigator';
import {selectCustomerTabs, taxiTabs, vendorTabs} from './tabs';

export function CustomerTabs() {
  // Without shallowEqual the freshly filtered array would count as a change after every store
  // update.
  const tabs = useAppSelector(selectCustomerTabs, shallowEqual);
  return <TabNavigator tabs={tabs} design={getTabBarDesign(useAppSelector(selectTabBarStyle))} />;
}

export function TaxiTabs() {
  return <TabNavigator tabs={taxiTabs} design={getTabBarDesign(useAppSelector(selectTabBarStyle))} />;
}

/** Vendor mode always uses the default tab bar. */
export function VendorTabs() {
  return <TabNavigator tabs={vendorTabs} design={gradientBar} />;
}
