import { getCurrentRoute, getPreviousRoute, jumpTo } from './navigate';
import { isOpenInTab, rootRoutes } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';
import { waitForRoutes } from './waitForRoutes';

/** Returns undefined until the tabs are mounted. */
export function currentTab() {
  const { routes = [], index = 0 } = rootRoutes().find(({ name }) => name === ROOT_STACKS.TABBAR)?.state ?? {};
  return routes[index]?.name;
}

interface Visit {
  readonly tab: string;
  /** Key of the route below the screen; undefined on the way there. */
  below?: string | undefined;
}

/** The screens from which the customer returns to another tab. */
const visits = new Map<string, Visit>();

/** False if the tab was reset, such as to a paid order: the customer goes on there. */
const isOnWay = ({ below }: Visit) => below === undefined || getCurrentRoute()?.key === below;

/** Whether the customer only passes the current screen, on the way to a screen of `openAndReturn` or back from it. */
export const isPassingThrough = () =>
  [...visits].some(([screen, visit]) => {
    const { tab } = visit;
    return tab === currentTab() && !isOpenInTab(tab, screen) && isOnWay(visit);
  });

/** Cancels the ways back, since the customer goes on in the tab. */
export const stayInTab = () => visits.clear();

async function returnAfter(screen: string, visit: Visit, from: string) {
  const { tab } = visit;
  // A newer press or link may have come first.
  const hasOpened = isOpenInTab(tab, screen);
  if (hasOpened) visit.below = getPreviousRoute()?.key;
  const isCancelled = () => visits.get(screen) !== visit;
  await waitForRoutes(() => isCancelled() || !isOpenInTab(tab, screen));
  if (isCancelled()) return;
  if (hasOpened && currentTab() === tab && isOnWay(visit)) jumpTo(from);
  visits.delete(screen);
}

/** Opens a screen of another tab. Going back returns to the original tab. */
export async function openAndReturn(tab: string, screen: string, open: () => unknown) {
  const from = currentTab();
  if (!from || from === tab) {
    await open();
    return;
  }
  const visit: Visit = { tab };
  visits.set(screen, visit);
  await open();
  void returnAfter(screen, visit, from);
}
