import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { useMGM } from '../invitations/MGMProvider';
import { useOrders } from '../vouchers/OrderProvider';
import { useGeolocation } from './GeolocationProvider';
import { useLocations } from './LocationsProvider';
import { useParams } from './ParamsProvider';

const sandbox = useSandbox();

test('shows the next member nothing of the previous one', async () => {
  let setMember: ReturnType<typeof useParams>['setMember'];
  let friends: ReturnType<typeof useMGM>;
  let orders: ReturnType<typeof useOrders>;
  let place: ReturnType<typeof useGeolocation>;
  let stores: ReturnType<typeof useLocations>;
  function Page() {
    ({ setMember } = useParams());
    friends = useMGM();
    orders = useOrders();
    place = useGeolocation();
    stores = useLocations();
    return null;
  }
  const visit = await visitPartner(sandbox, undefined, { Home: Page });
  await act(async () => {
    await visit.now.getUser();
    await friends.getMGMContacts();
    await orders.getOrders('RECENT');
    place.setCEP('01310100');
    await stores.getLocations('01310100');
  });
  const shown = () => [
    visit.now.user.ContactFirstName,
    friends.contacts.length,
    orders.ordersRecent.items?.length,
    place.cep,
    stores.addressLine,
  ];
  expect(shown()).toEqual(['Ana', 2, 10, '01310100', expect.stringContaining('Avenida Paulista')]);
  act(() => setMember('11144477735'));
  expect(shown()).toEqual([undefined, 0, undefined, '', '']);
});
