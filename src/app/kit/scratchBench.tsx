/*
 * Mounts a bench page that scrolls 1000 sample dishes in one `List`, drawn by the renderer that
 * the address names in `kind`. The rows and the currency are prepared once at load, before the
 * root component is registered.
 */
import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';
import {Provider} from 'react-redux';
import {AppStore, put} from '@/store/store';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {ProductAddCard} from '@/components/cards/ProductAddCard';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {List} from '@/components/lists/List';
import {noodles, picture, shop} from './samples';
const icons = ['steaming-bowl', 'pizza', 'sushi', 'bread', 'green-salad', 'pancakes', 'egg', 'tomato', 'lemon', 'cherries'];
const tones = ['tomato', 'peach', 'lemon', 'leaf', 'mint', 'sky', 'lilac', 'rose', 'sand', 'cocoa'];
/**
 * Row 27 is titled `Dish number 27` and gets icon 7 (`tomato`) in tone 2 (`lemon`). The pictures
 * repeat only after 100 rows, so image loading is part of the load.
 */
const rows = Array.from({length: 1000}, (_, id) => ({...noodles, id, translation: [{title: `Dish number ${id}`}], media: [{image: picture(`/plate/${icons[id % 10]}/${tones[(id / 10 | 0) % 10]}.webp`)}]}));
put('SET_CURRENCY', {primary_currency: {id: 1, symbol: '€', iso_code: 'EUR'}});
/**
 * Must be a key of `draw`, because the lookup has no fallback renderer.
 */
const kind = new URLSearchParams(location.search).get('kind');
const draw: Record<string, any> = {
  plain: ({item}: any) => <View style={{height: 130, justifyContent: 'center', paddingHorizontal: 16}}><Text>{item.translation[0].title}</Text><Text>€12.50</Text></View>,
  add: ({item}: any) => <ProductAddCard data={item} />,
  grid: ({item}: any) => <View style={{padding: 8}}><ProductGridCard data={item} /></View>,
  vendor: ({item}: any) => <VendorGridCard data={{...shop, name: item.translation[0].title, banner: item.media[0].image}} />,
};
registerRootComponent(() => (
  <Provider store={AppStore}>
    <View style={{flex: 1}}>
      <List data={rows} renderItem={draw[kind!]} keyExtractor={r => String(r.id)} numColumns={kind === 'grid' ? 2 : 1} />
    </View>
  </Provider>
));
