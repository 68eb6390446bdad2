import { type Special, specials as ofShop, wineSpecials } from '../../data/specials.ts';
import { slug } from '../../products.ts';
import { type Answer, type Call, type Feature, ok } from '../../routes.ts';
import { vendorPage } from '../../vendorPage.ts';

/** Response of the server of static files for a missing file. */
const missing: Answer = { status: 403, body: { message: 'AccessDenied' } };
const all = { ...ofShop, ...wineSpecials };

/** Shelves by term: those of specials, of their tabs and of the tabs' tags. */
const shelvesByTerm = new Map(
  Object.entries(all).flatMap(([term, { tabs }]) => [
    [term, Object.values(tabs).flatMap((tags) => Object.values(tags).flat())] as const,
    ...Object.entries(tabs).flatMap(([tab, tags]) => [
      [`${term}-${slug(tab)}`, Object.values(tags).flat()] as const,
      ...Object.entries(tags).map(([tag, shelves]) => [`${term}-${slug(tab)}-${slug(tag)}`, shelves] as const),
    ]),
  ]),
);

const menuOf = (term: string, { banner, tabs }: Special) =>
  ok({
    bannerImg: `{origin}/api/image/banners/${banner}.svg`,
    menus: Object.entries(tabs).map(([tab, tags]) => ({
      label: tab,
      term: `${term}-${slug(tab)}`,
      submenus: Object.keys(tags).map((tag) => ({ label: tag, term: `${term}-${slug(tab)}-${slug(tag)}` })),
    })),
  });

/** Themed pages: the menu is a static file, the products come from the search vendor. */
export const specials: Feature = ({ products }) => {
  const menu =
    (known: Readonly<Record<string, Special>>) =>
    ({ params: { term = '' } }: Call) => {
      const special = known[term];
      return special ? menuOf(term, special) : missing;
    };
  return {
    'GET /api/special/sli/:term': menu(ofShop),
    'GET /api/special/sli/adega/:term': menu(wineSpecials),
    'GET /api/search/engage/search/v3/hotsites': ({ query }) => {
      const shelves = shelvesByTerm.get(query.get('name') ?? '') ?? [];
      return vendorPage(
        products,
        query,
        // In the order of the tabs, since the first tab is open by default.
        shelves.flatMap((name) => products.all.filter(({ shelf }) => shelf.name === name)),
      );
    },
  };
};
