import type { PrizeStamp } from '../providers/prizeRecord';

interface Picture {
  /** Path relative to `productsUrl`. */
  readonly src?: string;
}

export interface Slide {
  readonly id?: string | number;
  readonly slideTitle?: string;
  /** Alternative text of the picture. */
  readonly slideMediaAlt?: string;
  readonly slideMediaLink?: string;
  /** Title of the page that the link opens. */
  readonly slideMediaTitle?: string;
  readonly 'slideMedia-desktop'?: Picture;
}

export interface RecommendedPrize extends PrizeStamp {
  readonly id: string;
  readonly displayName?: string;
  /** Partner that offers the prize. */
  readonly brand?: string;
  readonly maxActivePrice?: number | string | null;
  /** Reduced price; missing without a discount. */
  readonly minActivePrice?: number | string | null;
  readonly thumbImageURLs?: string;
}

export interface Brand {
  /** Points per real spent there. */
  readonly currency?: number;
  readonly logoUrl?: string;
}

interface Kinds {
  _OrbyBannerCarousel: { readonly slides?: readonly Slide[] };
  _OrbyManualProductRecommendation: {
    readonly products?: readonly RecommendedPrize[];
    readonly displayCollectionName?: string;
    readonly textButton?: string;
  };
  _OrbySimpleBanner: {
    readonly 'slideMedia-mobile'?: Picture;
    readonly 'slideMediaAlt-mobile'?: string;
    readonly 'slideMediaLink-mobile'?: string;
    readonly 'slideTitle-mobile'?: string;
  };
  _OrbyWebContent: { readonly webContent?: string };
  _OrbyBrandRecomendation: { readonly products?: readonly Brand[]; readonly displayCollectionName?: string };
}

export type BlockKind = keyof Kinds;
export type Configuration<Kind extends BlockKind> = Kinds[Kind];

/** One block of a page that the business edits in the content system. */
export type ContentBlock = {
  [Kind in BlockKind]: {
    readonly name: Kind;
    readonly repositoryId?: string;
    readonly configuration?: Configuration<Kind> | undefined;
  };
}[BlockKind];
