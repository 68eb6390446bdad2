/*
 * Maps the key of a link to what opens it. getDeepLinks merges the maps for the current brand, and
 * openLink looks up the link's productUrl in the result. It then either calls the target's
 * navigate function with detailUrl and queryObject, or dispatches the target's action with the
 * whole link as payload. A key without an entry is reported there and opens no screen.
 */
import { ZOVCommonScreenNavigationActionsEnum } from '@/core/enums/ZOVCommonScreenNavigationActionsEnum';
import { ZOVDeepLinkPrivacyEnum } from '@/core/enums/ZOVDeepLinkPrivacyEnum';
import {
  DEEP_LINK_ADEGA,
  DEEP_LINK_ECOMMERCE,
  DEEP_LINK_EXPRESS_CASHIER,
  DEEP_LINK_FAQ,
  DEEP_LINK_GUIDED_PURCHASE_FIDELITY,
  DEEP_LINK_MGM,
  DEEP_LINK_MY_PRIZES,
  DEEP_LINK_RESEARCH,
  DEEP_LINK_RESET_PASSWORD,
  DEEP_LINK_SIGN_UP,
  DEEP_LINK_TELVO_DELIVERY,
  type LinkPayload,
} from '@/core/links/actions';
import { pushToScheduledPurchaseFromDeeplink } from '@/core/navigation/ecomStack';
import {
  pushToContactFromDeeplink,
  pushToCozivoOrders,
  pushToFindStoresFromDeeplink,
  pushToLatestNewsFromDeeplink,
  pushToMyAccountFromDeeplink,
  pushToMyPrizesEarn,
  pushToNotificationsFromDeeplink,
  pushToPreferencesFromDeeplink,
  pushToPromotionsFromHome,
  pushToResetPasswordFromDeeplink,
  pushToTaxCuponsFromDeeplink,
  pushToTutorialFromDeeplink,
  pushToWalletFromDeeplink,
  pushToWineClubWebViewFromHome,
  replaceToHome,
} from '@/core/navigation/fidelityStack';
import { pushToInitialAuthForm } from '@/core/navigation/loginStack';
import { pushToCashbackInfoFromDeeplink } from '@/core/navigation/walletStack';
import { brandSelect } from '@/environments/brand';
import { SET_TOKEN_LOGIN } from '@/features/creditCard/openBanking/actions';

/** Where a link key leads: to a screen, or to an action that another feature handles. */
type Target = { readonly privacy?: ZOVDeepLinkPrivacyEnum } & (
  | { readonly navigate: (link: Pick<LinkPayload, 'detailUrl' | 'queryObject'>) => unknown; readonly action?: never }
  | { readonly action: string; readonly navigate?: never }
);
/**
 * A plain object also answers to inherited names such as toString, so a key that comes from a link
 * must be checked with Object.hasOwn first, as openLink does.
 */
type LinkMap = Readonly<Record<string, Target>>;

/**
 * Leaving out privacy makes a target private: openLink skips the wait for sign-in only for public
 * ones. Without a home, 'meus-dados' shows a message and waits for the customer to sign in, while
 * 'cadastro' goes ahead at once.
 */
const { PUBLIC } = ZOVDeepLinkPrivacyEnum;
const { SCROLL_TO_BANNERS } = ZOVCommonScreenNavigationActionsEnum;

/**
 * Several keys may share an action, as 'meu-desconto' and 'compra-guiada' do. The payload still
 * carries the key, so a handler can tell them apart. A function listed directly receives the
 * link's details as its argument; 'banner-home' wraps its call because replaceToHome needs a
 * different one.
 */
const fidelityCommon: LinkMap = {
  'meu-desconto': { action: DEEP_LINK_GUIDED_PURCHASE_FIDELITY },
  'compra-guiada': { action: DEEP_LINK_GUIDED_PURCHASE_FIDELITY },
  'meus-premios': { action: DEEP_LINK_MY_PRIZES },
  'caixa-express': { action: DEEP_LINK_EXPRESS_CASHIER },
  'carteira-virtual': { navigate: pushToWalletFromDeeplink },
  'cupom-fiscal': { navigate: pushToTaxCuponsFromDeeplink },
  'lojas-fisicas': { navigate: pushToFindStoresFromDeeplink },
  'folheto-digital': { navigate: pushToPromotionsFromHome },
  'meus-dados': { navigate: pushToMyAccountFromDeeplink },
  notificacoes: { navigate: pushToNotificationsFromDeeplink },
  'fale-conosco': { navigate: pushToContactFromDeeplink },
  'duvidas-frequentes': { action: DEEP_LINK_FAQ },
  tutorial: { navigate: pushToTutorialFromDeeplink },
  'telvo-delivery': { action: DEEP_LINK_TELVO_DELIVERY },
  'banner-home': { navigate: () => replaceToHome({ action: SCROLL_TO_BANNERS }) },
  research: { action: DEEP_LINK_RESEARCH },
  'alterar-senha': { action: DEEP_LINK_RESET_PASSWORD, privacy: PUBLIC },
  'alterar-senha-logado': { navigate: pushToResetPasswordFromDeeplink },
  'convide-e-ganhe': { action: DEEP_LINK_MGM },
  cadastro: { action: DEEP_LINK_SIGN_UP, privacy: PUBLIC },
  login: { navigate: pushToInitialAuthForm, privacy: PUBLIC },
  'ganhe-no-mp': { navigate: pushToMyPrizesEarn },
  fiquepordentro: { navigate: pushToLatestNewsFromDeeplink },
  nur: { action: SET_TOKEN_LOGIN },
  'auth-open-banking': { action: SET_TOKEN_LOGIN },
  'cashback-info': { navigate: pushToCashbackInfoFromDeeplink },
};

/**
 * The same object as the common map, so an entry added there reaches both brands.
 */
export const deepLinksFidelityKE = fidelityCommon;
/**
 * The spread comes first, so an entry below it would replace a common one with the same key.
 */
export const deepLinksFidelityRU: LinkMap = {
  ...fidelityCommon,
  'minhas-preferencias': { navigate: pushToPreferencesFromDeeplink },
  vinorra: { navigate: pushToWineClubWebViewFromHome },
};

/**
 * Most of these keys share one action, which dynamicLinkSaga hands to openShopLink. There the
 * productUrl selects the step to run, and for links that name an order, 'user' selects the STORE
 * shop and 'user-info' the ADEGA shop. getDeepLinks spreads this map after the loyalty one, so on
 * a shared key this entry would win.
 */
export const deepLinkEcomCommon: LinkMap = {
  categoria: { action: DEEP_LINK_ECOMMERCE },
  secoes: { action: DEEP_LINK_ECOMMERCE },
  produto: { action: DEEP_LINK_ECOMMERCE },
  especial: { action: DEEP_LINK_ECOMMERCE },
  user: { action: DEEP_LINK_ECOMMERCE },
  home: { action: DEEP_LINK_ECOMMERCE },
  'user-info': { action: DEEP_LINK_ADEGA },
  'compra-programada': { navigate: pushToScheduledPurchaseFromDeeplink },
};

/** Shops that the other brand lacks. */
const deepLinkEcomRU: LinkMap = {
  cozivo: { action: DEEP_LINK_ECOMMERCE },
  'cozivo-encomendas': { navigate: pushToCozivoOrders },
  samehour: { action: DEEP_LINK_ECOMMERCE },
};

/** All link targets of this brand, by key. */
export const getDeepLinks = (): LinkMap => ({
  ...brandSelect({ ru: deepLinksFidelityRU, ke: deepLinksFidelityKE }),
  ...deepLinkEcomCommon,
  ...brandSelect({ ru: deepLinkEcomRU, ke: {} }),
});
