/*
 * Runs the whole app against a simulated back-end and follows customers who book, move, cancel and
 * finish appointments at an express till. The tests work through visible texts and buttons, then
 * check the sandbox's appointments and the toasts shown. Many of them let a request fail or lose
 * its response, to prove that the app finds out what really happened before it books or changes
 * anything again. Each test starts at the same fixed time and place, which the expected hours and
 * distances depend on.
 */
import { fireEvent, screen } from '@testing-library/react';

import { jumpToFidelity, pushToExpressCashier, replaceToHome } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { jumpToMenu } from '@/core/navigation/rootNavigation';

import { placePhone } from '../../../../test/placePhone';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';

const CPF = '52998224725';
const NEAR_PAULISTA = { latitude: -23.562, longitude: -46.6555 };
const STATUS = 'GET /api/express-checkout/agenda/status';
const BOOK = 'POST /api/express-checkout/agenda';
const MOVE = 'PUT /api/express-checkout/agenda';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Each step may wait for several requests and a change of screen.
 */
const longTimeout = { timeout: 8000 };
const text = (shown: string | RegExp) => screen.findByText(shown, {}, longTimeout);
const button = (name: string | RegExp) => screen.findByRole('button', { name }, longTimeout);
const press = async (name: string | RegExp) => fireEvent.click(await button(name));
/**
 * Read afresh on each call, so that a test sees the appointments as they are at that moment.
 */
const appointments = () => sandbox.world.expressCashier.appointments;

beforeEach(() => {
  // Only Date is replaced. Real timers keep running, which the queries need to poll the screen
  // while they wait.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-11T14:07:20') });
  placePhone(NEAR_PAULISTA);
});
afterEach(() => void vi.useRealTimers());

async function open() {
  await app.signIn(CPF);
  await app.start();
  await app.shown('Início');
  pushToExpressCashier();
}

/**
 * The first button leads to the hours, the second, with the same name, books the selected one.
 */
async function book(hour: string) {
  await press('AGENDAR');
  await press(hour);
  await press('AGENDAR');
}

/** Adds an appointment that was made on another phone, or before a restart. */
const addAppointment = (fields: Partial<ReturnType<typeof appointments>[number]> = {}) =>
  void appointments().push({
    id: 9001,
    cpf: CPF,
    storeNum: 101,
    at: '2026-03-11T14:30',
    ticket: 'A042',
    status: 'ABERTO',
    cashier: null,
    ...fields,
  });

test('Ana books, moves it, goes earlier, is called to till 4 and rates', async () => {
  await open();
  await text('0.68Km');
  await press('ALTERAR');
  await press(/^Higienópolis, /);
  await press('AGENDAR');
  await press('14:30');
  fireEvent.click(screen.getByRole('link', { name: 'Alterar' }));
  await press(/^Pinheiros, /);
  // The hour was selected for the other store.
  await screen.findByRole('button', { name: '14:30', pressed: false }, longTimeout);
  // Changing the store has dropped the selection, so there is nothing to book until an hour is
  // pressed again.
  expect((await button('AGENDAR')).getAttribute('aria-disabled')).toBe('true');
  await press('14:30');
  await press('AGENDAR');
  await text('00:22:39');
  await text('14h30');

  await press('REAGENDAR');
  await press('SIM');
  // The ticket and the store stay the same.
  await press('15:00');
  // Only a new booking can choose a store; an appointment that is being moved keeps its own.
  expect(screen.queryByRole('link', { name: 'Alterar' })).toBeNull();
  await press('AGENDAR');
  await text('15h00');

  await press('Estou pronto, quero ir agora');
  await press('SIM');
  await text('Zoriz Izirore 4,');
  expect(app.toasts).toEqual(['express-cashier:alert-antecipate:success']);
  await text('14h07');
  await text('A042');

  await press('FUI ATENDIDO');
  await press('SIM');
  await press('AVALIAR');
  await text('Como foi o seu atendimento no caixa?');
  // The fourth option, at index 3, gives the rating of 4 that is expected below.
  fireEvent.click((await screen.findAllByRole('radio'))[3]!);
  // Takes the last button with this name, as an earlier one can still be on the page.
  fireEvent.click((await screen.findAllByRole('button', { name: 'AVALIAR' })).at(-1)!);
  await app.shown('Início');
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('service-rate:thanks-message'));
  // After one booking, one move and one earlier slot there is still a single appointment, at the
  // second store that was chosen.
  expect(appointments()).toEqual([
    expect.objectContaining({ storeNum: 102, at: '2026-03-11T14:07', status: 'FINALIZADO', rating: 4 }),
  ]);
  expect(app.state().expressCashier.schedule.scheduleId).toBeUndefined();
});

test('an hour is never booked twice, even if responses are lost', async () => {
  await open();
  // The hour is booked, but the response is lost.
  sandbox.fail(BOOK, { drop: true, times: 1 });
  // The booking gets no answer, so the app asks for the status, finds the open appointment and
  // shows it as booked.
  await book('14:30');
  await text('14h30');
  expect(appointments()).toHaveLength(1);

  const move = async (hour: string) => {
    await press('REAGENDAR');
    await press('SIM');
    await press(hour);
    await press('AGENDAR');
  };
  sandbox.fail(MOVE, { drop: true, times: 1 });
  await move('14:45');
  await text('14h45');

  // The back-end is down: no hour can be booked while the appointment is unknown.
  sandbox.fail(MOVE, { drop: true, times: 1 });
  // Now the check after the lost response fails too. The app can only offer a retry, which reloads
  // the appointment and finds it already at 15:00.
  sandbox.fail(STATUS, { status: 503, times: 1 });
  await move('15:00');
  await press('Tente novamente');
  await text('15h00');

  // The move is refused this time. The appointment found is still at 15:00 instead of 15:30, so
  // the app reports an error and lets the customer choose again.
  sandbox.fail(MOVE, { status: 500, times: 1 });
  await move('15:30');
  await vi.waitFor(() => expect(app.toasts).toEqual(['express-cashier:error:schedule']));
  await press('15:45');
  await press('AGENDAR');
  await text('15h45');
  expect(appointments()).toEqual([expect.objectContaining({ at: '2026-03-11T15:45', status: 'ABERTO' })]);

  // Without a connection the app still shows the appointment.
  replaceToHome();
  await app.shown('Início');
  // Without a limit on the number of failures, so the hour shown below must come from the app's
  // own state.
  sandbox.fail(STATUS, { drop: true });
  pushToExpressCashier();
  await text('15h45');
});

test('an hour that another customer has just booked disappears from the list', async () => {
  await open();
  await press('AGENDAR');
  await press('14:30');
  // Takes 14:30, the default hour of addAppointment, after the list was loaded but before the
  // customer books it.
  addAppointment({ cpf: 'somebody else' });
  await press('AGENDAR');
  await vi.waitFor(() => expect(app.toasts).toEqual(['express-cashier:error:schedule-already-taken']));
  // The failed booking loads the hours again, now without the one that was taken.
  await vi.waitFor(() => expect(screen.queryByRole('button', { name: '14:30' })).toBeNull());
  await press('14:45');
  await press('AGENDAR');
  await text('14h45');
  // The button was hidden after the failed booking.
  await button('Estou pronto, quero ir agora');
});

test('an appointment keeps its store, however far away, and waits until a till is free', async () => {
  addAppointment({ storeNum: 201 });
  sandbox.world.expressCashier.hasFreeTill = false;
  await open();
  await text('Copacabana');
  await press('REAGENDAR');
  await press('SIM');
  await press('14:15');
  await press('AGENDAR');
  await text('14h15');
  await text('Copacabana');
  // The appointment moved from 14:30 to 14:15 within store 201, although the phone is near other
  // stores.
  expect(appointments()).toEqual([expect.objectContaining({ storeNum: 201, at: '2026-03-11T14:15' })]);

  // The clock jumps to one second after the appointment, and intervals are now simulated as well,
  // so that the test can trigger the next till request itself.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: new Date('2026-03-11T14:15:01') });
  const tillRequests = () => sandbox.requests('its-time').length;
  await vi.waitFor(() => expect(tillRequests()).toBe(1));
  expect(app.screen()).toBe('Zoriz Izirore Espera Horario');
  // The till calls the customer while another screen is open.
  jumpToMenu();
  sandbox.world.expressCashier.hasFreeTill = true;
  // Ten seconds bring exactly one more request, which makes two in total; this one gets a till.
  await vi.advanceTimersByTimeAsync(10_000);
  await vi.waitFor(() => expect(app.toasts).toEqual(['express-cashier:your-turn']));
  expect(tillRequests()).toBe(2);
  jumpToFidelity();
  await app.shown('Zoriz Izirore Seu Turno');
});

test('a customer who has been served can book a new appointment', async () => {
  addAppointment({ status: 'AGUARDANDO_RESPOSTA' });
  await open();
  await text('Pronto!');
  goBack();
  // The earlier visit only waits for its rating and isn't open, so this makes a second appointment
  // instead of moving the first.
  await book('14:45');
  await text('14h45');
  expect(appointments().map(({ status }) => status)).toEqual(['AGUARDANDO_RESPOSTA', 'ABERTO']);
});

test('failed changes show a message and can be retried', async () => {
  addAppointment();
  // Without a question there is no survey after the service.
  sandbox.world.expressCashier.question = null;
  await open();
  const change = async (name: string) => {
    await press(name);
    await press('SIM');
  };
  sandbox.fail('POST /api/express-checkout/agenda/:id/checkin', { status: 500, times: 1 });
  await change('Estou pronto, quero ir agora');
  await vi.waitFor(() => expect(app.toasts).toEqual(['express-cashier:alert-antecipate:error']));
  await button('Estou pronto, quero ir agora');

  sandbox.fail('POST /api/express-checkout/agenda/:id/cancel', { status: 500, times: 1 });
  await change('CANCELAR');
  await vi.waitFor(() => expect(app.toasts.at(-1)).toBe('error:connection'));
  expect(appointments()[0]!.status).toBe('ABERTO');
  // The appointment is cancelled, but the response is lost.
  sandbox.fail('POST /api/express-checkout/agenda/:id/cancel', { drop: true, times: 1 });
  // The status request no longer finds an appointment in progress, so the app treats the
  // cancellation as successful and shows no message.
  await change('CANCELAR');
  await app.shown('Início');

  // Without a survey question the service ends at the home.
  addAppointment({ id: 9002, status: 'EM_ATENDIMENTO', cashier: 4 });
  pushToExpressCashier();
  sandbox.fail('PUT /api/express-checkout/agenda/:id/finish', { status: 500, times: 1 });
  await change('FUI ATENDIDO');
  // One message each for the failed check-in, the failed cancellation and this failure; the lost
  // response added none.
  await vi.waitFor(() => expect(app.toasts).toHaveLength(3));
  await change('FUI ATENDIDO');
  await app.shown('Início');
  expect(appointments().map(({ status }) => status)).toEqual(['CANCELADO', 'FINALIZADO']);
});

test('every failed request can be retried', async () => {
  const phone = placePhone(NEAR_PAULISTA, 'prompt');
  sandbox.fail(STATUS, { status: 503, times: 1 });
  sandbox.fail('GET /api/store/:brand/stores/nearest', { status: 503, times: 1 });
  sandbox.fail('GET /api/express-checkout/stores/:number/hours', { status: 503, times: 1 });
  // An answer without content counts as a failure too, which is why the hours need two retries
  // below.
  sandbox.fail('GET /api/express-checkout/stores/:number/hours', { status: 204, times: 1 });
  await open();
  await press('Tente novamente');
  await text(/^É necessário autorizar/);
  phone.answer('granted');
  await press('Tente novamente');
  await press('AGENDAR');
  await press('Tente novamente');
  await press('Tente novamente');
  await button('14:30');
});
