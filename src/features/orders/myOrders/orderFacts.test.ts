/*
 * Checks the pure functions behind the orders screens, without app or server: the progress steps
 * of an order, the grouping by purchase, and the texts for delivery dates and addresses. The cases
 * use the odd inputs that back-ends send, such as unknown statuses, missing values and mixed date
 * formats.
 */
import { OrderModel } from '@/core/models/OrderModel';
import { plannedDay } from '@/utils/dates';

import { groupOrdersByBasketGroup } from './groupOrdersByBasketGroup';
import { addressLine, deliveryEstimate } from './orderFacts';
import { stepsOf } from './orderStatusSorted';

/**
 * Writes each step as a sign and its icon: "+" for passed, ">" for current, "-" for neither.
 * Passed is tested first and wins if both are set.
 */
const icons = (order: Parameters<typeof stepsOf>[0]) =>
  stepsOf(order).map(({ status, isCurrent, hasPassed }) => `${hasPassed ? '+' : isCurrent ? '>' : '-'}${status.icon}`);

// `needReschedule` changes the icon for `NEAS`, which is then shown as `NRSC`, but not for `PRC`.
test.each([
  [{ statusCode: 'ACR' }, ['+search4', '>search4', '-shopping-cart', '-truck', '-pin-person']],
  [{ statusCode: 'NEAS', needReschedule: true }, ['+search4', '>alert', '-shopping-cart', '-truck', '-pin-person']],
  [{ statusCode: 'PRC', needReschedule: true }, ['+search4', '>search4', '-shopping-cart', '-truck', '-pin-person']],
  [{ statusCode: 'CANM' }, ['+search4', '>close', '-shopping-cart', '-truck', '-pin-person']],
  [{ statusCode: 'INT' }, ['+search4', '+search4', '>search4', '-truck', '-pin-person']],
  [{ statusCode: 'ENT' }, ['+search4', '+search4', '+shopping-cart', '+truck', '>pin-person']],
  // An unknown status must not show the order as delivered.
  [{ statusCode: 'NEW' }, ['-search4', '-search4', '-shopping-cart', '-truck', '-pin-person']],
])('the progress of an order in %o', (order, steps) => {
  expect(icons(order as Parameters<typeof stepsOf>[0])).toEqual(steps);
});

test('orders are grouped by purchase, in order of first appearance', () => {
  // The index serves as id, so the groups read as positions: purchase 7 holds 0 and 2. The order
  // without a purchase forms its own group.
  const orders = [7, 9, 7, null].map((basketGroupId, id) => new OrderModel({ id, basketGroupId }));
  const groups = groupOrdersByBasketGroup(orders);
  expect(groups.map(({ groupedBaskets }) => groupedBaskets.map(({ id }) => id))).toEqual([[0, 2], [1], [3]]);
});

test('days and streets are shown alike in all formats of the back-ends', () => {
  expect(['2026-03-11', '2026-03-11T00:00:00', '11/03/2026 10:00', null].map(plannedDay)).toEqual([
    '11/03/2026',
    '11/03/2026',
    '11/03/2026',
    '',
  ]);
  // The non-breaking spaces keep the hours on one line; a plain space in the expected text would
  // fail.
  expect(deliveryEstimate({ day: '2026-03-11', ini: '10:00', end: '12:00' })).toBe(
    '11/03/2026\u00a0- 10:00\u00a0às\u00a012:00',
  );
  expect(deliveryEstimate({ businessDays: 5 })).toBe('Até 5 dia(s) útil(eis)');
  expect(deliveryEstimate({})).toBe('');

  const place = { number: '10', neighborhood: 'Centro', city: 'Santos', state: 'SP', cep: '11010-000' };
  const rest = ', 10 - Centro - Santos - SP - CEP 11010-000';
  // The text begins with "Rua", which is cut when a street type follows: "Rua Avenida Ana Costa"
  // becomes "Avenida Ana Costa", while "Rua Augusta" has no second type and stays.
  expect(['Augusta', 'Rua Augusta', 'Avenida Ana Costa'].map((street) => addressLine({ ...place, street }))).toEqual([
    `Rua Augusta${rest}`,
    `Rua Augusta${rest}`,
    `Avenida Ana Costa${rest}`,
  ]);
});
