/**
 * Keeps two small values for the home: a counter of additions to the customer's list and an
 * accessibility flag. Action creators, their union type and the reducer sit together, so the type
 * of each payload follows from its creator.
 */
export interface HomeState {
  /** Number of products added to the customer's list since they last opened it. */
  readonly notificationsMyList: number;
  readonly accessibilityActive: boolean;
}

declare module '@/core/state' {
  // Merges the slice into the shared RootState type; the reducer has to be registered under this
  // same key.
  interface RootState {
    home: HomeState;
  }
}

const ACTION_ADD_MY_LIST_NOTIFICATION = 'HOME.ADD_MY_LIST_NOTIFICATION';
const ACTION_REMOVE_MY_LIST_NOTIFICATION = 'HOME.REMOVE_MY_LIST_NOTIFICATION';
const ACTION_SET_ACCESSIBILITY_ACTIVE = 'HOME.SET_ACCESSIBILITY_ACTIVE';

export const addMyListNotification = () => ({ type: ACTION_ADD_MY_LIST_NOTIFICATION }) as const;
export const removeMyListNotification = () => ({ type: ACTION_REMOVE_MY_LIST_NOTIFICATION }) as const;
export const setAccessibityActive = (isActive: boolean) =>
  ({ type: ACTION_SET_ACCESSIBILITY_ACTIVE, payload: isActive }) as const;

type HomeAction = ReturnType<
  typeof addMyListNotification | typeof removeMyListNotification | typeof setAccessibityActive
>;

const initial: HomeState = { notificationsMyList: 0, accessibilityActive: false };

export function HomeReducer(state = initial, action: HomeAction): HomeState {
  switch (action.type) {
    case ACTION_ADD_MY_LIST_NOTIFICATION:
      return { ...state, notificationsMyList: state.notificationsMyList + 1 };
    case ACTION_REMOVE_MY_LIST_NOTIFICATION:
      // Clears the whole count and does not step down by one: after three additions a single
      // removal gives 0.
      return { ...state, notificationsMyList: 0 };
    case ACTION_SET_ACCESSIBILITY_ACTIVE:
      return { ...state, accessibilityActive: action.payload };
    default:
      return state;
  }
}
