import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';

export const ROOT_STACKS = {
  LOGIN: 'loginStack',
  LOADING: 'loadingStack',
  TABBAR: 'tabBarStack',
  WEBVIEW: 'webview',
  PRIZE_REGULATION: 'prize-regulation',
  MAINTENANCE: 'maintenance',
} as const;

/** Names of tabs that aren't defined by a stack's route table. */
export const TAB = {
  TAB_FIDELITY: 'tab-fidelity',
  TAB_HOME: 'tab-home',
  TAB_MY_DISCOUNT: 'my-discounts-tab',
  TAB_GUIDED_PURCHASE: 'guided-purchase-fidelity-tab',
  TAB_ECOM: 'tab-ecom',
  TAB_SCAN_AND_GO: 'scan-and-go-tab',
  TAB_MENU: `${ZOVAppProductEnum.FIDELITY} - Menu`,
  TAB_QR: 'leitor-qr-code',
  TAB_NUR_OPEN_BANKING: 'tab-nur-open-banking',
  TAB_MY_ORDERS: 'tab-home-fidelity-meus-pedidos',
} as const;

/** Value of the loading screen's `screenOrigin`, with which it covers the app without starting it. */
export const SCREEN_ORIGIN = { NAVIGATE_TO_DEEPLINK: 'navigateToDeepLink' } as const;

/** Names without a product prefix. The tab bar has no such routes and therefore opens its first tab. */
export const HOME_APP_STACK = {
  HOME: 'Início',
  PREFERENCES: 'Minhas Preferencias',
  NOTIFICATION: 'Notificacoes',
} as const;

export const ROUTE_CHANGE_TYPE = {
  RESET: 'NAVIGATION.ROUTE_CHANGE_TYPE_RESET',
  PUSH: 'NAVIGATION.ROUTE_CHANGE_TYPE_PUSH',
  POP: 'NAVIGATION.ROUTE_CHANGE_TYPE_POP',
  POP_TO: 'NAVIGATION.ROUTE_CHANGE_TYPE_POP_TO',
  REPLACE: 'NAVIGATION.ROUTE_CHANGE_TYPE_REPLACE',
  REPLACE_STACK: 'NAVIGATION.ROUTE_CHANGE_TYPE_RESET_STACK',
} as const;
export type ROUTE_CHANGE_TYPE = (typeof ROUTE_CHANGE_TYPE)[keyof typeof ROUTE_CHANGE_TYPE];
