/*
 * Shows a two-tab bar, a banner carousel and the empty-list view below each other. The only state
 * is the index of the chosen tab; pressing a tab stores its index, and the next render rebuilds
 * the tabs from it.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import {NoDataView} from '@/components/lists/NoDataView';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {width} from '@/theme/sizes';
import {picture} from '../samples';

const pictures = ['/plate/pizza+tomato/leaf.webp', '/plate/sushi+lemon/sky.webp', '/plate/pancakes+blueberries/lemon.webp'];

export function ListsAndTabs() {
  const [chosen, choose] = useState(0);
  // Each tab carries its own index `i`, so `onPress` can store it without searching.
  const tabs = [Strings.ACTIVE_ORDERS, Strings.PAST_ORDERS].map((title, i) => ({title, i, isActive: i === chosen}));
  return (
    <View style={{gap: 24}}>
      <TextTabBar tabBarItems={tabs} onPress={tab => choose(tab.i)} customTextContainerStyle={{width: width / 2}} />
      <MediaBannerCarousel bannerData={pictures.map(path => ({image: {path: picture(path)}}))} />
      <NoDataView />
    </View>
  );
}
