/*
 * Puts up to three banners in a row across the window. The first picture is measured at the width
 * of one cell and its height applies to the whole row. A placeholder shows until then, and a
 * failed measurement hides the row.
 */
import { useWindowDimensions, View } from 'react-native';

import { useResizeImageHeight } from '@/components/hooks/useResizeImageHeight';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { createStyles } from '@/theme/createStyles';

import { bannerHalfMargin, bannerMargin, type BannersProps, firstPicture } from './BannersGroupData';
import { ZOVBanner } from './ZOVBanner';

/**
 * Also divides the width, so one or two banners stay a third wide.
 */
const MOST = 3;
/** Ratio of height to width until the first picture has loaded. */
const USUAL_RATIO = 1.3;

/** Three banners side by side. */
export function ZOVMultipleBanners({ banners, bannersGroupData, marginHorizontal = 0, rounded }: BannersProps) {
  // Leaves room for the row's margins of 16 and its two gaps of 8: a window of 390 gives 130 - 16
  // = 114, and 3 * 114 + 32 + 16 is 390 again.
  const width = useWindowDimensions().width / MOST - 2 * bannerHalfMargin;
  const { height, error, isLoadingHeight } = useResizeImageHeight(firstPicture(banners), width);

  if (isLoadingHeight)
    return <ZOVContentLoader isDarkFirst style={[styles.loader, { marginHorizontal, height: width * USUAL_RATIO }]} />;
  if (error) return null;
  // Keys include the index, since names can repeat.
  return (
    <View style={styles.row}>
      {banners.slice(0, MOST).map((banner, index) => (
        <View
          key={`${banner.name}-${index}`}
          style={[styles.cell, index === 0 ? styles.first : index === banners.length - 1 && styles.last]}
        >
          <ZOVBanner
            banner={banner}
            height={height}
            width={width}
            resizeMode="contain"
            bannersGroupData={bannersGroupData}
            rounded={rounded}
          />
        </View>
      ))}
    </View>
  );
}

const styles = createStyles({
  loader: { marginTop: 16, borderRadius: '$defaultBorderRadiusSmall' },
  row: { flexDirection: 'row', marginTop: 16, marginHorizontal: bannerMargin, gap: bannerHalfMargin },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  first: { alignItems: 'flex-start' },
  last: { alignItems: 'flex-end' },
});
