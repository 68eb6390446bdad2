/*
 * Exercises the sandbox's shop, search, special and freight endpoints over HTTP and checks that
 * their answers agree with each other. Most expectations are taken from another response or from
 * the sandbox's own world instead of fixed values, so the product data can change without breaking
 * them. Two helpers send the requests: `ask` for a full address and `vendor` for the search
 * service.
 */
import settings from '#settings';

import { useSandbox } from '../test/sandbox';
import { linePrices } from './prices.ts';

/**
 * Gives the tests direct access to the world behind the endpoints, to look up products and compute
 * expected prices.
 */
const sandbox = useSandbox();
const shop = `${settings.URL_ECOMMERCE}/${settings.BRAND}`;

/**
 * A body makes the request a POST. Without one, JSON.stringify returns undefined and fetch sends a
 * GET with no body. The answer is parsed whatever its status, so error responses must be JSON too.
 */
async function ask(url: string, body?: unknown) {
  const response = await fetch(url, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return { status: response.status, body: (await response.json()) as any };
}
const vendor = (path: string) => ask(`${settings.URL_SEARCH}/${path}`);
/** Returns the names of the products that a search finds. */
async function names(path: string) {
  // The search service identifies products by SKU, hence the lookup with bySku instead of byId.
  const { body } = await vendor(path);
  return (body.products as { id: number }[]).map(({ id }) => sandbox.world.products.bySku(id)!.name);
}

test('a product has the same price on a list, on its page and in a basket', async () => {
  const { all } = sandbox.world.products;
  // The first product of each shelf, and the first with each kind of promotion.
  const kind = ({ offers: [offer] }: (typeof all)[number]) => Object.keys(offer!.promotion ?? {}).join();
  // `kind` joins the promotion's keys, such as "percent,onUnit", and products without a promotion
  // share the empty text. A product is kept if it opens its shelf or is the first of its kind,
  // which covers the variants without requesting the page of every product.
  const some = all.filter(
    (product, i) => product.shelf.products[0] === product || all.findIndex((one) => kind(one) === kind(product)) === i,
  );
  const { body: live } = await ask(
    `${shop}/v3/products/ecom/skuLivePrice?storeId=501&isRuvix=true&sellType=null`,
    some.map(({ sku }) => sku),
  );
  // Without this check, products absent from the response would simply be skipped by the loop
  // below.
  expect(live.content).toHaveLength(some.length);
  for (const { id, price } of live.content) {
    const { body: page } = await ask(`${shop}/v4/products/ecom/${id}/bestPrices?storeId=501&isRuvix=true`);
    expect(page.content).toMatchObject({ id, sellPrice: price });
    const [offer] = page.content.sellInfos;
    expect(offer.sellPrice).toBe(price);
    // The basket's price is calculated for one unit and a member, matching `isRuvix=true` in both
    // requests.
    expect(linePrices(sandbox.world.products.byId(id)!.offers[0]!, 1, true).totalPricePromotion).toBe(price);
  }
});

test('a search forgives accents and one wrong letter, and says what it corrected', async () => {
  expect(await names('search?salesChannel=501&terms=feijao')).toContainEqual(expect.stringContaining('Feijão'));
  // "feijap" differs from "feijão" by its last letter and the accent, so both kinds of tolerance
  // are needed at once.
  const { body } = await vendor('search?salesChannel=501&terms=feijap%20carioca');
  expect(body.queries).toEqual({ queryType: 'corrected', processed: 'feijão carioca' });
  expect(body.size).toBeGreaterThan(0);
  expect((await vendor('search?salesChannel=501&terms=xyzxyz')).status).toBe(404);
});

test('filters, order and pages hold together', async () => {
  // This single large page is the reference for the brand count, the price filter and the walk
  // through small pages below.
  const all = 'search?salesChannel=501&terms=*&resultsPerPage=500&sortBy=ascPrice';
  const { body } = await vendor(all);
  const [brand] = body.filters.find(({ id }: any) => id === 'marca').values;
  // Two `filter` parameters apply together. The brand's size was counted without a filter, so
  // adding the department must not lose any of its products.
  const few = await vendor(`${all}&filter=d:departamento:mercado&filter=d:marca:${brand.id}`);
  expect(few.body.size).toBe(brand.size);
  const cheap = await vendor(`${all}&filter=c:preco:5-10:5:10`);
  expect(cheap.body.size).toBeGreaterThan(0);
  expect(cheap.body.size).toBeLessThan(body.size);

  const seen: number[] = [];
  // `next` starts as true so that the first page is requested; the loop ends when a page reports
  // no next one.
  for (let page = 1, next: unknown = true; next; page += 1) {
    const one = await vendor(`search?salesChannel=501&terms=*&resultsPerPage=7&sortBy=ascPrice&page=${page}`);
    seen.push(...one.body.products.map(({ id }: any) => id));
    next = one.body.pagination.next;
  }
  // Comparing ids in order reveals products repeated or dropped at page borders, which could
  // happen if equal prices were not sorted the same way on each request.
  expect(seen).toEqual(body.products.map(({ id }: any) => id));

  // An error response has no products, so its id is undefined and the status tells the cases
  // apart.
  const first = async (order: string) => {
    const { status, body: page } = await vendor(`search?salesChannel=501&terms=*${order}`);
    return [status, page.products?.[0]?.id];
  };
  expect(await first('&sortBy=relevance')).toEqual(await first(''));
  // The valid name is "ascPrice"; an unknown order is refused rather than ignored.
  expect(await first('&sortBy=priceAsc')).toEqual([400, undefined]);
});

test('every category and shelf of every shop leads to its products', async () => {
  for (const department of ['ecom', 'adega', 'samehour', 'cozivo']) {
    const list = await ask(`${shop}/v3/products/categories/${department}?storeId=501&showSub=true`);
    for (const { uiLink, subCategory } of list.body.content) {
      // The query already has its "?", so `rest` has to begin with "&".
      const get = (link: string, rest = '') =>
        ask(`${shop}/categoria/${department}${link}?storeId=501&qt=500&page=1${rest}`).then(({ body }) => body.content);
      const { products, sideBarMenu, categories } = await get(uiLink);
      expect(categories).toMatchObject([{ uiLink }]);
      const [menu, brands] = sideBarMenu.navList;
      expect(menu).toMatchObject({ id: 'SUBCATEGORY_IN_CATEGORY', title: 'Categoria' });
      expect(menu.navItemList).toHaveLength(subCategory.length);
      const shelves = await Promise.all(menu.navItemList.map((item: any) => get(item.uiLink)));
      // The shelves, joined in menu order, must reproduce the category's list exactly, including
      // the order and all fields of the records.
      expect(shelves.flatMap((shelf) => shelf.products)).toEqual(products);
      // The brand group may be absent, in which case the count is not checked.
      if (brands?.id === 'marca') {
        const [brand] = brands.navItemList;
        expect((await get(uiLink, brand.url.replace('?', '&'))).totalElements).toBe(brand.number);
      }
    }
  }
});

test('each tab and tag of a special has products, and its menu a picture', async () => {
  for (const path of ['churrasco', 'cafe-da-manha', 'adega/festa-da-adega']) {
    const { body } = await ask(`${settings.URL_SPECIAL}/${path}`);
    expect((await fetch(body.bannerImg)).status).toBe(200);
    // Collects the terms of the tabs and of the tags below them, as both lead to a product list.
    const terms = body.menus.flatMap(({ term, submenus }: any) => [term, ...submenus.map((tag: any) => tag.term)]);
    for (const term of terms) {
      const page = await vendor(`hotsites?name=${term}&page=1&resultsPerPage=12&filters=&salesChannel=501`);
      // The term is passed as the message, so a failure names the tab or tag that is empty.
      expect(page.body.size, term).toBeGreaterThan(0);
    }
  }
  expect((await ask(`${settings.URL_SPECIAL}/churrasco-bebidas`)).status).toBe(403);
});

test('freight has a price where the goods get, and says where they do not', async () => {
  const products = [{ id: 13001, quantity: 1 }];
  // Asks the shop and the marketplace for the same goods, in that order. Their answers name the
  // fields differently but must agree on method, cost and days.
  const quotes = (zipCode: string) => [
    ask(`${shop}/delivery/ecom/quote`, { zipCode, storeId: 501, products }),
    ask(`${settings.URL_ECOMMERCE}/marketplace/delivery/v1/${settings.BRAND}/shipping/quote/${zipCode}`, { products }),
  ];
  const [own, others] = await Promise.all(quotes('01310100'));
  const { description, cost, estimateBusinessDays } = own!.body.content.deliveryOptions[0];
  expect(others!.body.content.delivery[0]).toEqual({
    methodName: description,
    total: cost,
    estimateDays: estimateBusinessDays,
  });
  // Both services must refuse this postal code with the same status and message.
  for (const { status, body } of await Promise.all(quotes('70040010'))) {
    expect([status, body.errors.messages[0]]).toEqual([422, 'quote.no.delivery.options']);
  }
});
