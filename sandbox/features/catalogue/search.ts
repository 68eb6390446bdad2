/*
 * Answers searches, category listings and completions in the format of the search vendor, and
 * records clicks. Each listing first narrows the products with `soldWhere`, then searches or
 * filters the rest. Clicks go to the `tracked` list of the world.
 */
import { type Answer, type Feature, ok } from '../../routes.ts';
import { completions, search as find } from '../../search.ts';
import { soldWhere, vendorEntry, vendorPage } from '../../vendorPage.ts';

const nothing: Answer = { status: 404, body: { error: 'no results' } };

/**
 * Search service of the vendor. It knows products by SKU and has no prices; those come from the e-commerce back-end.
 */
export const search: Feature = ({ products, tracked }) => {
  // An unknown EAN is still a 200, with no suggestions.
  const byEan = (ean: string | null) => {
    const product = products.byEan(ean);
    const suggestions = product ? [{ url: `{origin}/produto/${product.id}`, brand: product.brand }] : [];
    return ok({ results: { product_suggestions: { suggestions } } });
  };

  return {
    'GET /api/search/engage/search/v3/search': ({ query }) => {
      // This check must come first, since the EAN arrives in "w" too and would otherwise be
      // searched as text.
      if (query.get('ts') === 'json-rac') return byEan(query.get('w'));
      if (query.has('w')) {
        // "srt" is the offset of the first hit, 0 if missing: srt=20 and cnt=10 give hits 20 to
        // 29.
        const [from, count] = [Number(query.get('srt')), Number(query.get('cnt')) || 10];
        const hits = find(soldWhere(products, query), query.get('w') ?? '').products.slice(from, from + count);
        return ok(hits.length > 0 ? { results: hits.map(({ sku }) => ({ sku })) } : {});
      }
      const terms = query.get('terms') ?? '';
      const sold = soldWhere(products, query);
      // "*" lists everything sold, without a search.
      if (terms === '*') return vendorPage(products, query, sold);
      const found = find(sold, terms);
      return found.products.length > 0 ? vendorPage(products, query, found.products, found.corrected) : nothing;
    },
    'GET /api/search/engage/search/v3/navigates': ({ query }) => {
      const sold = soldWhere(products, query);
      const name = query.get('category');
      if (!name) return vendorPage(products, query, sold);
      // The name is looked up among all products and then matched with those sold. A known
      // category with nothing sold here therefore gives an empty page, and only an unknown name
      // gives the 404.
      const ids = new Set(products.named(name).map(({ id }) => id));
      return ids.size > 0
        ? vendorPage(
            products,
            query,
            sold.filter(({ id }) => ids.has(id)),
          )
        : nothing;
    },
    'GET /api/search/engage/search/v3/autocompletes': ({ query }) => {
      const prefix = query.get('prefix') ?? '';
      const sold = soldWhere(products, query);
      return ok({
        queries: completions(sold, prefix)
          .slice(0, 8)
          .map((one) => ({ query: one })),
        products: find(sold, prefix).products.slice(0, 4).map(vendorEntry),
      });
    },
    'GET /api/search/engage/search/v3/clicks': ({ query }) => {
      tracked.push({
        time: new Date().toISOString(),
        sdk: 'linx',
        event: 'clicks',
        payload: Object.fromEntries(query),
      });
      return ok();
    },
  };
};
