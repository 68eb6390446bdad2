/*
 * Plays through cart changes on a slow, failing or interrupted connection, against a sandbox
 * server that can delay, drop or refuse single requests. Each test starts with an open shop, acts
 * through dispatched actions as the screens do, and waits for the cart to settle. It then compares
 * the app's cart with the expected quantities, or with the server's own basket group. Waiting for
 * a certain action or request places the next step exactly inside a running one.
 */
import { removeToken } from '@/core/http/token';
import { removeLoggedUser } from '@/features/account/customer/actions';
import { fetchDeliveryOptionSchedule } from '@/features/checkout/schedule/actions';

import { cartIsSettled, openShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { changeShownQuantity, deleteProduct, saveScheduleDelivery, sync, validateBasketForPayment } from './actions';
import { applyDiscountCoupon } from './coupon/actions';
import { selectShownQuantity } from './selectors';

const ANA = '52998224725';
const BANANA = 1001;
const SOAP = 10001;
const BASKETS = '/api/ecommerce/:brand/v2/baskets';
const PAYMENT = 'Selecao de Pagamento';

const sandbox = useSandbox();
const app = testApp(sandbox);
const cart = () => app.state().cart;
const settled = () => cartIsSettled(app);
/**
 * Counts the dispatched actions of a type, which shows that a request has started or failed
 * without looking at the state.
 */
const count = (type: string) => app.actions.filter((action) => action.type === type).length;
const press = (id: number, step: number, sellerId?: string) =>
  app.dispatch(changeShownQuantity({ product: { id, stock: true, sellerId }, step }));
/**
 * The quantity in the cart itself, 0 if the product isn't in it. `selectShownQuantity` also covers
 * presses that are not yet confirmed.
 */
const inCart = (id: number, sellerId?: string) => cart().actual?.getProductInBaskets(id, sellerId)?.quantity ?? 0;
/**
 * The server's own record of the app's cart. Needs a loaded cart.
 */
const group = () => sandbox.world.baskets.groups.get(String(cart().actual!.id))!;

async function chooseSlot() {
  app.dispatch(fetchDeliveryOptionSchedule({ deliveryOption: app.state().deliveryOptions.deliveryOption }));
  // The save below names no option, so the slot is taken from the state. It must have loaded
  // before.
  await vi.waitFor(() => expect(app.state().schedule.day).toBeTruthy());
  app.dispatch(saveScheduleDelivery({ basketGroupId: cart().actual!.id }));
  await vi.waitFor(() => expect(cart()).toMatchObject({ savingSlotOf: null, isLoading: false }));
}

/** Adds one unit on another device. */
async function addElsewhere(id: number) {
  const { accounts, url } = sandbox.world;
  // A separate sign-in for the same customer, so the request comes from outside the app's session.
  const authorization = `Bearer ${accounts.signIn(accounts.byCpf(ANA)!).access_token}`;
  const body = JSON.stringify({ id, quantity: 1 });
  const headers = { authorization, 'content-type': 'application/json' };
  await fetch(`${url}/api/ecommerce/ru/v2/baskets/${group().id}/products`, { method: 'POST', headers, body });
}

beforeEach(() => openShop(app));

test('a press during a request is kept when the product is near its limit', async () => {
  // A limit of at least 3 leaves room for a first press of several units and one more.
  const { id, details } = sandbox.world.products.all.find((one) => (one.details.limit ?? 0) >= 3)!;
  sandbox.fail(`POST ${BASKETS}/:group/products`, { holdMs: 400, times: 1 });
  press(id, details.limit! - 1);
  // The second press must fall into the held request, not into the same burst as the first.
  await vi.waitFor(() => expect(count('CART.ADD_PRODUCT_START')).toBe(1));
  press(id, 1);
  await settled();
  // With a limit of 3, the presses add 2 and then 1. Cart and counter must both end at 3, so the
  // second press was neither lost nor refused.
  expect([inCart(id), selectShownQuantity(app.state(), { id })]).toEqual([details.limit, details.limit]);
});

test('a press right before the app goes to the background reaches the cart', async () => {
  press(BANANA, 1);
  // The page only pretends to be hidden; the event below makes the app read the changed value.
  const isHidden = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  // Doesn't wait for the pause after the last press.
  expect(count('CART.ADD_PRODUCT_START')).toBe(1);
  // Back in the foreground, so the cart can settle as usual.
  isHidden.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  await settled();
  expect(inCart(BANANA)).toBe(1);
});

test('the check before the payment waits for the coupon and includes changes from another device', async () => {
  press(BANANA, 12);
  await settled();
  await chooseSlot();
  // Keeps the coupon request open long enough for the payment check to be asked for meanwhile.
  sandbox.fail(`POST ${BASKETS}/:group/coupon/:code`, { delayMs: 500, times: 1 });
  sandbox.fail(`GET ${BASKETS}/:group/validate/checkout`, { holdMs: 800, times: 1 });
  app.dispatch(sync());
  // The sync itself started this coupon, the one from the app settings.
  await vi.waitFor(() => expect(app.state().coupon.isLoading).toBe(true));
  app.dispatch(validateBasketForPayment());
  // The other device adds its unit only after the check has reached the server, while its response
  // is still held.
  await vi.waitFor(() => expect(sandbox.requests('validate/checkout')).toHaveLength(1));
  await addElsewhere(BANANA);
  await settled();
  await app.shown(PAYMENT);
  // 12 pressed here and 1 added elsewhere.
  expect(inCart(BANANA)).toBe(13);
  // The version must equal the server's: the cart holds both the coupon and the foreign change.
  expect(cart().actual).toMatchObject({ version: group().version, baskets: [{ coupons: [{ cuponName: 'APP5' }] }] });
});

test('a coupon that is pressed twice is applied once, without an error', async () => {
  press(BANANA, 12);
  await settled();
  const [onSuccess, onFail] = [vi.fn(), vi.fn()];
  const coupon = { basketId: cart().actual!.baskets[0]!.id, couponName: 'BEMVINDO10', onSuccess, onFail };
  app.dispatch(applyDiscountCoupon(coupon));
  // Sent while the first request is running, so the saga's `takeLeading` ignores it.
  app.dispatch(applyDiscountCoupon(coupon));
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  expect(onFail).not.toHaveBeenCalled();
});

test('a change whose response was lost appears in the cart, also without the live channel', async () => {
  // Nothing is published, so the cart can learn of the change only by asking the server again.
  vi.spyOn(sandbox.world.live, 'publish').mockReturnValue(0);
  // The server's work is done but its response gets lost. The app sees a connection error although
  // the 12 bananas are in the basket.
  sandbox.fail(`POST ${BASKETS}/:group/products`, { drop: true, times: 1 });
  press(BANANA, 12);
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  await vi.waitFor(() => expect(inCart(BANANA)).toBe(12));
  const { id } = cart().actual!.baskets[0]!;
  // The same loss for a coupon, and below for a delivery slot: each must still turn up in the
  // cart.
  sandbox.fail(`POST ${BASKETS}/:group/coupon/:code`, { drop: true, times: 1 });
  app.dispatch(applyDiscountCoupon({ basketId: id, couponName: 'BEMVINDO10' }));
  await vi.waitFor(() => expect(cart().actual?.baskets[0]?.coupons).toMatchObject([{ cuponName: 'BEMVINDO10' }]));
  sandbox.fail(`POST ${BASKETS}/:group/saveScheduleDelivery`, { drop: true, times: 1 });
  await chooseSlot();
  await vi.waitFor(() => expect(cart().actual?.baskets[0]?.schedule?.barrelDay).toBeTruthy());
});

test('a line that could not be deleted stays, and the cart remains valid', async () => {
  press(BANANA, 1);
  press(SOAP, 1);
  await settled();
  // Has no `times`, so a repeated attempt would fail as well. The other product's removal has a
  // different path and succeeds.
  sandbox.fail(`PATCH ${BASKETS}/:group/products/${BANANA}`, { status: 503, delayMs: 300 });
  app.dispatch(deleteProduct({ id: BANANA }));
  app.dispatch(deleteProduct({ id: SOAP }));
  await vi.waitFor(() => expect(count('CART.REMOVE_PRODUCT_FAILED')).toBe(1));
  // The banana is back at 1 and the soap stays removed: one failure must not undo the other
  // deletion.
  expect([inCart(BANANA), inCart(SOAP)]).toEqual([1, 0]);
  expect(cart()).toMatchObject({ isCartValid: true, isLoading: false });
});

// All three ways in which a payment can end here must clear the cart.
test.each(['COMPLETE_PAYMENT_SUCCESS', 'ORDER_REPLACE', 'ORDER_FAILURE'])(
  'after %s the ordered goods leave the cart even if no new one can be created',
  async (end) => {
    press(BANANA, 2);
    await settled();
    sandbox.world.baskets.order(group(), '4711');
    // Creating a new cart fails, so the old one can't simply be replaced; it has to be emptied
    // out.
    sandbox.fail(`POST ${BASKETS}/:department/create`, { status: 503 });
    app.dispatch({ type: `PAYMENT.${end}` });
    await vi.waitFor(() => expect(count('CART.FETCH_CART_FAILED')).toBe(1));
    expect(cart()).toMatchObject({ actual: null, isLoading: false });
  },
);

test('the first products of two sellers each wait for their basket', async () => {
  // Lists each offer that has a seller as a pair of product and seller.
  const offers = sandbox.world.products.all.flatMap(({ id, offers: all }) =>
    all.flatMap(({ seller }) => (seller ? [{ id, sellerId: seller.id }] : [])),
  );
  const two = [offers[0]!, offers.find(({ sellerId }) => sellerId !== offers[0]!.sellerId)!] as const;
  const { baskets } = sandbox.world;
  // Keeps the real method, since the spy below replaces it but still has to do its work.
  const put = baskets.put.bind(baskets);
  const hadBasket: boolean[] = [];
  vi.spyOn(baskets, 'put').mockImplementation((of, id, sellerId, quantityOf) => {
    // Noted before the product is put, so it tells whether the seller's basket existed beforehand.
    hadBasket.push(of.baskets.some(({ seller }) => seller?.id === sellerId));
    put(of, id, sellerId, quantityOf);
  });
  // The delay makes the second seller's press arrive while the first basket is still being
  // created.
  sandbox.fail(`POST ${BASKETS}/:department/create`, { delayMs: 400, times: 1 });
  for (const { id, sellerId } of two) press(id, 1, sellerId);
  await settled();
  expect(two.map(({ id, sellerId }) => inCart(id, sellerId))).toEqual([1, 1]);
  // True for both: neither product was sent ahead of its basket.
  expect(hadBasket).toEqual([true, true]);
});

test('a press interrupted by signing out does not block later presses', async () => {
  const { id, offers } = sandbox.world.products.all.find((one) => one.offers.some(({ seller }) => seller))!;
  const sellerId = offers.find(({ seller }) => seller)!.seller!.id;
  sandbox.fail(`POST ${BASKETS}/:department/create`, { delayMs: 300, times: 1 });
  press(id, 1, sellerId);
  // The press is now waiting for its basket, which is the moment at which signing out interrupts
  // it.
  await vi.waitFor(() => expect(count('CART.ADD_PRODUCT_START')).toBe(1));
  await removeToken();
  app.dispatch(removeLoggedUser());
  press(id, 1, sellerId);
  // Settling is the whole check: the abandoned press must not leave the cart waiting forever.
  await settled();
});
