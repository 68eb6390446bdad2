/*
 * Checks how the host's parameters become request headers and addresses, how a response without
 * addresses is read, and how varying path segments are masked in reports. The first test changes
 * the shared API clients and leaves them with its last values, so a test added after it starts
 * from that state.
 */
import { applyConfig } from '../services/applyConfig';
import { apiClient, publicApiClient } from '../services/clients';
import { pathPattern } from '../services/report';
import { initialConfig, readConfig } from './apiConfig';

test(`the host's token gets the prefix "Bearer" once, and an unknown environment has no address`, async () => {
  applyConfig('abc', 'RU', 'staging');
  expect(apiClient.headers).toMatchObject({ Authorization: 'Bearer abc', OriginApp: 'RU' });
  expect(publicApiClient.headers).not.toHaveProperty('Authorization');
  expect(apiClient.baseURL).toMatch(/\/app\/v3\/orby\/$/);
  // `BASE_URL` has no entry for `orby_development`, so the clients lose the address that the
  // staging call gave them.
  applyConfig('Bearer abc', 'KE', 'orby_development');
  expect(apiClient.headers.Authorization).toBe('Bearer abc');
  await expect(apiClient.get('config')).rejects.toThrow('no address');
});

test('a configuration without addresses has empty strings and the default app stores', () => {
  // A rule's value passes through unconverted, hence 'sim' rather than true; only a missing or
  // falsy one becomes false.
  const config = readConfig({ businessRules: [{ name: 'MGMEnabled', value: 'sim' }] });
  expect(config).toMatchObject({ imagesUrl: '', rightNowUrl: '?page=', MGMEnabled: 'sim', MGMEnabledEmb: false });
  expect(config.appStores).toEqual(initialConfig.appStores);
});

test.each([
  ['/members/52998224725/700001001?x=1', 'members/*/*'],
  ['members/mgm/AMIGO', 'members/mgm/*'],
  ['members/ana@example.com', 'members/*'],
  ['cart/getCart', 'cart/getCart'],
])('%s is reported as %s', (path, pattern) => expect(pathPattern(path)).toBe(pattern));
