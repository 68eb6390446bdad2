/*
 * Runs the whole app against a simulated server and walks through shop and go from the scanned
 * code to the confirmation. Before each test the same customer is signed in and the home screen is
 * awaited. The helpers then lead step by step to the phone or ticket screen, and the tests check
 * both what is shown and what the server has stored. Requests are made to fail through the
 * sandbox, a set number of times, to test the retries.
 */
import { fireEvent, screen } from '@testing-library/react';

import { pushToShopAndGoPurchaseHistory } from '@/core/navigation/fidelityStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { saveAddress } from '@/features/checkout/address/saved/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { qrReaderStart } from '../qrReader/actions';

const ANA = '52998224725';
const CREATE = 'POST /api/ecommerce/:brand/shopgo/ticket/create';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * In milliseconds. The default of Testing Library is one second, which a step with several
 * requests and a change of screen can exceed.
 */
const longTimeout = { timeout: 8000 };
const text = (shown: string | RegExp) => screen.findByText(shown, {}, longTimeout);
/**
 * Waits for the button to appear, but not for the effect of the click, so a test has to await the
 * next text or screen itself.
 */
const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }, longTimeout));
const choose = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('radio', { name }, longTimeout));
/**
 * Dispatches the content of a store's QR code directly, so no camera is involved.
 */
const scanCode = () => app.dispatch(qrReaderStart(JSON.stringify({ shopgo: true, storeId: 101 })));
/**
 * A function, so that each call reads the server's current list.
 */
const tickets = () => sandbox.world.tickets.all;

beforeEach(async () => {
  await app.signIn(ANA);
  await app.start();
  await app.shown('Início');
});

/**
 * Starts on the address selection. The checked radio is awaited first because the next step needs
 * a selected address.
 */
async function toPhone() {
  await screen.findByRole('radio', { checked: true }, longTimeout);
  await press('CONTINUAR');
  await text('(11) 98142-7735');
}

async function toTicket() {
  scanCode();
  await press('Continuar');
  await toPhone();
  await press('CONTINUAR');
}

// Covers three cases in turn: a create request that fails, one whose answer is lost, and a return
// to the ticket with the same or another address.
test('each visit has one ticket per address', async () => {
  sandbox.fail(CREATE, { status: 503, times: 1 });
  // The ticket is created, but its response is lost.
  sandbox.fail(CREATE, { drop: true, times: 1 });
  // The first attempt ends with the 503, so the server still has no ticket. The first retry
  // creates one but gets no answer.
  await toTicket();
  await press('Tente novamente');
  // The ticket has to exist before the next retry, or that press wouldn't test whether the lost
  // ticket is found again.
  await vi.waitFor(() => expect(tickets()).toHaveLength(1));
  await press('Tente novamente');
  await text('Avenida Paulista, 1578 Apto 82 - Bela Vista');
  goBack();
  await press('CONTINUAR');
  await text('Avenida Paulista, 1578 Apto 82 - Bela Vista');
  expect(tickets()).toHaveLength(1);

  // A different address does need a second ticket, so the count goes from 1 to 2.
  goBack();
  await app.shown('Confirmação do Telefone');
  goBack();
  await choose(/^Rua dos Pinheiros/);
  await toPhone();
  await press('CONTINUAR');
  await text('Rua dos Pinheiros, 870 Conjunto 41 - Pinheiros');
  expect(tickets()).toHaveLength(2);
});

// The address keeps its id while its number changes from 1578 to 1587, so a ticket reused on the
// strength of the id alone would show the old number.
test('a corrected address gets a new ticket', async () => {
  await toTicket();
  await text('Avenida Paulista, 1578 Apto 82 - Bela Vista');
  goBack();
  // Each step back is awaited, so that the next one starts from the right screen.
  await app.shown('Confirmação do Telefone');
  goBack();
  await app.shown('Seleção do Endereço');
  fireEvent.click(screen.getByRole('link', { name: /^EDITAR ENDEREÇO Avenida Paulista/ }));
  await app.shown('Form de Endereco');
  const address = app.state().userAddresses.selected!;
  // Saves without filling in the form. The callbacks do nothing, as the test watches the screens
  // instead.
  app.dispatch(saveAddress({ data: { ...address, number: '1587' }, resolve() {}, reject() {} }));
  await app.shown('Seleção do Endereço');
  await screen.findByRole('radio', { name: /^Avenida Paulista, 1587/ }, longTimeout);
  await toPhone();
  await press('CONTINUAR');
  await text('Avenida Paulista, 1587 Apto 82 - Bela Vista');
});

test('the confirmation appears once an employee has taken the cart', async () => {
  const release = vi.fn();
  const wakeLock = { request: vi.fn(async () => ({ release })) };
  // The stub inherits from the real navigator, so its other properties can still be found, and
  // adds a wake lock whose calls can be counted.
  vi.stubGlobal('navigator', Object.create(navigator, { wakeLock: { value: wakeLock } }));
  await toTicket();
  await text('Avenida Paulista, 1578 Apto 82 - Bela Vista');
  // The screen stays on as long as the code is shown.
  expect([wakeLock.request.mock.calls.length, release.mock.calls.length]).toEqual([1, 0]);
  // The same button is pressed three times with different outcomes: a dialog while the ticket is
  // unconfirmed, a toast when the connection drops, and the confirmation screen once the status
  // has changed.
  await press('Entreguei o carrinho');
  await text('Pedido não confirmado');
  await press('ENTENDI');
  sandbox.fail('GET /api/ecommerce/:brand/shopgo/ticket/:id', { drop: true, times: 1 });
  await press('Entreguei o carrinho');
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  sandbox.world.tickets.confirm(undefined, 'INPROGRESS');
  await press('Entreguei o carrinho');
  await text('Tudo pronto!');
  await vi.waitFor(() => expect(release).toHaveBeenCalled());
  // Built like orderNumber does it: the first six characters of the id in capitals.
  const number = tickets()[0]!.id.slice(0, 6).toUpperCase();
  await text(number);
  await press('VOLTAR PARA INÍCIO');
  await app.shown('Início');

  // The tutorial isn't shown again after the first ticket.
  scanCode();
  await app.shown('Seleção do Endereço');
  jumpToFidelity();
  pushToShopAndGoPurchaseHistory();
  await press(new RegExp(`^Número do pedido: ${number}`));
  await text('Avenida Paulista, 1578, Apto 82,');
});

test("a new address is selected if the store delivers there, and doesn't change the cart", async () => {
  const { accounts } = sandbox.world;
  // Emptied before the scan, so that the customer reaches the selection without an address.
  accounts.byCpf(ANA)!.account.addresses = [];
  scanCode();
  await press('Continuar');
  const save = async (name: string, zipCode: string, street: string) => {
    fireEvent.click(await screen.findByText('CADASTRAR NOVO ENDEREÇO', {}, longTimeout));
    await app.shown('Form de Endereco');
    const rest = { number: '10', neighborhood: 'Centro', city: 'São Paulo', state: 'SP', addressee: 'Ana' };
    const data = { name, zipCode, street, ...rest };
    app.dispatch(saveAddress({ data, resolve() {}, reject() {} }));
    await app.shown('Seleção do Endereço');
  };
  await save('Casa', '01310-100', 'Avenida Paulista');
  await choose(/^Avenida Paulista/);
  // The store doesn't deliver there, so the selection stays.
  await save('Sítio', '70040-010', 'Estrada Velha');
  await text('Entrega indisponível');
  expect(app.state().userAddresses.selected?.street).toBe('Avenida Paulista');
  await save('Trabalho', '05422-030', 'Rua dos Pinheiros');
  await vi.waitFor(() => expect(app.state().userAddresses.selected?.street).toBe('Rua dos Pinheiros'));
  // The selection has to change without this action, since the address here is for the ticket and
  // not for the cart.
  expect(app.actions.map(({ type }) => type)).not.toContain('ADDRESSES.CONFIRM');
});

test('a new phone is confirmed by SMS and saved with the rest of the account', async () => {
  // A deep copy taken before the change, because the server's record may be modified in place and
  // would then be compared with itself.
  const { account, ...before } = structuredClone(sandbox.world.accounts.byCpf(ANA)!);
  scanCode();
  await press('Continuar');
  await toPhone();
  fireEvent.click(await screen.findByText('Editar', {}, longTimeout));
  fireEvent.change(await screen.findByLabelText('Celular', {}, longTimeout), { target: { value: '11987651234' } });
  await press('Adicionar');
  await vi.waitFor(() => expect(sandbox.messages()).toHaveLength(1));
  const { to, code } = sandbox.messages()[0]!;
  expect(to).toBe('11987651234');
  // Several text fields may be rendered at once; the one for the code is the last.
  const field = (await screen.findAllByRole('textbox', {}, longTimeout)).at(-1)!;
  fireEvent.change(field, { target: { value: code } });
  await text('(11) 98765-1234');
  expect(app.screen()).toBe('Confirmação do Telefone');
  const after = sandbox.world.accounts.byCpf(ANA)!;
  // Saving sends the whole account, so data that the phone screen doesn't show must come through
  // unchanged.
  expect(after).toMatchObject({ firstName: before.firstName, birthDate: before.birthDate, email: before.email });
  expect(after.account.addresses).toEqual(account.addresses);
});

// Two failures in turn: the store can't be loaded, which leaves the customer on the home screen,
// and then the delivery options, which offers a retry on the address selection.
test('failed requests show a message and can be retried', async () => {
  sandbox.fail('GET /api/ecommerce/:brand/v2/stores/:department/:id', { status: 500, times: 1 });
  scanCode();
  await vi.waitFor(() => expect(app.state().qrReader.errorObj).toMatchObject({ text: 'shop-and-go:access:error' }));
  expect(app.screen()).toBe('Início');
  // The delivery options of one address can't be loaded.
  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/:cep', { status: 500, times: 1 });
  scanCode();
  await press('Continuar');
  await press('Tente novamente');
  await choose(/^Avenida Paulista/);
});
