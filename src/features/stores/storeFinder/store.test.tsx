/*
 * Tests the store slice and its sagas without any screen, by dispatching actions and waiting for
 * the state to settle. The sandbox answers the requests, and the app records its actions and
 * toasts, so a test can check the state, the order of the actions and the addresses requested. The
 * account, shop and delivery option features are installed too, because selecting a store and
 * choosing a delivery affect each other. The helpers load, search and check rely on the reducer
 * setting its loading state during the dispatch itself.
 */
import type { Action } from 'redux';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { locationAuthorized } from '@/core/location/actions';
import { RESTORED } from '@/core/persistence';
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { account } from '@/features/account';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { loadDeliveryOptionsSuccess, select } from '@/features/checkout/deliveryOptions/actions';

import { store } from '.';
import { placePhone } from '../../../../test/placePhone';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  checkStoreSchedule,
  fetchAvailableStore,
  fetchAvailableStoresWithFilter,
  fetchNearestStores,
  firstFetchAvailableStores,
  loadStoreAsDelivery,
} from './actions';

const ANA = '52998224725';
const PAULISTA = { latitude: -23.5577, longitude: -46.6602 };
const NEAREST = 'GET /api/store/:brand/stores/nearest';
const PICK_UP = 'GET /api/ecommerce/:brand/v2/delivery/:department/driveThruAvailableBarrel';
const SCHEDULE = 'GET /api/ecommerce/:brand/delivery/:department/schedule';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, ecomCore, deliveryOptions, store]);
const slice = () => app.state().store;
const types = () => app.actions.map(({ type }) => type);
/**
 * Finds the latest request whose address contains the part. If there is none, new URL throws on
 * undefined and the test fails.
 */
const lastAddress = (sent: { mock: { calls: unknown[][] } }, part: string) =>
  new URL(sent.mock.calls.map(([url]) => url as string).findLast((url) => url.includes(part))!);

beforeEach(() => app.signIn(ANA));

describe('the nearest stores', () => {
  test('are sorted by distance, and those with payment by app are passed to the till feature', async () => {
    placePhone(PAULISTA);
    // The spy has no implementation of its own, so requests pass through and are only recorded.
    const sent = vi.spyOn(globalThis, 'fetch');
    app.dispatch(fetchNearestStores());
    await vi.waitFor(() => expect(slice().storesFidelityLoaded).toBe(true));
    const [, request] = sent.mock.calls.find(([url]) => (url as string).includes('/stores/nearest'))!;
    // The nearest stores are requested without credentials, even though beforeEach has signed in.
    expect(new Headers(request?.headers).get('authorization')).toBeFalsy();
    sent.mockRestore();

    const stores = slice().storesFidelity;
    expect(stores.length).toBeGreaterThan(20);
    expect(stores[0]).toMatchObject({ name: 'Paulista', distance: '0.00', mobilePayment: true, expressCashier: true });
    // Distances are strings such as '0.00', and as text '10.00' would come before '9.00'.
    const distances = stores.map(({ distance }) => Number(distance));
    expect(distances).toEqual(distances.toSorted((a, b) => a - b));
    expect(app.actions.find(({ type }) => type === 'MOBILE_PAYMENT.ACTION_SET_STORES')).toMatchObject({
      payload: stores.filter(({ mobilePayment }) => mobilePayment),
    });
  });

  test('can be reloaded after a missing position or a failed request', async () => {
    placePhone('unavailable');
    app.dispatch(fetchNearestStores());
    await vi.waitFor(() => expect(slice().storesFidelityFailed).toBe(true));
    placePhone(PAULISTA);
    sandbox.fail(NEAREST, { status: 503, times: 1 });
    app.dispatch(fetchNearestStores());
    // The failure is cleared as soon as the next attempt is dispatched. Otherwise the wait below
    // would end at once on the failure of the first attempt.
    expect(slice().storesFidelityFailed).toBe(false);
    await vi.waitFor(() => expect(slice().storesFidelityFailed).toBe(true));
    app.dispatch(fetchNearestStores());
    await vi.waitFor(() => expect(slice().storesFidelityLoaded).toBe(true));
  });
});

describe('the search for a pick-up store', () => {
  // One of the two flags must already be set when dispatch returns, or the wait would succeed
  // before the search has begun. A first search and a further page are told apart by these flags,
  // so both are awaited.
  const search = async (
    action: ReturnType<typeof firstFetchAvailableStores | typeof fetchAvailableStoresWithFilter>,
  ) => {
    app.dispatch(action);
    await vi.waitFor(() => expect([slice().isLoading, slice().isFetchingNextPage]).toEqual([false, false]), 4000);
  };
  const names = () => slice().storesDriveThruWithFilter.map(({ displayName }) => displayName);

  test('returns four stores per page, all for the same position', async () => {
    placePhone(PAULISTA);
    app.dispatch(locationAuthorized());
    const sent = vi.spyOn(globalThis, 'fetch');
    await search(firstFetchAvailableStores({ page: 0 }));
    expect(lastAddress(sent, 'driveThru').search).toBe('?page=0&size=4&latitude=-23.5577&longitude=-46.6602');
    expect(names()).toEqual(['Paulista', 'Consolação', 'Jardins', 'Higienópolis']);
    // The store at the customer's own position has a null distance. The saga sorts null as 0, so
    // it remains first.
    expect(slice().storesDriveThruWithFilter[0]).toMatchObject({ number: '2064', storeId: 101, distance: null });
    expect(slice().storesDriveThruWithFilter[1]?.distance).toBe('0.7');

    // The phone moves to a distant place between two pages. The second page must still continue
    // the first search, so four new names make eight different ones, with no store repeated.
    placePhone({ latitude: -12.97, longitude: -38.5 });
    await search(fetchAvailableStoresWithFilter({ page: 1 }));
    expect([new Set(names()).size, slice().hasMorePage]).toEqual([8, true]);
    // A first fetch replaces the eight stores already listed; a further page would add to them.
    await search(firstFetchAvailableStores({ page: 0, filter: 'campinas' }));
    expect([names(), slice().hasMorePage]).toEqual([['Cambuí'], false]);
    sent.mockRestore();
  });

  test('works without a position', async () => {
    // The permission is granted but no position can be found, and the search then runs without
    // coordinates.
    placePhone('unavailable');
    app.dispatch(locationAuthorized());
    await search(firstFetchAvailableStores({ page: 0 }));
    expect(names()).toHaveLength(4);
  });

  test('keeps its results when a page fails, and can load that page again', async () => {
    await search(firstFetchAvailableStores({ page: 0 }));
    sandbox.fail(PICK_UP, { status: 500, times: 1 });
    await search(fetchAvailableStoresWithFilter({ page: 1 }));
    // The four stores of the first page remain, and hasMorePage stays true so that the list can
    // ask for page 1 again.
    expect([names().length, slice().storesDriveThruWithFilterFailed, slice().hasMorePage]).toEqual([4, true, true]);
    await search(fetchAvailableStoresWithFilter({ page: 1 }));
    expect([names().length, slice().storesDriveThruWithFilterFailed]).toEqual([8, false]);
  });
});

describe("a shop's pick-up stores", () => {
  // The check right after the dispatch proves that loading has begun; without it, the wait could
  // pass on the state from before.
  const load = async () => {
    app.dispatch(fetchAvailableStore());
    expect(slice().isLoading).toBe(true);
    await vi.waitFor(() => expect(slice().isLoading).toBe(false));
  };

  const { STORE, ADEGA, COZIVO_ORDERS, SHOPGO } = ZOVEcomTypeEnum;
  test.each([STORE, ADEGA, COZIVO_ORDERS, SHOPGO])('are all loaded in "%s", with their own names', async (shop) => {
    app.dispatch(setCurrentEcom(shop));
    await load();
    // Far more than the four stores of a search page, so the whole list has been loaded.
    expect(slice().storesDriveThru.length).toBeGreaterThan(30);
    expect(slice().storesDriveThru[0]).toMatchObject({ id: 101, displayName: 'Paulista' });
    // With no store selected yet, the first of the list becomes the current one.
    expect(slice().currentStore).toEqual(slice().storesDriveThru[0]);
  });

  test('end the loading state after a failure', async () => {
    sandbox.fail(PICK_UP, { status: 500, times: 1 });
    await load();
    expect([slice().storesDriveThru, slice().storesDriveThruFailed]).toEqual([[], true]);
    // An empty list of delivery options makes the stores load again, without another
    // fetchAvailableStore from here.
    app.dispatch(loadDeliveryOptionsSuccess([]));
    await vi.waitFor(() => expect(slice().storesDriveThru).not.toEqual([]));
  });

  test('make pick-up the delivery when nothing can be delivered', async () => {
    const from = async (last: string) => {
      // Empties the app's own array in place, so that only the actions of this run are recorded
      // from here on.
      app.actions.length = 0;
      app.dispatch(loadStoreAsDelivery());
      await vi.waitFor(() => expect(types()).toContain(last));
      // Leaves out the first action, which is the dispatched loadStoreAsDelivery itself.
      return types().slice(1);
    };
    expect(await from('DELIVERY_OPTIONS.SET_DELIVERY_OPTION')).toEqual([
      'STORE.FETCH_AVAILABLE_STORE_SUCCESS',
      'STORE.LOAD_STORE_AS_LAST_DELIVERY_SUCCESS',
      'DELIVERY_OPTIONS.SET_DELIVERY_OPTION',
    ]);
    // A successful answer without stores must end with the same actions as a failed request, since
    // there is nothing to pick up from in either case.
    sandbox.fail(PICK_UP, { status: 200, body: { content: { content: [], last: true } }, times: 1 });
    const failure = [
      'STORE.FETCH_AVAILABLE_STORE_FAILED',
      'DELIVERY_OPTIONS_SELECT.DELIVERY_OPTIONS_FAILED',
      'CART.FETCH_CART_FAILED',
    ];
    expect(await from('CART.FETCH_CART_FAILED')).toEqual(failure);
    sandbox.fail(PICK_UP, { status: 500, times: 1 });
    expect(await from('CART.FETCH_CART_FAILED')).toEqual(failure);
  });

  test('can only be selected with a free slot', async () => {
    await load();
    const named = (name: string) => slice().storesDriveThru.find(({ displayName }) => displayName === name)!;
    // checkedStore holds the id of the store while its slots are being checked, and becomes null
    // again whether the check selects the store, finds no slot or fails.
    const check = async (name: string) => {
      app.dispatch(checkStoreSchedule(named(name)));
      expect(slice().checkedStore).toBe(named(name).id);
      await vi.waitFor(() => expect(slice().checkedStore).toBeNull());
    };
    await check('Moema');
    expect([slice().currentStore?.displayName, types().at(-1)]).toEqual([
      'Moema',
      'DELIVERY_OPTIONS_SELECT.SELECT_DELIVERY',
    ]);
    // Selecting the same store again must give a new object, because the StoreSwitch screen closes
    // in an effect that only runs when currentStore changes identity.
    const before = slice().currentStore;
    await check('Moema');
    expect(slice().currentStore).not.toBe(before);

    // Consolação has no free slot, so it joins the unavailable stores and Moema remains selected.
    await check('Consolação');
    expect([slice().currentStore?.displayName, slice().unavailableStores]).toEqual(['Moema', [named('Consolação')]]);

    // Without a count the failure applies to each schedule request for store 102, while the check
    // of Santana below is not affected.
    sandbox.fail(`${SCHEDULE}?storeId=102`, { status: 500 });
    await check('Pinheiros');
    // A failed request says nothing about slots, so Pinheiros is not added and the one unavailable
    // store is still Consolação.
    expect([app.toasts, slice().unavailableStores.length]).toEqual([['error:connection'], 1]);
    await check('Santana');
    expect(slice().currentStore?.displayName).toBe('Santana');
  });

  test('are not selected if a delivery is chosen while their slots are being checked', async () => {
    await load();
    // Delays the schedule by 200 ms, which leaves time to choose a delivery before the answer
    // arrives.
    sandbox.fail(SCHEDULE, { delayMs: 200 });
    app.dispatch(checkStoreSchedule(slice().storesDriveThru.find(({ displayName }) => displayName === 'Moema')!));
    app.dispatch(select({ name: 'Express', storeId: 101 }));
    // Choosing a delivery ends the check at once, without waiting for the answer.
    expect(slice().checkedStore).toBeNull();
    // Waits for the late answer before the final check, since only then could it still have
    // selected Moema.
    await sandbox.answered();
    expect([types().at(-1), slice().currentStore?.displayName]).toEqual([
      'STORE.CHECK_STORE_SCHEDULE_FAILED',
      'Paulista',
    ]);
  });
});

test('after a restart the selected store is kept, and the loading states are reset', () => {
  // Apart from the selected store, these values are chosen to differ from the expected ones below,
  // so each reset is visible. A stored isLoading of true, for example, would leave a loader on
  // screen with no request behind it.
  const stored = {
    currentStore: { id: 104, storeId: 104 },
    isLoading: true,
    isFetchingNextPage: true,
    hasMorePage: false,
    storesDriveThruLoaded: true,
    storesFidelityLoaded: true,
    storesFidelity: [{ id: 101 }],
  };
  app.dispatch({ type: RESTORED, slices: { store: { ...slice(), ...stored } } } as Action);
  expect(slice()).toMatchObject({
    currentStore: { id: 104 },
    isLoading: false,
    isFetchingNextPage: false,
    hasMorePage: true,
    storesDriveThruLoaded: false,
    storesFidelityLoaded: false,
    storesFidelity: [],
  });
});
