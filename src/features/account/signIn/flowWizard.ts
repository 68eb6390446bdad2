export const ACTION_RESET_WIZARD = 'FLOW_WIZARD.RESET_WIZARD';

/** Resets the steps of sign-in, sign-up and password reset. */
export const resetWizard = () => ({ type: ACTION_RESET_WIZARD, payload: { data: {}, args: undefined } }) as const;
