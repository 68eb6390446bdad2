/*
 * Maps the action named by a message to the navigation that carries it out, with one table for
 * signed-in customers and one for guests.
 */
import { ZOVChatbotActionsEnum } from '@/core/enums/ZOVChatbotActionsEnum';
import {
  pushToDigitalWallet,
  pushToFaq,
  pushToFindStores,
  pushToMyPrizes,
  pushToResetPassword,
} from '@/core/navigation/fidelityStack';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { pushToFindStore, pushToPublicFaq } from '@/core/navigation/loginStack';
import { useAppDispatch } from '@/core/state';
import { goToSignUp } from '@/features/account/signUp/actions';

import { handleGoToForgotPassword } from '../actions';

type Handlers = Readonly<Partial<Record<ZOVChatbotActionsEnum, () => unknown>>>;

const { CATALOG, DIGITAL_WALLET, DISCOUNT, FAQ, GOALS, PRIZES, REGISTER, RESET_PASSWORD, SEARCH, STORES } =
  ZOVChatbotActionsEnum;

/**
 * Fixed, because none of these needs the store. The guests' table is built inside the hook, as two
 * of its entries dispatch.
 */
const signedIn: Handlers = {
  [FAQ]: pushToFaq,
  [DIGITAL_WALLET]: pushToDigitalWallet,
  [DISCOUNT]: () => jumpToGuidedPurchaseFidelity(),
  [PRIZES]: pushToMyPrizes,
  [RESET_PASSWORD]: pushToResetPassword,
  [SEARCH]: pushToMyPrizes,
  [GOALS]: pushToMyPrizes,
  [CATALOG]: pushToMyPrizes,
  [STORES]: pushToFindStores,
};

/**
 * Returns a function that opens the screen of an action; undefined if it is unknown or not available to this customer.
 */
export function useAction(action: string | undefined, isLoggedFlow: boolean): (() => void) | undefined {
  const dispatch = useAppDispatch();
  const guest: Handlers = {
    [FAQ]: pushToPublicFaq,
    [REGISTER]: () => dispatch(goToSignUp()),
    [RESET_PASSWORD]: () => dispatch(handleGoToForgotPassword()),
    [STORES]: pushToFindStore,
  };
  const handlers = isLoggedFlow ? signedIn : guest;
  // Checks own keys only: the action is text from the back-end, and a name like 'toString' would
  // otherwise find an inherited function.
  if (!action || !Object.hasOwn(handlers, action)) return undefined;
  const open = handlers[action as ZOVChatbotActionsEnum];
  // The wrapper keeps the press event away from the handler and drops its result.
  return open && (() => void open());
}
