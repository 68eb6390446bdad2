/*
 * Draws the banners it is given as pressable pictures, all of one height, and a single placeholder
 * until there are some. It fetches nothing itself.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useBannerHeight } from '@/components/hooks/useBannerHeight';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import type { Banner } from '@/features/promotions/banners/BannerService';
import { useBannerPress } from '@/features/promotions/banners/useBannerPress';
import { createStyles } from '@/theme/createStyles';

/** Banners of full width, one below the other. */
export function ListBannerDefaultComponent({ banners }: { banners: readonly Banner[] | undefined }) {
  const press = useBannerPress();
  const height = useBannerHeight(100);
  // An empty list looks the same as one still loading, so a caller that knows there are no banners
  // must leave this component out, or the placeholder stays.
  if (!banners?.length) return <ZOVContentLoader isDarkFirst style={styles.placeholder} />;
  // Returns a bare array without a wrapper, so the banners become direct children of the caller's
  // layout, which decides their direction and spacing.
  return banners.map((banner) => (
    <ZOVTouchable
      key={banner.id}
      avoidOpacityOnScroll
      onPress={() => press(banner, ZOVAppProductEnum.FIDELITY)}
      accessibilityLabel={banner.accessibilityText}
    >
      <ZOVImage source={{ uri: banner.image }} resizeMode="stretch" style={[styles.picture, { height }]} />
    </ZOVTouchable>
  ));
}

const styles = createStyles({
  picture: { width: '100%' },
  placeholder: { height: 88, marginVertical: 6, marginHorizontal: 16, borderRadius: '$defaultBorderRadiusV2Borders' },
});
