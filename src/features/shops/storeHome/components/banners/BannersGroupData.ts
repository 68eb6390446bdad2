import type { CmsBannerEntry } from '../../cms/CmsPage';

/** Context of a banner, for the press target and for analytics. */
export interface BannersGroupData {
  readonly showcaseName?: string | undefined;
  readonly showcaseType?: string | undefined;
  /** Shop of the page; "adega" is the wine store. */
  readonly department?: string | undefined;
}

/** Props of every kind of banner group. */
export interface BannersProps {
  readonly banners: readonly CmsBannerEntry[];
  readonly bannersGroupData?: BannersGroupData | undefined;
  readonly marginHorizontal?: number | undefined;
  readonly rounded?: boolean | undefined;
}

export const bannerMargin = 16;
export const bannerHalfMargin = 8;
export const fadeDuration = 100;

/** Returns the picture that determines the height of all banners in the group. */
export const firstPicture = ([first]: readonly CmsBannerEntry[]) => first?.image?.buyOnline?.url ?? '';
