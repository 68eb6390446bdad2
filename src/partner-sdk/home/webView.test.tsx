import { useRoute } from '@react-navigation/native';
import { act, screen } from '@testing-library/react';

import type { WebPageProps } from '@/platform/webView/WebPage';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { forgetMember } from '../services/member';
import { goBack, navigate } from '../services/navigation';
import { WebViewPage, type WebViewParams } from './WebViewPage';

// A test's document loads no frames.
const frame = vi.hoisted(() => ({ props: {} as WebPageProps, reload: vi.fn() }));
vi.mock('@/platform/webView/WebPage', () => ({
  WebPage(props: WebPageProps) {
    frame.props = props;
    if (props.ref && 'current' in props.ref) props.ref.current = { reload: frame.reload, goBack() {} };
    return null;
  },
}));

const sandbox = useSandbox();
afterEach(() => forgetMember());

const Page = () => <WebViewPage route={useRoute() as { params?: WebViewParams }} />;
const open = async (params: object) => {
  const visit = await visitPartner(sandbox, undefined, { WebView: Page });
  act(() => navigate('WebView', params));
  return visit;
};

test('a web page is loaded fresh under its title, and dropped out of sight', async () => {
  await open({ uri: 'https://ajuda.example/?page=&timestamp=', titlePage: 'Ajuda' });
  screen.getByText('Ajuda');
  expect(frame.props.source).toEqual({
    uri: expect.stringMatching(/^https:\/\/ajuda\.example\/\?page=&timestamp=\?\d{13}$/),
  });
  act(() => navigate('WebView', { uri: 'https://ajuda.example/', disabledCache: true }));
  expect(frame.props.source).toEqual({ uri: 'https://ajuda.example/' });
  act(() => navigate('Profile'));
  expect(screen.queryByText('Ajuda')).toBeNull();
  act(() => goBack());
});

test('a page that stays blank is loaded again, 15 times at most', async () => {
  await open({ uri: 'https://ajuda.example/', titlePage: 'Ajuda' });
  vi.useFakeTimers();
  for (const title of ['Ajuda', ...Array<string>(20).fill('')]) {
    act(() => frame.props.onTitle?.(title));
    vi.advanceTimersByTime(200);
  }
  expect(frame.reload).toHaveBeenCalledTimes(15);
  vi.useRealTimers();
});
