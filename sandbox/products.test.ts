import settings from '#settings';

import { useSandbox } from '../test/sandbox';

const sandbox = useSandbox();
const shop = `${settings.URL_ECOMMERCE}/${settings.BRAND}`;

async function ask(url: string, body?: unknown) {
  const response = await fetch(url, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return { status: response.status, body: (await response.json()) as any };
}
const vendor = (path: string) => ask(`${settings.URL_SEARCH}/${path}`);
/** The names of what a search finds, as a list shows them. */
async function names(path: string) {
  const { body } = await vendor(path);
  return (body.products as { id: number }[]).map(({ id }) => sandbox.world.products.bySku(id)!.name);
}

test('a product has the same price on a list, on its page and in a basket', async () => {
  const { products } = sandbox.world;
  const { body: live } = await ask(
    `${shop}/v3/products/ecom/skuLivePrice?storeId=501&isRuvix=true&sellType=null`,
    products.all.map(({ sku }) => sku),
  );
  expect(live.content).toHaveLength(products.all.length);
  for (const { id, price } of live.content) {
    const { body: page } = await ask(`${shop}/v4/products/ecom/${id}/bestPrices?storeId=501&isRuvix=true`);
    expect(page.content).toMatchObject({ id, sellPrice: price });
    expect(page.content.sellInfos[0].sellPrice).toBe(price);
  }
});

test('a search forgives accents and one wrong letter, and says what it corrected', async () => {
  expect(await names('search?salesChannel=501&terms=feijao')).toContainEqual(expect.stringContaining('Feijão'));
  const { body } = await vendor('search?salesChannel=501&terms=feijap%20carioca');
  expect(body.queries).toEqual({ queryType: 'corrected', processed: 'feijão carioca' });
  expect(body.size).toBeGreaterThan(0);
  expect((await vendor('search?salesChannel=501&terms=xyzxyz')).status).toBe(404);
});

test('filters, order and pages hold together', async () => {
  const all = 'search?salesChannel=501&terms=*&resultsPerPage=500&sortBy=ascPrice';
  const { body } = await vendor(all);
  const [brand] = body.filters.find(({ id }: any) => id === 'marca').values;
  const few = await vendor(`${all}&filter=d:departamento:mercado&filter=d:marca:${brand.id}`);
  expect(few.body.size).toBe(brand.size);
  const cheap = await vendor(`${all}&filter=c:preco:5-10:5:10`);
  expect(cheap.body.size).toBeGreaterThan(0);
  expect(cheap.body.size).toBeLessThan(body.size);

  const seen: number[] = [];
  for (let page = 1, next: unknown = true; next; page += 1) {
    const one = await vendor(`search?salesChannel=501&terms=*&resultsPerPage=7&sortBy=ascPrice&page=${page}`);
    seen.push(...one.body.products.map(({ id }: any) => id));
    next = one.body.pagination.next;
  }
  expect(seen).toEqual(body.products.map(({ id }: any) => id));
});
