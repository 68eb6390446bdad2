/*
 * Tests the home page in a simulated partner visit, and the rules for expiring points and service
 * cards as plain functions. The page tests open the home through openHome, press what a member
 * would press, and then check the route, the requests recorded by the sandbox or the store. The
 * store and partnerStorage are shared between tests, so leftovers are removed after each test or
 * before the step that depends on them.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { goBack, navigate } from '../services/navigation';
import { partnerStorage } from '../services/partnerStorage';
import { BagTypes } from '../store/bag';
import { clearBalance } from '../store/balance';
import { orbyStore } from '../store/orbyStore';
import { findExpiringEntry } from './expiringPoints';
import { HomePage } from './HomePage';
import { service } from './service';
import { getAccessibilityHint, isServiceVisible } from './serviceRules';

const [ANA, HELENA] = ['52998224725', '47381620553'] as const;

const sandbox = useSandbox();
// The stored choice outlives a visit. Left in place, it would keep the dialog closed in later
// tests.
afterEach(async () => {
  await clearMember();
  await partnerStorage.remove('@EXPIRED-ORBY-ALERT');
});

const Blank = () => null;
/**
 * Empty pages give the cards a route to open, so a test can check the route's name without
 * rendering the real page.
 */
const others = Object.fromEntries(['Explore', 'Extract', 'Catalog', 'Login', 'MyAccount'].map((name) => [name, Blank]));
const openHome = (member: string = ANA) => visitPartner(sandbox, member, { Home: HomePage, ...others });
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

test("the home loads the member's data once per focus, and its cards open their pages", async () => {
  const visit = await openHome();
  const heard: unknown[] = [];
  act(() => visit.now.setAnalyticsRDFunction((_, params) => heard.push(params)));
  await screen.findByText('12.345 orby');
  await screen.findByText('oi, Ana 👋');
  // Until the rules are loaded, each card except the one for coins is shown. Without this wait,
  // the check for "Indicar amigos" below could run too early.
  await vi.waitFor(() => expect(visit.now.config.businessRules).not.toHaveLength(0));
  await sandbox.answered();
  // Counts requests by the end of their path, so the one for the member is not mixed up with
  // longer paths such as the one for pointBalances.
  const loads = () =>
    [`members/${ANA}`, 'pointBalances', 'getPointsToExpire', '-home'].map(
      (end) => sandbox.requests().filter((request) => request.endsWith(end)).length,
    );
  expect(loads()).toEqual([1, 1, 1, 1]);

  expect(screen.queryByRole('button', { name: /QUON|Indicar amigos/ })).toBeNull();
  press('Trocar orby');
  expect(visit.route()).toMatchObject({ name: 'Catalog', params: { contentEventAction: 'clique:cards' } });
  expect(heard).toContainEqual({ eventCategory: 'pontos_orby', eventAction: 'clicou', eventLabel: 'trocar-orby' });
  act(() => goBack());
  // Coming back loads member, balance and expiring points again, but not the page content, which
  // had already arrived.
  await vi.waitFor(() => expect(loads()).toEqual([2, 2, 2, 1]));

  press(/^oi Ana/);
  expect(visit.route()?.name).toBe('MyAccount');
  act(() => goBack());
  press(/^Seu saldo é 12.345 orby/);
  expect(visit.route()?.name).toBe('Extract');
});

test('failed requests show no amount, and are retried on the next focus', async () => {
  // Each request fails once, so the next focus succeeds. The delay leaves time to see the loading
  // label first.
  for (const path of ['content/:page', 'members/:cpf', 'members/:cpf/pointBalances']) {
    sandbox.fail(`GET /api/orby/app/v3/orby/${path}`, { delayMs: 50, status: 500, times: 1 });
  }
  // The store may still hold a balance from an earlier test, and the label says "Carregando" only
  // while the balance is empty.
  orbyStore.dispatch(clearBalance());
  await openHome();
  await screen.findByRole('button', { name: /^Carregando o seu saldo/ });
  await screen.findByText('oi 👋');
  const card = await screen.findByRole('button', { name: /^Não foi possível carregar o seu saldo/ });
  // The missing content proves something only after the failed responses have arrived.
  await act(() => sandbox.answered());
  expect(screen.queryByText('Para você trocar agora')).toBeNull();
  // The press serves only to leave the home, so that going back focuses it again.
  fireEvent.click(card);
  act(() => goBack());
  await screen.findByText('Para você trocar agora');
  await screen.findByRole('button', { name: /^Seu saldo é 12.345 orby/ });
  await screen.findByText('oi, Ana 👋');
});

test('the notice of expiring points opens once per visit until turned off; the bar always shows', async () => {
  const dialog = () => screen.queryByText('Quero trocar agora');
  const expiries = sandbox.world.orby.expiries.get(HELENA)!;
  // Read before the expired entry is put in front, so this is the date the dialog must name.
  // "2026-01-31" would read "31/01".
  const { ExpirationDt } = expiries[0]!;
  // No exchange can save points that have expired.
  expiries.unshift({ AccrualedTotal: 500, ExpirationDt: '2026-01-31' });
  const first = await openHome(HELENA);
  await vi.waitFor(() => expect(dialog()).toBeTruthy());
  screen.getByText(`Faça uma troca até ${ExpirationDt.slice(8)}/${ExpirationDt.slice(5, 7)} para não perdê-los`);
  press('Quero trocar agora');
  expect(first.route()?.name).toBe('Explore');
  act(() => goBack());
  press(/^Você possui 1\.250 orby que expiram/);
  expect([first.route()?.name, dialog()]).toEqual(['Explore', null]);
  first.leave();

  // Closing the dialog with the exchange button lasted for one visit only, so it opens again here.
  const second = await openHome(HELENA);
  fireEvent.click(await screen.findByRole('button', { name: 'Não visualizar novamente' }));
  await vi.waitFor(async () => expect(await partnerStorage.get('@EXPIRED-ORBY-ALERT')).toBe('true'));
  second.leave();

  await openHome(HELENA);
  // Waiting for the bar shows that the points are loaded, so the closed dialog checked at the end
  // is not just a slow one.
  await screen.findByRole('button', { name: /^Você possui 1\.250 orby/ });
  // With a bag, the notice moves above the bag bar.
  act(() => void orbyStore.dispatch({ type: BagTypes.LOAD_CART_SUCCESS, payload: { data: { orbySaleAmount: 990 } } }));
  screen.getByRole('button', { name: 'Sacola 0 Total 990 orby' });
  screen.getByRole('button', { name: /^Você possui 1\.250 orby/ });
  expect(dialog()).toBeNull();
});

test('visitors see no points and an invitation to create an account', async () => {
  const visit = await openHome();
  await screen.findByText('12.345 orby');
  act(() => visit.now.setIsLogged(false));
  screen.getByText('Navegação anônima');
  expect(screen.queryByText('12.345 orby')).toBeNull();
  // A card that needs a member stays visible to visitors but is disabled, as notLoggedDisabled
  // asks.
  expect(screen.getByRole('button', { name: 'Enviar orby' }).getAttribute('aria-disabled')).toBe('true');
  press('Criar ou acessar conta Orby');
  expect(visit.route()?.name).toBe('Login');
  expect(visit.now.user).toEqual({});
  act(() => navigate('Home'));
  expect(orbyStore.getState().balance.balanceFormated).toBe('');
});

test('finds the first points that expire within 30 days', () => {
  // The extra hours matter because diff cuts off to whole days: 30 days and 5 hours count as 30
  // and still match, while 31 days and 1 hour remain 31 even if the test takes a moment.
  const at = (hours: number) => ({ ExpirationDt: new Date(Date.now() + hours * 3_600_000).toISOString() });
  const [late, soon, sooner] = [at(31 * 24 + 1), at(30 * 24 + 5), at(20)];
  // The first match in list order wins, although the entry after it expires earlier.
  expect(findExpiringEntry([late, soon, sooner])).toBe(soon);
  expect(findExpiringEntry([late, {}])).toBeUndefined();
  expect(findExpiringEntry()).toBeUndefined();
});

test('cards follow the configuration, and their labels include the position in the row', () => {
  const rules = { isLogged: true, cripto: true, businessRules: [{ name: 'MenuP2PEnabled', value: true }] };
  const visible = (changes: object) =>
    service.filter(({ name }) => isServiceVisible(name, { ...rules, ...changes })).map(({ name }) => name);
  expect(visible({})).toEqual(['MenuP2PEnabled']);
  // With all nine rules on, the cards for coins and invitations stay hidden inside a host app,
  // which leaves 7.
  expect(visible({ businessRules: service.map(({ name }) => ({ name, value: true })) })).toHaveLength(7);
  // Visitors see all cards but the one for coins, whatever the rules say: 9 - 1 = 8.
  expect(visible({ isLogged: false })).toHaveLength(8);

  const seven = service.slice(0, 7);
  // A width of 390 fits 3 cards of 104. The card at index 4 is therefore on page 2, and 7 cards
  // fill 3 pages.
  expect(getAccessibilityHint(seven[4]!, seven, rules, 390)).toBe(
    'Enviar orby, [botão] [página 2 de 3] toque duas vezes para ativar',
  );
  expect(getAccessibilityHint(seven[4]!, seven, { ...rules, isLogged: false }, 390)).toBe(
    'Enviar orby, [botão] [página 2 de 3]',
  );
});
