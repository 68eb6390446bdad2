/*
 * Lets the customer search pick-up stores and scroll through the results page by page. A submitted
 * text starts a new search at page 0, and reaching the end of the list requests the next page with
 * the same filter. Results and loading flags live in the store slice, while the typed text and the
 * active filter are local. A failure with no results replaces the whole view; a later one only
 * adds a retry link below the list.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVSearchInput } from '@/components/forms/ZOVSearchInput';
import { useSpokenCount } from '@/components/hooks/useSpokenCount';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { fetchAvailableStoresWithFilter, firstFetchAvailableStores } from '../actions';
import { selectStores } from '../selectors';
import { STORES_PER_PAGE } from '../StoreService';
import { PickUpStoreList } from './PickUpStoreList';

/** Lists the pick-up stores page by page, with a search by name or city. The parent requests the first page. */
export function PickUpStoreSearch() {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(selectStores);
  const { storesDriveThruWithFilter: stores, storesDriveThruWithFilterFailed: hasFailed } = slice;
  // The text being typed. It is separate from `filter`, the text last submitted, so that typing
  // while scrolling does not mix pages of two searches.
  const [searchValue, setSearchValue] = useState('');
  const [filter, setFilter] = useState<string>();

  // Passes `text` on directly because `filter` still has its old value until the next render. An
  // empty field arrives as undefined, which searches without a filter.
  const search = (text?: string) => {
    setFilter(text);
    dispatch(firstFetchAvailableStores({ filter: text, page: 0 }));
  };
  // Derives the page from the number of stores loaded. Pages start at 0, so 8 stores at 4 per page
  // give page 2, the third one. After a failure the count is unchanged, so a retry asks for the
  // same page.
  const fetchNextPage = () =>
    dispatch(fetchAvailableStoresWithFilter({ filter, page: Math.ceil(stores.length / STORES_PER_PAGE) }));
  // Skips the request when the last page is reached or one is under way. After a failure scrolling
  // no longer loads anything, and only the link tries again.
  const handleEndReached = () => {
    if (slice.hasMorePage && !slice.isFetchingNextPage && !hasFailed) fetchNextPage();
  };

  // The condition holds only once a search was submitted and has ended without failure, so the
  // list shown on opening does not count.
  useSpokenCount(stores.length, filter !== undefined && !slice.isLoading && !hasFailed);

  // Comes after all hooks, which must run in the same order on every render. The search field
  // disappears meanwhile, but its text survives because `searchValue` is held here.
  if (slice.isLoading) return <SkeletonCards count={4} lines={['30%', '60%', '90%', '45%']} style={styles.opening} />;
  // Repeats the last search, including its filter, from the first page.
  if (hasFailed && stores.length === 0) return <LoadFailed reason="error:connection" onRetry={() => search(filter)} />;
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <ZOVIcon name="search" size={18} style={styles.icon} />
        <ZOVSearchInput
          v4
          autoFocus={false}
          value={searchValue}
          onChangeText={setSearchValue}
          onSubmit={(text) => search(text || undefined)}
          placeholder="delivery:drive-thru:search"
          placeholderTextColor={styleText('$mutedFontColor')}
          containerStyle={styles.field}
          inputStyle={styles.input}
        />
      </View>
      <PickUpStoreList
        stores={stores}
        onEndReached={handleEndReached}
        empty={<NothingFound />}
        footer={
          slice.isFetchingNextPage ? (
            <ZOVLoader style={styles.nextPage} />
          ) : hasFailed ? (
            <View style={styles.retry}>
              <ZOVLink v4 semiBold text="common:try-again" onPress={fetchNextPage} />
            </View>
          ) : undefined
        }
      />
    </View>
  );
}

/**
 * Passed to the list as its empty view, so the search field above stays usable for another try.
 */
const NothingFound = () => (
  <View style={styles.nothing}>
    <ZOVText v4 semiBold center textKey="delivery:drive-thru:no-stores:title" style={styles.title} />
    <ZOVText v4 center textKey="delivery:drive-thru:no-stores:description" style={styles.text} />
  </View>
);

const styles = createStyles(
  {
    // Leaves room for the search field.
    opening: { gap: 24, paddingTop: 76 },
    page: { flex: 1 },
    search: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      margin: 16,
      marginBottom: 0,
      paddingHorizontal: 12,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: '$primaryColorV2Colors',
      backgroundColor: '$secondaryBackgroundColor',
    },
    icon: { color: '$primaryColorV2Colors' },
    field: { flex: 1 },
    input: { fontSize: 14 },
    nextPage: { height: 50 },
    retry: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
    nothing: { padding: 32 },
    title: { fontSize: 20, lineHeight: 28, color: '$primaryColorV2Colors' },
    text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  },
  { input: { fontSize: 13 }, nothing: { paddingHorizontal: 16 } },
);
