import {z} from 'zod';
import {page} from '../engine/check';
import {Complaint} from '../engine/complaint';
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
      const shown = newestFirst.slice((query.page - 1) * query.limit, query.page * query.limit);
      return done({
        data: shown.map(id => ({id, product_id: id, product: productRow(call, productOf(world, id)!)})),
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
