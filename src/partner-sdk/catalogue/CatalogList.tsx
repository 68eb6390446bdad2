/*
 * Renders the prizes held by the catalogue provider and reports them to analytics when the loaded
 * list changes. Pressing a prize reports it and opens its page with a preview built from the
 * list's data, and the button below the grid asks the provider for the next page of the same
 * query, sort order and search term. The list keeps no state of its own, so a change to the shared
 * query shows up here at once.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { PaginationItems } from '../design-system/PaginationItems';
import { Text } from '../design-system/Text';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { previewOf } from '../providers/prizeRecord';
import { push } from '../services/navigation';
import { PAGE_SIZE, useCatalog } from './CatalogProvider';
import { useFilter } from './FilterProvider';
import { priceOf, toGridPrize } from './listedPrize';
import { PrizeGrid } from './PrizeGrid';
import type { ListedPrize } from './searchResponse';
import { useSort } from './SortProvider';

export interface CatalogListProps {
  readonly contentEventCategory: string;
  readonly contentEventAction: string;
  /** Name of the list in analytics events. */
  readonly analyticsCategory: string;
  /** With "explore", events also go to the host's analytics. */
  readonly origin?: string;
}

/**
 * Shared by the list and press events for the host, so both describe a prize with the same fields.
 * The index is the position in the whole loaded list, not in a page.
 */
const reported = (prize: ListedPrize, index: number, item_list_name: string) => ({
  item_id: prize.repositoryId,
  price: priceOf(prize),
  item_name: prize.displayName,
  item_category: prize.category,
  item_brand: prize.brand,
  index,
  dimension3: prize.category,
  dimension4: prize.availabilityStatus,
  item_list_name,
});

/** Prizes loaded for the current catalogue query, with a button for the next page. */
export function CatalogList({
  contentEventCategory,
  contentEventAction,
  analyticsCategory,
  origin = '',
}: CatalogListProps) {
  const { catalogData, isLoadingCatalog, hasPageFailed, lastRecNum, totalNumRecs, searchUrl, offset, getCatalog } =
    useCatalog();
  const { searchTerm } = useFilter();
  const { sortType } = useSort();
  const { productsUrl } = useApiConfig().config;
  const { analyticsRDEvent, trackLogEvent, trackLogExtraEvent, sanitize } = useAnalytics();
  const isOfHost = origin === 'explore';

  // An effect event reads the current offset, names and origin without making them triggers of the
  // effect below.
  const reportList = useEffectEvent(() => {
    trackLogExtraEvent('view_item_list', {
      item_list_name: analyticsCategory,
      items: catalogData.slice(offset).map((prize) => ({
        item_category: 'produto',
        item_name: sanitize(prize.displayName),
        item_id: prize.repositoryId,
        price: priceOf(prize),
      })),
    });
    if (!isOfHost) return;
    // Sends the whole loaded list, including prizes from earlier pages.
    const items = catalogData.map((prize, index) => reported(prize, index, 'premios para torcar'));
    analyticsRDEvent('impressionViews', { screenName: '/orby/home', items });
  });
  // A new query first empties the list, which the length check skips. Starting or failing a later
  // page keeps the same array, so neither causes a report; a page that arrives makes a new array
  // and does.
  useEffect(() => {
    if (catalogData.length > 0) reportList();
  }, [catalogData]);

  const open = (prize: ListedPrize, index: number) => {
    if (isOfHost) {
      const item = reported(prize, index, 'explorar premios');
      analyticsRDEvent('interaction', { screenName: '/orby/trocar-orby', ...item });
    }
    trackLogEvent(contentEventCategory, contentEventAction, prize.displayName);
    // A prize without SKUs leaves sku undefined, and the page then opens with neither a SKU id nor
    // prices in its preview.
    const [sku] = prize.childSkus ?? [];
    // Neither the list nor the page shows the price of a prize that is unavailable.
    const prices =
      sku && prize.availabilityStatus !== false
        ? { listPrices: { orbyPriceGroup: sku.listPrice }, salePrices: { orbyPriceGroup: sku.salePrice } }
        : undefined;
    push('ProductDetail', {
      id: prize.repositoryId,
      skuRepositoryId: sku?.repositoryId,
      preview: previewOf(prize, prize.primaryMediumImageURL, prices),
    });
  };
  const loadMore = () => {
    trackLogEvent(contentEventCategory, contentEventAction, 'carregar-zure');
    // The offset moves on only when a page succeeds. If the page at 12 fails, offset is still 0
    // and the next press asks for 12 again.
    void getCatalog(searchUrl, offset + PAGE_SIZE, PAGE_SIZE, sortType.value, searchTerm);
  };
  // Capped so that the count can't pass the total: a last record of 36 with a total of 30 shows 30
  // and disables the button.
  const viewed = Math.min(lastRecNum, totalNumRecs);
  return (
    <View>
      <PrizeGrid prizes={catalogData.map((prize, i) => toGridPrize(prize, productsUrl, () => open(prize, i)))} />
      {hasPageFailed && (
        <Text align="center" role="alert" colorName="errorDark" style={styles.failed}>
          Não foi possível carregar. Tente novamente.
        </Text>
      )}
      {catalogData.length > 0 && (
        <PaginationItems
          viewedItems={viewed}
          totalItems={totalNumRecs}
          disabled={viewed >= totalNumRecs}
          loading={isLoadingCatalog}
          onPress={loadMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ failed: { marginTop: 16, marginHorizontal: 16 } });
