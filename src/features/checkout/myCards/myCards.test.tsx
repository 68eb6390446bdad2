import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { push } from '@/core/navigation/navigate';
import { account } from '@/features/account';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { creditCard } from '@/features/creditCard';

import { myCards } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  deleteCardFromSafe,
  fetchCardFormInfo,
  fetchCardsFromSafe,
  resetCardInfo,
  saveCardToSafe,
  setCardInfo,
} from './actions';

const CPF = '52998224725';
const SAFE = '/v2/checkout/cardSafe';
const ROUTE = '/api/ecommerce/:brand/v2/checkout/cardSafe';
const VISA = '4539578763621486';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, creditCard, myCards]);
const slice = () => app.state().myCards;
const card = () => slice().card;
const lastDigits = () => slice().cards.list.map(({ attributes }) => attributes?.number?.slice(-4));

async function load() {
  app.dispatch(fetchCardsFromSafe());
  expect(slice().cards).toEqual({ isLoading: true, hasFailed: false, list: [] });
  await vi.waitFor(() => expect(slice().cards.isLoading).toBe(false));
}

function save(number = VISA) {
  const expiry = `08/${new Date().getFullYear() + 2}`;
  app.dispatch(setCardInfo({ attributes: { name: 'Ana Souza', document: CPF, number, expiry, cvc: '737' } }));
  app.dispatch(saveCardToSafe());
}

async function identify(cardNumber: string) {
  app.dispatch(fetchCardFormInfo({ cardNumber }));
  expect(card().isBeingIdentified).toBe(true);
  await vi.waitFor(() => expect(card().isBeingIdentified).toBe(false));
}

beforeEach(async () => {
  await app.signIn(CPF);
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBe(CPF));
});

test('an unknown kind of card does not hide the others', async () => {
  sandbox.world.safeCards.get(app.state().user.user!.id!.toString())![1]!.cardCode = 'cartaoMastercard';
  await load();
  expect(lastDigits()).toEqual(['4821', '0932']);
  expect(slice().cards.list[1]).toMatchObject({
    attributes: { document: CPF, expired: true },
    data: { paymentOptionCode: 'ELO', paymentOptionBrand: 'Elo' },
    information: { frontColor: '$cardColorElo' },
  });
  const tokens = [null, { cardCode: 'ELO', maskedCardNumber: '**** 0932' }];
  sandbox.fail(`GET ${ROUTE}`, { status: 200, body: { content: { tokens } }, times: 1 });
  await load();
  expect(lastDigits()).toEqual(['0932']);
  sandbox.fail(`GET ${ROUTE}`, { status: 503, times: 1 });
  await load();
  expect(slice().cards).toEqual({ isLoading: false, hasFailed: true, list: [] });
});

test('a card is saved once and its number leaves the state', async () => {
  push(LOGIN_STACK.SCREEN.SIGN_UP);
  const sent = vi.spyOn(globalThis, 'fetch');
  save();
  save();
  await app.shown(LOGIN_STACK.SCREEN.HOME);
  expect(sandbox.requests(`POST `).filter((request) => request.endsWith(SAFE))).toHaveLength(1);
  const bodies = sent.mock.calls.map(([, options]) => options?.body as string | undefined);
  sent.mockRestore();
  const saved = JSON.parse(bodies.find((body) => body?.includes(VISA))!) as object;
  expect(Object.keys(saved)).toEqual(['cardNumber', 'expirationDate', 'holderName']);
  expect(JSON.stringify(app.state())).not.toMatch(/4539578763621486|737/);
  app.dispatch(resetCardInfo());
  await load();
  expect(lastDigits()).toEqual(['4821', '1177', '0932', '1486']);
});

test.each([
  [{ status: 400, body: { code: 400, error: 'cardSafe.save.error' } }, 'save-error'],
  [{ status: 400, body: { code: 400, error: 'card.not.allowed.to.save' } }, 'save-not-allowed-error'],
  [{ status: 400, body: { code: '400', error: 'card.not.allowed.to.save' } }, 'general-error'],
  [{ status: 400, body: { code: 400, error: 'constructor' } }, 'general-error'],
  [{ status: 503 }, 'general-error'],
])('a failed save shows the reason: %j', async (fault, text) => {
  sandbox.fail(`POST ${ROUTE}`, fault);
  save();
  await vi.waitFor(() => expect(app.toasts).toEqual([`menu:my-cards:toastr:${text}`]));
  await vi.waitFor(() => expect(card().isSavingToSafe).toBe(false));
  // The number stays for another attempt.
  expect(card().attributes.number).toBe(VISA);
});

test('a card is deleted once, and a failed deletion can be repeated', async () => {
  await load();
  const { tokenId = '' } = slice().cards.list[0]!.data;
  const remove = () => app.dispatch(deleteCardFromSafe({ tokenId, goToPreviousPage: false }));
  sandbox.fail(`DELETE ${ROUTE}/:token`, {
    status: 400,
    body: { code: 400, error: 'cardSafe.delete.error' },
    times: 1,
  });
  remove();
  await vi.waitFor(() => expect(app.toasts).toEqual(['menu:my-cards:toastr:delete-error']));
  await vi.waitFor(() => expect(card().isDeletingFromSafe).toBe(false));
  remove();
  remove();
  await vi.waitFor(() => expect(lastDigits()).toEqual(['1177', '0932']));
  expect(sandbox.requests('DELETE ')).toHaveLength(2);
  expect(app.toasts).toHaveLength(1);

  // The list was requested before the deletion, and its response comes later.
  const next = slice().cards.list[0]!.data.tokenId!;
  sandbox.fail(`GET ${ROUTE}`, { holdMs: 300, times: 1 });
  app.dispatch(fetchCardsFromSafe());
  await vi.waitFor(() => expect(sandbox.requests('GET ').filter((one) => one.endsWith(SAFE))).toHaveLength(3));
  app.dispatch(deleteCardFromSafe({ tokenId: next, goToPreviousPage: false }));
  await sandbox.answered();
  expect(lastDigits()).toEqual(['0932']);
});

test('after a lost response a card is not saved twice, and a deletion does not fail', async () => {
  push(LOGIN_STACK.SCREEN.SIGN_UP);
  sandbox.fail(`POST ${ROUTE}`, { drop: true, times: 1 });
  save();
  await app.shown(LOGIN_STACK.SCREEN.HOME);

  // The list of cards can't be loaded either, so the next attempt checks it first.
  push(LOGIN_STACK.SCREEN.SIGN_UP);
  sandbox.fail(`POST ${ROUTE}`, { drop: true, times: 1 });
  sandbox.fail(`GET ${ROUTE}`, { drop: true, times: 1 });
  save('5555555555554444');
  await vi.waitFor(() => expect(app.toasts).toEqual(['menu:my-cards:toastr:general-error']));
  save('5555555555554444');
  await app.shown(LOGIN_STACK.SCREEN.HOME);
  await load();
  expect(lastDigits()).toEqual(['4821', '1177', '0932', '1486', '4444']);

  const { tokenId = '' } = slice().cards.list[0]!.data;
  sandbox.fail(`DELETE ${ROUTE}/:token`, { drop: true });
  app.dispatch(deleteCardFromSafe({ tokenId, goToPreviousPage: false }));
  await vi.waitFor(() => expect(lastDigits()).toEqual(['1177', '0932', '1486', '4444']));
  expect(app.toasts).toHaveLength(1);
});

test('a refused or unknown card is not accepted; without a response it can be checked again', async () => {
  await identify(VISA);
  expect(card().data).toEqual({ paymentOptionCode: 'CartaoVisa' });
  expect(sandbox.requests('/checkout/card/')).toEqual(['GET /api/ecommerce/ru/v2/checkout/card/453957']);
  await identify('990000');
  expect(card()).toMatchObject({ isBlackListed: true, data: {} });
  for (const fault of [{ status: 503 }, { drop: true }, { status: 200, body: {} }]) {
    sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/card/:digits', { ...fault, times: 1 });
    await identify(VISA);
    expect(card()).toMatchObject({ isBlackListed: false, data: {} });
  }
  expect(app.toasts).toEqual(Array(3).fill('error:connection'));
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/card/:digits', { status: 200, body: { content: 'visa' } });
  await identify(VISA);
  expect(card().isBlackListed).toBe(true);
});
