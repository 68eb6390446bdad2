/*
 * Defines the actions of the card proposal: loading the options of its fields, looking up an
 * address, filling the forms and hiding the banners. A typical request has three types, for the
 * start, the success and the failure, and one creator for each. NurReducer derives the list and
 * the outcome from the type's text, and copies the payload of a loaded list straight into its
 * state. Names of types and payload keys are therefore part of the logic.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { SelectItemModel } from '@/core/models/SelectItemModel';

/**
 * The types of a list must differ by nothing but the endings _SUCCESS and _FAILURE. The reducer
 * cuts these off to find the list, so another ending would leave the action without effect there.
 */
export const FETCH_DOMAIN_NATIONALITIES = 'NUR.FETCH_DOMAIN_NATIONALITIES';
export const FETCH_DOMAIN_NATIONALITIES_SUCCESS = 'NUR.FETCH_DOMAIN_NATIONALITIES_SUCCESS';
export const FETCH_DOMAIN_NATIONALITIES_FAILURE = 'NUR.FETCH_DOMAIN_NATIONALITIES_FAILURE';
export const FETCH_DOMAIN_STATES = 'NUR.FETCH_DOMAIN_STATES';
export const FETCH_DOMAIN_STATES_SUCCESS = 'NUR.FETCH_DOMAIN_STATES_SUCCESS';
export const FETCH_DOMAIN_STATES_FAILURE = 'NUR.FETCH_DOMAIN_STATES_FAILURE';
export const FETCH_DOMAIN_MARITAL = 'NUR.FETCH_DOMAIN_MARITAL';
export const FETCH_DOMAIN_MARITAL_SUCCESS = 'NUR.FETCH_DOMAIN_MARITAL_SUCCESS';
export const FETCH_DOMAIN_MARITAL_FAILURE = 'NUR.FETCH_DOMAIN_MARITAL_FAILURE';
export const FETCH_DOMAIN_NATURE_OCCUPATION = 'NUR.FETCH_DOMAIN_NATURE_OCCUPATION';
export const FETCH_DOMAIN_NATURE_OCCUPATION_SUCCESS = 'NUR.FETCH_DOMAIN_NATURE_OCCUPATION_SUCCESS';
export const FETCH_DOMAIN_NATURE_OCCUPATION_FAILURE = 'NUR.FETCH_DOMAIN_NATURE_OCCUPATION_FAILURE';
export const FETCH_DOMAIN_OCCUPATION = 'NUR.FETCH_DOMAIN_OCCUPATION';
export const FETCH_DOMAIN_OCCUPATION_SUCCESS = 'NUR.FETCH_DOMAIN_OCCUPATION_SUCCESS';
export const FETCH_DOMAIN_OCCUPATION_FAILURE = 'NUR.FETCH_DOMAIN_OCCUPATION_FAILURE';
export const FETCH_DUE_DAYS = 'NUR.FETCH_DUE_DAYS';
export const FETCH_DUE_DAYS_SUCCESS = 'NUR.FETCH_DUE_DAYS_SUCCESS';
export const FETCH_DUE_DAYS_FAILURE = 'NUR.FETCH_DUE_DAYS_FAILURE';
/**
 * Has the same endings as the lists but isn't in the reducer's table, so its three types are
 * handled by name.
 */
export const FETCH_ADDRESS = 'NUR.FETCH_ADDRESS';
export const FETCH_ADDRESS_SUCCESS = 'NUR.FETCH_ADDRESS_SUCCESS';
export const FETCH_ADDRESS_FAILURE = 'NUR.FETCH_ADDRESS_FAILURE';
export const FILLED_FORM = 'NUR.FILLED_FORM';
/**
 * Loading and setting the choice leave NurReducer's state alone; the banners' flag changes when
 * UPDATE_HIDE_BANNERS arrives.
 */
export const FETCH_HIDE_BANNERS = 'NUR.FETCH_HIDE_BANNERS';
export const SET_HIDE_BANNERS = 'NUR.SET_HIDE_BANNERS';
export const UPDATE_HIDE_BANNERS = 'NUR.UPDATE_HIDE_BANNERS';

type Items = readonly SelectItemModel[];

/**
 * "as const" keeps the type a literal, which lets a switch on action.type narrow the payload.
 */
export const fetchDomainNationality = () => ({ type: FETCH_DOMAIN_NATIONALITIES }) as const;
/**
 * The key has to be the list's name in NurState. Under another key the options would land beside
 * the list, which would stay empty.
 */
export const fetchDomainNationalitySuccess = (nationalities: Items) =>
  ({ type: FETCH_DOMAIN_NATIONALITIES_SUCCESS, payload: { nationalities } }) as const;
/**
 * Carries no reason: the reducer marks the list as failed and ends the loading state.
 */
export const fetchDomainNationalityFailure = () => ({ type: FETCH_DOMAIN_NATIONALITIES_FAILURE }) as const;

export const fetchDomainStates = () => ({ type: FETCH_DOMAIN_STATES }) as const;
export const fetchDomainStatesSuccess = (states: Items) =>
  ({ type: FETCH_DOMAIN_STATES_SUCCESS, payload: { states } }) as const;
export const fetchDomainStatesFailure = () => ({ type: FETCH_DOMAIN_STATES_FAILURE }) as const;

export const fetchDomainMarital = () => ({ type: FETCH_DOMAIN_MARITAL }) as const;
export const fetchDomainMaritalSuccess = (marital: Items) =>
  ({ type: FETCH_DOMAIN_MARITAL_SUCCESS, payload: { marital } }) as const;
export const fetchDomainMaritalFailure = () => ({ type: FETCH_DOMAIN_MARITAL_FAILURE }) as const;

/**
 * The words are swapped between the type and the state: NATURE_OCCUPATION fills occupationNature.
 */
export const fetchDomainOccupationNature = () => ({ type: FETCH_DOMAIN_NATURE_OCCUPATION }) as const;
export const fetchDomainOccupationNatureSuccess = (occupationNature: Items) =>
  ({ type: FETCH_DOMAIN_NATURE_OCCUPATION_SUCCESS, payload: { occupationNature } }) as const;
export const fetchDomainOccupationNatureFailed = () => ({ type: FETCH_DOMAIN_NATURE_OCCUPATION_FAILURE }) as const;

/**
 * Fills a list of its own, occupation, and doesn't touch occupationNature.
 */
export const fetchDomainOccupation = () => ({ type: FETCH_DOMAIN_OCCUPATION }) as const;
export const fetchDomainOccupationSuccess = (occupation: Items) =>
  ({ type: FETCH_DOMAIN_OCCUPATION_SUCCESS, payload: { occupation } }) as const;
export const fetchDomainOccupationFailed = () => ({ type: FETCH_DOMAIN_OCCUPATION_FAILURE }) as const;

/** Loads the possible due days for the bills of a card. */
export const fetchDueDays = (variant: string, creditBrand: string) =>
  ({ type: FETCH_DUE_DAYS, payload: { variant, creditBrand } }) as const;
/**
 * Fills the list that the request has emptied, so the days of another card are not offered
 * meanwhile.
 */
export const fetchDueDaysSuccess = (dueDays: Items) =>
  ({ type: FETCH_DUE_DAYS_SUCCESS, payload: { dueDays } }) as const;
/**
 * The list stays empty after this, unlike the others, which keep their earlier options.
 */
export const fetchDueDaysFailure = () => ({ type: FETCH_DUE_DAYS_FAILURE }) as const;

/** Fills the form with the address of a postal code, given as eight digits. */
export const fetchAddressByZipCode = (formName: string, cep: string) =>
  ({ type: FETCH_ADDRESS, payload: { formName, cep } }) as const;
/**
 * Has no payload, because the address goes into the form and not into this state.
 */
export const fetchAddressByZipCodeSuccess = () => ({ type: FETCH_ADDRESS_SUCCESS }) as const;
export const fetchAddressByZipCodeFailure = () => ({ type: FETCH_ADDRESS_FAILURE }) as const;

/** Fills the forms with the saved proposal, or with the customer's data if there is none. */
export const filledForm = () => ({ type: FILLED_FORM }) as const;

/** Loads whether the customer has closed the card's banners. */
export const fetchHideBanners = () => ({ type: FETCH_HIDE_BANNERS }) as const;
/** Hides the card's banners from the customer for 45 days. */
export const setHideBanners = () => ({ type: SET_HIDE_BANNERS }) as const;
/**
 * Also ends the loading state in the reducer.
 */
export const updateHideBanners = (hideBanners: boolean) =>
  ({ type: UPDATE_HIDE_BANNERS, payload: { hideBanners } }) as const;

/**
 * Derived from this module's own creators, so the union follows them. The import is a type alone
 * and is erased, so the module doesn't load itself at runtime.
 */
export type NurAction = ActionsOf<typeof import('./actions')>;
