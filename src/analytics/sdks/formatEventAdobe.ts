import type { DataOf } from '../EventData';
import { productSummary } from '../mappers/products';

/** Maps the product of an add-to-cart event to the fields that the SDKs share. */
export function formatEventAdobe(payload: DataOf<'add_to_cart'>) {
  const { product, quantity, appOrigin, isProductOnCart, route, search } = payload;
  return {
    ...productSummary(product, appOrigin),
    quantity,
    sponsoredTag: product.sponsoredTag || '',
    stock: product.stock ? 1 : 0,
    isProductOnCart,
    route,
    urlDetails: product.urlDetails,
    search,
  };
}
