/*
 * Remembers the selected store variant under `storeTheme` in the root state. Each `changeEcom`
 * action replaces the variant, and other actions return the same state object.
 */
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';

export const ACTION_CHANGE_ECOM = 'STORE_THEME.CHANGE_ECOM';

/** Sets the store variant whose colours the e-commerce screens use. */
export const changeEcom = (ecomType: ZOVEcomTypeEnum) => ({ type: ACTION_CHANGE_ECOM, payload: ecomType }) as const;

export interface StoreThemeState {
  /**
   * The empty string stands for the time before the first `changeEcom`, whose parameter type is
   * the enum alone.
   */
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
