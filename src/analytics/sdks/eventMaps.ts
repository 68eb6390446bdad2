/*
 * Assigns event names to handlers, one map for each SDK. The dispatcher calls the entry with the
 * event's own name, or else "*", so adding a named entry takes that event away from the "*"
 * handler. The handlers are read once, when this module loads, and are later called without their
 * class, so a plain method among them cannot rely on `this`.
 */
import { ZOVAnalyticsSdksEnum } from '@/core/enums/ZOVAnalyticsSdksEnum';

import { AdobeSdk } from './AdobeSdk';
import { AdverioSdk } from './AdverioSdk';
import { AppsflyerSdk } from './AppsflyerSdk';
import type { SdkEvents } from './createSdkDispatcher';
import { FirebaseSdk } from './FirebaseSdk';
import { SmartlookSdk } from './SmartlookSdk';

export { createSdkDispatcher } from './createSdkDispatcher';

export const adobeEvents: SdkEvents = {
  open_screen: AdobeSdk.openScreen,
  interaction: AdobeSdk.interaction,
  login: AdobeSdk.login,
  register: AdobeSdk.register,
  search: AdobeSdk.search,
  add_to_cart: AdobeSdk.addToCart,
  banner_click: AdobeSdk.bannerClick,
  shippingSelect: AdobeSdk.shippingSelect,
  shippingImpression: AdobeSdk.shippingImpression,
  rebuy: AdobeSdk.rebuy,
  click_active_md: AdobeSdk.activatePromotion,
  click_active_all_promotions: AdobeSdk.activateAllPromotions,
  click_active_md_categoria: AdobeSdk.categoryMoreOptions,
  banner_impression: AdobeSdk.bannerImpression,
  '*': AdobeSdk.legacyHandler,
};

/**
 * An event named here replaces the legacy handling for AppsFlyer alone; the other SDKs decide by
 * their own maps.
 */
export const appsflyerEvents: SdkEvents = {
  open_screen: AppsflyerSdk.openScreen,
  banner_click: AppsflyerSdk.bannerClick,
  click_active_md: AppsflyerSdk.activatePromotion,
  '*': AppsflyerSdk.legacyHandler,
};

/**
 * Apart from screen views, all events share one handler.
 */
export const firebaseEvents: SdkEvents = {
  open_screen: FirebaseSdk.openScreen,
  '*': FirebaseSdk.defaultHandler,
};

export const adverioEvents: SdkEvents = {
  ecommerce_purchase: AdverioSdk.ecommercePurchase,
  '*': AdverioSdk.legacyHandler,
};

/**
 * With no named entries, this handler also gets screen views.
 */
export const smartlookEvents: SdkEvents = { '*': SmartlookSdk.defaultHandler };

/** Event handlers by SDK. Google Analytics has none, since it receives its events from Firebase. */
export const eventMaps: { readonly [S in ZOVAnalyticsSdksEnum]?: SdkEvents } = {
  [ZOVAnalyticsSdksEnum.Adobe]: adobeEvents,
  [ZOVAnalyticsSdksEnum.Appsflyer]: appsflyerEvents,
  [ZOVAnalyticsSdksEnum.Firebase]: firebaseEvents,
  [ZOVAnalyticsSdksEnum.Adverio]: adverioEvents,
  [ZOVAnalyticsSdksEnum.Smartlook]: smartlookEvents,
};
