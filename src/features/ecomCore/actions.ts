import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';

export const SET_CURRENT_ECOM = 'ECOM_CORE.SET_CURRENT_ECOM';

/** Names the store variant that the customer is in. */
export const setCurrentEcom = (ecom: ZOVEcomTypeEnum) => ({ type: SET_CURRENT_ECOM, payload: { ecom } }) as const;
