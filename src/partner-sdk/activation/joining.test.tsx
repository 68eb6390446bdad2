/*
 * Plays the activation with its real pages against a sandbox back-end, from the greeting to the
 * created account. Every test assigns the shared `visit`, mostly through visitAs, and the helpers
 * and the cleanup read it, so opening a visit has to come first. Steps find controls by their
 * accessible names, and results are read from the current route, the sandbox's records and its
 * request log. Failures are set up with sandbox.fail before the step whose request they should
 * hit.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect } from 'react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useParams } from '../providers/ParamsProvider';
import { clearMember } from '../services/member';
import { navigate, resetTo } from '../services/navigation';
import { ErrorStatusPage } from '../status/ErrorStatusPage';
import { GenericErrorPage } from '../status/GenericErrorPage';
import { CodeVerificationPage } from './CodeVerificationPage';
import { GreetingPage } from './GreetingPage';
import { MfaPage } from './MfaPage';
import { OptinsPage } from './OptinsPage';
import { RegisterFormPage } from './RegisterFormPage';
import { RegulationHtmlPage } from './RegulationHtmlPage';
import { RegulationPage } from './RegulationPage';
import { ResendCodePage } from './ResendCodePage';
import { SuccessCreateMemberPage } from './SuccessCreateMemberPage';

const [ANA, CARLA, HEITOR] = ['52998224725', '39053344705', '41865207390'];
const API = '/api/orby/app/v3/orby';
const CREATE = `POST ${API}/members`;

const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

/**
 * Reads the record anew on each call. It is undefined until the account exists, which shows that a
 * wrong code creates nothing.
 */
const carla = () => sandbox.world.orby.members.get(CARLA);
/**
 * findByRole retries until the button appears, so a step can follow a navigation without a wait of
 * its own. It rejects if several buttons match.
 */
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => void fireEvent.click(await button(name));
const tick = async (name: RegExp) => void fireEvent.click(await screen.findByRole('checkbox', { name }));
const type = async (label: RegExp, value: string) =>
  void fireEvent.change(await screen.findByLabelText(label), { target: { value } });
/**
 * Polls, because a route may change only after a request has been answered.
 */
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
/**
 * Keeps just the entries that end in /members, so that longer paths such as
 * members/serasavalidation don't count as creations.
 */
const created = () => sandbox.requests(CREATE).filter((request) => request.endsWith('/members'));

/**
 * Besides the activation's pages, the visit gets the two error pages, as the failure tests press
 * buttons on them.
 */
const visitAs = async (member: string) => {
  visit = await visitPartner(sandbox, member, {
    Greeting: GreetingPage,
    CodeVerification: CodeVerificationPage,
    RegisterForm: RegisterFormPage,
    Optins: OptinsPage,
    Regulation: RegulationPage,
    RegulationHtml: RegulationHtmlPage,
    SuccessCreateMember: SuccessCreateMemberPage,
    Mfa: MfaPage,
    ResendCode: ResendCodePage,
    ErrorStatus: ErrorStatusPage,
    GenericError: GenericErrorPage,
  });
};

// Runs after the tests outside the describe block too, so a test that opens its own visit must
// also store it in `visit`.
afterEach(async () => {
  visit.leave();
  await clearMember();
});

/**
 * Submits the registration form. The postal code is typed each time because the known data doesn't
 * include one; `changes` then overwrites other fields in order, for example only the phone number
 * with [[/^Celular/, '(11) 98765-4321']].
 */
async function confirmData(changes: readonly (readonly [RegExp, string])[] = []) {
  await type(/^CEP/, '01310-100');
  for (const [label, text] of changes) await type(label, text);
  await press('Confirmar e continuar');
}
/**
 * Gives both consents before pressing, since the button is aria-disabled without them. Each
 * pattern must match exactly one checkbox, or the query rejects.
 */
async function acceptAndCreate() {
  await tick(/Regulamento/);
  await tick(/programas de fidelidade/);
  await press('Criar minha conta Orby');
}

describe('Carla, who is no member yet', () => {
  beforeEach(async () => {
    await visitAs(CARLA);
    // act applies the state updates caused by the navigation before the test goes on.
    act(() => resetTo('Greeting'));
  });

  test('joins with an invitation, and keeps her data while she reads a regulation', async () => {
    // The invitation step comes next, so the configuration that enables invitations has to be
    // there first.
    await vi.waitFor(() => expect(visit.now.config.MGMEnabledEmb).toBe(true));
    await press('Ativar minha conta Orby');
    await type(/Código de indicação/, 'BRUNO10');
    await press('Continuar com a ativação');
    await screen.findByText('Código inválido');
    await type(/Código de indicação/, 'ANA10');
    // Drops a single lookup: the next press reports that the code couldn't be verified, and the
    // press after it succeeds with the same code.
    sandbox.fail(`GET ${API}/members/mgm/:code`, { drop: true, times: 1 });
    await press('Continuar com a ativação');
    await screen.findByText(/Não foi possível verificar/);
    await press('Continuar com a ativação');
    await screen.findByText('Código válido');
    await shown('RegisterForm');

    await confirmData();
    await shown('Optins');
    expect((await button('Criar minha conta Orby')).getAttribute('aria-disabled')).toBe('true');
    await tick(/Regulamento/);
    await tick(/programas de fidelidade/);
    await press('Regulamentos dos parceiros');
    fireEvent.click(await screen.findByRole('link', { name: 'Saludra & você' }));
    const consent = await screen.findByRole('switch', { name: 'Li e aceito o regulamento Saludra & você' });
    // Ticking the box for the programmes has already switched this consent on, so one click
    // withdraws it.
    fireEvent.click(consent);
    await vi.waitFor(() => expect(consent.getAttribute('aria-checked')).toBe('false'));
    await press('Fechar');
    await shown('Optins');

    const create = await button('Criar minha conta Orby');
    // Two clicks in direct succession must still lead to one creation, which the request log
    // confirms below.
    fireEvent.click(create);
    fireEvent.click(create);
    await screen.findByText('Sua conta foi criada!');
    // The typed 01310-100 is sent without its hyphen. RU keeps the time of consent, while the
    // withdrawn SL was sent as an empty text and is recorded as null.
    expect(carla()).toMatchObject({ PostalCode: '01310100', OptIn_RU_c: expect.any(String), OptIn_SL_c: null });
    expect(created()).toHaveLength(1);
    await press('Continuar sem baixar o app');
    await shown('Home');
  });

  test('joins no partner’s programme by accepting a single regulation', async () => {
    // No box is ticked on the way, so the regulation opens without any consent given.
    act(() => navigate('RegisterForm'));
    await confirmData();
    await press('Regulamentos dos parceiros');
    fireEvent.click(await screen.findByRole('link', { name: 'Ruvix' }));
    fireEvent.click(await screen.findByRole('switch', { name: 'Li e aceito o regulamento Ruvix' }));
    await press('Fechar');
    await shown('Optins');
    // This box stands for the programmes together, so accepting one of them must leave it
    // unticked.
    const box = await screen.findByRole('checkbox', { name: /programas de fidelidade/ });
    expect(box.getAttribute('aria-checked')).toBe('false');
  });

  test('needs the right code for a new phone number', async () => {
    act(() => navigate('RegisterForm'));
    // Replaces the prefilled number, which makes the creation ask for a code instead of finishing
    // at once.
    await confirmData([[/^Celular/, '(11) 98765-4321']]);
    await acceptAndCreate();
    await shown('Mfa');
    const enter = async (code: string) => {
      await type(/Código de 6 dígitos/, code);
      await press('Validar e continuar');
    };
    const { to, code } = sandbox.messages().at(-1)!;
    // buildMemberBody keeps the digits of (11) 98765-4321 and puts 55 in front.
    expect(to).toBe('5511987654321');
    // Picks a code that surely differs from the one sent, even if that one is 000000.
    await enter(code === '000000' ? '000001' : '000000');
    await screen.findByText('Código inválido, tente novamente.');
    expect(carla()).toBeUndefined();
    await enter(code!);
    await shown('SuccessCreateMember');
    expect(carla()?.Phone_c).toBe('5511987654321');
  });

  test('learns which data is missing if the back-end knows only a part', async () => {
    // The nulls become empty texts in fetchKnownData, so the form has to complain about them. The
    // phone arrives as a number and must be turned into text before it can be formatted.
    const body = { FirstName: null, LastName: 'Dias', DateOfBirth: null, Phone: 11987654321 };
    sandbox.fail(`GET ${API}/autocomplete/:cpf`, { status: 200, body });
    act(() => navigate('RegisterForm'));
    await confirmData();
    await screen.findByText('Insira, ao menos, dois caracteres');
    screen.getByText('Data de nascimento inválida');
    expect(screen.getByLabelText(/^Celular/)).toHaveProperty('value', '(11) 98765-4321');
    // queryByText returns null for a missing text, whereas getByText would throw.
    expect(screen.queryByText('Número de celular inválido')).toBeNull();
  });

  test('sees the errors from the checks, until their limit is reached', async () => {
    act(() => navigate('RegisterForm'));
    await confirmData([[/^Nome/, 'Karla']]);
    // The bureau compares the full name, so rejecting the first name puts the message below both
    // name fields.
    expect(await screen.findAllByText(/conforme constam no seu documento/)).toHaveLength(2);
    await type(/^Nome/, 'Carla');
    await confirmData([[/^E-mail/, 'ana.moreira@example.com']]);
    await screen.findByText(/O e-mail informado já está cadastrado/);
    // Fails one check only. The retry leads back to the form, where the customer has to submit
    // again.
    sandbox.fail(`POST ${API}/members/serasavalidation`, { status: 500, times: 1 });
    await press('Confirmar e continuar');
    await press('Tentar novamente');
    await shown('RegisterForm');
    await press('Confirmar e continuar');
    await screen.findByText(/Não conseguimos concluir seu cadastro/);
    // The form was submitted four times, yet the bureau was asked three times.
    expect(sandbox.requests('serasavalidation')).toHaveLength(3);
  });

  test('is looked up after a lost response, and never created twice', async () => {
    act(() => navigate('RegisterForm'));
    await confirmData();
    // The account is created, but its response gets lost. sendMemberCreation then reports the
    // outcome as unknown, and the page offers a lookup instead of a second creation.
    sandbox.fail(CREATE, { drop: true, times: 1 });
    await acceptAndCreate();
    await screen.findByText('Não sabemos se a sua conta foi criada');
    await press('Consultar cadastro');
    await shown('Home');
    // Reaching Home through the lookup must not have sent another creation.
    expect(created()).toHaveLength(1);
  });

  test('joins from the page of the regulation without the partners’ programmes', async () => {
    act(() => navigate('RegisterForm'));
    await confirmData();
    await shown('Optins');
    act(() => navigate('Regulation'));
    await tick(/Aviso de Privacidade/);
    await press('Concluir e criar minha conta Orby');
    await shown('SuccessCreateMember');
    // This page doesn't ask for the partners' programmes, so no time of consent may appear for
    // them.
    expect(carla()).toMatchObject({ OptIn_RU_c: null, OptIn_KE_c: null });
  });

  test('can’t go back while the account is being created', async () => {
    act(() => navigate('RegisterForm'));
    await confirmData([[/^Celular/, '(11) 98765-4321']]);
    // Holding the responses for 300 ms leaves time to press the back button while a creation is
    // running. Without `times`, this also covers the second creation, sent with the code.
    sandbox.fail(CREATE, { holdMs: 300 });
    await acceptAndCreate();
    await press('Voltar');
    expect(visit.route()?.name).toBe('Optins');
    await shown('Mfa');
    await type(/Código de 6 dígitos/, sandbox.messages().at(-1)!.code!);
    await press('Validar e continuar');
    await press('Voltar');
    expect(visit.route()?.name).toBe('Mfa');
    await shown('SuccessCreateMember');
    // The first request led to the question for a code, the second one carried it; pressing back
    // added none.
    expect(created()).toHaveLength(2);
  });

  test.each([202, 409, 502])('treats the outcome of a response %i as unknown', async (status) => {
    act(() => navigate('RegisterForm'));
    await confirmData();
    // 202 isn't among the statuses that sendMemberCreation takes for success, and 409 and 502 must
    // count as unclear rather than as refusals.
    sandbox.fail(CREATE, { status, body: {}, times: 1 });
    await acceptAndCreate();
    await screen.findByText('Não sabemos se a sua conta foi criada');
  });

  test('can retry after a refusal', async () => {
    act(() => navigate('RegisterForm'));
    await confirmData();
    // Unlike the statuses above, 422 is a clear refusal, so the page offers a retry instead of a
    // lookup.
    sandbox.fail(CREATE, { status: 422, times: 1 });
    await acceptAndCreate();
    await press('Tentar novamente');
    await shown('Optins');
    // Pressed without ticking the boxes again, so the consents must have survived the error page.
    await press('Criar minha conta Orby');
    await shown('SuccessCreateMember');
  });
});

test('offers a way back if the host sends no member number', async () => {
  const leave = vi.fn();
  // Takes the place of Home to empty the member number and register the way out. It does so in an
  // effect, because a component must not update a provider's state while rendering.
  function Stranger() {
    const { setMember, setOnGoBack } = useParams();
    useEffect(() => {
      setMember('');
      setOnGoBack(leave);
    }, [setMember, setOnGoBack]);
    return null;
  }
  // Doesn't use visitAs, which has no way to pass another Home, but still assigns `visit` for the
  // cleanup.
  visit = await visitPartner(sandbox, ANA, { Home: Stranger, Greeting: GreetingPage });
  act(() => resetTo('Greeting'));
  await press('Voltar');
  expect(leave).toHaveBeenCalledOnce();
});

test('sends codes to the entered phone number, not to the previous one', async () => {
  await visitAs(HEITOR);
  act(() => resetTo('Greeting'));
  await button('Ativar minha conta Orby');
  act(() => navigate('RegisterForm'));
  await confirmData([[/^Celular/, '(11) 98765-4321']]);
  await shown('Optins');
  // The empty resendCode is enough, as the test reads the offered destination and sends nothing.
  act(() => navigate('ResendCode', { resendCode() {}, origin: 'regulation' }));
  // The mask leaves the last four digits visible, and 4321 belongs to the entered number.
  await screen.findByRole('radio', { name: 'SMS para: (**) * ****-4321' });
});

test('withdraws the consent below a partner’s regulation, and restores it if saving fails', async () => {
  await visitAs(ANA);
  // Loads the record first, because the switch further down shows the consent stored in it.
  await act(() => visit.now.getUser());
  const regulation = `GET ${API}/content/:page`;
  sandbox.fail(regulation, { status: 500, times: 1 });
  act(() => navigate('RegulationHtml', { name: 'RU', titlePage: 'Ruvix' }));
  await press('Tentar novamente');
  await vi.waitFor(() => expect(document.querySelector('iframe')?.srcdoc).toContain('<h2>Ruvix</h2>'));

  // The first response arrives after the second one.
  sandbox.fail(regulation, { delayMs: 300, times: 1 });
  // The delay hits this request, the first one sent, so KE's text arrives when RU is already open
  // and must not replace it.
  act(() => navigate('RegulationHtml', { name: 'KE', titlePage: 'Clube Kelmar' }));
  act(() => navigate('RegulationHtml', { name: 'RU', titlePage: 'Ruvix' }));
  await sandbox.answered();
  await vi.waitFor(() => expect(document.querySelector('iframe')?.srcdoc).toContain('<h2>Ruvix</h2>'));

  const consent = await screen.findByRole('switch', { name: 'Li e aceito o regulamento Ruvix' });
  const isOn = () => consent.getAttribute('aria-checked');
  // Saving fails once, so the switch has to return to on after the click.
  sandbox.fail(`POST ${API}/members/:cpf/:party`, { status: 500, times: 1 });
  fireEvent.click(consent);
  await screen.findByText(/Não foi possível salvar a sua escolha/);
  expect(isOn()).toBe('true');
  // The second click has to wait until the switch accepts input again.
  await vi.waitFor(() => expect(consent.getAttribute('aria-disabled')).not.toBe('true'));
  // Lets the effects run that enable the switch again.
  await act(async () => {});
  // The change is saved, but loading the record afterwards fails.
  sandbox.fail(`GET ${API}/members/:cpf`, { status: 500, times: 1 });
  fireEvent.click(consent);
  // The record proves that the withdrawal was saved. The switch must then stay off without an
  // error, although reloading the record failed.
  await vi.waitFor(() => expect(sandbox.world.orby.members.get(ANA)!.OptIn_RU_c).toBeNull());
  await vi.waitFor(() => expect(isOn()).toBe('false'));
  expect(screen.queryByText(/Não foi possível salvar/)).toBeNull();
});
