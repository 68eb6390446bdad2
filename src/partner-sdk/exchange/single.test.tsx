/*
 * Tests the exchange of a single prize from the confirmation to its result, with the real pages
 * running against the sandbox. `Prize` replaces the page before them and passes the chosen variant
 * on, and `confirmPrize` walks from there to the confirm button. Tests compare the points held by
 * the sandbox and often the number of redemption requests too, so an exchange made twice can't go
 * unnoticed behind a correct page. The member starts with 12,345 points.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect } from 'react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { MfaPage } from '../activation/MfaPage';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { navigate } from '../services/navigation';
import { ErrorStatusPage } from '../status/ErrorStatusPage';
import { LimitChangeErrorPage } from '../status/LimitChangeErrorPage';
import { ExchangeNoCartPage } from './ExchangeNoCartPage';
import { NoCartBagPage } from './NoCartBagPage';
import { SuccessExchangeNoCartPage } from './SuccessExchangeNoCartPage';
import { useVoucher } from './VoucherProvider';

const ANA = '52998224725';
const REDEMPTION = 'POST /api/orby/app/v3/orby/voucher/redemption/';

const sandbox = useSandbox();
/**
 * Reassigned by `open`, which a test may call again after leaving; `afterEach` then leaves the
 * latest visit.
 */
let visit: Awaited<ReturnType<typeof visitPartner>>;

const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
/**
 * Read from the sandbox and not from the page, so it shows what was really spent.
 */
const points = () => sandbox.world.orby.balances.get(ANA);

/** Stands in for the prize's page. */
function Prize({ route }: { readonly route: { readonly params: { readonly id: string } } }) {
  const { productDetail, getProductDetail } = useProductDetail();
  const { setCellPhone } = useVoucher();
  const { id } = route.params;
  // Also fills in a phone number, whichever prize is opened, since this page has no input for it.
  useEffect(() => {
    void getProductDetail(id);
    setCellPhone('(11) 98765-4321');
  }, [id, getProductDetail, setCellPhone]);
  // Without a variant there is no button, so pressing "Trocar" waits until the details have
  // loaded.
  const sku = productDetail.childSKUs?.[0];
  return sku ? <button onClick={() => navigate('NoCartBag', { sku })}>Trocar</button> : null;
}

/** Opens the confirmation page for a single prize. */
async function confirmPrize(name: string) {
  const { id } = sandbox.world.orby.prizes.find((one) => one.name === name)!;
  act(() => navigate('ProductDetail', { id }));
  await press('Trocar');
  // Waits until the balance is shown. `submit` records the points only if the balance has loaded,
  // and the test of a lost response depends on comparing them.
  await screen.findByText(/^Saldo atual: \d/);
  await press('Ir para confirmação');
  await screen.findByRole('button', { name: 'Confirmar troca' });
}

async function open() {
  visit = await visitPartner(sandbox, ANA, {
    ProductDetail: Prize,
    NoCartBag: NoCartBagPage,
    ExchangeNoCart: ExchangeNoCartPage,
    SuccessExchangeNoCart: SuccessExchangeNoCartPage,
    ErrorStatus: ErrorStatusPage,
    LimitChangeError: LimitChangeErrorPage,
    Mfa: MfaPage,
    // Blank, because the tests check only that this route was reached.
    MyExchanges: () => null,
  });
}
beforeEach(open);
afterEach(() => visit.leave());

test('exchanges a top-up once, and links to the exchanges', async () => {
  await confirmPrize('Recarga de celular R$ 20');
  await screen.findByText('10.345 orby');
  const confirm = screen.getByRole('button', { name: 'Confirmar troca' });
  fireEvent.click(confirm);
  // Clicks the same element again without waiting, before the first exchange can have finished.
  // One request and 12,345 − 2,000 = 10,345 points show that the second click had no effect.
  fireEvent.click(confirm);
  await screen.findByText('Excelente troca!');
  expect([points(), sandbox.requests(REDEMPTION).length]).toEqual([10_345, 1]);
  expect(sandbox.world.orby.exchanges.itemsOf(ANA)[0]?.prize.name).toBe('Recarga de celular R$ 20');
  await press('Detalhes da Troca');
  await shown('MyExchanges');
});

test('after a lost response the same prize can be exchanged again once the member was told of the spent points', async () => {
  let laterMs = 0;
  const { now } = Date;
  // Reads `laterMs` on each call, so assigning the variable moves the clock.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + laterMs);
  onTestFinished(() => clock.mockRestore());
  // The sandbox still carries out the exchange; only the response is lost.
  sandbox.fail(REDEMPTION, { drop: true, delayMs: 100, times: 1 });
  // The first pass sends the request and loses the response. The second starts within a minute of
  // the renewed record, so nothing is sent. The third starts a minute later: the record says
  // 12,345 points but 11,855 are left, so the member is told once more and the record is removed.
  // That clears the way for the exchange after the loop.
  for (const untilMs of [60_000, 120_000, 120_000]) {
    await confirmPrize('Caixa de bombons');
    await press('Confirmar troca');
    // The client waits for a minute.
    await vi.waitFor(() => expect(sandbox.requests(REDEMPTION)).toHaveLength(1));
    // Moves the clock while the first request is pending, which ends the client's wait without
    // spending a real minute.
    if (laterMs === 0) laterMs = untilMs;
    await screen.findByText('Não sabemos se a troca foi concluída');
    laterMs = untilMs;
    await press('Ir para minhas trocas');
    await shown('MyExchanges');
    // The prize costs 490 points, so 12,345 − 490 = 11,855 means that it was exchanged once,
    // however often it was confirmed.
    expect([points(), sandbox.requests(REDEMPTION).length]).toEqual([11_855, 1]);
  }
  await confirmPrize('Caixa de bombons');
  await press('Confirmar troca');
  await screen.findByText('Excelente troca!');
  expect(points()).toBe(11_365);
});

test('an exchange that succeeds after the member has left is not repeated at once', async () => {
  await confirmPrize('Caixa de bombons');
  // Holds back the response but not the exchange, which leaves time for the member to leave in
  // between.
  sandbox.fail(REDEMPTION, { holdMs: 200, times: 1 });
  await press('Confirmar troca');
  await vi.waitFor(() => expect(points()).toBe(11_855));
  visit.leave();
  // The response has to arrive after the visit has ended. `submit` then doesn't count the outcome
  // as seen and keeps its record, which stops the next attempt.
  await sandbox.answered();
  await open();
  await confirmPrize('Caixa de bombons');
  await press('Confirmar troca');
  await screen.findByText('Não sabemos se a troca foi concluída');
  expect(points()).toBe(11_855);
});

test('shows a changed price before the exchange', async () => {
  await confirmPrize('Caixa de bombons');
  await screen.findByText('11.855 orby');
  // Changes the price behind the page's back, after it has calculated 12,345 − 490 = 11,855 as the
  // remaining points.
  const offer = sandbox.world.orby.prizes.find(({ name }) => name === 'Caixa de bombons')!.offers[0]!;
  Object.assign(offer, { points: 990 });
  await press('Confirmar troca');
  await screen.findByText(/^O valor deste prêmio mudou e nada foi trocado/);
  await screen.findByText('11.355 orby');
  // The price is compared before anything is sent, so the points are untouched although the page
  // now shows 12,345 − 990 = 11,355.
  expect([points(), sandbox.requests(REDEMPTION).length]).toEqual([12_345, 0]);

  // If the price can't be loaded, nothing is exchanged either. The failure happens once, so the
  // next press goes through at the new price.
  sandbox.fail('GET /api/orby/app/v3/orby/product/detail/:id', { status: 500, times: 1 });
  await press('Confirmar troca');
  await screen.findByText(/^Não foi possível conferir o valor do prêmio/);
  await press('Confirmar troca');
  await screen.findByText('Excelente troca!');
  expect(points()).toBe(11_355);
});

test('shows a message about the daily limit', async () => {
  await confirmPrize('Vale-presente R$ 100');
  await press('Confirmar troca');
  await screen.findByText('Você excedeu a quantidade de trocas diárias nesse parceiro.');
  expect(points()).toBe(12_345);
});

test('continues the exchange with the code', async () => {
  await confirmPrize('Uísque 8 anos');
  await press('Confirmar troca');
  await shown('Mfa');
  // The newest message is the one with the code for this exchange.
  const { code } = sandbox.messages().at(-1)!;
  fireEvent.change(await screen.findByLabelText('Código de 6 dígitos'), { target: { value: code } });
  await press('Validar e continuar');
  // Appears without pressing "Confirmar troca" again: entering the code continues the exchange.
  await screen.findByText('Excelente troca!');
  expect(points()).toBe(7355);
});

test('blocks the confirmation if the balance is too low', async () => {
  // One point less than the prize costs.
  sandbox.world.orby.balances.set(ANA, 489);
  const { id } = sandbox.world.orby.prizes.find(({ name }) => name === 'Caixa de bombons')!;
  // Repeats the first steps of `confirmPrize`, which can't be used here because it waits for the
  // confirmation page that the member must not reach.
  act(() => navigate('ProductDetail', { id }));
  await press('Trocar');
  await screen.findByText(/^Seu saldo orby é insuficiente/);
  expect(screen.getByRole('button', { name: 'Ir para confirmação' }).getAttribute('aria-disabled')).toBe('true');
});
