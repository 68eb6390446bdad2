/*
 * Drives the exchange pages through a sandboxed back-end, from the list to the detail of a voucher
 * and on to the pages that open from it. `open` prepares the world, starts a visit and stops on
 * the detail page; the tests then press buttons and check texts and route names. The bag flag
 * decides between an item of an order and a single voucher, so several tests run or exist for
 * both. Failures are queued in the sandbox before the request that should meet them.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import type { ExchangeStatus } from '../../../../sandbox/data/orby/exchanges';
import { visitPartner } from '../../../../test/partnerVisit';
import { useSandbox } from '../../../../test/sandbox';
import { StoreAvailabilityPage } from '../../prize/StoreAvailabilityPage';
import { goBack, navigate } from '../../services/navigation';
import { ErrorStatusPage } from '../../status/ErrorStatusPage';
import { selectMultItens } from '../../store/configFeature';
import { orbyStore } from '../../store/orbyStore';
import { OrderInfoPage } from '../info/OrderInfoPage';
import { UsageRulesPage } from '../info/UsageRulesPage';
import { MyExchangesPage } from '../list/MyExchangesPage';
import { VoucherDetailPage } from './VoucherDetailPage';

const BRUNO = '11144477735';
/**
 * Method and route pattern by which the sandbox picks the requests that have to fail.
 */
const PRODUCT = 'GET /api/orby/app/v3/orby/product/detail/:id';
/**
 * Two capitals, two digits and two groups of four digits, as in "RU12 3456 7890".
 */
const CODE = /^[A-Z]{2}\d\d \d{4} \d{4}$/;

const sandbox = useSandbox();
/**
 * Replaced by each `open`. The hook below leaves only the latest visit, so a test that opens
 * several has to leave the earlier ones itself.
 */
let visit: Awaited<ReturnType<typeof visitPartner>>;
afterEach(() => visit.leave());

/**
 * Waits until the button exists, so callers need no separate wait for the page to load.
 */
const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));

/** Exchanges these prizes in one order for Bruno, and opens the first. */
async function open(
  prizes: readonly string[],
  { status, hasBag = true }: { status?: ExchangeStatus; hasBag?: boolean } = {},
) {
  const { exchanges, features, prizes: all } = sandbox.world.orby;
  // Takes the first offer of the first prize whose name starts with the given text. A misspelt
  // name throws here instead of failing later in the test.
  const skus = prizes.map((name) => all.find((prize) => prize.name.startsWith(name))!.offers[0]!.sku);
  const { items } = exchanges.add(BRUNO, skus);
  // Only the first item gets the status; other items of the order keep the one they were created
  // with.
  if (status) items[0]!.status = status;
  features['multItens-embedded'] = hasBag;
  visit = await visitPartner(sandbox, BRUNO, {
    MyExchanges: MyExchangesPage,
    VoucherDetail: VoucherDetailPage,
    OrderInfo: OrderInfoPage,
    UsageRules: UsageRulesPage,
    // Empty page, since the tests check only that this route is reached; the same goes for
    // `WebView`.
    CancelItem: () => null,
    StoreAvailability: StoreAvailabilityPage,
    ErrorStatus: ErrorStatusPage,
    WebView: () => null,
  });
  // The flag has to be in the store before the list opens, because the checks that follow depend
  // on the variant it selects.
  await vi.waitFor(() => expect(selectMultItens(orbyStore.getState())).toBe(hasBag));
  act(() => navigate('MyExchanges'));
  // The list opens on the recent exchanges, and a finished one is under the other tab.
  // "SELLER_APPROVED" matches the pattern and stays on the first tab, whereas "EXPIRED_VOUCHER"
  // needs the click.
  if (status && !/PROGRESS|APPROVED|SUBMITTED/.test(status)) {
    fireEvent.click(await screen.findByRole('tab', { name: 'Concluídas' }));
  }
  await press(new RegExp(prizes[0]!));
  await shown('VoucherDetail');
}
/**
 * Collects the labels of the progress steps in page order. A label holds the name of the step,
 * followed by a comma and its state once it has one.
 */
const steps = async () => {
  const found = await screen.findAllByRole('img', { name: /troca|parceiro|retir/i });
  return found.map((one) => one.getAttribute('aria-label'));
};

test('shows expiry, code and rules of a prize, and opens the other items of its order above it', async () => {
  await open(['Fone', 'Combo Burgara']);
  await screen.findByText(CODE);
  expect(screen.getByText(/Você tem até o dia/)).toBeTruthy();
  expect(screen.queryByRole('img', { name: 'QR Code' })).toBeNull();
  expect(await steps()).toEqual([
    'Troca concluída, concluído',
    'Confirmado pelo parceiro, concluído',
    'Pronto para retirar, concluído',
    'Retirado com Sucesso',
  ]);
  await press('Regras de utilização');
  // Counts only list items whose text begins with a digit, which are the numbered steps.
  expect((await screen.findAllByRole('listitem')).filter(({ textContent }) => /^\d/.test(textContent))).toHaveLength(3);
  act(goBack);
  await shown('VoucherDetail');
  await press('Informações do pedido');
  await screen.findByText('5.480 orby');
  await press(/Combo Burgara/);
  await screen.findByRole('img', { name: 'QR Code' });
  act(goBack);
  await shown('OrderInfo');
  act(goBack);
  await shown('VoucherDetail');
  // Two steps back from the second item must end on the first one, which holds only if the second
  // was pushed above it rather than put in its place.
  expect(visit.route()?.params).toMatchObject({ item: { Description: 'Fone de ouvido sem fio' } });
});

test.each<[ExchangeStatus, string, boolean]>([
  ['SELLER_APPROVED', 'Confirmado pelo parceiro, concluído', false],
  ['CANCELLED_SUBORDER_MANUAL', 'Troca cancelada, com problema', false],
  ['CANCELLED_SELLER', 'Confirmado pelo parceiro, com problema', false],
  ['CANCELLED_SUBORDER_CLIENT', 'Pronto para retirar, com problema', true],
  ['EXPIRED_VOUCHER', 'Pronto para retirar, com problema', true],
  ['COMPLETED_SHIPMENT', 'Retirado com Sucesso, concluído', true],
])('the status %s shows the step "%s"', async (status, step, hasCode) => {
  await open(['Fone'], { status });
  // A step that was not reached has no comma in its label, so the last label with a comma is where
  // the exchange stands. For "SELLER_APPROVED" that is the second step, as the two after it have
  // no state.
  expect((await steps()).findLast((one) => one?.includes(','))).toBe(step);
  expect(!!screen.queryByText(CODE)).toBe(hasCode);
  // Such an item can neither be collected nor cancelled.
  expect(screen.queryByText(/Você tem até o dia/)).toBeNull();
  expect(screen.queryByText('Quero cancelar este item')).toBeNull();
});

test.each([true, false])('applies the partner’s rules for a cancellation (bag: %s)', async (hasBag) => {
  await open(['Fone'], { hasBag });
  await press('Quero cancelar este item');
  await shown('CancelItem');
  // Ends this visit before `open` overwrites the variable, or the hook after the test could no
  // longer reach it.
  visit.leave();

  await open(['Hidratante'], { hasBag });
  await press('Quero cancelar este item');
  await screen.findByText(/A Saludra devolve seus orby/);
  await press('Continuar');
  await shown('CancelItem');
  visit.leave();

  await open(['Kit de escovas'], { hasBag });
  await press('Quero cancelar este item');
  await screen.findByText(/O parceiro não permite/);
  await press('Abrir Central de Ajuda');
  await shown('WebView');
});

test('repeats a failed check on the next press', async () => {
  // Two failures cover the request sent on mount and the one sent by the first press; "Tentar
  // novamente" then sends a third, which succeeds.
  sandbox.fail(PRODUCT, { status: 500, times: 2 });
  await open(['Fone']);
  // The request on mount must have failed before the press. Otherwise the press would share its
  // promise, one failure would remain for the retry, and the dialog would appear again.
  await sandbox.answered();
  await press('Quero cancelar este item');
  await screen.findByText('Não foi possível verificar se este item pode ser cancelado.');
  await press('Tentar novamente');
  await shown('CancelItem');
});

test('loads a single voucher, and returns to the exchanges after a failure', async () => {
  await open(['Combo Burgara'], { hasBag: false });
  await screen.findByText(CODE);
  expect(screen.getByRole('img', { name: 'QR Code' })).toBeTruthy();
  expect(screen.getByRole('img', { name: 'Pronto para usar, concluído' })).toBeTruthy();
  // A name given as a string must match in full, so a label without a state proves that this step
  // is still open.
  expect(screen.getByRole('img', { name: 'Utilizado com sucesso' })).toBeTruthy();
  await press('Verifique as lojas zure próximas para retirar o produto.');
  fireEvent.change(await screen.findByLabelText('CEP'), { target: { value: '01310100' } });
  await screen.findAllByRole('button', { name: /Paulista/ });
  act(goBack);
  await screen.findByRole('button', { name: /^Loja zure próxima:/ });
  fireEvent.click(screen.getByRole('tab', { name: 'Detalhes' }));
  await screen.findByText('Transação aprovada');

  act(goBack);
  await shown('MyExchanges');
  // Queued only now, because the first load above has to succeed; a single failure lets the last
  // press load the voucher again.
  sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf/voucher/:id', { status: 500, times: 1 });
  await press(/Combo Burgara/);
  await shown('ErrorStatus');
  await press('Entendi');
  await shown('MyExchanges');
  await press(/Combo Burgara/);
  await screen.findByText(CODE);
});

test('shows the code of a voucher without details about prize and payment', async () => {
  const voucher = { StatusCode: 'ORA_VOUC_STATUS_AVLBL', VoucherPartnerID_c: 'RU12 3456 7890' };
  // With status 200 this replaces the answer instead of causing an error, so the page receives a
  // voucher whose two other parts are null.
  sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf/voucher/:id', {
    status: 200,
    body: { voucher, skuDetails: null, transactionDetails: null },
  });
  await open(['Fone'], { hasBag: false });
  await screen.findByText(CODE);
  fireEvent.click(screen.getByRole('tab', { name: 'Detalhes' }));
  await screen.findByText('Valor do item em orby');
});

test.each<[ExchangeStatus, string]>([
  ['COMPLETED_SHIPMENT', 'Item resgatado com sucesso!'],
  ['EXPIRED_VOUCHER', 'Sua troca expirou 😢'],
  ['CANCELLED_SUBORDER_CLIENT', 'Item cancelado'],
])('a single voucher with the status %s shows "%s"', async (status, title) => {
  await open(['Fone'], { status, hasBag: false });
  await screen.findByRole('heading', { name: title });
  expect(screen.queryByText(/Você tem até o dia/)).toBeNull();
  expect(screen.queryByText('Quero cancelar este item')).toBeNull();
});
