/*
 * Answers text search, category browsing, barcode lookup and suggestions, and records clicks.
 * Apart from the barcode lookup, requests for products start from those sold in the query's
 * `salesChannel`; search and browsing narrow these and hand them to `page`, which filters, sorts
 * and cuts out one page. Results carry just an SKU and a click address. A click on that address
 * ends up in `tracked`.
 */
import { choicesOf, facetsOf, filtered } from '../facets.ts';
import type { Product } from '../products.ts';
import { type Answer, type Call, type Feature, ok } from '../routes.ts';
import { completions, search as find, sorted } from '../search.ts';

const nothing: Answer = { status: 404, body: { error: 'no results' } };

/** The search vendor. It knows products by their SKU and no prices: those come from the e-commerce back-end. */
export const search: Feature = ({ products, settings, tracked }) => {
  settings.ecommerce = {
    searchLinx: {
      soldByFilter: { id: 'vendido-por', value1P: 'loja', value3P: 'outros' },
      filterDepartmentRU: 'd:departamento:mercado',
      filterDepartmentAdega: 'd:departamento:adega',
      filterIdBlockList: ['departamento'],
      blockedFilterAdega: 'vendido-por',
      discountFilter: 'desconto',
      categoryFilter: 'categoria',
    },
  };

  // The id sent to the app is the SKU, while the tracking id holds the product's own id.
  const entry = ({ sku, id }: Product) => ({
    id: sku,
    clickUrl: `{origin}/api/search/engage/search/v3/clicks?source=app&trackingId=busca-${id}`,
  });
  const inStore = (query: URLSearchParams) =>
    products.all.filter((product) => products.isSoldIn(product, query.get('salesChannel')));

  // `found` is the result before the customer's filters and `all` the one after them. Facets get
  // the former along with the choices, while `size` and the paging count the latter. Filters that
  // leave nothing therefore give an empty page, not a 404.
  const page = (query: URLSearchParams, found: readonly Product[], corrected?: string) => {
    const choices = choicesOf(query);
    const all = sorted(filtered(found, choices), query.get('sortBy'));
    const size = Number(query.get('resultsPerPage') ?? 10);
    const number = Number(query.get('page') ?? 1);
    return ok({
      products: all.slice((number - 1) * size, number * size).map(entry),
      size: all.length,
      filters: facetsOf(found, choices, products.departments.ecom),
      pagination: number * size < all.length ? { next: { page: number + 1 } } : {},
      queries: corrected ? { queryType: 'corrected', processed: corrected } : { queryType: 'original' },
    });
  };

  // An unknown barcode is a successful answer with an empty list.
  const byEan = (ean: string | null) => {
    const product = products.byEan(ean);
    const suggestions = product ? [{ url: `{origin}/produto/${product.id}`, brand: product.brand }] : [];
    return ok({ results: { product_suggestions: { suggestions } } });
  };

  return {
    'GET /api/search/engage/search/v3/search': ({ query }) => {
      // The app uses this path for barcodes too: `ts` tells them apart, and the code is then in
      // `w` instead of `terms`.
      if (query.get('ts') === 'json-rac') return byEan(query.get('w'));
      const terms = query.get('terms') ?? '';
      // An asterisk asks for everything in the store, so the text search is skipped.
      if (terms === '*') return page(query, inStore(query));
      const found = find(inStore(query), terms);
      return found.products.length > 0 ? page(query, found.products, found.corrected) : nothing;
    },
    'GET /api/search/engage/search/v3/navigates': ({ query }) => {
      const name = query.get('category');
      if (!name) return page(query, inStore(query));
      const categories = Object.values(products.departments).flat();
      // Categories come before shelves, so a category wins if a shelf has the same name.
      const category = [...categories, ...categories.flatMap(({ shelves }) => shelves)].find(
        (one) => one.name === name,
      );
      if (!category) return nothing;
      // A category stands for the products of its shelves, a shelf for its own. Collecting ids in
      // a set counts a product once even if it is on several shelves.
      const shelves = 'shelves' in category ? category.shelves : [category];
      const ids = new Set(shelves.flatMap((shelf) => shelf.products.map(({ id }) => id)));
      // Filtering the store's list keeps its order and drops products that this sales channel does
      // not sell.
      return page(
        query,
        inStore(query).filter(({ id }) => ids.has(id)),
      );
    },
    'GET /api/search/engage/search/v3/autocompletes': ({ query }) => {
      const prefix = query.get('prefix') ?? '';
      const queries = completions(inStore(query), prefix).slice(0, 8);
      return ok({
        queries: queries.map((one) => ({ query: one })),
        products: find(inStore(query), prefix).products.slice(0, 4).map(entry),
      });
    },
    'GET /api/search/engage/search/v3/clicks': ({ query }: Call) => {
      // If a parameter is repeated, its last value is kept.
      const payload = Object.fromEntries(query);
      tracked.push({ time: new Date().toISOString(), sdk: 'linx', event: 'clicks', payload });
      return ok();
    },
  };
};
