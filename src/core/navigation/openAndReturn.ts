import { jumpTo } from './navigate';
import { isOpenInTab, rootRoutes } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';
import { waitForRoutes } from './waitForRoutes';

function currentTab() {
  const { routes = [], index = 0 } = rootRoutes().find(({ name }) => name === ROOT_STACKS.TABBAR)?.state ?? {};
  return routes[index]?.name;
}

/** Latest call by screen. */
const waiting = new Map<string, object>();

/** Opens a screen of another tab. Going back returns to the original tab. */
export async function openAndReturn(tab: string, screen: string, open: () => unknown) {
  const from = currentTab();
  const own = {};
  waiting.set(screen, own);
  const isOver = () => waiting.get(screen) !== own;
  await open();
  if (!from || from === tab) return;
  await waitForRoutes(() => isOver() || isOpenInTab(tab, screen));
  await waitForRoutes(() => isOver() || !isOpenInTab(tab, screen));
  if (!isOver() && currentTab() === tab) jumpTo(from);
}
