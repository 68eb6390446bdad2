import type { GoodName } from '../../pictures/goods.ts';
import type { Department } from '../departments.ts';
import type { SellerId } from '../sellers.ts';

/** A promotion. `personal` marks a member's own discount, with the days until it ends. */
export type Promotion =
  /** On each unit, or on each second, third… unit only. */
  | { readonly percent: number; readonly onUnit?: number; readonly personal?: number }
  /** In reais, on each unit. */
  | { readonly off: number; readonly personal?: number }
  | { readonly take: number; readonly pay: number; readonly personal?: number };

/** Amounts are in reais. */
export interface Details {
  readonly promotion?: Promotion;
  /** Unit price by minimum quantity. */
  readonly wholesale?: Readonly<Record<number, number>>;
  /** Price for members of the wine club. */
  readonly subscriber?: number;
  /** Whether the brand's credit card gives a discount. */
  readonly cardPrice?: boolean;
  /** Units in stock; plenty when undefined. */
  readonly stock?: number;
  /** Maximum of units per purchase. */
  readonly limit?: number;
  /** Prices of other sellers. The brand sells the product too, unless `own` is false. */
  readonly sellers?: Readonly<Partial<Record<SellerId, number>>>;
  readonly own?: false;
  /** Electronics are delivered separately, by the store or by the distribution centre, which has no pick-up. */
  readonly deliveryGroup?: 'NAL' | 'CD_NAL';
  /** Not sold by neighbourhood stores, being too large or too rare. */
  readonly largeStoresOnly?: true;
  /** Whether its maker pays for a place as an advertiser in lists. */
  readonly sponsored?: true;
  readonly alcoholic?: boolean;
  /** Number of the safety certificate. */
  readonly inmetro?: string;
  readonly about?: string;
  /** Values for the wine store's filters, such as `{ País: 'Chile' }`. */
  readonly facts?: Readonly<Record<string, string>>;
  /** Further pictures, after the main one. */
  readonly views?: readonly GoodName[];
  /** Properties on the product page, by name. */
  readonly traits?: Readonly<Record<string, string>>;
  readonly specialist?: Specialist;
  readonly video?: true;
  /** Ingredients of a dish. */
  readonly contains?: readonly string[];
  /** Pet food: guaranteed levels as amount and share, and additives per kilogram. */
  readonly guaranteed?: Readonly<Record<string, readonly [quantity: string, percent: string]>>;
  readonly enriched?: Readonly<Record<string, string>>;
}

export interface Specialist {
  readonly comment: string;
  readonly name: string;
  readonly title: string;
}

/** The price is in reais; the brand may be empty. */
export type Row = readonly [
  name: string,
  brand: string,
  volume: string,
  price: number,
  picture: GoodName,
  details?: Details,
];

interface ShelfData {
  /** Description of products that have none of their own. */
  readonly about: string;
  /** Defaults for all products on the shelf. */
  readonly details?: Details;
  /** By product id. An id is never reused. */
  readonly products: Readonly<Record<number, Row>>;
}

export interface CategoryData {
  readonly id: number;
  readonly name: string;
  readonly picture: GoodName;
  /** The only department with this category; the main shop when undefined. */
  readonly only?: Exclude<Department, 'ecom'>;
  readonly shelves: Readonly<Record<string, ShelfData>>;
}
