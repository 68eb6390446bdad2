/*
 * Turns products into the text of Adobe's products variable, in which semicolons separate fields
 * and commas separate products. Skus and variable values therefore pass through
 * `escapeSeparators`. The newer format looks up each requested event and variable code in a table
 * of small functions, and writes the codes in the order the caller lists them. The older format
 * has just sku, quantity and total.
 */
import { ZOVAdobeEvarsEnum as EVAR } from '@/core/enums/ZOVAdobeEvarsEnum';
import { ZOVAdobeEventsEnum as EVENT } from '@/core/enums/ZOVAdobeEventsEnum';
import { ZOVProductPromotionTypeEnum } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { getDiscountType } from '@/core/models/productPromotion';

import type { TrackedProduct } from '../EventData';
import { escapeSeparators } from '../mappers/escapeSeparators';
import { roundToCents } from '../mappers/products';

/**
 * The promotion's unit price counts only for a percentage discount. A price that is missing or 0
 * falls through to the next one: with a sell price of 12 and an empty promotion, the result is 12.
 */
function finalPrice(product: TrackedProduct) {
  const hasPercentOff = getDiscountType(product) === ZOVProductPromotionTypeEnum.PERCENT;
  return (hasPercentOff && product.productPromotion?.unitPrice) || product.sellPrice || product.totalPricePromotion;
}

/**
 * Falls through in the same way, so a product without an earlier price reports its sell price.
 */
const priceBefore = ({ priceFrom, sellPrice, totalPrice }: TrackedProduct) => priceFrom || sellPrice || totalPrice;

const eventItems: Record<EVENT, (product: TrackedProduct) => string> = {
  [EVENT.ORIGINAL_PRICE]: (product) => `=${priceBefore(product)}`,
  [EVENT.FINAL_PRICE]: (product) => `=${finalPrice(product)}`,
  // The flag is inverted: 0 means in stock and 1 means out of stock.
  [EVENT.STOCK_INFO]: ({ stock }) => (stock ? '=0' : '=1'),
  [EVENT.PRODUCT_IMPRESSION]: () => '',
};

const evarItems: Record<EVAR, (product: TrackedProduct, origin: string) => string> = {
  // A stated sell type wins. Without one, the presence of a seller id decides.
  [EVAR.SELLER_TYPE]: ({ sellType, sellerId }) => sellType?.toLowerCase() || (sellerId ? '3p' : '1p'),
  [EVAR.SELLER_ID]: ({ sellerId }) => String(sellerId || 0),
  [EVAR.EVENT_ORIGIN]: (_, origin) => origin.toLowerCase(),
};

interface ProductsOptions {
  readonly evars?: readonly EVAR[];
  readonly events?: readonly EVENT[];
  /** Page type on which the event happened. */
  readonly origin?: string | null;
}

/**
 * Builds Adobe's products variable: category;sku;quantity;price;events;variables. Empty values keep their separators.
 */
export const mapProductsString = (
  products: readonly TrackedProduct[] = [],
  { evars = [], events = [], origin }: ProductsOptions = {},
) =>
  products
    .map((product) =>
      [
        '',
        escapeSeparators(product.sku),
        0,
        finalPrice(product),
        events.map((event) => event + eventItems[event](product)).join('|'),
        evars.map((evar) => `${evar}=${escapeSeparators(evarItems[evar](product, origin ?? ''))}`).join('|'),
      ].join(';'),
    )
    .join(',');

interface LegacyProduct {
  readonly PLU?: unknown;
  readonly quantity?: unknown;
  readonly PLU_Qtd?: unknown;
  readonly price?: unknown;
  readonly value?: unknown;
}

/** Builds the older format: category;sku;quantity;total price. */
export const mapProductsToAdobeAnalytics = (products: LegacyProduct | readonly LegacyProduct[] = []) =>
  [products]
    .flat()
    .map((product) => {
      // Accepts either of two field names. Unlike `||`, `??` keeps a quantity of 0.
      const quantity = product.quantity ?? product.PLU_Qtd;
      const price = product.price ?? product.value;
      // The last field is the line total, not the unit price: 3 pieces at 39.9 give 119.7.
      return `;${escapeSeparators(product.PLU)};${String(quantity)};${roundToCents(Number(quantity) * Number(price))}`;
    })
    .join(',');
