/*
 * Tests how FacebookPolicy asks for consent and saves the answer, both in partnerStorage and on
 * the member in the sandbox. The component is mounted alone as the home, so open loads the balance
 * and the member itself.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { partnerStorage } from '../services/partnerStorage';
import { loadBalance } from '../store/balance';
import { orbyStore } from '../store/orbyStore';
import { FacebookPolicy } from './FacebookPolicy';

const ANA = '52998224725';
const sandbox = useSandbox();
// A remembered answer would keep the question from appearing in the next test.
afterEach(async () => {
  await clearMember();
  await partnerStorage.remove('@facebookPolicy');
});

async function open() {
  const visit = await visitPartner(sandbox, ANA, { Home: FacebookPolicy });
  orbyStore.dispatch(loadBalance(ANA));
  await act(() => visit.now.getUser());
}
/**
 * Looks the member up at each call, so it sees the value after the save.
 */
const policy = () => sandbox.world.orby.members.get(ANA)!.AcceptFacebookPolicy_c;
const stored = (answer: string) =>
  vi.waitFor(async () => expect(await partnerStorage.get('@facebookPolicy')).toBe(answer));

test('the standalone app asks for the data policy once and saves the answer', async () => {
  await open();
  fireEvent.click(await screen.findByRole('button', { name: 'Não aceito' }));
  expect(screen.queryByText('Permissões')).toBeNull();
  await stored('false');
  expect(policy()).toBe(false);
});

test('the answer from the first start is saved once the member is loaded', async () => {
  // An answer given before the member was known carries a prefix. Once it is saved, the plain
  // "true" replaces it and no question appears.
  await partnerStorage.set('@facebookPolicy', 'Onboarding_true');
  await open();
  await stored('true');
  expect(policy()).toBe(true);
  expect(screen.queryByText('Permissões')).toBeNull();
});
