/*
 * Reads parts of the scan cart and scan store slices, so that screens and sagas needn't know their
 * shape. Each selector is a plain function of the root state and builds no new object.
 */
import type { RootState } from '@/core/state';

export const selectScanCart = ({ scanCart }: RootState) => scanCart.actual;
export const selectScanBasketGroup = ({ scanCart }: RootState) => scanCart.basketGroupInfo;

/** Whether an employee must approve alcoholic beverages in this store. */
export const selectIsValidatingAlcohol = ({ scanStore }: RootState) =>
  !!scanStore.extensionInfo?.parameters?.hasAlcoholicBeverageValidation;

export const selectScanCartState = ({ scanCart }: RootState) => scanCart;
/**
 * True while the cart slice is loading; the cart screen uses it to end its busy state.
 */
export const selectIsCartChanging = ({ scanCart }: RootState) => scanCart.isLoading;
/**
 * The category key must match exactly, accent included. A missing or an empty category gives
 * false.
 */
export const selectHasCoffee = ({ scanCart }: RootState) => !!scanCart.orderedCurrentCart.Café?.length;
