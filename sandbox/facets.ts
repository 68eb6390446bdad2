/*
 * Narrows a list of products by the filters selected in a query and builds the filter groups shown
 * beside the result, with their counts. choicesOf parses the query, filtered applies the choices,
 * and facetsOf calls filtered again for each group without that group's own choices. It therefore
 * needs the products from before filtering. Groups are either discrete, matched by the ids from
 * valuesOf, or continuous, matched by the number that a function in amounts computes. The ids of
 * each product are cached by object.
 */
import { reais, unitPrice } from './prices.ts';
import { type Category, type Product, slug } from './products.ts';

/** A group of filters of the search vendor. */
interface Facet {
  readonly id: string;
  readonly attribute: string;
  readonly type: 'continuous' | 'discrete';
  readonly values: readonly FacetValue[];
}

interface FacetValue {
  readonly id: string;
  readonly label: string;
  readonly size: number;
  readonly selected: boolean;
  /**
   * The unit and the two bounds are set for ranges only; discrete values leave them out.
   */
  readonly unN?: 'rs' | '%';
  readonly min?: { readonly value: number };
  readonly max?: { readonly value: number };
  /**
   * The shelves of a category. Only the values of "categoria" have them.
   */
  readonly filters?: readonly FacetValue[];
}

/** A selected filter, such as `d:marca:vale-verde`, or `c:preco:10-20:10:20` for a range. */
interface Choice {
  readonly group: string;
  readonly value: string;
  readonly range?: readonly [min: number, max: number];
}

/**
 * Price and discount are both read from the first offer, so a product needs at least one.
 */
export const priceOf = (product: Product) => reais(unitPrice(product.offers[0]!, true));

export function discountOf({ offers: [offer] }: Product) {
  const now = unitPrice(offer!, true);
  // Share of the list price that is saved, in whole percent: a price of 10 that is now 7.5 gives
  // (1 - 0.75) * 100 = 25.
  return Math.round((1 - now / offer!.price) * 100);
}

/**
 * Lower bounds in ascending order. Each one is also the upper bound of the range before it.
 */
const priceSteps = [0, 5, 10, 20, 50, 100, 500, 5000];
/**
 * A discount below 10% falls into no range and is not counted.
 */
const discountSteps = [10, 20, 30, 40, 50];

type Values = Record<string, readonly (readonly [id: string, label: string])[]>;
/**
 * Keyed by the product object, so an entry can be collected together with its product. A product
 * changed in place after its first lookup keeps its old values here.
 */
const known = new WeakMap<Product, Values>();

/** Returns a product's value in each filter group, with its id and label. */
function valuesOf(product: Product): Values {
  const found = known.get(product) ?? findValues(product);
  known.set(product, found);
  return found;
}

function findValues(product: Product): Values {
  const { shelf, brand, offers, details } = product;
  const isWine = shelf.category.name === 'Adega';
  // Each fact becomes a group of its own. facetsOf applies the same slug to names such as "País",
  // so a fact is found only if its name gives the same slug.
  const facts = Object.entries(details.facts ?? {}).map(
    ([name, value]) => [slug(name), [[slug(value), value]]] as const,
  );
  // A product belongs to its category and its shelf at once, so both count it. Their ids come from
  // the path: "/a/b" loses its first slash and becomes "a.b". Facts are spread last and would
  // replace a fixed group with the same id.
  return {
    departamento: [['mercado', 'Mercado'], ...(isWine ? [['adega', 'Adega'] as const] : [])],
    categoria: [shelf.category, shelf].map(({ path, name }) => [path.slice(1).replace('/', '.'), name] as const),
    marca: brand ? [[slug(brand), brand]] : [],
    'vendido-por': offers.map(({ seller }) =>
      seller ? (['outros', 'Parceiros'] as const) : (['loja', 'Nossa loja'] as const),
    ),
    ...Object.fromEntries(facts),
  };
}

const amounts: Readonly<Record<string, (product: Product) => number>> = { preco: priceOf, desconto: discountOf };

/** Reads the selected filters of a query. The first one may be named "filters". */
export const choicesOf = (query: URLSearchParams): Choice[] =>
  [...query.getAll('filters'), ...query.getAll('filter')].filter(Boolean).map((text) => {
    // "c:preco:10-20:10:20" gives the group "preco", the value "10-20" and the range [10, 20].
    // "d:marca:vale-verde" has no bounds and gets no range.
    const [kind, group = '', value = '', min, max] = text.split(':');
    return { group, value, range: kind === 'c' ? [Number(min), Number(max)] : undefined };
  });

function fits(product: Product, { group, value, range }: Choice) {
  const amount = amounts[group]?.(product);
  // Both ends belong to the selected range, so a price of exactly 20 fits 10-20.
  if (amount !== undefined && range) return amount >= range[0] && amount <= range[1];
  // A group that the product lacks never fits, so a choice in an unknown group leaves no products.
  return valuesOf(product)[group]?.some(([id]) => id === value) ?? false;
}

/** Returns the products that match any selected filter of each group. */
export function filtered(products: readonly Product[], choices: readonly Choice[], exceptGroup?: string) {
  const groups = Map.groupBy(choices, ({ group }) => group);
  if (exceptGroup) groups.delete(exceptGroup);
  // Choices are joined by "or" within a group and by "and" between groups. The iterator of
  // values() can be read once only, so each product asks for a new one. Without choices every
  // product passes.
  return products.filter((product) => groups.values().every((any) => any.some((choice) => fits(product, choice))));
}

/** Returns the filters of a result. A group's counts ignore its own selection. */
export function facetsOf(
  products: readonly Product[],
  choices: readonly Choice[],
  categories: readonly Category[],
): Facet[] {
  // Compares ids, so a range is marked as selected only if its value is written exactly like the
  // id built below, such as "10-20".
  const isChosen = (group: string, id: string) => choices.some((one) => one.group === group && one.value === id);

  const discrete = (group: string, attribute: string): Facet => {
    const counts = new Map<string, { label: string; size: number }>();
    for (const [id, label] of filtered(products, choices, group).flatMap((product) => valuesOf(product)[group] ?? [])) {
      counts.set(id, { label, size: (counts.get(id)?.size ?? 0) + 1 });
    }
    const values = Array.from(counts, ([id, value]) => ({ id, ...value, selected: isChosen(group, id) }));
    // The sort is stable: values with equal counts stay in the order in which the products first
    // showed them.
    return { id: group, attribute, type: 'discrete', values: values.toSorted((a, b) => b.size - a.size) };
  };

  const ranges = (group: string, attribute: string, unN: 'rs' | '%', steps: readonly number[], last: number): Facet => {
    const found = filtered(products, choices, group).map(amounts[group]!);
    const values = steps.flatMap((min, i) => {
      // For the prices, the step 10 is followed by 20 and gives "10-20"; the last step, 5000, has
      // no successor and ends at 50000.
      const max = steps[i + 1] ?? last;
      // The upper bound is left out so that an amount on a step is counted once, in the higher
      // range. This is why the discounts end at 101: a discount of 100% still counts.
      const size = found.filter((amount) => amount >= min && amount < max).length;
      const id = `${min}-${max}`;
      return size
        ? [{ id, label: id, size, unN, min: { value: min }, max: { value: max }, selected: isChosen(group, id) }]
        : [];
    });
    return { id: group, attribute, type: 'continuous', values };
  };

  const flat = discrete('categoria', 'Categoria');
  // Rebuilds the flat counts as a tree. Categories and shelves keep the order of the catalogue
  // instead of being sorted by count, and those without a matching product drop out.
  const nested = categories.flatMap((category) => {
    const of = (path: string) => flat.values.find(({ id }) => id === path.slice(1).replace('/', '.'));
    const value = of(category.path);
    return value ? [{ ...value, filters: category.shelves.flatMap(({ path }) => of(path) ?? []) }] : [];
  });

  return [
    discrete('departamento', 'Departamento'),
    { ...flat, values: nested },
    discrete('marca', 'Marca'),
    ranges('preco', 'Preço', 'rs', priceSteps, 50_000),
    ranges('desconto', 'Desconto', '%', discountSteps, 101),
    ...['Tipo', 'País', 'Uva', 'Combina com'].map((name) => discrete(slug(name), name)),
    discrete('vendido-por', 'Vendido por'),
  ].filter(({ values }) => values.length > 0);
}
