/*
 * Shows small banners in a list that scrolls sideways, or nothing if there are too few. The first
 * picture, measured at the width of one banner, sets the height of the whole strip.
 */
import { FlatList, useWindowDimensions, View } from 'react-native';

import { useResizeImageHeight } from '@/components/hooks/useResizeImageHeight';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { createStyles } from '@/theme/createStyles';

import { bannerHalfMargin, type BannersProps, firstPicture } from './BannersGroupData';
import { ZOVBanner } from './ZOVBanner';

interface Props extends BannersProps {
  /**
   * When false, the strip starts at the screen's edge, though `marginHorizontal` still narrows the
   * banners.
   */
  readonly spaced?: boolean;
  /** With fewer banners the strip is hidden. */
  readonly minLength?: number;
}

/** The last banner is cut off, which shows that there are more. */
const SHOWN_AT_ONCE = 3.5;
/** Ratio of height to width until the first picture has loaded. */
const USUAL_RATIO = 8 / 7;

/** Horizontal strip of small banners. */
export function ZOVStoriesBanners({
  banners,
  bannersGroupData,
  marginHorizontal = 0,
  rounded,
  spaced = true,
  minLength = 5,
}: Props) {
  // A window of 390 with margins of 16 gives 358 / 3.5, about 102 per banner.
  const width = (useWindowDimensions().width - 2 * marginHorizontal) / SHOWN_AT_ONCE;
  const { height, error, isLoadingHeight } = useResizeImageHeight(firstPicture(banners), width);

  // Has to stay below the hooks, which must run on every render. It precedes the loading check so
  // that a strip that is too short never shows a placeholder.
  if (banners.length < minLength) return null;
  if (isLoadingHeight)
    return <ZOVContentLoader isDarkFirst style={[styles.loader, { marginHorizontal, height: width * USUAL_RATIO }]} />;
  if (error) return null;
  // The margin is padding inside the scrolled content, so banners can move right up to the
  // screen's edge.
  return (
    <FlatList
      horizontal
      data={banners}
      keyExtractor={({ name }, index) => `${name}-${index}`}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <ZOVBanner
            banner={item}
            height={height}
            width={width}
            resizeMode="contain"
            bannersGroupData={bannersGroupData}
            rounded={rounded}
          />
        </View>
      )}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, { height }]}
      contentContainerStyle={{ paddingLeft: spaced ? marginHorizontal : 0 }}
    />
  );
}

const styles = createStyles({
  loader: { marginTop: 16, borderRadius: '$defaultBorderRadiusSmall' },
  strip: { flexGrow: 0, marginTop: 16 },
  item: { marginRight: bannerHalfMargin },
});
