/*
 * Runs the whole app against a simulated back-end and checks how deliveries are loaded, selected
 * and confirmed. The tests dispatch actions or press the options on the screen, then wait for the
 * app's state, the current screen or the toasts. Most begin with `openShop`, which leaves four
 * loaded options. Failures are injected per request, often for one time only, so that the same
 * test can also show the recovery.
 */
import { screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { resetToStoreDelivery } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { navigateToEcom, setCurrentEcom } from '@/core/shop/actions';
import { loadLatest } from '@/features/checkout/address/actions';
import { confirm } from '@/features/checkout/address/saved/actions';
import { COMPLETE_PAYMENT_SUCCESS } from '@/features/checkout/payment/actions';
import { fetchDeliveryOptionSchedule, fetchScheduleStart, selectDay } from '@/features/checkout/schedule/actions';
import { checkStoreSchedule } from '@/features/stores/storeFinder/actions';

import { cartIsSettled, chooseDelivery } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  confirmDeliveryOption,
  fetchLastSelectedModalityOnBasket,
  select,
  tryToNavigateToEcom,
  updateDeliveryOption,
} from './actions';

/**
 * Both are shared by the tests of this file; the helpers below read them on each call.
 */
const sandbox = useSandbox();
const app = testApp(sandbox);
const ana = '52998224725';

// Puts the real `fetch` back after the tests that spy on it.
afterEach(() => void vi.restoreAllMocks());

/**
 * A function and not a value, so that each attempt of `waitFor` reads the current state.
 */
const options = () => app.state().deliveryOptionsSelect;
/**
 * Puts the names of unavailable options in parentheses, so that one comparison covers order and
 * availability.
 */
const names = () => options().options.map(({ name, isAvailable }) => (isAvailable ? name : `(${name})`));
const asked = (part: string) => sandbox.requests(`GET /api/ecommerce/ru/delivery/${part}`).length;
const addressOf = (name: string) => app.state().addresses.addresses.find((one) => one.name === name)!;

/**
 * Resolves once the four options have arrived, because the tests pick from them by name or
 * position.
 */
async function openShop() {
  await app.signIn(ana);
  await app.start();
  await app.shown('Início');
  app.dispatch(tryToNavigateToEcom());
  await vi.waitFor(() => expect(options()).toMatchObject({ isLoading: false, options: { length: 4 } }));
}

/** Moves one of Ana's addresses to a postal code with other deliveries. */
function moveWork(cep: string) {
  // Changes the data of the back-end and not the app's state, so it must run before the app loads
  // the addresses.
  const address = sandbox.world.accounts.byCpf(ana)!.account.addresses.find(({ name }) => name === 'Trabalho')!;
  address.cep = cep;
}

test('the options of an address are sorted, and those without a free slot are marked', async () => {
  await openShop();
  // The option without a free slot stays in the list, at its end.
  expect(names()).toEqual(['PRA JÁ', 'ENTREGA TRADICIONAL', 'ENTREGA EXPRESS', '(DROGARIA)']);
  // The first option is selected without any action of the customer, and it is also the delivery
  // in use.
  expect([options().selected?.name, app.state().deliveryOptions.deliveryOption?.erpCode]).toEqual(['PRA JÁ', '0101']);
  // Three of the four options have slots.
  expect(app.state().schedule.options).toHaveLength(3);

  // Returning to the same address sends no request, opening another shop does.
  const before = asked('');
  app.dispatch(loadLatest());
  await vi.waitFor(() => expect(options().isLoading).toBe(false));
  // The count is compared after loading has ended, so a second request would have been noticed.
  expect(asked('')).toBe(before);
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  app.dispatch(loadLatest());
  await vi.waitFor(() => expect(names()).toEqual(['TRADICIONAL ADEGA', 'EXPRESS 4H ADEGA']));
});

test('options that failed to load are requested again, and never belong to another address', async () => {
  await openShop();
  // Fails once, so the next `loadLatest` gets a normal answer.
  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/:cep', { status: 503, times: 1 });
  app.dispatch(confirm(addressOf('Cadastral')));
  // The list is emptied on failure; the options of the previous address must not remain
  // selectable.
  await vi.waitFor(() => expect(options()).toMatchObject({ isLoading: false, hasFailed: true, options: [] }));
  app.dispatch(loadLatest());
  await vi.waitFor(() => expect(options()).toMatchObject({ hasFailed: false, options: { length: 4 } }));
  expect(app.state().deliveryOptions.lastFetchZipCode).toBe('01310100');
});

test('slots that failed to load keep the delivery; without any free slot it becomes a pick-up', async () => {
  await openShop();
  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/schedule', { status: 503, times: 1 });
  app.dispatch(fetchScheduleStart());
  await vi.waitFor(() => expect(app.state().schedule).toMatchObject({ hasFailed: true, isLoading: false }));
  // A failed request doesn't prove that the slots are gone, so the delivery stays.
  expect(app.state().deliveryOptions.deliveryOption?.name).toBe('PRA JÁ');
  app.dispatch(fetchScheduleStart());
  await vi.waitFor(() => expect(app.state().schedule).toMatchObject({ hasFailed: false, options: { length: 3 } }));

  // In Salvador all slots are taken.
  app.dispatch(confirm({ ...addressOf('Cadastral'), zipCode: '40140110' }));
  // Here the answer did arrive and contained no free slot, which is what turns the delivery into a
  // pick-up.
  await vi.waitFor(() => expect(app.state().deliveryOptions.deliveryOption?.type).toBe('driveThru'));
  expect(names()).toEqual(['(ENTREGA TRADICIONAL)']);
});

test('where nothing is delivered, pick-up is offered', async () => {
  moveWork('37470000');
  await app.signIn(ana);
  await app.start();
  await app.shown('Início');
  app.dispatch(loadLatest());
  await vi.waitFor(() => expect(app.state().deliveryOptions.deliveryOption?.type).toBe('driveThru'));
  // Being out of the area is a result of its own: the list is empty and nothing is selected in it,
  // although the delivery in use is a pick-up.
  expect(options()).toMatchObject({ isOutOfArea: true, options: [], selected: null, isLoading: false });
  expect(app.state().store.storesDriveThru.length).toBeGreaterThan(20);
});

test('an address without a postal code does not block the shop, and neither does a broken one', async () => {
  const { addresses } = sandbox.world.accounts.byCpf(ana)!.account;
  // The blank postal code must be set before the null entry is added, since `at(-1)` would
  // otherwise return null.
  addresses.at(-1)!.cep = '';
  addresses.push(null!);
  await openShop();
  // The shop has opened with an address that has a postal code.
  expect(app.state().address.address?.zipCode).toBe('01310100');
  await vi.waitFor(() => expect(app.state().user.user?.firstName).toBe('Ana'));
  // Choosing the address without a postal code on purpose ends as a failure, not as endless
  // loading; the next address recovers from it.
  app.dispatch(confirm(app.state().addresses.addresses.find(({ zipCode }) => !zipCode)!));
  await vi.waitFor(() => expect(options()).toMatchObject({ isLoading: false, hasFailed: true }));
  app.dispatch(confirm(addressOf('Cadastral')));
  await vi.waitFor(() => expect(options()).toMatchObject({ hasFailed: false, options: { length: 4 } }));
});

test.each([
  ['deliveries', /delivery\/ecom\/\d/],
  ['slots', /delivery\/ecom\/schedule/],
  ['cart', /v2\/baskets\//],
])('a delivery can be selected if the back-end sends the numbers of the %s as text', async (_name, path) => {
  // Kept before the spy replaces it; calling `globalThis.fetch` inside the mock would call the
  // mock again.
  const send = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const response = await send(address, request);
    // Other requests pass unchanged, so each run alters one kind of answer.
    if (typeof address !== 'string' || !path.test(address)) return response;
    // Puts quotes around numbers that are values of a property: `"typeid":2,` becomes
    // `"typeid":"2",`. Numbers inside arrays stay as they are. The old response is passed as the
    // options, which keeps its status and headers.
    return new Response((await response.text()).replace(/":(\d+(\.\d+)?)(?=[,}])/g, '":"$1"'), response);
  });
  await openShop();
  const option = await screen.findByRole('radio', { name: /^Agendada/ });
  // A number misread as text could leave the option disabled.
  expect(option.getAttribute('aria-disabled')).not.toBe('true');
  await chooseDelivery(app, 4, 'ENTREGA TRADICIONAL');
  await app.shown('ecommerce:home');
  expect(app.toasts).toEqual([]);
});

test('a broken option does not hide the others', async () => {
  await openShop();
  // The null entry comes first, so the valid option after it shows that reading went on.
  const deliveryTypes = [null, { name: 'ENTREGA EXPRESS', typeid: 2, storeid: 101 }];
  const answer = { status: 200, body: { content: { deliveryTypes } } };
  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/:cep', { ...answer, times: 1 });
  app.dispatch(confirm(addressOf('Cadastral')));
  await vi.waitFor(() => expect(options()).toMatchObject({ isLoading: false, options: [{ name: 'ENTREGA EXPRESS' }] }));
});

test('the first day and hour of an option are selected, if there are any', async () => {
  await openShop();
  const onEmpty = vi.fn();
  const slice = () => app.state().schedule;
  // Takes the second and the fourth option; the fourth is the one without a free slot.
  const [, traditional, , full] = options().options;
  app.dispatch(fetchDeliveryOptionSchedule({ deliveryOption: traditional!, onEmpty }));
  await vi.waitFor(() => expect(slice().isLoading).toBe(false));
  const { days, day, hours, hour } = slice();
  expect([days.length, day, hour]).toEqual([4, days[0], hours[0]]);
  app.dispatch(selectDay(days[2]!));
  // The ID of an hour contains its day without slashes, which proves that the hour moved along
  // with the day.
  expect(slice().hour.id).toContain(days[2]!.replaceAll('/', ''));
  expect(onEmpty).not.toHaveBeenCalled();

  app.dispatch(fetchDeliveryOptionSchedule({ deliveryOption: full!, onEmpty }));
  // The callback runs once when there are no slots. This is not a failure, so `hasFailed` stays
  // false.
  await vi.waitFor(() => expect(onEmpty).toHaveBeenCalledOnce());
  expect(slice()).toMatchObject({ day: '', options: [], isLoading: false, hasFailed: false });
});

test('a delivery that was changed elsewhere is applied, and shown on the loyalty home', async () => {
  await openShop();
  // Only the type is given; the matching option, express with type 2, has to be found among the
  // loaded ones.
  app.dispatch(updateDeliveryOption({ deliveryTypeId: 2, address: addressOf('Cadastral') }));
  await vi.waitFor(() => expect(options().selected?.name).toBe('ENTREGA EXPRESS'));
  expect(app.state().deliveryOptions.deliveryOption?.typeId).toBe(2);

  // The basket is marked as a special delivery, and the result is a pick-up in its store, 101.
  const basket = { id: 1, zipCode: '01310200', deliveryTypeId: 7, storeId: 101, specialDelivery: true };
  app.dispatch(fetchLastSelectedModalityOnBasket(basket));
  await vi.waitFor(() => expect(options().selectedOnHomeFidelity?.type).toBe('driveThru'));
  expect(app.state().store.currentStore?.displayName).toBe('Paulista');
  // No `times` here, unlike in the other tests: the same basket is read again, but its store can't
  // be loaded now.
  sandbox.fail('GET /api/ecommerce/:brand/v2/stores/:department/:id');
  app.dispatch(fetchLastSelectedModalityOnBasket(basket));
  // The earlier pick-up is cleared and not left on the loyalty home.
  await vi.waitFor(() => expect(options().selectedOnHomeFidelity).toBeNull());
  expect(app.toasts).toEqual(['unexpected:error']);
});

test('confirming a delivery sets it on the basket and opens the shop; without a basket it can be repeated', async () => {
  await openShop();
  const express = options().options.find(({ name }) => name === 'ENTREGA EXPRESS')!;
  const confirming = () => app.state().deliveryOptions.isLoading;
  // Fails once, so confirming again below succeeds.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:department/create', { status: 503, times: 1 });
  app.dispatch(select(express));
  app.dispatch(confirmDeliveryOption({ option: express }));
  // Checked without waiting: the flag is set by the dispatch itself.
  expect(confirming()).toBe(true);
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  // After the failure the customer is still on the delivery screen with a valid cart.
  expect([confirming(), app.state().cart.isCartValid, app.screen()]).toEqual([false, true, 'ecommerce:modo-entrega']);

  // Takes the option from the state, which shows that it is still selected after the failure.
  app.dispatch(confirmDeliveryOption({ option: options().selected! }));
  await app.shown('ecommerce:home');
  await vi.waitFor(() => expect(app.state().cart.actual?.baskets[0]).toMatchObject({ deliveryTypeId: express.typeId }));
  expect(confirming()).toBe(false);

  // An order leaves the customer without a basket if no new one can be created.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:department/create', { status: 503, times: 1 });
  app.dispatch({ type: COMPLETE_PAYMENT_SUCCESS });
  await vi.waitFor(() => expect(app.state().cart.isCartValid).toBe(false));
  // Returning to the delivery screen is enough to get a valid cart again.
  resetToStoreDelivery();
  await vi.waitFor(() => expect(app.state().cart.isCartValid).toBe(true));
});

test('the shop does not open with a delivery that was selected but not confirmed', async () => {
  await openShop();
  await vi.waitFor(() => expect(app.state().stomp.settings.isClientConnected).toBe(true));
  // Confirms a delivery first. The shop then opens directly, which is the contrast to the second
  // half.
  await chooseDelivery(app, 4);
  jumpToFidelity();
  app.dispatch(tryToNavigateToEcom());
  await app.shown('ecommerce:home');

  resetToStoreDelivery();
  // A new address loads and selects options, but nobody confirms them.
  app.dispatch(confirm(addressOf('Cadastral')));
  await vi.waitFor(() => expect(options()).toMatchObject({ isLoading: false, options: { length: 4 } }));
  jumpToFidelity();
  await app.shown('Início');
  app.dispatch(tryToNavigateToEcom());
  await app.shown('ecommerce:modo-entrega');
  // Waits for the outstanding answers and looks again, since a late one could still open the shop.
  await sandbox.answered();
  expect(app.screen()).toBe('ecommerce:modo-entrega');
});

test("opening the wine store's deliveries does not change those of the grocery cart", async () => {
  await openShop();
  // Remembered from the grocery options, because the list is replaced by that of the wine store.
  const express = options().options.find(({ name }) => name === 'ENTREGA EXPRESS')!;
  app.dispatch(confirmDeliveryOption({ option: express }));
  await app.shown('ecommerce:home');
  app.dispatch(navigateToEcom(ZOVEcomTypeEnum.ADEGA));
  jumpToAdega();
  // The delivery in use now belongs to the wine store.
  await vi.waitFor(() => expect(app.state().deliveryOptions.deliveryOption?.name).toBe('TRADICIONAL ADEGA'));
  app.dispatch(tryToNavigateToEcom());
  await app.shown('ecommerce:modo-entrega');
  // Back in the grocery shop, the option confirmed there is selected again.
  await vi.waitFor(() => expect(options().selected?.name).toBe(express.name));
});

test('a customer who leaves while the basket is created stays there, and the shop opens on the next visit', async () => {
  await openShop();
  // The delay keeps the request open while the customer leaves.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:department/create', { delayMs: 500 });
  app.dispatch(confirmDeliveryOption({ option: options().selected! }));
  jumpToFidelity();
  // The basket is still created with the selected delivery, although the customer is elsewhere.
  await vi.waitFor(() => expect(app.state().cart.actual?.baskets[0]?.deliveryTypeId).toBe(options().selected!.typeId));
  // Waiting for the cart to settle makes sure that no navigation is still to come.
  await cartIsSettled(app);
  expect([app.screen(), app.state().deliveryOptions.isLoading]).toEqual(['Início', false]);
  app.dispatch(tryToNavigateToEcom());
  await app.shown('ecommerce:home');
});

test("selecting a delivery after a pick-up shows the customer's address", async () => {
  await openShop();
  await vi.waitFor(() => expect(app.state().store.storesDriveThru.length).toBeGreaterThan(0));
  // Chooses a pick-up first, so that the screen has a store's address to replace.
  app.dispatch(checkStoreSchedule(app.state().store.storesDriveThru[0]!));
  await screen.findByText('Endereço para retirada:');
  await chooseDelivery(app, 4);
  await app.shown('ecommerce:home');
  resetToStoreDelivery();
  // Selecting is enough to change the address shown; nothing is confirmed here.
  app.dispatch(select(options().options[1]));
  await screen.findByText('Endereço para entrega:');
  await screen.findByText('Rua dos Pinheiros, 870 Pinheiros - São Paulo/SP');
});
