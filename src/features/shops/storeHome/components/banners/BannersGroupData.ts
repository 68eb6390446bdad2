import type { CmsBannerEntry } from '../../cms/CmsPage';

/** Where a banner stands, for what its press opens and reports. */
export interface BannersGroupData {
  readonly showcaseName?: string | undefined;
  readonly showcaseType?: string | undefined;
  /** The page's store: "adega" is the wine store. */
  readonly department?: string | undefined;
}

/** What each kind of banner group is drawn with. */
export interface BannersProps {
  readonly banners: readonly CmsBannerEntry[];
  readonly bannersGroupData?: BannersGroupData | undefined;
  readonly marginHorizontal?: number | undefined;
  readonly rounded?: boolean | undefined;
}

export const bannerMargin = 16;
export const bannerHalfMargin = 8;
export const fadeDuration = 100;

/** All banners of a group are as high as its first. */
export const firstPicture = ([first]: readonly CmsBannerEntry[]) => first?.image?.buyOnline?.url ?? '';
