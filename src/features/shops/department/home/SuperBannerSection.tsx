/*
 * Draws one banner across the window between the page margins and hands the whole banner back to
 * the caller when it is pressed.
 */
import { useWindowDimensions } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import type { CatalogBannerEntry } from '@/features/shops/shopBanners/actions';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly banner: CatalogBannerEntry | undefined;
  readonly onPressBanner: (banner: CatalogBannerEntry) => void;
}

/** Single banner, three times as wide as high. */
export function SuperBannerSection({ banner, onPressBanner }: Props) {
  // Takes the margin off both sides. With a margin of 16, a window 392 wide leaves 360, and the
  // picture becomes 360 by 120. Rotating or resizing the window renders again with the new width.
  const width = useWindowDimensions().width - 2 * PAGE_MARGIN;
  // Covers a missing banner as well as one without a picture address. It has to stay below the
  // hook, since hooks must run in the same order on each render.
  if (!banner?.url) return null;
  return (
    <ZOVTouchable
      avoidOpacityOnScroll
      onPress={() => onPressBanner(banner)}
      accessibilityLabel={banner.accessibilityText || banner.name}
      style={styles.banner}
    >
      <ZOVImage
        source={{ uri: banner.url, priority: 'low' }}
        resizeMode="cover"
        style={[styles.picture, { width, height: width / 3 }]}
      />
    </ZOVTouchable>
  );
}

const styles = createStyles({
  banner: { alignSelf: 'center', marginTop: PAGE_MARGIN },
  picture: { borderRadius: '$defaultBorderRadiusSmall' },
});
