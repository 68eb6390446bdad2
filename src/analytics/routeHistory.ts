import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { objectEquals } from '@/utils/objects';

import type { RouteRecord } from './EventData';

interface ShownRoute extends RouteRecord {
  readonly params: Readonly<Record<string, unknown>>;
}
const none: ShownRoute = { name: '', params: {} };

/** The last two screens as analytics see them. A record is replaced, never changed: events keep theirs. */
export const routes = { currentRoute: none, previousRoute: none };

/** Navigators, not screens. */
const containers: readonly string[] = [ROOT_STACKS.TABBAR, ECOM_STACK.TAB_NAME];

/** A route tells analytics what it shows in the param `analyticParams`. */
export function updateRoutesHistory({ name, params }: RouteRecord, isScreenView = false) {
  if (containers.includes(name)) return;
  const { currentRoute } = routes;
  const isOther = name !== currentRoute.name;
  // Only a new screen and a screen view say by leaving them out that there are none.
  const defaultParams = isOther || isScreenView ? {} : currentRoute.params;
  const { analyticParams: shown = defaultParams } = (params ?? {}) as {
    readonly analyticParams?: ShownRoute['params'];
  };
  if (isOther) routes.previousRoute = currentRoute;
  if (isOther || !objectEquals(shown, currentRoute.params)) routes.currentRoute = { name, params: shown };
}
