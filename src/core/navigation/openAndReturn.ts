import { jumpTo } from './navigate';
import { isOpenInTab, rootRoutes } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';
import { waitForRoutes } from './waitForRoutes';

function currentTab() {
  const { routes = [], index = 0 } = rootRoutes().find(({ name }) => name === ROOT_STACKS.TABBAR)?.state ?? {};
  return routes[index]?.name;
}

interface Visit {
  readonly tab: string;
  /** False if the screen didn't open, since a newer link came first. */
  isUnderWay: boolean;
}

/** Latest call by screen. */
const waiting = new Map<string, Visit>();

/** Whether the tab's screens are only passed on the way to a screen of `openAndReturn`, or back from it. */
export const isPassedThrough = (tab: string) =>
  [...waiting].some(([screen, visit]) => visit.tab === tab && visit.isUnderWay && !isOpenInTab(tab, screen));

/** Opens a screen of another tab. Going back returns to the original tab. */
export async function openAndReturn(tab: string, screen: string, open: () => unknown) {
  const from = currentTab();
  if (!from || from === tab) {
    waiting.delete(screen);
    await open();
    return;
  }
  const own: Visit = { tab, isUnderWay: true };
  waiting.set(screen, own);
  const isOver = () => waiting.get(screen) !== own;
  await open();
  own.isUnderWay = isOpenInTab(tab, screen);
  await waitForRoutes(() => isOver() || isOpenInTab(tab, screen));
  own.isUnderWay = true;
  await waitForRoutes(() => isOver() || !isOpenInTab(tab, screen));
  if (isOver()) return;
  if (currentTab() === tab) jumpTo(from);
  waiting.delete(screen);
}
