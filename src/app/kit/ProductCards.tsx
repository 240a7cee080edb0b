import {View} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {ProductAddCard} from '@/components/cards/ProductAddCard';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {ProductRowCard} from '@/components/cards/ProductRowCard';
import {Rail} from '@/components/lists/Rail';
import {Strings} from '@/languages/strings';
import {bare, noodles, wordy} from './samples';
import {Show} from './Show';

const products = [noodles, wordy, bare];
const toTheEdge = {marginHorizontal: -16};

export const ProductCards = () => (
  <>
    <Show name="FeaturedProductCard in a Rail">
      <Rail
        data={products}
        keyOf={product => product.id!}
        renderItem={product => <FeaturedProductCard item={product} />}
        style={toTheEdge}
      />
    </Show>
    <Show name="ProductGridCard">
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 11}}>
        {products.map(product => (
          <ProductGridCard key={product.id} data={product} bottomText={Strings.VIEW_DETAIL} />
        ))}
      </View>
    </Show>
    <Show name="ProductAddCard">
      <View style={toTheEdge}>
        {products.map(product => (
          <ProductAddCard key={product.id} data={product} />
        ))}
      </View>
    </Show>
    <Show name="ProductRowCard">
      {products.map(product => (
        <ProductRowCard key={product.id} data={product} />
      ))}
    </Show>
  </>
);
