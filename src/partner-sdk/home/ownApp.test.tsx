import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { forgetMember } from '../services/member';
import { partnerStorage } from '../services/partnerStorage';
import { HomePage } from './HomePage';

vi.mock('../config/environments', async (original) => ({ ...(await original<object>()), isAlone: true }));

const ANA = '52998224725';
const sandbox = useSandbox();
afterEach(async () => {
  await forgetMember();
  await partnerStorage.remove('@facebookPolicy');
});

const policy = () => sandbox.world.orby.members.get(ANA)!.AcceptFacebookPolicy_c;

test('the own app asks once for the data policy of the social network, and saves the answer', async () => {
  const visit = await visitPartner(sandbox, ANA, { Home: HomePage });
  fireEvent.click(await screen.findByRole('button', { name: 'Não aceito' }));
  expect(screen.queryByText('Permissões')).toBeNull();
  await vi.waitFor(async () => expect(await partnerStorage.get('@facebookPolicy')).toBe('false'));
  expect(policy()).toBe(false);
  screen.getByText('Aqui você pode:');
  expect(screen.queryByText('Baixar app Orby')).toBeNull();
  act(() => visit.now.setIsLogged(false));
  screen.getByText('Navegação anônima');
});

test('the answer of the first start is saved as soon as the member is known', async () => {
  await partnerStorage.set('@facebookPolicy', 'Onboarding_true');
  await visitPartner(sandbox, ANA, { Home: HomePage });
  await vi.waitFor(async () => expect(await partnerStorage.get('@facebookPolicy')).toBe('true'));
  expect(policy()).toBe(true);
  expect(screen.queryByText('Permissões')).toBeNull();
});
