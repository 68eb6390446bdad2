/*
 * Checks how links are taken apart and how attribution data becomes a link. A table feeds paths
 * through `parseLink` and compares the resulting fields, and a second test runs payloads through
 * `linkOf`. Neither needs a store or mocks set up here, as both functions are called directly.
 */
import settings from '#settings';

import { linkOf, parseLink } from './parseLink';

test.each([
  // path, productUrl, detailUrl, ecomPathUrl, token
  ['/meus-premios/produto/123', 'meus-premios', 'produto/123', '/meus-premios/produto/123', undefined],
  ['/alterar-senha/?token=a%2Fb', 'alterar-senha', '', '/alterar-senha/?token=a%2Fb', 'a/b'],
  ['/alterar-senha#token=x', 'alterar-senha', '', '/alterar-senha#token=x', 'x'],
  ['/alterar-senha?token=x', 'alterar-senha?token=x', '', '/alterar-senha?token=x', 'x'],
  [
    '/meus-premios?utm_source=x&utm_medium=e-mail',
    'meus-premios',
    '',
    '/meus-premios?utm_source=x&utm_medium=e-mail',
    undefined,
  ],
  ['/ecom/home?fbclid=x', 'home', 'home', '/home?fbclid=x', undefined],
  [
    '/alterar-senha?utm_source=x&token=x',
    'alterar-senha?utm_source=x&token=x',
    '',
    '/alterar-senha?utm_source=x&token=x',
    'x',
  ],
  ['/auth-open-banking?code=x&token=y', 'auth-open-banking', '', '/auth-open-banking?code=x&token=y', 'y'],
  ['/nur/abc?token=%', 'nur', 'abc', '/nur/abc?token=%', '%'],
  ['/ecom/produto/123', 'produto', 'produto/123', '/produto/123', undefined],
  ['/adega/user-info/pedido/7', 'user-info', 'user-info/pedido/7', '/user-info/pedido/7', undefined],
  ['/produto/9/telecom-adega', 'produto', '9/telecom-adega', '/produto/9/telecom-adega', undefined],
  ['', '', '', '', undefined],
])('%s', (path, productUrl, detailUrl, ecomPathUrl, token) => {
  // The host fills the first three pieces of the split at "/", so the path's first segment has
  // index 3. The empty path leaves three pieces, hence no key and an empty `ecomPathUrl`.
  const link = `https://www.ruvena.example${path}`;
  const parsed = parseLink(link);
  expect(parsed).toMatchObject({ productUrl, detailUrl, ecomPathUrl, link });
  // Compared apart from the other fields, so that a row needn't list the other query parameters.
  // `toBe(undefined)` also passes if the token is absent.
  expect(parsed.queryObject.token).toBe(token);
});

test('attribution data is converted to a link if it contains one', () => {
  const site = `https://${settings.URL_SITE}`;
  // Builds a link as the attribution service would send it, with the base address that `linkOf`
  // swaps for the site.
  const own = (path: string) => settings.APPSFLYER_ONELINK_BASE_URL + path;
  expect(linkOf({ af_dp: own('meus-premios') })).toBe(`${site}/meus-premios`);
  expect(linkOf({ af_dp: own('produto'), af_custom_parameters: '123' })).toBe(`${site}/produto/123`);
  expect(linkOf({ af_dp: own('produto'), af_custom_parameters: 'INSERT_PARAMETER' })).toBe(`${site}/produto`);
  // Covers an absent, empty or undefined `af_dp` as well as payloads that aren't objects.
  for (const nothing of [{}, { af_dp: '' }, { af_dp: undefined, media: 'x' }, '', null, undefined]) {
    expect(linkOf(nothing)).toBeUndefined();
  }
});
