/*
 * Shows the two sample shops as grid cards and as row cards. The closed shop's grid card appears
 * twice, the second time with `show_slot` set to 1.
 */
import {View} from 'react-native';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {VendorRowCard} from '@/components/cards/VendorRowCard';
import {closedShop, shop} from '../samples';

/**
 * Two cards take 92% of the row, so they fit side by side.
 */
const half = {width: '46%'} as const;

export const VendorCards = () => (
  <View style={{padding: 10, gap: 12}}>
    <VendorGridCard data={shop} />
    <View style={{flexDirection: 'row'}}>
      <VendorGridCard data={closedShop} extraStyles={half} fastImageStyle={{height: 110}} />
      <VendorGridCard data={{...closedShop, show_slot: 1}} extraStyles={half} fastImageStyle={{height: 110}} />
    </View>
    <VendorRowCard data={shop} />
    <VendorRowCard data={closedShop} />
  </View>
);
