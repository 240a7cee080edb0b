/*
 * Shows the four header bars with short and long titles and with different icon settings. The page
 * has no state and passes the bars no press handlers, so what changes between the examples is
 * their props alone. Each bar is stretched over the side padding that `Example` adds.
 */
import {View} from 'react-native';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {LeftTitleHeaderBar} from '@/components/headers/LeftTitleHeaderBar';
import {LocationHeaderBar} from '@/components/headers/LocationHeaderBar';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {Example} from './Example';

/**
 * Cancels the horizontal padding of 16 in `Example`, so a bar spans the full width. The two
 * numbers must change together.
 */
const fullBleed = {marginHorizontal: -16};
/**
 * Long enough to compete with the icons for room, which shows how a bar treats a title that does
 * not fit.
 */
const longTitle = 'The Little Bakery at the Corner of the Market';

export function Headers() {
  return (
    <>
      <Example name="HeaderBar">
        <HeaderBar centerTitle={Strings.MY_PROFILE} headerStyle={fullBleed} />
        <HeaderBar centerTitle={Strings.CART} isRightText headerStyle={fullBleed} />
        <HeaderBar
          centerTitle={longTitle}
          leftIcon={ImageMap.icBackb}
          rightIcon={ImageMap.search}
          rightIconLabel={Strings.SEARCH}
          headerStyle={fullBleed}
        />
        <HeaderBar
          centerTitle="Lantern Kitchen"
          showImageAlongwithTitle
          noLeftIcon
          hideRight={false}
          headerStyle={fullBleed}
        />
      </Example>
      <Example name="BackTitleHeaderBar">
        <BackTitleHeaderBar centerTitle={`${Strings.ORDER} #10294`} headerStyle={fullBleed} />
        <BackTitleHeaderBar centerTitle={longTitle} noLeftIcon headerStyle={fullBleed} />
      </Example>
      <Example name="LeftTitleHeaderBar">
        <LeftTitleHeaderBar
          centerTitle={longTitle}
          leftIcon={ImageMap.backArrow}
          rightIcon={ImageMap.slider}
          rightIconLabel={Strings.FILTER}
          headerContainerStyle={fullBleed}
        />
      </Example>
      <Example name="LocationHeaderBar">
        <View style={fullBleed}>
          <LocationHeaderBar leftIcon={ImageMap.icBackb} location={{address: 'Limmatquai 12, 8001 Zurich'}} />
        </View>
      </Example>
    </>
  );
}
