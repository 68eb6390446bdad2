export const ACTION_REMOVE_LOGGED_USER = 'SIGN_UP.REMOVE_LOGGED_USER';

/** Signs the customer out: the store forgets everything but the app's settings. */
export const removeLoggedUser = () => ({ type: ACTION_REMOVE_LOGGED_USER, payload: '' }) as const;
