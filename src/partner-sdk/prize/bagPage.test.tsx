import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { LowBalance } from '../components/LowBalance';
import { navigate } from '../services/navigation';

const sandbox = useSandbox();

test('who has too few points is led to a transfer', async () => {
  const visit = await visitPartner(sandbox, undefined, { Bag: LowBalance, PartnerDetail: () => null });
  onTestFinished(visit.leave);
  act(() => navigate('Bag'));
  fireEvent.click(await screen.findByRole('button', { name: 'Transferir pontos Vezi para Orby' }));
  expect(visit.route()?.name).toBe('PartnerDetail');
});
