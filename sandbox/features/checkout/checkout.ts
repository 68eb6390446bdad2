/*
 * Turns a group of baskets into orders or, for "scango", into a purchase made in a store. The
 * process route finds the group and hands it to `place`, which checks the cart, its total, the
 * address, the slot and then each payment before it records anything as an order. Any broken rule
 * throws a `Refusal`, which the route turns into an answer. Amounts arrive in reais and are
 * compared and shared out in cents.
 */
import { deliveryType, isDynamic, isPickUp } from '../../basketDelivery.ts';
import { type BasketGroup, Refusal } from '../../baskets.ts';
import { pricedGroup } from '../../cartPrices.ts';
import type { Customer } from '../../data/customers.ts';
import { PICK_UP, schedulesOf } from '../../data/deliveries.ts';
import { formOfCard, type PaymentForm, paymentForms, PIX, VOUCHER } from '../../data/paymentForms.ts';
import { addressOfStore } from '../../data/scanStores.ts';
import { freightsOf, nextSlots } from '../../data/slots.ts';
import { orderResume } from '../../orderRecords.ts';
import { COLLECTED, type OrderSlot, type Payment, type Shipment } from '../../orders.ts';
import { paymentShares } from '../../paymentShares.ts';
import { cents, reais } from '../../prices.ts';
import { type Answer, content, type Feature, signedIn } from '../../routes.ts';
import { textOf } from '../../rules.ts';
import { isCardNumber, isExpired } from './cardSafe.ts';

/** A payment as the app sends it. */
interface SentPayment {
  readonly id?: number;
  /** In reais. */
  readonly value?: number;
  /**
   * Names a saved card of the customer; without it the card's fields come in `attributes`.
   */
  readonly tokenId?: string;
  readonly saveCard?: boolean;
  readonly attributes?: readonly { readonly code?: string; readonly value?: unknown }[];
}

const CHANGED = 'version.invalid=updatedVersionAvaible';
const NOT_AUTHORIZED = 'payment.not.authorized';
const NOT_OFFERED = 'payment.notAvailableForCustomer';
const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Returns a refusal: in a list for an order, by itself for the whole cart. */
const refused = ({ code, message }: Refusal): Answer => ({
  status: code,
  body: code === 422 ? { errorDetailList: [{ error: message }] } : { code, error: message },
});

/**
 * Turns the list into an object by code, with every value as text; no attributes give an empty
 * object.
 */
const attributesOf = ({ attributes = [] }: SentPayment) =>
  Object.fromEntries(attributes.map(({ code, value }) => [code, textOf(value)]));

/** The bank refuses the security code "000". */
const isCodeRight = (form: PaymentForm, code: string) =>
  code.length === form.securityCodeSize && !/^0+$/.test(code) && /^\d+$/.test(code);

/** For purchases in a store the reason has another field name. */
function refusedInStore({ code, message }: Refusal): Answer {
  // In a store 422 is kept for a wrong card number: any other 422 becomes 400, and other codes
  // stay.
  const status = message === 'paymentForm.number' ? 422 : code === 422 ? 400 : code;
  return { status, body: { code: status, status: message } };
}

/** Card fields that aren't required in the stores. */
const unasked: Readonly<Record<string, readonly string[] | undefined>> = {
  Sodexo: ['expirationDate', 'securityCode'],
  AlimentacaoTA: ['expirationDate'],
};

/** Places orders. */
export const checkout: Feature = (world) => {
  // These are read once, when the feature is created, so the features that provide them must run
  // earlier. `cardOffers`, `keepCard` and `scanPurchases` are read at each request.
  const { baskets, orders, pix, safeCards, vouchers } = world;

  /** Returns the payment as recorded in the order; throws if it isn't accepted. */
  function accept(customer: Customer, sentPayment: SentPayment, isInStore = false): Payment {
    const { id, value = 0, tokenId } = sentPayment;
    if (id === PIX.id) return { name: 'PIX', value };
    if (id === VOUCHER.id) {
      // A customer without a voucher has a balance of 0, so any positive value is refused.
      if (value > (vouchers.get(customer.id) ?? 0)) throw new Refusal(NOT_OFFERED);
      return { name: VOUCHER.name, value };
    }
    const saved = safeCards.get(customer.id)?.find((card) => card.tokenId === tokenId);
    // For a saved card, purchases in a store send no payment id: the safe knows the kind of card.
    const form = paymentForms.find((one) => (id === undefined ? one.code === saved?.cardCode : one.id === id));
    if (!form) throw new Refusal(NOT_OFFERED);
    const sent = attributesOf(sentPayment);
    if ('nurVoucher' in sent) {
      const card = world.cardOffers.provisionalCardOf(customer);
      // Without a provisional card the codes differ and the payment is refused. A value equal to
      // the limit is accepted.
      if (card?.cardCode !== form.code || value > card.limit) throw new Refusal(NOT_AUTHORIZED);
      card.transactionLimit--;
      return { name: form.name, value };
    }
    if (tokenId) {
      // The saved card must be of the kind named by the payment. The security code is asked for
      // each time, since saved cards don't hold it.
      const isUsable = saved?.cardCode === form.code && !isExpired(saved.validTo);
      if (!isUsable || !isCodeRight(form, sent.securityCode ?? '')) throw new Refusal(NOT_AUTHORIZED);
      return { name: form.name, holderName: saved.holderName, number: saved.maskedCardNumber, value };
    }
    const { number = '', holderName = '', expirationDate = '', securityCode = '' } = sent;
    // The number must also belong to the chosen kind of card, not just have a valid check digit.
    if (!isCardNumber(number) || formOfCard(number) !== form) throw new Refusal('paymentForm.number');
    // Fields are waived only in a store, and only for the kinds listed in `unasked`.
    const spared = (isInStore && unasked[form.code]) || [];
    const isComplete = form.attributeList.every((code) => sent[code] || spared.includes(code));
    const isValid = spared.includes('expirationDate') || !isExpired(expirationDate);
    const isConfirmed = spared.includes('securityCode') || isCodeRight(form, securityCode);
    if (!isComplete || !isValid || !isConfirmed) throw new Refusal(NOT_AUTHORIZED);
    // The mask keeps the length: 16 digits become twelve asterisks and the last four.
    return { name: form.name, holderName, number: number.slice(-4).padStart(number.length, '*'), value };
  }

  /** Returns the slot that the smaller shops send with the payment. */
  function departmentSlot(group: BasketGroup, day?: string, id?: string): OrderSlot {
    if (!day) throw new Refusal('dayChosenIsNull');
    const { storeId = 0, storeDeliveryTypeId = 0, zipCode = '' } = group.delivery;
    // Both sources give freights by day. A pick-up reads the store's next slots, a delivery the
    // first schedule for its postal code.
    const days = isPickUp(group)
      ? freightsOf(nextSlots(), PICK_UP.name, storeId)
      : schedulesOf(group.department, zipCode, storeDeliveryTypeId)[0]?.freightsScheduled;
    // A day that isn't offered gives an empty list and so ends in the same refusal as an unknown
    // slot.
    const slot = (days?.[day] ?? []).flatMap(({ freightValues }) => freightValues).find((one) => one.id === id);
    if (!slot) throw new Refusal('delivery.closed');
    return { day, ini: slot.ini, end: slot.end };
  }

  /** Places a purchase scanned in a store, which needs neither address nor slot. */
  function placeInStore(customer: Customer, group: BasketGroup, body: any) {
    const { storeId = 0 } = group.delivery;
    const [form, ...others]: readonly SentPayment[] = body?.paymentFormList ?? [];
    // The brand's own card gives no discount here.
    const cart = pricedGroup(world, group, []);
    // `settle` runs only if the cart is valid, and any change it reports stops the purchase, so
    // the customer never pays for a cart that has just changed.
    const isChanged = !cart.validForCheckout || baskets.settle(group).length > 0;
    if (isChanged || cents(form?.value ?? 0) !== cents(cart.totalPricePromotion)) throw new Refusal(CHANGED);
    if (body.billingAddressId !== addressOfStore(storeId)) throw new Refusal('billingAddressId.not.found');
    if (!form || others.length > 0) throw new Refusal(NOT_OFFERED);
    // Called for its checks alone; the recorded payment isn't needed here.
    accept(customer, form, true);
    const lines = group.baskets.flatMap((basket) => basket.lines);
    const purchase = world.scanPurchases.add(customer, storeId, lines);
    const { orderId: baseId } = purchase;
    const isPix = form.id === PIX.id;
    if (isPix) pix.expect(group, [purchase], cart.totalPricePromotion);
    baskets.order(group, String(baseId));
    return {
      id: baseId,
      baseId,
      soldDate: purchase.soldAt.toISOString(),
      paymentExpirationAtMillis: isPix ? pix.expiresInMs : null,
    };
  }

  function place(customer: Customer, group: BasketGroup, body: any) {
    const { department } = group;
    if (department === 'scango') return placeInStore(customer, group, body);
    const forms: readonly SentPayment[] = body?.paymentFormList ?? [];
    // The prices depend on the chosen payment forms, so their ids are passed on.
    const cart = pricedGroup(
      world,
      group,
      forms.map(({ id }) => id),
    );
    const reason = cart.baskets.find(({ validForCheckout }) => !validForCheckout)?.invalidCheckoutReason;
    // A basket whose reason mentions the schedule is reported as a closed delivery, any other as a
    // changed cart.
    if (reason) throw new Refusal(/SCHEDULE/.test(reason) ? 'delivery.closed' : CHANGED);
    // The payments must add up to the current total.
    if (!cart.validForCheckout || baskets.settle(group).length > 0) throw new Refusal(CHANGED);
    // Compared in cents because sums of reais aren't exact: 0.1 + 0.2 gives 0.30000000000000004.
    if (cents(sum(forms.map(({ value = 0 }) => value))) !== cents(cart.totalPricePromotion)) throw new Refusal(CHANGED);
    const { addresses } = customer.account;
    const isOwn = (id: unknown) => addresses.some((one) => one.id === id);
    if (!isOwn(body.billingAddressId)) throw new Refusal('billingAddressId.not.found');
    const isDepartment = department !== 'ecom';
    // Goods of other sellers are sent without a slot.
    const hasOwnGoods = group.baskets.some(({ seller, lines }) => !seller && lines.length > 0);
    // The smaller shops send the slot with the payment, so it applies to every basket sent by
    // slot. The main shop keeps a schedule in each basket.
    const chosenSlot =
      isDepartment && hasOwnGoods ? departmentSlot(group, body.dayChosen, body.freightValueId) : undefined;

    // Every payment is checked before `orders.place`, so one refusal leaves no order behind.
    const payments = forms.map((form) => accept(customer, form));
    const shares = paymentShares(
      forms.map(({ id, value = 0 }) => ({ amount: cents(value), isVoucher: id === VOUCHER.id })),
      cart.baskets.map(({ totalPricePromotion }) => cents(totalPricePromotion)),
    );
    // Empty baskets are skipped inside the loop, not filtered out before it, because `i` must also
    // match the cart's prices and the shares.
    const shipments = group.baskets.flatMap((basket, i): Shipment[] => {
      const { id, lines, seller, creationType, schedule = {} } = basket;
      if (lines.length === 0) return [];
      // `shares[at][i]` is the part in cents that payment `at` pays of basket `i`. Payments with
      // no part in this basket are left out.
      const paidBy = payments
        .map((payment, at) => ({ ...payment, value: reais(shares[at]![i]!) }))
        .filter(({ value }) => value > 0);
      const { freightPricePromotion: freight = 0, discount, productList: prices, sellerFreight } = cart.baskets[i]!;
      const common = { lines, prices, payments: paidBy, seller, creationType, basketId: id, freight, discount };
      if (isDynamic(basket)) {
        // The days of the chosen shipping method come first, then the seller's own estimate.
        const { intelipostDeliveryEstimateBusinessDays: days = sellerFreight?.sellerDeliveryEstimateDays } = schedule;
        const businessDays = Number(days);
        return [{ ...common, businessDays, ...(!seller && { deliveryName: 'ENTREGA REGULAR' }) }];
      }
      const { barrelDay = '', barrelHourIni = '', barrelHourEnd } = schedule;
      // The basket's day is turned from year-month-day into day/month/year, and "08:00:00" is cut
      // to "08:00".
      const slot = chosenSlot ?? {
        day: barrelDay.split('-').toReversed().join('/'),
        ini: barrelHourIni.slice(0, 5),
        end: textOf(barrelHourEnd).slice(0, 5),
      };
      return [{ ...common, slot, deliveryName: isPickUp(group) ? COLLECTED : deliveryType(group)!.name }];
    });
    // The first address exists, because the billing address was found in this same list.
    const address = addresses.find(({ id }) => id === group.delivery.addressId) ?? addresses[0]!;
    const placed = orders.place({
      customer,
      department,
      soldAt: new Date(),
      address,
      payments,
      shipments,
    });
    const { groupId } = placed[0]!;
    // Only newly typed cards are saved, and only once the order is placed. The reason that
    // `keepCard` may return is ignored, so a card that can't be saved doesn't affect the order.
    for (const form of forms.filter(({ saveCard, tokenId }) => saveCard && !tokenId)) {
      const { number = '', holderName = '', expirationDate: validTo = '' } = attributesOf(form);
      world.keepCard(customer, { number, holderName, validTo });
    }
    if (forms.some(({ id }) => id === VOUCHER.id)) vouchers.delete(customer.id);
    const isPix = forms.some(({ id }) => id === PIX.id);
    if (isPix) pix.expect(group, placed, cart.totalPricePromotion);
    // The group is closed under the id that the app gets back as `baseId`, and under which
    // `orderResume` finds the orders.
    baskets.order(group, String(groupId));
    return { baseId: groupId, paymentExpirationAtMillis: isPix ? pix.expiresInMs : null };
  }

  return {
    'POST /api/ecommerce/:brand/v2/checkout/process/:group': signedIn(({ customer, params, body }) => {
      // Declared outside the try block so that the handler below can tell which shop refused. It
      // stays undefined if the group itself isn't found, which gives the general form of refusal.
      let group: BasketGroup | undefined;
      try {
        group = baskets.find(params.group, customer);
        return content(place(customer, group, body));
      } catch (error) {
        // Only refusals become answers; other errors are passed on.
        if (!(error instanceof Refusal)) throw error;
        return group?.department === 'scango' ? refusedInStore(error) : refused(error);
      }
    }),
    'GET /api/ecommerce/:brand/v2/order/orderResume/:purchase': signedIn(({ customer, params }) =>
      content(
        orders
          .of(customer)
          .filter(({ groupId }) => String(groupId) === params.purchase)
          .map(orderResume),
      ),
    ),
  };
};
