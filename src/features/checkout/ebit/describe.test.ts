/*
 * Checks the two functions that turn the state into the parameters of a purchase report. `stateOf`
 * builds a partial state from a few fixture fields, and the cases compare the resulting texts, in
 * which `|` separates the items of a list. The baskets and products are shared between cases, so a
 * change to one of them affects several expected strings.
 */
import type { RootState } from '@/core/state';
import { dayjs } from '@/utils/dayjs';

import { describeOrder } from './describeOrder';
import { describePayment } from './describePayment';

interface Fixture {
  readonly baskets: readonly object[];
  readonly codes?: readonly string[];
  /**
   * Days from today to the scheduled delivery.
   */
  readonly inDays?: number;
  readonly installments?: boolean;
}

/** Builds only the fields that the report reads. */
const stateOf = ({ baskets, codes = [], inDays = 0, installments = false }: Fixture) =>
  ({
    cart: { actual: { baskets, totalPricePromotion: 80.5, freightPricePromotion: 7.9 } },
    schedule: { day: dayjs().add(inDays, 'day').format('DD/MM/YYYY'), option: { name: 'ENTREGA EXPRESS' } },
    address: { deliveryAddress: { zipCode: '01310100' } },
    payment: {
      paymentMethod: {
        options: { CartaoVisa: { creditCard: true }, CartaoMastercard: { creditCard: true }, Alelo: {} },
        selected: Object.fromEntries(codes.map((code) => [code, { data: { paymentOptionCode: code } }])),
      },
      installment: {
        selected: new Map(installments ? [[1, 3]] : []),
        installments: installments ? [{ basketId: 1, installmentOptions: [{ id: 3, quantity: 3 }] }] : [],
      },
    },
  }) as unknown as RootState;

/**
 * A promotional price of 0 counts as none, so the report has 9.9. The empty `shelfList` gives an
 * empty item in `l5`.
 */
const apple = { sku: 11, name: 'Maçã', quantity: 1.5, unitPrice: 9.9, unitPricePromotion: 0, shelfList: [] };
const shelfList = [{ name: 'Açougue', children: [{ name: 'Carnes' }] }];
const steak = { sku: 12, name: 'Picanha', quantity: 2, unitPrice: 90, unitPricePromotion: 79.9, shelfList };
const own = { id: 1, creationType: 'CHECKOUT', productList: [apple, steak] };
const lamp = { sku: 13, name: 'Luminária', quantity: 1, unitPrice: 60, shelfList: undefined };
const other = {
  id: 2,
  creationType: 'MARKETPLACE',
  sellerId: 'casa',
  sellerName: 'Casa & Cozinha',
  sellerFreight: { sellerDeliveryEstimateDays: 7 },
  productList: [lamp],
};

// The expected values follow the order in which `describePayment` returns its properties:
// installments, card flag, payment type, issuer of the bill. In the second row the bill is the
// second payment, so its issuer comes out as `|15`.
test.each([
  ['Pix after a card with installments', ['PIX'], ['1', '', '90', '']],
  ['a card and a bill', ['CartaoVisa', 'Boleto'], ['1', '6', '05|08', '|15']],
  ['Pix and a card', ['PIX', 'CartaoMastercard'], ['1', '|5', '90|05', '']],
  ['a food card', ['Alelo'], ['1', '7', '14', '']],
])('the payment by %s', (_, codes, expected) => {
  // The row with Pix alone has installments left over in the state and must still report 1.
  const state = stateOf({ baskets: [own], codes, installments: codes[0] === 'PIX' && codes.length === 1 });
  expect(Object.values(describePayment(state))).toEqual(expected);
});

test('a credit card reports the number of installments', () => {
  // The own basket comes second, yet its installments count, because CHECKOUT ranks before
  // MARKETPLACE.
  const state = stateOf({ baskets: [other, own], codes: ['CartaoVisa'], installments: true });
  expect(describePayment(state).parcels).toBe('3');
});

test('a product has the same position in every list', () => {
  // The own basket arrives in 1 day and the seller's in 7; the longer time is reported.
  expect(describeOrder(stateOf({ baskets: [own, other], inDays: 1 }))).toMatchObject({
    totalSpent: '80.50',
    deliveryTax: '7.90',
    deliveryTime: '7',
    deliveryType: '2',
    zipCode: '01310100',
    mktSaleId: '0',
    sku: '11|12|13',
    ean: '11|12|13',
    value: '9.9|79.9|60',
    quantity: '1.5|2|1',
    l5: '|Carnes|',
  });
  expect(describeOrder(stateOf({ baskets: [own], inDays: 1 })).deliveryTime).toBe('1');
  // Without an own basket the schedule's option has no effect on the delivery type.
  expect(describeOrder(stateOf({ baskets: [other] }))).toMatchObject({
    deliveryType: '1',
    mktSaleId: 'Casa & Cozinha',
  });
});
