/*
 * Runs the app against a sandboxed back-end to check how long a chosen slot lives. The first test
 * covers leaving, confirming and the check before payment; the second covers switching stores,
 * deliveries and carts. Both drive the app through dispatched actions or presses and then wait for
 * the state to settle.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { ECOM_STACK, jumpToEcom, pushToSearch } from '@/core/navigation/ecomStack';
import { navigateToEcom } from '@/core/shop/actions';
import { navigateToScheduleScreen } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { orderReplace } from '@/features/checkout/payment/actions';

import { checkoutOf } from '../../../../test/checkout';
import { cartIsSettled, openShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { selectDay, validateSelectedSchedule } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const { SCREEN } = ECOM_STACK;
/** Presses the phone's back button, which browsers report as a `popstate` event. */
const pressBackButton = () => window.dispatchEvent(Object.assign(new Event('popstate'), { state: null }));
/**
 * Matches the test ID that the footer button builds from its text key, with the prefix
 * `checkout:`.
 */
const confirm = () => screen.findByTestId(/^checkout:schedule:/);

/**
 * Opens the slots for the first basket. The button is missing while the skeleton shows, so once it
 * is found the slots are loaded and a first day is selected.
 */
async function openSlots() {
  const { id: basketId } = app.state().cart.actual!.baskets[0]!;
  app.dispatch(navigateToScheduleScreen({ deliveryInfo: { isNal: false }, basketId }));
  await confirm();
  expect(app.state().schedule.day).toBeTruthy();
}

test('a slot counts only after it was confirmed, and two presses close only one screen', async () => {
  // The first press would close the alert on the loyalty home instead.
  sandbox.world.banners['modal-alert'] = [];
  await openShop(app);
  await app.shown(SCREEN.HOME);
  pushToSearch();
  await openSlots();
  pressBackButton();
  await app.shown(SCREEN.SEARCH);
  // Leaving with the back button discards the day that was selected on loading.
  expect(app.state().schedule.day).toBe('');

  await openSlots();
  // Both clicks hit the same element without waiting in between, as a quick double press would.
  const button = await confirm();
  fireEvent.click(button);
  fireEvent.click(button);
  await cartIsSettled(app);
  expect(app.state().cart.actual!.baskets[0]!.schedule?.barrelDay).toBeTruthy();
  // The pattern removes everything up to the first " - " from the constant, leaving the screen's
  // own name.
  expect(app.screen()).toBe(SCREEN.SEARCH.replace(/^.*? - /, ''));
  expect(sandbox.requests('saveScheduleDelivery')).toHaveLength(1);

  // The check before the payment in a smaller store.
  const path = 'GET /api/ecommerce/:brand/delivery/:department/schedule';
  // `times: 1` limits the fault to the next request, so each call checks one failure and returns
  // the newest toast.
  const check = async (fault: Parameters<typeof sandbox.fail>[1]) => {
    sandbox.fail(path, { ...fault, times: 1 });
    app.dispatch(validateSelectedSchedule());
    await cartIsSettled(app);
    return app.toasts.at(-1);
  };
  // No response leaves the slot undecided, hence the message about the connection. An empty answer
  // means that the slot is gone.
  expect(await check({ drop: true })).toBe('error:connection');
  expect(await check({ body: { content: [] }, status: 200 })).toBe('cart:alert:invalid-schedule');
});

test("a small store's slot stays after a look at another store, but not with another delivery or a new cart", async () => {
  await checkoutOf(app, sandbox).open(ZOVEcomTypeEnum.ADEGA);
  const { id } = app.state().cart.actual!;
  const { day } = app.state().schedule;
  // A function, so that each retry of `waitFor` reads the current state.
  const selected = () => app.state().deliveryOptionsSelect;
  jumpToEcom();
  // The number of options, four here and two in the wine store, shows whose options have arrived.
  await vi.waitFor(() => expect(selected()).toMatchObject({ isLoading: false, options: { length: 4 } }));
  app.dispatch(navigateToEcom(ZOVEcomTypeEnum.ADEGA));
  jumpToAdega();
  await vi.waitFor(() => expect(selected()).toMatchObject({ isLoading: false, options: { length: 2 } }));
  // Confirming the delivery that is already selected must keep both the cart and the day.
  app.dispatch(confirmDeliveryOption({ option: selected().selected! }));
  await vi.waitFor(() => expect(app.state().deliveryOptions.isLoading).toBe(false));
  expect([app.state().cart.actual!.id, app.state().schedule.day]).toEqual([id, day]);

  // The last option stands for a different delivery, which clears the day.
  app.dispatch(confirmDeliveryOption({ option: selected().options.at(-1)! }));
  await vi.waitFor(() => expect(app.state().schedule.day).toBe(''));

  // Selects the day again, since the step before cleared it; otherwise the last check would pass
  // without proving anything.
  app.dispatch(selectDay(day));
  // With its basket group gone from the sandbox, the old cart can't come back, and the app ends up
  // with a new id.
  sandbox.world.baskets.groups.delete(String(id));
  app.dispatch(orderReplace());
  await vi.waitFor(() => expect(app.state().cart.actual!.id).not.toBe(id));
  await vi.waitFor(() => expect(app.state().schedule.day).toBe(''));
});
