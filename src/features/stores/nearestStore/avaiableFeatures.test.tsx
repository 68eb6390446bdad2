/*
 * Checks that deep links open a feature only if the nearest store has it, and the home otherwise.
 * The app runs with the real reducer and saga, while the sandbox answers the requests.
 */
import { deepLinkMobilePayment, deepLinkTelvoDelivery } from '@/core/links/actions';
import { getCurrentLocationSuccess } from '@/core/location/actions';
import { LOGIN_STACK, replaceToLogin } from '@/core/navigation/loginStack';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { account } from '@/features/account';

import { avaiableFeatures } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchAvaiableFeatures } from './actions';

const FEATURES = 'GET /api/store/:brand/stores/nearest/features';
const inPaulista = getCurrentLocationSuccess({ coords: { latitude: -23.5577, longitude: -46.6602 } });

const sandbox = useSandbox();
const app = testApp(sandbox, [account, avaiableFeatures]);
const homeParams = () => navigationRef.getCurrentRoute()?.params;

beforeEach(() => app.signIn('52998224725'));

test('a deep link opens a feature of the nearest store', async () => {
  // The position has to be in the store before the link is handled, because the link itself starts
  // the load.
  app.dispatch(inPaulista);
  app.dispatch(deepLinkMobilePayment());
  await vi.waitFor(() =>
    expect(app.actions.at(-1)?.type).toBe('MOBILE_PAYMENT.ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION'),
  );
  expect(app.state().avaiableFeatures).toEqual({ mobilePayment: true, expressCashier: true, telvoDelivery: true });

  app.dispatch(deepLinkTelvoDelivery());
  await app.shown(ROOT_STACKS.TABBAR);
  expect(homeParams()).toMatchObject({ action: 'open-telvo-delivery' });
});

test("a deep link opens the home while the nearest store's features are unknown", async () => {
  // The position is unknown.
  app.dispatch(deepLinkMobilePayment());
  await app.shown(ROOT_STACKS.TABBAR);
  // Without a position the saga clears the features instead of asking the back-end.
  expect(sandbox.requests('features')).toEqual([]);

  // Leaves the home again; otherwise the last wait for the tab bar would succeed before the second
  // link had done anything.
  replaceToLogin();
  await app.shown(LOGIN_STACK.SCREEN.HOME);
  app.dispatch(inPaulista);
  app.dispatch(fetchAvaiableFeatures());
  await vi.waitFor(() => expect(app.state().avaiableFeatures.telvoDelivery).toBe(true));
  // Fails only from here on, after the first load has filled the state. The link starts a load of
  // its own, which fails.
  sandbox.fail(FEATURES);
  app.dispatch(deepLinkTelvoDelivery());
  await app.shown(ROOT_STACKS.TABBAR);
  // The features loaded before are kept.
  expect(app.state().avaiableFeatures.telvoDelivery).toBe(true);
});
