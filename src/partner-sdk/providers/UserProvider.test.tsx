import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';

vi.mock('../config/environments', async (load) => ({ ...(await load<object>()), isAlone: true }));
const sandbox = useSandbox();

test("in the programme's own app nobody finds the record of the member who has signed out", async () => {
  const visit = await visitPartner(sandbox);
  act(() => visit.now.login('token', '52998224725'));
  act(() => visit.now.setUser({ ContactFirstName: 'Ana', PartyNumber: '1' }));
  expect(visit.now.user.ContactFirstName).toBe('Ana');
  await act(() => visit.now.logout());
  expect(visit.now.user).toEqual({});
});
