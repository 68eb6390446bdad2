/*
 * Listens for link actions and runs the saga that opens each kind of link. The code for general
 * and shop links is imported when the first such link arrives, while the FAQ is handled here.
 */
import { call, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import {
  DEEP_LINK_ADEGA,
  DEEP_LINK_ECOMMERCE,
  DEEP_LINK_FAQ,
  type deepLinksAdega,
  type deepLinksEcommerce,
  REDIRECT_DEEP_LINK,
  type redirectDeepLink,
} from '@/core/links/actions';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { pushToWebView } from '@/core/navigation/openPage';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

/** Loads code on demand: most starts open no link. */
function* load<T>(part: () => Promise<T>) {
  try {
    return yield* call(part);
  } catch (error) {
    ToastrService.show('error:unexpected');
    // Thrown again so that the caller stops here instead of reading an export from a module that
    // failed to load.
    throw error;
  }
}

function* handleRedirectDeepLink(action: ReturnType<typeof redirectDeepLink>) {
  const { openLink } = yield* load(() => import('./openLink'));
  yield* openLink(action);
}

function* openInShop(action: ReturnType<typeof deepLinksEcommerce | typeof deepLinksAdega>) {
  const { openShopLink } = yield* load(() => import('./openShopLink'));
  yield* openShopLink(action);
}

function* openFaq() {
  // Without an address in the settings, the link still leads somewhere: to the loyalty area.
  const address = yield* select(({ appSettings }) => appSettings.settings?.faq_url);
  if (address) yield* call(pushToWebView, address, 'menu:faq');
  else yield* call(jumpToFidelity);
}

/** Opens links. A new link cancels the one in progress. */
export function* dynamicLinkSaga() {
  yield* takeLatest(REDIRECT_DEEP_LINK, guarded(handleRedirectDeepLink));
  // Both shop actions share a watcher, so either cancels the other's task. The redirect has its
  // own, which lets openLink dispatch a shop action and go on waiting for its screen.
  yield* takeLatest([DEEP_LINK_ECOMMERCE, DEEP_LINK_ADEGA], guarded(openInShop));
  yield* takeLatest(DEEP_LINK_FAQ, guarded(openFaq));
}
