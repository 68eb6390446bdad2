/**
 * Defines the action that clears the stamps data, without a payload.
 */
export const CLEAR_STAMPS_DATA = 'STAMPS.CLEAR_STAMPS_DATA';

export const clearStampsData = () => ({ type: CLEAR_STAMPS_DATA }) as const;
