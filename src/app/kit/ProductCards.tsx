/*
 * Shows the same three products in each of the four product cards, so the cards can be compared on
 * equal data. The products run from complete to nearly bare.
 */
import {View} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {ProductAddCard} from '@/components/cards/ProductAddCard';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {ProductRowCard} from '@/components/cards/ProductRowCard';
import {HorizontalList} from '@/components/lists/HorizontalList';
import {Strings} from '@/languages/strings';
import {Example} from './Example';
import {minimalProduct, noodles, longTitleProduct} from './samples';

/**
 * The ids 1, 2 and 3 act as list keys, so a product added here needs an id of its own. They are
 * optional in `Partial<Product>`, hence the `!` in `keyExtractor`.
 */
const products = [noodles, longTitleProduct, minimalProduct];
/**
 * Undoes the side padding of 16 in `Example` for the cards shown edge to edge.
 */
const fullBleed = {marginHorizontal: -16};

export const ProductCards = () => (
  <>
    <Example name="FeaturedProductCard in a HorizontalList">
      <HorizontalList
        data={products}
        keyExtractor={product => product.id!}
        renderItem={product => <FeaturedProductCard item={product} />}
        style={fullBleed}
      />
    </Example>
    <Example name="ProductGridCard">
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 11}}>
        {products.map(product => (
          <ProductGridCard key={product.id} data={product} bottomText={Strings.VIEW_DETAIL} />
        ))}
      </View>
    </Example>
    <Example name="ProductAddCard">
      <View style={fullBleed}>
        {products.map(product => (
          <ProductAddCard key={product.id} data={product} />
        ))}
      </View>
    </Example>
    <Example name="ProductRowCard">
      {products.map(product => (
        <ProductRowCard key={product.id} data={product} />
      ))}
    </Example>
  </>
);
