/*
 * Defines the sort orders that lists offer, each pairing a text key with the back-end's value. The
 * search service and the e-commerce back-end expect different values, so their orders can't be
 * exchanged.
 */
import { type SortBy, ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import type { TextKey } from '@/core/getText';

/**
 * `Value` narrows the accepted values, as `searchOrders` does with `SortBy`.
 */
export interface SortOrder<Value extends string = string> {
  readonly title: TextKey;
  /** Value that the back-end expects. */
  readonly value: Value;
}

const { RELEVANCE, ASC_PRICE, DESC_PRICE, DESC_SOLD } = ZOVSearchEnum.SORT_BY;

/** Sort orders of the search service. */
export const searchOrders: readonly SortOrder<SortBy>[] = [
  { title: 'filter:text:sort:relevance', value: RELEVANCE },
  { title: 'filter:text:sort:price-2', value: ASC_PRICE },
  { title: 'filter:text:sort:price-1', value: DESC_PRICE },
  { title: 'filter:text:sort:desc-sold', value: DESC_SOLD },
];

/**
 * In the text keys, `price-1` is the descending order and `price-2` the ascending one.
 */
const priciest: SortOrder = { title: 'filter:text:sort:price-1', value: 'priceDesc' };
const cheapest: SortOrder = { title: 'filter:text:sort:price-2', value: 'priceAsc' };
/**
 * Both shops include these; they differ in which price order comes first and in the promotion
 * order.
 */
const byName: readonly SortOrder[] = [
  { title: 'filter:text:sort:az', value: 'sort_name asc' },
  { title: 'filter:text:sort:za', value: 'sort_name desc' },
];

/** Sort orders of categories and other lists of the e-commerce back-end. */
export const listOrders = {
  grocery: [priciest, cheapest, ...byName, { title: 'filter:text:sort:promotion', value: 'offer' }],
  departments: [cheapest, priciest, ...byName],
} satisfies Record<string, readonly SortOrder[]>;
