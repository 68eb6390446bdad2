export const ACTION_CHECK_FLOW_USER = 'NUR_OFFER.CHECK_FLOW_USER';

/** Finds out how far the customer is with the credit card, and opens the screen for that. */
export const checkFlowUserToFastMenu = () => ({ type: ACTION_CHECK_FLOW_USER }) as const;
