import type {OrderRecord, OrderVendorProduct, ProductRating} from './records';

/** Stars for one line. A review that was written earlier stays. */
export const starsFor = (line: OrderVendorProduct, rating: number) => ({
  order_vendor_product_id: line.id,
  order_id: line.order_id,
  product_id: line.product_id,
  rating,
  review: line.product_rating?.review ?? '',
});

/** A rating belongs to the product: every line of it shows the same stars. */
export const withRating = (order: OrderRecord, productId: number, rating: ProductRating): OrderRecord => ({
  ...order,
  vendors: order.vendors?.map(vendor => ({
    ...vendor,
    products: vendor.products?.map(line =>
      line.product_id === productId ? {...line, product_rating: rating} : line,
    ),
  })),
});
