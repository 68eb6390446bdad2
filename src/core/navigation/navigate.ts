import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
  TabActions,
} from '@react-navigation/native';

import { navigationRef } from './navigationRef';

export interface RouteTarget {
  readonly name: string;
  readonly params?: object | undefined;
}

/** Does nothing while no container is mounted or when no navigator holds the route. */
function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** The names of the params that each route was opened with so far. */
const paramNames = new Map<string, Set<string>>();

function registerParams({ name, params = {} }: RouteTarget) {
  const names = paramNames.get(name) ?? new Set();
  for (const param of Object.keys(params)) names.add(param);
  paramNames.set(name, names);
  return names;
}

/**
 * Opens the route, or goes back to it where the stack already holds it. What its screen wrote into its own params stays;
 * what it was opened with before and isn't given now becomes undefined.
 *
 * Give a route's params one interface beside its `push…` function, and name it there and in its screen:
 * `pushToProduct = (params: ProductParams) => navigate(SCREEN.PRODUCT, params)` and `ScreenProps<ProductParams>`.
 */
export function navigate(name: string, params?: object) {
  const names = registerParams({ name, params });
  const missing = Object.fromEntries(Array.from(names, (param) => [param, undefined]));
  const all = names.size ? { ...missing, ...params } : undefined;
  dispatch(CommonActions.navigate(name, all, { pop: true, merge: true }));
}

/** Always opens a new route. */
export function push(name: string, params?: object) {
  registerParams({ name, params });
  dispatch(StackActions.push(name, params));
}

/** Puts a new route in the place of the current one; `screen` names the route that its own navigator opens on. */
export const replace = (name: string, screen?: string, params?: object) =>
  dispatch(StackActions.replace(name, { ...(screen === undefined ? {} : { screen }), ...params }));

/** Replaces the nearest navigator that knows all these routes by them; shows the last one. */
export function reset(routes: readonly RouteTarget[]) {
  routes.forEach(registerParams);
  dispatch(CommonActions.reset({ index: routes.length - 1, routes: routes.map((route) => ({ ...route })) }));
}

export const pop = (count = 1) => dispatch(StackActions.pop(count));

export const popToTop = () => dispatch(StackActions.popToTop());

export const goBack = () => dispatch(CommonActions.goBack());

/** Which route of a tab's own navigator to open, if not the one shown last. */
export interface TabTarget {
  readonly screen?: string;
  readonly params?: object;
  /** All routes of its navigator, in place of those that it holds. */
  readonly state?: { readonly routes: readonly RouteTarget[] };
}

export const jumpTo = (tab: string, params?: TabTarget) => dispatch(TabActions.jumpTo(tab, params));

export const setNavigationParams = (params: object) => dispatch(CommonActions.setParams(params));

/** The innermost route that has the focus. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** The keys of the routes that have the focus, from the root's to the innermost. */
function focusedKeys() {
  const keys: (string | undefined)[] = [];
  let state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    const route = state.routes[state.index];
    keys.push(route?.key);
    state = route?.state as NavigationState | undefined;
  }
  return keys;
}

/**
 * Returns a function that tells whether the current screen is still shown. The first screen of a tab that is just
 * opening is not known yet: the tab stands for it.
 */
export function watchScreen() {
  const before = getCurrentRoute()?.key;
  return () => focusedKeys().includes(before);
}

/** The route below the current one in its stack. */
export function getPreviousRoute() {
  let state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    const inner = state.routes[state.index]?.state as NavigationState | undefined;
    if (!inner) return state.type === 'stack' ? state.routes[state.index - 1] : undefined;
    state = inner;
  }
  return undefined;
}
