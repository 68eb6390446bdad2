/*
 * Names the two routes of the guided purchase in the loyalty area and opens them, by selecting its
 * tab, by `navigate` or by a reset to a single route. `fidelityStack` exports tutorial functions
 * with the same names for a different route, so the import path decides which tutorial opens.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo, navigate, reset, type TabTarget } from './navigate';
import { TAB } from './rootRoutes';

export const GUIDED_PURCHASE_FIDELITY_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'guided-purchase-fidelity-stack',
  TAB_NAME: TAB.TAB_GUIDED_PURCHASE,
  SCREEN: {
    HOME: 'ruvix:minhas-ofertas:home',
    TUTORIAL: 'Tutorial Jornada Física',
  },
});

export const jumpToGuidedPurchaseFidelity = (params?: TabTarget) =>
  jumpTo(GUIDED_PURCHASE_FIDELITY_STACK.TAB_NAME, params);
export const pushToTutorial = () => navigate(GUIDED_PURCHASE_FIDELITY_STACK.SCREEN.TUTORIAL);
export const replaceToTutorial = () => reset([{ name: GUIDED_PURCHASE_FIDELITY_STACK.SCREEN.TUTORIAL }]);
/**
 * `params` go to HOME, the only route left.
 */
export const replaceToGuidedPurchaseFidelity = (params?: object) =>
  reset([{ name: GUIDED_PURCHASE_FIDELITY_STACK.SCREEN.HOME, params }]);
