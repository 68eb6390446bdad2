/*
 * Checks the requests that the product and search services really send. A local HTTP server takes
 * the sandbox's place, records each request in `last` and answers with an empty object. The tests
 * call one service method at a time, wait for it and then compare the recorded URL, body and
 * headers. Store requests must carry the customer's token, and search requests must not.
 */
import { createServer, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';

import { AUTHORIZATION_NAME, setHeader } from '@/core/http/HttpClient';
import { SearchService } from '@/features/catalogue/search/SearchService';

import { MarketplaceProductService } from './MarketplaceProductService';
import { NALProductService } from './NALProductService';
import { ProductService } from './ProductService';

const NAL = 'application/vnd.nal.v1.2021+json';
/**
 * Overwritten by each request, so a test has to await its call before reading it.
 */
let last: Pick<IncomingMessage, 'method' | 'url' | 'headers'> & { readonly body: string };

const server = createServer((request, response) => {
  // The body is read to its end before the answer goes out, so that `last` is complete once the
  // service's promise resolves.
  void text(request).then((body) => {
    last = { method: request.method, url: request.url, headers: request.headers, body };
    // Closing each connection leaves no idle socket that would keep the server open after `close`.
    response.setHeader('connection', 'close').end('{}');
  });
});

beforeAll(async () => {
  // The services must reach this server at the sandbox's URL. That URL has to name a port: without
  // one, `port` would be 0 and the system would pick a free one.
  const port = Number(new URL(process.env.EXPO_PUBLIC_SANDBOX_URL!).port);
  await new Promise<void>((resolve) => server.listen(port, resolve));
  // Set for the whole file, so that the search tests can show that the token is left out.
  setHeader(AUTHORIZATION_NAME, 'Bearer customer');
});
afterAll(() => server.close());

const products = new ProductService();
const market = new MarketplaceProductService();
const nal = new NALProductService();
const search = new SearchService();

// Each row holds the call, the expected path, the body and, for some, the `accept` header. Calls
// without a store or shop expect store 501 and `ecom`.
test.each([
  [
    () => products.productsFromSKU([7, 3]),
    'v3/products/ecom/skuLivePrice?storeId=501&isRuvix=true&sellType=null',
    '[7,3]',
  ],
  [
    () => market.productsFromSKU([7], 12, 'samehour', false, '1P'),
    'v3/products/samehour/skuLivePrice?storeId=12&isRuvix=false&sellType=1P',
    '[7]',
    NAL,
  ],
  [() => products.productsFromIds([7], 12, 'adega'), 'v3/products/adega/livePrice?storeId=12&isRuvix=true', '[7]'],
  [
    () => nal.productsFromIds([7], 12, 'ecom'),
    'v3/products/ecom/livePrice?storeId=12&isRuvix=true&sellType=null',
    '[7]',
    NAL,
  ],
  [() => products.searchProduct(5), 'v4/products/ecom/5/bestPrices?storeId=501&isRuvix=true', '', NAL],
  [() => products.getIdByEan('789'), 'v3/products/ecom/ean', '["789"]'],
  [
    () => products.getInstallmentOptions({ productPrice: 99.9 }),
    'v4/products/ecom/installmentOption?productPrice=99.9',
  ],
  [
    () => products.getInstallmentOptions({ productPrice: 99.9, nurProductPrice: 89 }),
    'v4/products/ecom/installmentOption?productPrice=99.9&nurProductPrice=89',
  ],
])("requests to the store carry the customer's token: %#", async (ask, path, body = '', accept?: string) => {
  await ask();
  expect(last).toMatchObject({
    url: `/api/ecommerce/ru/${path}`,
    body,
    headers: { authorization: 'Bearer customer' },
  });
  // Rows without a media type must not ask for a vendor-specific one.
  if (accept) expect(last.headers.accept).toBe(accept);
  else expect(last.headers.accept).not.toContain('vnd');
});

// The space in the argument has to arrive as `%20`, and nothing may follow it in the URL.
test('the discount with the card is requested from the loyalty offers', async () => {
  await products.checkProductNur('12 3');
  expect(last.url).toMatch(/\/ru\/promotion\/nur\?plu=12%203$/);
});

const keys = 'apikey=sandbox&origin=http%3A%2F%2F';

// Each row lists fragments of the URL. `&` in a term becomes `%26`, so that it doesn't start a new
// parameter, while `filter` goes in as it is and can hold several parameters. A `trackingId` that
// is already encoded isn't encoded again.
test.each([
  [
    () => search.searchProducts({ salesChannel: 12, terms: 'pão & queijo', filter: 'd:1:2&filter=d:3:4' }),
    'search',
    [
      'terms=p%C3%A3o%20%26%20queijo&filter=d:1:2&filter=d:3:4&allowRedirect=false',
      keys,
      'salesChannel=12&salesChannel=catalogmkp',
    ],
  ],
  [
    () => search.searchAllProducts({ salesChannel: 12, terms: 'x', page: 1 }),
    'navigates',
    ['?page=1&fields=search%3Aall&', keys],
  ],
  [
    () => search.hotSites({ name: 'a/b', filters: '&filter=d:1:2' }),
    'hotsites',
    ['name=a%2Fb&filters=&filter=d:1:2&', keys],
  ],
  [() => search.autocomplete({ prefix: 'caf' }), 'autocompletes', ['prefix=caf', keys]],
  [() => search.searchProductsAdegaByCategory({ category: 'tintos' }), 'navigates', ['category=tintos', keys]],
  [() => products.searchProductByEan('789'), 'search', ['?ts=json-rac&w=789']],
  [
    () => search.trackingSearchEvents({ trackingId: 'a%26b' }),
    'clicks',
    ['?apikey=sandbox&trackingId=a%26b&deviceId=', '&source=app&interactionType=PRODUCT_VIEW'],
  ],
])("requests to the search service don't carry the customer's token: %#", async (ask, path, parts) => {
  await ask();
  expect(last.headers.authorization).toBeFalsy();
  expect(last.url).toContain(`/api/search/engage/search/v3/${path}?`);
  // Fragments are checked one by one, which leaves out values such as the device's id.
  for (const part of parts) expect(last.url).toContain(part);
});
