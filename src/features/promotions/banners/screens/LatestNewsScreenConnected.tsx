/*
 * Shows the home banners as a two-column grid under a title, sorted by their `order`. Banners and
 * loading flag come from the `bannersCore` state; a fetch is dispatched on mount when there is
 * nothing to show, and again by the retry button. An undefined list stands for no answer yet and
 * yields placeholder tiles, an empty one yields the text for no news, and a failure without
 * banners replaces the whole grid.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { FlatList, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useBannerHeight } from '@/components/hooks/useBannerHeight';
import { useHasFailed } from '@/components/hooks/useHasFailed';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { titleLabel } from '@/components/text/titleLabel';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchHomeBanners } from '../actions';
import type { Banner } from '../BannerService';
import { selectHomeBanners } from '../selectors';
import { sortBanners } from '../sortBanners';
import { useBannerPress } from '../useBannerPress';

/**
 * Nine loading tiles with the ids '0' to '8', so that keyExtractor finds distinct keys. They carry
 * nothing but an id and an empty image, so a tile must not be pressable while they are shown.
 */
const PLACEHOLDERS = Array.from({ length: 9 }, (_, at) => ({ id: String(at), image: '' }));

/** All news banners, in two columns. */
function LatestNewsScreen() {
  const isFetching = useAppSelector(({ bannersCore }) => bannersCore.isFetchingHomeBanners);
  const last = useAppSelector(({ bannersCore }) => bannersCore.homeBanners);
  const hasFailed = useHasFailed(isFetching, last);
  // Undefined while unanswered and empty, whereas `last` is the bare array whose length tells a
  // first load or retry from a refresh.
  const answered = useAppSelector(selectHomeBanners);
  // A retry shows the placeholders, not that there is no news.
  const banners = isFetching && last.length === 0 ? undefined : answered;
  const dispatch = useAppDispatch();
  const press = useBannerPress();
  const height = useBannerHeight(278);
  // sortBanners returns a new array, so the one in the store keeps its order. The memo hands
  // FlatList the same array until `banners` changes.
  const shown = useMemo(() => (banners ? sortBanners(banners) : PLACEHOLDERS), [banners]);

  // Reads the banners without making them a dependency, so the effect below runs on mount only. As
  // a dependency, an empty answer could set off the next request.
  const fetchIfEmpty = useEffectEvent(() => {
    if (!banners?.length) dispatch(fetchHomeBanners());
  });
  useEffect(() => fetchIfEmpty(), []);

  const tile = ({ item }: { item: Banner }) => (
    <View style={styles.cell}>
      {banners ? (
        <ZOVTouchable
          avoidOpacityOnScroll
          onPress={() => press(item, ZOVAppProductEnum.FIDELITY)}
          accessibilityLabel={item.accessibilityText}
        >
          <ZOVImage
            source={{ uri: item.image, priority: 'high' }}
            resizeMode="stretch"
            style={[styles.tile, { height }]}
          />
        </ZOVTouchable>
      ) : (
        <ZOVContentLoader isDarkFirst style={[styles.tile, { height }]} />
      )}
    </View>
  );
  // Banners that are already there stay on screen after a failed fetch; the error takes over only
  // when there are none.
  if (hasFailed && !banners?.length) return <LoadFailed onRetry={() => dispatch(fetchHomeBanners())} />;
  return (
    <FlatList
      data={shown}
      renderItem={tile}
      keyExtractor={({ id }) => id}
      numColumns={2}
      ListHeaderComponent={
        <ZOVText
          v4
          semiBold
          accessibilityRole="header"
          textKey="fidelity:latest-news-screen:header:title"
          style={styles.title}
        />
      }
      ListEmptyComponent={<ZOVText v4 textKey="fidelity:latest-news-screen:empty" style={styles.empty} />}
      contentContainerStyle={styles.list}
    />
  );
}

export const LatestNewsScreenConnected = withBaseScreen(LatestNewsScreen, () => {
  const text = getText('fidelity:latest-news-screen:header:subtitle');
  return {
    topBar: {
      title: { text, accessibilityLabel: titleLabel(text) },
    },
  };
});

/**
 * The list's padding of 10 plus 6 on each cell puts the tiles 16 from the edge, and the margin of
 * 6 lines the title and the empty text up with them.
 */
const styles = createStyles({
  list: { paddingHorizontal: 10, paddingBottom: 24 },
  title: { marginTop: 24, marginBottom: 12, marginHorizontal: 6, fontSize: 18, color: '$graphiteV2Colors' },
  cell: { width: '50%', padding: 6 },
  tile: { borderRadius: '$defaultBorderRadiusV2Borders', backgroundColor: '$silverV2Colors' },
  empty: { marginHorizontal: 6, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
