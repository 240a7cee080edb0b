/*
 * Shows a tab bar, a banner carousel and the views for empty, failed and loading lists. The tab
 * bar is the one example with state here: a press stores the index, and the next render marks that
 * tab active.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {width} from '@/theme/sizes';
import {Example} from './Example';
import {sampleImage} from './samples';

/**
 * Paths alone; `sampleImage` turns each into an image reference when the carousel data is built.
 */
const dishes = [
  '/plate/pizza+tomato/leaf.webp',
  '/plate/sushi+lemon/sky.webp',
  '/plate/pancakes+blueberries/lemon.webp',
];
/**
 * Offsets the padding of 16 in `Example`, so the two half-width tabs fill the screen width.
 */
const fullBleed = {marginHorizontal: -16};

export function Lists() {
  const [activeIndex, setActiveIndex] = useState(0);
  // Each item carries its index so that `onPress` can store it. With `activeIndex` 1, the items
  // get `isActive` false and true. A third tab would also need `width / 3` below.
  const tabs = [Strings.ACTIVE_ORDERS, Strings.PAST_ORDERS].map((title, i) => ({
    title,
    i,
    isActive: i === activeIndex,
  }));
  return (
    <>
      <Example name="TextTabBar">
        <View style={fullBleed}>
          <TextTabBar
            tabBarItems={tabs}
            onPress={tab => setActiveIndex(tab.i)}
            customTextContainerStyle={{width: width / 2}}
          />
        </View>
      </Example>
      <Example name="MediaBannerCarousel">
        <MediaBannerCarousel bannerData={dishes.map(path => ({image: {path: sampleImage(path)}}))} />
      </Example>
      <Example name="NoDataView">
        <NoDataView />
      </Example>
      <Example name="TryAgain">
        <TryAgain onPress={() => undefined} />
      </Example>
      <Example name="AnimatedListPlaceholder">
        <AnimatedListPlaceholder />
      </Example>
    </>
  );
}
