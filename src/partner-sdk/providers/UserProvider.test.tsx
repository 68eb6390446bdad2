import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useParams } from './ParamsProvider';

const sandbox = useSandbox();

test('shows the next member nothing of the previous one', async () => {
  let setMember: ReturnType<typeof useParams>['setMember'];
  function Page() {
    ({ setMember } = useParams());
    return null;
  }
  const visit = await visitPartner(sandbox, undefined, { Home: Page });
  await act(() => visit.now.getUser());
  expect(visit.now.user.ContactFirstName).toBe('Ana');
  act(() => setMember('11144477735'));
  expect(visit.now.user).toEqual({});
});
