import type { DataOf } from '../EventData';

/** The product of an add-to-cart event in the fields that the SDKs share. */
export function formatEventAdobe(payload: DataOf<'add_to_cart'>) {
  const { product, quantity, appOrigin, isProductOnCart, route, search } = payload;
  return {
    PLU: product.sku,
    quantity,
    currency: 'BRL' as const,
    item_name: product.description || product.name,
    item_id: product.id,
    item_category: product.shelfList?.[0]?.name ?? 'Diversos',
    value: product.totalPrice || product.sellPrice,
    app_origin: appOrigin,
    sponsoredTag: product.sponsoredTag || '',
    stock: product.stock ? 1 : 0,
    isProductOnCart,
    route,
    urlDetails: product.urlDetails,
    search,
  };
}
