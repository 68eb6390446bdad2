/*
 * Describes the filter bar as data and answers questions about its entries: whether one is
 * selected or hidden, and how it is labelled and read out. The components go through `FILTERS` and
 * pass an entry back to these functions with the store's selection or the summary. The functions
 * keep no state, so the same input leads to the same choice of text. A new filter or option is
 * mostly a new entry here, as long as its type has an action.
 */
import { ZOVGuidedPurchaseFilterTypeEnum as Type } from '@/core/enums/ZOVGuidedPurchaseFilterTypeEnum';
import { ZOVGuidedPurchaseFilterValuesEnum as Choice } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { getText, type TextKey } from '@/core/getText';

import { setFilter, setSort } from '../actions';
import type { OffersSummary } from '../categoryPromotions';
import type { GuidedPurchaseState } from '../GuidedPurchaseCommonReducer';

/**
 * Shared by filters and their options, so that the label functions take both.
 */
interface Labelled {
  /**
   * A key and not the text itself, so `getText` looks it up each time a label is drawn.
   */
  readonly label: TextKey;
  /** May contain the placeholder `count`. */
  readonly accessibilityLabel: TextKey;
  /** Number in the summary that is appended to the label. */
  readonly countProperty?: keyof OffersSummary;
}

/**
 * A row in the list of a `MultipleFilter`.
 */
interface FilterOption extends Labelled {
  /**
   * Goes into the store when picked. All filters of one type share one field there, so a value
   * used twice would mark two places as selected.
   */
  readonly value: Choice;
}

/**
 * A button that selects its own id when pressed.
 */
export interface SingleFilter extends Labelled {
  readonly id: Choice;
  /**
   * Decides which action is dispatched and which field of the state is compared.
   */
  readonly type: Type;
  /**
   * Needs a `countProperty` to have an effect, since an unknown number doesn't hide the filter.
   */
  readonly shouldHideWithoutPromotions?: boolean;
}

/**
 * A button that opens a list; the values of its options are dispatched, not its own id.
 */
export interface MultipleFilter extends Labelled {
  /**
   * Serves as the key in the bar and for the special cases of `MultipleOptionFilter`.
   */
  readonly id: Choice;
  readonly type: Type;
  /**
   * `Filters` checks whether this key exists, not its value, so a plain filter must not have it at
   * all.
   */
  readonly isMultiple: true;
  /** Selected automatically when the list opens without a selected option. */
  readonly defaultOption?: Choice;
  /**
   * Read out for the close button, which is drawn only while a screen reader is active.
   */
  readonly closeAccessibilityLabel: TextKey;
  /**
   * Shown from top to bottom in this order. The values also serve as React keys, so they must
   * differ within a list.
   */
  readonly options: readonly FilterOption[];
}

/**
 * Filters and sort orders go to separate fields of the state, so choosing one keeps the other. A
 * further type needs an entry here before a filter can use it.
 */
export const ON_SELECT_ACTIONS = { [Type.FILTER]: setFilter, [Type.SORT]: setSort };

/**
 * Taken off the computed distance between the list and the right edge of the window.
 */
export const FILTER_SCREEN_PADDING = 25;
/**
 * Used for the width of the list and for the limit of its position, so both change together.
 */
export const FILTER_MODAL_WIDTH = 200;

/** In the order of the bar. */
export const FILTERS: readonly (SingleFilter | MultipleFilter)[] = [
  {
    id: Choice.ALL,
    type: Type.FILTER,
    label: 'guided-purchase-fidelity:filter:all',
    accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:all',
    countProperty: 'totalCount',
  },
  {
    id: Choice.MY_DISCOUNT,
    type: Type.FILTER,
    label: 'guided-purchase-fidelity:filter:my-discount',
    accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:my-discount',
    closeAccessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:my-discount:close',
    countProperty: 'mdCount',
    isMultiple: true,
    defaultOption: Choice.ALL_DISCOUNT,
    options: [
      {
        value: Choice.ALL_DISCOUNT,
        label: 'guided-purchase-fidelity:filter:all',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:my-discount-all',
        countProperty: 'mdCount',
      },
      {
        value: Choice.ACTIVE,
        label: 'guided-purchase-fidelity:filter:my-discount:active',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:my-discount:active',
        countProperty: 'mdActivatedCount',
      },
      {
        value: Choice.NOT_ACTIVE,
        label: 'guided-purchase-fidelity:filter:my-discount:not-active',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:my-discount:not-active',
        countProperty: 'mdNotActivatedCount',
      },
    ],
  },
  {
    id: Choice.OFFER,
    type: Type.FILTER,
    label: 'guided-purchase-fidelity:filter:store-offers',
    accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:store-offers',
    countProperty: 'storeCount',
    shouldHideWithoutPromotions: true,
  },
  {
    id: Choice.TYPES,
    type: Type.FILTER,
    label: 'guided-purchase-fidelity:filter:offers',
    accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:offers',
    closeAccessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:offers:close',
    isMultiple: true,
    defaultOption: Choice.ALL_TYPES,
    options: [
      {
        value: Choice.ALL_TYPES,
        label: 'guided-purchase-fidelity:filter:all',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:offers-all',
      },
      {
        value: Choice.KILLER,
        label: 'guided-purchase-fidelity:filter:offers:killer',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:offers:killer',
      },
      {
        value: Choice.YOU_BUY,
        label: 'guided-purchase-fidelity:filter:offers:you-buy',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:offers:you-buy',
      },
      {
        value: Choice.YOU_MAY_LIKE,
        label: 'guided-purchase-fidelity:filter:offers:you-like',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:offers:you-like',
      },
    ],
  },
  {
    id: Choice.ORDER_BY,
    type: Type.SORT,
    label: 'guided-purchase-fidelity:filter:order-by',
    accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by',
    closeAccessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by:close',
    isMultiple: true,
    options: [
      {
        value: Choice.MOST_RELEVANT,
        label: 'guided-purchase-fidelity:filter:order-by:most-relevant',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by:most-relevant',
      },
      {
        value: Choice.ALPHABETICAL,
        label: 'guided-purchase-fidelity:filter:order-by:alphabetical',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by:alphabetical',
      },
      {
        value: Choice.LOWEST_PRICES,
        label: 'guided-purchase-fidelity:filter:order-by:lowest-prices',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by:lowest-prices',
      },
      {
        value: Choice.HIGHER_PRICES,
        label: 'guided-purchase-fidelity:filter:order-by:higher-prices',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by:higher-prices',
      },
      {
        value: Choice.SHELF_LIFE,
        label: 'guided-purchase-fidelity:filter:order-by:shelf-life',
        accessibilityLabel: 'guided-purchase-fidelity:filter:accessibility:order-by:shelf-life',
      },
    ],
  },
];

/**
 * For the type `SORT` the value is compared with the sort order, for others with the filter. With
 * `discount-2` and `order_by-1` in the store, one option of each kind is selected at the same
 * time.
 */
export const isFilterSelected = (
  value: Choice,
  type: Type,
  { selectedFilter, selectedSort }: Pick<GuidedPurchaseState, 'selectedFilter' | 'selectedSort'>,
) => value === (type === Type.SORT ? selectedSort : selectedFilter);

/**
 * Undefined means that the entry has no number or that the summary isn't known yet. A count of 0
 * is returned as it is, so callers must not test the result for truthiness.
 */
const countOf = ({ countProperty }: Labelled, summary: OffersSummary | null) =>
  countProperty && summary ? summary[countProperty] : undefined;

/** "Todas (100)", or "Todas" while the number is unknown. */
export function labelOf(item: Labelled, summary: OffersSummary | null) {
  // Compared with undefined so that a known count of 0 still shows as "(0)".
  const count = countOf(item, summary);
  return count === undefined ? getText(item.label) : `${getText(item.label)} (${count})`;
}

/**
 * Here the number goes into the text's placeholder instead of being appended. The count is passed
 * as undefined while it is unknown.
 */
export const spokenLabelOf = (item: Labelled, summary: OffersSummary | null) =>
  getText(item.accessibilityLabel, { count: countOf(item, summary) });

/**
 * Hides a flagged filter only when its count is known to be 0. With `storeCount` 0 the store
 * offers disappear, while with a null summary the count is undefined and the button stays.
 */
export const isHidden = (filter: SingleFilter | MultipleFilter, summary: OffersSummary | null) =>
  'shouldHideWithoutPromotions' in filter && !!filter.shouldHideWithoutPromotions && countOf(filter, summary) === 0;
