export const ACTION_CHECK_FLOW_USER = 'NUR_OFFER.CHECK_FLOW_USER';
export const ACTION_FETCH_JOURNEY = 'NUR_OFFER.FETCH_JOURNEY';

/** Finds out how far the customer is with the credit card, and opens the screen for that. */
export const checkFlowUserToFastMenu = () => ({ type: ACTION_CHECK_FLOW_USER }) as const;

/** Finds out which offer of the credit card the customer has, for the banners on it. */
export const fetchJourney = () => ({ type: ACTION_FETCH_JOURNEY }) as const;
