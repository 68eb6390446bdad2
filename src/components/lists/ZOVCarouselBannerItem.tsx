/*
 * Shows one banner picture that can be pressed and hands the whole banner record back to the
 * parent. The width comes from the parent or a default, the height follows from a fixed ratio, and
 * the picture fills that box.
 */
import { memo } from 'react';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVImage } from '../media/ZOVImage';

export const BANNER_WIDTH = 296;

/** Banner record of the back-end. The carousel reads only the texts and the picture's URL. */
export interface CarouselBanner {
  readonly name?: string | undefined;
  readonly accessibilityText?: string | undefined;
  readonly image?: { readonly buyOnline?: { readonly url?: string | undefined } | null } | null | undefined;
}

interface ZOVCarouselBannerItemProps<B extends CarouselBanner> {
  item: B;
  onPress: (banner: B) => void;
  bannerWidth?: number | undefined;
}

/**
 * An empty `accessibilityText` falls back to the name as well, because of `||`.
 */
function Item<B extends CarouselBanner>({ item, onPress, bannerWidth = BANNER_WIDTH }: ZOVCarouselBannerItemProps<B>) {
  return (
    <ZOVTouchable
      onPress={() => onPress(item)}
      accessibilityLabel={item.accessibilityText || item.name}
      avoidOpacityOnScroll
      style={[styles.banner, { width: bannerWidth }]}
    >
      <ZOVImage source={{ uri: item.image?.buyOnline?.url }} resizeMode="cover" style={styles.picture} />
    </ZOVTouchable>
  );
}

/**
 * `memo` loses the type parameter, so the cast restores it. A render is skipped only while
 * `onPress` keeps its identity.
 */
export const ZOVCarouselBannerItem = memo(Item) as typeof Item;

/**
 * Ratio 2 makes the default banner 296 wide and 148 high.
 */
const styles = createStyles({
  banner: { aspectRatio: 2, borderRadius: 12 },
  picture: { width: '100%', height: '100%', borderRadius: 12, backgroundColor: '$silverV2Colors' },
});
