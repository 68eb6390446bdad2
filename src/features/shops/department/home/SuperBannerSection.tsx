import { useWindowDimensions } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import type { CatalogBannerEntry } from '@/features/shops/shopBanners/actions';

interface Props {
  readonly banner: CatalogBannerEntry | undefined;
  readonly onPressBanner: (banner: CatalogBannerEntry) => void;
}

/** Banner across the whole width. */
export function SuperBannerSection({ banner, onPressBanner }: Props) {
  const { width } = useWindowDimensions();
  if (!banner?.url) return null;
  return (
    <ZOVTouchable
      avoidOpacityOnScroll
      onPress={() => onPressBanner(banner)}
      accessibilityLabel={banner.accessibilityText || banner.name}
    >
      <ZOVImage
        source={{ uri: banner.url, priority: 'low' }}
        resizeMode="cover"
        style={{ width: '100%', height: width / 3 }}
      />
    </ZOVTouchable>
  );
}
