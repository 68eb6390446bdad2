import type { ActionsOf } from '@/core/ActionsOf';

export const UPDATE_REVIEW_INFO = 'INAPP_REVIEW_STORE.UPDATE_INFO';
export const UPDATE_LAST_DATE_REVIEW_INFO = 'INAPP_REVIEW_STORE.UPDATE_LAST_DATE_INFO';
export const UPDATE_MODAL = 'INAPP_REVIEW_STORE.UPDATE_MODAL';

/** Counts a start of the app and shows the question if it is due. */
export const updateAppReviewSections = () => ({ type: UPDATE_REVIEW_INFO }) as const;
/** Saves the date and opens the app store's rating, for customers who like the app. */
export const updateLastDateReview = () => ({ type: UPDATE_LAST_DATE_REVIEW_INFO }) as const;
export const updateModalVisibility = (isModalEnabled: boolean) =>
  ({ type: UPDATE_MODAL, payload: { isModalEnabled } }) as const;

export type InappReviewAction = ActionsOf<typeof import('./actions')>;
