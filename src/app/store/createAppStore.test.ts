/*
 * Builds real stores from small stand-alone hubs and checks what reaches their reducers, their
 * sagas and the stored `root` entry. A counting reducer makes the result of each step readable as
 * a number per slice. The persistence tests write through one store, stop it and start a second
 * one on the same storage, so the second shows what was really kept. The saga tests record what
 * each listener was told, which makes order, replay and repeats visible.
 */
import type { Action } from 'redux';
import { put, takeEvery } from 'typed-redux-saga';

import { AUTH } from '@/core/http/token';
import { type Hub, runAll, runLazySagas } from '@/core/hub';
import { User } from '@/core/models/User';
import { StorageService } from '@/core/storage/StorageService';
import { fetchLoggedUserSuccess } from '@/features/account/customer/actions';
import { UserReducer } from '@/features/account/customer/UserReducer';
import { keyValue } from '@/platform/storage/keyValue';

import { createAppStore } from './createAppStore';
import { hubs } from './hubs';

/**
 * Counts `ADD` actions from `start`. `unit` never changes; it shows whether a restored slice that
 * lacks a field gets it from the initial state.
 */
const counter =
  (start = 0) =>
  (state = { count: start, unit: 'un' }, { type }: { readonly type: string }) =>
    type === 'ADD' ? { ...state, count: state.count + 1 } : state;
/**
 * Shared by the tests that use `hub`; one that needs an empty list after an earlier `ADD` has to
 * clear it first.
 */
const heard: string[] = [];
/**
 * `cart` is left out of `persisted`, so it shows what a slice without persistence does after a
 * restart.
 */
const hub: Hub = {
  reducers: { appSettings: counter(), user: counter(), cart: counter() },
  persisted: ['appSettings', 'user'],
  runSagas: runAll(() => [
    function* () {
      yield* takeEvery('ADD', () => void heard.push('ADD'));
    },
  ]),
};

/**
 * Waits for `restored`, because before that the slices still hold their initial values. `counts`
 * follows the order of the reducers: settings, user, cart.
 */
async function start() {
  const { appStore, persistor } = createAppStore([hub]);
  await persistor.restored;
  const counts = () =>
    Object.values(appStore.getState() as unknown as Record<string, { readonly count: number }>).map(
      (slice) => slice.count,
    );
  return { appStore, persistor, counts };
}

// All stores here share the `root` entry, so one left behind would be restored by the next test.
beforeEach(() => keyValue.removeItem('root'));
afterEach(() => keyValue.removeItem('root'));

test('the hubs declare all persisted slices', () => {
  const reducers = Object.assign({}, ...hubs.map((area) => area.reducers)) as Hub['reducers'];
  // Names without a reducer are filtered out, so the comparison covers just slices that exist.
  // Both lists are sorted, as order doesn't matter, but a slice declared twice would fail.
  const expected = [
    'user',
    'address',
    'expressCashier',
    'notification',
    'store',
    'home',
    'navigatedScreens',
    'appSettings',
    'guidedPurchase',
    'guidedPurchaseStore',
    'guidedPurchaseStoreOld',
    'guidedPurchaseFidelity',
  ].filter((name) => name in reducers);
  expect(hubs.flatMap((area) => area.persisted ?? []).toSorted()).toEqual(expected.toSorted());
});

test('persists only the listed fields of a slice', async () => {
  const draft = (state = { text: '', isSending: false }, { type }: { readonly type: string }) =>
    type === 'ADD' ? { text: 'Oi', isSending: true } : state;
  const area: Hub = {
    reducers: { user: counter(), draft },
    persisted: ['draft'],
    persistedFields: { draft: ['text'] },
    runSagas: () => {},
  };
  // Each call stands for one launch of the app on the same storage.
  const run = async () => {
    const app = createAppStore([area]);
    await app.persistor.restored;
    return app;
  };
  const first = await run();
  first.appStore.dispatch({ type: 'ADD' });
  await first.persistor.flush();
  first.stop();
  const second = await run();
  // `text` comes from storage. `isSending` was true when the first store was flushed, but it isn't
  // listed, so it starts from its initial false.
  expect(second.appStore.getState()).toMatchObject({ draft: { text: 'Oi', isSending: false } });
  second.stop();
});

test('persists the listed slices; a sign-out clears all but the settings', async () => {
  const first = await start();
  first.appStore.dispatch({ type: 'ADD' });
  expect(heard).toEqual(['ADD']);
  expect(first.counts()).toEqual([1, 1, 1]);
  await first.persistor.flush();
  first.persistor.stop();

  const second = await start();
  // `cart` starts again at 0. The stored `user` slice holds no customer, so it is restored without
  // a session.
  expect(second.counts()).toEqual([1, 1, 0]);
  second.appStore.dispatch({ type: 'SIGN_UP.REMOVE_LOGGED_USER' });
  expect(second.counts()).toEqual([1, 0, 0]);
  // The third start reads this write; it proves that the sign-out also reached storage and not
  // just the state in memory.
  await second.persistor.flush();
  second.persistor.stop();

  const third = await start();
  expect(third.counts()).toEqual([1, 0, 0]);
  third.persistor.stop();
});

test('sagas that start late receive all earlier actions once', async () => {
  const told: string[] = [];
  // Both hubs listen to the same actions, but just the one that doesn't decide the start replies
  // to `ADD`. The reply shows whether actions put during a replay reach everyone.
  const listen = (name: string, decidesStart: boolean): Hub => ({
    reducers: { [name]: counter() },
    runSagas: runAll(() => [
      function* () {
        yield* takeEvery(['ADD', 'ANSWER'], function* ({ type }: Action) {
          told.push(`${name} ${type}`);
          if (type === 'ADD' && !decidesStart) yield* put({ type: 'ANSWER' });
        });
      },
    ]),
    decidesStart,
  });
  let open = () => {};
  const areNeeded = new Promise<void>((resolve) => {
    open = resolve;
  });
  const { appStore, persistor } = createAppStore([listen('area', false), listen('core', true)], areNeeded);
  appStore.dispatch({ type: 'ADD' });
  await persistor.restored;
  // `area` comes first in the list, yet its sagas wait for `areNeeded`, so only `core` has heard
  // the action.
  expect(told).toEqual(['core ADD']);

  // `area` gets the replayed `ADD` and answers it; the answer is a live action that reaches both.
  // `core` doesn't hear `ADD` a second time.
  const everything = ['area ADD', 'core ANSWER', 'area ANSWER'];
  open();
  await vi.waitFor(() => expect(told).toEqual(['core ADD', ...everything]));
  appStore.dispatch({ type: 'ADD' });
  // The first four entries belong to the first `ADD`. The second reaches both areas live, without
  // another replay.
  expect(told.slice(4)).toEqual(['core ADD', ...everything]);
  persistor.stop();
});

test("an area whose code doesn't load doesn't block the others", async () => {
  const reducers = { cart: counter() };
  // The first hub's promise never settles, so its area never catches up; the second must start
  // regardless.
  const { appStore, stop } = createAppStore([
    { reducers: {}, runSagas: () => new Promise(() => {}) },
    { ...hub, reducers },
  ]);
  heard.length = 0;
  appStore.dispatch({ type: 'ADD' });
  // Without `areNeeded` these sagas still start a microtask later, so the first `ADD` arrives by
  // replay and has to be awaited. The next one is heard synchronously.
  await vi.waitFor(() => expect(heard).toEqual(['ADD']));
  appStore.dispatch({ type: 'ADD' });
  expect(heard).toEqual(['ADD', 'ADD']);
  stop();
  // The store still reduces after `stop`, but the cancelled sagas no longer hear it.
  appStore.dispatch({ type: 'ADD' });
  expect(heard).toEqual(['ADD', 'ADD']);
});

test("retries loading the sagas' code", async () => {
  // Only `setTimeout` is faked, so the waits between attempts can be skipped.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  // Runs even when an assertion fails, so the fake timer can't leak into later tests.
  onTestFinished(() => void vi.useRealTimers());
  const told: string[] = [];
  const fetchSagas = vi
    .fn<() => Promise<(() => Generator)[]>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue([
      function* () {
        yield* takeEvery('ADD', () => void told.push('ADD'));
      },
    ]);
  const { appStore, persistor } = createAppStore([
    { reducers: { cart: counter() }, runSagas: runLazySagas(fetchSagas) },
  ]);
  appStore.dispatch({ type: 'ADD' });
  await vi.advanceTimersByTimeAsync(2900);
  // After 2900 ms two attempts have failed and the third is still due. By 3100 ms it has
  // succeeded, and the `ADD` dispatched before any code had loaded is delivered once.
  expect([fetchSagas.mock.calls.length, told]).toEqual([2, []]);
  await vi.advanceTimersByTimeAsync(200);
  expect([fetchSagas.mock.calls.length, told]).toEqual([3, ['ADD']]);
  persistor.stop();
});

// In the last row `user` is a string that contains JSON, not an object, so it falls back to 0
// while `appSettings` keeps its 4.
test.each([
  ['not JSON', '{', [0, 0, 0]],
  ['no record', '[1]', [0, 0, 0]],
  ['a damaged slice beside a sound one', '{"user":"{\\"count\\":5}","appSettings":{"count":4}}', [4, 0, 0]],
])('a stored state that is %s never keeps the app from starting', async (_, stored, wanted) => {
  // Must come before `start`, since creating the store already begins reading.
  await keyValue.setItem('root', stored);
  const { appStore, persistor, counts } = await start();
  expect(counts()).toEqual(wanted);
  expect(appStore.getState()).toMatchObject({ appSettings: { unit: 'un' } });
  persistor.stop();
});

test('a persisted field of the wrong type gets its initial value, the others are kept', async () => {
  // The initial values set the expected types: an object can't replace the list `offers`, nor null
  // the record `byId`. `chosen` starts as null and accepts the stored object.
  const initial = { offers: ['Café'], byId: { 1: 'Café' }, chosen: null, query: '' };
  const area: Hub = { reducers: { shown: (state = initial) => state }, persisted: ['shown'], runSagas: () => {} };
  await keyValue.setItem('root', '{"shown":{"offers":{},"byId":null,"chosen":{"id":1},"query":"leite"}}');
  const app = createAppStore([area]);
  await app.persistor.restored;
  expect(app.appStore.getState()).toMatchObject({ shown: { ...initial, chosen: { id: 1 }, query: 'leite' } });
  app.stop();
});

test("restores customer data only together with the customer's session", async () => {
  const kept = { appSettings: { count: 4 }, user: { count: 1, user: { id: '1001' } } };
  // An empty token counts as no session. A token without `customerId` is accepted for the stored
  // customer; with one, it must equal the stored id, so 1002 drops the data of 1001.
  for (const [session, wanted] of [
    [{ token: '' }, [4, 0, 0]],
    [{ token: 'Bearer x' }, [4, 1, 0]],
    [{ token: 'Bearer x', customerId: '1001' }, [4, 1, 0]],
    [{ token: 'Bearer x', customerId: '1002' }, [4, 0, 0]],
  ] as const) {
    await StorageService.setObject(AUTH, session);
    await keyValue.setItem('root', JSON.stringify(kept));
    const { persistor, counts } = await start();
    expect(counts()).toEqual(wanted);
    persistor.stop();
  }
  // The hooks around each test clear only `root`, so the session has to be removed here.
  await StorageService.remove(AUTH);
});

test("signing in as another customer clears the previous customer's data", () => {
  // The real `UserReducer` is needed because the reset compares the new id with the customer in
  // the `user` slice.
  const reducers = { appSettings: counter(), login: counter(), cart: counter(), user: UserReducer };
  const { appStore, persistor } = createAppStore([{ reducers, runSagas() {} }]);
  const enter = (id: string) => appStore.dispatch(fetchLoggedUserSuccess(new User({ id })));
  const counts = () => {
    const { appSettings, login, cart } = appStore.getState() as unknown as Record<string, { readonly count: number }>;
    return [appSettings?.count, login?.count, cart?.count];
  };
  enter('1001');
  appStore.dispatch({ type: 'ADD' });
  // The same id again resets nothing, so all three counts stay at 1.
  enter('1001');
  expect(counts()).toEqual([1, 1, 1]);
  enter('1002');
  // `cart` is reset while `appSettings` and the running `login` are kept, and the same action
  // stores the new customer.
  expect([counts(), appStore.getState().user.user?.id]).toEqual([[1, 1, 0], '1002']);
  persistor.stop();
});
