import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import type { ZOVPrizeTypeEnum } from '../enums/ZOVPrizeTypeEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpToFidelity } from './fidelityStack';
import { jumpTo, navigate, replace, reset, type TabTarget } from './navigate';
import { ROOT_STACKS } from './rootRoutes';
import { WALLET_STACK } from './walletStack';

export const MY_PRIZES_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'my-prizes-stack',
  TAB_NAME: 'my-prizes-tab',
  SCREEN: {
    HOME: 'Meus Premios',
    TUTORIAL: 'Tutorial Meus Premios',
    MY_PRIZES_EARN: 'Ganhe Zuvi Vodidud',
    ORBY_PARTNERS: 'Parceiros Orby',
  },
});
const { SCREEN } = MY_PRIZES_STACK;

/** Opens the screen inside my prizes; the loyalty stack has its own route for it. */
export const pushToMyPrizesEarn = () => navigate(SCREEN.MY_PRIZES_EARN);
export const pushToOrbyPartners = () => navigate(SCREEN.ORBY_PARTNERS);
export const pushToTutorial = () => navigate(SCREEN.TUTORIAL);
export const replaceToTutorial = () => replace(SCREEN.TUTORIAL);
/** Resets the stack to my prizes, so that going back leaves them. */
export const replaceToMyPrizes = (params?: object) => reset([{ name: SCREEN.HOME, params }]);
export const jumpToMyPrizes = (params?: TabTarget) => jumpTo(MY_PRIZES_STACK.TAB_NAME, params);
export function pushToWallet(prizeType?: ZOVPrizeTypeEnum) {
  jumpToFidelity();
  replace(WALLET_STACK.SCREEN.HOME, undefined, { prizeType });
}

export interface PrizeRegulationParams {
  /** URL of the document. */
  readonly regulationUrl: string;
  readonly previousScreenName: string;
}
/** Opens the regulation above any tab. */
export const pushToPrizeRegulation = (params: PrizeRegulationParams) => navigate(ROOT_STACKS.PRIZE_REGULATION, params);
