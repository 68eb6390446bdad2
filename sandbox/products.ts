import { type Department, departments } from './data/departments.ts';
import { categories } from './data/products/index.ts';
import { inStore } from './data/products/inStore.ts';
import type { CategoryData, Details, Row } from './data/products/row.ts';
import { type SellerId, sellers } from './data/sellers.ts';
import { stores } from './data/stores.ts';
import type { GoodName } from './pictures/goods.ts';
import { cents, type Prices } from './prices.ts';

/** A seller's offer for a product. The brand's own has no `seller`. Tests may change price, promotion and stock. */
export interface Offer extends Prices {
  readonly seller?: (typeof sellers)[SellerId];
  /** Units left. */
  stock: number;
}

export interface Product {
  readonly id: number;
  /** Also the PLU, and the product's id at the search vendor. */
  readonly sku: number;
  readonly ean: string;
  readonly name: string;
  readonly brand: string;
  readonly volume: string;
  readonly picture: GoodName;
  readonly shelf: Shelf;
  readonly details: Details;
  /** Lists show the first one. */
  readonly offers: readonly Offer[];
}

export interface Shelf {
  readonly id: number;
  readonly name: string;
  /** Such as "/mercearia/oleos-e-azeites". */
  readonly path: string;
  readonly about: string;
  readonly category: Category;
  readonly products: Product[];
}

/** A category of a department. Several departments may contain a shelf, each under its own path. */
export interface Category {
  readonly id: number;
  readonly name: string;
  readonly path: string;
  readonly picture: GoodName;
  readonly shelves: Shelf[];
}

/** Removes accents and capitals. */
export const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
export const slug = (text: string) => plain(text).replace(/[^a-z0-9]+/g, '-');

function eanOf(id: number) {
  const digits = `789100${String(id).padStart(6, '0')}`;
  const sum = Array.from(digits).reduce((total, digit, i) => total + Number(digit) * (i % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

function offersOf(price: number, details: Details): Offer[] {
  const { promotion, wholesale = {}, subscriber, cardPrice, stock = 480 } = details;
  const own: Offer = {
    price: cents(price),
    promotion,
    wholesale: Object.entries(wholesale).map(([quantity, each]) => ({
      quantity: Number(quantity),
      price: cents(each),
    })),
    subscriber: subscriber && cents(subscriber),
    hasCardPrice: cardPrice,
    stock,
  };
  const others = Object.entries(details.sellers ?? {}).map(([id, asked]): Offer => ({
    seller: sellers[id as SellerId],
    price: cents(asked),
    wholesale: [],
    // The card's discount applies to all sellers.
    hasCardPrice: cardPrice,
    stock,
  }));
  return details.own === false ? others : [own, ...others];
}

function productOf(id: number, row: Row, shelf: Shelf, common?: Details): Product {
  const [name, brand, volume, price, picture] = row;
  const details = { ...common, ...row[5], facts: { ...common?.facts, ...row[5]?.facts } };
  return {
    id,
    sku: 1_000_000 + id * 37,
    ean: eanOf(id),
    name: `${name} ${brand}`.trim(),
    brand,
    volume,
    picture,
    shelf,
    details,
    offers: offersOf(price, details),
  };
}

function categoriesOf(data: readonly CategoryData[]): Category[] {
  return data.map(({ id, name, picture, shelves }) => {
    const category: Category = { id, name, picture, path: `/${slug(name)}`, shelves: [] };
    Object.entries(shelves).forEach(([shelfName, { about, details, products }], i) => {
      const path = `${category.path}/${slug(shelfName)}`;
      const shelf: Shelf = { id: id * 100 + i + 1, name: shelfName, path, about, category, products: [] };
      shelf.products.push(...Object.entries(products).map(([key, row]) => productOf(Number(key), row, shelf, details)));
      category.shelves.push(shelf);
    });
    return category;
  });
}

/** All products with their sellers, prices and stock. */
export class Products {
  readonly departments: Readonly<Record<Department, readonly Category[]>>;
  readonly all: readonly Product[];
  /** Products sold in stores only: the coffee counter's menu, and bags. */
  readonly inStore: readonly Shelf[];
  readonly #byId: ReadonlyMap<number, Product>;
  readonly #bySku: ReadonlyMap<number, Product>;
  readonly #byEan: ReadonlyMap<string, Product>;

  constructor() {
    const ecom = categoriesOf(categories.filter(({ only }) => !only));
    const others = categoriesOf(categories.filter(({ only }) => only));
    const shelves = [...ecom, ...others].flatMap((category) => category.shelves);
    this.all = shelves.flatMap((shelf) => shelf.products);
    this.inStore = categoriesOf([inStore]).flatMap((category) => category.shelves);
    const known = [...this.all, ...this.inStore.flatMap((shelf) => shelf.products)];
    this.#byId = new Map(known.map((product) => [product.id, product]));
    this.#bySku = new Map(known.map((product) => [product.sku, product]));
    this.#byEan = new Map(known.map((product) => [product.ean, product]));

    const smaller = (department: Exclude<Department, 'ecom'>) =>
      departments[department].map(({ shelves: names, ...rest }) => {
        const category: Category = { ...rest, path: `/${slug(rest.name)}`, shelves: [] };
        for (const name of names) {
          const shelf = shelves.find((one) => one.name === name);
          if (!shelf) throw new Error(`no shelf "${name}"`);
          category.shelves.push({ ...shelf, category, path: `${category.path}/${slug(name)}` });
        }
        return category;
      });
    this.departments = {
      ecom,
      adega: smaller('adega'),
      samehour: smaller('samehour'),
      cozivo: smaller('cozivo'),
    };
  }

  byId(id: unknown) {
    return this.#byId.get(Number(id));
  }

  bySku(sku: unknown) {
    return this.#bySku.get(Number(sku));
  }

  byEan(ean: unknown) {
    return this.#byEan.get(String(ean));
  }

  /** Whether a department has the product. */
  isSoldBy(department: string | undefined, id: number) {
    const categories = this.departments[department as Department] ?? [];
    return categories.some(({ shelves }) =>
      shelves.some((shelf) => shelf.products.some((product) => product.id === id)),
    );
  }

  /** Returns the products of a category or shelf of any department, by its name, also as links write it: "roses". */
  named(name: string): readonly Product[] {
    const categories = Object.values(this.departments).flat();
    const isNamed = (one: { readonly name: string }) => slug(one.name) === slug(name);
    const category = categories.find(isNamed);
    const shelves =
      category?.shelves ??
      categories
        .flatMap((one) => one.shelves)
        .filter(isNamed)
        .slice(0, 1);
    return shelves.flatMap((shelf) => shelf.products);
  }

  /** Returns a seller's offer. Without a seller it returns the brand's own, or the first one. */
  offer(product: Product, sellerId?: unknown) {
    return (
      product.offers.find(({ seller }) => seller?.id === (sellerId || undefined)) ??
      (sellerId ? undefined : product.offers[0])
    );
  }

  /** Whether a store sells the product at all, even if it is out of stock. */
  isSoldIn(product: Product, storeId: unknown) {
    const store = stores.find(({ id }) => id === Number(storeId));
    return !product.details.largeStoresOnly || store?.type !== 'Bairro';
  }
}
