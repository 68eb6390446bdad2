/*
 * Checks how pageOf turns links into pages, without rendering anything.
 */
import { pageOf } from './useDeepLinks';

const PREFIX = 'https://orby.example/redirect/';

// Covers a tab nested in Home, a path param, an encoded param followed by a query, a plain page
// and an unknown path.
test.each([
  ['vouchers', { name: 'Home', params: { screen: 'MyExchanges' } }],
  ['product/PRZ-7', { name: 'ProductDetail', params: { id: 'PRZ-7' } }],
  ['categories/Casa%20e%20jardim?utm_source=x', { name: 'Search', params: { rootCategory: 'Casa e jardim' } }],
  ['iam', { name: 'Login' }],
  ['regulamento/2024', undefined],
])('a link to %s opens the right page', (path, page) => {
  const opened = pageOf(PREFIX + path, PREFIX);
  // A partial match, since some rows, such as iam, list no params.
  if (page) expect(opened).toMatchObject(page);
  else expect(opened).toBeUndefined();
  expect(pageOf(`https://elsewhere.example/${path}`, PREFIX)).toBeUndefined();
});

test('the query of a link never becomes params', () => {
  // The path brivo has no params of its own, so anything found here would come from the query.
  expect(pageOf(`${PREFIX}brivo?partner=x#y`, PREFIX)?.params).toEqual({});
});
