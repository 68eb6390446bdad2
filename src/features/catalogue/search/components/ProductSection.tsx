/*
 * Renders a paged product list whose rows can hold ads, with a header for the no-result notice and
 * the sponsored loader, and a footer that turns into skeletons while a page loads. The parent owns
 * paging: it passes `data`, `currentPage` and the loading flags, and gets scroll and end-of-list
 * events back. Everything shown depends on `rows`, which is emptied while the first page loads.
 */
import { type ReactElement, useCallback } from 'react';
import { type ScrollViewProps, View } from 'react-native';

import { useSpokenCount } from '@/components/hooks/useSpokenCount';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import type { ListedProduct } from '@/features/catalogue/products/card/cardProduct';
import { ProductWithAd } from '@/features/catalogue/products/list/ProductWithAd';
import { SkeletonNextProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import {
  type ProductListStyles,
  type ProductRow,
  ZOVProductList,
} from '@/features/catalogue/products/list/ZOVProductList';
import { createStyles } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';

export interface ProductSectionStyles extends ProductListStyles {
  readonly loader?: ColorName;
}

interface Props {
  readonly data: readonly ListedProduct[];
  readonly isLoading: boolean;
  readonly isLoadingSponsored?: boolean;
  /** Leaves out the sponsored products but keeps the space reserved for them. */
  readonly isWithoutSponsored?: boolean;
  /** Next page to load, counted from 1. */
  readonly currentPage: number;
  /** Shown above the products. */
  readonly renderNoSearchResult?: () => ReactElement | null;
  /** Shown below the products, unless more are loading. */
  readonly footer?: ReactElement | null;
  readonly onScroll: ScrollViewProps['onScroll'];
  readonly onEndReached: () => void;
  readonly styleProps?: ProductSectionStyles | undefined;
}

/**
 * One shared array, so that the list gets the same `data` reference on each render while the first
 * page loads.
 */
const none: readonly ListedProduct[] = [];

/** Products of a search result, with ads between them. */
export function ProductSection({
  data,
  isLoading,
  isLoadingSponsored = false,
  isWithoutSponsored = false,
  currentPage,
  renderNoSearchResult,
  footer = null,
  onScroll,
  onEndReached,
  styleProps,
}: Props) {
  // `currentPage` is the next page, so 1 means that nothing of this result has arrived and `data`
  // may still be that of the previous one. From page 2 on, the loaded rows stay visible during
  // loading.
  const rows = isLoading && currentPage === 1 ? none : data;
  const count = rows.length;
  // The flag holds only when the first page is in (next page is 2) and nothing is loading. Later
  // pages, from `currentPage` 3, don't set it again.
  useSpokenCount(count, currentPage === 2 && !isLoading && !isLoadingSponsored);
  // Depends on `count` alone, so the renderer keeps its identity until the number of rows changes.
  const renderRow = useCallback(
    (row: ProductRow) => <ProductWithAd {...row} count={count} adUnit="research/research/research" />,
    [count],
  );
  return (
    <ZOVProductList
      data={rows}
      loading={isLoading}
      customRenderItem={renderRow}
      ListHeaderComponent={
        <>
          {renderNoSearchResult?.()}
          {count > 0 && (isLoadingSponsored || isWithoutSponsored) && (
            <View style={styles.sponsored}>
              {isLoadingSponsored && <ZOVLoader size="small" color={styleProps?.loader} style={styles.sponsored} />}
            </View>
          )}
        </>
      }
      ListFooterComponent={isLoading ? <SkeletonNextProducts isFirstPage={count === 0} /> : footer}
      onScroll={onScroll}
      onEndReached={onEndReached}
      onEndReachedThreshold={0}
      {...(styleProps && { styleProps })}
    />
  );
}

/**
 * Applied to both the wrapper and the loader in it, so the header keeps its height when only the
 * reserved space is shown.
 */
const styles = createStyles({ sponsored: { height: 32 } });
