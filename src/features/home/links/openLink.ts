import type { Action } from 'redux';
import { call, delay, put, race, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { selectIsUpdateRequired } from '@/core/appSettings/selectIsUpdateRequired';
import { CONTINUE_DEEP_LINK_TYPE_AUTHORIZED, type LinkPayload, type redirectDeepLink } from '@/core/links/actions';
import {
  hasHome,
  hasStarted,
  pushToLoading,
  removeStackLoading,
  routeBelowCover,
} from '@/core/navigation/rootNavigation';
import { waitForRoutes } from '@/core/navigation/waitForRoutes';
import { SentryService } from '@/core/reporting/SentryService';
import { select } from '@/core/state';

import { getDeepLinks } from './linkMaps';
import { linkOf, parseLink } from './parseLink';

/** How long the loading screen waits for the next screen: some features open none, or take long. */
const COVERED_MS = 1500;
const LONGEST_REPORTED_KEY = 40;

/** Reports the key only, since links carry tokens and codes. */
function report(error: unknown, { productUrl }: Pick<LinkPayload, 'productUrl'>) {
  const key = productUrl.replace(/[?#].*/s, '').slice(0, LONGEST_REPORTED_KEY);
  SentryService.captureExceptionWithContext(error, 'DEEP LINK URL OBJECTS', { productUrl: key });
}

function* waitForSignIn() {
  if (hasHome()) return;
  ToastrService.show('deep-link:error:not-logged-user');
  yield* take(CONTINUE_DEEP_LINK_TYPE_AUTHORIZED);
}

/** Dispatches the link's action and waits until its feature has opened a screen. */
function* dispatchLink(type: string, link: LinkPayload) {
  const before = routeBelowCover();
  yield* put({ type, payload: link } as Action);
  yield* race({ opened: call(waitForRoutes, () => routeBelowCover() !== before), late: delay(COVERED_MS) });
}

function* handleRedirectDeepLink(link: LinkPayload) {
  const targets = getDeepLinks();
  const target = Object.hasOwn(targets, link.productUrl) ? targets[link.productUrl] : undefined;
  if (!target) report('Undefined deeplink', link);
  if (target?.privacy !== 'public') yield* waitForSignIn();
  if (!target) return;

  const { detailUrl, queryObject } = link;
  pushToLoading();
  try {
    if (target.navigate) yield* call(async () => target.navigate({ detailUrl, queryObject }));
    else yield* dispatchLink(target.action, link);
  } finally {
    removeStackLoading();
  }
}

/** Opens the screen of a link as soon as the app has started. */
export function* openLink({ payload }: ReturnType<typeof redirectDeepLink>) {
  const address = linkOf(payload);
  if (!address) return;
  yield* call(waitForRoutes, hasStarted);
  if (yield* select(selectIsUpdateRequired)) return;
  const link = parseLink(address);
  try {
    yield* handleRedirectDeepLink(link);
  } catch (error) {
    report(error, link);
    ToastrService.show('error:unexpected');
  }
}
