import type { FavoriteStore } from '@/core/models/FavoriteStore';
import type { User } from '@/core/models/User';

import {
  ACTION_FETCH_CUSTOMER_INFO,
  ACTION_FETCH_CUSTOMER_INFO_FAILED,
  ACTION_FETCH_CUSTOMER_INFO_SUCCESS,
  ACTION_FETCH_LOGGED_USER_SUCCESS,
  ACTION_SET_IS_LOADING,
  ACTION_UPDATE_FAVORITE_STORE,
  ACTION_UPDATE_FAVORITE_STORE_FAILED,
  ACTION_UPDATE_FAVORITE_STORE_SUCCESS,
  SET_UPDATED_ALL_PHONES_TO_FALSE,
  UPDATE_ALL_PHONES,
  UPDATE_ALL_PHONES_FAILED,
  UPDATE_ALL_PHONES_SUCCESS,
  type UserAction,
} from './actions';

export interface UserState {
  /** Signed-in customer as last loaded. Persisted. */
  readonly user: User | null;
  /** Empty when there is none. */
  readonly favoriteStore: Partial<FavoriteStore>;
  readonly isLoadingFavoriteStore: boolean;
  /** Whether the back-end has confirmed that there is none. */
  readonly hasNoFavoriteStore: boolean;
  /** Whether the phones were saved. Reset by the screen that reacts to it. */
  readonly updatedAllPhones: boolean;
  /** Whether the phones or the linked social account are being changed. */
  readonly isLoading: boolean;
}

declare module '@/core/state' {
  interface RootState {
    user: UserState;
  }
}

const initial: UserState = {
  user: null,
  favoriteStore: {},
  isLoadingFavoriteStore: false,
  hasNoFavoriteStore: false,
  updatedAllPhones: false,
  isLoading: false,
};

export function UserReducer(state = initial, action: UserAction): UserState {
  switch (action.type) {
    case ACTION_FETCH_LOGGED_USER_SUCCESS:
      return { ...state, user: action.payload };
    case ACTION_FETCH_CUSTOMER_INFO:
    case ACTION_UPDATE_FAVORITE_STORE:
      return { ...state, isLoadingFavoriteStore: true };
    case ACTION_FETCH_CUSTOMER_INFO_SUCCESS:
    case ACTION_UPDATE_FAVORITE_STORE_SUCCESS: {
      // The back-end may send null.
      const favoriteStore = action.payload.favoriteStore ?? {};
      return { ...state, favoriteStore, hasNoFavoriteStore: !favoriteStore.number, isLoadingFavoriteStore: false };
    }
    case ACTION_FETCH_CUSTOMER_INFO_FAILED:
    case ACTION_UPDATE_FAVORITE_STORE_FAILED:
      return { ...state, isLoadingFavoriteStore: false };
    case UPDATE_ALL_PHONES:
      return { ...state, isLoading: true };
    case UPDATE_ALL_PHONES_SUCCESS:
      return { ...state, updatedAllPhones: true, isLoading: false };
    case UPDATE_ALL_PHONES_FAILED:
      return { ...state, isLoading: false };
    case SET_UPDATED_ALL_PHONES_TO_FALSE:
      return { ...state, updatedAllPhones: false };
    case ACTION_SET_IS_LOADING:
      return { ...state, isLoading: action.payload.isLoading };
    default:
      return state;
  }
}
