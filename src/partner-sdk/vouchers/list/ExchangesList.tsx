/*
 * Renders one of several states of a paged list: loading, failed, empty or filled. A failure
 * appears above the rows that are already there, and the empty state needs a loaded list without
 * an error. The button for the next page follows the rows, or takes the place of the link in the
 * empty state.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { ErrorApi } from '../../components/ErrorApi';
import { LoadingSticks } from '../../components/LoadingSticks';
import { Button } from '../../design-system/Button';
import { ValuePx } from '../../utils/ValuePx';
import type { PagedList } from '../usePagedList';
import { EmptyReturnScreenNavigation } from './EmptyReturnScreenNavigation';

interface ExchangesListProps {
  readonly list: PagedList<unknown>;
  /**
   * Undefined differs from an empty array: only the latter shows the empty state.
   */
  readonly rows: readonly ReactNode[] | undefined;
  readonly onRetry: () => void;
  readonly onMore: () => void;
  /** Returns the scroll position to restore. */
  readonly startsAt: () => number;
  readonly onScrolled: (offset: number) => void;
}

/** Exchanges of one tab. */
export function ExchangesList({ list, rows, onRetry, onMore, startsAt, onScrolled }: ExchangesListProps) {
  const view = useRef<ScrollViewInstance>(null);
  // Limits restoring the position to once per mount. Without it, each page that makes the content
  // taller would throw the member back to the old offset.
  const hasBegun = useRef(false);
  // Called when the content has been measured, because scrolling to an offset needs content that
  // is high enough.
  const begin = () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    view.current?.scrollTo({ y: startsAt(), animated: false });
  };
  // False if there is no next page. The empty state gets `more || undefined`, since its `??` would
  // take `false` for content and drop the link. An empty first page with more to come thus offers
  // the button instead.
  const more = list.hasMore && <More list={list} onMore={onMore} />;
  return (
    <ScrollView
      ref={view}
      onContentSizeChange={begin}
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
    >
      {list.loading ? (
        <View style={styles.loading}>
          <LoadingSticks />
        </View>
      ) : (
        <>
          {list.error && (
            <View style={styles.failed}>
              <ErrorApi hasButton buttonAction={onRetry} />
            </View>
          )}
          {rows?.length === 0 && !list.error ? (
            <EmptyReturnScreenNavigation>{more || undefined}</EmptyReturnScreenNavigation>
          ) : (
            <>
              {rows}
              {more}
            </>
          )}
        </>
      )}
    </ScrollView>
  );
}

/** Button that loads the next page. */
const More = ({ list, onMore }: Pick<ExchangesListProps, 'list' | 'onMore'>) =>
  list.hasMoreFailed ? (
    <View style={styles.failed}>
      <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={onMore} />
    </View>
  ) : (
    <Button
      text="Carregar zure"
      buttonBackgroundColor="primaryLight"
      loading={list.loadingMore}
      onPress={onMore}
      style={styles.more}
    />
  );

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // As high as the loading indicator of the whole page, which has no tabs.
  loading: { flexGrow: 1, marginTop: -64 },
  failed: { paddingHorizontal: 16, paddingVertical: 24 },
  more: { width: ValuePx(160), alignSelf: 'center', marginVertical: 20 },
});
