import {z} from 'zod';
import {Complaint} from '../engine/complaint';
import {page, pageOf} from '../engine/page';
import {done, route} from '../engine/route';
import {productRow} from '../replies/product';
import {productOf} from '../world/catalogue';
import {toggleWish} from '../world/wishlists';

export const wishlistRoutes = [
  route({
    method: 'GET',
    path: '/wishlists',
    headers: 'base',
    signedIn: true,
    query: z.strictObject(page),
    answer: call => {
      const {world, user, query} = call;
      const newestFirst = (world.wishlists.get(user!.id) ?? []).toReversed();
      return done({
        data: pageOf(newestFirst, query).map(id => ({
          id,
          product_id: id,
          product: productRow(call, productOf(world, id)!),
        })),
      });
    },
  }),
  route({
    method: 'GET',
    path: '/wishlist/update/:product',
    headers: 'base',
    signedIn: true,
    answer: ({world, user, params}) => {
      const product = productOf(world, params.product!);
      if (!product) throw new Complaint(`there is no product ${params.product}`);
      const marked = toggleWish(world.wishlists, user!.id, product.id);
      return done(
        undefined,
        marked ? 'Product has been added to your wishlist.' : 'Product has been removed from your wishlist.',
      );
    },
  }),
];
