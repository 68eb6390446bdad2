import { call, fork, join, put, race, take } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK, jumpToCozivo } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK, jumpToEcom } from '@/core/navigation/ecomStack';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { isOpenInTab } from '@/core/navigation/rootNavigation';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { select } from '@/core/state';
import { navigateToEcom, setCurrentEcom } from '@/features/ecomCore/actions';

import { CONTINUE_DEEP_LINK, type deepLinksAdega, type deepLinksEcommerce, REDIRECT_DEEP_LINK } from './actions';
import { firstSegment } from './parseLink';
import { namesOrder, shopSteps } from './shopSteps';

const { STORE, ADEGA, SAME_HOUR, COZIVO_ORDERS, SHOPGO } = ZOVEcomTypeEnum;

const shops = {
  [STORE]: { stack: ECOM_STACK, jump: jumpToEcom },
  [ADEGA]: { stack: ADEGA_STACK, jump: jumpToAdega },
  [SAME_HOUR]: { stack: SAME_HOUR_STACK, jump: jumpToSameHour },
  [COZIVO_ORDERS]: { stack: COZIVO_ORDERS_STACK, jump: jumpToCozivo },
};

/** Whose orders a key names. */
const orderShops: Readonly<Record<string, typeof STORE | typeof ADEGA>> = { user: STORE, 'user-info': ADEGA };

const variantOf = (link: string) => Object.values(ZOVEcomTypeEnum).find((variant) => variant === firstSegment(link));

/** The shop that runs; the grocery store when none does, and nothing in shop and go. */
function* findShop() {
  const running = yield* select(({ ecomCore }) => ecomCore.currentRunning);
  if (running === SHOPGO) return undefined;
  return running && running in shops ? (running as keyof typeof shops) : STORE;
}

/** Goes to the shop, whose customer may first have to choose the delivery. Whether the link still counts then. */
function* untilHomeIsShown(shop: keyof typeof shops) {
  const { stack, jump } = shops[shop];
  const isThere = isOpenInTab(stack.TAB_NAME, stack.SCREEN.HOME);
  yield* put(navigateToEcom(shop));
  const jumping = yield* fork(navigateToDeepLink, jump);
  if (isThere) {
    yield* join(jumping);
    return true;
  }
  const { newer } = yield* race({ home: take(CONTINUE_DEEP_LINK), newer: take(REDIRECT_DEEP_LINK) });
  return !newer;
}

function* handleRedirectDeepLink({ link = '', productUrl = '', ecomPathUrl = '' }: ShopLink['payload']) {
  const variant = variantOf(link);
  if (variant) yield* put(setCurrentEcom(variant));
  const step = Object.hasOwn(shopSteps, productUrl) ? shopSteps[productUrl] : undefined;
  const orderShop = namesOrder(productUrl, ecomPathUrl) ? orderShops[productUrl] : undefined;
  if (step && orderShop) {
    // Whoever asks for an order need not choose the delivery of the next one.
    yield* put(setCurrentEcom(orderShop));
    yield* call(navigateToDeepLink, shops[orderShop].jump, () => {});
    yield* call(step, ecomPathUrl);
    return;
  }
  const shop = yield* findShop();
  if (!shop) return;

  const isDeliveryOpen = yield* select(({ dynamicLink }) => dynamicLink.isBeforeDeliveryOpt);
  if (isDeliveryOpen) {
    if (!(yield* untilHomeIsShown(shop))) return;
  } else {
    // What a link names of the meal-kit store opens in the grocery store.
    yield* put(setCurrentEcom(shop === COZIVO_ORDERS && step ? STORE : shop));
    if (!step) yield* call(navigateToDeepLink, shops[shop].jump);
  }
  if (step) yield* call(step, ecomPathUrl);
}

type ShopLink = ReturnType<typeof deepLinksEcommerce | typeof deepLinksAdega>;

/** Opens what the link names in the shop that it names, or else in the one that runs. */
export function* openShopLink({ payload }: ShopLink) {
  try {
    yield* handleRedirectDeepLink(payload);
  } catch (error) {
    ToastrService.show('unexpected:error');
    throw error;
  }
}
