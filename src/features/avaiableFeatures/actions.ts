export const ACTION_FETCH_AVAIABLE_FEATURES = 'AVAIABLE_FEATURES.FETCH_AVAIABLE_FEATURES';

/** Finds out what the nearest store offers. */
export const fetchAvaiableFeatures = () => ({ type: ACTION_FETCH_AVAIABLE_FEATURES }) as const;
