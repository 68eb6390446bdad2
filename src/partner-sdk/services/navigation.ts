import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

import { isStandalone } from '../config/environments';
import type { RouteName } from '../navigation/routeNames';

/**
 * Params of the routes that take any. Each page adds its own; the type includes undefined if they are optional:
 * `declare module '../services/navigation' { interface RouteParams { Search: SearchParams | undefined } }`
 */
export interface RouteParams {}

/** Props of the page for a route. */
export interface PageProps<Name extends keyof RouteParams> {
  readonly route: { readonly params: RouteParams[Name] };
}

/** The arguments after a route's name. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? undefined extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
  : [];

const RECHECK_INTERVAL_MS = 500;

// Tabs of the standalone app, which are nested in its route "Home".
const tabs = new Set(['HomePage', 'Explore', 'MyExchanges', 'TaxReceipt']);

/** Returns a route's name and params for this app: in the standalone app the home is the first tab. */
function placeOf(name: RouteName, ...[params]: readonly [object?]): [string, object?] {
  if (!isStandalone) return [name, params];
  if (name === 'Home' && !(params && 'screen' in params)) return ['Home', { screen: 'HomePage', params }];
  return tabs.has(name) ? ['Home', { screen: name, params }] : [name, params];
}

/** Attached to the programme's own navigation container. */
export const navigationRef = createNavigationContainerRef();
/** True while `OrbyEntry` is mounted. */
export const isReadyRef = { current: false };

let endedVisits = 0;

/** Called when the programme closes. Late responses of this visit must not open pages in the next one. */
export function endVisit() {
  endedVisits++;
}

/** Returns navigation functions that do nothing once the current visit has ended. */
export function getCurrentVisit() {
  const visit = endedVisits;
  const hasEnded = () => endedVisits !== visit;

  /** Returns to the route if the stack holds it. Retries until the navigation container is ready. */
  function navigate<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
    if (hasEnded()) return;
    if (isReadyRef.current && navigationRef.isReady()) {
      navigationRef.dispatch(CommonActions.navigate(...placeOf(name, ...(params as [object?])), { pop: true }));
    } else setTimeout(() => navigate(name, ...params), RECHECK_INTERVAL_MS);
  }

  /** Leaves an error page for this route, so that "back" doesn't return to the error. */
  function leaveTo<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
    if (hasEnded()) return;
    goBack();
    navigate(name, ...params);
  }
  return {
    hasEnded,
    navigate,
    leaveTo,
    goBack() {
      if (!hasEnded()) goBack();
    },
  };
}

export const navigate = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) =>
  getCurrentVisit().navigate(name, ...params);

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** For pages that may be the first one on the stack. */
export function goBackOrHome() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else resetTo('Home');
}

export function push<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(...placeOf(name, ...(params as [object?]))));
}

/** Replaces the current page, so that "back" skips it. */
export function replace<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(...placeOf(name, ...(params as [object?]))));
}

interface Stack {
  readonly index?: number;
  readonly routes: readonly { readonly name: RouteName; readonly params?: object | undefined }[];
}

export function reset({ routes, ...others }: Stack) {
  const placed = routes.map((route) => {
    const [name, params] = placeOf(route.name, route.params);
    return { ...route, name, params };
  });
  if (navigationRef.isReady()) navigationRef.resetRoot({ ...others, routes: placed } as PartialState<NavigationState>);
}

/** Makes this route the only one on the stack. */
export const resetTo = (name: RouteName) => reset({ routes: [{ name }] });
