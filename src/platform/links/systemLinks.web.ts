// Paths that the back-end serves on the app's own origin.
const OTHER_PAGES = /^\/(api|web|__\w+)(\/|$)|\.\w+$/;

const isAppLink = ({ origin, pathname }: URL) =>
  origin === location.origin && pathname !== '/' && !OTHER_PAGES.test(pathname);

let opened: string | null | undefined;

/**
 * The page's address is the link. It is read and removed once: a token in it must not stay in the address bar, and
 * reloading the page must not open the link again.
 */
export function getInitialLink() {
  if (opened === undefined) {
    opened = isAppLink(new URL(location.href)) ? location.href : null;
    if (opened) history.replaceState(history.state, '', '/');
  }
  return Promise.resolve(opened);
}

/**
 * Following a link within the page would reload the app; browsers with the Navigation API let the running app open it
 * instead.
 */
export function onLink(listener: (link: string) => void) {
  const { navigation } = globalThis as { navigation?: Navigation };
  const take = (event: NavigateEvent) => {
    const { canIntercept, cancelable, destination, downloadRequest, formData, navigationType } = event;
    const isPressed = canIntercept && cancelable && !destination.sameDocument && navigationType !== 'reload';
    if (!isPressed || downloadRequest !== null || formData || !isAppLink(new URL(destination.url))) return;
    event.preventDefault();
    listener(destination.url);
  };
  navigation?.addEventListener('navigate', take);
  return () => navigation?.removeEventListener('navigate', take);
}
