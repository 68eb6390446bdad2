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
 * Opens a tab once the tab bar is mounted, and then a screen once the tab's stack is mounted. A later call replaces one
 * that is still waiting.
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
