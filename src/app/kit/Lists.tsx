import {useState} from 'react';
import {View} from 'react-native';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {width} from '@/theme/sizes';
import {picture} from './samples';
import {Show} from './Show';

const dishes = [
  '/plate/pizza+tomato/leaf.webp',
  '/plate/sushi+lemon/sky.webp',
  '/plate/pancakes+blueberries/lemon.webp',
];
const toTheEdge = {marginHorizontal: -16};

export function Lists() {
  const [chosen, choose] = useState(0);
  const tabs = [Strings.ACTIVE_ORDERS, Strings.PAST_ORDERS].map((title, i) => ({
    title,
    i,
    isActive: i === chosen,
  }));
  return (
    <>
      <Show name="TextTabBar">
        <View style={toTheEdge}>
          <TextTabBar
            tabBarItems={tabs}
            onPress={tab => choose(tab.i)}
            customTextContainerStyle={{width: width / 2}}
          />
        </View>
      </Show>
      <Show name="MediaBannerCarousel">
        <MediaBannerCarousel bannerData={dishes.map(path => ({image: {path: picture(path)}}))} />
      </Show>
      <Show name="NoDataView">
        <NoDataView />
      </Show>
      <Show name="TryAgain">
        <TryAgain onPress={() => undefined} />
      </Show>
      <Show name="AnimatedListPlaceholder">
        <AnimatedListPlaceholder />
      </Show>
    </>
  );
}
