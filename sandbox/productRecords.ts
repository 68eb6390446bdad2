/*
 * Converts products and their offers into the records that lists and product pages send out.
 * Prices stay in whole cents while they are calculated and become reais when written to a record.
 * productRecord describes the product and takes its price fields from priceRecord, which in turn
 * gets the promotion entries from promotionRecords. The buyer's store affects only availability,
 * and the membership only prices and promotions.
 */
import { cents, less, type Prices, promotionOf, reais, unitPrice } from './prices.ts';
import type { Offer, Product, Products } from './products.ts';

/** Determines the prices that a response contains. */
export interface Buyer {
  /**
   * Kept as it came from the request; isSoldIn converts it to a number.
   */
  readonly storeId: unknown;
  /**
   * buyerOf treats a missing `isRuvix` as a member; only the exact text "false" turns membership
   * off.
   */
  readonly isMember: boolean;
}

/** Reads the buyer from a query. */
export const buyerOf = (query: URLSearchParams): Buyer => ({
  storeId: query.get('storeId'),
  isMember: query.get('isRuvix') !== 'false',
});

/**
 * Returns the promotions in the format of the lists. Lists already show the reduced price, so only the product page
 * repeats it as the unit price.
 */
function promotionRecords(prices: Prices, isMember: boolean, repeatsPrice: boolean) {
  // For a non-member a personal promotion is already gone here, so neither its terms nor its days
  // reach the record.
  const promotion = promotionOf(prices, isMember);
  const records: Record<string, unknown>[] = [];
  if (promotion) {
    const record: Record<string, unknown> = { promotionSealColor: 'OFFER' };
    if ('take' in promotion) {
      const { take, pay } = promotion;
      Object.assign(record, { promotionQuantityBuy: take, promotionQuantityPayFor: pay });
      // Spreads the paid units over all units taken: 1890 cents with take 3, pay 2 gives 3780 / 3
      // = 1260, shown as 12.6.
      record.unitPrice = reais(Math.round((prices.price * pay) / take));
    } else if ('off' in promotion) {
      // In this case the field holds the amount taken off, not the resulting price. `off` is
      // already in reais, so it needs no conversion.
      record.unitPrice = promotion.off;
    } else {
      const { percent, onUnit = 1 } = promotion;
      Object.assign(record, { promotionPercentOff: percent, promotionPercentOffOnUnity: onUnit });
      // Averages over the units needed to earn the discount. Half off the second unit at 3990
      // cents gives 3990 + 1995 = 5985, or 29.93 per unit after rounding. With `onUnit` 1 the
      // total is simply the reduced price.
      const total = prices.price * (onUnit - 1) + less(prices.price, percent);
      if (onUnit > 1 || repeatsPrice) record.unitPrice = reais(Math.round(total / onUnit));
    }
    // Compared with undefined rather than tested for truth, so a personal discount with 0 days is
    // still marked as one.
    if (promotion.personal !== undefined)
      Object.assign(record, { myDiscount: true, end_date_days: promotion.personal });
    records.push(record);
  }
  if (prices.subscriber) {
    records.push({ promotionSealColor: 'SUBSCRIPTION_PRICE', unitPrice: reais(prices.subscriber) });
  }
  // The card's fifth comes off the price after the promotion: 1000 cents with 25 percent off is
  // 750, and the card makes it 600.
  if (prices.hasCardPrice) {
    records.push({
      promotionSealColor: 'NUR',
      promotionPercentOff: 20,
      promotionPercentOffOnUnity: 1,
      unitPrice: reais(less(unitPrice(prices, isMember), 20)),
    });
  }
  return records;
}

/** Returns prices and promotions in the format that lists and product pages share. */
export function priceRecord(offer: Offer, isMember: boolean, isPage = false) {
  // Promotions that need several units leave this at the full price, and `priceFrom` is then 0. A
  // drop from 649 to 487 cents gives 4.87 here and 6.49 in `priceFrom`.
  const now = reais(unitPrice(offer, isMember));
  const promotion = promotionOf(offer, isMember);
  return {
    price: now,
    sellPrice: now,
    currentPrice: now,
    nominalPrice: reais(offer.price),
    priceFrom: cents(now) < offer.price ? reais(offer.price) : 0,
    priceType: 'UN',
    productPromotions: promotionRecords(offer, isMember, isPage),
    ...(promotion && 'off' in promotion && { discountType: 'promo_absolute' }),
    progressivePriceList: offer.wholesale.map(({ quantity, price }) => ({ quantity, price: reais(price) })),
    priceProgressiveMap: Object.fromEntries(offer.wholesale.map(({ quantity, price }) => [quantity, reais(price)])),
    sellerId: offer.seller?.id,
    sellType: offer.seller ? '3P' : '1P',
  };
}

/**
 * Picks only id and name. Shelves and categories refer to each other, so putting a whole one into
 * a record would make it impossible to serialise as JSON.
 */
const level = ({ id, name }: { readonly id: number; readonly name: string }) => ({ id, name });

/** Returns a product in the format of the e-commerce back-end's lists. */
export function productRecord(
  products: Products,
  product: Product,
  { storeId, isMember }: Buyer,
  offer = product.offers[0]!,
) {
  const { id, sku, name, brand, volume, shelf, details } = product;
  // Both `stock` and `validOnStore` use this, whereas `totalQuantity` reports the offer's units
  // even if the store does not sell the product.
  const hasStock = offer.stock > 0 && products.isSoldIn(product, storeId);
  const pictures = [product.picture, ...(details.views ?? [])].map((picture) => `/produtos/${picture}.svg`);
  return {
    id,
    sku,
    name,
    type: 'simple',
    ...priceRecord(offer, isMember),
    sellerName: offer.seller?.name,
    stock: hasStock,
    totalQuantity: offer.stock,
    valid: true,
    validOnStore: hasStock,
    item_limit: details.limit,
    brand,
    alcoholic: details.alcoholic ?? false,
    attributes: { volume },
    shortDescription: name,
    description: `<p>${details.about ?? shelf.about}</p>`,
    thumbPath: pictures[0],
    productImages: pictures,
    urlDetails: `/produto/${id}`,
    mainShelfId: shelf.id,
    shelfList: [{ ...level(shelf), children: [level(shelf.category)] }, level(shelf.category)],
    inmetroCode: details.inmetro,
    fromCDNal: details.deliveryGroup === 'CD_NAL',
    deliveryGroupCode: details.deliveryGroup,
  };
}
