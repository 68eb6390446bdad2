import type { CatalogBanner } from '@/features/promotions/banners/BannerService';

export interface CmsBannerEntry extends CatalogBanner {
  readonly id?: string;
}

export interface CmsBlock {
  readonly groupId?: string;
  /** Name reported in analytics events. */
  readonly name?: string;
  /** Kind of block. */
  readonly component: string;
  readonly attributes?: {
    readonly blocktype?: string;
    readonly data?: readonly CmsBannerEntry[] | null;
  };
}

export interface CmsSection {
  readonly blocktype?: string;
  readonly content?: readonly CmsBlock[] | null;
}

/** Layout of a shop's home, as the back-end sends it. */
export interface CmsPage {
  readonly id?: string;
  readonly department?: string;
  readonly structure?: {
    readonly attributes?: { readonly theme?: string; readonly blocktype?: string };
    readonly content?: readonly CmsSection[] | null;
  } | null;
}
