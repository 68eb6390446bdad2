import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';

export const ACTION_CHANGE_ECOM = 'STORE_THEME.CHANGE_ECOM';

/** The store variant in whose colours the e-commerce screens are drawn. */
export const changeEcom = (ecomType: ZOVEcomTypeEnum) => ({ type: ACTION_CHANGE_ECOM, payload: ecomType }) as const;

export interface StoreThemeState {
  readonly ecomType: ZOVEcomTypeEnum | '';
}

declare module '@/core/state' {
  interface RootState {
    storeTheme: StoreThemeState;
  }
}

export const StoreThemeReducer = (
  state: StoreThemeState = { ecomType: '' },
  action: ReturnType<typeof changeEcom>,
): StoreThemeState => (action.type === ACTION_CHANGE_ECOM ? { ...state, ecomType: action.payload } : state);
