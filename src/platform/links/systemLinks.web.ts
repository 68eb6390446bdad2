// Pages that the back-end serves at the app's address.
const OTHER_PAGES = /^\/(api|web|__\w+)(\/|$)|\.\w+$/;

const isAppLink = ({ origin, pathname }: URL) =>
  origin === location.origin && pathname !== '/' && !OTHER_PAGES.test(pathname);

let opened: string | null | undefined;

/**
 * The page's address is the link. It is taken once: a link may carry a token, which must not stay in the address bar,
 * and loading the page again must not open the link again.
 */
export function getInitialLink() {
  if (opened === undefined) {
    opened = isAppLink(new URL(location.href)) ? location.href : null;
    if (opened) history.replaceState(history.state, '', '/');
  }
  return Promise.resolve(opened);
}

/** A link inside the page would load the app anew; where the browser lets it, the running app opens it instead. */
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
