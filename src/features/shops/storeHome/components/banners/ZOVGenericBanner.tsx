/*
 * Chooses the component that draws a banner group from its kind and turns the common settings into
 * that component's props. Vertical moments become a row, stories a strip, and the remaining kinds
 * a carousel.
 */
import { memo } from 'react';

import type { ZOVSwiperProps } from '@/components/layout/ZOVSwiper';
import type { ZOVImageProps } from '@/components/media/ZOVImage';
import { ZOVBannerComponentsEnum } from '@/core/enums/ZOVBannerComponentsEnum';

import { bannerMargin, type BannersProps } from './BannersGroupData';
import { ZOVMultipleBanners } from './ZOVMultipleBanners';
import { ZOVSlideBanner } from './ZOVSlideBanner';
import { ZOVStoriesBanners } from './ZOVStoriesBanners';

interface Props extends Omit<BannersProps, 'marginHorizontal'> {
  readonly component?: ZOVBannerComponentsEnum;
  /** Adds horizontal margins. */
  readonly spaced?: boolean;
  readonly resizeMode?: ZOVImageProps['resizeMode'];
  readonly minLength?: number;
  readonly autoplay?: boolean;
  /** Seconds per page. */
  readonly autoplayTimeout?: number;
}

const { SUPER_BANNER, SLIDE_BANNER, VERTICAL_MOMENTS, STORIES } = ZOVBannerComponentsEnum;

/** Settings of each kind of banner group. */
export const ZOVBannerSettingsEnum: Readonly<Record<ZOVBannerComponentsEnum, Partial<Props>>> = {
  [SUPER_BANNER]: { rounded: true, spaced: true },
  [SLIDE_BANNER]: { rounded: true, spaced: true, autoplay: true, autoplayTimeout: 5 },
  [VERTICAL_MOMENTS]: { rounded: true, spaced: true },
  [STORIES]: { rounded: false, spaced: true, minLength: 5 },
};

const SlideBanner = memo(ZOVSlideBanner);
/**
 * The row and the strip skip a render only while the caller passes the same `banners` and
 * `bannersGroupData` objects.
 */
const MultipleBanners = memo(ZOVMultipleBanners);
const StoriesBanners = memo(ZOVStoriesBanners);

/** Banner group of any kind. */
export function ZOVGenericBanner({
  component = SLIDE_BANNER,
  spaced = false,
  resizeMode,
  minLength = 0,
  autoplay,
  autoplayTimeout,
  ...others
}: Props) {
  // Comes before the choice of component, so an empty group shows neither a placeholder nor a
  // margin.
  if (others.banners.length === 0) return null;
  const group = { ...others, marginHorizontal: spaced ? bannerMargin : 0 };
  if (component === VERTICAL_MOMENTS) return <MultipleBanners {...group} />;
  // `minLength` is 0 unless set, which replaces the strip's own default of 5.
  if (component === STORIES) return <StoriesBanners {...group} spaced={spaced} minLength={minLength} />;
  // A carousel that plays by itself also loops, so a slide banner returns to its first page after
  // the last.
  const swiperProps: Partial<ZOVSwiperProps> = { autoplay, loop: autoplay, duration: autoplayTimeout };
  return <SlideBanner {...group} component={component} resizeMode={resizeMode} swiperProps={swiperProps} />;
}
