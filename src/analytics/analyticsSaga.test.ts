/*
 * Runs the saga without a store, feeds it route changes through the shared emitter and compares
 * what both analytics services received. The order of the steps matters: the saga must be
 * listening before the first emit, and it is cancelled before the last one to show that later
 * changes are no longer reported.
 */
import { runSaga, stdChannel } from 'redux-saga';

import { emitter } from '@/core/emitter';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { ROUTE_CHANGE_TYPE } from '@/core/navigation/rootRoutes';

import { useSandbox } from '../../test/sandbox';
import { trackedEvents } from '../../test/trackedEvents';
import { analyticsSaga, EVENT_REQUEST_ROUTE_CHANGE } from './analyticsSaga';

const sandbox = useSandbox();

test('pushed routes and checkout steps are reported to Firebase and Google Tag Manager', async () => {
  const product = { id: 1, name: 'Uva', quantity: 2, totalPricePromotion: 9 };
  const cart = { productList: [product], totalPricePromotion: 9 };
  // getState may return nothing because the selector passed here ignores the state and hands back
  // the fixed cart.
  const task = runSaga({ channel: stdChannel(), dispatch() {}, getState() {} }, analyticsSaga, () => cart);
  const change = (type: string, routeName: string) => emitter.emit(EVENT_REQUEST_ROUTE_CHANGE, { type, routeName });

  // The pop is dropped, the pushed schedule screen gives two events and the unknown screen one,
  // hence three expected entries.
  change(ROUTE_CHANGE_TYPE.POP, ECOM_STACK.SCREEN.SCHEDULE);
  change(ROUTE_CHANGE_TYPE.PUSH, ECOM_STACK.SCREEN.SCHEDULE);
  change(ROUTE_CHANGE_TYPE.PUSH, 'other');
  task.cancel();
  change(ROUTE_CHANGE_TYPE.PUSH, 'after the end');

  const progress = {
    ecommerceBundle: [{ item_id: 1, item_name: 'Uva', quantity: 2, price: 9, currency: 'BRL' }],
    cart_total_value: 9,
    CHECKOUT_STEP: 'Checkout - Schedule',
  };
  const expected = [
    { event: 'open_screen', payload: { screen_name: ECOM_STACK.SCREEN.SCHEDULE } },
    { event: 'CHECKOUT_PROGRESS', payload: progress },
    { event: 'open_screen', payload: { screen_name: 'other' } },
  ];
  expect(await trackedEvents(sandbox, 'firebase')).toEqual(expected);
  // Entries may carry further fields here, but their number and order must still agree.
  expect(await trackedEvents(sandbox, 'google-tag-manager')).toMatchObject(expected);
});
