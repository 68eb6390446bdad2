/*
 * Sends events through the public analytics classes and checks what each SDK or service receives
 * in the sandbox. The services start once, before all tests. `show` opens a screen and so sets the
 * route that later events refer to, which makes the order of calls within a test significant. The
 * same two products and one order serve several receivers, because each encodes prices, ids and
 * separators differently.
 */
import settings from '#settings';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';

import { useSandbox } from '../../../test/sandbox';
import { trackedEvents } from '../../../test/trackedEvents';
import { AnalyticsService } from '../AnalyticsService';
import { CartAnalytics } from '../events/CartAnalytics';
import { CheckoutAnalytics } from '../events/CheckoutAnalytics';
import { DeliveryAnalytics } from '../events/DeliveryAnalytics';
import { LoginAnalytics } from '../events/LoginAnalytics';
import { NavigationAnalytics } from '../events/NavigationAnalytics';
import { ProductAnalytics } from '../events/ProductAnalytics';
import { AdobeAnalyticsService } from '../services/AdobeAnalyticsService';
import { AdverioTracking } from '../services/AdverioTracking';
import { AppsFlyerService } from '../services/AppsFlyerService';

const sandbox = useSandbox();
const { SCREEN } = ECOM_STACK;
const { ECOM } = ZOVAppProductEnum;

/**
 * The semicolon in the name and the space in the tag show how each receiver encodes them.
 */
const wine = {
  id: 71,
  sku: '123',
  name: 'Vinho Tinto; seco',
  sellPrice: 39.9,
  priceFrom: 50,
  stock: true,
  validOnStore: true,
  sponsoredTag: 'a b',
  shelfList: [{ name: 'Bebidas' }],
};
/**
 * Contrasts with the wine: a separator in the sku, no stock, no earlier price, and a seller id
 * without a sell type, which makes it "3p".
 */
const glass = { id: 72, sku: '4;5', name: 'Taça', sellPrice: 12, stock: false, sellerId: 9 };

/**
 * The promotional lines add up to the subtotal: 3 × 35.7 + 12 = 119.1. The differing `totalPrice`
 * of 150 would reveal a revenue taken from the wrong field.
 */
const order = {
  content: {
    id: 900,
    basketGroupBaseId: 55,
    productList: [
      { ...wine, quantity: 3, unitPrice: 39.9, unitPricePromotion: 35.7 },
      { ...glass, quantity: 1, unitPrice: 12 },
    ],
    subtotalPromotion: 119.1,
    totalPrice: 150,
    freightPricePromotion: 0.1,
    barrelHourIni: '08:00',
    barrelHourEnd: '10:00',
    deliveryType: 'ENTREGA EXPRESS',
  },
};

/**
 * Opens a screen whose page content lies under `analyticParams`. `further` is spread last, so it
 * can add or replace top-level fields.
 */
const show = (name: string, analyticParams?: object, further = {}) =>
  NavigationAnalytics.openScreen({
    screenName: name,
    shouldUpdateRouteManually: true,
    currentRoute: { name, params: { analyticParams } },
    ...further,
  });

// The retail media service needs its `init` before any route can be stored or event sent.
beforeAll(() => {
  AdobeAnalyticsService.init();
  AppsFlyerService.init();
  AdverioTracking.init();
});

test("Adobe receives page names without the app product, followed by the page's content", async () => {
  show(SCREEN.PRODUCTS_LIST, { categoryLink: '/Bebidas/Vinhos Finos' });
  show(SCREEN.PRODUCT_DETAIL, { sku: '123', name: 'Vinho Tinto' }, { storeId: 5, bannersImpression: 'b' });
  // Screens arrive as "state" entries and actions under another name, so the filter leaves the two
  // page views.
  const [list, product] = (await trackedEvents(sandbox, 'adobe')).filter(({ event }) => event === 'state');
  expect(list?.payload.name).toBe('ecommerce:categoria:bebidas:vinhos-finos');
  // The previous page still has its content suffix, so the params of the earlier route must be
  // kept along with its name. `nome_tela` keeps the app product prefix that the page name loses.
  expect(product?.payload).toMatchObject({
    name: 'ecommerce:produto:123:vinho-tinto',
    data: {
      'p.previousPage': 'ecommerce:categoria:bebidas:vinhos-finos',
      'p.pageType': 'pdp',
      'p.bannerImpression': 'b',
      nome_tela: SCREEN.PRODUCT_DETAIL,
      app_origin: ECOM,
      loja_id: 5,
    },
  });
  // The store id is renamed to `loja_id`, not sent under both names.
  expect(product?.payload.data).not.toHaveProperty('storeId');
});

test('Adobe receives actions with products, delivery options and sections as texts', async () => {
  // Makes the results page current, which gives the add-to-cart action below its origin "busca".
  show(SCREEN.RESULT);
  // The wine's promotion lowers 39.9 to 35. The glass has the same discount type but no
  // promotional price, so its sell price of 12 remains.
  const percentOff = { discountType: 'promo_percent', productPromotion: { unitPrice: 35 } };
  ProductAnalytics.searchProduct({
    term: 'vinho',
    productsCount: 2,
    products: [
      { ...wine, ...percentOff },
      { ...glass, ...percentOff, productPromotion: {} },
    ],
  });
  ProductAnalytics.addToCart({ product: wine, quantity: 1, appOrigin: ECOM });
  LoginAnalytics.Login({ loginMethod: 'google.com', customerId: 7 });
  const tracks = { name: 'ENTREGA TRADICIONAL', storeId: 5 };
  DeliveryAnalytics.selectDeliveryType({
    selectedOption: tracks,
    availableOptions: [tracks, { name: 'PRA JÁ', storeId: 6 }],
  });
  CartAnalytics.openCart({
    productList: [{ ...wine, unitPrice: 10, quantity: 3 }],
    sections: ['a', 'b', 'c'],
    screenName: 'Carrinho',
  });
  ProductAnalytics.removeFromCart({ product: wine, quantity: 3, appOrigin: ECOM });
  // Adobe drops events it has no handling for, so this name must be absent from the list below.
  AnalyticsService.dispatchEvent('nobody knows it');

  // Skips the page view of the results screen, which leaves the actions and the cart's own page
  // view in order of calls.
  const all = (await trackedEvents(sandbox, 'adobe')).slice(1).map(({ payload }) => payload);
  expect(all.map(({ name }) => name)).toEqual([
    'search',
    'cartAdd',
    'login',
    'shippingSelect',
    'Carrinho',
    'remove_from_cart',
  ]);
  const [search, added, login, shipping, cart, removed] = all.map(({ data }) => data);
  // Each product lists final price, earlier price, stock flag and impression, the last without a
  // value. The glass shows the fallbacks: both prices are 12, and the semicolon in its sku becomes
  // %3B so that it does not start a new field.
  expect(search).toMatchObject({
    's.term': 'vinho',
    '&&products':
      ';123;0;35;event24=35|event23=50|event27=0|event14;evar43=1p|evar51=0,' +
      ';4%3B5;0;12;event24=12|event23=12|event27=1|event14;evar43=3p|evar51=9',
  });
  // No events were requested, yet the empty field keeps its separator, so the variables stay in
  // sixth place.
  expect(added).toMatchObject({ '&&products': ';123;0;39.9;;evar41=busca|evar43=1p|evar51=0' });
  expect(login).toMatchObject({ 'login.loginMethod': 'google', 'u.userIDEcom': '7' });
  // Each option becomes store id and kebab-case name, joined by commas. `toEqual` also rules out
  // the common page and customer fields here.
  expect(shipping).toEqual({
    shippingOption: '5:entrega-tradicional,6:pra-ja',
    shippingSelected: '5:entrega-tradicional',
  });
  // Three sections give the key its ending 3, and the last of them counts as the previous screen.
  // The line total is 3 × 10 = 30.
  expect(cart).toMatchObject({ secao_nivel03: 'Carrinho', '&&products': ';123;3;30', nome_tela_anterior: 'c' });
  expect(removed).toEqual({ '&&products': ';123;3;119.7', app_origin: ECOM });
});

test('Firebase receives every section of a screen', async () => {
  // Twelve sections go past the single digits: the key keeps its fixed 0, so the twelfth is
  // `secao_nivel012`.
  show('home', undefined, { sections: Array.from({ length: 12 }, (_, i) => `s${i + 1}`) });
  const [view] = await trackedEvents(sandbox, 'firebase');
  expect(view?.payload).toMatchObject({ secao_nivel01: 's1', secao_nivel09: 's9', secao_nivel012: 's12' });
});

test('a purchase is reported to AppsFlyer, the pixel and the retail media service', async () => {
  // The empty second order must not produce a purchase of its own.
  CheckoutAnalytics.onFinishCheckout([order, {}], ECOM);
  const bought = (await trackedEvents(sandbox, 'appsflyer')).filter(({ event }) => event === 'af_purchase');
  expect(bought).toHaveLength(1);
  // AppsFlyer gets the basket group's id, while the other two receivers get the order id 900. The
  // price is the promotional one if there is one, or else the unit price. Revenue is subtotal plus
  // freight: 119.1 + 0.1 = 119.2.
  expect(bought[0]?.payload.values).toMatchObject({
    af_order_id: 55,
    af_quantity: [3, 1],
    af_price: [35.7, 12],
    af_content_id: ['71', '72'],
    af_revenue: 119.2,
    periodo_entrega: '08:00 - 10:00',
  });

  await vi.waitFor(() => expect(sandbox.events('adverio')).toHaveLength(1), 4000);
  // Prices here are line totals: 3 × 35.7 = 107.1.
  expect(sandbox.events('adverio')[0]?.payload).toMatchObject({
    type: 'PURCHASE',
    url: `${settings.URL_ORIGIN}checkout`,
    partnerId: settings.ADVERIO_PARTNER_ID,
    orderId: '900',
    lproduct: [
      { productId: '123', quantity: 3, price: 107.1 },
      { productId: '4;5', quantity: 1, price: 12 },
    ],
  });
  // `qty` counts the purchase as one, while `u7` adds up the pieces: 3 + 1 = 4. The consent
  // placeholder must arrive unreplaced.
  expect(sandbox.events('floodlight')[0]?.payload).toMatchObject({
    qty: '1',
    transaction_id: '900',
    ord: '900',
    u1: '123,4;5',
    u2: '3,1',
    u5: 'Vinho-Tinto;-seco,Taça',
    u7: '4',
    dc_rdid: '',
    gdpr: '${GDPR}',
  });
});

test('the retail media service receives the page on which a grocery product was seen', async () => {
  AdverioTracking.onPageChange(SCREEN.HOME, SCREEN.SEARCH);
  // This search must not be reported, since the final count allows for two events only.
  ProductAnalytics.sponsoredSearch({ term: 'too early', page: 0, appOrigin: ECOM });
  await trackedEvents(sandbox, 'adverio');
  // Leaving the search screen stores no previous route, so the home screen from the first change
  // remains.
  AdverioTracking.onPageChange(SCREEN.SEARCH, SCREEN.RESULT);
  expect(AdverioTracking.getStorageRoute()).toEqual({ previousRoute: SCREEN.HOME, currentRoute: SCREEN.RESULT });

  const added = { product: wine, quantity: 1, route: SCREEN.RESULT };
  const search = { lastSearchTerm: 'vinho & queijo', currentPage: 1 };
  // Of these three calls only the first is reported: the second product is already in the cart,
  // and the third belongs to another app product.
  ProductAnalytics.addToCart({ ...added, search, appOrigin: ECOM });
  ProductAnalytics.addToCart({ ...added, search, appOrigin: ECOM, isProductOnCart: wine });
  ProductAnalytics.addToCart({ ...added, search, appOrigin: ZOVAppProductEnum.ADEGA });
  ProductAnalytics.productDetail({ ...wine, urlDetails: '/produto/123/vinho', sellInfos: [wine] }, ECOM);
  await trackedEvents(sandbox, 'adverio');
  await vi.waitFor(() => expect(sandbox.events('adverio')).toHaveLength(2), 4000);

  // Prices are in cents, so 39.9 becomes 3990. Page 1 of the search appears as p=0 in the address,
  // and the sponsored tag follows as an encoded fragment.
  expect(sandbox.events('adverio').map(({ payload }) => payload)).toMatchObject([
    {
      type: 'ADD_TO_BASKET',
      url: `${settings.URL_ORIGIN}busca?terms=vinho%20%26%20queijo&p=0#sw=a%20b`,
      price: 3990,
      displayedStock: 1,
      originType: 'SEARCH',
    },
    { type: 'PRODUCT', url: `${settings.URL_ORIGIN}produto/123/vinho#sw=a%20b`, price: 3990 },
  ]);
});
