/*
 * Takes the app from signing in to a payment screen by dispatching its own actions, and waits on
 * its state after each step that needs a response. `open` does the whole way for one store
 * variant, and the pay functions select a method once it has finished. All steps share the app and
 * the sandbox given to `checkoutOf`, so they must be awaited one after another.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { ECOM_STACK, jumpToEcom } from '@/core/navigation/ecomStack';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { changeShownQuantity, validateBasketForPayment } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { addPaymentTypes, selectPayment } from '@/features/checkout/payment/actions';
import {
  fetchDeliveryOptionSchedule,
  selectDay,
  selectHour,
  validateSelectedSchedule,
} from '@/features/checkout/schedule/actions';
// Loaded before the tests: on a phone this code is there from the start.
import '@/features/checkout/deliveryOptions/screens/StoreDeliveryScreenConnected';
import '@/features/home/homeModules/screens/HomeFidelityScreenConnected';
import '@/features/checkout/payment/screens/DepartmentPaymentMethodSelectionScreenConnected';
import '@/features/checkout/payment/screens/StorePaymentMethodSelectionScreenConnected';

import { barrelOf, nextSlots } from '../sandbox/data/slots.ts';
import type { useSandbox } from './sandbox';
import type { testApp } from './testApp';

const COFFEE = 1001;
const PAN = 13_041;

/**
 * What differs between the variants that share the shorter way through `open`.
 */
interface SmallStore {
  readonly jump: () => void;
  readonly payment: string;
  readonly delivery: string;
  readonly product: number;
}
/**
 * A variant without an entry here takes the grocery store's way in `open`.
 */
const smallStores: Partial<Record<ZOVEcomTypeEnum, SmallStore>> = {
  [ZOVEcomTypeEnum.ADEGA]: {
    jump: () => jumpToAdega(),
    payment: ADEGA_STACK.SCREEN.PAYMENT_METHOD_SELECTION,
    delivery: 'TRADICIONAL ADEGA',
    product: 8001,
  },
  [ZOVEcomTypeEnum.SAME_HOUR]: {
    jump: () => jumpToSameHour(),
    payment: SAME_HOUR_STACK.SCREEN.PAYMENT_METHOD_SELECTION,
    delivery: 'ENTREGA EXPRESS',
    product: 7041,
  },
};

/**
 * Returns steps that take Ana to the payment: in the grocery store with one delivery by the store and one by a seller.
 */
export function checkoutOf(app: ReturnType<typeof testApp>, sandbox: ReturnType<typeof useSandbox>) {
  // Reads the state anew on each call, so that a repeated check sees changes.
  const cart = () => app.state().cart;
  // Waits until all four flags are false in the same state, since one piece of payment work may
  // still run when another has ended.
  const settled = () =>
    vi.waitFor(() =>
      expect(app.state().payment).toMatchObject({
        isPaymentFlowFetching: false,
        isProcessingOffer: false,
        isSummarizingPaymentMethodsValues: false,
        isFetchingInstallmentOptions: false,
      }),
    );

  // Chooses a delivery by its name and waits until the cart has reached at least the given
  // version, which shows that the choice arrived.
  async function chooseDelivery(name: string, version: number) {
    const offered = () => app.state().deliveryOptionsSelect;
    // The option must be on the list before it is confirmed, because the `find` below relies on a
    // match.
    await vi.waitFor(() => expect(offered().options.map((one) => one.name)).toContain(name));
    await vi.waitFor(() => expect(offered().isLoading).toBe(false));
    app.dispatch(confirmDeliveryOption({ option: offered().options.find((one) => one.name === name)! }));
    await vi.waitFor(() => expect(cart().actual?.version).toBeGreaterThanOrEqual(version));
  }
  // Changes each product's quantity by a step of 3; goods without a seller id are the store's own.
  async function fill(goods: readonly (readonly [id: number, sellerId?: string])[]) {
    for (const [id, sellerId] of goods) {
      app.dispatch(changeShownQuantity({ product: { id, sellerId, stock: true }, step: 3 }));
    }
    // Both values are compared in one check: no quantity may be waiting to be sent while the cart
    // has stopped loading.
    await vi.waitFor(() => expect([cart().shownQuantities, cart().isLoading]).toEqual([{}, false]));
  }

  // The flags in `settled` tell only that nothing is under way, so the arrival of a known option
  // is awaited first.
  const areOffered = async () => {
    await vi.waitFor(() => expect(app.state().payment.paymentMethod.options).toHaveProperty('CartaoVisa'));
    await settled();
  };
  /** Goes from the grocery store's cart to its payment, with a slot for each delivery. */
  async function goOn() {
    // The back-end keeps its basket groups under the cart's id as a string, so the number is
    // converted.
    const { baskets } = sandbox.world.baskets.groups.get(String(cart().actual!.id))!;
    const { barrelDay, initialHour, finalHour } = barrelOf(nextSlots().at(-1)!);
    for (const basket of baskets) {
      // A seller's basket gets a delivery method with an estimate in business days, the store's
      // own a day with hours. This writes straight into the back-end's data, so it must precede
      // the validation below.
      basket.schedule = basket.seller
        ? { intelipostMethodId: 1, intelipostDeliveryEstimateBusinessDays: 5 }
        : { barrelDay, barrelHourIni: initialHour, barrelHourEnd: finalHour };
    }
    app.dispatch(validateBasketForPayment({}));
    await app.shown(ECOM_STACK.SCREEN.PAYMENT_METHOD_SELECTION);
    await areOffered();
  }

  // Without an argument this opens the grocery store. It ends only when the payment screen shows
  // and its methods are offered.
  async function open(ecom: ZOVEcomTypeEnum = ZOVEcomTypeEnum.STORE) {
    await app.signIn();
    await app.start();
    await app.shown('Início');
    const small = smallStores[ecom];
    if (!small) {
      jumpToEcom();
      // The grocery store waits for version 2 of the cart, the smaller stores for version 1.
      await chooseDelivery('ENTREGA TRADICIONAL', 2);
      await fill([[COFFEE], [PAN, 'casa-cozinha']]);
      await goOn();
    } else {
      // The variant is set before the jump, so its screens open with the right one current.
      app.dispatch(setCurrentEcom(ecom));
      small.jump();
      await chooseDelivery(small.delivery, 1);
      await fill([[small.product]]);
      // Needs the delivery selected by `chooseDelivery`; here the slot is chosen through the app's
      // own schedule, not written into the back-end as in `goOn`.
      app.dispatch(fetchDeliveryOptionSchedule({ deliveryOption: app.state().deliveryOptionsSelect.selected }));
      await vi.waitFor(() => expect(app.state().schedule.days.length).toBeGreaterThan(0));
      // Takes the last day offered and then its first hour. The hours are read after the day is
      // selected, because `app.state()` is called again.
      app.dispatch(selectDay(app.state().schedule.days.at(-1)!));
      app.dispatch(selectHour(app.state().schedule.hours[0]!));
      app.dispatch(validateSelectedSchedule());
      await app.shown(small.payment);
      await areOffered();
    }
  }

  return {
    open,
    goOn,
    settled,
    // Only the option code, the card number and the card type vary; the code also serves as the
    // method's name. The returned promise resolves when the payment has settled.
    payWith(code: string, number: string, cardType: 'credit-card' | 'food-card' = 'credit-card') {
      const attributes = { number, cvc: '737', name: 'ANA MOREIRA', document: '52998224725', expiry: '08/2031' };
      const data = { paymentOptionCode: code, name: code };
      const paymentMethod = { type: cardType, cardType, attributes, data };
      app.dispatch(selectPayment({ identifier: cardType, paymentMethod }));
      return settled();
    },
    payWithPix() {
      const { PIX } = ZOVPaymentMethodTypeEnum;
      // Pix is added to the payment types before it is selected.
      app.dispatch(addPaymentTypes([PIX]));
      app.dispatch(selectPayment({ identifier: PIX, paymentMethod: { data: { name: PIX, paymentOptionCode: PIX } } }));
      return settled();
    },
  };
}
