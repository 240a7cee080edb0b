/*
 * Shows a user's wishlist and toggles products on it. `db.wishlists` maps a user id to product
 * ids; the list route looks up the products for the requested page only, while the update route
 * checks that the product exists before it touches the list.
 */
import {z} from 'zod';
import {InvalidRequestError} from '../engine/invalidRequest';
import {pageQuery, paginate} from '../engine/pagination';
import {success, route} from '../engine/route';
import {productRow} from '../responses/product';
import {findProduct} from '../db/catalogue';
import {toggleWishlist} from '../db/wishlists';

export const wishlistRoutes = [
  route({
    method: 'GET',
    path: '/wishlists',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject(pageQuery),
    handler: context => {
      const {db, user, query} = context;
      // `toReversed` makes a copy, so the stored order stays as it is. A user without an entry
      // gets an empty list.
      const newestFirst = (db.wishlists.get(user!.id) ?? []).toReversed();
      return success({
        data: paginate(newestFirst, query).map(id => {
          // An id whose product is not found keeps its row, with a null product.
          const product = findProduct(db, id);
          return {id, product_id: id, product: product ? productRow(context, product) : null};
        }),
      });
    },
  }),
  route({
    method: 'GET',
    path: '/wishlist/update/:product',
    headers: 'base',
    requiresAuth: true,
    handler: ({db, user, params}) => {
      const product = findProduct(db, params.product!);
      if (!product) throw new InvalidRequestError(`there is no product ${params.product}`);
      const added = toggleWishlist(db.wishlists, user!.id, product.id);
      return success(
        undefined,
        added ? 'Product has been added to your wishlist.' : 'Product has been removed from your wishlist.',
      );
    },
  }),
];
