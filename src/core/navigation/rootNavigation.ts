import { CommonActions } from '@react-navigation/native';

import type { ZOVCommonScreenNavigationActionsEnum } from '../enums/ZOVCommonScreenNavigationActionsEnum';
import { getCurrentRoute, jumpTo, push, type TabTarget } from './navigate';
import { navigationRef } from './navigationRef';
import { HOME_APP_STACK, ROOT_STACKS, SCREEN_ORIGIN, TAB } from './rootRoutes';

/**
 * Resets the app to a single root route. Other routes are removed: after a sign-out, going back must not lead to the
 * signed-in customer's screens, even if a web view covered them.
 */
export function replaceRoot(name: string, screen?: string, params?: object) {
  resetRoot([{ name, params: { ...(screen ? { screen } : {}), ...params } }]);
}

function resetRoot(routes: { readonly name: string; readonly params?: object | undefined }[]) {
  const target = navigationRef.isReady() && navigationRef.getRootState()?.key;
  if (target) navigationRef.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target });
}

export const rootRoutes = () => (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []);

const isCover = ({ name, params }: { readonly name: string; readonly params?: object | undefined }) =>
  name === ROOT_STACKS.LOADING &&
  (params as { screenOrigin?: string } | undefined)?.screenOrigin === SCREEN_ORIGIN.NAVIGATE_TO_DEEPLINK;

/** Whether a link is being opened, behind the loading screen. */
export const isLinkOpening = () => rootRoutes().some(isCover);

/** Returns the key of the current route, ignoring a loading screen that covers it. */
export function routeBelowCover() {
  let route = rootRoutes().findLast((one) => !isCover(one));
  while (route?.state) {
    const { routes, index = routes.length - 1 }: NonNullable<typeof route.state> = route.state;
    route = routes[index] as typeof route;
  }
  return route?.key;
}

/** Whether the tab bar is mounted, which requires a signed-in customer. */
export const hasHome = () => rootRoutes().some(({ name }) => name === ROOT_STACKS.TABBAR);

/** Whether the start has finished and opened the first screen. */
export const hasStarted = () => hasHome() || rootRoutes().some(({ name }) => name === ROOT_STACKS.LOGIN);

const stackOf = (tab: string) =>
  rootRoutes()
    .find(({ name }) => name === ROOT_STACKS.TABBAR)
    ?.state?.routes.find(({ name }) => name === tab)?.state;

/** Whether the tab is mounted, so that it can open screens. */
export const isTabMounted = (tab: string) => !!stackOf(tab);

/** Whether the tab's stack contains the screen, visible or not. */
export const isOpenInTab = (tab: string, screen: string) => !!stackOf(tab)?.routes.some(({ name }) => name === screen);

/** Restarts the app's start sequence. */
export const replaceToLoading = () => replaceRoot(ROOT_STACKS.LOADING);

/** Does nothing if the maintenance screen is already open. */
export function replaceToAppUnderMaintenance() {
  if (getCurrentRoute()?.name !== ROOT_STACKS.MAINTENANCE) replaceRoot(ROOT_STACKS.MAINTENANCE);
}

export interface HomeParams {
  readonly action?: ZOVCommonScreenNavigationActionsEnum | '';
}

/** Resets the app to the first tab. */
export const replaceToHome = (params?: HomeParams) => replaceRoot(ROOT_STACKS.TABBAR, HOME_APP_STACK.HOME, params);

/** Covers the app while a deep link opens, until `removeStackLoading`. */
export const pushToLoading = () => push(ROOT_STACKS.LOADING, { screenOrigin: SCREEN_ORIGIN.NAVIGATE_TO_DEEPLINK });

/** Keeps the loading screen that starts the app. */
export function removeStackLoading() {
  const routes = rootRoutes();
  const others = routes.filter((route) => !isCover(route));
  if (others.length > 0 && others.length < routes.length) resetRoot(others);
}

export const jumpToQrCodeReader = (params?: TabTarget) => jumpTo(TAB.TAB_QR, params);
export const jumpToNurOpenBanking = (params?: TabTarget) => jumpTo(TAB.TAB_NUR_OPEN_BANKING, params);
export const jumpToMenu = (params?: TabTarget) => jumpTo(TAB.TAB_MENU, params);
