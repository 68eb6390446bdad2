import type { SkuPrices } from '../utils/skuPrice';

type Id = string | number;

/** One way to get a prize: from one partner, in one colour, size or value. */
export interface Sku extends SkuPrices {
  readonly repositoryId: string;
  readonly displayName?: string;
  /** False alone means that it is sold out. */
  readonly available?: boolean;
  readonly active?: boolean;
  readonly seller?: string;
  readonly partnerCode?: string;
  readonly partnerImgUrl?: string;
  readonly cancellationRules?: string;
  /** From an option's key to the id of its value. */
  readonly dynamicPropertyMapLong?: Readonly<Record<string, Id>>;
}

interface VariantOption {
  readonly optionId: string;
  readonly optionName: string;
  readonly mapKeyPropertyAttribute: string;
  /** From a value's name to its id. */
  readonly optionValueMap: Readonly<Record<string, Id>>;
}

/** A prize as the back-end tells it. Each field may be missing. */
export interface PrizeRecord {
  readonly id?: string;
  readonly type?: string;
  readonly displayName?: string;
  readonly brand?: string;
  readonly fullImageURLs?: readonly string[];
  readonly customerAlert?: string;
  /** A phone number is needed. */
  readonly showExtraInfoForRedemption?: boolean;
  /** It is collected in a store. */
  readonly showLocations?: boolean | 0;
  readonly longDescription?: string;
  readonly description?: string;
  readonly expiration?: string;
  readonly redemptionRules?: string;
  /** A line for each step. */
  readonly howToUse?: string;
  readonly technicalSpecification?: string;
  readonly height?: number | string;
  readonly width?: number | string;
  readonly length?: number | string;
  readonly weight?: number | string;
  readonly parentCategory?: { readonly repositoryId?: string };
  readonly parentCategoryIdPath?: string;
  readonly orby_initialDatePromotional?: string;
  readonly orby_effectiveDatePromotional?: string;
  readonly orby_promotionalStampText?: string;
  readonly orby_hexadecimalBackgroundColorPromotionalStamp?: string;
  readonly orby_hexadecimalTextColorPromotionalStamp?: string;
  readonly childSKUs?: readonly Sku[];
  readonly productVariantOptions?: readonly VariantOption[];
  /** By an option's id: the names of its values in the order in which they are shown. */
  readonly variantValuesOrder?: Readonly<Partial<Record<string, readonly string[]>>>;
  // What the exchange reads besides.
  readonly [field: string]: any;
}

export const skuOf = ({ childSKUs = [] }: PrizeRecord, id: string) =>
  childSKUs.find(({ repositoryId }) => repositoryId === id);

/** From an option's key to the id of the value that is chosen. */
export type ChosenValues = Readonly<Record<string, Id>>;

export interface PartnerVariant {
  readonly optionName: string;
  readonly mapKeyPropertyAttribute: string;
  readonly options: readonly { readonly id: Id; readonly value: string }[];
  /** The value of the SKU for which the prize was opened. */
  readonly selected: ChosenValues;
}

/** What one partner offers of a prize. */
export interface PartnerOffer {
  readonly partnerName: string;
  readonly partnerId: Id;
  readonly partnerImgUrl: string;
  readonly childSkus: readonly Sku[];
  readonly variantOptions: readonly PartnerVariant[];
}
