/*
 * Converts an order into three records: a row for the lists, the summary after a purchase, and the
 * full page. The full page starts from the list row, drops two nested fields and adds payments,
 * addresses and products. Sums are made in whole cents and turned back into reais at the end, so
 * that fractions don't add up to errors.
 */
import { type Brand, names } from './data/brands.ts';
import type { Address } from './data/customers.ts';
import type { Department } from './data/departments.ts';
import type { Order, Orders } from './orders.ts';
import { cents, reais } from './prices.ts';
import { productRecord } from './productRecords.ts';
import type { Products } from './products.ts';

interface Shop {
  readonly brand: Brand;
  readonly products: Products;
  readonly orders: Orders;
}

/**
 * Takes reais but returns cents.
 */
const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + cents(amount), 0);

/** Amounts in reais. Only the total includes the freight. */
function amountsOf({ prices, freight, discount = 0 }: Order) {
  const full = sum(prices.map(({ totalPrice }) => totalPrice));
  // The coupon counts as a saving. With a full price of 100, a promotional price of 90, a discount
  // of 5 and a freight of 12, the subtotal is 100, saved is 15 and the total is 97.
  const paid = sum(prices.map(({ totalPricePromotion }) => totalPricePromotion)) - cents(discount);
  return { subtotal: reais(full), saved: reais(full - paid), total: reais(paid + cents(freight)) };
}

/**
 * Eight digits such as 12345678 become 12345-678; a CEP that already has its hyphen doesn't match
 * and stays as it is.
 */
const addressRecord = ({ street, locationNumber, neighborhood, city, state, cep }: Address) => ({
  street,
  number: locationNumber,
  neighborhood,
  city,
  state,
  cep: cep.replace(/(\d{5})(\d{3})/, '$1-$2'),
});

/**
 * Turns DD/MM/YYYY into YYYY-MM-DD by reversing the parts, which relies on day and month having
 * two digits.
 */
const isoDay = (day: string) => day.split('/').toReversed().join('-');

const departmentNames: Record<Department, string> = {
  ecom: 'Supermercado',
  adega: 'Adega',
  samehour: 'Cerveja Gelada',
  cozivo: 'Rotisserie',
};

/** Returns an order in the format of the lists. */
export function orderRecord({ brand, orders }: Shop, order: Order) {
  // The seller and the business days tell the kinds of delivery apart: a seller sets fromSeller,
  // and business days without a seller set fromCdNal.
  const { seller, slot, businessDays, deliveryName, position, soldAt } = order;
  return {
    id: order.id,
    baseId: order.baseId,
    basketGroupId: order.groupId,
    basketGroupBaseId: order.groupId,
    soldDate: soldAt.toLocaleDateString('pt-BR'),
    soldPrice: amountsOf(order).total,
    deliveryInfo: { deliveryOrderStatus: order.status, deliveryName: deliveryName ?? null },
    sellerInfo: seller && { sellerId: seller.id, sellerName: seller.name, sellerDeliveryEstimateDays: businessDays },
    dayChosen: slot?.day ?? null,
    initialHour: slot?.ini ?? null,
    finalHour: slot?.end ?? null,
    storeName: names[brand].store,
    statusCancel: order.cancellation ?? null,
    canCancel: orders.canCancel(order),
    orderInGroup: String(position),
    deliveryDescription: `Entrega ${position} - ${seller?.name ?? departmentNames[order.department]}`,
    fromSeller: !!seller,
    fromCdNal: !seller && businessDays !== undefined,
    deliveryEstimateBusinessDays: businessDays ?? null,
    needReschedule: order.needReschedule,
    automaticRescheduled: order.automaticRescheduled,
  };
}

/**
 * The default name applies when the order has none, whereas the list row shows null for the same
 * order. Without a slot, the day and hours stay undefined.
 */
const deliveryOf = ({ deliveryName = 'ENTREGA MARKETPLACE', slot }: Order) => ({
  name: deliveryName,
  dayChoosed: slot && isoDay(slot.day),
  ini: slot?.ini,
  end: slot?.end,
});
/**
 * Gives undefined without a seller; the summary turns that into null, the full page doesn't.
 */
const sellerOf = ({ seller, businessDays }: Order) =>
  seller && {
    sellerId: seller.id,
    sellerName: seller.name,
    sellerFreight: { sellerDeliveryEstimateDays: businessDays },
  };

/** Returns the summary that follows a purchase. */
export const orderResume = (order: Order) => ({
  id: order.baseId,
  basketId: order.basketId,
  creationType: order.creationType,
  basketGroupOut: { baseId: order.groupId },
  deliveryOutList: [deliveryOf(order)],
  sellerOut: sellerOf(order) ?? null,
});

/** Returns an order with all fields of its own page. */
export function orderDetails(shop: Shop, order: Order) {
  const { seller, payments, lines, prices, freight, customer, creationType } = order;
  const { subtotal, saved, total } = amountsOf(order);
  // Rounded down, so the first payment takes the cents left over: 100.00 over three payments gives
  // 33.34, 33.33 and 33.33. A payment with its own value keeps that value.
  const part = Math.floor(cents(total) / payments.length);
  const delivery = deliveryOf(order);
  // Taken out because the page gives status, delivery and seller in its own fields.
  const { deliveryInfo: _list, sellerInfo: _seller, ...known } = orderRecord(shop, order);
  return {
    ...known,
    creationType: creationType ?? (seller ? 'MARKETPLACE' : 'CHECKOUT'),
    deliveryOrderStatus: order.status,
    deliveryList: [{ status: { code: order.status }, ...delivery }],
    deliveryType: delivery.name,
    dayChoosed: delivery.dayChoosed,
    barrelHourIni: delivery.ini,
    barrelHourEnd: delivery.end,
    sellerOut: sellerOf(order),
    shippingAddress: addressRecord(order.address),
    billingAddress: addressRecord(customer.account.addresses[0] ?? order.address),
    paymentFormList: payments.map((payment, i) => ({
      ...payment,
      total: payment.value ?? reais(i === 0 ? cents(total) - part * (payments.length - 1) : part),
    })),
    productList: lines.map(({ product, offer, quantity }, i) => {
      // Prices are matched to lines by position, so both arrays must keep the same order and
      // length.
      const { unitPrice, unitPricePromotion, totalPricePromotion } = prices[i]!;
      // Only descriptive fields are taken from this record, so the fixed store and membership
      // don't set the amounts shown; those come from the order.
      const { id, sku, name, thumbPath } = productRecord(
        shop.products,
        product,
        { storeId: 101, isMember: true },
        offer,
      );
      // The promotional unit price appears only when it is lower, but the total is the promotional
      // one in either case.
      return {
        id,
        sku,
        name,
        thumbPath,
        quantity,
        unitPrice,
        unitPricePromotion: unitPricePromotion < unitPrice ? unitPricePromotion : null,
        totalPrice: totalPricePromotion,
      };
    }),
    subtotalPromotion: subtotal,
    discountValue: saved,
    freightPricePromotion: freight,
    totalPrice: subtotal,
    totalPricePromotion: total,
    eligibleToChangePayment: ['PNA', 'PGNOK', 'REC'].includes(order.status),
  };
}
