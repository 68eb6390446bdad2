/*
 * Turns the open cart, the schedule and the delivery address into the text parameters of a
 * purchase report. The product lists go through the baskets in the same order, so a position means
 * the same product in each of them. One basket without a seller is enough to make the purchase an
 * own sale; otherwise it is a marketplace sale under the first seller name found.
 */
import { ZOVEbitDeliveryTypeEnum } from '@/core/enums/ZOVEbitDeliveryTypeEnum';
import type { Basket } from '@/core/models/Basket';
import type { CartProduct } from '@/core/models/CartProduct';
import type { RootState } from '@/core/state';
import { selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { selectOpenCart } from '@/features/checkout/cart/selectors';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { dayjs } from '@/utils/dayjs';

import { SEPARATOR } from './separator';

/**
 * Widened to string keys: an unknown option name gives undefined, and the scheduled type is used
 * instead.
 */
const codes: Readonly<Record<string, string | undefined>> = ZOVEbitDeliveryTypeEnum;
const MARKETPLACE_ONLY = '1';
const OWN_SALE = '0';
const NEW = '0';

/** Returns the whole days until the day begins; 0 for today or without a day. */
function daysUntil(day: string) {
  const date = dayjs(day, 'DD/MM/YYYY');
  // At 18:00 the next midnight is 0.25 days away, which rounds up to 1. Today's midnight has
  // passed, so its negative difference is raised to 0.
  return date.isValid() ? Math.max(0, Math.ceil(date.diff(dayjs(), 'day', true))) : 0;
}

/** Describes products and delivery of the purchase. */
export function describeOrder(state: RootState) {
  const group = selectOpenCart(state);
  const { day, option } = selectSchedule(state);
  const baskets = group.baskets;
  // A missing value becomes an empty item. If it were dropped, later items would move to the
  // position of another product.
  const list = (value: (product: CartProduct) => string | number | null | undefined) =>
    baskets
      .map(({ productList }) => (productList ?? []).map((one) => String(value(one) ?? '')).join(SEPARATOR))
      .join(SEPARATOR);

  // A seller's basket follows the seller's estimate, an own basket the scheduled day.
  const getDeliveryDays = ({ sellerId, sellerFreight }: Basket) =>
    sellerId ? (sellerFreight?.sellerDeliveryEstimateDays ?? 0) : daysUntil(day);
  const isOwn = baskets.some(({ sellerId }) => !sellerId);
  const sku = list((product) => product.sku);
  // The extra 0 in `Math.max` covers a cart without baskets, for which the result would be
  // -Infinity.
  return {
    totalSpent: (group.totalPricePromotion ?? 0).toFixed(2),
    deliveryTax: (group.freightPricePromotion ?? 0).toFixed(2),
    deliveryTime: String(Math.max(0, ...baskets.map(getDeliveryDays))),
    deliveryType: isOwn ? (codes[option.name ?? ''] ?? ZOVEbitDeliveryTypeEnum.EBIT_SCHEDULED) : MARKETPLACE_ONLY,
    zipCode: selectDeliveryAddress(state)?.zipCode || baskets.find(({ zipCode }) => zipCode)?.zipCode || '',
    value: list(({ unitPricePromotion, unitPrice }) => unitPricePromotion || unitPrice),
    mktSaleId: isOwn ? OWN_SALE : (baskets.find(({ sellerName }) => sellerName)?.sellerName ?? ''),
    quantity: list(({ quantity }) => quantity),
    productName: list(({ name }) => name),
    sku,
    ean: sku,
    productCondition: list(() => NEW),
    l5: list(({ shelfList }) => shelfList?.[0]?.children?.[0]?.name),
    man: '',
    brd: '',
    brds: '',
  };
}
