/*
 * Checks which profile rows can be pressed for two settings of the partner. The page is first
 * drawn for the visiting partner, then a helper button switches to 'OB' within the same providers,
 * and the phone row becomes a button that opens its form.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useParams } from '../providers/ParamsProvider';
import { clearMember } from '../services/member';
import { navigate } from '../services/navigation';
import { ProfilePage } from './ProfilePage';

const sandbox = useSandbox();
afterEach(() => clearMember());

function Profile() {
  const { setPartner } = useParams();
  return (
    <>
      <button onClick={() => setPartner('OB')}>own app</button>
      <ProfilePage />
    </>
  );
}

test('allows changes of the profile only in the standalone app', async () => {
  const visit = await visitPartner(sandbox, '52998224725', { Profile, UpdateProfileInfo: () => null });
  // Fetching the member before the page opens lets `getByText` look without waiting.
  await act(() => visit.now.getUser());
  act(() => navigate('Profile'));
  for (const text of ['CPF nº 529.982.247-25', '+55 (11) 9 8142-7735', 'Feminino', '12/04/1988'])
    screen.getByText(text);
  expect(screen.queryByRole('button', { name: /^Celular/ })).toBeNull();

  fireEvent.click(screen.getByText('own app'));
  expect(screen.queryByRole('button', { name: /^Data de nascimento/ })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: /^Celular/ }));
  // Both params come from the `Phone_c` entry of `profileFields`.
  expect(visit.route()).toMatchObject({
    name: 'UpdateProfileInfo',
    params: { type: 'phone', title: 'Alterar Celular' },
  });
});
