/*
 * Follows the banners of the home pages and smaller shops to check that what they show and open
 * exists in the sandbox. Each test reads banners through `ask`, which signs in as the first
 * customer, and then requests their pictures and most targets through `status`, without a token.
 * The addresses are built from the same settings throughout.
 */
import settings from '#settings';

import { useSandbox } from '../test/sandbox';

const sandbox = useSandbox();
const shop = `${settings.URL_ECOMMERCE}/${settings.BRAND}`;
/**
 * Signs in anew for each request. The body is parsed only after a successful response, so a
 * refused request gives undefined instead of a parsing error.
 */
const ask = async (url: string) => {
  const { accounts } = sandbox.world;
  const authorization = `Bearer ${accounts.signIn(accounts.customers[0]!).access_token}`;
  const response = await fetch(url, { headers: { authorization } });
  return { status: response.status, body: response.ok ? ((await response.json()) as any) : undefined };
};
const status = async (url: string) => (await fetch(url)).status;

test.each([
  ['the main shop', settings.CMS_PAGE_ECOM_ID, 'ecom'],
  ['the wine store', settings.CMS_PAGE_ADEGA_ID, 'adega'],
])('every banner of the home of %s has a picture and leads somewhere', async (_shop, page, department) => {
  const { body } = await ask(`${shop}/catalog-page/${page}/SP`);
  expect(body).toMatchObject({ id: page, department });
  const blocks = body.structure.content.flatMap((section: any) => section.content);
  // Blocks without `data` contribute nothing, so other kinds of content may stand between the
  // banners.
  const banners = blocks.flatMap((block: any) => block.attributes?.data ?? []);
  // Without this minimum, a page with no banners would pass, as the list of failures below would
  // be empty too.
  expect(banners.length).toBeGreaterThan(5);
  const check = async ({ name, image }: any) => {
    const { url, type, value } = image.buyOnline;
    const special = `${settings.URL_SPECIAL}/${department === 'adega' ? 'adega/' : ''}${value}`;
    // Translates a banner's type and value into the address that must respond. A new type of
    // banner needs an entry here, or there is no address to request.
    const opens: Record<string, string> = {
      special,
      product: `${shop}/v4/products/${department}/${value}/bestPrices?storeId=501&isRuvix=true`,
      category: `${shop}/categoria/${department}/${value}?storeId=501&p=0&qt=10`,
      link: value,
    };
    return [name, await status(url), await status(opens[type]!)];
  };
  const checked = await Promise.all(banners.map(check));
  // Comparing the failures with an empty list makes the test print the name and both statuses of
  // each broken banner.
  expect(checked.filter(([, picture, target]) => picture !== 200 || target !== 200)).toEqual([]);
});

test('the banners of the smaller shops have pictures and name categories that exist', async () => {
  const groups = {
    samehour: [settings.SAME_HOUR_SLIDE_BANNER_GROUP_ID, settings.SAME_HOUR_SUPER_BANNER_GROUP_ID],
    cozivo: [settings.COZIVO_SLIDE_BANNER_GROUP_ID, settings.COZIVO_SUPER_BANNER_GROUP_ID],
  };
  // The keys double as the department in the category address below.
  for (const [department, ids] of Object.entries(groups)) {
    for (const id of ids) {
      const { body } = await ask(`${shop}/catalog-banner/${id}/?storeId=501`);
      expect(body.results.length).toBeGreaterThan(0);
      for (const { image } of body.results) {
        // Keeps what follows `categoria` in the link, including its leading slash, which is why
        // the address below has none between department and path.
        const path = image.mobile.link.split('categoria')[1];
        expect(await status(image.mobile.url)).toBe(200);
        expect(await status(`${shop}/categoria/${department}${path}?storeId=501&page=1`)).toBe(200);
      }
    }
  }
  for (const key of ['01', '02', '03']) {
    const { body } = await ask(`${shop}/v2/products/banner/adega/adega-home/adega-arroba-mobile-${key}?storeId=501`);
    const [{ link, mediaPath }] = body.content;
    expect(await status(mediaPath)).toBe(200);
    // The link's last segment names the category. It is encoded because a space or an ampersand
    // would otherwise change the query.
    const category = encodeURIComponent(link.split('/').at(-1));
    const found = await ask(`${settings.URL_SEARCH}/navigates?salesChannel=501&category=${category}`);
    expect(found.body.size).toBeGreaterThan(0);
  }
  expect(sandbox.world.log).toEqual([]);
});
