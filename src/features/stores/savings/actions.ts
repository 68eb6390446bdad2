/**
 * Defines the fetch action, with a literal `type` thanks to `as const`.
 */
export const ACTION_FETCH_MY_CONSUMPTION = 'CONSUMPTION_HABIT.FETCH_MY_CONSUMPTION';

export const fetchMyConsumption = () => ({ type: ACTION_FETCH_MY_CONSUMPTION }) as const;
