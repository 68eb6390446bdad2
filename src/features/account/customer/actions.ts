/*
 * Defines the actions about the signed-in customer: their data, favorite store, phones and social
 * accounts. Creators return their object `as const`, which keeps the type a literal, so the
 * reducer can tell the payloads apart by it. Requests for the favorite store and the phones come
 * in threes: the request raises a loading flag in the reducer, and either success or failure
 * lowers it. A request that ends in neither would leave its flag raised.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import type { FavoriteStore } from '@/core/models/FavoriteStore';
import type { Phone } from '@/core/models/Phone';
import type { User } from '@/core/models/User';

/**
 * Reducers and sagas recognise an action by this string alone, so each value must stay unique in
 * the whole store.
 */
export const ACTION_FETCH_LOGGED_USER = 'SIGN_UP.FETCH_LOGGED_USER';
export const ACTION_FETCH_LOGGED_USER_SUCCESS = 'SIGN_UP.FETCH_LOGGED_USER_SUCCESS';
export const ACTION_FETCH_LOGGED_USER_FAILED = 'SIGN_UP.FETCH_LOGGED_USER_FAILED';
export const ACTION_REMOVE_LOGGED_USER = 'SIGN_UP.REMOVE_LOGGED_USER';
export const ACTION_UPDATE_LOGGED_USER = 'SIGN_UP.UPDATE_LOGGED_USER';
export const ACTION_VALIDATE_USER_SERASA = 'SIGN_UP.VALIDATE_USER_SERASA';
export const ACTION_FETCH_CUSTOMER_INFO = 'SIGN_UP.FETCH_CUSTOMER_INFO';
export const ACTION_FETCH_CUSTOMER_INFO_SUCCESS = 'SIGN_UP.FETCH_CUSTOMER_INFO_SUCCESS';
export const ACTION_FETCH_CUSTOMER_INFO_FAILED = 'SIGN_UP.FETCH_CUSTOMER_INFO_FAILED';
export const ACTION_UPDATE_FAVORITE_STORE = 'SIGN_UP.UPDATE_FAVORITE_STORE';
export const ACTION_UPDATE_FAVORITE_STORE_SUCCESS = 'SIGN_UP.UPDATE_FAVORITE_STORE_SUCCESS';
export const ACTION_UPDATE_FAVORITE_STORE_FAILED = 'SIGN_UP.UPDATE_FAVORITE_STORE_FAILED';
export const ACTION_SET_USER_ACCESS = 'SIGN_UP.SET_USER_ACCESS';
/**
 * These two are private to the module: other code can dispatch them through their creators but
 * can't import the constants to match on them.
 */
const SET_USER_ACCESS_SUCCESS = 'SIGN_UP.SET_USER_ACCESS_SUCCESS';
const SET_USER_ACCESS_FAILED = 'SIGN_UP.SET_USER_ACCESS_FAILED';
export const UPDATE_ALL_PHONES = 'SIGN_UP.UPDATE_ALL_PHONES';
export const UPDATE_ALL_PHONES_SUCCESS = 'SIGN_UP.UPDATE_ALL_PHONES_SUCCESS';
export const UPDATE_ALL_PHONES_FAILED = 'SIGN_UP.UPDATE_ALL_PHONES_FAILED';
export const SET_UPDATED_ALL_PHONES_TO_FALSE = 'SIGN_UP.SET_UPDATED_ALL_PHONES_TO_FALSE';
export const ACTION_CONNECT_GOOGLE_ACCOUNT = 'SIGN_UP.CONNECT_GOOGLE_ACCOUNT';
export const ACTION_CONNECT_FACEBOOK_ACCOUNT = 'SIGN_UP.CONNECT_FACEBOOK_ACCOUNT';
export const ACTION_CONNECT_APPLE_ACCOUNT = 'SIGN_UP.CONNECT_APPLE_ACCOUNT';
export const ACTION_CONNECT_SOCIAL_ACCOUNT = 'SIGN_UP.CONNECT_SOCIAL_ACCOUNT';
export const ACTION_REMOVE_SOCIAL_ACCOUNT = 'SIGN_UP.REMOVE_SOCIAL_ACCOUNT';
export const ACTION_SET_IS_LOADING = 'SIGN_UP.SET_IS_LOADING';

export interface SocialConnection {
  readonly firebaseToken: string;
  /** Shows no toast after linking the account. */
  readonly hideFeedback?: boolean;
  readonly provider: ZOVSocialAccountProviderEnum | '';
}

export const fetchLoggedUser = () => ({ type: ACTION_FETCH_LOGGED_USER, payload: '' }) as const;
/**
 * The reducer replaces the stored customer with this payload and merges nothing, so pass the
 * complete record.
 */
export const fetchLoggedUserSuccess = (user: User) =>
  ({ type: ACTION_FETCH_LOGGED_USER_SUCCESS, payload: user }) as const;
/**
 * The customer's reducer has no case for this, so the customer loaded before stays in the store.
 */
export const fetchLoggedUserFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_LOGGED_USER_FAILED, payload: error }) as const;
/** Signs the customer out and resets the store, except for the app's settings. */
export const removeLoggedUser = () => ({ type: ACTION_REMOVE_LOGGED_USER, payload: '' }) as const;
/** Opens the customer's registration form. `isSigningIn` means that the sign-in waits for it. */
export const updateLoggedUser = (isSigningIn?: boolean) =>
  ({ type: ACTION_UPDATE_LOGGED_USER, payload: isSigningIn }) as const;
/** Loads the customer of the last run, or signs them out if they may no longer enter. */
export const validateUserSerasa = () => ({ type: ACTION_VALIDATE_USER_SERASA }) as const;
/**
 * Raises `isLoadingFavoriteStore`, the same flag that a change of the favorite store raises.
 */
export const fetchCustomerInfo = () => ({ type: ACTION_FETCH_CUSTOMER_INFO }) as const;
/**
 * Takes only the favorite store out of the answer. If it is missing or null, the reducer stores an
 * empty object and sets `hasNoFavoriteStore`.
 */
export const fetchCustomerInfoSuccess = ({ favoriteStore }: { readonly favoriteStore?: Partial<FavoriteStore> }) =>
  ({ type: ACTION_FETCH_CUSTOMER_INFO_SUCCESS, payload: { favoriteStore } }) as const;
/**
 * Leaves `hasNoFavoriteStore` as it was, so a failed request doesn't count as proof that the
 * customer has no store.
 */
export const fetchCustomerInfoFailed = () => ({ type: ACTION_FETCH_CUSTOMER_INFO_FAILED }) as const;
/**
 * The reducer doesn't read this payload: the old store stays in the state until the success action
 * brings the new one.
 */
export const updateFavoriteStore = (store: Partial<FavoriteStore>) =>
  ({ type: ACTION_UPDATE_FAVORITE_STORE, payload: { store } }) as const;
/**
 * Must keep the payload shape of `fetchCustomerInfoSuccess`, because one case of the reducer
 * handles both. A store without a `number` counts as none.
 */
export const updateFavoriteStoreSuccess = (favoriteStore: Partial<FavoriteStore>) =>
  ({ type: ACTION_UPDATE_FAVORITE_STORE_SUCCESS, payload: { favoriteStore } }) as const;
export const updateFavoriteStoreFailed = () => ({ type: ACTION_UPDATE_FAVORITE_STORE_FAILED }) as const;
export const setUserAccess = () => ({ type: ACTION_SET_USER_ACCESS }) as const;
export const setUserAccessSuccess = () => ({ type: SET_USER_ACCESS_SUCCESS }) as const;
export const setUserAccessFailed = () => ({ type: SET_USER_ACCESS_FAILED }) as const;
/** Replaces the customer's whole list. */
export const updateAllPhones = (phones: readonly Partial<Phone>[]) =>
  ({ type: UPDATE_ALL_PHONES, payload: { phones } }) as const;
/**
 * Carries no list: it sets `updatedAllPhones` but leaves the phones of the stored customer as they
 * were.
 */
export const updateAllPhonesSuccess = () => ({ type: UPDATE_ALL_PHONES_SUCCESS }) as const;
export const updateAllPhonesFailed = () => ({ type: UPDATE_ALL_PHONES_FAILED }) as const;
/**
 * `updatedAllPhones` stays true until this is dispatched, so a screen that skips it would find the
 * flag still set on its next visit.
 */
export const setUpdatedAllPhonesToFalse = () => ({ type: SET_UPDATED_ALL_PHONES_TO_FALSE }) as const;
export const connectGoogleAccount = () => ({ type: ACTION_CONNECT_GOOGLE_ACCOUNT }) as const;
export const connectFacebookAccount = () => ({ type: ACTION_CONNECT_FACEBOOK_ACCOUNT }) as const;
export const connectAppleAccount = () => ({ type: ACTION_CONNECT_APPLE_ACCOUNT }) as const;
/**
 * Copies the three fields one by one, so other properties of the argument don't get into the
 * action.
 */
export const connectSocialAccount = ({ firebaseToken, hideFeedback, provider }: SocialConnection) =>
  ({ type: ACTION_CONNECT_SOCIAL_ACCOUNT, payload: { firebaseToken, hideFeedback, provider } }) as const;
export const removeSocialAccount = () => ({ type: ACTION_REMOVE_SOCIAL_ACCOUNT }) as const;
/**
 * Writes the same flag that saving the phones raises, so passing false during a save also ends its
 * loading state.
 */
export const setIsLoading = (isLoading: boolean) => ({ type: ACTION_SET_IS_LOADING, payload: { isLoading } }) as const;

/**
 * Derived from the exports of this very module, so a creator has to be exported to be part of the
 * union. The import exists only as a type and is gone at run time.
 */
export type UserAction = ActionsOf<typeof import('./actions')>;
