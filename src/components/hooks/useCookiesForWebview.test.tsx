/*
 * Runs the generated script in an empty context with a fake page, then compares the cookies it
 * tries to set. The page address decides whether the script writes anything, so the same script is
 * tried on several addresses.
 */
import { runInNewContext } from 'node:vm';

import { renderHook } from '@testing-library/react';

import settings from '#settings';

import { useCookiesForWebview } from './useCookiesForWebview';

/** Returns the cookies that the script sets on a page with this URL. */
function cookiesOn(address: string, script: string) {
  const written: string[] = [];
  const document = {
    // A setter sees each assignment separately, in order, including its path and expiry.
    set cookie(cookie: string) {
      written.push(cookie);
    },
  };
  runInNewContext(script, { document, location: new URL(address) });
  return written;
}

test('the customer is signed in on pages of the brand, and on no others', () => {
  const dataUser = { id: 7, firstName: 'Ana "A"', cpf: '52998224725', bpartner: '3', email: 'ana@example.com' };
  const signIn = { dataUser, accesstoken: 'abc', expires: '3600', refreshtoken: 'r' };
  const { cookies } = renderHook(() =>
    useCookiesForWebview({ ...signIn, customCookies: 'document.cookie = "ORIGIN=app"' }),
  ).result.current;

  const written = cookiesOn(settings.URL_WEBVIEW_NUR, cookies);
  // The groups are name, encoded value and expiry. The path and expiry part is optional because
  // the custom cookie has none; encoding keeps semicolons out of the values.
  const [user, tokens, origin] = written.map((cookie) => /^(\w+)=([^;]*)(?:; path=\/; expires=(.*))?$/.exec(cookie)!);
  expect([user![1], tokens![1], origin![0]]).toEqual(['USER_DATA', 'USER_TOKENS', 'ORIGIN=app']);
  expect(JSON.parse(decodeURIComponent(user![2]!))).toEqual({
    'ep.customer_id': 7,
    'ep.customer_name': 'Ana "A"',
    'ep.first_name': 'Ana "A"',
    'ep.customer_cpf': '52998224725',
    bpartner: '3',
    email: 'ana@example.com',
  });
  expect(decodeURIComponent(tokens![2]!)).toBe(
    '{"token_type":"bearer","access_token":"abc","expires_in":3600,"refresh_token":"r"}',
  );
  // A lifetime of "3600" seconds must end 3,600,000 ms from now; five seconds are allowed for the
  // time the test takes.
  expect(Math.abs(Date.parse(tokens![3]!) - Date.now() - 3_600_000)).toBeLessThan(5000);

  expect(cookiesOn('https://evil.test/cartoes', cookies)).toEqual([]);
  expect(cookiesOn(settings.URL_WEBVIEW_NUR.replace('http:', 'ftp:'), cookies)).toEqual([]);
});
