import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';

import settings from '#settings';
import { redirectDeepLink } from '@/core/links/actions';
import { redirectByActionLink } from '@/features/support/notification/actions';
import { appsflyer } from '@/platform/appsflyer/appsflyer';
import { urbanAirship } from '@/platform/urbanAirship/urbanAirship';

import { useSandbox } from '../../../test/sandbox';
import { DeepLinkListener } from './DeepLinkListener';
import { ZOVAppsFlyer } from './ZOVAppsFlyer';

const sandbox = useSandbox();
afterEach(() => history.replaceState(null, '', '/'));

/** Mounts the link listeners with the browser at this path. Returns the actions dispatched since, a live list. */
async function startAt(path: string) {
  history.replaceState(null, '', path);
  const actions: Action[] = [];
  const store = createStore((_: object | undefined, action: Action) => {
    actions.push(action);
    return {};
  });
  actions.length = 0;
  await act(async () => {
    render(
      <Provider store={store}>
        <DeepLinkListener />
        <ZOVAppsFlyer />
      </Provider>,
    );
  });
  return actions;
}

/** Simulates a press on a link within the page, in a browser with the Navigation API. */
function press(path: string) {
  const destination = { url: location.origin + path, sameDocument: false };
  const event = { canIntercept: true, cancelable: true, destination, downloadRequest: null, preventDefault() {} };
  for (const listener of pageListeners) listener(event);
}
const pageListeners = new Set<(event: object) => void>();
beforeEach(() => {
  vi.stubGlobal('navigation', {
    addEventListener: (_: string, listener: (event: object) => void) => pageListeners.add(listener),
    removeEventListener: (_: string, listener: (event: object) => void) => pageListeners.delete(listener),
  });
});
afterEach(() => void vi.unstubAllGlobals());

test('opens the deep links of every source and ignores other addresses', async () => {
  sandbox.world.dynamicLinks.set('verao', 'https://elsewhere.test/especial/verao');
  const actions = await startAt('/l/verao?token=x');
  expect(location.pathname + location.search).toBe('/');
  await vi.waitFor(() => expect(actions).toEqual([redirectDeepLink('https://elsewhere.test/especial/verao')]));

  // A short link opens only its target, and nothing if a newer link was opened while it was resolved.
  actions.length = 0;
  sandbox.fail('/api/vendors/dynamic-links', { delayMs: 200, times: 1 });
  press('/l/verao');
  await vi.waitFor(() => expect(sandbox.requests('dynamic-links')).toHaveLength(2));
  press('/l/premios');
  await sandbox.answered();
  expect(actions).toEqual([redirectDeepLink(`${sandbox.url}/meus-premios`)]);

  actions.length = 0;
  const opened = `${settings.URL_ORIGIN}?af_dp=${settings.APPSFLYER_ONELINK_BASE_URL}meus-premios`;
  const ignore = () => {};
  appsflyer.performOnAppAttribution(settings.URL_ORIGIN, ignore, ignore);
  appsflyer.performOnAppAttribution(opened, ignore, ignore);
  urbanAirship.openDeepLink('');
  urbanAirship.openDeepLink('https://a.test/fale-conosco');
  await vi.waitFor(() =>
    expect(actions).toEqual([
      redirectDeepLink({ af_dp: `${settings.APPSFLYER_ONELINK_BASE_URL}meus-premios` }),
      redirectByActionLink('https://a.test/fale-conosco', true),
    ]),
  );
});
