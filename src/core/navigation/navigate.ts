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

/** Does nothing if no container is mounted or no navigator has the route. */
function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** All param names that each route has been opened with. */
const paramNames = new Map<string, Set<string>>();

function registerParams({ name, params = {} }: RouteTarget) {
  const names = paramNames.get(name) ?? new Set();
  for (const param of Object.keys(params)) names.add(param);
  paramNames.set(name, names);
  return names;
}

/**
 * Opens the route, or returns to it if the stack already contains it. Params that the screen has set itself are kept;
 * params of the previous call that are missing now become undefined. Declare a route's params as an interface beside
 * its `push…` function, and use it there and in the screen: `pushToProduct = (params: ProductParams) =>
 * navigate(SCREEN.PRODUCT, params)` and `ScreenProps<ProductParams>`.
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

/** Replaces the current route with a new one. `screen` is the initial route of its own navigator. */
export const replace = (name: string, screen?: string, params?: object) =>
  dispatch(StackActions.replace(name, { ...(screen === undefined ? {} : { screen }), ...params }));

/** Replaces the routes of the nearest navigator that has all of these, and shows the last one. */
export function reset(routes: readonly RouteTarget[]) {
  routes.forEach(registerParams);
  dispatch(CommonActions.reset({ index: routes.length - 1, routes: routes.map((route) => ({ ...route })) }));
}

export const pop = (count = 1) => dispatch(StackActions.pop(count));

/** Returns to this route of the current stack, which keeps its params. */
export const popTo = (name: string) => dispatch(StackActions.popTo(name, undefined, { merge: true }));

export const popToTop = () => dispatch(StackActions.popToTop());

export const goBack = () => dispatch(CommonActions.goBack());

/** Route to open in a tab's own navigator, instead of the last one shown. */
export interface TabTarget {
  readonly screen?: string;
  readonly params?: object;
  /** False opens the screen above the navigator's first one. */
  readonly initial?: boolean;
  /** Replaces all routes of the tab's navigator. */
  readonly state?: { readonly routes: readonly RouteTarget[] };
}

export const jumpTo = (tab: string, params?: TabTarget) => dispatch(TabActions.jumpTo(tab, params));

export const setNavigationParams = (params: object) => dispatch(CommonActions.setParams(params));

/** Returns the innermost focused route. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** Returns the keys of the focused routes, outermost first. */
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
 * Returns a function that tells whether the current screen is still shown. While a tab opens, its first screen isn't
 * known yet: then the tab counts.
 */
export function watchScreen() {
  const before = getCurrentRoute()?.key;
  return () => focusedKeys().includes(before);
}

/** Returns the route below the current one in its stack. */
export function getPreviousRoute() {
  let state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    const inner = state.routes[state.index]?.state as NavigationState | undefined;
    if (!inner) return state.type === 'stack' ? state.routes[state.index - 1] : undefined;
    state = inner;
  }
  return undefined;
}
