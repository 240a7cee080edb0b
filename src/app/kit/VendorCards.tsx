import {View} from 'react-native';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {VendorRowCard} from '@/components/cards/VendorRowCard';
import {closedShop, shop} from './samples';
import {Show} from './Show';

const half = {flex: 1};

export const VendorCards = () => (
  <>
    <Show name="VendorGridCard">
      <VendorGridCard data={shop} />
      <View style={{flexDirection: 'row'}}>
        <VendorGridCard data={closedShop} extraStyles={half} fastImageStyle={{height: 110}} />
        <VendorGridCard
          data={{...closedShop, show_slot: 1}}
          extraStyles={half}
          fastImageStyle={{height: 110}}
        />
      </View>
    </Show>
    <Show name="VendorRowCard">
      <View style={{gap: 16}}>
        <VendorRowCard data={shop} />
        <VendorRowCard data={closedShop} />
      </View>
    </Show>
  </>
);
