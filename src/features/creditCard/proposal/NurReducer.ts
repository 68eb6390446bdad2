/*
 * Holds the option lists for the proposal's fields, the progress of the address lookup and whether
 * the banners are hidden. The six lists share one path, chosen by the action's name; the remaining
 * actions go through the switch.
 */
import type { SelectItemModel } from '@/core/models/SelectItemModel';

import {
  FETCH_ADDRESS,
  FETCH_ADDRESS_FAILURE,
  FETCH_ADDRESS_SUCCESS,
  FETCH_DOMAIN_MARITAL,
  FETCH_DOMAIN_NATIONALITIES,
  FETCH_DOMAIN_NATURE_OCCUPATION,
  FETCH_DOMAIN_OCCUPATION,
  FETCH_DOMAIN_STATES,
  FETCH_DUE_DAYS,
  type NurAction,
  UPDATE_HIDE_BANNERS,
} from './actions';

/** Options of a field in the proposal. */
export type NurList = 'nationalities' | 'states' | 'marital' | 'dueDays' | 'occupationNature' | 'occupation';

export interface NurState extends Readonly<Record<NurList, readonly SelectItemModel[]>> {
  /** Lists whose latest request has failed. */
  readonly failedLists: Readonly<Partial<Record<NurList, boolean>>>;
  /** Covers all requests. */
  readonly isLoading: boolean;
  /** Whether the address of a postal code is being looked up. */
  readonly isFindingAddress: boolean;
  /** Whether the signed-in customer has closed the card's banners. */
  readonly hideBanners: boolean;
}

declare module '@/core/state' {
  interface RootState {
    nur: NurState;
  }
}

const initial: NurState = {
  nationalities: [],
  states: [],
  marital: [],
  dueDays: [],
  occupationNature: [],
  occupation: [],
  failedLists: {},
  isLoading: false,
  isFindingAddress: false,
  hideBanners: false,
};

/**
 * Maps the request's action type, without a suffix, to its list. The success payload must use the
 * same list name as its key, since it is spread into the state.
 */
const lists: Readonly<Record<string, NurList | undefined>> = {
  [FETCH_DOMAIN_NATIONALITIES]: 'nationalities',
  [FETCH_DOMAIN_STATES]: 'states',
  [FETCH_DOMAIN_MARITAL]: 'marital',
  [FETCH_DOMAIN_NATURE_OCCUPATION]: 'occupationNature',
  [FETCH_DOMAIN_OCCUPATION]: 'occupation',
  [FETCH_DUE_DAYS]: 'dueDays',
};

export function NurReducer(state = initial, action: NurAction): NurState {
  // 'NUR.FETCH_DUE_DAYS_FAILURE' splits into 'NUR.FETCH_DUE_DAYS' and 'FAILURE'. For the request
  // itself, end is undefined.
  const [, request = '', end] = /^(.*?)(?:_(SUCCESS|FAILURE))?$/.exec(action.type)!;
  const list = lists[request];
  if (list) {
    // A new request clears the list's failure as well as a success does.
    const failedLists = { ...state.failedLists, [list]: end === 'FAILURE' };
    // Limited to successes because the request for due days has a payload too, whose variant and
    // creditBrand don't belong in the state.
    if (end === 'SUCCESS' && 'payload' in action) return { ...state, ...action.payload, failedLists, isLoading: false };
    // The days depend on the card.
    const former = request === FETCH_DUE_DAYS && !end ? { dueDays: initial.dueDays } : {};
    // Reached by requests and failures. A failure keeps the options loaded earlier.
    return { ...state, ...former, failedLists, isLoading: !end };
  }
  switch (action.type) {
    case FETCH_ADDRESS:
      return { ...state, isLoading: true, isFindingAddress: true };
    case FETCH_ADDRESS_SUCCESS:
    case FETCH_ADDRESS_FAILURE:
      return { ...state, isLoading: false, isFindingAddress: false };
    case UPDATE_HIDE_BANNERS:
      return { ...state, hideBanners: action.payload.hideBanners, isLoading: false };
    default:
      return state;
  }
}
