/*
 * Runs the receipts' actions, saga and reducer against the sandbox without opening a screen. The
 * tests dispatch an action and wait until the state has settled.
 */
import { account } from '@/features/account';

import { taxCoupon } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchAvailableStores, fetchCouponList } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, taxCoupon]);
const slice = () => app.state().taxCoupon;

test('the stores with digital receipts are loaded by their numbers', async () => {
  await app.signIn('52998224725');
  // Expects true right after the dispatch; otherwise the wait for false could succeed before the
  // load had begun.
  const load = async () => {
    app.dispatch(fetchAvailableStores());
    expect(slice().isLoadingStores).toBe(true);
    await vi.waitFor(() => expect(slice().isLoadingStores).toBe(false));
  };
  // Fails once: the first load ends as loaded with an error, the second fills the list.
  sandbox.fail('GET /api/store/:brand/stores', { status: 500, times: 1 });
  await load();
  expect(slice()).toMatchObject({ availableStores: [], availableStoresLoaded: true, availableStoresError: true });
  await load();
  const numbers = slice().availableStores.map(({ number }) => number);
  expect(numbers.slice(0, 6)).toEqual([101, 102, 103, 104, 106, 107]);
  expect(slice().availableStores[0]?.distance).toBeUndefined();
});

test('a customer has no receipts when the back-end sends null for the empty lists', async () => {
  await app.signIn('52998224725');
  // Loading the receipts also asks for the store numbers, so both answers are null here.
  sandbox.fail('GET /api/fidelity/ticket', { status: 200, body: 'null' });
  sandbox.fail('GET /api/store/:brand/stores/by-tickets-avaliable', { status: 200, body: 'null' });
  app.dispatch(fetchCouponList());
  await vi.waitFor(() => expect(slice()).toMatchObject({ isLoadingCoupons: false, hasCouponsFailed: false }));
});
