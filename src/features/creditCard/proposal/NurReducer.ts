import type { SelectItemModel } from '@/models/SelectItemModel';

import {
  FETCH_DOMAIN_NATIONALITIES,
  FETCH_DOMAIN_NATIONALITIES_SUCCESS,
  FETCH_DOMAIN_NATIONALITIES_FAILURE,
  FETCH_DOMAIN_STATES,
  FETCH_DOMAIN_STATES_SUCCESS,
  FETCH_DOMAIN_STATES_FAILURE,
  FETCH_DOMAIN_MARITAL,
  FETCH_DOMAIN_MARITAL_SUCCESS,
  FETCH_DOMAIN_MARITAL_FAILURE,
  FETCH_DOMAIN_NATURE_OCCUPATION,
  FETCH_DOMAIN_NATURE_OCCUPATION_SUCCESS,
  FETCH_DOMAIN_NATURE_OCCUPATION_FAILURE,
  FETCH_DOMAIN_OCCUPATION,
  FETCH_DOMAIN_OCCUPATION_SUCCESS,
  FETCH_DOMAIN_OCCUPATION_FAILURE,
  FETCH_DUE_DAYS,
  FETCH_DUE_DAYS_SUCCESS,
  FETCH_DUE_DAYS_FAILURE,
  FETCH_ADDRESS,
  FETCH_ADDRESS_SUCCESS,
  FETCH_ADDRESS_FAILURE,
  UPDATE_HIDE_BANNERS,
  type NurAction,
} from './actions';

type Items = readonly SelectItemModel[];

export interface NurState {
  /** What the proposal's fields let the customer choose from. */
  readonly nationalities: Items;
  readonly states: Items;
  readonly marital: Items;
  readonly dueDays: Items;
  readonly occupationNature: Items;
  readonly occupation: Items;
  /** One flag for all requests. */
  readonly isLoading: boolean;
  /** The signed-in customer has closed the card's banners. */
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
  isLoading: false,
  hideBanners: false,
};

export function NurReducer(state = initial, action: NurAction): NurState {
  switch (action.type) {
    case FETCH_DOMAIN_NATIONALITIES:
    case FETCH_DOMAIN_STATES:
    case FETCH_DOMAIN_MARITAL:
    case FETCH_DOMAIN_NATURE_OCCUPATION:
    case FETCH_DOMAIN_OCCUPATION:
    case FETCH_DUE_DAYS:
    case FETCH_ADDRESS:
      return { ...state, isLoading: true };
    case FETCH_DOMAIN_NATIONALITIES_SUCCESS:
    case FETCH_DOMAIN_STATES_SUCCESS:
    case FETCH_DOMAIN_MARITAL_SUCCESS:
    case FETCH_DOMAIN_NATURE_OCCUPATION_SUCCESS:
    case FETCH_DOMAIN_OCCUPATION_SUCCESS:
    case FETCH_DUE_DAYS_SUCCESS:
    case UPDATE_HIDE_BANNERS:
      return { ...state, ...action.payload, isLoading: false };
    case FETCH_DOMAIN_NATIONALITIES_FAILURE:
    case FETCH_DOMAIN_STATES_FAILURE:
    case FETCH_DOMAIN_MARITAL_FAILURE:
    case FETCH_DOMAIN_NATURE_OCCUPATION_FAILURE:
    case FETCH_DOMAIN_OCCUPATION_FAILURE:
    case FETCH_DUE_DAYS_FAILURE:
    case FETCH_ADDRESS_SUCCESS:
    case FETCH_ADDRESS_FAILURE:
      return { ...state, isLoading: false };
    default:
      return state;
  }
}
