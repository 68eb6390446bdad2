import { createHmac } from 'node:crypto';

import settings from '#settings';

import { useSandbox } from '../test/sandbox';

const sandbox = useSandbox();
const ecommerce = `${settings.URL_ECOMMERCE}/${settings.BRAND}`;
const [ana, bruno, carla, davi, elisa, fabio] = [
  '52998224725',
  '11144477735',
  '39053344705',
  '93541134780',
  '71428793860',
  '15350946056',
] as const;
const [good, weak] = ['Senha@123', 'fraca123'];

async function ask(path: string, body?: unknown, { token = '', method = body ? 'POST' : 'GET' } = {}) {
  const headers = { 'content-type': 'application/json', authorization: token && `Bearer ${token}` };
  const response = await fetch(`${ecommerce}/${path}`, { method, headers, body: JSON.stringify(body) });
  return { status: response.status, body: (await response.json()) as any };
}

function signIn(username: string, password: string, key: string = settings.AUTH_KEY, claimed = username) {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  const claims = { username: claimed, password, date: '31-01-2026 12:00:00', deviceId: 'test' };
  const signed = `${part({ alg: 'HS256', typ: 'JWT' })}.${part(claims)}`;
  const login = `${signed}.${createHmac('sha256', key).update(signed).digest('base64url')}`;
  return ask('v2/user/login/app', { username, password, login });
}
const tokenOf = async (cpf: string, password = good) =>
  (await signIn(cpf, password)).body.content.access_token as string;

test.each([
  ['Ana', ana, { loyalty: '1', hasApp: true }, good, 200],
  ['Bruno, whose password is older than the rules', bruno, { loyalty: '1', hasApp: true }, weak, 200],
  ['Carla, who has no app account', carla, { loyalty: '1', hasApp: false }, good, 401],
  ['Davi, who is blocked', davi, { loyalty: '2', hasApp: true }, good, 403],
  ['Elisa, who must confirm her registration', elisa, { loyalty: '1', hasApp: true, reason: 'ZC7' }, good, 200],
  ['someone new', '12345678909', { loyalty: undefined, hasApp: false }, good, 401],
])(
  '%s',
  async (
    _who,
    cpf,
    { loyalty, hasApp, reason }: { loyalty?: string; hasApp: boolean; reason?: string },
    password,
    status,
  ) => {
    const { content } = (await ask(`client/${cpf}/app/validate`)).body;
    expect(content.crmInfo?.statusorigem).toBe(loyalty);
    expect(content.crmInfo?.motivoStatus || undefined).toBe(reason);
    expect(content.userInfo.hasUserOnBase).toBe(hasApp);
    expect((await signIn(cpf, password)).status).toBe(status);
  },
);

test('a password login is refused with the reason that the app tells apart', async () => {
  const reason = async (answer: ReturnType<typeof signIn>) => (await answer).body.details.error_description;
  expect(await reason(signIn(ana, 'Outra@123'))).toBe('Bad password');
  expect(await reason(signIn('12345678909', good))).toBe('Bad credentials');
  expect(await reason(signIn(ana, good, 'another key'))).toBe('Bad credentials');
  expect(await reason(signIn(ana, good, settings.AUTH_KEY, bruno))).toBe('Bad credentials');
  expect(await ask('client/52998224724/app/validate')).toMatchObject({ body: { message: 'invalid.cpfcnpj' } });
});

test('a token expires, is renewed once, and ends with the sign-out', async () => {
  sandbox.world.accounts.tokenLifeSeconds = 0.5;
  const first = (await signIn(ana, good)).body.content;
  expect(first).toMatchObject({ token_type: 'bearer', expires_in: 0.5 });
  expect((await ask('client', undefined, { token: first.access_token })).body.content).toMatchObject({ cpf: ana });
  await vi.waitFor(async () =>
    expect((await ask('client', undefined, { token: first.access_token })).status).toBe(401),
  );

  sandbox.world.accounts.tokenLifeSeconds = 3600;
  const renewal = `user/refreshToken?refresh_token=${first.refresh_token}`;
  const second = (await ask(renewal, {})).body.content;
  expect((await ask(renewal, {})).status).toBe(401);
  const token = second.access_token;
  expect((await ask('user/logout', {}, { token })).status).toBe(200);
  expect((await ask('client', undefined, { token })).status).toBe(401);
  expect((await ask(`user/refreshToken?refresh_token=${second.refresh_token}`, {})).status).toBe(401);
});

test('no answer holds what the back-end keeps to itself', async () => {
  const token = await tokenOf(ana);
  const customer = (await ask('client', undefined, { token })).body.content;
  const edited = (await ask('v3/customer/save', { nick: 'Aninha' }, { token, method: 'PUT' })).body.content;
  for (const answer of [customer, edited]) expect(JSON.stringify(answer)).not.toMatch(/Senha@123|account/);
  expect(edited.nick).toBe('Aninha');
});

test('a social account signs in who is linked, and can be linked by who is not', async () => {
  // Follows the consent page's links, as a browser would.
  const consent = async (account: RegExp) => {
    const query = new URLSearchParams({ redirect_uri: 'ruvena://oauth', state: 'x&y' });
    const html = await (await fetch(`${sandbox.url}/web/oauth/google?${query}`)).text();
    const links = [...html.matchAll(/href="([^"]+)"/g)].map(([, link]) => link!.replaceAll('&#38;', '&'));
    const chosen = await fetch(sandbox.url + links.find((link) => account.test(link)), { redirect: 'manual' });
    const back = new URL(chosen.headers.get('location')!);
    expect([back.protocol, back.searchParams.get('state')]).toEqual(['ruvena:', 'x&y']);
    const answer = await fetch(`${settings.URL_VENDORS}/identity/sign-in`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ credential: back.searchParams.get('code') }),
    });
    return ((await answer.json()) as { idToken: string }).idToken;
  };
  expect((await ask('user/social/login', { token: await consent(/ana/) })).status).toBe(200);

  const firebaseToken = await consent(/marcos/);
  const refused = await ask('user/social/login', { token: firebaseToken });
  expect([refused.status, refused.body.details.error_description]).toEqual([401, 'Bad credentials']);
  const token = await tokenOf(fabio);
  const linked = await ask('v3/customer/save', { firebaseToken }, { token, method: 'PUT' });
  expect(linked.body.content.firebaseProvider).toBe('google.com');
  expect((await ask('user/social/login', { token: firebaseToken })).status).toBe(200);
  await ask('v3/customer/social', undefined, { token, method: 'DELETE' });
  expect((await ask('user/social/login', { token: firebaseToken })).status).toBe(401);

  const script = await fetch(`${sandbox.url}/web/oauth/google?redirect_uri=javascript:alert(1)`);
  expect(script.status).toBe(400);
});

test('someone new registers, Carla completes what is known of her', async () => {
  const data = {
    cpfcnpj: '12345678909',
    firstName: 'Gabriel',
    lastName: 'Souza',
    email: 'gabriel@example.com',
    password: good,
    confirmationPassword: good,
    birthDate: '1999-05-20T03:00:00Z',
    phoneList: [{ id: 0, prefix: '11', phoneNumber: '912345678', type: 'cell' }],
    acceptPrivacyPolicy: true,
  };
  const refused = await ask('v3/customer/save', { ...data, email: 'ana.moreira@example.com', invitedCode: 'NADA' });
  expect(refused).toMatchObject({
    status: 422,
    body: {
      errors: { customer: { email: [{ code: 'email.unique' }], invitedCode: [{ code: 'invitedCode.invalid' }] } },
    },
  });
  const saved = (await ask('v3/customer/save', data)).body.content;
  const token = await tokenOf(data.cpfcnpj);
  expect((await ask('client', undefined, { token })).body.content).toMatchObject({
    id: saved.id,
    firstName: 'Gabriel',
  });
  expect((await ask('v3/customer/save', data)).status).toBe(422);

  const personal = { cpf: carla, firstName: 'Carla', birthDate: '1992-07-05' };
  expect((await ask('v2/customer/validate/info/personal', personal)).status).toBe(200);
  const other = await ask('v2/customer/validate/info/personal', { ...personal, birthDate: '1992-07-06' });
  expect(Object.keys(other.body.errors)).toEqual(['birthdate']);
  await ask('v3/customer/save', { ...data, cpfcnpj: carla, firstName: 'Carla', email: 'carla.prado@example.com' });
  expect((await signIn(carla, good)).status).toBe(200);
});

test('Elisa confirms her registration by sending it again, whole', async () => {
  const token = await tokenOf(elisa);
  const save = (body: object) => ask('v3/customer/save', body, { token, method: 'PUT' });
  expect((await save({ acceptPrivacyPolicy: true })).body.error).toBe('Error validating customer data');
  const address = { cep: '01310100', street: 'Avenida Paulista', number: '10', city: 'São Paulo', state: 'SP' };
  const saved = await save({ firstName: 'Elisa', lastName: 'Alves', acceptPrivacyPolicy: true, address });
  expect(saved.body.content).toMatchObject({ motivoStatus: '', incomplete: false });
  const addresses = (await ask('client/addresses', undefined, { token })).body.content;
  expect(addresses).toMatchObject([{ cep: '01310100', locationNumber: '10', active: true, initialAddress: true }]);
});

test("the favourite store and the choices for the till are kept, and are one customer's own", async () => {
  const { accounts } = sandbox.world;
  const [{ access_token: token }, other] = [
    accounts.signIn(accounts.byCpf(ana)!),
    accounts.signIn(accounts.byCpf(bruno)!),
  ];
  const client = `../../client/${settings.BRAND}/clients`;
  expect((await ask(`${client}/favorite-store`, { storeNum: 201 }, { token, method: 'PUT' })).status).toBe(200);
  const info = await ask(`${client}/customer-info?lat=&lng=&ecommSearch=true`, undefined, { token });
  expect(info.body.favoriteStore).toMatchObject({ number: 201, city: 'Rio de Janeiro' });

  const till = '../../mob/checkout-ruvix/';
  const choices = { documento: ana, recargaCelular: 1, doacaoTroco: 99 };
  expect((await ask(till, choices, { token })).body.codigoResposta).toBe(1);
  const kept = (await ask(`${till}${settings.BRAND}/${ana}`, undefined, { token })).body;
  expect(kept).toMatchObject({ recargaCelular: 1, doacaoTroco: 2, notaFiscalPaulista: 1 });
  expect((await ask(`${till}${settings.BRAND}/${ana}`, undefined, { token: other.access_token })).status).toBe(403);
});

test('a new password: with the old one, by SMS and by e-mail', async () => {
  const token = await tokenOf(bruno, weak);
  const change = (oldPassword: string, password: string) =>
    ask(
      'client/save?userOrigin=app',
      { oldPassword, password, confirmationPassword: password },
      { token, method: 'PUT' },
    );
  expect((await change('errada', 'Forte@123')).status).toBe(400);
  expect((await change(weak, 'fraca456')).status).toBe(422);
  expect((await change(weak, 'Forte@123')).body).toMatchObject({ code: 200 });
  expect((await signIn(bruno, 'Forte@123')).status).toBe(200);

  const contact = (await ask('customers/contact', { cpf: ana })).body.content;
  expect(contact).toEqual({ email: 'a*****@example.com', phone: '(11) *****-7735' });
  await ask(`v2/customer/request/sms/recovery/password?cpf=${ana}`, {});
  const code = sandbox.messages().at(-1)!.code!;
  const verify = (verificationCode: string) => ask('v2/customer/sms/verify-code', { cpf: ana, verificationCode });
  expect((await verify(code === '000000' ? '111111' : '000000')).status).toBe(400);
  const save = (password: string, recovery: unknown, cpf?: string) =>
    ask('client/change/password', { cpf, token: recovery, password });
  const bySms = (await verify(code)).body.token;
  expect((await verify(code)).status).toBe(400);
  expect((await save('Nova@1234', bySms, bruno)).status).toBe(400);
  expect((await save('Nova@1234', bySms, ana)).status).toBe(200);
  expect((await save('Outra@1234', bySms, ana)).status).toBe(400);

  await ask('client/requestRecoveryPassword', { cpf: ana });
  const link = new URL(sandbox.messages().at(-1)!.link!);
  expect(link.pathname).toBe('/alterar-senha/');
  expect((await save('Mail@1234', link.searchParams.get('token'))).status).toBe(200);
  expect((await signIn(ana, 'Mail@1234')).status).toBe(200);
});
