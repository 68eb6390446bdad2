/*
 * Checks the message centre, the questions and answers, the contact screen and the chat's CPF form
 * in the running app. The first three tests sign in and start at 'Início'; the last starts as a
 * guest. Screens are opened by calling the navigation functions directly, and failing replies are
 * set for one request each, so that a retry meets the next reply.
 */
import { fireEvent, screen } from '@testing-library/react';

import { REDIRECT_DEEP_LINK, redirectDeepLink } from '@/core/links/actions';
import { pushToContact, pushToFaq, pushToNotifications } from '@/core/navigation/fidelityStack';
import { pushToChatbotCpf } from '@/core/navigation/loginStack';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);
const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.click(await button(name));

async function startAtHome() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
}

test('the message centre offers a retry, and a message opens its link', async () => {
  await startAtHome();
  sandbox.fail('GET /api/notification-api/me/push', { status: 503, times: 1 });
  pushToNotifications();
  await press('Tente novamente');
  await press(/Novos descontos para você/);
  // Comparing the whole filtered list also proves that the link was opened just once.
  const links = app.actions.filter(({ type }) => type === REDIRECT_DEEP_LINK);
  expect(links).toEqual([redirectDeepLink(`${sandbox.url}/meu-desconto`)]);
  expect(app.state().notification).toMatchObject({ hasUnreadNotifications: false, messages: { length: 5 } });
});

test('only one answer is open at a time', async () => {
  await startAtHome();
  sandbox.fail('GET /api/mob/admin/:brand/faq-app', { status: 500, times: 1 });
  pushToFaq();
  // Set for the retry: a 200 with a null body has to show the error as well, not an empty list.
  sandbox.fail('GET /api/mob/admin/:brand/faq-app', { status: 200, body: null, times: 1 });
  await press('Tente novamente');
  await screen.findByText('Ocorreu um erro ao carregar o conteúdo.');
  await press('Tente novamente');
  const [first, second] = ['Como ativo os descontos?', 'Esqueci minha senha, e agora?'];
  // The button's name tells its state: 'expandir' while closed, 'ocultar' while open. Once the
  // second is opened, finding the first as 'expandir' again shows that it closed by itself.
  await press(`${first} expandir`);
  await press(`${second} expandir`);
  await button(`${first} expandir`);
  await press(`${second} ocultar`);
  await button(`${second} expandir`);
});

test('the contact screen shows the phone number, and the chat only if it is switched on', async () => {
  // Switched off before the app starts, so the app can't have seen another value.
  sandbox.world.featureToggles.CHATBOT_CONTACT_US = false;
  await startAtHome();
  pushToContact();
  await button(/^Rave di Dudorud\. 0800.000.2001\./);
  // This query doesn't wait, so it is meaningful only after the phone button has appeared.
  expect(screen.queryByRole('button', { name: /Entrar no chat/ })).toBeNull();
});

test('guests need a valid CPF for the chat', async () => {
  await app.start();
  await app.shown('autenticacao:home');
  pushToChatbotCpf();
  const field = await screen.findByLabelText('CPF');
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  // Ten digits are an unfinished entry, for which no error may show yet.
  type('5299822472');
  expect(screen.queryByText('CPF Inválido')).toBeNull();
  // Eleven digits with a wrong last one: the weighted sum of the first ten is 347, and 3470 modulo
  // 11 leaves 5, not 0.
  type('52998224720');
  await screen.findByText('CPF Inválido');
  // Pressing with an invalid CPF must not leave the form.
  await press('Entrar no chat');
  expect(app.screen()).toBe('CPF Chat Bot');
  type('52998224725');
  await press('Entrar no chat');
  await press('Encontrar uma loja');
  await press(/^Encontre a loja/);
  await app.shown('Encontrar Loja');
  // The store keeps the bare digits, even after the chat has led on to the store finder.
  expect(app.state().chatbot.cpf).toBe('52998224725');
});
