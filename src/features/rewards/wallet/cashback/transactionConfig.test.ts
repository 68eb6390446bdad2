/*
 * Checks how getConfig turns a movement's type, status and reversal flag into an icon, title,
 * amount and date. A table covers the combinations, and a separate test covers the date's
 * separators.
 */
import { getText } from '@/core/getText';
import { dayjs } from '@/utils/dayjs';

import { getConfig } from './transactionConfig';

const today = dayjs().format('YYYY/MM/DD');

// The first three columns are the input and name the test; the other four are expected results.
// The casts in the last row let through values outside the enums, to show that an unknown type
// looks like a debit and an unknown status like a finished one.
test.each([
  ['CREDIT', 'CANCELLED', true, 'cashback', 'Estorno', 'R$ 10,00', false],
  ['CREDIT', 'PENDING', false, 'pending-cashback', 'Cashback pendente', 'R$ 10,00', false],
  ['DEBIT', 'PENDING', false, 'pending-voucher', 'Resgate pendente', '- R$ 10,00', false],
  ['CREDIT', 'CANCELLED', false, 'cashback-error', 'Cashback', 'R$ 10,00', true],
  ['DEBIT', 'CANCELLED', false, 'voucher-error', 'Resgate', '- R$ 10,00', true],
  ['DEBIT', 'EXPIRED', false, 'cashback-error', 'Cashback expirado', '- R$ 10,00', false],
  ['CREDIT', 'TO_EXPIRE', false, 'pending-cashback', 'Cashback à expirar', '- R$ 10,00', false],
  ['CREDIT', 'FINISHED', false, 'cashback', 'Cashback', 'R$ 10,00', false],
  ['OTHER' as 'DEBIT', 'NEW' as 'FINISHED', false, 'voucher-redeem', 'Resgate', '- R$ 10,00', false],
] as const)('%s, %s, reversed: %s', (type, status, isReversal, icon, title, amount, isStruck) => {
  const config = getConfig({ type, status, isReversal, value: 10, date: today });
  expect([config.icon, getText(config.title), config.valueTransaction, !!config.customTitle]).toEqual([
    icon,
    title,
    amount,
    isStruck,
  ]);
  expect(config.dateFormated).toBe('Hoje');
});

test('dates are formatted whatever separates their parts', () => {
  // Leaves out status and isReversal, so the defaults are used too.
  const date = (text: string) => getConfig({ type: 'CREDIT', value: 1, date: text }).dateFormated;
  expect([date('2024/03/08'), date('2024-03-08')]).toEqual(['08 de mar', '08 de mar']);
});
