/*
 * Drives the cancellation pages through their visible controls against a sandboxed back-end, then
 * checks the route, the item's status and the points balance. Before each test a new visit is
 * opened, and cancelExchanged then adds an exchange directly to the sandbox and opens the page for
 * it. Planned failures of the cancellation endpoint cover a rejected request and a lost response.
 * The last test needs no page and checks just the mapping from text to code.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../../test/partnerVisit';
import { useSandbox } from '../../../../test/sandbox';
import { MfaPage } from '../../activation/MfaPage';
import { navigate } from '../../services/navigation';
import { ErrorStatusPage } from '../../status/ErrorStatusPage';
import { GenericErrorPage } from '../../status/GenericErrorPage';
import { CancelItemPage } from './CancelItemPage';
import { codeOf } from './reasons';
import { SuccessCancelItemPage } from './SuccessCancelItemPage';

const ANA = '52998224725';
/**
 * Must name the method and path behind the 'voucher/cancellation' call in useCancelItem; otherwise
 * the planned failures would not hit that request.
 */
const CANCELLATION = 'POST /api/orby/app/v3/orby/voucher/cancellation';

const sandbox = useSandbox();
/**
 * Reassigned before each test, so the helpers below read it when they are called rather than
 * keeping a visit of their own.
 */
let visit: Awaited<ReturnType<typeof visitPartner>>;

const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Polls, because navigation follows an asynchronous request and the route has usually not changed
 * yet when the press returns.
 */
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
const points = () => sandbox.world.orby.balances.get(ANA);
const button = () => screen.findByRole('button', { name: 'Cancelar Item' });

/** Opens the cancellation page for a newly exchanged prize. Returns a function that reads the item's status. */
async function cancelExchanged(name: string) {
  const { prizes, exchanges } = sandbox.world.orby;
  const [item] = exchanges.add(ANA, [prizes.find((one) => one.name === name)!.offers[0]!.sku]).items;
  const { voucherNumber, offer } = item!;
  // Uses the field names of the back-end records, which cancelledItem reads. CurrencyAmount later
  // becomes the refund shown on the success page.
  const data = { VoucherNumber: voucherNumber, SkuId: offer.sku, CurrencyAmount: offer.points, Description: name };
  // The same record is passed as the voucher and as productDetails.item, since cancelledItem takes
  // the name and number from the first and the points from the second.
  act(() => navigate('CancelItem', { data, productDetails: { item: data, order: { OrderNumber: '1' } } }));
  await screen.findByText(name);
  // Returns a reader instead of the status itself, so that a test sees the value after the
  // cancellation, not the one at this moment.
  return () => item!.status;
}

beforeEach(async () => {
  visit = await visitPartner(sandbox, ANA, {
    CancelItem: CancelItemPage,
    SuccessCancelItem: SuccessCancelItemPage,
    ErrorStatus: ErrorStatusPage,
    GenericError: GenericErrorPage,
    Mfa: MfaPage,
    // These two destinations render nothing, as the tests check only that their routes are
    // reached.
    MyExchanges: () => null,
    Extract: () => null,
  });
});
afterEach(() => visit.leave());

test('cancels a prize with a reason, and refunds the points', async () => {
  const status = await cancelExchanged('Caixa de bombons');
  expect((await button()).getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(screen.getByRole('radio', { name: 'Outro motivo. Qual?' }));
  // Still disabled: the last option counts as a reason only once text has been typed.
  expect((await button()).getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(screen.getByLabelText('Motivo do cancelamento'), { target: { value: 'Ganhei outra' } });
  // Fails a single request, so the first press ends on the error page and the retry from there
  // goes through.
  sandbox.fail(CANCELLATION, { status: 400, times: 1 });
  await press('Cancelar Item');
  await shown('GenericError');
  await press('Tentar novamente');
  await screen.findByText(/^Você receberá o estorno de 490 orby/);
  // The exact balance also shows that the failed attempt and its retry refund the 490 points once:
  // 12,835 less 490 is 12,345, whereas a second refund would give 13,325.
  expect([status(), points()]).toEqual(['CANCELLED_SUBORDER_CLIENT', 12_835]);
  await press('Ir para Minhas atividades');
  await shown('Extract');
});

test('treats the outcome as unknown without a response', async () => {
  await cancelExchanged('Caixa de bombons');
  fireEvent.click(screen.getByRole('radio', { name: 'Fiz a troca por engano.' }));
  // Drops the response, so the app cannot tell whether the item was cancelled. The page must then
  // offer no button to cancel or retry, just the way to the member's exchanges.
  sandbox.fail(CANCELLATION, { drop: true, times: 1 });
  await press('Cancelar Item');
  await screen.findByText('Não sabemos se o item foi cancelado');
  expect(screen.queryByRole('button', { name: /cancelar|tentar/i })).toBeNull();
  await press('Ir para minhas trocas');
  await shown('MyExchanges');
});

test('continues the cancellation with the code', async () => {
  const status = await cancelExchanged('Uísque 8 anos');
  fireEvent.click(screen.getByRole('radio', { name: 'O item não era totalmente gratuito.' }));
  await press('Cancelar Item');
  await shown('Mfa');
  // The code is read from the latest message that the sandbox sent, as the member would read it
  // from the phone.
  const { code } = sandbox.messages().at(-1)!;
  fireEvent.change(await screen.findByLabelText('Código de 6 dígitos'), { target: { value: code } });
  await press('Validar e continuar');
  await shown('SuccessCancelItem');
  expect([status(), points()]).toEqual(['CANCELLED_SUBORDER_CLIENT', 17_335]);
});

test('recognises an entered reason that equals a listed one', () => {
  // The listed free-text prompt and the unlisted 'Mudei de ideia' both end at the code for other
  // reasons, the first by a match and the second by the fallback.
  expect(['Fiz a troca por engano.', 'Outro motivo. Qual?', 'Mudei de ideia'].map(codeOf)).toEqual([
    'LOY_VOUC_CANC_ENGANO',
    'LOY_VOUC_CANC_OUTROS',
    'LOY_VOUC_CANC_OUTROS',
  ]);
});
