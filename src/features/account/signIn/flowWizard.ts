export const ACTION_RESET_WIZARD = 'FLOW_WIZARD.RESET_WIZARD';

/** Starts the road through sign-in, sign-up and password recovery anew. */
export const resetWizard = () => ({ type: ACTION_RESET_WIZARD, payload: { data: {}, args: undefined } }) as const;
