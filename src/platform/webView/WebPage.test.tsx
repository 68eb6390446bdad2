/*
 * Checks the phone version of the web page component through the props it hands to the native web
 * view; no real page is loaded. The mocked WebView stores the props of its latest render in a
 * shared object, and the tests call or read them in place of the native side. Another render
 * overwrites that object, so a test has to look at it before it renders again.
 */
import { render } from '@testing-library/react';
import { Platform } from 'react-native';

import { WebPage } from './WebPage.native';

/**
 * Treats each prop as an event handler, the one kind that a test calls; "incognito" is merely
 * compared.
 */
type Props = Readonly<Record<string, (event: { nativeEvent: object }) => void>>;
/**
 * vi.mock is moved to the top of the file, above ordinary constants. vi.hoisted moves this object
 * along with it, so that the mock's factory can refer to it.
 */
const view = vi.hoisted(() => ({ props: {} as Props }));
vi.mock('react-native-webview', () => ({
  WebView(props: Props) {
    view.props = props;
    return null;
  },
}));

test("on phones, accepts messages only from pages of the URL's own origin", () => {
  const heard: string[] = [];
  render(<WebPage source={{ uri: 'https://docs.example/privacidade' }} onMessage={(message) => heard.push(message)} />);
  for (const [data, url] of [
    ['own', 'https://docs.example/privacidade?x=1'],
    ['own, other page', 'HTTPS://Docs.Example'],
    ['without encryption', 'http://docs.example/privacidade'],
    ['longer name', 'https://docs.example.net/privacidade'],
    ['name as a user', 'https://docs.example@other.example/'],
    ['no site', 'about:blank'],
  ]) {
    view.props.onMessage!({ nativeEvent: { data, url } });
  }
  // The order counts too: messages have to arrive in the order in which they were sent.
  expect(heard).toEqual(['own', 'own, other page']);

  // Inline HTML has no URL whose origin could be compared, so the web view is expected to get no
  // handler even though the caller passes one.
  render(<WebPage source={{ html: '<p>Oi</p>' }} onMessage={(message) => heard.push(message)} />);
  expect(view.props.onMessage).toBeUndefined();
});

test("an isolated page has no access to other pages' cookies", () => {
  // Both values are tried, since a constant "incognito" would pass with one of them.
  for (const isIsolated of [true, false]) {
    render(<WebPage source={{ uri: 'https://docs.example/termos' }} isIsolated={isIsolated} />);
    expect(view.props.incognito).toBe(isIsolated);
  }
});

test('on iPhones, cookies of a page that is signed in by a script end with the page', () => {
  // Platform.OS is shared by the whole test file, so the value is kept here and put back at the
  // end.
  const system = Platform.OS;
  const source = { uri: 'https://docs.example/cartao' };
  const isIncognito = (os: string, injectedJavaScript?: string) => {
    Platform.OS = os as typeof system;
    // The spread leaves the prop out altogether when there is no script, as a caller without one
    // would.
    render(<WebPage source={source} {...(injectedJavaScript && { injectedJavaScript })} />);
    return view.props.incognito;
  };
  // The last call leaves the system at "android"; restoring it in "finally" keeps that from
  // leaking into other tests even when the expectation fails.
  try {
    const script = 'document.cookie = "USER_TOKENS=x"';
    // The calls run from left to right and each returns its value before the next render
    // overwrites the shared props. The script and the system have to coincide: iOS without a
    // script and Android with one both keep their cookies.
    expect([isIncognito('ios', script), isIncognito('ios'), isIncognito('android', script)]).toEqual([
      true,
      false,
      false,
    ]);
  } finally {
    Platform.OS = system;
  }
});
