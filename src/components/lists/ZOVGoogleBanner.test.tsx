/*
 * Checks the ad banner against a sandbox: a loaded ad opens its target and reports an impression
 * and a click, while a failed, slow or missing ad leaves nothing in the page. The tests render
 * through `show`, then read the DOM or what the sandbox recorded.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { flushEvents } from '@/platform/vendors/sendToVendor';
import { configureTheme } from '@/theme/configureTheme';

import { useSandbox } from '../../../test/sandbox';
import { ZOVGoogleBanner } from './ZOVGoogleBanner';

beforeAll(configureTheme);
const sandbox = useSandbox();

const show = (unitId = 'opening/opening/opening') =>
  render(<ZOVGoogleBanner unitId={unitId} placement="inline" size="320x100" customStyle={{ margin: 16 }} />).container;

test('an ad is one link to what it advertises', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  show();
  const link = screen.getByRole('link', { name: 'Banner de anúncio' });
  // `waitFor` tries again until the picture exists, since firing an event on a missing element
  // throws.
  await waitFor(() => fireEvent.load(link.querySelector('img')!));
  fireEvent.click(link);
  expect(open).toHaveBeenCalledWith(`${sandbox.url}/web/`, '_blank', 'noopener');
  // Sends events that are still queued before the sandbox is read.
  await flushEvents();
  const unitPath = '/00000000000/sandbox/opening/opening/opening/inline';
  expect(sandbox.events('ads').map(({ event, payload }) => [event, payload])).toEqual([
    ['impression', { unitPath }],
    ['click', { unitPath }],
  ]);
  open.mockRestore();
});

test('an ad that fails leaves no gap', async () => {
  sandbox.fail('/api/vendors/ads');
  const container = show();
  await waitFor(() => expect(container.innerHTML).toBe(''));
});

test('an ad that takes too long is gone for good', async () => {
  // Fakes just the timeout functions; `Date` and the other timers stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  sandbox.fail('/api/vendors/ads', { delayMs: 4000 });
  const container = show();
  // One millisecond before the banner's limit the link is still there.
  await act(() => vi.advanceTimersByTimeAsync(2999));
  expect(screen.getByRole('link')).toBeTruthy();
  // The clock ends at 4999 ms, past the limit of 3000 and the delay of 4000.
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(container.innerHTML).toBe('');
  vi.useRealTimers();
});

test('without a unit no ad is asked for', () => {
  // The banner returns before it mounts the ad component.
  expect(show('').innerHTML).toBe('');
  expect(sandbox.requests('/ads')).toEqual([]);
});
