import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

import { isAlone } from '../config/environments';

const RECHECK_INTERVAL_MS = 500;

// The tabs of the programme's own app, which lie inside its home.
const tabs = new Set(['HomePage', 'Explore', 'MyExchanges', 'TaxReceipt']);

/** Where a route lies in this app, with its params. The home is its first tab. */
function placeOf(name: string, params?: object): [string, object?] {
  if (!isAlone) return [name, params];
  if (name === 'Home' && !params) return ['Home', { screen: 'HomePage' }];
  return tabs.has(name) ? ['Home', { screen: name, params }] : [name, params];
}

/** The programme's own container, bound by its entry. */
export const navigationRef = createNavigationContainerRef();
/** True while the entry is mounted. */
export const isReadyRef = { current: false };

let endedVisits = 0;

/** Called when the programme is left: what earlier requests still have to show must not cover the next visit. */
export function endVisit() {
  endedVisits++;
}

/** Opens screens during the present visit only. */
export function getCurrentVisit() {
  const visit = endedVisits;
  const hasEnded = () => endedVisits !== visit;

  /** Returns to the route if the stack holds it. Waits until the programme is drawn. */
  function navigate(name: string, params?: object) {
    if (hasEnded()) return;
    if (isReadyRef.current && navigationRef.isReady()) {
      navigationRef.dispatch(CommonActions.navigate(...placeOf(name, params), { pop: true }));
    } else setTimeout(() => navigate(name, params), RECHECK_INTERVAL_MS);
  }
  return {
    hasEnded,
    navigate,
    goBack() {
      if (!hasEnded()) goBack();
    },
  };
}

export const navigate = (name: string, params?: object) => getCurrentVisit().navigate(name, params);

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** The way back of a page that may also be the first one. */
export function goBackOrHome() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else resetTo('Home');
}

export function push(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(...placeOf(name, params)));
}

/** The page that shows is skipped on the way back. */
export function replace(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(...placeOf(name, params)));
}

interface Stack {
  readonly index?: number;
  readonly routes: readonly { readonly name: string; readonly params?: object | undefined }[];
}

export function reset({ routes, ...others }: Stack) {
  const placed = routes.map((route) => {
    const [name, params] = placeOf(route.name, route.params);
    return { ...route, name, params };
  });
  if (navigationRef.isReady()) navigationRef.resetRoot({ ...others, routes: placed } as PartialState<NavigationState>);
}

/** Leaves this route alone on the stack. */
export const resetTo = (name: string) => reset({ routes: [{ name }] });
