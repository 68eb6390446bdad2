/*
 * Shows the leaflet as a scrolling list of page images. Mounting dispatches the fetch, the saga
 * fills the slice, and the selectors bring the pages back here. Failure, skeleton and empty text
 * appear just while there are no pages, so a reload never hides a leaflet that is already loaded.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useBannerHeight } from '@/components/hooks/useBannerHeight';
import { useHasFailed } from '@/components/hooks/useHasFailed';
import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { ZOVImage } from '@/components/media/ZOVImage';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToWebView } from '@/core/navigation/openPage';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { fetchBanners } from '../actions';
import { selectArePromotionsLoading, selectPromotionBanners } from '../selectors';

/** Digital leaflet. */
function PromotionsScreen() {
  const banners = useAppSelector(selectPromotionBanners);
  const isLoading = useAppSelector(selectArePromotionsLoading);
  const dispatch = useAppDispatch();
  // `toSorted` copies the list, since the one in the store must not be changed. A missing order
  // counts as 0: orders 2, none, 1 become none, 1, 2. Equal orders keep the sequence of the file.
  const pages = useMemo(() => banners.toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0)), [banners]);

  // The slice stores no failure, so it is derived from the loading flag and the list.
  const hasFailed = useHasFailed(isLoading, banners);
  // `void` makes the callback return nothing, because an effect may return only a cleanup
  // function. The retry button uses the same callback.
  const load = useCallback(() => void dispatch(fetchBanners()), [dispatch]);
  useEffect(load, [load]);
  const height = useBannerHeight(190);

  if (hasFailed && pages.length === 0) return <LoadFailed onRetry={load} />;
  if (isLoading && pages.length === 0) {
    return (
      <Skeleton style={styles.opening}>
        {[0, 1, 2, 3].map((page) => (
          <Bone key={page} height={height} style={styles.bone} />
        ))}
      </Skeleton>
    );
  }
  // Reached with no pages, no failure and no request under way.
  if (pages.length === 0) {
    return (
      <View style={styles.middle}>
        <ZOVText v4 center textKey="promotions:info" />
      </View>
    );
  }
  // A page without an address is shown but can't be pressed.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {pages.map(({ image, url, accessibilityText }) => (
        <ZOVTouchable
          key={image}
          avoidOpacityOnScroll
          disabled={!url}
          onPress={() => url && pushToWebView(url, 'promotions:title')}
          accessibilityLabel={accessibilityText || 'accessibility:banner'}
          style={styles.page}
        >
          <ZOVImage
            source={{ uri: image, priority: 'high' }}
            resizeMode="stretch"
            style={[styles.picture, { height }]}
          />
        </ZOVTouchable>
      ))}
    </ScrollView>
  );
}

/**
 * The title is read when this function is called, not when the module is imported.
 */
export const PromotionsScreenConnected = withBaseScreen(PromotionsScreen, () => ({
  reportsOpening: true,
  topBar: { title: { text: getText('promotions:title') } },
}));

/**
 * Bones and pages share the margin and the spacing of 24, so the layout holds still when the
 * images replace the skeleton.
 */
const styles = createStyles({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  list: { padding: PAGE_MARGIN },
  opening: { flex: 1, gap: 24, padding: PAGE_MARGIN, overflow: 'hidden' },
  bone: { borderRadius: '$defaultBorderRadiusV2Borders' },
  page: { marginBottom: 24 },
  picture: {
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$silverV2Colors',
  },
});
