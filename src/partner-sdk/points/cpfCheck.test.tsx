/*
 * Tests the CPF check that a visitor who isn't signed in passes on the way to a partner's store. A
 * fake challenge answers as isPerson tells it to, and the sandbox answers the status requests.
 * goShopping enters the CPF and presses the button, after which the tests look at the route, the
 * dialog or the number of requests. isPerson outlives a test, so each one sets it before
 * goShopping.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect, useImperativeHandle } from 'react';

import settings from '#settings';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useParams } from '../providers/ParamsProvider';
import { applyConfig } from '../services/applyConfig';
import { clearMember } from '../services/member';
import { JoinPartnerPage } from './JoinPartnerPage';
import type { ChallengeProps } from './useCpfCheck';

/**
 * They differ in their standing in the sandbox: ANA is an active member, GABRIELA is none, HEITOR
 * hasn't completed the registration and IARA is no longer a member.
 */
const [ANA, GABRIELA, HEITOR, IARA] = ['52998224725', '28625587887', '41865207390', '60719438500'] as const;
const [NOT_REGISTERED, FAILED] = ['Faça o seu cadastro', /^Ops! Aconteceu um erro/] as const;

const sandbox = useSandbox();
afterEach(() => clearMember());

/**
 * True passes the challenge and false lets it expire at once. Undefined gives no answer, as when
 * the visitor closes it.
 */
let isPerson: boolean | undefined = true;
let expire = () => {};

function Challenge({ ref, onVerify, onExpire }: ChallengeProps) {
  // Has no dependency list, so it runs after every render and expire always holds the newest
  // callback.
  useEffect(() => {
    expire = onExpire;
  });
  useImperativeHandle(ref, () => ({
    open() {
      if (isPerson) onVerify('passed');
      else if (isPerson === false) onExpire();
    },
  }));
  return null;
}

const partner = { name: 'Casalto', currency: 2, commissionGroup: 'casa', url: 'https://casalto.example' };

function StorePage() {
  const { setRecaptcha } = useParams();
  useEffect(() => setRecaptcha(Challenge), [setRecaptcha]);
  return <JoinPartnerPage route={{ params: { partner } }} />;
}

/** Enters a CPF on a store's page as a visitor who isn't signed in. */
async function goShopping(cpf: string) {
  const visit = await visitPartner(sandbox, ANA, { Home: StorePage, JoinRedirect: () => null });
  act(() => visit.now.setIsLogged(false));
  applyConfig('', 'OB', settings.ENV_ORBY, true);
  const button = () => screen.getByRole('button', { name: 'Ganhar orby na loja parceira' });
  const field = screen.getByLabelText('Insira seu CPF');
  // Ten of the eleven digits come first, to show that the button stays disabled until the CPF is
  // complete.
  fireEvent.change(field, { target: { value: cpf.slice(0, 10) } });
  expect(button().getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(field, { target: { value: cpf } });
  fireEvent.click(button());
  return visit;
}
const checks = () => sandbox.requests('/status').length;

test('opens the store for the CPF of an active member', async () => {
  isPerson = true;
  const visit = await goShopping(ANA);
  await vi.waitFor(() =>
    expect(visit.route()).toMatchObject({ name: 'JoinRedirect', params: { partner, memberNumber: ANA } }),
  );
});

// The last column is the expected number of status requests. The mistyped CPF ends in 26 instead
// of 25, so its check digits are wrong; it and the failed challenge both stop before the server is
// asked, hence 0.
test.each([
  ['is no member', GABRIELA, true, NOT_REGISTERED, 1],
  ['is no longer one', IARA, true, NOT_REGISTERED, 1],
  ['has to complete the registration', HEITOR, true, 'Complete o seu cadastro', 1],
  ['has mistyped the CPF', '52998224726', true, FAILED, 0],
  ['is no person', ANA, false, FAILED, 0],
])('a visitor who %s sees why there are no points', async (_, cpf, passes, dialog, asked) => {
  isPerson = passes;
  const visit = await goShopping(cpf);
  await screen.findByRole('heading', { name: dialog });
  expect([checks(), visit.route()?.name]).toEqual([asked, 'Home']);
});

test('shows an error, not a missing registration, when the check fails', async () => {
  isPerson = true;
  sandbox.fail('GET /api/orby/public/v3/orby/app/members/:cpf/status', { status: 500 });
  await goShopping(ANA);
  // Finding the button proves that the error dialog came up, so its absence afterwards means that
  // it was closed.
  fireEvent.click(await screen.findByRole('button', { name: 'Entendi' }));
  expect(screen.queryByText(FAILED)).toBeNull();
});

test('ignores the expiry of a token that was used', async () => {
  isPerson = true;
  await goShopping(GABRIELA);
  await screen.findByRole('heading', { name: NOT_REGISTERED });
  // The check has already finished with this token, so a late expiry mustn't replace its result
  // with an error.
  act(() => expire());
  expect(screen.getByRole('heading', { name: NOT_REGISTERED })).toBeTruthy();
});

test('keeps the button enabled when the visitor closes the challenge', async () => {
  isPerson = undefined;
  await goShopping(ANA);
  expect(screen.getByRole('button', { name: 'Ganhar orby na loja parceira' }).getAttribute('aria-busy')).toBe('false');
});

test('keeps the page that opens during an outage', async () => {
  isPerson = true;
  sandbox.fail('GET /api/orby/public/v3/orby/app/members/:cpf/status', { status: 503 });
  const visit = await goShopping(ANA);
  await vi.waitFor(() => expect(visit.route()?.name).toBe('Maintenance'));
  // Lets pending work settle first, since a dialog that came up late would otherwise escape the
  // next check.
  await act(async () => {});
  expect(screen.queryByText(FAILED)).toBeNull();
});
