import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ZOVProductTypeEnum } from '@/core/enums/ZOVProductTypeEnum';
import { readNumber } from '@/utils/readNumber';
import { withoutNulls } from '@/utils/withoutNulls';

import { BaseModel } from './BaseModel';
import type { ProgressivePrice, Shelf } from './CategoryProduct';
import { discountTypeOf, type ProductPromotion, promotionValuesFromEcomProduct } from './productPromotion';

type Maybe<T> = T | null | undefined;

const isForSubscribers = ({ promotionSealColor }: ProductPromotion) => promotionSealColor === Discount.SUBSCRIPTION;

/** Product in a basket, whose seller is that of the basket. Amounts are in reais. */
export class CartProduct extends BaseModel {
  type = undefined as Maybe<ZOVProductTypeEnum>;
  id = undefined as unknown as number;
  sku = undefined as Maybe<number>;
  name = undefined as Maybe<string>;
  quantity = undefined as unknown as number;
  quantityOnKitHomogenous = undefined as unknown;
  quantityOnKitHeterogeneous = undefined as unknown;
  totalPrice = undefined as Maybe<number>;
  totalPricePromotion = undefined as Maybe<number>;
  unitPrice = undefined as Maybe<number>;
  unitPricePromotion = undefined as Maybe<number>;
  validOnStore = undefined as Maybe<boolean>;
  valid = undefined as Maybe<boolean>;
  alcoholic = undefined as Maybe<boolean>;
  priceProgressiveMap = undefined as Maybe<Readonly<Record<string, number>>>;
  progressivePriceList = undefined as Maybe<ProgressivePrice[]>;
  /** Maximum number of units per purchase. */
  buyLimit = undefined as Maybe<number>;
  /** Units in stock. */
  stockLimit = undefined as Maybe<number>;
  productPromotions = undefined as Maybe<readonly ProductPromotion[]>;
  /** The first promotion that isn't limited to subscribers. */
  productPromotion: Maybe<ProductPromotion>;
  shelfList = undefined as Maybe<readonly Shelf[]>;
  focusedCategoryPromotions = undefined as unknown;
  accumulateMDPromotions = undefined as unknown;
  limitedByBuyLimit = undefined as Maybe<boolean>;
  limitedByStockLimit = undefined as Maybe<boolean>;
  limited = undefined as Maybe<boolean>;
  quantityForPromotion = undefined as unknown;
  hasStock = undefined as Maybe<boolean>;
  thumbPath = undefined as Maybe<string>;
  idAdmin = undefined as unknown;
  /** Price per unit for subscribers. */
  subscriptionPrice: Maybe<number>;
  discountType: Maybe<Discount>;
  /** Numbers for the discount label. */
  promotionValues;
  /** Whether the product can be bought. */
  available: boolean;
  /** Tells the search service which result led to a purchase. */
  trackingId = undefined as Maybe<string>;

  constructor(source?: object | null) {
    super();
    const { productPromotions, productPromotion, discountType, validOnStore, valid } = (source ??
      {}) as Partial<CartProduct>;
    const promotions: readonly ProductPromotion[] | undefined = Array.isArray(productPromotions)
      ? productPromotions
      : undefined;
    const forAll = promotions?.filter((promotion) => !isForSubscribers(promotion));
    this.subscriptionPrice = promotions?.find(isForSubscribers)?.unitPrice;
    this.discountType = forAll && (forAll.map(discountTypeOf).find((type) => type !== null) ?? null);
    this.productPromotion = forAll?.[0];
    this.promotionValues = promotionValuesFromEcomProduct(
      { productPromotion: productPromotion ?? this.productPromotion },
      discountType ?? this.discountType,
    );
    this.available = !!validOnStore && !!valid;
    // A null for a computed field would replace it.
    this.bind(withoutNulls(source ?? {}));
    this.quantity = readNumber(this.quantity);
  }
}
