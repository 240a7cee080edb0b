import {View} from 'react-native';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {LeftTitleHeaderBar} from '@/components/headers/LeftTitleHeaderBar';
import {LocationHeaderBar} from '@/components/headers/LocationHeaderBar';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {Show} from './Show';

const bar = {marginHorizontal: -16};
const long = 'The Little Bakery at the Corner of the Market';

export function Headers() {
  return (
    <>
      <Show name="HeaderBar">
        <HeaderBar centerTitle={Strings.MY_PROFILE} headerStyle={bar} />
        <HeaderBar centerTitle={Strings.CART} isRightText headerStyle={bar} />
        <HeaderBar
          centerTitle={long}
          leftIcon={ImageMap.icBackb}
          rightIcon={ImageMap.search}
          rightIconLabel={Strings.SEARCH}
          headerStyle={bar}
        />
        <HeaderBar
          centerTitle="Lantern Kitchen"
          showImageAlongwithTitle
          noLeftIcon
          hideRight={false}
          headerStyle={bar}
        />
      </Show>
      <Show name="BackTitleHeaderBar">
        <BackTitleHeaderBar centerTitle={`${Strings.ORDER} #10294`} headerStyle={bar} />
        <BackTitleHeaderBar centerTitle={long} noLeftIcon headerStyle={bar} />
      </Show>
      <Show name="LeftTitleHeaderBar">
        <LeftTitleHeaderBar
          centerTitle={long}
          leftIcon={ImageMap.backArrow}
          rightIcon={ImageMap.slider}
          rightIconLabel={Strings.FILTER}
          headerContainerStyle={bar}
        />
      </Show>
      <Show name="LocationHeaderBar">
        <View style={bar}>
          <LocationHeaderBar leftIcon={ImageMap.icBackb} location={{address: 'Limmatquai 12, 8001 Zurich'}} />
        </View>
      </Show>
    </>
  );
}
