/*
 * Turns a set of goods and a query into one page of a product list with its side menu. The goods
 * are first narrowed to those the chosen store sells, then filtered, sorted and finally cut to the
 * page. The brand and price groups of the menu are built from the goods before filtering, together
 * with the current choices. Entries from shelfMenu can be passed in as `menu`, which puts them
 * ahead of those groups.
 */
import { choicesOf, facetsOf, filtered } from './facets.ts';
import { buyerOf, productRecord } from './productRecords.ts';
import type { Category, Product, Products, Shelf } from './products.ts';
import { content, unknownOrder } from './routes.ts';
import { listOrders, sorted } from './search.ts';

/**
 * Shelf entries carry the shelf's path in both `url` and `uiLink`, while filter entries have only
 * a `url` that starts with "?ftr=".
 */
interface NavItem {
  readonly title: string;
  readonly number: number;
  readonly enable: boolean;
  readonly isSelected: boolean;
  /** Appended to the list's own address. */
  readonly url: string;
  /** Address of another list. */
  readonly uiLink?: string;
}

/**
 * Menu counts and the page's goods both pass through here, so a shelf's number agrees with what
 * its unfiltered list contains.
 */
const sold = (products: Products, goods: readonly Product[], query: URLSearchParams) =>
  goods.filter((product) => products.isSoldIn(product, query.get('storeId')));

/** Returns the shelves of a category for a list's menu. */
export const shelfMenu = (products: Products, category: Category, query: URLSearchParams, chosen?: Shelf): NavItem[] =>
  category.shelves.map((shelf) => ({
    title: shelf.name,
    number: sold(products, shelf.products, query).length,
    enable: true,
    isSelected: shelf === chosen,
    url: shelf.path,
    uiLink: shelf.path,
  }));

/**
 * Returns a page of a list of the e-commerce back-end. `p` counts from 0, `page` from 1; `ftr` contains a filter of the
 * side bar.
 */
export function listPage(
  products: Products,
  goods: readonly Product[],
  query: URLSearchParams,
  { path = [], menu = [] }: { path?: readonly (Category | Shelf)[]; menu?: readonly NavItem[] } = {},
) {
  const all = sold(products, goods, query);
  // choicesOf gets a query with the name `filter`, so the value of `ftr` is wrapped in a new one.
  // Without `ftr` the filter is an empty string.
  const choices = choicesOf(new URLSearchParams({ filter: query.get('ftr') ?? '' }));
  const found = sorted(filtered(all, choices), listOrders, query.get('s'));
  if (!found) return unknownOrder;
  // A missing, zero or non-numeric `qt` falls back to 15.
  const size = Number(query.get('qt')) || 15;
  // If both are sent, `p` wins. `page=2` becomes index 1, which with 15 per page selects the items
  // at positions 15 to 29.
  const page = query.has('p') ? Number(query.get('p')) : Number(query.get('page') ?? 1) - 1;
  const groups = facetsOf(all, choices, products.departments.ecom).filter(({ id }) => id === 'marca' || id === 'preco');
  return content({
    products: found.slice(page * size, (page + 1) * size).map((product) => ({
      ...productRecord(products, product, buyerOf(query)),
      ...(product.details.sponsored && { isSponsored: true, sponsoredTag: `lista-${product.id}` }),
    })),
    totalPages: Math.ceil(found.length / size),
    totalElements: found.length,
    // From the innermost category to the outermost.
    categories: path.toReversed().map(({ name, path: uiLink }) => ({ name, uiLink })),
    sideBarMenu: {
      navList: [
        ...(menu.length > 0 ? [{ id: 'SUBCATEGORY_IN_CATEGORY', title: 'Categoria', navItemList: menu }] : []),
        ...groups.map(({ id: group, attribute, type, values }) => ({
          id: group,
          title: attribute,
          navItemList: values.map(({ id, label, size: number, min, max, selected }): NavItem => {
            // Used only by continuous groups, whose filter has the form "c:preco:5-10:5:10":
            // group, value id, minimum, maximum.
            const range = `${min?.value}:${max?.value}`;
            const [title, ftr] =
              type === 'continuous'
                ? [`r$ ${min?.value} a r$ ${max?.value}`, `c:${group}:${id}:${range}`]
                : [label, `d:${group}:${id}`];
            return { title, number, enable: true, isSelected: selected, url: `?ftr=${ftr}` };
          }),
        })),
      ],
    },
  });
}
