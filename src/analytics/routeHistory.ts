import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { objectEquals } from '@/utils/objects';

import type { RouteRecord } from './EventData';

interface ShownRoute extends RouteRecord {
  readonly params: Readonly<Record<string, unknown>>;
}
const none: ShownRoute = { name: '', params: {} };

/** The last two screens. Entries are replaced and never mutated, since events keep references to them. */
export const routes = { currentRoute: none, previousRoute: none };

/** Routes that contain navigators instead of screens. */
const containers: readonly string[] = [ROOT_STACKS.TABBAR, ECOM_STACK.TAB_NAME];

/** Updates the history. A route's param `analyticParams` describes its content. */
export function updateRoutesHistory({ name, params }: RouteRecord, isScreenView = false) {
  if (containers.includes(name)) return;
  const { currentRoute } = routes;
  const isOther = name !== currentRoute.name;
  // Only for a new screen or a screen view do missing params mean that there are none.
  const defaultParams = isOther || isScreenView ? {} : currentRoute.params;
  const { analyticParams: shown = defaultParams } = (params ?? {}) as {
    readonly analyticParams?: ShownRoute['params'];
  };
  if (isOther) routes.previousRoute = currentRoute;
  if (isOther || !objectEquals(shown, currentRoute.params)) routes.currentRoute = { name, params: shown };
}
