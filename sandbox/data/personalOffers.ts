/** Discount of an offer, with the codes of the offers' back-end. */
export type Discount =
  | { readonly code: 'DT01'; readonly percent: number }
  | { readonly code: 'DT02'; readonly percent: number }
  | { readonly code: 'DT03'; readonly percent: number }
  | { readonly code: 'DT04'; readonly take: number; readonly pay: number }
  /** On the second, third… unit only. */
  | { readonly code: 'DT05'; readonly percent: number; readonly unit: number }
  /** On each unit, when exactly `unit` units are bought, or at least that many. */
  | { readonly code: 'DT08' | 'DT10' | 'DT11'; readonly percent: number; readonly unit: number };

export interface Deal {
  readonly discount: Discount;
  /** Chosen for the customer, who must activate it before the purchase. */
  readonly isPersonal?: true;
  readonly kind?: 'KILLER' | 'BUYS' | 'LIKES' | 'SPECIAL' | 'WHOLESALE';
  /** From the leaflet, for members of the programme. */
  readonly isLeaflet?: true;
  /** Only with the brand's card. */
  readonly isForCard?: true;
  /** More than one product. */
  readonly covers?: 'shelf' | 'shop';
  readonly tag?: 'GOLDEN_CARD' | 'BLACK_FRIDAY';
  readonly limit?: number;
}

/** Offered to every customer. Its products fill several pages. */
export const welcome: Deal = {
  discount: { code: 'DT02', percent: 10 },
  isPersonal: true,
  kind: 'SPECIAL',
  covers: 'shop',
  limit: 20,
};

/** Offers that are assigned to the products of each category in turn. */
export const deals: readonly Deal[] = [
  { discount: { code: 'DT02', percent: 25 }, isPersonal: true, kind: 'BUYS', limit: 5 },
  { discount: { code: 'DT02', percent: 15 }, isLeaflet: true },
  { discount: { code: 'DT03', percent: 20 }, isPersonal: true, kind: 'LIKES', limit: 3 },
  { discount: { code: 'DT04', take: 3, pay: 2 }, isPersonal: true, kind: 'BUYS', limit: 6 },
  { discount: { code: 'DT05', percent: 50, unit: 2 }, isPersonal: true, kind: 'KILLER', limit: 4 },
  { discount: { code: 'DT02', percent: 30 }, isPersonal: true, kind: 'SPECIAL', limit: 2 },
  { discount: { code: 'DT01', percent: 10 } },
  { discount: { code: 'DT02', percent: 20 }, isPersonal: true, kind: 'LIKES', covers: 'shelf', limit: 10 },
  { discount: { code: 'DT08', percent: 30, unit: 4 }, isPersonal: true, kind: 'LIKES', limit: 8 },
  { discount: { code: 'DT02', percent: 12 }, kind: 'WHOLESALE' },
  { discount: { code: 'DT10', percent: 18, unit: 6 }, isPersonal: true, kind: 'BUYS', limit: 12 },
  { discount: { code: 'DT02', percent: 20 }, isForCard: true },
  { discount: { code: 'DT11', percent: 35, unit: 3 }, isPersonal: true, kind: 'BUYS', limit: 9 },
  { discount: { code: 'DT02', percent: 40 }, isPersonal: true, kind: 'KILLER', tag: 'GOLDEN_CARD', limit: 1 },
  { discount: { code: 'DT04', take: 4, pay: 3 }, isLeaflet: true },
  { discount: { code: 'DT03', percent: 25 }, isPersonal: true, kind: 'SPECIAL', isForCard: true, limit: 2 },
  { discount: { code: 'DT02', percent: 35 }, isPersonal: true, kind: 'LIKES', tag: 'BLACK_FRIDAY', limit: 2 },
];

/** Days until the offers end, assigned in turn. Some end today or ended yesterday. */
export const daysLeft: readonly number[] = [6, 13, 3, 20, 9, 1, 30, 0, 16, 8, 5, 24, 2, 11, 7, 18, -1, 14, 4];
