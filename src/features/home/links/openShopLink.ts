import { call, fork, put, race, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import {
  CONTINUE_DEEP_LINK,
  type deepLinksAdega,
  type deepLinksEcommerce,
  REDIRECT_DEEP_LINK,
} from '@/core/links/actions';
import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK, jumpToCozivo } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK, jumpToEcom } from '@/core/navigation/ecomStack';
import { navigate, popTo } from '@/core/navigation/navigate';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { currentTab, openAndReturn, stayInTab } from '@/core/navigation/openAndReturn';
import { isOpenInTab, isTabMounted } from '@/core/navigation/rootNavigation';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { waitForRoutes } from '@/core/navigation/waitForRoutes';
import { navigateToEcom, setCurrentEcom } from '@/core/shop/actions';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

import { firstSegment } from './parseLink';
import { namesOrder, shopSteps } from './shopSteps';

const { STORE, ADEGA, SAME_HOUR, COZIVO_ORDERS, SHOPGO } = ZOVEcomTypeEnum;

const shops = {
  [STORE]: { stack: ECOM_STACK, jump: jumpToEcom },
  [ADEGA]: { stack: ADEGA_STACK, jump: jumpToAdega },
  [SAME_HOUR]: { stack: SAME_HOUR_STACK, jump: jumpToSameHour },
  [COZIVO_ORDERS]: { stack: COZIVO_ORDERS_STACK, jump: jumpToCozivo },
};

/** Shop whose orders a link key opens. */
const orderShops: Readonly<Record<string, typeof STORE | typeof ADEGA>> = { user: STORE, 'user-info': ADEGA };

const variantOf = (link: string) => Object.values(ZOVEcomTypeEnum).find((variant) => variant === firstSegment(link));

/** The running shop, the grocery store when none runs, undefined in shop and go. */
function* findShop() {
  const running = yield* select(selectCurrentRunning);
  if (running === SHOPGO) return undefined;
  return running && running in shops ? (running as keyof typeof shops) : STORE;
}

/**
 * Whether the current cart belongs to another shop, so that the customer must first choose a delivery option in this
 * one.
 */
function* needsOwnCart(shop: keyof typeof shops) {
  const cartShop = (yield* select(selectBasketGroup))?.storeTypeUrl;
  return !!cartShop && cartShop !== shop;
}

/**
 * Whether the shop's home is open with a cart and a delivery of its own. A failed request can leave the home without a
 * cart, and a look at another shop without the delivery.
 */
function* isReady(shop: keyof typeof shops) {
  const { stack } = shops[shop];
  const cartShop = (yield* select(selectBasketGroup))?.storeTypeUrl;
  const deliveryShop = yield* select(({ deliveryOptions }) => deliveryOptions.lastFetchDepartment ?? shop);
  return isOpenInTab(stack.TAB_NAME, stack.SCREEN.HOME) && cartShop === shop && deliveryShop === shop;
}

/** Waits until this shop's home is open. Other shops dispatch the same action. */
function* waitForShop(shop: keyof typeof shops) {
  do yield* take(CONTINUE_DEEP_LINK);
  while (!(yield* isReady(shop)));
}

/**
 * Opens the shop, where the customer may have to choose a delivery option first. Returns false if another link came
 * meanwhile.
 */
function* waitForShopHome(shop: keyof typeof shops) {
  const isThere = yield* isReady(shop);
  yield* put(navigateToEcom(shop));
  const { jump, stack } = shops[shop];
  if (isThere) {
    yield* call(navigateToDeepLink, jump);
    return true;
  }
  // Another screen of the shop may be open, such as an order, from which the customer couldn't continue.
  yield* fork(navigateToDeepLink, jump, () => navigate(stack.SCREEN.DELIVERY));
  const { newer } = yield* race({ home: call(waitForShop, shop), newer: take(REDIRECT_DEEP_LINK) });
  return !newer;
}

/** Whether a return to the loyalty home has closed the shop's screens. */
const isClosed = (shop: keyof typeof shops) => !isTabMounted(shops[shop].stack.TAB_NAME);

/** Shows the home of an open shop, also if the customer has opened an order or a product above it. */
function showHome(shop: keyof typeof shops) {
  const { jump, stack } = shops[shop];
  const { HOME } = stack.SCREEN;
  const target = isClosed(shop) ? { screen: HOME, initial: false } : undefined;
  return navigateToDeepLink(
    () => jump(target),
    () => {
      if (isOpenInTab(stack.TAB_NAME, HOME)) popTo(HOME);
    },
  );
}

function* handleRedirectDeepLink({ link = '', productUrl = '', ecomPathUrl = '' }: ShopLink['payload']) {
  const variant = variantOf(link);
  if (variant) yield* put(setCurrentEcom(variant));
  const step = Object.hasOwn(shopSteps, productUrl) ? shopSteps[productUrl] : undefined;
  const orderShop = namesOrder(productUrl, ecomPathUrl) ? orderShops[productUrl] : undefined;
  if (step && orderShop) {
    // Orders need no delivery option.
    yield* put(setCurrentEcom(orderShop));
    const { jump, stack } = shops[orderShop];
    const { ORDER_TRACKING } = stack.SCREEN;
    // A link may start the app: then going back leads to the home.
    yield* call(waitForRoutes, () => !!currentTab());
    yield* call(openAndReturn, stack.TAB_NAME, ORDER_TRACKING, () =>
      navigateToDeepLink(jump, () => navigate(ORDER_TRACKING)),
    );
    yield* call(step, ecomPathUrl);
    return;
  }
  stayInTab();
  const running = yield* findShop();
  if (!running) return;
  // The same-hour store has no specials.
  const shop = running === SAME_HOUR && productUrl === 'especial' ? STORE : running;

  // Products and lists of the meal-kit store open in the grocery store.
  const target = shop === COZIVO_ORDERS && step ? STORE : shop;
  const isDeliveryOpen = yield* select(({ dynamicLink }) => dynamicLink.isBeforeDeliveryOpt);
  if (isDeliveryOpen) {
    if (!(yield* waitForShopHome(shop))) return;
  } else if (step && (yield* needsOwnCart(target))) {
    if (!(yield* waitForShopHome(target))) return;
  } else {
    yield* put(setCurrentEcom(target));
    if (!step || isClosed(target)) yield* call(showHome, target);
  }
  if (step) yield* call(step, ecomPathUrl);
}

type ShopLink = ReturnType<typeof deepLinksEcommerce | typeof deepLinksAdega>;

/** Opens what a link names, in the shop that it names or in the running one. */
export function* openShopLink({ payload }: ShopLink) {
  try {
    yield* handleRedirectDeepLink(payload);
  } catch (error) {
    ToastrService.show('unexpected:error');
    throw error;
  }
}
