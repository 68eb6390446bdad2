import type { DataOf, PurchasedProduct, TrackedProduct } from '../EventData';
import { escapeSeparators } from './escapeSeparators';

export const cents = (reais: number | null | undefined) => Math.round((reais ?? 0) * 100);
/** A calculated amount without what binary fractions add: 3 × 39.9 is 119.7. */
export const roundToCents = (reais: number) => cents(reais) / 100;

/** The fields that events about one product share. */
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

/** None when the event came from outside the app's own code without any. */
export const purchasedProducts = ({ ecommerceBundle = [] }: Partial<DataOf<'ecommerce_purchase'>>) => ecommerceBundle;

/** Prices in reais, of all units of a line. */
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
