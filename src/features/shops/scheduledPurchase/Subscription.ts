import { ZOVScheduledPurchaseProductStatusEnum } from '@/core/enums/ZOVScheduledPurchaseProductStatusEnum';
import { requireValue } from '@/core/http/requireValue';
import { withoutNulls } from '@/utils/withoutNulls';

/** Amounts are in reais. */
export interface SubscriptionProduct {
  readonly sku: string;
  /** Units per delivery. */
  readonly qty: number;
  readonly unit_price?: number | null;
  /** Unit price before the discount. */
  readonly price_from?: number | null;
  readonly status?: string;
  readonly name?: string | null;
  readonly image?: string | null;
}

/** Scheduled purchase, which is delivered repeatedly. */
export interface Subscription {
  readonly products: readonly SubscriptionProduct[];
  readonly freight?: number | undefined;
  readonly subtotal?: number | undefined;
  readonly saved?: number | undefined;
  readonly total?: number | undefined;
}

/** Reads a new scheduled purchase. Some back-ends send SKUs as numbers. */
export function readSubscription(answer: Partial<Subscription> | null | undefined): Subscription {
  const products = requireValue(answer?.products, 'products');
  return {
    ...withoutNulls(answer ?? {}),
    products: products.map((product) => ({ ...product, sku: String(product.sku) })),
  };
}

const isActive = ({ status }: SubscriptionProduct) => status === ZOVScheduledPurchaseProductStatusEnum.ACTIVE;

const sum = (products: readonly SubscriptionProduct[], amountOf: (product: SubscriptionProduct) => number) =>
  products.reduce((total, product) => total + product.qty * amountOf(product), 0);

/**
 * Replaces the product with the same `sku`, or appends it, and updates the totals. A product without units is removed.
 */
export function withProduct(subscription: Subscription, product: SubscriptionProduct): Subscription {
  const place = subscription.products.findIndex(({ sku }) => sku === product.sku);
  const changed = place < 0 ? [...subscription.products, product] : subscription.products.with(place, product);
  const products = changed.filter(({ qty }) => qty);

  const active = products.filter(isActive);
  const subtotal = sum(active, ({ unit_price }) => unit_price ?? 0);
  const saved = sum(active, ({ price_from, unit_price }) => (price_from ? price_from - (unit_price ?? 0) : 0));
  return { ...subscription, products, subtotal, saved, total: (subscription.freight ?? 0) + subtotal };
}
