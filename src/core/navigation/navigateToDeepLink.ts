import { rootRoutes } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';
import { waitForRoutes } from './waitForRoutes';

const tabs = () => rootRoutes().find(({ name }) => name === ROOT_STACKS.TABBAR)?.state;

function isTabOpen() {
  const { routes = [], index = 0 } = tabs() ?? {};
  return !!routes[index]?.state;
}

let latest = 0;

/**
 * Shows the tab as soon as there are tabs, and opens the screen as soon as the tab's stack can hold it. A later call
 * takes the place of one that still waits.
 */
export async function navigateToDeepLink(jumpToTab: () => void, pushToScreen?: () => void) {
  const own = ++latest;
  await waitForRoutes(() => own !== latest || !!tabs());
  if (own !== latest) return;
  jumpToTab();
  if (!pushToScreen) return;
  await waitForRoutes(() => own !== latest || isTabOpen());
  if (own === latest) pushToScreen();
}
