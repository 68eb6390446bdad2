import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { navigate } from '../services/navigation';
import { ErrorStatusPage } from './ErrorStatusPage';

vi.mock('../config/environments', async (load) => ({ ...(await load<object>()), isAlone: true }));
const sandbox = useSandbox();

test("in the programme's own app an error leads back to the page that it interrupted", async () => {
  const visit = await visitPartner(sandbox, undefined, { ErrorStatus: ErrorStatusPage });
  act(() => navigate('Profile'));
  act(() => navigate('ErrorStatus'));
  fireEvent.click(screen.getByRole('button', { name: 'Entendi' }));
  expect(visit.route()?.name).toBe('Profile');
});
