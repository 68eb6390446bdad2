import type { ZOVProductImageSizeEnum } from '@/core/enums/ZOVProductImageSizeEnum';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ZOVProductTypeEnum } from '@/core/enums/ZOVProductTypeEnum';
import type { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';

import { BaseModel, type Mapper } from './BaseModel';
import { discountTypeOf, type ProductPromotion } from './productPromotion';

type Maybe<T> = T | null | undefined;

/** Price per unit from this quantity on. */
export interface ProgressivePrice {
  readonly quantity: number;
  readonly price: number;
}

export interface ProductAttribute {
  readonly code?: string;
  readonly label?: string;
  readonly value?: string;
}

export interface AttributeGroup {
  readonly code?: string;
  readonly label?: string;
  readonly attributes?: readonly ProductAttribute[] | null;
}

/** Table on the product page. Each table has its own columns. */
export interface AttributeTable {
  readonly header?: Maybe<string>;
  readonly footer?: Maybe<string>;
  readonly attributes?: Maybe<readonly (ProductAttribute & Readonly<Record<string, Maybe<string>>>)[]>;
}

export interface Shelf {
  readonly id?: string | number;
  readonly name: string;
  readonly children?: readonly Shelf[];
}

/** Summary of the promotions of a product or of a seller's price. */
interface PromotionSummary {
  readonly discountType: Discount | undefined;
  /** Price per unit for subscribers. */
  readonly subscriptionPrice: Maybe<number>;
  /** The first promotion that isn't limited to subscribers. */
  readonly productPromotion: ProductPromotion | undefined;
}

/** Price and stock of a product at one seller. */
export interface SellInfo extends PromotionSummary {
  readonly name?: Maybe<string>;
  /** Empty for the store itself. */
  readonly sellerId?: Maybe<number | string>;
  readonly storeId?: Maybe<number>;
  readonly sellType?: Maybe<ZOVSellTypeEnum>;
  readonly sellPrice?: Maybe<number>;
  readonly priceFrom?: Maybe<number>;
  readonly stock?: Maybe<boolean>;
  readonly productPromotions?: Maybe<readonly ProductPromotion[]>;
  readonly progressivePriceList?: Maybe<ProgressivePrice[]>;
}

const isForSubscribers = ({ promotionSealColor }: ProductPromotion) => promotionSealColor === Discount.SUBSCRIPTION;

function summarize(source: object | null | undefined): PromotionSummary {
  const sent = (source as { readonly productPromotions?: unknown } | null | undefined)?.productPromotions;
  const promotions: readonly ProductPromotion[] = Array.isArray(sent) ? sent : [];
  const forAll = promotions.filter((promotion) => !isForSubscribers(promotion));
  return {
    discountType: forAll.map(discountTypeOf).find((type) => type !== null),
    subscriptionPrice: promotions.find(isForSubscribers)?.unitPrice,
    productPromotion: forAll[0],
  };
}

/** Product of the catalogue. Accepts the records of all responses with products. */
export class CategoryProduct extends BaseModel {
  // Never empty in lists: `readProducts` drops products without an id.
  id = undefined as unknown as number;
  sku = undefined as unknown as number;
  name = undefined as Maybe<string>;
  type = undefined as Maybe<ZOVProductTypeEnum>;
  currentPrice = undefined as Maybe<number>;
  nominalPrice = undefined as Maybe<number>;
  priceType = undefined as Maybe<string>;
  /** Current price. */
  sellPrice = undefined as Maybe<number>;
  /** Former price. */
  priceFrom = undefined as Maybe<number>;
  shortDescription = undefined as Maybe<string>;
  /** HTML. */
  description = undefined as Maybe<string>;
  alcoholic = undefined as Maybe<boolean>;
  stock = undefined as Maybe<boolean>;
  /** Whether the selected store sells the product. */
  validOnStore = undefined as Maybe<boolean>;
  valid = undefined as Maybe<boolean>;
  thumbPath = undefined as Maybe<string>;
  /** Paths. Cards show the first picture. */
  productImages = undefined as Maybe<readonly string[]>;
  mapOfImages = undefined as unknown;
  totalQuantity = undefined as Maybe<number>;
  urlDetails = undefined as Maybe<string>;
  mainShelfId = undefined as Maybe<number | string>;
  shelfList = [] as Maybe<readonly Shelf[]>;
  commercialStructure = undefined as unknown;
  attributes = undefined as Maybe<Readonly<Record<string, Maybe<string>>>>;
  simpleProduct = undefined as unknown;
  kit = undefined as unknown;
  homogeneousKit = undefined as unknown;
  heterogeneousKit = undefined as unknown;
  nutritionalMap = undefined as Maybe<AttributeTable>;
  guaranteedAnalysis = undefined as Maybe<AttributeTable>;
  enrichmentTable = undefined as Maybe<AttributeTable>;
  brand = undefined as Maybe<string>;
  provider = undefined as Maybe<string>;
  /** Code of the certification that toys and appliances require. */
  inmetroCode = undefined as Maybe<string>;
  /** Wholesale prices by minimum quantity. */
  priceProgressiveMap = undefined as Maybe<Readonly<Record<string, number>>>;
  progressivePriceList = undefined as Maybe<ProgressivePrice[]>;
  attributeGroups = [] as Maybe<readonly AttributeGroup[]>;
  sellInfos = [] as readonly SellInfo[] | undefined;
  sellerId = undefined as Maybe<number | string>;
  sellerName = undefined as Maybe<string>;
  sellType = undefined as Maybe<ZOVSellTypeEnum>;
  /** Whether the distribution centre for electronics ships the product. */
  fromCDNal = undefined as Maybe<boolean>;
  sponsoredTag = undefined as Maybe<string>;
  isSponsored = undefined as Maybe<boolean>;
  /** Tells the search service which result led to a purchase. */
  trackingId = undefined as Maybe<string>;
  discountType = undefined as Maybe<Discount>;
  subscriptionPrice = undefined as Maybe<number>;
  productPromotion: ProductPromotion | undefined;
  /** Whether the product is delivered separately from the groceries. */
  isNal: boolean;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
    const { discountType, subscriptionPrice, productPromotion } = summarize(source);
    this.discountType ??= discountType;
    this.subscriptionPrice ??= subscriptionPrice;

    const { sellInfos, fromCDNal, deliveryGroupCode } = (source ?? {}) as Readonly<Record<string, unknown>>;
    this.sellInfos = Array.isArray(sellInfos)
      ? sellInfos.map((offer) => ({ ...offer, ...summarize(offer) }))
      : undefined;
    this.productPromotion = productPromotion;
    this.fromCDNal = fromCDNal as Maybe<boolean>;
    this.isNal = !!deliveryGroupCode;
  }

  /** Returns the first picture in this size, or "". */
  _getImage(size: ZOVProductImageSizeEnum) {
    const sizes = this.productImages?.[0] as unknown as Readonly<Record<string, string>> | undefined;
    return sizes?.[size] ?? '';
  }
}

/** Fields of a product, also after it has been copied into a plain object. */
export type ProductFields = Omit<CategoryProduct, keyof BaseModel | '_getImage'>;
