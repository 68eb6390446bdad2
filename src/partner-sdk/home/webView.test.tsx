/*
 * Tests the web page inside a partner visit, opened by navigation, and checks the iframe's
 * attributes and reloads. The open helper starts the visit and then navigates, so a test calls it
 * once and navigates directly to further addresses.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { navigate, type PageProps } from '../services/navigation';
import { WebViewPage, type WebViewParams } from './WebViewPage';

const sandbox = useSandbox();
afterEach(() => clearMember());

/**
 * Takes the route from the navigator, since the visit is given a component without props.
 */
const Page = () => <WebViewPage route={useRoute() as PageProps<'WebView'>['route']} />;
async function open(params: WebViewParams) {
  await visitPartner(sandbox, undefined, { WebView: Page });
  act(() => navigate('WebView', params));
}
/**
 * Queried anew on each call, because navigation may replace or remove the element; the assertion
 * doesn't stop it from returning null at run time.
 */
const frame = () => document.querySelector('iframe')!;

test('a web page bypasses the cache, shows its title, and is unmounted when it loses focus', async () => {
  await open({ uri: 'https://ajuda.example/?page=&timestamp=', titlePage: 'Ajuda' });
  screen.getByText('Ajuda');
  expect(frame().getAttribute('src')).toMatch(/^https:\/\/ajuda\.example\/\?page=&timestamp=\?\d{13}$/);
  // With disabledCache the address is used as given, without the question mark and 13 digits.
  act(() => navigate('WebView', { uri: 'https://ajuda.example/', disabledCache: true }));
  expect(frame().getAttribute('src')).toBe('https://ajuda.example/');
  act(() => navigate('Profile'));
  expect(frame()).toBeNull();
});

test('only pages opened with `requestPermissions` may use camera and microphone', async () => {
  await open({ uri: 'https://promo.example/' });
  expect(frame().getAttribute('allow')).toBeNull();
  act(() => navigate('WebView', { uri: 'https://ajuda.example/', requestPermissions: true }));
  expect(frame().getAttribute('allow')).toBe('camera; microphone');
});

test('a blank page is reloaded up to 15 times', async () => {
  await open({ uri: 'https://ajuda.example/', titlePage: 'Ajuda' });
  const reload = vi.fn();
  // jsdom doesn't load frames.
  const page = { title: 'Ajuda' };
  const contentWindow = { location: { reload }, performance: { getEntriesByType: () => [] } };
  Object.defineProperties(frame(), { contentDocument: { value: page }, contentWindow: { value: contentWindow } });
  vi.useFakeTimers();
  // The first load has a title and needs no reload. The other 19 are blank, yet the reloads stop
  // at 15.
  for (let i = 0; i < 20; i++) {
    fireEvent.load(frame());
    vi.advanceTimersByTime(200);
    page.title = '';
  }
  vi.useRealTimers();
  expect(reload).toHaveBeenCalledTimes(15);
});
