import type { DataOf, PurchasedProduct, TrackedProduct } from '../EventData';
import { escapeSeparators } from './escapeSeparators';

export const cents = (reais: number | null | undefined) => Math.round((reais ?? 0) * 100);
/** Removes floating-point errors from a calculated amount, such as 3 × 39.9. */
export const roundToCents = (reais: number) => cents(reais) / 100;

/** Returns the fields that all events about one product share. */
export const productSummary = (product: TrackedProduct, appOrigin: string | undefined) => ({
  PLU: product.sku,
  currency: 'BRL' as const,
  item_name: product.description || product.name,
  item_id: product.id,
  item_category: product.shelfList?.[0]?.name ?? 'Diversos',
  value: product.totalPrice || product.sellPrice,
  app_origin: appOrigin,
});

export const mapSearchResultProducts = (products: readonly TrackedProduct[]) =>
  products
    .map(({ sku, sellPrice, stock, validOnStore }) => {
      const isAvailable = Boolean(stock && validOnStore);
      return `;${escapeSeparators(sku)};;${sellPrice};;evar6=${isAvailable},`;
    })
    .join('');

export const mapProductsToSearchEvent = (products: readonly TrackedProduct[]) =>
  products.map(({ sku, sellPrice, stock, isSponsored, sponsoredTag }) => ({
    displayedStock: stock ? (1 as const) : (0 as const),
    offerId: sku,
    productId: sku,
    productPrice: cents(sellPrice),
    ...(isSponsored ? { sw: sponsoredTag } : {}),
  }));

/** Returns the purchased products; empty for an event that was dispatched without any. */
export const purchasedProducts = ({ ecommerceBundle = [] }: Partial<DataOf<'ecommerce_purchase'>>) => ecommerceBundle;

/** Returns the products with the total price of each line in reais. */
export const mapProductsToPurchaseEvent = (lines: readonly PurchasedProduct[]) =>
  lines.map(({ PLU, quantity, price }) => ({
    productId: PLU,
    offerId: PLU,
    quantity,
    price: roundToCents(price * quantity),
  }));

interface SelectedFilter {
  readonly parentId?: unknown;
  readonly name?: unknown;
}

export const mapFiltersToAnalytics = (filters?: readonly SelectedFilter[] | null) =>
  filters?.map(({ parentId, name }) => ({ n: parentId, v: name }));
