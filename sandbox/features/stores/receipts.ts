/*
 * Produces till receipts from a small fixed table of purchases, along with the logo printed on
 * them. Each request computes the receipts afresh: dates are set relative to today, stores are
 * looked up by number, and line amounts are rounded before they are summed. Nothing is stored
 * between requests, yet ids stay the same because they follow the position in the table.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { names } from '../../data/brands.ts';
import type { Customer } from '../../data/customers.ts';
import { stores } from '../../data/stores.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

/**
 * CPF of the one customer who has receipts; others get an empty list.
 */
const ANA = '52998224725';

/**
 * The discount is an amount off the whole line, not off each unit: two coffees at 18.90 less 4.00
 * cost 33.80.
 */
type Line = readonly [
  plu: number,
  description: string,
  quantity: number,
  unitType: string,
  unitPrice: number,
  discount?: number,
];

const breakfast: readonly Line[] = [
  [784512, 'CAFE TORRADO 500G', 2, 'UN', 18.9, 4],
  [220417, 'LEITE INTEGRAL 1L', 6, 'UN', 4.99],
  [4011, 'BANANA PRATA', 1.2, 'KG', 6.9],
  [903344, 'PAO DE FORMA 500G', 1, 'UN', 9.9],
  [118822, 'DETERGENTE 500ML', 2, 'UN', 2.49],
];
const month: readonly Line[] = [
  [553010, 'ARROZ AGULHINHA 5KG', 4, 'UN', 27.9],
  [553022, 'FEIJAO CARIOCA 1KG', 6, 'UN', 8.49, 5.94],
  [671200, 'AZEITE EXTRA VIRGEM 500ML', 3, 'UN', 39.9],
];

/** Months ago, day of the month, store, products and type of document. */
const purchases = [
  [0, 1, 101, breakfast, '59'],
  [0, 1, 105, breakfast.slice(1, 3), '65'],
  [1, 28, 102, month, '65'],
  [1, 12, 101, breakfast.slice(0, 2), '59'],
  [2, 5, 103, month.slice(1), '00'],
  [5, 20, 101, breakfast, '59'],
] as const;

/**
 * Rounds to two decimals, which removes the remainders of binary fractions from products and sums.
 */
const cents = (reais: number) => Math.round(100 * reais) / 100;

/** Receipts of customers who identified at the till. */
export const receipts: Feature = ({ brand }) => {
  const { store: chain } = names[brand];

  function receiptsOf({ cpf, firstName, lastName }: Customer) {
    if (cpf !== ANA) return [];
    const today = new Date();
    return purchases.map(([monthsAgo, day, number, lines, model], at) => {
      // Date carries months below 0 into the previous year, so two months before January is
      // November. The falling seconds keep receipts of the same day newest first: the first two
      // rows get 9 and 8.
      const date = new Date(today.getFullYear(), today.getMonth() - monthsAgo, day, 18, 4, 9 - at).toISOString();
      // Each store number in the table must exist in the store list; otherwise destructuring
      // undefined throws.
      const { name, street, address_number, city, state } = stores.find((one) => one.number === number)!;
      const products = lines.map(([plu, description, quantity, unitType, unitPrice, discount = 0], i) => {
        // Rounded per line, so the receipt's total equals the sum of the printed lines: 1.2 kg at
        // 6.90 gives 8.28.
        const subTotal = cents(quantity * unitPrice);
        const total = cents(subTotal - discount);
        return {
          seq: i + 1,
          plu,
          description,
          quantity,
          unitType,
          unitPrice,
          subTotal,
          discount,
          total,
          cancelled: false,
        };
      });
      // Summed before the cancelled copy of the first line is appended below, so that copy never
      // counts. The full breakfast comes to 33.80 + 29.94 + 8.28 + 9.90 + 4.98 = 86.90, with taxes
      // of 13.90.
      const total = cents(products.reduce((sum, line) => sum + line.total, 0));
      // The position supplies ids and numbers: the first row is r1 with ticket 48213. Inserting a
      // row in the middle shifts those after it.
      return {
        id: `r${at + 1}`,
        vendor: brand,
        ticketId: String(48_213 + at),
        date,
        client: { id: cpf, name: `${firstName} ${lastName}`, cpf },
        store: {
          id: String(number),
          terminal: '07',
          name: `${chain} ${name}`,
          company: `${chain} Comércio de Alimentos`,
          cnpj: '12345678000195',
          stateRegistration: '110.042.490',
          address: `${street}, ${address_number}`,
          city,
          uf: state,
        },
        model,
        // Cancelled at the till, so receipts must not print it.
        products: [...products, { ...products[0]!, seq: products.length + 1, cancelled: true }],
        finishers: [{ paymentMethod: 'CREDITO', amount: total, ratio: 1 }],
        taxInfo: {
          serialNumber: `00048213${at}`,
          authorizationDate: date,
          key: `3526 0312 3456 7800 0195 5900 0482 1370 4821 3784 512${at}`,
        },
        total,
        taxes: cents(0.16 * total),
        charge: 0,
      };
    });
  }

  return {
    // No screen shows the savings yet.
    'GET /api/consumption-habit': signedIn(() => ok({})),
    'GET /api/fidelity/ticket': signedIn(({ customer }) => ok(receiptsOf(customer))),
    'GET /api/static-files/:brand/receipt-logo.png': ({ params }) => {
      // The brand parameter only chooses between two fixed names and never becomes part of the
      // path; a value other than "ke" gives the "ru" logo.
      const file = join(
        import.meta.dirname,
        `../../pictures/rewards/receipt-logo-${params.brand === 'ke' ? 'ke' : 'ru'}.svg`,
      );
      return { status: 200, body: readFileSync(file, 'utf8'), headers: { 'content-type': 'image/svg+xml' } };
    },
  };
};
