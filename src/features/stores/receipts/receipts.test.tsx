/*
 * Checks receipts from the date range to the printed page: first the ranges and the HTML template
 * on their own, then the screens in a signed-in app. The screen tests set a back-end answer with
 * `sandbox.fail`, open the month menu with `pushToTaxCoupon` and press buttons by their accessible
 * names.
 */
import { fireEvent, screen } from '@testing-library/react';

import { Coupon } from '@/core/models/Coupon';
import { pushToTaxCoupon } from '@/core/navigation/fidelityStack';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { couponsIn } from './couponsIn';
import { MonthTypes } from './MonthTypes';
import { templateCoupon } from './templateCoupon';

const sandbox = useSandbox();
const app = testApp(sandbox);
const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.click(await button(name));

// Two tests fake `Date`; without this, their fixed day would leak into the tests that follow.
afterEach(() => void vi.useRealTimers());
/**
 * A time without a zone is read as local, so the day is the same wherever the tests run.
 */
const setDay = (day: string) => vi.setSystemTime(new Date(`${day}T12:00:00`));

test('ranges cover whole months, and change while the app runs', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  // Reads `from` and `to` anew on each call, so that a range fixed at import would fail after the
  // day changes.
  const days = () => Object.values(MonthTypes).map(({ from, to }) => `${from} ${to}`);
  setDay('2026-03-31');
  expect(days()).toEqual(['01/03/2026 31/03/2026', '01/02/2026 28/02/2026', '01/01/2026 31/03/2026']);
  // The last second before the range, both of its edges, a day within it and a missing date.
  // Indexes 2, 3 and 1 remain, newest first.
  const dates = ['2025-12-31T23:59:59', '2026-01-01T00:00:00', '2026-03-31T23:59:59', '2026-03-02T10:00:00', undefined];
  const found = couponsIn(
    MonthTypes.LAST_THREE_MONTH,
    dates.map((date) => new Coupon({ date })),
  );
  expect(found.map(({ date }) => date)).toEqual([dates[2], dates[3], dates[1]]);
  setDay('2026-04-01');
  expect(days()[0]).toBe('01/04/2026 30/04/2026');
});

test("a receipt shows the till's data, with markup escaped", () => {
  const text = (receipt: object) => {
    // Parsing decodes the entities, so the expected strings hold the characters a customer sees.
    // `textContent` puts nothing between elements or at a `<br>`, which is why some of these
    // strings run together.
    const page = new DOMParser().parseFromString(templateCoupon(new Coupon(receipt), 'ke'), 'text/html');
    return page.querySelector('main')!.textContent.replace(/\s+/g, ' ');
  };
  // 3 x 2.50 gives the subtotal of 7.50; the discount of 1.00 leaves the total of 6.50.
  const item = { seq: 1, plu: 7, description: 'CAFE', quantity: 3, unitType: 'UN', unitPrice: 2.5, subTotal: 7.5 };
  const printed = text({
    model: '00',
    store: { name: 'Frutas & <b>Cia</b>', cnpj: '12345678000195' },
    client: { cpf: '52998224725', name: 'Ana' },
    products: [
      { ...item, discount: 1 },
      { ...item, seq: 2, description: 'TAKEN BACK', cancelled: true },
    ],
    total: 6.5,
    taxInfo: { authorizationDate: '2024-05-31T18:04:09', key: '3526' },
  });
  for (const part of [
    'Frutas & <b>Cia</b>',
    'CNPJ 12.345.678/0001-95',
    'DEMONSTRATIVONÃO É DOCUMENTO FISCAL',
    '529.982.247-25',
    '7 CAFE 3 UN x 2,50 (7.5)7,50 Desconto- 1,00 TOTAL R$6,50Troco R$0,00',
    'Datalov: 20240531 Loja:',
    'ECF No. 31/05/2024 18:04:09',
    '3526',
  ]) {
    expect(printed).toContain(part);
  }
  expect(printed).not.toContain('TAKEN BACK');
  // Missing fields must not be replaced by invented values.
  expect(text({})).not.toMatch(/Datalov|undefined|\d\d:\d\d| x /);
});

test('an incomplete receipt neither hides others nor shows invented values', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  const date = new Date().toISOString();
  const body = [
    { id: 1, date, total: 12, store: null, products: null },
    { id: 2, date, total: '34.5', store: { id: '101', name: 'Paulista' } },
  ];
  // The receipt with null lists must appear beside the complete one, whose total comes as text:
  // '34.5' shows as R$34,50.
  sandbox.fail('GET /api/fidelity/ticket', { status: 200, body });
  pushToTaxCoupon();
  await press('Mês atual');
  await press(/R\$34,50.*Loja: Paulista/);
  expect(document.body.textContent).toContain('R$12,00');
  expect(document.body.textContent).not.toContain('undefined');
});

test('the receipts of a month open from the list, except those of stores without digital ones', async () => {
  // Only `Date` is faked, because the waiting in `findByRole` needs timers that run.
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date(new Date().getFullYear(), 5, 15, 12));
  await app.signIn();
  await app.start();
  await app.shown('Início');
  // Fails once, so the list offers a retry, and the retry gets the sandbox's usual receipts.
  sandbox.fail('GET /api/fidelity/ticket', { status: 500, times: 1 });
  pushToTaxCoupon();
  await press('Mês atual');
  await press('Tente novamente');
  await press(/Valor da compra: R\$38,22.*Cupom fiscal indisponível/);
  await press('OK');
  expect(app.screen()).toBe('Lista de Cupons Fiscais');
  await press(/Valor da compra: R\$86,90.*Cupom fiscal disponível/);
  await app.shown('Detalhes do Cupom Fiscal');
});
