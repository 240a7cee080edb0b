/*
 * Connects the store to TabFrame by choosing the tabs and the bar design. The customer's tabs and
 * the bar style come from the store, while the taxi and vendor tabs are fixed lists.
 */
import {shallowEqual} from 'react-redux';
import {selectTabBarStyle} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {barOf, gradientBar} from './bars';
import {TabFrame} from './TabFrame';
import {selectCustomerTabs, taxiTabs, vendorTabs} from './tabs';

export function CustomerTabs() {
  // The selector filters into a new array on every call, so shallowEqual compares the tabs
  // themselves and avoids needless renders.
  const tabs = useAppSelector(selectCustomerTabs, shallowEqual);
  return <TabFrame tabs={tabs} design={barOf(useAppSelector(selectTabBarStyle))} />;
}

export function TaxiTabs() {
  return <TabFrame tabs={taxiTabs} design={barOf(useAppSelector(selectTabBarStyle))} />;
}

/** A store owner's side of the app: always the same bar. */
export function VendorTabs() {
  return <TabFrame tabs={vendorTabs} design={gradientBar} />;
}
