/*
 * Reports cart changes, searches, filters, product details and listing pages. Imported mappers
 * turn products and filters into event fields, and two local helpers build on them: summaryOf for
 * cart events that start from a product, pageOf for the sponsored listings. The reporting
 * functions then add the fields peculiar to their event.
 */
import type { EventData, TrackedProduct } from '../EventData';
import {
  mapFiltersToAnalytics,
  mapProductsToSearchEvent,
  mapSearchResultProducts,
  productSummary,
} from '../mappers/products';
import { withSafeReports, report } from './report';

type Origin = string | undefined;

interface DetailedProduct extends TrackedProduct {
  readonly brand?: unknown;
  readonly provider?: unknown;
  /**
   * Only the first entry is read, for both price and stock.
   */
  readonly sellInfos?: readonly Pick<TrackedProduct, 'sellPrice' | 'stock'>[] | null;
}

interface OfProduct {
  readonly product: TrackedProduct;
  readonly quantity: number;
  readonly appOrigin: Origin;
}

interface Page {
  readonly products?: readonly TrackedProduct[] | null | undefined;
  readonly page: number;
  /**
   * Derived from the mapper's signature, so a change there shows up here at compile time.
   */
  readonly filters?: Parameters<typeof mapFiltersToAnalytics>[0];
  readonly isCurrent?: boolean | undefined;
  readonly appOrigin: Origin;
}

/**
 * Limit in characters for the name in a product detail: a name of 150 is cut to its first 100.
 */
const LONGEST_NAME = 100;

/**
 * Leaves the quantity out, so callers add it themselves: as PLU_Qtd for a removal, as quantity for
 * the other events.
 */
const summaryOf = ({ product, appOrigin }: OfProduct) => productSummary(product, appOrigin);

/**
 * The count r covers the products passed in, not a total over all pages. Page 2 without products
 * or filters gives an empty product list, r 0, pn 2 and an empty fl.
 */
const pageOf = ({ products, page, filters, isCurrent, appOrigin }: Page) => ({
  products: mapProductsToSearchEvent(products ?? []),
  r: products?.length ?? 0,
  pn: page,
  fl: mapFiltersToAnalytics(filters) ?? [],
  isCurrent,
  app_origin: appOrigin,
});

export const ProductAnalytics = withSafeReports({
  addToCart: (data: EventData['add_to_cart']) => report('add_to_cart', data),
  addToCartFromSearchSuggestion: (added: OfProduct) =>
    report('add_to_cart_search_suggestion_carousel', { ...summaryOf(added), quantity: added.quantity }),
  // Splits the error off and adds it last, beside the summary and the quantity.
  addToCartError: ({ error, ...added }: OfProduct & { readonly error: string }) =>
    report('add_to_cart_error', { ...summaryOf(added), quantity: added.quantity, error }),
  removeFromCart: (removed: OfProduct) =>
    report('remove_from_cart', { ...summaryOf(removed), PLU_Qtd: removed.quantity }),

  /** A search for "*", which lists everything, is reported as an empty search. */
  searchProduct: ({
    term,
    productsCount,
    products,
  }: {
    readonly term: string;
    /**
     * Ignored for the term "*": a count of 9 is then sent as '0'. For other terms it is sent as it
     * comes.
     */
    readonly productsCount?: number | string;
    readonly products?: readonly TrackedProduct[];
  }) =>
    report('search', {
      searchTerm: term === '*' ? '' : term,
      productsCount: term === '*' ? '0' : productsCount,
      products,
    }),
  sendOnProductSuggestionScroll: ({ appOrigin }: { readonly appOrigin: Origin }) =>
    report('product_search_carousel_scroll', { appOrigin }),
  clickFilter: () => report('click_product_list_filter', { nome_botao: 'filter_confirm' }),
  selectFilter: ({ filterValue, appOrigin }: { readonly filterValue: unknown; readonly appOrigin: Origin }) =>
    report('select_product_list_filter', { nome_botao: 'filter', valor_filtro: filterValue, appOrigin }),

  // Stock is sent as a flag: 12 in the first sell info gives 1, while 0 or no sell info gives 0.
  // The provider stands in when the brand is missing or empty, and the sku fills both produto_PLU
  // and item_id.
  productDetail: (product: DetailedProduct, appOrigin: Origin) =>
    report('product_detail', {
      app_origin: appOrigin,
      produto_PLU: product.sku,
      item_id: product.sku,
      produto_ValorUnitario: product.sellInfos?.[0]?.sellPrice,
      produto_fabricante: product.brand || product.provider,
      produto_nome: product.name?.slice(0, LONGEST_NAME),
      produto_id: product.id,
      sponsoredTag: product.sponsoredTag,
      urlDetails: product.urlDetails,
      stock: product.sellInfos?.[0]?.stock ? 1 : 0,
    }),
  productsPagination: ({
    productList,
    page,
    appOrigin,
  }: {
    readonly productList: readonly TrackedProduct[];
    readonly page: number;
    readonly appOrigin: Origin;
  }) =>
    report('products_pagination', {
      app_origin: appOrigin,
      '&&products': mapSearchResultProducts(productList),
      numero_pagina: String(page),
    }),
  // Renames productList to products, the name pageOf expects.
  sponsoredSearch: ({
    term,
    productList,
    ...page
  }: Omit<Page, 'products'> & { readonly term: string; readonly productList?: Page['products'] }) =>
    report('sponsored_search', { q: term, ...pageOf({ ...page, products: productList }) }),
  // Renames selectedFilters to filters for pageOf, which copies only the fields it names; the
  // category is therefore added separately.
  sponsoredCategories: ({
    category,
    selectedFilters,
    ...page
  }: Omit<Page, 'filters'> & { readonly category?: string; readonly selectedFilters?: Page['filters'] }) =>
    report('list_product', { category, ...pageOf({ ...page, filters: selectedFilters }) }),
});
