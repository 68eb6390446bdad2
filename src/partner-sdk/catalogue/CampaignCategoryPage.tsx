/*
 * Shows the prizes of one category in a grid, a page at a time, with its own state instead of the
 * shared catalogue query. fetchPrizes turns a failed request into a response without items, and
 * show merges the response into the list and sets the status. The status and the number of loaded
 * prizes together decide between loading bars, a retry, an empty notice and the grid. That number
 * is also the offset of the next request, so prizes must not be dropped from or added to the list
 * elsewhere.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { PaginationItems } from '../design-system/PaginationItems';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { previewOf } from '../providers/prizeRecord';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { apiClient } from '../services/clients';
import { goBackOrHome, type PageProps, push } from '../services/navigation';
import { skuPrice, type SkuPrices } from '../utils/skuPrice';
import { PAGE_SIZE } from './CatalogProvider';
import { PrizeGrid } from './PrizeGrid';

declare module '../services/navigation' {
  interface RouteParams {
    CampaignCategory: { readonly categoryId?: string } | undefined;
  }
}

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

interface CategoryPrize extends SkuPrices {
  readonly id: string;
  readonly displayName: string;
  readonly thumbImageURLs?: string;
}
interface CategoryResponse {
  /** Null for an empty category. */
  readonly items?: readonly CategoryPrize[] | null;
  readonly totalResults?: number;
  readonly category?: { readonly displayName?: string };
}

const initialState = { items: [] as readonly CategoryPrize[], title: '', total: 0 };

async function fetchPrizes(categoryId: string, offset: number): Promise<CategoryResponse> {
  try {
    const path = `products?categoryId=${encodeURIComponent(categoryId)}&limit=${PAGE_SIZE}&offset=${offset}`;
    // An empty body becomes an object without items, which show treats as a failure.
    return (await apiClient.get<CategoryResponse | undefined>(path)).data ?? {};
  } catch {
    // Errors end here, so callers need no catch of their own. The absent items field carries the
    // failure on to show.
    return {};
  }
}

/** Prizes of one category. */
export function CampaignCategoryPage({ route }: PageProps<'CampaignCategory'>) {
  const categoryId = route.params?.categoryId;
  const { productsUrl } = useApiConfig().config;
  useStatusBarColor(brands.primary);
  const [{ items, title, total }, setShown] = useState(initialState);
  // Without a category id nothing is requested, so the page starts as ready and shows the empty
  // notice instead of loading forever.
  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>(categoryId ? 'loading' : 'ready');

  const show = useCallback(({ items: page, category, totalResults = 0 }: CategoryResponse, offset = 0) => {
    // Undefined means failure, but null means a category without prizes and counts as ready.
    setStatus(page === undefined ? 'failed' : 'ready');
    // Leaves the loaded prizes, title and total as they were, so a failed later page takes nothing
    // off the screen.
    if (page === undefined) return;
    // Keeps the prizes before the offset and puts the page after them. With 12 loaded and offset
    // 12, a page of 12 makes 24, and a second response for offset 12 would replace those prizes
    // instead of repeating them. The title stays if the response has no category name.
    setShown((before) => ({
      items: [...before.items.slice(0, offset), ...(page ?? [])],
      title: category?.displayName ?? before.title,
      total: totalResults,
    }));
  }, []);
  useEffect(() => {
    // then passes show just the response, so the offset falls back to 0 and the page replaces the
    // list.
    if (categoryId) void fetchPrizes(categoryId, 0).then(show);
  }, [categoryId, show]);

  // Serves both the next page and the retry. After a failed first page the list is empty, so the
  // offset is 0 again, and after a failed later page the same offset is requested once more.
  const loadMore = () => {
    setStatus('loading');
    // The id is present here: without one the page stays ready with no prizes, and neither button
    // that calls this is shown.
    void fetchPrizes(categoryId!, items.length).then((response) => show(response, items.length));
  };
  const prizes = items.map(({ id, displayName, thumbImageURLs, ...prices }) => ({
    id,
    name: displayName,
    price: skuPrice(prices),
    oldPrice: Number(prices.salePrices?.orbyPriceGroup) ? prices.listPrices?.orbyPriceGroup : undefined,
    imageUrl: thumbImageURLs && productsUrl + thumbImageURLs,
    onPress: () => push('ProductDetail', { id, preview: previewOf({ displayName }, thumbImageURLs) }),
  }));
  const retry = (
    <ErrorApi
      subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
      hasButton
      buttonTitle="Tentar novamente"
      buttonAction={loadMore}
    />
  );
  return (
    <View style={styles.page}>
      <Header
        titleCenter={title}
        iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }}
        style={styles.header}
      />
      {items.length === 0 && status === 'loading' && <LoadingSticks />}
      {items.length === 0 && status === 'failed' && retry}
      {items.length === 0 && status === 'ready' && (
        <Text align="center" style={styles.empty}>
          Aguarde, em breve teremos novidades!
        </Text>
      )}
      {items.length > 0 && (
        <ScrollView contentContainerStyle={styles.content}>
          <PrizeGrid prizes={prizes} />
          {status === 'failed' ? (
            retry
          ) : (
            <PaginationItems
              viewedItems={items.length}
              totalItems={total}
              disabled={items.length >= total}
              loading={status === 'loading'}
              onPress={loadMore}
            />
          )}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  header: { backgroundColor: brands.primary },
  content: { paddingVertical: 16 },
  empty: { margin: 32 },
});
