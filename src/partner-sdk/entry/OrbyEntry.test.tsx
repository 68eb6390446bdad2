/*
 * Runs whole visits of the programme through `OrbyEntry`, with the sandbox as its back-end. `open`
 * signs a customer in and mounts the entry; the tests then press buttons or navigate directly, and
 * read the current route, the page text or the calls to the host. Failures and delays are set on
 * the sandbox before opening, because the member is looked up as soon as the visit starts. The
 * navigation ref, the store and the `onGoBack` mock are shared by all tests, hence the cleanup
 * after each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AppState } from 'react-native';

import settings from '#settings';

import { useSandbox } from '../../../test/sandbox';
import { routesOf } from '../navigation/routeNames';
import { clearMember } from '../services/member';
import { navigate, navigationRef } from '../services/navigation';
import { partnerStorage } from '../services/partnerStorage';
import { callTaxReceipt } from '../services/taxReceipt';
import { type BagItem, BagTypes } from '../store/bag';
import { orbyStore } from '../store/orbyStore';
import { pages } from './areas';
import { OrbyEntry } from './OrbyEntry';

/**
 * The customers differ in account state: the first has points, the next two are sent to code
 * verification and the last to the error page.
 */
const [ANA, GABRIELA, HEITOR, IARA] = ['52998224725', '28625587887', '41865207390', '60719438500'] as const;
const MEMBER = 'GET /api/orby/app/v3/orby/members/:cpf';

const sandbox = useSandbox();
const onGoBack = vi.fn();
/**
 * Reads the ref on each call, and gives undefined while no route is open.
 */
const route = () => navigationRef.getCurrentRoute()?.name;
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

/**
 * Mounts one visit with a fresh token for the given customer, who must exist in the sandbox's
 * accounts.
 */
function open(memberNumber: string, initialRoute?: string) {
  const { accounts } = sandbox.world;
  const jwtToken = `Bearer ${accounts.signIn(accounts.byCpf(memberNumber)!).access_token}`;
  return render(
    <OrbyEntry
      jwtToken={jwtToken}
      memberNumber={memberNumber}
      partner="KE"
      environment={settings.ENV_ORBY}
      initialRoute={initialRoute}
      onGoBack={onGoBack}
    />,
  );
}

beforeEach(() => partnerStorage.set('@TOUR_EMBEDDED', 'true'));
// Leftover calls would break the `toHaveBeenCalledOnce` checks, and a remembered member would
// carry over into the next visit.
afterEach(async () => {
  onGoBack.mockClear();
  await clearMember();
});

test('a member sees their points and can return to the host', async () => {
  open(ANA);
  await screen.findByText('12.345 orby');
  press('Voltar');
  expect(onGoBack).toHaveBeenCalledOnce();
});

// A name that is not a route falls back to `Home`.
test.each([
  ['MyExchanges', 'MyExchanges'],
  ['Nowhere', 'Home'],
])('an initial route %s opens %s', async (asked, opened) => {
  open(ANA, asked);
  await vi.waitFor(() => expect(route()).toBe(opened));
});

test('a slow lookup opens no page in the next visit', async () => {
  // Only the first lookup is held for 500 ms, so the second visit gets its answer before the first
  // one does.
  sandbox.fail(MEMBER, { holdMs: 500, times: 1 });
  const { unmount } = open(ANA, 'MyExchanges');
  // The request must be under way before the unmount, or there would be no late answer to test.
  await vi.waitFor(() => expect(sandbox.requests(`members/${ANA}`)).toHaveLength(1));
  unmount();
  open(ANA);
  await vi.waitFor(() => expect(route()).toBe('Home'));
  // Lets the held answer arrive. It belongs to the visit that asked for `MyExchanges`, and must
  // not move the current one away from `Home`.
  await act(() => sandbox.answered());
  expect(route()).toBe('Home');
});

test.each([
  [GABRIELA, 'CodeVerification'],
  [HEITOR, 'CodeVerification'],
  [IARA, 'ErrorStatus'],
])('the greeting leads customers without an active account (%s) to %s', async (cpf, next) => {
  open(cpf);
  await screen.findByText(/As suas compras Kelmar/);
  press('Ativar minha conta Orby');
  await vi.waitFor(() => expect(route()).toBe(next));
});

test('a failed lookup offers a retry instead of the activation, which looks the member up again', async () => {
  // Fails once, so the retry below already succeeds.
  sandbox.fail(MEMBER, { status: 500, times: 1 });
  open(GABRIELA);
  fireEvent.click(await screen.findByRole('button', { name: 'Tentar novamente' }));
  await screen.findByText('plataforma Orby', { exact: false });
  // The customer has joined elsewhere in the meantime.
  sandbox.world.orby.members.set(GABRIELA, { ...sandbox.world.orby.members.get(ANA)!, MemberNumber: GABRIELA });
  // Activation looks the member up afresh: it now finds an account and opens `Home` instead of
  // `CodeVerification`.
  press('Ativar minha conta Orby');
  await vi.waitFor(() => expect(route()).toBe('Home'));
});

test('the maintenance page can be left, and closes when the app returns after the maintenance', async () => {
  // The spy has to be in place before `open`, or the listener would be registered unseen.
  const listen = vi.spyOn(AppState, 'addEventListener');
  // Without `times` both requests keep failing until `heal` is called.
  sandbox.fail(MEMBER, { status: 503 });
  sandbox.fail('GET /api/orby/app/v3/orby/config', { status: 503 });
  open(GABRIELA);
  await screen.findByText('Sistema em manutenção');
  press('Voltar');
  expect(onGoBack).toHaveBeenCalledOnce();

  // Takes the `change` listener registered last. While there is none, the `!` lets the access
  // throw and `waitFor` tries again.
  const tell = await vi.waitFor(
    () => listen.mock.calls.findLast(([event]) => event === 'change')![1] as (state: string) => void,
  );
  // Plays leaving the app and returning to it, in that order.
  const comeBack = () => act(async () => ['background', 'active'].forEach(tell));
  // The first return happens while the requests still fail, so the page has to stay.
  await comeBack();
  expect(route()).toBe('Maintenance');
  sandbox.heal();
  await comeBack();
  await vi.waitFor(() => expect(route()).toBe('Greeting'));
  listen.mockRestore();
});

test('the error page follows its params, and leaves the programme by default', async () => {
  open(ANA);
  await screen.findByText('12.345 orby');
  const [redirect, goBack] = [vi.fn(), vi.fn()];
  act(() => navigate('ErrorStatus', { headerVisible: true, subtitle: '', buttonText: 'Ajuda', redirect, goBack }));
  fireEvent.click(await screen.findByRole('button', { name: 'Ajuda' }));
  press('Voltar');
  // The page's own `goBack` param takes the place of leaving, so the host is not called.
  expect([redirect.mock.calls.length, goBack.mock.calls.length, onGoBack.mock.calls.length]).toEqual([1, 1, 0]);
  screen.getByText(/tente carregar novamente/);
  act(() => navigate('Home'));
  // No params this time: the button reads `Entendi` and leads back to the host.
  act(() => navigate('ErrorStatus'));
  fireEvent.click(await screen.findByRole('button', { name: 'Entendi' }));
  expect(onGoBack).toHaveBeenCalledOnce();
});

test('each route has a page', () => {
  // The type of `pages` can't prove this, as it is merged from the areas without a compiler check.
  expect([...routesOf('host'), ...routesOf('standalone')].filter((name) => !pages[name])).toEqual([]);
});

test('the home shows the bag bar while the bag has items', async () => {
  open(ANA);
  await screen.findByText('12.345 orby');
  const items = ['a', 'b'].map((commerceItemId) => ({ commerceItemId }) as BagItem);
  const data = { items, orbySaleAmount: 13_980 };
  // Puts the result of a loaded bag straight into the store, without a request. Two items and
  // 13_980 give the button name pressed below.
  act(() => void orbyStore.dispatch({ type: BagTypes.LOAD_CART_SUCCESS, payload: { data } }));
  press('Sacola 2 Total 13.980 orby');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Bag', params: { origin: 'Home' } });
});

test('help centre and receipts receive the member in their address', async () => {
  open(GABRIELA);
  await screen.findByText(/As suas compras Kelmar/);
  const opened = () => navigationRef.getCurrentRoute()!.params as { uri: string; titlePage: string };
  // The address is part of the configuration, which is still loading.
  await vi.waitFor(() => {
    // Each attempt starts from the greeting again, since an earlier press may have opened another
    // page.
    act(() => navigate('Greeting'));
    press(/Precisa de ajuda/);
    expect(route()).toBe('WebView');
  });
  expect(opened().titlePage).toBe('Central de Ajuda Orby');
  // The token is matched only by its shape, 48 hexadecimal digits, while the member and the host's
  // code must be exact.
  expect(opened().uri).toMatch(
    new RegExp(`/ajuda\\?page=&member=${GABRIELA}&token=[\\da-f]{48}&OriginApp=KE&Entrada=Embedded&timestamp=$`),
  );
  act(() => callTaxReceipt('historyTaxReceitp', '30000001007'));
  expect(opened()).toMatchObject({
    titlePage: 'Histórico de notas',
    uri: expect.stringMatching(/\/history\/30000001007$/),
  });
});
