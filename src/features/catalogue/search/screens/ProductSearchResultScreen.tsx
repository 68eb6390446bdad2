/*
 * Builds the result screens of the grocery and the wine store from one component, configured by
 * `createResultScreen`. The route's term feeds `useSearchCriteria`, and the resulting search
 * object goes to the connected list together with sort orders and analytics callbacks. Results and
 * paging come from the search state, while sponsored products have a state of their own and are
 * passed on only in a shop with ads. The header is built separately from the route's params and
 * leads back to the search field.
 */
import { type NavigationProp, type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVStoreHeaderSearch } from '@/components/shop/ZOVStoreHeaderSearch';
import { ZOVStoreHeaderSearchIcon } from '@/components/shop/ZOVStoreHeaderSearchIcon';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { goBack, replace } from '@/core/navigation/navigate';
import type { SearchParams, SearchResultParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { searchOrders } from '@/features/catalogue/products/sortOrders';
import { selectSponsoredProducts } from '@/features/catalogue/sponsoredProducts/selectors';
import { withCart } from '@/features/checkout/cart/sheet/withCart';

import { ProductSearchResultScreenConnected } from '../components/ProductSearchResultScreenConnected';
import { selectSearch } from '../selectors';
import { useSearchCriteria } from '../useSearchCriteria';

/**
 * Defined outside the component, so that every render passes the same object.
 */
const colours = { loader: '$ecommercePrimaryColor' };

interface ResultShop {
  readonly ecomType: ZOVEcomTypeEnum;
  readonly searchRoute: string;
  /** Whether sponsored products come first and are reported. */
  readonly hasAds?: boolean;
}

/**
 * `Required` makes the term mandatory here, so the caller replaces a missing one with an empty
 * string.
 */
interface TermProps extends Required<SearchParams> {
  readonly searchRoute: string;
}

/** Returns to the search screen, or opens it if the results were opened by a link or a category. */
function SearchedTerm({ searchTerm, searchRoute }: TermProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { isCategoryResultPage } = useAppSelector(selectSearch);
  const open = () => {
    // Going back leaves the search screen with its own params, so the term is handed over only
    // when the screen is replaced. A typed "leite" is then kept, while the name shown for a
    // category's results is cleared and the field starts empty.
    if (navigation.getState().routes.some(({ name }) => name === searchRoute)) goBack();
    else replace(searchRoute, undefined, { searchTerm: isCategoryResultPage ? '' : searchTerm } satisfies SearchParams);
  };
  return <ZOVStoreHeaderSearch searchTerm={searchTerm} onPress={open} />;
}

function ResultScreen({
  route,
  sendToAnalytics,
  hasAds = false,
}: ScreenProps<SearchResultParams> & Pick<ResultShop, 'hasAds'>) {
  // The route can be opened without params. The total and the showcase data are needed for
  // analytics only.
  const { searchTerm = '', totalProductsSearched, analyticsShowcaseData } = route.params ?? {};
  const { products, isLoadingProducts } = useAppSelector(selectSponsoredProducts);
  const { searchResult, currentPage } = useAppSelector(selectSearch);
  const storeId = useAppSelector(getErpCode);
  const search = useSearchCriteria(searchTerm);

  // An effect event reads the latest products, filters and page when it is called, without making
  // them dependencies of the effect below. Loading another page or choosing a filter therefore
  // sends no further report.
  const reportShown = useEffectEvent(() => {
    if (!hasAds || searchResult.length === 0) return;
    // `currentPage` is already the next page: after the first one has loaded it is 2, and page 1
    // is reported. The sponsored products precede the results in the list.
    ProductAnalytics.sponsoredSearch({
      appOrigin: ZOVAppProductEnum.ECOM,
      term: searchTerm,
      filters: search.criteria.filters,
      page: currentPage - 1,
      productList: [...products, ...searchResult],
      isCurrent: true,
    });
  });
  const isFocused = useIsFocused();
  // Runs when the screen gains focus, so returning from a product's page reports the list again.
  // Losing focus reports nothing.
  useEffect(() => {
    if (isFocused) reportShown();
  }, [isFocused]);

  // Spreading `false` adds no props, so a shop without ads passes neither sponsored products nor
  // their loading state.
  return (
    <ProductSearchResultScreenConnected
      showFilterTopSection
      searchTerm={searchTerm}
      search={search}
      filterTypes={searchOrders}
      styleProps={colours}
      {...(hasAds && { sponsoredProducts: products, isLoadingSponsored: isLoadingProducts })}
      sendOpenScreenEvent={(results, categoryWithoutProducts) =>
        sendToAnalytics({
          storeId,
          termo_busca: searchTerm,
          searchResult: results,
          categoryWithoutProducts,
          totalProductsSearched,
          ...analyticsShowcaseData,
        })
      }
      setFilters={(filters) => {
        // A filter with parent "marca" and title "Vale Verde" becomes `{ filtro_marca: 'Vale
        // Verde' }`. Filters with the same parent share one key, where the last title remains.
        const chosen = Object.fromEntries(filters.map(({ parentId, title }) => [`filtro_${parentId}`, title]));
        sendToAnalytics({ storeId, termo_busca: searchTerm, ...chosen });
      }}
    />
  );
}

/**
 * Called once for each shop when the module loads. Creating the component during a render would
 * give it a new identity each time, and React would remount the screen.
 */
const createResultScreen = ({ ecomType, searchRoute, hasAds }: ResultShop) =>
  withCart(
    withBaseScreen<SearchResultParams>(
      (screen) => <ResultScreen {...screen} hasAds={hasAds} />,
      ({ searchTerm }) => ({
        layout: { hasTabBar: false },
        topBar: {
          type: ecomType,
          title: { component: () => <SearchedTerm searchTerm={searchTerm ?? ''} searchRoute={searchRoute} /> },
          rightButtons: [{ component: () => <ZOVStoreHeaderSearchIcon /> }],
        },
      }),
    ),
  );

/** Search results in the grocery store. */
export const ProductSearchResultScreen = createResultScreen({
  ecomType: ZOVEcomTypeEnum.STORE,
  searchRoute: ECOM_STACK.SCREEN.SEARCH,
  hasAds: true,
});

/** Search results in the wine store. */
export const AdegaProductSearchResultScreen = createResultScreen({
  ecomType: ZOVEcomTypeEnum.ADEGA,
  searchRoute: ADEGA_STACK.SCREEN.SEARCH,
});
