import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useMGM } from '../invitations/MGMProvider';
import { useParams } from './ParamsProvider';

const sandbox = useSandbox();

test('shows the next member nothing of the previous one', async () => {
  let setMember: ReturnType<typeof useParams>['setMember'];
  let friends: ReturnType<typeof useMGM>;
  function Page() {
    ({ setMember } = useParams());
    friends = useMGM();
    return null;
  }
  const visit = await visitPartner(sandbox, undefined, { Home: Page });
  await act(async () => {
    await visit.now.getUser();
    await friends.getMGMContacts();
  });
  expect([visit.now.user.ContactFirstName, friends!.contacts.length]).toEqual(['Ana', 2]);
  act(() => setMember('11144477735'));
  expect([visit.now.user, friends!.contacts]).toEqual([{}, []]);
});
