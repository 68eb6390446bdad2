/*
 * Runs the bag's actions through the real store against a sandboxed back-end and checks both the
 * resulting state and the page the member ends up on. Each test dispatches with `run`, waits with
 * `isIdle` and then reads the bag or the route. The sandbox can refuse, delay or drop chosen
 * requests and counts those it receives. The store is shared by all tests, so it is cleared before
 * each one.
 */
import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import {
  addItemToCart,
  clearCart,
  loadCartPaymentOptions,
  loadItemsBag,
  removeItemFromCart,
  updateItemsFromCart,
} from './bag';
import { orbyStore } from './orbyStore';

const ANA = '52998224725';
const API = '/api/orby/app/v3/orby';
const ADD = `POST ${API}/cart/addItem`;

const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;
type Action = Parameters<typeof orbyStore.dispatch>[0];
/**
 * Dispatches all actions in the same tick, so later requests are already queued while the first
 * one is under way.
 */
const run = (...actions: Action[]) => act(() => actions.forEach((action) => void orbyStore.dispatch(action)));
const bag = () => orbyStore.getState().bag;
/**
 * Waits for all three flags, since adding, updating and removing each set a different one. The
 * reducer sets them during the dispatch, so the wait can't end before the request has begun.
 */
const isIdle = () =>
  vi.waitFor(() => expect(bag()).toMatchObject({ loading: false, isUpdating: false, isDeleting: false }));
const quantities = () => bag().data.map(({ quantity }) => quantity);

/**
 * Finds a prize by the start of its name and builds the action for one unit of its first offer.
 */
function addPrize(name: string) {
  const { id: productId, offers } = sandbox.world.orby.prizes.find((prize) => prize.name.startsWith(name))!;
  return addItemToCart({ productId, catRefId: offers[0]!.sku, quantity: '1', phone: null });
}

beforeEach(async () => {
  // Also cancels requests which the previous test left in the queue.
  orbyStore.dispatch(clearCart());
  visit = await visitPartner(sandbox, ANA, { ProductDetail: () => null, Bag: () => null });
  // An empty `productsUrl` means that the configuration hasn't arrived yet.
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
});
afterEach(() => visit.leave());

test('renews an expired token for every kind of request', async () => {
  run(addPrize('Ferro'));
  await isIdle();
  const { commerceItemId: id } = bag().data[0]!;
  const { cartTokens } = sandbox.world.orby;

  // Makes the back-end forget its tokens, so the next request must renew one and be sent again.
  cartTokens.clear();
  run(updateItemsFromCart({ id, quantity: 3 }));
  await isIdle();
  // Three units at 3190 points make 9570. `numbersOfItems` stays at 1 because it counts entries,
  // not units.
  expect(bag()).toMatchObject({ cartAmount: 9570, numbersOfItems: 1, error: false });

  cartTokens.clear();
  run(removeItemFromCart(id));
  await isIdle();
  expect(bag()).toMatchObject({ data: [], cartAmount: 0, error: false });
  // One token for the first prize and one after each `clear()`.
  expect(sandbox.requests('occtoken')).toHaveLength(3);
});

test('fails without a token, and recovers with the next action', async () => {
  sandbox.fail(`GET ${API}/occtoken`, { status: 500 });
  run(loadItemsBag());
  await isIdle();
  expect(bag().error).toBe(true);
  expect(sandbox.requests('occtoken')).toHaveLength(5);
  sandbox.heal();
  run(loadItemsBag());
  await isIdle();
  expect(bag().error).toBe(false);
});

test('never shows the response of a load that is older than the added prize', async () => {
  sandbox.fail(`GET ${API}/cart/getCart`, { holdMs: 100 });
  const totals: unknown[] = [];
  // Records the total only while the bag isn't loading, which is when the member would take it for
  // final.
  const unsubscribe = orbyStore.subscribe(() => bag().loading || totals.push(bag().cartAmount));
  onTestFinished(unsubscribe);
  run(loadItemsBag(), addPrize('Ferro'), addPrize('Ferro'));
  await isIdle();
  // Two units at 3190 points. A total of 0 or 3190 would mean that the response to the load or to
  // the first prize had reached the store.
  expect(new Set(totals)).toEqual(new Set([6380]));
  expect(quantities()).toEqual([2]);
});

test('shows the unchanged bag after a refused quantity', async () => {
  run(addPrize('Ferro'));
  await isIdle();
  // The refused change makes the saga's worker read the bag again, which still holds one unit.
  run(updateItemsFromCart({ id: bag().data[0]!.commerceItemId, quantity: 99 }));
  await isIdle();
  expect(quantities()).toEqual([1]);
});

test('shows an error page that leads back to a refused prize', async () => {
  run(addPrize('Areia'));
  await isIdle();
  expect(bag()).toMatchObject({ data: [], error: true });
  expect(visit.route()?.name).toBe('ErrorStatus');
  const { redirect } = visit.route()!.params as { redirect: () => void };
  act(redirect);
  expect(visit.route()).toMatchObject({ name: 'ProductDetail', params: { id: expect.any(String) } });
});

test('checks the bag when the response to an added prize gets lost', async () => {
  run(loadItemsBag());
  await isIdle();
  // The back-end adds the prize, but its response never arrives. The bag read afterwards holds one
  // unit instead of none, which counts as success.
  sandbox.fail(ADD, { drop: true, times: 1 });
  run(addPrize('Ferro'));
  await isIdle();
  expect(quantities()).toEqual([1]);
  expect(visit.route()?.name).toBe('Home');
  // The prize must not be sent a second time: that could add it twice.
  expect(sandbox.requests(ADD)).toHaveLength(1);

  sandbox.fail(ADD, { status: 500, times: 1 });
  // A bag without a list counts as empty: the prize is found 0 times before and after, so it
  // wasn't added.
  sandbox.fail(`GET ${API}/cart/getCart`, { status: 200, body: { items: null }, times: 1 });
  run(addPrize('Ventilador'));
  await isIdle();
  expect(visit.route()?.name).toBe('ErrorStatus');
});

test('tells a refused top-up for a second phone from the first one', async () => {
  const topUp = (phone: string) => addItemToCart({ productId: '701', catRefId: '701RU', quantity: '1', phone });
  run(topUp('(11) 91234-5678'));
  await isIdle();
  // A response without items tells nothing, so the bag is read and searched by SKU and phone
  // number. The second number is found 0 times before and after, and the first top-up isn't
  // mistaken for it.
  sandbox.fail(ADD, { status: 200, body: {}, times: 1 });
  run(topUp('(11) 98765-4321'));
  await isIdle();
  expect(quantities()).toEqual([1]);
  expect(visit.route()).toMatchObject({ name: 'ErrorStatus', params: { buttonText: 'Voltar ao prêmio' } });
});

// In the first case the response is lost and the bag can't be read either. In the second the bag
// can be read, but a missing prize proves nothing after a 408.
test.each([
  ['the bag can not be read', { drop: true }, { status: 503 }],
  ['the back-end may still add it', { status: 408 }, {}],
])('leads to the bag when nobody knows whether the prize was added: %s', async (_, added, read) => {
  sandbox.fail(ADD, { ...added, times: 1 });
  sandbox.fail(`GET ${API}/cart/getCart`, { ...read, times: 1 });
  run(addPrize('Ferro'));
  await isIdle();
  expect(visit.route()).toMatchObject({ name: 'ErrorStatus', params: { buttonText: 'Ver sacola' } });
});

test('loads the payment options with a token', async () => {
  run(loadCartPaymentOptions());
  expect(bag().loadingCardOptions).toBe(true);
  await vi.waitFor(() => expect(bag()).toMatchObject({ loadingCardOptions: false, error: false }));
  // The first request is turned away for want of a token, the second carries a new one.
  expect(sandbox.requests('cart/payment/options')).toHaveLength(2);
});
