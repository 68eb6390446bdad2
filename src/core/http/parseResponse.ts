import { readNumber } from '@/utils/readNumber';

/** Fields that hold a number in every response. Some back-ends send it as text, or "" for none. */
const numbers = new Set([
  'addressId',
  'annuity',
  'buyLimit',
  'cardNumberSize',
  'categoryId',
  'deliveryTypeId',
  'discountValue',
  'endDateDays',
  'end_date_days',
  'forceValue',
  'freight',
  'freightPrice',
  'freightPricePromotion',
  'interestRate',
  'item_limit',
  'latitude',
  'longitude',
  'maxValue',
  'pageNumber',
  'paymentExpirationAtMillis',
  'priceFrom',
  'price_from',
  'promotionPercentOff',
  'promotionPercentOffOnUnity',
  'promotionQuantityBuy',
  'promotionQuantityPayFor',
  'qty',
  'saved',
  'securityCodeSize',
  'sellPrice',
  'storeId',
  'store_id',
  'store_num',
  'storeid',
  'subtotal',
  'subtotalPromotion',
  'total',
  'totalPrice',
  'totalPricePromotion',
  'typeId',
  'typeid',
  'unitPrice',
  'unitPricePromotion',
  'unit_price',
  'voucherValue',
]);

/**
 * Parses a response. Leaves out the nulls of lists, and converts the fields above. Others, such as `id`, may hold texts
 * in another response.
 */
export const parseResponse = (text: string): unknown =>
  JSON.parse(text, (field, value: unknown) => {
    if (Array.isArray(value)) return value.includes(null) ? value.filter((entry) => entry !== null) : value;
    if (!numbers.has(field)) return value;
    return value === '' ? null : readNumber(value);
  });
