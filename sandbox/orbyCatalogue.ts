/*
 * Answers prize searches with guided navigation. The constructor turns the categories, sections,
 * partners, price ranges and brands into numbered nodes, and a link carries the chosen IDs in N
 * and the search term in Ntt. A search reads both back, picks one offer per prize, filters, and
 * then builds new links by adding IDs for refinements or removing them for crumbs. No selection is
 * stored between calls, so the query string holds the whole state. Most IDs are a base plus a
 * position in a list, so a link keeps its meaning only while those lists keep their order.
 */
import { type Partner, partners, type Prize } from './data/orby/prizes.ts';
import { plain } from './products.ts';

/** ID of the root node that contains all prizes. */
export const PRIZES = 1;
/**
 * Each group counts up from its own base, so the gaps are limits: 20 categories, 20 partners, 20
 * ranges and 30 sections. One more category would get ID 31, which is also the first partner.
 * Brands come last and have no upper limit.
 */
const [FIRST_CATEGORY, FIRST_PARTNER, FIRST_RANGE, FIRST_SECTION, FIRST_BRAND] = [11, 31, 51, 71, 101];
const BRAND = 'product.brand';

/**
 * Both bounds are inclusive and assume whole points: 1000 falls in the first range and 1001 in the
 * second.
 */
const ranges: readonly (readonly [label: string, from: number, to: number])[] = [
  ['Até 1.000 orby', 0, 1000],
  ['De 1.001 a 5.000 orby', 1001, 5000],
  ['De 5.001 a 10.000 orby', 5001, 10_000],
  ['Acima de 10.000 orby', 10_001, Infinity],
];
/**
 * The position in this array gives a partner its ID. The constructor and the search both count on
 * it, so they must share one order.
 */
const codes = Object.keys(partners) as Partner[];

interface Node {
  readonly id: number;
  readonly label: string;
  readonly dimension: 'product.category' | 'sku.orby_seller' | 'orby.pointsPriceRange' | typeof BRAND;
  /** ID of the category that contains a subcategory. */
  readonly parent?: number;
  readonly picture?: string;
  /** `points` is the price shown in the list. */
  readonly fits: (prize: Prize, points: number) => boolean;
}

/**
 * The strict comparison keeps the earlier offer when two cost the same. An empty list of offers
 * gives undefined.
 */
export const cheapest = ({ offers }: Prize) =>
  offers.reduce((best, offer) => (offer.points < best.points ? offer : best), offers[0]!);

/** Returns the first prize for each value, except undefined. */
const distinct = (prizes: readonly Prize[], valueOf: (prize: Prize) => string | undefined) =>
  prizes.filter((prize, at) => {
    const value = valueOf(prize);
    // An empty string is dropped as well, so a prize with a blank value adds no node.
    return value && prizes.findIndex((other) => valueOf(other) === value) === at;
  });

export interface PricedPrize {
  readonly prize: Prize;
  readonly offer: Prize['offers'][number];
}

/** Guided navigation: nodes filter the prizes. Only brands can be combined; else there is one node per dimension. */
export class OrbyCatalogue {
  readonly categories: readonly string[];
  private readonly prizes: readonly Prize[];
  private readonly nodes: readonly Node[];

  constructor(prizes: readonly Prize[]) {
    // Prizes with a shop are removed before any node is made, so they appear neither in results
    // nor as a category or brand.
    this.prizes = prizes.filter(({ shop }) => !shop);
    this.categories = distinct(this.prizes, ({ category }) => category).map(({ category }) => category);
    // Categories must come before their sections: deepest takes the last match, and that has to be
    // the section when both are chosen.
    this.nodes = [
      ...this.categories.map((label, i) => ({
        id: FIRST_CATEGORY + i,
        label,
        dimension: 'product.category' as const,
        fits: ({ category }: Prize) => category === label,
      })),
      ...distinct(this.prizes, ({ section }) => section).map(({ category, section }, i) => ({
        id: FIRST_SECTION + i,
        label: section!,
        dimension: 'product.category' as const,
        parent: FIRST_CATEGORY + this.categories.indexOf(category),
        fits: (prize: Prize) => prize.section === section,
      })),
      ...codes.map((code, i) => ({
        id: FIRST_PARTNER + i,
        label: partners[code],
        dimension: 'sku.orby_seller' as const,
        picture: `{origin}/api/image/produtos/orby/${partners[code].toLowerCase()}.svg`,
        // One offer of the partner is enough here, whatever its price.
        fits: ({ offers }: Prize) => offers.some(({ partner }) => partner === code),
      })),
      ...ranges.map(([label, from, to], i) => ({
        id: FIRST_RANGE + i,
        label,
        dimension: 'orby.pointsPriceRange' as const,
        // Only the price shown counts. A prize shown at 4000 points stays out of the first range
        // even if another offer costs 900.
        fits: (_: Prize, points: number) => points >= from && points <= to,
      })),
      ...distinct(this.prizes, ({ brand }) => brand).map(({ brand }, i) => ({
        id: FIRST_BRAND + i,
        label: brand,
        dimension: BRAND as typeof BRAND,
        fits: (prize: Prize) => prize.brand === brand,
      })),
    ];
  }

  /** Returns the query string for a selection, to append to "search". */
  link(ids: readonly number[], term: string) {
    const wanted = term && `Ntt=${encodeURIComponent(term)}`;
    // An empty selection gives false and an empty term gives an empty string, and the filter below
    // drops both. IDs 1 and 12 with the term "vinho" give "?N=1-12&Ntt=vinho"; nothing at all
    // gives "?".
    const chosen = ids.length > 0 && `N=${ids.join('-')}`;
    return `?${[chosen, wanted].filter(Boolean).join('&')}`;
  }

  /**
   * The root ID goes along because navigations lists categories only when it is chosen. An unknown
   * label gives ID 10, which belongs to no node, so such a link filters nothing.
   */
  linkOfCategory = (label: string) => this.link([PRIZES, FIRST_CATEGORY + this.categories.indexOf(label)], '');

  /** `host` is the code of the calling app. Each prize has the price that its own page shows first. */
  search(query: URLSearchParams, host: string) {
    // Without N the split yields one empty string, which becomes 0 and is dropped; text that is
    // not a number becomes NaN and is dropped too.
    const ids = (query.get('N') ?? '').split('-').map(Number).filter(Boolean);
    const term = query.get('Ntt') ?? query.get('searchExpression') ?? '';
    const chosen = this.nodes.filter(({ id }) => ids.includes(id));
    const words = plain(term).split(/\s+/).filter(Boolean);
    // If several partners are chosen, the first one in the order of codes sets the price.
    const seller = codes.find((_, i) => ids.includes(FIRST_PARTNER + i));
    const offerOf = (prize: Prize) => {
      const ofPartner = (code?: string) => prize.offers.filter(({ partner }) => partner === code);
      // The first list that isn't empty wins: the chosen partner, then the calling app, then all
      // offers. With 900 points at the host and 700 elsewhere, the price is 900 until the other
      // partner is chosen. A prize needs at least one offer.
      const offers = [ofPartner(seller), ofPartner(host), prize.offers].find(({ length }) => length > 0)!;
      return cheapest({ ...prize, offers });
    };
    const ofAnyBrand = this.prizes
      .map((prize) => ({ prize, offer: offerOf(prize) }))
      .filter(({ prize, offer: { points } }) => {
        // Each word may match anywhere in this text, even inside another word, and in any order.
        // Text and term both pass through plain so that they compare alike.
        const text = plain(`${prize.name} ${prize.brand} ${prize.category}`);
        return (
          chosen.every(({ dimension, fits }) => dimension === BRAND || fits(prize, points)) &&
          words.every((word) => text.includes(word))
        );
      });
    // Brands are applied in a second step because they widen each other, while the other nodes
    // must all fit. The list before this step is kept so that further brands can still be offered.
    const brands = chosen.filter(({ dimension }) => dimension === BRAND).map(({ label }) => label);
    const found = brands.length > 0 ? ofAnyBrand.filter(({ prize }) => brands.includes(prize.brand)) : ofAnyBrand;
    return { found, navigations: this.navigations(ids, found, ofAnyBrand, term), crumbs: this.crumbs(ids, term) };
  }

  private navigations(
    ids: readonly number[],
    found: readonly PricedPrize[],
    ofAnyBrand: readonly PricedPrize[],
    term: string,
  ) {
    /** Returns the nodes that still filter the prizes: below the chosen one, if there is one. */
    const open = (dimension: Node['dimension'], prizes = found) => {
      const chosen = dimension === BRAND ? undefined : this.deepest(dimension, ids);
      // With nothing chosen, both sides of the parent test are undefined and top-level nodes pass.
      // With category 12 chosen, only its sections pass. A chosen partner or range is no node's
      // parent, so its dimension offers nothing more.
      return this.nodes.filter(
        (node) =>
          node.dimension === dimension &&
          !ids.includes(node.id) &&
          node.parent === chosen?.id &&
          prizes.some(({ prize, offer }) => node.fits(prize, offer.points)),
      );
    };
    const refine = ({ id, label, picture }: Pick<Node, 'id' | 'label' | 'picture'>) => ({
      label,
      link: this.link([...ids, id], term),
      ...(picture && { partnerImgUrl: picture }),
    });
    // Before the root is chosen, the only refinement here is the root itself, and only if
    // something was found.
    const categories = ids.includes(PRIZES)
      ? open('product.category')
      : found.length > 0
        ? [{ id: PRIZES, label: 'Troque orby' }]
        : [];
    return [
      { dimensionName: 'product.category', displayName: 'Categoria', refinements: categories.map(refine) },
      { dimensionName: 'sku.orby_seller', displayName: 'Parceiro', refinements: open('sku.orby_seller').map(refine) },
      {
        dimensionName: 'orby.pointsPriceRange',
        displayName: 'Preço',
        refinements: open('orby.pointsPriceRange').map(refine),
      },
      {
        dimensionName: BRAND,
        displayName: 'Marca',
        multiSelect: true,
        refinements: open(BRAND, ofAnyBrand).map(refine),
      },
    ].filter(({ refinements }) => refinements.length > 0);
  }

  /** Returns the chosen node of a dimension; the subcategory rather than its category. */
  private deepest = (dimension: Node['dimension'], ids: readonly number[]) =>
    this.nodes.findLast((node) => node.dimension === dimension && ids.includes(node.id));

  private crumbs(ids: readonly number[], term: string) {
    const category = this.deepest('product.category', ids);
    // A chosen section hides the crumb of its category, and removing it removes the category too.
    // With IDs 1, 12 and 73, where 73 lies below 12, there is one crumb and its link keeps only
    // N=1.
    return this.nodes
      .filter(({ id }) => ids.includes(id) && id !== category?.parent)
      .map(({ id, label, parent }) => ({
        label,
        removeActionLink: this.link(
          ids.filter((one) => one !== id && one !== parent),
          term,
        ),
      }));
  }
}
