import { useState } from 'react';
import { View } from 'react-native';

import { ZOVSearchInput } from '@/components/forms/ZOVSearchInput';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { clearSearchIndex, fetchProducts, setHasLoadedAllProducts } from '../actions';
import { ZOVSearchProductList } from '../components/ZOVSearchProductList';
import { selectProductSearch } from '../selectors';

const PAGE_SIZE = 10;

const NothingFound = ({ searchTerm }: { readonly searchTerm: string }) => (
  <ZOVTextBlock
    v4
    texts={[
      { textKey: 'searchresult:noresults:text-one' },
      { textKey: 'searchresult:noresults:text-two', textParams: { searchTerm }, bold: true },
      { textKey: 'searchresult:noresults:text-three' },
    ]}
    commonTextStyle={styles.text}
    textContainerStyle={styles.notice}
  />
);

/** Searches the catalogue for products to add to the scheduled purchase. */
function SubscriptionSearch() {
  const dispatch = useAppDispatch();
  const { searchResult, isLoading, hasLoadedAllProducts } = useAppSelector(selectProductSearch);
  const [searchTerm, setSearchTerm] = useState('');

  const fetchPage = (term: string, isPagination: boolean) =>
    dispatch(fetchProducts({ searchTerm: term, quantity: PAGE_SIZE, isPagination }));
  const search = (text: string) => {
    const term = text.trim();
    setSearchTerm(term);
    if (!term) return;
    dispatch(clearSearchIndex());
    dispatch(setHasLoadedAllProducts(false));
    fetchPage(term, false);
  };

  function renderResult() {
    if (!searchTerm) return null;
    if (searchResult.length > 0) {
      return (
        <ZOVSearchProductList
          data={searchResult}
          onEndReached={() => !isLoading && !hasLoadedAllProducts && fetchPage(searchTerm, true)}
          ListFooterComponent={isLoading ? <ZOVLoader style={styles.loader} /> : null}
        />
      );
    }
    if (isLoading) return <ZOVLoader style={styles.loader} />;
    if (hasLoadedAllProducts) return <NothingFound searchTerm={searchTerm} />;
    return <LoadFailed onRetry={() => search(searchTerm)} />;
  }

  return (
    <View style={styles.page}>
      <ZOVSearchInput
        placeholder="scheduled-purchase:search-options:search-sli-card"
        placeholderTextColor={styleText('$leadV2Colors')}
        onSubmit={search}
        containerStyle={styles.field}
      />
      {renderResult()}
    </View>
  );
}

export const SubscriptionSearchScreen = withBaseScreen(SubscriptionSearch, {
  topBar: { title: { text: 'scheduled-purchase:search-options:title' } },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  page: { flex: 1 },
  field: {
    margin: 16,
    marginBottom: 0,
    paddingHorizontal: 12,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  loader: { marginVertical: 24 },
  notice: { margin: 16 },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
