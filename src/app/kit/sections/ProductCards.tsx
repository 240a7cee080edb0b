/*
 * Draws the same three sample products in four card designs: a rail, a wrapping grid, add cards
 * and rows. Differences between the designs are therefore due to the cards and not to the data.
 */
import {View} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {ProductAddCard} from '@/components/cards/ProductAddCard';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {ProductRowCard} from '@/components/cards/ProductRowCard';
import {Rail} from '@/components/lists/Rail';
import {Strings} from '@/languages/strings';
import {bare, noodles, wordy} from '../samples';

/**
 * The rail and the three loops use the product's id as key, so the samples need distinct ids.
 */
const products = [noodles, wordy, bare];

export const ProductCards = () => (
  <>
    <Rail data={products} keyOf={p => p.id!} renderItem={product => <FeaturedProductCard item={product} />} />
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 14, padding: 14}}>
      {products.map(product => (
        <ProductGridCard key={product.id} data={product} bottomText={Strings.VIEW_DETAIL} />
      ))}
    </View>
    {products.map(product => (
      <ProductAddCard key={product.id} data={product} />
    ))}
    <View style={{padding: 15}}>
      {products.map(product => (
        <ProductRowCard key={product.id} data={product} />
      ))}
    </View>
  </>
);
