export const TRY_TO_NAVIGATE_TO_ECOM = 'DELIVERY_OPTIONS.TRY_TO_NAVIGATE_TO_ECOM';

export const tryToNavigateToEcom = () => ({ type: TRY_TO_NAVIGATE_TO_ECOM }) as const;
