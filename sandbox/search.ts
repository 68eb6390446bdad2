import { discountOf, priceOf } from './facets.ts';
import { plain, type Product } from './products.ts';

/**
 * Normalises a word for comparisons. Plurals lose their "s": "Maçãs" equals "maca", but "Limões" doesn't equal "limao".
 */
const stem = (word: string) => plain(word).replace(/(.{3})s$/, '$1');
const wordsOf = (text: string) => text.split(/[^\p{L}\p{N}]+/u).filter(Boolean);
/** Words that are ignored in a search. */
const small = new Set(['a', 'e', 'o', 'ao', 'com', 'da', 'de', 'do', 'em', 'para', 'sem']);

/** Whether two words differ by one inserted, missing, changed or swapped letter. */
function differsByOneLetter(a: string, b: string) {
  if (Math.abs(a.length - b.length) > 1 || a === b) return false;
  let start = 0;
  while (start < a.length && a[start] === b[start]) start += 1;
  const rest = (text: string, from: number) => text.slice(start + from);
  return (
    rest(a, 1) === rest(b, 1) ||
    rest(a, 1) === rest(b, 0) ||
    rest(a, 0) === rest(b, 1) ||
    (a[start] === b[start + 1] && a[start + 1] === b[start] && rest(a, 2) === rest(b, 2))
  );
}

export interface SearchResult {
  readonly products: readonly Product[];
  /** The word that replaced a misspelt one. */
  readonly corrected?: string;
}

/** Ranks a product for a word: highest in the name, above all at its beginning. */
function rank({ name, shelf, brand }: Product, word: string) {
  const place = wordsOf(name).findIndex((one) => stem(one).startsWith(word));
  if (place >= 0) return 10 - Math.min(place, 5);
  return [shelf.name, shelf.category.name, brand].some((text) =>
    wordsOf(text).some((one) => stem(one).startsWith(word)),
  )
    ? 1
    : 0;
}

function matches(products: readonly Product[], words: readonly string[]) {
  const ranked = products.flatMap((product) => {
    const ranks = words.map((word) => rank(product, word));
    return ranks.every(Boolean) ? [{ product, rank: ranks.reduce((sum, one) => sum + one, 0) }] : [];
  });
  return ranked.toSorted((a, b) => b.rank - a.rank).map(({ product }) => product);
}

/** Finds products that contain all words, ignoring accents and one wrong letter per word. */
export function search(products: readonly Product[], terms: string): SearchResult {
  const words = wordsOf(terms).filter((word) => !small.has(word.toLowerCase()));
  if (words.length === 0) return { products: [] };
  const found = matches(products, words.map(stem));
  if (found.length > 0) return { products: found };

  const known = new Set(
    products
      .flatMap(({ name, shelf }) => wordsOf(`${name} ${shelf.name} ${shelf.category.name}`))
      .map((word) => word.toLowerCase()),
  );
  const corrected = words.map((word) => {
    const isKnown = Array.from(known).some((one) => stem(one).startsWith(stem(word)));
    return isKnown ? word : (Array.from(known).find((one) => differsByOneLetter(stem(one), stem(word))) ?? word);
  });
  const better = matches(products, corrected.map(stem));
  return better.length > 0 ? { products: better, corrected: corrected.join(' ') } : { products: [] };
}

/** Returns completions of the entered letters, shortest first. */
export function completions(products: readonly Product[], prefix: string) {
  const typed = plain(prefix).trim();
  const phrases = new Set(products.flatMap(({ name, brand, shelf }) => [shelf.name, name.replace(brand, '').trim()]));
  return Array.from(phrases)
    .filter((phrase) => wordsOf(phrase).some((_, i, words) => plain(words.slice(i).join(' ')).startsWith(typed)))
    .toSorted(
      (a, b) => Number(!plain(a).startsWith(typed)) - Number(!plain(b).startsWith(typed)) || a.length - b.length,
    )
    .map((phrase) => phrase.toLowerCase());
}

/** Number of units sold: invented, but always the same for a product. */
export const soldUnits = ({ id }: Product) => (id * 7919) % 997;

type Order = (a: Product, b: Product) => number;
const byName: Order = (a, b) => a.name.localeCompare(b.name, 'pt-BR');

const cheapestFirst: Order = (a, b) => priceOf(a) - priceOf(b);
const priciestFirst: Order = (a, b) => priceOf(b) - priceOf(a);

type Orders = Readonly<Record<string, Order>>;

/** Sort orders of the search vendor. Relevance is the default. */
export const searchOrders: Orders = {
  relevance: () => 0,
  ascPrice: cheapestFirst,
  descPrice: priciestFirst,
  descSold: (a, b) => soldUnits(b) - soldUnits(a),
};

/** Sort orders of the e-commerce back-end's lists. */
export const listOrders: Orders = {
  priceAsc: cheapestFirst,
  priceDesc: priciestFirst,
  'sort_name asc': byName,
  'sort_name desc': (a, b) => byName(b, a),
  offer: (a, b) => discountOf(b) - discountOf(a),
};

/** Sorts products; undefined for an unknown order. */
export const sorted = (products: readonly Product[], orders: Orders, by: string | null) => {
  if (!by) return products;
  const order = Object.hasOwn(orders, by) && orders[by];
  return order ? products.toSorted(order) : undefined;
};
