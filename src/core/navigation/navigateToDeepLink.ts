const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Lets the app finish starting, shows the tab, and once its stack is mounted opens the screen in it. */
export async function navigateToDeepLink(jumpToTab: () => void, pushToScreen?: () => void) {
  await wait(3000);
  jumpToTab();
  if (!pushToScreen) return;
  await wait(100);
  pushToScreen();
}
