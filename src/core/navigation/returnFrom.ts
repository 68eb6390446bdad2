import { jumpTo } from './navigate';
import { isOpenInTab, rootRoutes } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';
import { untilRoutes } from './untilRoutes';

function currentTab() {
  const { routes = [], index = 0 } = rootRoutes().find(({ name }) => name === ROOT_STACKS.TABBAR)?.state ?? {};
  return routes[index]?.name;
}

/** By screen, the latest call: a screen has one way back. */
const waiting = new Map<string, object>();

/**
 * Opens a screen of another tab. Who leaves it is back in the tab that it was opened from, not in the one that happens to
 * hold it.
 */
export async function returnFrom(tab: string, screen: string, open: () => unknown) {
  const from = currentTab();
  const own = {};
  waiting.set(screen, own);
  const isOver = () => waiting.get(screen) !== own;
  await open();
  if (!from || from === tab) return;
  await untilRoutes(() => isOver() || isOpenInTab(tab, screen));
  await untilRoutes(() => isOver() || !isOpenInTab(tab, screen));
  if (!isOver() && currentTab() === tab) jumpTo(from);
}
