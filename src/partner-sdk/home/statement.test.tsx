/*
 * Tests the statement page, the page of expiry dates and the provider behind them. The page tests
 * open the statement through openStatement, use the "12 de 30" progress text to know which pages
 * have arrived, and make single requests fail or hang through the sandbox. The remaining tests
 * check the sign given to an activity, and that a change of member clears the points that expire.
 */
import { act, fireEvent, screen } from '@testing-library/react';

// Provides a hardware back button in browsers.
import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useParams } from '../providers/ParamsProvider';
import { clearMember } from '../services/member';
import { navigate } from '../services/navigation';
import { PointsValidityPage } from './PointsValidityPage';
import { StatementPage } from './StatementPage';
import { useTransaction } from './TransactionProvider';
import { getTypeOfTransaction } from './typeOfTransaction';

/**
 * The first member has 30 activities, enough for three pages; the second has none.
 */
const [ANA, BRUNO] = ['52998224725', '11144477735'] as const;
const ACTIVITIES = 'GET /api/orby/app/v3/orby/members/:cpf/activities';

const sandbox = useSandbox();
afterEach(() => clearMember());

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
/** Waits until the page shows this progress, such as "12 de 30". */
async function seen(text: string) {
  // The numbers and the word "itens" are in different elements, so the text is read from their
  // common parent.
  await vi.waitFor(() => expect(screen.getByText('itens').parentElement?.textContent).toBe(`${text} itens`));
  // The button accepts presses again only after its effects have run.
  await act(async () => {});
}

async function openStatement(member: string = ANA) {
  const visit = await visitPartner(sandbox, member, { Extract: StatementPage, PointsValidity: PointsValidityPage });
  act(() => navigate('Extract'));
  return visit;
}

test('the statement loads page by page, and starts again at the next visit', async () => {
  const visit = await openStatement();
  await seen('12 de 30');
  press('Carregar zure');
  await seen('24 de 30');
  press('Carregar zure');
  // The third page brings the last 6 of 30 entries, and with nothing left to load the button
  // disappears.
  await vi.waitFor(() => expect(screen.queryByText('Carregar zure')).toBeNull());
  // One request for each of the offsets 0, 12 and 24.
  expect(sandbox.requests('/activities')).toHaveLength(3);

  press('Voltar');
  expect(visit.route()?.name).toBe('Home');
  act(() => navigate('Extract'));
  await seen('12 de 30');
  // The request is still running when the page closes.
  sandbox.fail(ACTIVITIES, { holdMs: 60, times: 1 });
  press('Carregar zure');
  press('Voltar');
  act(() => navigate('Extract'));
  await seen('12 de 30');
  // Lets the response requested before the page closed arrive. It belongs to an earlier round, so
  // the progress must stay at 12 and not jump to 24.
  await act(() => sandbox.answered());
  await seen('12 de 30');
  // The abandoned request must not leave the button blocked for the new list.
  press('Carregar zure');
  await seen('24 de 30');
  press('Carregar zure');
  await vi.waitFor(() => expect(screen.queryByText('Carregar zure')).toBeNull());
});

test('a failed page can be retried, and the previous ones stay', async () => {
  sandbox.fail(ACTIVITIES, { status: 500, times: 1 });
  await openStatement();
  fireEvent.click(await screen.findByRole('button', { name: 'Tentar novamente' }));
  await seen('12 de 30');

  sandbox.fail(ACTIVITIES, { status: 500, times: 1 });
  press('Carregar zure');
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  // A failed next page changes only flags in the provider, so the entries already loaded remain.
  expect(screen.getAllByText('Cafeteira expressa 15 bar')).not.toHaveLength(0);
  fireEvent.click(retry);
  // The retry asks for offset 12 again, because a failure does not move the offset.
  await seen('24 de 30');
});

test('entries show their details, and the next expiry date opens the list of all', async () => {
  await openStatement();
  await seen('12 de 30');
  // Goes two levels up from the matched text to the whole row, so that amount, partner and date
  // can be checked together.
  const row = (text: string) => screen.getAllByText(text)[0]!.parentElement!.parentElement!.textContent;
  expect(row('Cafeteira expressa 15 bar')).toMatch(/^Troca-9\.990Cafeteira.*\d\d\/\d\d\/\d\d$/);
  expect(row('Pontos Vezi')).toMatch(/^Transferência\+5\.000Pontos VeziVezi/);
  expect(row('Desconto na compra')).toMatch(/^Pagamento no caixa-860Desconto na compra\w+ - Cupom 004871/);
  expect(row('Presente de aniversário')).toContain('Orby');

  fireEvent.click(await screen.findByRole('button', { name: /^Próximo vencimento em \d\d\/\d\d\/\d{4}\.$/ }));
  expect(screen.getAllByText('1.200 orby')).toHaveLength(2);
  screen.getByText('7.665 orby');
});

test('an empty statement links to earning points and hides balance and menu', async () => {
  await openStatement(BRUNO);
  await screen.findByText('As transações que você fizer em orby aparecerão aqui.');
  screen.getByRole('button', { name: 'Comece a juntar pontos' });
  expect(screen.queryByText('Seu saldo é')).toBeNull();

  press('Voltar');
  // Null items count as an empty list and a null total falls back to its length, 0, so this answer
  // shows the empty state as well.
  sandbox.fail(ACTIVITIES, { status: 200, body: { items: null, totalResults: null }, times: 1 });
  act(() => navigate('Extract'));
  await screen.findByRole('button', { name: 'Comece a juntar pontos' });

  // A failed request must not show the empty state.
  press('Voltar');
  sandbox.fail(ACTIVITIES, { status: 500, times: 1 });
  act(() => navigate('Extract'));
  await screen.findByRole('button', { name: 'Tentar novamente' });
});

// Covers the order of the checks: the type code wins over the amounts, and a redemption wins over
// an accrual unless its value is 0, as a number or as text. A redemption without a value still
// subtracts, and an activity with neither gets no sign.
test.each([
  [{ TypeCode: 'ORA_TXN_ACC', RedemptionItems: { Value: 5 } }, 'add'],
  [{ RedemptionItems: { Value: 5 }, AccrualItems: { AccrualedValue: 5 } }, 'subtraction'],
  [{ RedemptionItems: { Value: 0 }, AccrualItems: { AccrualedValue: 5 } }, 'add'],
  [{ RedemptionItems: { Value: '0' }, AccrualItems: { AccrualedValue: '5' } }, 'add'],
  [{ RedemptionItems: {} }, 'subtraction'],
  [{ RedemptionItems: null, AccrualItems: { AccrualedValue: null } }, ''],
])('%o counts as "%s"', (activity, type) => expect(getTypeOfTransaction(activity)).toBe(type));

test("the next member gets no warning about the previous member's points", async () => {
  // Assigned anew in each render of Page, so the checks read the current values and not those of
  // the first render.
  let now!: ReturnType<typeof useTransaction> & Pick<ReturnType<typeof useParams>, 'setMember'>;
  function Page() {
    now = { ...useTransaction(), setMember: useParams().setMember };
    return null;
  }
  await visitPartner(sandbox, ANA, { Home: Page });
  await act(() => now.getPointsToExpire());
  // Makes sure that there is something to clear; otherwise the last check would pass without
  // proving anything.
  expect(now.pointsToExpireData?.length).toBeGreaterThan(0);
  act(() => now.setMember(BRUNO));
  expect([now.pointsToExpireData, now.nextExpire]).toEqual([undefined, undefined]);
});
