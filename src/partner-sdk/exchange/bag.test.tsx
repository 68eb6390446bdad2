/*
 * Tests the exchange of a whole bag from the confirmation page to its outcome, against a sandboxed
 * back-end. Each test fills the back-end's bag, opens the page through `confirmBag` and presses
 * the real buttons, then checks the page, the remaining points and the number of payment requests.
 * Faults are injected per request to simulate lost responses, outages and refusals. The store is
 * shared by all tests, so it is cleared after each one.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { MfaPage } from '../activation/MfaPage';
import { goBack, navigate } from '../services/navigation';
import { ErrorStatusPage } from '../status/ErrorStatusPage';
import { GenericErrorPage } from '../status/GenericErrorPage';
import { addItemToCart, clearCart, loadItemsBag, removeItemFromCart } from '../store/bag';
import { orbyStore } from '../store/orbyStore';
import { ExchangeMultiItemsPage } from './ExchangeMultiItemsPage';
import { SuccessExchangeMultiItemsPage } from './SuccessExchangeMultiItemsPage';

/**
 * Key under which the sandbox keeps this member's balance, bag and exchanges. The balance starts
 * at 12345 points, on which the expected amounts below are based.
 */
const ANA = '52998224725';
/**
 * Method and path together, as `sandbox.fail` and `sandbox.requests` both match on them.
 */
const PAYMENT = 'POST /api/orby/app/v3/orby/cart/payment/';

const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

/**
 * Waits for the button to appear, so it can be called directly after a step that changes the page.
 */
const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
const points = () => sandbox.world.orby.balances.get(ANA);
const exchanged = () => sandbox.world.orby.exchanges.itemsOf(ANA).map(({ prize }) => prize.name);

/**
 * Writes to the back-end's bag and bypasses the store. The app therefore doesn't notice the new
 * prize until it loads the bag again, which the tests for a changed bag rely on.
 */
function put(name: string) {
  const prize = sandbox.world.orby.prizes.find((one) => one.name === name)!;
  sandbox.world.orby.bags.add(ANA, prize, prize.offers[0]!, null);
}

/** Opens the confirmation page for a bag with these prizes. */
async function confirmBag(...names: string[]) {
  names.forEach(put);
  // The store must hold the bag before the page opens, because the payment compares the reloaded
  // bag with what the store held when the member confirmed.
  orbyStore.dispatch(loadItemsBag());
  await vi.waitFor(() => expect(orbyStore.getState().bag.data).toHaveLength(names.length));
  act(() => navigate('ExchangeMultiItems'));
  await screen.findByRole('button', { name: 'Confirmar troca' });
}

beforeEach(async () => {
  visit = await visitPartner(sandbox, ANA, {
    ExchangeMultiItems: ExchangeMultiItemsPage,
    SuccessExchangeMultiItems: SuccessExchangeMultiItemsPage,
    ErrorStatus: ErrorStatusPage,
    GenericError: GenericErrorPage,
    Mfa: MfaPage,
    // An empty page is enough, since the tests only check that this route was reached.
    MyExchanges: () => null,
  });
});
afterEach(() => {
  visit.leave();
  // `orbyStore` outlives the rendered app, so without this the next test would start with the old
  // bag.
  orbyStore.dispatch(clearCart());
});

test('exchanges the bag once, and shows the paid points', async () => {
  await confirmBag('Fone de ouvido sem fio', 'Caixa de bombons');
  const before = exchanged().length;
  // The exchange must renew the bag's token.
  sandbox.world.orby.cartTokens.clear();
  const confirm = screen.getByRole('button', { name: 'Confirmar troca' });
  // Two clicks in a row on the same element, with no wait in between, imitate a double tap. The
  // second one must not start another payment.
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await screen.findByText('Excelente troca!');
  expect(screen.getByText('4.480 orby')).toBeTruthy();
  expect(screen.getByText('Caixa de bombons')).toBeTruthy();
  // The two prizes cost 4480 points together, so 12345 - 4480 = 7865 remain. The list grows by two
  // exchanges although a single payment request was sent.
  expect([points(), exchanged().length - before, sandbox.requests(PAYMENT).length]).toEqual([7865, 2, 1]);
  await press('Voltar para o início');
  await shown('Home');
});

test.each([
  ['that got lost', { drop: true }, 'Não sabemos se a troca foi concluída'],
  ['of a back-end in trouble', { status: 504 }, 'Não sabemos se a troca foi concluída'],
  ['of a gateway that saw the request twice', { status: 409 }, 'Não sabemos se a troca foi concluída'],
])('offers no retry after a response %s', async (_, fault, told) => {
  await confirmBag('Caixa de bombons');
  sandbox.fail(PAYMENT, { ...fault, times: 1 });
  await press('Confirmar troca');
  await screen.findByText(told);
  // A retry could pay a second time if the first request did succeed, so neither a confirm nor a
  // retry button may be offered.
  expect(screen.queryByRole('button', { name: /confirmar|tentar/i })).toBeNull();
  await press('Ir para minhas trocas');
  await shown('MyExchanges');
  expect(sandbox.requests(PAYMENT)).toHaveLength(1);
});

test('keeps the bag as it is while its payment may still run', async () => {
  await confirmBag('Caixa de bombons');
  sandbox.fail(PAYMENT, { status: 504, times: 1 });
  await press('Confirmar troca');
  await shown('ErrorStatus');
  const bag = () => orbyStore.getState().bag;
  // Reads the item's id at the time of the call, from the current state of the store.
  const remove = () => act(() => void orbyStore.dispatch(removeItemFromCart(bag().data[0]!.commerceItemId)));
  remove();
  // The removal is refused and the item stays, because the payment that ended in a 504 may still
  // be processed.
  await vi.waitFor(() => expect(bag()).toMatchObject({ data: { length: 1 }, isDeleting: false, refusal: 'inPayment' }));
  // Keeps the real function before it is replaced. Calling `Date.now()` inside the mock would call
  // the mock itself without end. One minute later, the same removal goes through.
  const { now } = Date;
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  onTestFinished(() => clock.mockRestore());
  remove();
  await vi.waitFor(() => expect(bag()).toMatchObject({ data: [], refusal: undefined }));
});

test('links to the exchanges if the bag was paid late, and exchanges the next one at once', async () => {
  await confirmBag('Caixa de bombons');
  sandbox.fail(PAYMENT, { status: 504, times: 1 });
  await press('Confirmar troca');
  await shown('ErrorStatus');
  const { now } = Date;
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  onTestFinished(() => clock.mockRestore());
  act(() => navigate('ExchangeMultiItems'));
  // Imitates a payment that took effect late: the bag is empty and 12345 - 490 = 11855 points are
  // left. `sendPayment` then finds an empty bag together with the remembered payment and reports
  // an unknown outcome instead of a changed bag.
  sandbox.world.orby.bags.empty(ANA);
  sandbox.world.orby.balances.set(ANA, 11_855);
  await press('Confirmar troca');
  await press('Ir para minhas trocas');
  await shown('MyExchanges');

  const { id: productId, offers } = sandbox.world.orby.prizes.find(({ name }) => name === 'Fone de ouvido sem fio')!;
  orbyStore.dispatch(addItemToCart({ productId, catRefId: offers[0]!.sku, quantity: '1', phone: null }));
  await vi.waitFor(() => expect(orbyStore.getState().bag.data).toHaveLength(1));
  act(() => navigate('ExchangeMultiItems'));
  await press('Confirmar troca');
  await screen.findByText('Excelente troca!');
  // The next bag is paid without being held up by the earlier payment: 11855 - 3990 = 7865.
  expect(points()).toBe(7865);
});

test('treats the outcome as unknown during an outage', async () => {
  await confirmBag('Caixa de bombons');
  // A 503 doesn't prove that the payment was not processed, so it must lead to the exchanges and
  // not to a retry, unlike the 400 in a later test.
  sandbox.fail(PAYMENT, { status: 503, times: 1 });
  await press('Confirmar troca');
  await shown('ErrorStatus');
  await press('Ir para minhas trocas');
  await shown('MyExchanges');
  expect(sandbox.requests(PAYMENT)).toHaveLength(1);
});

test('shows a changed bag before exchanging it', async () => {
  await confirmBag('Caixa de bombons');
  // Added after the page has loaded its bag, so the reload on confirming finds a prize which the
  // member hasn't seen.
  put('Fone de ouvido sem fio');
  await press('Confirmar troca');
  await screen.findByText(/^Sua sacola mudou e nada foi trocado/);
  expect([points(), sandbox.requests(PAYMENT).length]).toEqual([12_345, 0]);
  // The first attempt has brought the new content into the store, so this one compares equal bags
  // and pays for both prizes.
  await press('Confirmar troca');
  await screen.findByText('Excelente troca!');
  expect(points()).toBe(7865);
});

test('ignores differences in formatting when it compares the bag', async () => {
  await confirmBag('Caixa de bombons', 'Panetone de chocolate');
  const { items, ...totals } = sandbox.world.orby.bags.recordOf(ANA);
  // Drops `available`, turns quantities into strings and, below, reverses the order.
  // `getConfirmedContent` evens this out by converting numbers and sorting the entries, so a
  // quantity of "1" equals 1 and the payment proceeds.
  const rewritten = items.map((item) => ({ ...item, available: undefined, quantity: String(item.quantity) }));
  const body = { ...totals, items: rewritten.reverse() };
  sandbox.fail('GET /api/orby/app/v3/orby/cart/getCart', { status: 200, body, times: 1 });
  await press('Confirmar troca');
  await screen.findByText('Excelente troca!');
});

test('exchanges nothing if a prize has sold out', async () => {
  await confirmBag('Caixa de bombons');
  // Put into the bag after the page was opened, so the page can learn of it only through the
  // reload that confirming triggers.
  put('Tapetes higiênicos, 30 unidades');
  await press('Confirmar troca');
  await screen.findByText(/^Um dos itens da sacola não está zure disponível/);
  expect(screen.getByRole('button', { name: 'Confirmar troca' }).getAttribute('aria-disabled')).toBe('true');
  expect(sandbox.requests(PAYMENT)).toEqual([]);
});

test('leaves out a missing order number', async () => {
  await confirmBag('Caixa de bombons');
  // An empty body with a success status still counts as a completed exchange, just without an
  // `Order` to show.
  sandbox.fail(PAYMENT, { status: 201, body: {}, times: 1 });
  await press('Confirmar troca');
  await screen.findByText('O pedido foi confirmado pela Orby. Confira o status de cada prêmio.');
});

test('exchanges nothing if the bag can’t be loaded, and offers a retry after a refusal', async () => {
  await confirmBag('Caixa de bombons');
  // Fails the reload before the payment, so nothing has been sent and the page can simply be
  // confirmed again.
  sandbox.fail('GET /api/orby/app/v3/orby/cart/getCart', { status: 500, times: 1 });
  await press('Confirmar troca');
  await screen.findByText(/^Não foi possível conferir sua sacola/);
  // A 400 is a definite refusal, which makes a retry acceptable. The retry pays once, leaving
  // 12345 - 490 = 11855 points.
  sandbox.fail(PAYMENT, { status: 400, times: 1 });
  await press('Confirmar troca');
  await shown('GenericError');
  await press('Tentar novamente');
  await screen.findByText('Excelente troca!');
  expect(points()).toBe(11_855);
});

test('distinguishes too few points from a block by the fraud check', async () => {
  await confirmBag('Notebook 14 polegadas');
  await press('Confirmar troca');
  await screen.findByText(/^Seu saldo orby é insuficiente/);
  // Raises the balance above the price, so that the second attempt gets past the check of the
  // points and reaches the fraud check. The unchanged 60000 at the end shows that nothing was
  // charged.
  sandbox.world.orby.balances.set(ANA, 60_000);
  await press('Confirmar troca');
  await screen.findByText(/confirmar alguns dados com a Central de Ajuda da Orby/);
  expect(screen.getByRole('button', { name: 'Abrir Central de Ajuda' })).toBeTruthy();
  expect(points()).toBe(60_000);
});

test('continues with the code, and never pays twice', async () => {
  await confirmBag('Uísque 8 anos');
  await press('Confirmar troca');
  await shown('Mfa');
  const enter = async (code: string) => {
    fireEvent.change(await screen.findByLabelText('Código de 6 dígitos'), { target: { value: code } });
    await press('Validar e continuar');
  };
  const code = sandbox.messages().at(-1)!.code!;
  // Picks a code that is certain to be wrong: "000000", or "000001" if the real code happens to be
  // "000000".
  await enter(code === '000000' ? '000001' : '000000');
  await screen.findByText('Código inválido, tente novamente.');
  // The payment takes effect but its response is lost: the points drop by 4990 to 7355 while the
  // page reports an unknown outcome.
  sandbox.fail(PAYMENT, { drop: true, times: 1 });
  await enter(code);
  await screen.findByText('Não sabemos se a troca foi concluída');
  expect(points()).toBe(7355);
  // The bag is reloaded in the background after an unknown outcome, so the test has to wait until
  // the store has caught up with the emptied bag.
  await vi.waitFor(() => expect(orbyStore.getState().bag.data).toEqual([]));

  // Returning to the code page and sending the code again must not pay twice.
  const sent = sandbox.requests(PAYMENT).length;
  act(() => goBack());
  await enter(code);
  await screen.findByText('Não sabemos se a troca foi concluída');
  expect(sandbox.requests(PAYMENT)).toHaveLength(sent);
});
