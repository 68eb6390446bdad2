import type { SkuPrices } from '../utils/skuPrice';

type Id = string | number;

/** One variant of a prize: a partner with a colour, size or value. */
export interface Sku extends SkuPrices {
  readonly repositoryId: string;
  readonly displayName?: string;
  /** Only false means sold out. */
  readonly available?: boolean;
  readonly active?: boolean;
  readonly seller?: string;
  readonly partnerCode?: string;
  readonly partnerImgUrl?: string;
  readonly cancellationRules?: string;
  /** Ids of the values, by the option's key. */
  readonly dynamicPropertyMapLong?: Readonly<Record<string, Id>>;
}

interface VariantOption {
  readonly optionId: string;
  readonly optionName: string;
  readonly mapKeyPropertyAttribute: string;
  /** Ids of the values, by their names. */
  readonly optionValueMap: Readonly<Record<string, Id>>;
}

/** Badge of a promotion, shown between its dates. */
export interface PrizeStamp {
  readonly orby_initialDatePromotional?: string | null;
  readonly orby_effectiveDatePromotional?: string | null;
  readonly orby_promotionalStampText?: string;
  readonly orby_hexadecimalBackgroundColorPromotionalStamp?: string;
  readonly orby_hexadecimalTextColorPromotionalStamp?: string;
}

/** A prize as the back-end sends it; any field may be missing. */
export interface PrizeRecord extends PrizeStamp {
  readonly id?: string;
  readonly type?: string;
  readonly displayName?: string;
  readonly brand?: string;
  /** Relative to the configuration's `productsUrl`. */
  readonly primarySmallImageURL?: string;
  readonly fullImageURLs?: readonly string[];
  readonly customerAlert?: string;
  /** Whether the exchange needs a phone number. */
  readonly showExtraInfoForRedemption?: boolean;
  /** Whether the exchange needs proof for the fraud check. */
  readonly fraudAnalysisRequest?: boolean;
  /** Whether the prize is collected in a store. */
  readonly showLocations?: boolean | 0;
  readonly longDescription?: string;
  readonly description?: string;
  readonly expiration?: string;
  readonly redemptionRules?: string;
  /** One step per line. */
  readonly howToUse?: string;
  readonly technicalSpecification?: string;
  readonly height?: number | string;
  readonly width?: number | string;
  readonly length?: number | string;
  readonly weight?: number | string;
  readonly parentCategory?: { readonly repositoryId?: string };
  readonly parentCategoryIdPath?: string;
  readonly childSKUs?: readonly Sku[];
  readonly productVariantOptions?: readonly VariantOption[];
  /** Names of an option's values in display order, by the option's id. */
  readonly variantValuesOrder?: Readonly<Partial<Record<string, readonly string[]>>>;
}

/** What a list knows of a prize. The prize's page shows it while it loads. */
export interface PrizePreview {
  readonly prize: PrizeRecord;
  /** Undefined if the list doesn't name a SKU: the page has no price until the member has chosen one. */
  readonly prices: SkuPrices | undefined;
}

export const previewOf = (
  { displayName, ...prize }: PrizeStamp & { readonly displayName?: string | undefined },
  picture: string | undefined,
  prices?: SkuPrices,
): PrizePreview => ({
  prize: { ...prize, displayName: displayName ?? '', fullImageURLs: picture ? [picture] : [] },
  prices,
});

export const skuOf = ({ childSKUs = [] }: PrizeRecord, id: string) =>
  childSKUs.find(({ repositoryId }) => repositoryId === id);

/** Ids of the chosen values, by the option's key. */
export type ChosenValues = Readonly<Record<string, Id>>;

export interface PartnerVariant {
  readonly optionName: string;
  readonly mapKeyPropertyAttribute: string;
  readonly options: readonly { readonly id: Id; readonly value: string }[];
  /** Values of the SKU for which the page was opened; empty if there is none. */
  readonly selected: ChosenValues;
}

/** One partner's offers for a prize. */
export interface PartnerOffer {
  readonly partnerName: string;
  readonly partnerId: Id;
  readonly partnerImgUrl: string;
  readonly childSkus: readonly Sku[];
  readonly variantOptions: readonly PartnerVariant[];
}
