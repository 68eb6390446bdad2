import type { GoodName } from '../../pictures/goods.ts';
import type { Department } from '../departments.ts';
import type { SellerId } from '../sellers.ts';

/** What takes something off a price. `personal` is a member's own discount, with the days until it ends. */
export type Promotion =
  /** Off each unit, or off each second, third… one. */
  | { readonly percent: number; readonly onUnit?: number; readonly personal?: number }
  /** An amount in reais off each unit. */
  | { readonly off: number; readonly personal?: number }
  | { readonly take: number; readonly pay: number; readonly personal?: number };

/** Amounts are in reais, as in a leaflet. */
export interface Details {
  readonly promotion?: Promotion;
  /** From the units bought to the price of each. */
  readonly wholesale?: Readonly<Record<number, number>>;
  /** The price for members of the wine club. */
  readonly subscriber?: number;
  /** Costs less with the brand's credit card. */
  readonly cardPrice?: boolean;
  /** Units in stock; plenty when absent. */
  readonly stock?: number;
  /** Most units in one purchase. */
  readonly limit?: number;
  /** Other sellers' prices. Unless `own` is false, the brand sells it too. */
  readonly sellers?: Readonly<Partial<Record<SellerId, number>>>;
  readonly own?: false;
  /** Electronics travel apart: from the store, or from the distribution centre, which hands nothing over for pick-up. */
  readonly deliveryGroup?: 'NAL' | 'CD_NAL';
  /** Too large or too rare for the neighbourhood's stores. */
  readonly largeStoresOnly?: true;
  /** Its maker pays to be named as an advertiser on lists. */
  readonly sponsored?: true;
  readonly alcoholic?: boolean;
  /** The code of the safety certificate. */
  readonly inmetro?: string;
  readonly about?: string;
  /** What the filters of the wine store go by, such as `{ País: 'Chile' }`. */
  readonly facts?: Readonly<Record<string, string>>;
  /** Further views, after the picture itself. */
  readonly views?: readonly GoodName[];
  /** What the product page lists, from name to value. */
  readonly traits?: Readonly<Record<string, string>>;
  readonly specialist?: Specialist;
  readonly video?: true;
  /** What a dish comes with. */
  readonly contains?: readonly string[];
  /** Of pet food: what is guaranteed, as an amount and a share, and what each kilogram is enriched with. */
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
  /** What the product page says of each product that has no text of its own. */
  readonly about: string;
  /** For every product on the shelf; its own details win. */
  readonly details?: Details;
  /** By product id: an id stays with its product for good. */
  readonly products: Readonly<Record<number, Row>>;
}

export interface CategoryData {
  readonly id: number;
  readonly name: string;
  readonly picture: GoodName;
  /** The one department that has it; the main shop when absent. */
  readonly only?: Exclude<Department, 'ecom'>;
  readonly shelves: Readonly<Record<string, ShelfData>>;
}
