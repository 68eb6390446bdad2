/*
 * Runs account pages inside a partner visit against a sandbox back-end, and checks what is shown,
 * which route is open and what was stored. Each test opens its page through the same helper, which
 * first loads the user and the configuration. Failures are set per endpoint, some for a single
 * call, so that a second press in the same test can succeed. The member is cleared after each
 * test.
 */
import { CommonActions, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';

import settings from '#settings';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { goBack, navigationRef } from '../services/navigation';
import { AboutPage } from './AboutPage';
import { AccountPage } from './AccountPage';
import { AddressPage } from './AddressPage';
import { AllRegulationsPage } from './AllRegulationsPage';
import { UpdateProfileInfoPage } from './UpdateProfileInfoPage';

const ANA = '52998224725';
const VALIDATION = 'GET /api/orby/app/v3/orby/members/validation/:cpf';

const sandbox = useSandbox();
afterEach(() => clearMember());

const Blank = () => null;
/**
 * Routes the pages may lead to. They render nothing, since the tests look only at the route's name
 * and params.
 */
const names = ['Extract', 'SupportPhone', 'HomeTourEmbedded', 'WebView', 'About', 'RegulationHtml', 'MyAccount'];
const others = Object.fromEntries(names.map((name) => [name, Blank]));
/**
 * A function, so that each call reads the record as it is then, including what a page has just
 * saved.
 */
const member = () => sandbox.world.orby.members.get(ANA)!;
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

/**
 * Opens a page as the route "Opened". The order matters: user and configuration are loaded before
 * the navigation, so the page's first render already has them.
 */
async function open(Page: ComponentType<any>, params?: object) {
  // Passes the route on as a prop, which pages such as UpdateProfileInfoPage read their params
  // from.
  const WithRoute = () => <Page route={useRoute()} />;
  const visit = await visitPartner(sandbox, ANA, { ...others, Opened: WithRoute });
  // ContactChange copies the user's data into its state on the first render only, so loading the
  // user later would leave its field empty.
  await act(() => visit.now.getUser());
  await vi.waitFor(() => expect(visit.now.config.rightNowChat).not.toBe(''));
  act(() => navigationRef.dispatch(CommonActions.navigate('Opened', params)));
  return visit;
}

test('opens the page of each entry', async () => {
  const visit = await open(AccountPage);
  screen.getByText(member().ContactName);
  // This visit is that of a partner's host, where the entry for signing out must not appear.
  expect(screen.queryByText('Sair da conta')).toBeNull();
  const opened = [
    ['Exibir meu perfil', 'Profile'],
    ['Histórico de atividades', 'Extract'],
    ['Ligar para a Orby', 'SupportPhone'],
    ['Sobre a Orby', 'About'],
    ['Ir para o chat', 'WebView'],
  ] as const;
  // Going back after each entry returns to the account page, where the next entry can be pressed.
  for (const [entry, route] of opened) {
    press(entry);
    expect(visit.route()?.name).toBe(route);
    if (route === 'WebView') expect((visit.route()!.params as { uri: string }).uri).toContain('?page=chat&member=');
    act(() => goBack());
  }
});

test('shows the version, and opens the configured social networks', async () => {
  // Replaced so that no window opens and the addresses can be compared.
  const browser = vi.spyOn(window, 'open').mockReturnValue(null);
  const visit = await open(AboutPage);
  screen.getByText(/^Mini App Orby versão \d/);
  press('Linkedin');
  press('Instagram');
  // The exact list also shows that pressing Linkedin opened no address.
  expect(browser.mock.calls.map(([address]) => address)).toEqual([`${sandbox.url}/web/social/instagram`]);
  press('Aviso de Privacidade');
  expect(visit.route()).toMatchObject({ name: 'RegulationHtml', params: { name: 'privacidade' } });
  browser.mockRestore();
});

test('lists the regulations of the programme and the host', async () => {
  await open(AllRegulationsPage);
  // The host follows the brand the tests run under: 'ru' expects Ruvix, any other Clube Kelmar.
  const own = settings.BRAND === 'ru' ? 'Regulamento Ruvix' : 'Regulamento Clube Kelmar';
  // The space in the pattern leaves out the page's title, "Regulamentos". Comparing the whole list
  // proves the order and that no other partner's row is shown.
  expect(screen.getAllByText(/^Regulamento .+/).map((row) => row.textContent)).toEqual(['Regulamento Orby', own]);
});

test('saves only postal codes that exist', async () => {
  const visit = await open(AddressPage);
  const field = () => screen.getByRole('textbox', { name: /CEP/ });
  const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
  type('');
  screen.getByText('O campo CEP é obrigatório');
  type('11111-111');
  screen.getByText(/^O CEP informado é inválido/);
  // Accepted by the field, unlike 11111-111, and refused only after the press, when the code isn't
  // found.
  type('99999-998');
  press('Salvar alteração');
  await screen.findByText('CEP não encontrado.');
  type('04538-133');
  // Fails once, so the first press shows the error and the second saves the same postal code.
  sandbox.fail('POST /api/orby/app/v3/orby/members/:cpf/:party', { status: 500, times: 1 });
  press('Salvar alteração');
  await screen.findByText(/^Não foi possível alterar/);
  // Lets the effects run that enable the button again.
  await act(async () => {});
  press('Salvar alteração');
  await screen.findByText('Salvo!');
  // Typed as 04538-133 and stored without the hyphen.
  expect(member().PostalCode).toBe('04538133');
  // The page returns by itself some time after "Salvo!", hence the longer limit of 4000 ms.
  await vi.waitFor(() => expect(visit.route()?.name).toBe('MyAccount'), 4000);
});

test('encodes a new e-mail address, and asks for a code', async () => {
  const visit = await open(UpdateProfileInfoPage, { type: 'email', title: 'Alterar E-mail' });
  const type = (text: string) =>
    fireEvent.change(screen.getByRole('textbox', { name: /E-mail/ }), { target: { value: text } });
  type('ana@exemplo');
  press('Confirmar e continuar');
  screen.getByText('E-mail inválido ou já cadastrado. Tente novamente.');
  // The address without a top-level domain is refused in the form, so no validation request may
  // have been sent.
  expect(sandbox.requests('validation')).toEqual([]);

  // Used here to set a successful answer: status 200 with a chosen body, after which the page for
  // the code must open.
  sandbox.fail(VALIDATION, { status: 200, body: { Checked: true } });
  const asked = vi.spyOn(globalThis, 'fetch');
  type('ana+1@example.com');
  press('Confirmar e continuar');
  await vi.waitFor(() => expect(visit.route()?.name).toBe('Mfa'));
  // A bare + in a query string is commonly read as a space, so ana+1 has to be sent as ana%2B1.
  expect(JSON.stringify(asked.mock.calls)).toContain('email=ana%2B1%40example.com&phone=55');
  asked.mockRestore();
});

test('restores the previous gender if saving fails', async () => {
  const visit = await open(UpdateProfileInfoPage, { type: 'gender', title: 'Alterar gênero' });
  const isChecked = (name: string) => screen.getByRole('radio', { name }).getAttribute('aria-checked');
  sandbox.fail('POST /api/orby/app/v3/orby/members/:cpf/:party', { status: 500, times: 1 });
  fireEvent.click(screen.getByRole('radio', { name: 'Outro' }));
  await screen.findByText(/^Não foi possível alterar/);
  // The sandbox member starts as FEMALE. After the failed request the pressed option is dropped
  // and the stored one is checked again.
  expect([isChecked('Feminino'), isChecked('Outro')]).toEqual(['true', 'false']);
  // Lets the effects run that enable the options again.
  await act(async () => {});
  // The failure was set for one call, so this second press saves and leads back to the profile.
  fireEvent.click(screen.getByRole('radio', { name: 'Outro' }));
  await vi.waitFor(() => expect(visit.route()?.name).toBe('Profile'));
  expect(member().Gender_c).toBe('OTHER');
});
