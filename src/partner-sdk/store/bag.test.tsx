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
const run = (...actions: Action[]) => act(() => actions.forEach((action) => void orbyStore.dispatch(action)));
const bag = () => orbyStore.getState().bag;
const isIdle = () =>
  vi.waitFor(() => expect(bag()).toMatchObject({ loading: false, isUpdating: false, isDeleting: false }));
const quantities = () => bag().data.map(({ quantity }) => quantity);

function addPrize(name: string) {
  const { id: productId, offers } = sandbox.world.orby.prizes.find((prize) => prize.name.startsWith(name))!;
  return addItemToCart({ productId, catRefId: offers[0]!.sku, quantity: '1', phone: null });
}

beforeEach(async () => {
  orbyStore.dispatch(clearCart());
  visit = await visitPartner(sandbox, ANA, { ProductDetail: () => null, Bag: () => null });
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
});
afterEach(() => visit.leave());

test('an expired token is renewed once for each action, also for a new quantity and a removal', async () => {
  run(addPrize('Ferro'));
  await isIdle();
  const { commerceItemId: id } = bag().data[0]!;
  const { cartTokens } = sandbox.world.orby;

  cartTokens.clear();
  run(updateItemsFromCart({ id, quantity: 3 }));
  await isIdle();
  expect(bag()).toMatchObject({ cartAmount: 9570, numbersOfItems: 1, error: false });

  cartTokens.clear();
  run(removeItemFromCart(id));
  await isIdle();
  expect(bag()).toMatchObject({ data: [], cartAmount: 0, error: false });
  expect(sandbox.requests('occtoken')).toHaveLength(3);
});

test('a token that can not be had fails the action, but not the next one', async () => {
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

test('a load that began before an addition never shows a total without the prize', async () => {
  sandbox.fail(`GET ${API}/cart/getCart`, { holdMs: 100 });
  const totals: unknown[] = [];
  const unsubscribe = orbyStore.subscribe(() => bag().loading || totals.push(bag().cartAmount));
  onTestFinished(unsubscribe);
  run(loadItemsBag(), addPrize('Ferro'), addPrize('Ferro'));
  await isIdle();
  expect(new Set(totals)).toEqual(new Set([6380]));
  expect(quantities()).toEqual([2]);
});

test('a refused quantity is told by the bag as it is', async () => {
  run(addPrize('Ferro'));
  await isIdle();
  run(updateItemsFromCart({ id: bag().data[0]!.commerceItemId, quantity: 99 }));
  await isIdle();
  expect(quantities()).toEqual([1]);
});

test('a prize that the bag refuses is told on a page that leads back to it', async () => {
  run(addPrize('Areia'));
  await isIdle();
  expect(bag()).toMatchObject({ data: [], error: true });
  expect(visit.route()?.name).toBe('ErrorStatus');
  const { redirect } = visit.route()!.params as { redirect: () => void };
  act(redirect);
  expect(visit.route()).toMatchObject({ name: 'ProductDetail', params: { id: expect.any(String) } });
});

test('when the answer to an addition gets lost, the bag tells whether the prize is in it', async () => {
  run(loadItemsBag());
  await isIdle();
  sandbox.fail(ADD, { drop: true, times: 1 });
  run(addPrize('Ferro'));
  await isIdle();
  expect(quantities()).toEqual([1]);
  expect(visit.route()?.name).toBe('Home');
  expect(sandbox.requests(ADD)).toHaveLength(1);

  sandbox.fail(ADD, { status: 500, times: 1 });
  run(addPrize('Ventilador'));
  await isIdle();
  expect(visit.route()?.name).toBe('ErrorStatus');
});

test('how the bag can be paid is asked with a token too', async () => {
  run(loadCartPaymentOptions());
  expect(bag().loadingCardOptions).toBe(true);
  await vi.waitFor(() => expect(bag()).toMatchObject({ loadingCardOptions: false, error: false }));
  expect(sandbox.requests('cart/payment/options')).toHaveLength(2);
});
