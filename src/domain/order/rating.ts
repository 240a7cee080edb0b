import type {OrderRecord, OrderVendorProduct, ProductRating} from './records';

/** Builds the request for a star rating. It resends the existing review, which would otherwise be lost. */
export const ratingRequest = (line: OrderVendorProduct, rating: number) => ({
  order_vendor_product_id: line.id,
  order_id: line.order_id,
  product_id: line.product_id,
  rating,
  review: line.product_rating?.review ?? '',
});

/** Returns the line's rating after the user has given it stars. Some responses lack the saved rating. */
export const ratingAfterSaving = (
  line: OrderVendorProduct,
  stars: number,
  saved: ProductRating | null | undefined,
): ProductRating => ({...line.product_rating, rating: stars, ...saved});

/** Ratings are per product, so every line of that product is updated. */
export const rateLines = (
  lines: OrderVendorProduct[] | null | undefined,
  productId: number,
  rating: ProductRating,
) => lines?.map(line => (line.product_id === productId ? {...line, product_rating: rating} : line));

export const withRating = (order: OrderRecord, productId: number, rating: ProductRating): OrderRecord => ({
  ...order,
  vendors: order.vendors?.map(vendor => ({
    ...vendor,
    products: rateLines(vendor.products, productId, rating),
  })),
});
