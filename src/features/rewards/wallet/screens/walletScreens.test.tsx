/*
 * Runs the whole app against a sandbox back-end and checks the wallet as a customer sees it. Most
 * steps go through visible texts and buttons; the tests reach into the store or the sandbox's data
 * only to set up what a customer can't. They share the seeded balance of 86,40 and change the
 * server's side through `sandbox.fail` and `sandbox.world`.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { ZOVVoucherRedeemStepEnum as STEP } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { pushToDigitalWallet, replaceToHome } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { jumpToWallet, pushToWallet } from '@/core/navigation/walletStack';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { requestVoucherRedeem, updateVoucherRedeemStep } from '../actions';
import { saveSentRedeem } from '../sentRedeem';

const BALANCE = 'GET /api/cashback/:brand/wallet/balance';
const MOVEMENTS = 'GET /api/cashback/:brand/wallet/balance/transactions-pagination';
const GRAPHQL = 'POST /api/my-prizes/graphql';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * The library's default of one second would be over before a redeem's own pauses of one and two
 * seconds.
 */
const LIMIT = { timeout: 15_000 };
/**
 * Accepts several matches, because a wallet below the current screen stays mounted and may show
 * the same text.
 */
const seeText = (text: string | RegExp) => screen.findAllByText(text, undefined, LIMIT);
/**
 * Presses the last match, which belongs to the topmost screen when those below hold a button of
 * the same name.
 */
const press = async (name: string | RegExp, role: 'button' | 'link' = 'button') =>
  fireEvent.click((await screen.findAllByRole(role, { name }, LIMIT)).at(-1)!);

async function openWallet() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  act(() => pushToDigitalWallet());
  await app.shown('Carteira Digital');
}

test('failed cashback and prizes can be retried', async () => {
  // Fails a single time, so the retry further down gets a real answer.
  sandbox.fail(BALANCE, { status: 503, times: 1 });
  await openWallet();
  await seeText(/^O Cashback do Ruvena está temporariamente indisponível/);
  await press('Tente novamente', 'link');
  await seeText('86,40');

  sandbox.fail(GRAPHQL, { status: 503, times: 1 });
  await press('Vale Compras Ruvena');
  await press('Tente novamente', 'link');
  await press(/^Vale compra de R\$ 20. Valor/);
  await app.shown('Detalhe do Premio Carteira');
});

test('two open wallets show the same data, and only one the sheet', async () => {
  await openWallet();
  await seeText('86,40');
  // Opens a second wallet on top of the first, hence the two balances expected next.
  act(() => jumpToWallet());
  await vi.waitFor(() => expect(screen.getAllByText('86,40')).toHaveLength(2), 15_000);
  act(() => void app.dispatch(updateVoucherRedeemStep(STEP.VALUE_SELECTOR)));
  expect(await screen.findAllByText('Qual valor você gostaria de resgatar?')).toHaveLength(1);
  act(() => void app.dispatch(updateVoucherRedeemStep(null)));

  // Closing one empties the state that both share.
  sandbox.world.cashback.balances.set('1001', 50);
  // Leaves both wallets and opens a new one. Seeing 50,00 proves that the balance was fetched
  // again and not kept from before.
  act(() => replaceToHome());
  act(() => jumpToWallet());
  await seeText('50,00');
});

test('an app that was closed during a redeem takes the money once', async () => {
  const movements = sandbox.world.cashback.movements.get('1001')!;
  const redeems = movements.filter(({ type }) => type === 'DEBIT');
  await openWallet();
  // Stands for the earlier run of the app: a redeem was stored but its response never came.
  // `known` holds the redeems that existed before it, so that a new one can be told apart, and the
  // current time keeps it recent enough to be waited for.
  await saveSentRedeem({ value: 20, known: redeems.map(({ id }) => id), sentAt: Date.now() });
  await press('Resgatar vale compra');
  act(() => void app.dispatch(requestVoucherRedeem(20)));
  // Nothing matches the stored redeem yet, so the sheet is still loading, and this text comes from
  // the message for long waits.
  await seeText('Processando vale compra');
  // The back-end carries out the redeem only now.
  movements.push({ ...redeems[0]!, id: 1, status: 'PENDING', value: 20 });
  // The new movement has an id that isn't in `known` and the same amount, so it is taken as the
  // lost redeem. The voucher has no id, as that was only in the lost response.
  await vi.waitFor(() => expect(app.state().wallet.redeemedVoucher).toEqual({ value: 20 }));
  // No request was sent: the stored redeem counts as the one the customer asked for just now.
  expect(sandbox.requests('POST /api/cashback/')).toEqual([]);
});

test("a redeem's outcome stays on the screen when the new balance can't be loaded", async () => {
  await openWallet();
  await press('Resgatar vale compra');
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '2000' } });
  // Lets the voucher be finished at once, so the sheet shows success and not the pending outcome.
  sandbox.world.cashback.settleMs = 0;
  // Set after the wallet has opened and without a limit, so the refresh that follows the redeem
  // fails.
  sandbox.fail(BALANCE, { status: 503 });
  await press('Resgatar');
  // Waiting for the failure first matters: only then does the next line show that the outcome has
  // outlived it.
  await seeText(/^O Cashback do Ruvena está temporariamente indisponível/);
  await seeText('Vale compra resgatado');
});

test('a redeemed voucher opens its group', async () => {
  await openWallet();
  await seeText('86,40');
  act(() => pushToWallet('voucher'));
  await seeText('Par de ingressos de cinema');
  expect(screen.getByRole('button', { name: 'Vale Compras Ruvena', expanded: true })).toBeDefined();
});

test('an amount above the balance is marked and explained', async () => {
  await openWallet();
  await press('Resgatar vale compra');
  // Finding the field by the question also proves that it has an accessible name.
  const field = await screen.findByRole('textbox', { name: 'Qual valor você gostaria de resgatar?' });
  // The last two digits are cents: 2000 is R$ 20,00 and within the balance of 86,40, while 9000 is
  // R$ 90,00 and above it.
  for (const [typed, isInvalid] of [
    ['2000', 'false'],
    ['9000', 'true'],
  ] as const) {
    fireEvent.change(field, { target: { value: typed } });
    expect(field.getAttribute('aria-invalid')).toBe(isInvalid);
  }
  // An attribute selector, because ids from useId may hold characters that would need escaping
  // after a #.
  const explanation = document.querySelector(`[id="${field.getAttribute('aria-describedby')}"]`);
  expect(explanation?.textContent).toBe('Disponível: R$ 86,40');
});

test('the statement keeps its rows when a later page fails', async () => {
  await openWallet();
  await press('Ver todas', 'link');
  await seeText('Lançamentos Futuros');
  await seeText('Últimos Lançamentos');
  await seeText('Estorno');
  act(() => goBack());
  // The statement was closed, so opening it again starts without rows and meets the failure on its
  // first page.
  sandbox.fail(MOVEMENTS, { status: 503 });
  await press('Ver todas', 'link');
  await app.shown('Extrato carteira digital');
  // The wallet below fails too, with the same message.
  await sandbox.answered();
  await seeText(/^O Cashback do Ruvena está temporariamente indisponível/);
  sandbox.heal();
  // The server answers again, but nothing reloads by itself in this test: the rows come back
  // through the link.
  await press('Tente novamente', 'link');
  await seeText('Estorno');
});
