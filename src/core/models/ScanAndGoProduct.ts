import type { ZOVProductPromotionTypeEnum } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { readNumber } from '@/utils/readNumber';
import { withoutNulls } from '@/utils/withoutNulls';

import { BaseProductModel } from './BaseProductModel';
import { getDiscountType, type ProductPromotion, promotionValuesFromEcomProduct } from './productPromotion';

type Maybe<T> = T | null | undefined;

/** Line of a scan-and-go cart. Amounts are in reais. */
export class ScanAndGoProduct extends BaseProductModel {
  accumulateMDPromotions = undefined as unknown;
  alcoholic = undefined as Maybe<boolean>;
  attribute = undefined as unknown;
  description = undefined as Maybe<string>;
  focusedCategoryPromotions = undefined as unknown;
  /** Price of the line without (`from`) and with (`to`) its promotion. */
  from = undefined as Maybe<number>;
  hasStock = undefined as Maybe<boolean>;
  id = undefined as unknown as number;
  idAdmin = undefined as unknown;
  limited = undefined as Maybe<boolean>;
  limitedByBuyLimit = undefined as Maybe<boolean>;
  limitedByStockLimit = undefined as Maybe<boolean>;
  name = undefined as Maybe<string>;
  priceProgressiveMap = undefined as unknown;
  quantity = undefined as unknown as number;
  quantityForPromotion = undefined as unknown;
  quantityOnKitHeterogeneous = undefined as unknown;
  quantityOnKitHomogenous = undefined as unknown;
  /** Offers of a product that was loaded by its id, for its page. */
  sellInfos = undefined as unknown;
  shelfList = undefined as Maybe<readonly { readonly name?: string }[]>;
  /** Identifies products of the coffee menu. */
  sku = undefined as Maybe<string | number>;
  stockLimit = undefined as Maybe<number>;
  thumbPath = undefined as Maybe<string>;
  to = undefined as Maybe<number>;
  totalPrice = undefined as Maybe<number>;
  totalPricePromotion = undefined as Maybe<number>;
  type = undefined as unknown;
  unitPrice = undefined as Maybe<number>;
  unitPricePromotion = undefined as Maybe<number>;
  /** Address of the picture. */
  uri = undefined as Maybe<string>;
  valid = undefined as Maybe<boolean>;
  validOnStore = undefined as Maybe<boolean>;
  /** Maximum number of units per purchase. */
  buyLimit = undefined as Maybe<number>;
  weight = undefined as unknown;
  productPromotion = undefined as Maybe<ProductPromotion>;
  discountType: Maybe<ZOVProductPromotionTypeEnum>;
  /** Numbers for the discount label. */
  promotionValues;

  constructor(source: object) {
    super();
    this.discountType = getDiscountType(source) as Maybe<ZOVProductPromotionTypeEnum>;
    this.promotionValues = promotionValuesFromEcomProduct(source, this.discountType);
    // A null for a computed field would replace it.
    this.bind(withoutNulls(source));
    for (const field of ['id', 'quantity'] as const) this[field] = readNumber(this[field]);
  }
}
