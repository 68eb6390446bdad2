/*
 * Runs the orders feature through the whole app against a sandbox server: actions are dispatched,
 * and the tests check the state, the toasts, the screens and the requests received. Each test
 * begins with `start`, which signs in and selects a shop; `track` and `loaded` then bring an order
 * into the state and wait for it. The sandbox can delay, refuse or drop answers, which is how
 * races and lost responses are produced. `sandbox.world` holds the server's side, so a test can
 * compare it with what the app believes.
 */
import { ECOM_STACK, jumpToEcom } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { selectDay, selectHour } from '@/features/checkout/schedule/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  cancelPurchase,
  clearRequestCancellationStatus,
  fetchLastOrder,
  fetchMyOrders,
  fetchOrder,
  navigateToRescheduleScreen,
  openRequestCancellationModal,
  requestOrderCancellation,
  reschedulePurchase,
  searchOrder,
  selectCancellationReason,
} from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * A function, not a value: each call reads the current state, which the polling in `vi.waitFor`
 * depends on.
 */
const slice = () => app.state().myOrders;
const patience = { timeout: 5000 };
const orders = () => sandbox.world.orders;
/**
 * The `!` assumes that the sandbox has an order in this status; otherwise the test stops at the
 * first property read from it.
 */
const inStatus = (status: string) => orders().all.find((one) => one.status === status)!;

/**
 * Waits until neither the list nor a single order is loading, whether it ended well or not.
 * Callers therefore check the result or the failure flag themselves.
 */
async function loaded() {
  await vi.waitFor(() => expect([slice().isLoading, slice().isFetchingOrder]).toEqual([false, false]), patience);
  return slice();
}
/**
 * The order matters: the user must be in the state before a test asks for orders, and the shop is
 * set last so that startup can't replace the choice.
 */
async function start() {
  await app.signIn();
  await app.start();
  await vi.waitFor(() => expect(app.state().user.user?.id).toBeTruthy(), patience);
  app.dispatch(setCurrentEcom('ecom'));
}
/**
 * Leaves out `navigate` and `origin`, so the order loads without a change of screen. After a
 * failure the result is null in spite of the `!`.
 */
async function track(orderId: string | number) {
  app.dispatch(fetchOrder({ orderId }));
  return (await loaded()).trackedOrder!;
}

test('orders load page by page, a number finds one, and the last request wins', async () => {
  await start();
  // Pages count from 0: of 25 orders at 10 a page, pages 0 and 1 hold 20, and page 2 the remaining
  // 5.
  app.dispatch(fetchMyOrders(null, false, 2));
  const { orders: page } = await loaded();
  expect(page).toMatchObject({ number: 2, size: 10, numberOfElements: 5, totalElements: 25, hasFiltered: false });
  expect(page.ordersList).toHaveLength(5);
  expect(page.ordersList[0]).toMatchObject({ statusCode: 'CAN', deliveryType: 'ENTREGA TRADICIONAL' });

  const wanted = inStatus('RIE');
  // Holds the list back for 300 ms, so the search dispatched after it is answered first and the
  // older answer would come last.
  sandbox.fail('GET /api/ecommerce/:brand/order/lastOrders/:department/:page', { delayMs: 300 });
  app.dispatch(fetchMyOrders(null, false, 0));
  app.dispatch(searchOrder(String(wanted.baseId)));
  await vi.waitFor(() => expect(slice().orders.ordersList).toHaveLength(1), patience);
  // The late answer must have had its chance before the check; without this wait the test would
  // pass even if the list were overwritten. `totalElements` is still 25 because a search brings no
  // counts.
  await sandbox.answered();
  expect(slice().orders).toMatchObject({ hasFiltered: true, isFetching: false, totalElements: 25 });
  expect(slice().orders.ordersList[0]).toMatchObject({ baseId: wanted.baseId, statusCode: 'RIE' });

  // The content of this answer is stored as it comes, without becoming an `OrderModel`, hence the
  // plain object.
  app.dispatch(fetchLastOrder());
  await vi.waitFor(() => expect(slice().lastOrder).toEqual({ id: orders().all[0]!.id }), patience);
});

test('a failure ends the loading state, and no order is shown under the number of another', async () => {
  await start();
  // Two different orders are needed: the first stays in the state while the request for the second
  // fails.
  const [first, second] = [inStatus('SPE'), inStatus('AES')];
  expect(await track(first.baseId)).toMatchObject({
    id: first.id,
    statusCode: 'SPE',
    deliveryType: 'ENTREGA TRADICIONAL',
    timeChoosed: { ini: first.slot!.ini, end: first.slot!.end },
  });

  sandbox.fail('/api/ecommerce/:brand/order/details/:order');
  app.dispatch(fetchOrder({ orderId: second.baseId }));
  // `trackedOrder` must be null, not the first order, or the screen would show its data under the
  // second number.
  expect(await loaded()).toMatchObject({ trackedOrder: null, hasOrderFailed: true });
  // Lifts the fault, to show that a failed order can be loaded again.
  sandbox.heal();
  expect((await track(second.baseId)).id).toBe(second.id);

  sandbox.fail('/api/ecommerce/:brand/order/lastOrders/:department/:page');
  sandbox.fail('/api/ecommerce/:brand/v3/order/search/:number');
  for (const action of [fetchMyOrders(null, false), searchOrder('1')]) {
    app.dispatch(action);
    await vi.waitFor(() => expect(slice().hasListFailed).toBe(true), patience);
    expect([slice().isLoading, slice().orders.isFetching]).toEqual([false, false]);
  }
});

// Both shops run the same steps, since the cart's slot and the one being rescheduled pass through
// the same `schedule` state.
test.each([
  ['ecom', jumpToEcom, ECOM_STACK.SCREEN.HOME],
  ['samehour', jumpToSameHour, SAME_HOUR_STACK.SCREEN.HOME],
] as const)('a delivery can be rescheduled, and the cart of %s keeps its own slot', async (shop, jumpToShop, home) => {
  await start();
  app.dispatch(setCurrentEcom(shop));
  const order = orders().all.find((one) => one.needReschedule)!;
  const tracked = await track(order.baseId);
  // The cart has a delivery and a slot.
  jumpToShop();
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy(), patience);
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(home);
  jumpToFidelity();
  await app.shown('Início');
  // Made-up values that the sandbox wouldn't offer, so the check at the end can't mistake the new
  // delivery slot for the cart's.
  const cartSlot = { day: '01/01/2030', hour: { id: 'of-the-cart' } };
  app.dispatch(selectDay(cartSlot.day));
  app.dispatch(selectHour(cartSlot.hour as Parameters<typeof selectHour>[0]));

  // As the tab with the orders does.
  app.dispatch(setCurrentEcom('ecom'));
  app.dispatch(navigateToRescheduleScreen({ order: tracked }));
  await app.shown('Reagendamento da Compra');
  await vi.waitFor(() => expect(app.state().schedule.days.length).toBeGreaterThan(1), patience);
  // Takes the last hour in the first group of the last day. As the wait above asks for more than
  // one day, this isn't the first day on offer.
  const { days, schedule } = app.state().schedule;
  const day = days.at(-1)!;
  const hour = schedule[day]![0]!.freightValues.at(-1)!;
  app.dispatch(selectDay(day));
  app.dispatch(selectHour(hour));

  sandbox.fail('POST /api/ecommerce/:brand/v2/checkout/rescheduleOrder', { status: 500, times: 1 });
  app.dispatch(reschedulePurchase(tracked, app.state().schedule));
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:unexpected']), patience);
  // The flag must fall after a failure, since it disables the button and the customer couldn't try
  // again.
  expect(slice().orderIsBeingRescheduled).toBe(false);

  // The response to the reschedule request is lost.
  sandbox.fail('POST /api/ecommerce/:brand/v2/checkout/rescheduleOrder', { drop: true, times: 1 });
  app.dispatch(reschedulePurchase(tracked, app.state().schedule));
  // The second dispatch comes while the first is still running, and `takeLeading` ignores it.
  app.dispatch(reschedulePurchase(tracked, app.state().schedule));
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('order-tracking:reschedule-tostr:success'), patience);
  // Back to the loyalty home, where the order was opened, not to the shop.
  await app.shown('Início');
  // Two requests in all: the one answered with 500 and the one whose response was lost. The
  // repeated press added none. The slot on the server proves that the lost one took effect, so
  // reporting success was right.
  expect(sandbox.requests('rescheduleOrder')).toHaveLength(2);
  expect(order.slot).toEqual({ day, ini: hour.ini, end: hour.end });
  expect((await loaded()).trackedOrder?.needReschedule).toBe(false);
  // Rescheduling borrowed the `schedule` state; afterwards the cart's day and hour must be back.
  await vi.waitFor(() => expect(app.state().schedule).toMatchObject(cartSlot), patience);

  // Without a slot nothing is sent.
  app.dispatch(selectHour({} as Parameters<typeof selectHour>[0]));
  app.dispatch(reschedulePurchase(tracked, app.state().schedule));
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('error:unexpected'), patience);
  // Still the two requests from before, so the error toast came without a call to the server.
  expect(sandbox.requests('rescheduleOrder')).toHaveLength(2);
});

test('a cancellation can be requested, refused or made immediately', async () => {
  await start();
  const order = inStatus('ACR');
  await track(order.baseId);
  app.dispatch(openRequestCancellationModal());
  app.dispatch(selectCancellationReason('FREIGHT_PRICE'));
  const path = 'POST /api/ecommerce/:brand/order/:order/requestCancellation';
  // Refusals arrive with status 200.
  sandbox.fail(path, { status: 200, body: { code: 422 }, times: 1 });
  // The modal stays open after a refusal, so the same reason can be sent again below without
  // choosing it anew.
  app.dispatch(requestOrderCancellation());
  await vi.waitFor(() => expect(slice().requestCancellationStatus).toBe('ERRO_CANCELAMENTO'), patience);

  // The response is lost.
  sandbox.fail(path, { drop: true, times: 1 });
  app.dispatch(requestOrderCancellation());
  await vi.waitFor(() => expect(slice().requestCancellationStatus).toBe('CANCELLATION_REQUESTED'), patience);
  expect(slice()).toMatchObject({ isRequestCancellationModalOpen: false, isStatusCancellationModalOpen: true });
  // The order itself must show the request too, not just the modal, as the screen reads both.
  await vi.waitFor(() => expect(slice().trackedOrder?.statusCancel?.status).toBe('CANCELLATION_REQUESTED'), patience);

  // A response that arrives after the customer has left the order opens nothing.
  app.dispatch(requestOrderCancellation());
  app.dispatch(clearRequestCancellationStatus());
  // Counts the refused request, the lost one and this one. Waiting for its arrival and then for
  // the answer is what gives the next check meaning: before that, the modal would be closed
  // anyway.
  await vi.waitFor(() => expect(sandbox.requests('requestCancellation')).toHaveLength(3), patience);
  await sandbox.answered();
  expect(slice().isStatusCancellationModalOpen).toBe(false);

  const other = inStatus('AAP');
  const tracked = await track(other.id);
  app.dispatch(cancelPurchase(tracked));
  await vi.waitFor(() => expect(slice().trackedOrder?.statusCode).toBe('CAN'), patience);
  expect(app.toasts).toEqual(['order-tracking:cancel-tostr:success']);

  const third = await track(inStatus('NEAS').id);
  // Without `times` the fault stays in force, so each attempt to cancel loses its response. The
  // order must still end as `CAN`, with a success toast.
  sandbox.fail('POST /api/ecommerce/:brand/v2/checkout/cancelOrder', { drop: true });
  app.dispatch(cancelPurchase(third));
  await vi.waitFor(() => expect(slice().trackedOrder?.statusCode).toBe('CAN'), patience);
  // One toast for each of the two cancelled orders, and no error toast between them.
  expect(app.toasts).toEqual(Array(2).fill('order-tracking:cancel-tostr:success'));
});

test('each order can be moved through its statuses', async () => {
  await start();
  const order = inStatus('ACR');
  const seen = [order.status];
  // Changes the order on the server, then loads it again, since the app learns of the change only
  // by asking. Without `change` the order moves to its next status; with it, the given fields are
  // set.
  const step = async (change: object = {}) => {
    const body = JSON.stringify({ id: order.baseId, ...change });
    await fetch(`${sandbox.url}/__orders`, { method: 'POST', headers: { 'content-type': 'application/json' }, body });
    return (await track(order.baseId)).statusCode!;
  };
  // Seven steps after the starting status give the eight entries compared below.
  for (let i = 0; i < 7; i++) seen.push(await step());
  expect(seen).toEqual(['ACR', 'NEAS', 'INT', 'AES', 'ETR', 'SPE', 'SPP', 'ENT']);
  // A given status may also lead backwards, here from `ENT` to `NEAS`.
  expect(await step({ status: 'NEAS', needReschedule: true })).toBe('NEAS');
  expect(slice().trackedOrder?.needReschedule).toBe(true);
});
