/*
 * Renders the programme's own app and checks that dismissing an error page returns to the page
 * below it. The test waits until navigation is ready, opens `WhoWeAre` and then `ErrorStatus`,
 * presses the button and reads the current route.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { useSandbox } from '../../../test/sandbox';
import { navigate, navigationRef } from '../services/navigation';
import { firstAccessKey, partnerStorage } from '../services/partnerStorage';
import { OrbyEntry } from './OrbyEntry';

useSandbox();
const route = () => navigationRef.getCurrentRoute()?.name;

test("in the programme's own app an error leads back to the page that it has interrupted", async () => {
  await partnerStorage.set(firstAccessKey, 'false');
  render(<OrbyEntry objects={{}} />);
  await vi.waitFor(() => expect(navigationRef.isReady()).toBe(true), 5000);
  act(() => navigate('WhoWeAre'));
  act(() => navigate('ErrorStatus'));
  fireEvent.click(await screen.findByRole('button', { name: 'Entendi' }));
  expect(route()).toBe('WhoWeAre');
});
