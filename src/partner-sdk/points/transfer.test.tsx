/*
 * Plays a transfer of points between two members through the rendered pages, against a sandbox in
 * the place of the back end. `beforeEach` opens a visit for the sender on the contact page, and
 * helpers fill in the forms for tests that start at the summary. Balances and recorded requests
 * show what was really booked and sent, which the screen can't tell once a response is lost. A
 * fault has to be set before the step it should hit, and `times` limits how many requests it
 * spoils.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { MfaPage } from '../activation/MfaPage';
import { navigate } from '../services/navigation';
import { ErrorStatusPage } from '../status/ErrorStatusPage';
import { loadBalance } from '../store/balance';
import { orbyStore } from '../store/orbyStore';
import { P2PContactPage } from './P2PContactPage';
import { P2PErrorPage } from './P2PErrorPage';
import { P2POrbyPointsPage, readAmount } from './P2POrbyPointsPage';
import { P2PSuccessPage } from './P2PSuccessPage';
import { P2PSummaryPage } from './P2PSummaryPage';

/**
 * Sender and recipient, who start with 12,345 and 0 points. The CPF 93541134780 used further down
 * is well-formed too, but belongs to no member.
 */
const [ANA, BRUNO] = ['52998224725', '11144477735'];
/**
 * Serves both to set faults and to count requests. Sending with a code uses the same route, so
 * that counts as a second request.
 */
const SEND = 'POST /api/orby/app/v3/orby/pointsTransfer';

const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

/**
 * Waits for the button to appear, so tests can press on the next page without a pause. The name
 * has to match in full.
 */
const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Replaces the whole value in one change event instead of typing key by key.
 */
const type = async (label: string, text: string) =>
  void fireEvent.change(await screen.findByLabelText(label), { target: { value: text } });
/**
 * Polls, since the route often changes only after a response. It proves the route, not that the
 * page has finished loading.
 */
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
/**
 * Reads the sandbox's books instead of the screen, sender first.
 */
const balances = () => [ANA, BRUNO].map((cpf) => sandbox.world.orby.balances.get(cpf));

beforeEach(async () => {
  visit = await visitPartner(sandbox, ANA, {
    P2PContact: P2PContactPage,
    P2POrbyPoints: P2POrbyPointsPage,
    P2PSummary: P2PSummaryPage,
    P2PSuccess: P2PSuccessPage,
    P2PError: P2PErrorPage,
    Mfa: MfaPage,
    ErrorStatus: ErrorStatusPage,
    // An empty page is enough, as tests only check that this route was reached.
    Extract: () => null,
  });
  act(() => navigate('P2PContact'));
  await shown('P2PContact');
});
afterEach(() => visit.leave());

/**
 * The awaited question shows that the check of the CPF has passed and the amount page is open.
 */
async function chooseBruno() {
  await type('CPF', BRUNO);
  await press('Confirmar e selecionar valor');
  await screen.findByText(/Quantos orby você quer enviar para B\. /);
}
/**
 * Works only while the sender still has the initial 12,345 points, because it waits for that
 * balance before it types the amount.
 */
async function summarize(points: string) {
  await chooseBruno();
  await screen.findByText('12.345 orby');
  await type('Quantidade de orby', points);
  await press('Confirmar e ir para resumo');
  await shown('P2PSummary');
}

test('sends the points once, and can’t return to the summary', async () => {
  await summarize('1500');
  // The summary shows what will be left: 12,345 - 1,500 = 10,845.
  expect(screen.getByText('10.845 orby')).toBeTruthy();
  const confirm = await screen.findByRole('button', { name: 'Confirmar envio' });
  // Two clicks with no wait between them, like a double tap. The single request counted below
  // shows that the second one sent nothing.
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await screen.findByText(/receberá 1\.500 orby em até 48 horas/);
  expect(balances()).toEqual([10_845, 1500]);
  expect(sandbox.requests(SEND)).toHaveLength(1);
  // A new transfer starts empty.
  await press('Nova transação');
  await shown('P2PContact');
  expect((await screen.findByLabelText<HTMLInputElement>('CPF')).value).toBe('');
  await press('Voltar');
  await shown('Home');
});

// Without awaiting `act`, which would also wait for the responses that arrive meanwhile.
const systemBack = async () => {
  // Browsers fire this event on "back"; here it is dispatched without changing the history.
  act(() => void window.dispatchEvent(new PopStateEvent('popstate')));
};

test.each([
  ['by the page', async () => press('Voltar')],
  ['by the system', systemBack],
])('going back %s cancels the check of the CPF', async (_, leave) => {
  // The delay keeps the check open, so that leaving the page overtakes it.
  sandbox.fail('GET /api/orby/app/v3/orby/pointsTransferValidation/:cpf', { delayMs: 300, times: 1 });
  await type('CPF', BRUNO);
  await press('Confirmar e selecionar valor');
  await leave();
  await shown('Home');
  act(() => navigate('P2PContact'));
  await type('CPF', '935.411.347-80');
  // Lets the late response to the first check come in, which would open the amount page if it
  // still counted.
  await sandbox.answered();
  expect(visit.route()?.name).toBe('P2PContact');
  await press('Confirmar e selecionar valor');
  await screen.findByText('O CPF digitado não existe.');
});

test('blocks the way back while the points are being sent', async () => {
  await summarize('200');
  sandbox.fail(SEND, { delayMs: 200, times: 1 });
  await press('Confirmar envio');
  await vi.waitFor(() => expect(screen.queryByRole('button', { name: 'Confirmar envio' })).toBeNull());
  expect(screen.queryByRole('button', { name: 'Voltar' })).toBeNull();
  // An outage that concerns another request doesn't cover the page either.
  sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf/pointBalances', { status: 503, times: 1 });
  orbyStore.dispatch(loadBalance(ANA));
  await vi.waitFor(() => expect(orbyStore.getState().balance.error).toBe(true));
  await shown('P2PSummary');
  await screen.findByText(/receberá 200 orby/);
});

test('distinguishes an unknown CPF, the member’s own and a failed check', async () => {
  // Repeated digits satisfy the check-digit arithmetic of a CPF, so they need a rule of their own.
  // The message appears without a press on the button.
  await type('CPF', '111.111.111-11');
  await screen.findByText('CPF inválido');
  await type('CPF', ANA);
  await press('Confirmar e selecionar valor');
  await screen.findByText('O CPF precisará ser de outro usuário para seguir com o envio');
  await type('CPF', '93541134780');
  await press('Confirmar e selecionar valor');
  await screen.findByText('O CPF digitado não existe.');

  sandbox.fail('GET /api/orby/app/v3/orby/pointsTransferValidation/:cpf', { status: 500, times: 1 });
  await type('CPF', BRUNO);
  await press('Confirmar e selecionar valor');
  await screen.findByText('Não foi possível verificar o CPF. Tente novamente.');
  await press('Confirmar e selecionar valor');
  await shown('P2POrbyPoints');
});

test('offers only the way out to members blocked by the fraud check', async () => {
  // The sandbox answers this amount with a fraud refusal, so no fault is set.
  await summarize('6666');
  await press('Confirmar envio');
  await shown('ErrorStatus');
  expect(visit.route()?.params).toEqual({ headerVisible: true });
  expect(balances()).toEqual([12_345, 0]);
});

// None of these responses tells whether the points were booked, so each case has to end at the
// history with one request sent.
test.each([
  ['that got lost', { drop: true }],
  ['of a back-end in trouble', { status: 504 }],
  ['of an outage', { status: 503 }],
])('offers no retry after a response %s', async (_, fault) => {
  await summarize('200');
  sandbox.fail(SEND, { ...fault, times: 1 });
  await press('Confirmar envio');
  await screen.findByText('Não sabemos se o envio foi concluído');
  expect(screen.queryByRole('button', { name: /confirmar|tentar/i })).toBeNull();
  await press('Ver histórico de atividades');
  await shown('Extract');
  expect(sandbox.requests(SEND)).toHaveLength(1);
});

test('after a lost response the points aren’t sent again before the balance was compared', async () => {
  await summarize('200');
  sandbox.fail(SEND, { drop: true, times: 1 });
  await press('Confirmar envio');
  await shown('ErrorStatus');
  // Taken before the spy is installed; otherwise the mock would call itself without end.
  const { now } = Date;
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  onTestFinished(() => clock.mockRestore());
  // In the first round the balance can't be loaded; in the second, `times` is 0, no fault is set
  // and it can. Neither round may send again, so the count stays at 1.
  for (const times of [1, 0]) {
    act(() => navigate('P2PSummary'));
    if (times) sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf/pointBalances', { status: 500, times });
    await press('Confirmar envio');
    await shown('ErrorStatus');
  }
  expect(sandbox.requests(SEND)).toHaveLength(1);
});

test('offers a retry after a refusal, and another amount if a limit is exceeded', async () => {
  // Within the balance of 12,345 but above the limit of 8,000, so it's the limit that refuses.
  await summarize('9000');
  await press('Confirmar envio');
  await screen.findByText('Você pode enviar até 8.000 orby de uma vez.');
  await press('Tentar outro valor');
  await shown('P2POrbyPoints');

  await type('Quantidade de orby', '100');
  await press('Confirmar e ir para resumo');
  sandbox.fail(SEND, { status: 422, times: 1 });
  await press('Confirmar envio');
  await shown('P2PError');
  await press('Tentar novamente');
  await press('Confirmar envio');
  await shown('P2PSuccess');
  // Only the last attempt was booked: 12,345 - 100 = 12,245.
  expect(balances()).toEqual([12_245, 100]);
});

async function enter(code: string) {
  await type('Código de 6 dígitos', code);
  await press('Validar e continuar');
}

test('continues the transfer with the right code only', async () => {
  // Below the limit of 8,000, yet enough for the sandbox to ask for a code.
  await summarize('7000');
  await press('Confirmar envio');
  await shown('Mfa');
  const code = sandbox.messages().at(-1)!.code!;
  // Picks a code that is sure to be wrong, even if the right one happens to be '000000'.
  await enter(code === '000000' ? '000001' : '000000');
  await screen.findByText('Código inválido, tente novamente.');
  await enter(code);
  await shown('P2PSuccess');
  expect(balances()).toEqual([5345, 7000]);
});

test('offers no retry if the response to the code gets lost', async () => {
  await summarize('7000');
  await press('Confirmar envio');
  await shown('Mfa');
  // Set after the first request was answered, so it hits the one that carries the code.
  sandbox.fail(SEND, { drop: true, times: 1 });
  await enter(sandbox.messages().at(-1)!.code!);
  await press('Ver histórico de atividades');
  await shown('Extract');
  expect(sandbox.requests(SEND)).toHaveLength(2);
  // The points were booked although the response got lost: 12,345 - 7,000 = 5,345. A retry would
  // have sent them twice.
  expect(balances()).toEqual([5345, 7000]);
});

// The field's text ends in ' orby', and edits at its end count for the number: a digit typed after
// it is appended ('1 orby5' gives 15), and deleting its last letter removes a digit ('1.500 orb'
// gives 150, not 1500). Zero counts as empty.
test.each([
  ['1', '1'],
  ['1 orby5', '15'],
  ['1.500 orb', '150'],
  ['0', ''],
  ['', ''],
  ['2500', '2500'],
])('"%s" means %s points', (text, amount) => expect(readAmount(text)).toBe(amount));
