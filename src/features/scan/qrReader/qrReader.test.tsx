/*
 * Runs the reader inside the whole app against a simulated back-end. A scan is simulated by
 * dispatching a code's text, so the camera isn't needed; `scanCode` then waits until the reader is
 * idle and returns its alert. What follows is checked in the state, on the current screen, in the
 * recorded requests or in the app's alerts. The sandbox answers the requests and can be told to
 * fail a route, which is how the error cases are made.
 */
import { fireEvent, screen } from '@testing-library/react';

import settings from '#settings';
import { NetInfoService } from '@/core/device/NetInfoService';
import { getText } from '@/core/getText';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { jumpToQrCodeReader } from '@/core/navigation/rootNavigation';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import * as codeDetector from '@/platform/camera/codeDetector';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { goToScanAndGo } from '../scanStore/entry/actions';
import { qrReaderStart } from './actions';

/**
 * Route of the request that identifies a store, in the form that `sandbox.fail` takes.
 */
const PARAMETERS = 'GET /api/ecommerce/:brand/sx/parameter/store/storeId/:store/extension/:extension';
const { SCREEN } = SCAN_AND_GO_STACK;

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * A function, since a value read once would miss the changes that later actions make to the state.
 */
const reader = () => app.state().qrReader;
const parameterRequests = () => sandbox.requests('/sx/parameter/');

async function scanCode(text: string) {
  app.dispatch(qrReaderStart(text));
  // Relies on the start action having raised `isLoading` by the time `dispatch` returns; otherwise
  // the wait would end before the code is handled. The limit exceeds the default of one second, as
  // one scan may need several requests in a row.
  await vi.waitFor(() => expect(reader().isLoading).toBe(false), { timeout: 5000 });
  return reader().errorObj;
}
/**
 * Writes the single quotes that `fieldsOf` has to replace. The null `extensionId` still counts as
 * present and stands for extension 1.
 */
const storeCode = (storeId: number | string) => `{'storeId': ${JSON.stringify(storeId)}, 'extensionId': null}`;

beforeEach(async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
});
// Gives the next test the real functions again in place of the spies.
afterEach(() => vi.restoreAllMocks());

test("a store's QR code opens a cart, the tutorial once, and the screen for what the store offers", async () => {
  // Store 105 leads straight to the coffee menu, so the tutorial is still unseen when store 102 is
  // scanned.
  expect(await scanCode(storeCode(105))).toBeNull();
  await app.shown(SCREEN.MENU_COFFEE);
  expect(await scanCode(storeCode(102))).toBeNull();
  await app.shown(SCREEN.TUTORIAL_SCREEN);
  const { scanStore, scanCart, user } = app.state();
  expect(scanStore).toMatchObject({ currentMode: 'SCAN_GO', storeInfo: { name: 'Pinheiros', storeId: 102 } });
  expect(scanCart.actual?.productList).toEqual([]);
  expect(scanCart.basketGroupInfo).toMatchObject({ id: scanCart.actual?.basketGroupId, customerId: user.user?.id });
  // The subscription follows the cart on its own, hence the wait. The topic consists of the
  // group's brand, customer and id.
  await vi.waitFor(() => {
    const { brand, customerId, id } = scanCart.basketGroupInfo!;
    expect(sandbox.world.live.topics()).toContain(`/topic/mkp-${brand}-${customerId}-${id}`);
  });

  app.dispatch(goToScanAndGo());
  await app.shown(SCREEN.SCAN_PRODUCT);
  expect(await scanCode(storeCode(101))).toBeNull();
  // Store 101 ends on the same screen as the store before it, so only the new mode proves that the
  // scan took effect. It has to be awaited before the screen is checked.
  await vi.waitFor(() => expect(app.state().scanStore.currentMode).toBe('SCAN_GO_VIRTUAL_MENU'));
  await app.shown(SCREEN.SCAN_PRODUCT);
  expect(app.state().scanStore.parameters).toMatchObject({ hasAlcoholicBeverageValidation: true });
});

test("the request for a store contains the phone's position, and escapes the QR code's fields", async () => {
  const position = { coords: { latitude: -23.5, longitude: -46.6 } };
  const geolocation = { getCurrentPosition: (found: (one: object) => void) => found(position) };
  // The stub inherits from the real navigator and overrides `geolocation` alone.
  vi.stubGlobal('navigator', Object.create(navigator, { geolocation: { value: geolocation } }));
  vi.spyOn(NetInfoService, 'fetch').mockImplementation((onState) =>
    onState({ type: 'wifi', isConnected: true, details: { ssid: 'Loja & Café' } }),
  );
  // A spy without an implementation still sends the requests and only records their addresses.
  const sent = vi.spyOn(globalThis, 'fetch');
  // This id brings a path and a query of its own; unescaped, they would change the meaning of the
  // address.
  await scanCode(storeCode('102/extension/1?wifiName=x'));
  // Shop and go builds its address elsewhere, so it is checked separately: with plain slashes this
  // id would lead to another route.
  await scanCode('{"shopgo": true, "storeId": "../../baskets"}');
  // Returns what follows `path` in the first recorded address that contains it. For other
  // addresses `split` yields a single part, so index 1 is undefined and they are skipped.
  const addressOf = (path: string) =>
    sent.mock.calls.map(([url]) => (url as string).split(path)[1]).find((rest) => rest !== undefined);
  expect(addressOf('/sx/parameter/store/storeId/')).toBe(
    '102%2Fextension%2F1%3FwifiName%3Dx/extension/1?wifiName=Loja%20%26%20Caf%C3%A9&lat=-23.5&lng=-46.6',
  );
  expect(addressOf('/v2/stores/')).toMatch(/^\w+\/\.\.%2F\.\.%2Fbaskets$/);
});

test('a QR code that is refused shows the reason and changes nothing', async () => {
  const unavailable = 'scan:store-communication:scan-unavailable-alert:title';
  const invalid = 'common:invalid-qr-code';
  // The texts fail at different points: the first isn't JSON, the second names neither an
  // extension nor a till, and the other three parse but aren't an object with a `storeId`.
  for (const text of ['duas palavras', '{"storeId": 102}', '[1]', 'null', '{"extensionId": 1}']) {
    expect(await scanCode(text)).toMatchObject({ text: invalid });
  }
  // Codes that can't be understood are refused before the back-end is asked.
  expect(parameterRequests()).toEqual([]);
  expect(await scanCode(storeCode(103))).toMatchObject({
    title: unavailable,
    text: 'scan:store-communication:scan-unavailable-alert:text',
  });
  expect(await scanCode(storeCode(110))).toMatchObject({ title: unavailable, text: expect.stringContaining('amanhã') });
  // `times: 1` confines the failure to one request, so that the next case starts with a working
  // route.
  sandbox.fail(PARAMETERS, { drop: true, times: 1 });
  expect(await scanCode(storeCode(102))).toMatchObject({ title: unavailable, text: 'error:connection' });
  // A successful response without content counts as an invalid code, not as a lost connection.
  sandbox.fail(PARAMETERS, { status: 200, body: {}, times: 1 });
  expect(await scanCode(storeCode(102))).toMatchObject({ text: invalid });
  expect(app.state().scanStore.currentMode).toBeNull();

  // Here the store is identified and only creating its cart fails. Even so, neither a cart nor
  // another screen may remain.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/create', { status: 500, times: 1 });
  expect(await scanCode(storeCode(102))).toMatchObject({ text: 'scan-and-go:qr-reader:error:set-up' });
  expect(app.state().scanCart.actual).toBeNull();
  expect(app.screen()).toBe('Início');
});

test('a page of the brand opens in the app, any other in the browser after a question', async () => {
  const site = settings.URL_SITE;
  // Maps each scanned text to the address that the web view must get. The scheme first becomes
  // https and then that of `URL_ORIGIN`, which is http in the tests. The second entry shows that
  // the scheme's case is ignored while the path's case is kept. The brochure is only tested where
  // a short link is configured.
  const pages: Record<string, string> = {
    [`${site}/ofertas`]: `http://${site}/ofertas`,
    [`HTTPS://${site}/A`]: `http://${site}/A`,
    ...(settings.URL_BROCHURE_SHORT_LINK && { [settings.URL_BROCHURE_SHORT_LINK]: settings.URL_DIGITAL_BROCHURE }),
  };
  for (const [text, uri] of Object.entries(pages)) {
    expect(await scanCode(text)).toBeNull();
    await app.shown('webview');
    expect(app.params()).toMatchObject({ uri });
    goBack();
  }

  // The detector's WebAssembly file can only be loaded in a browser.
  vi.spyOn(codeDetector, 'codeDetector').mockReturnValue({ detect: async () => [] } as never);
  // The question is drawn by the reader's own screen, so that screen must be open, unlike for the
  // pages above.
  jumpToQrCodeReader();
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  await scanCode('www.exemplo.com.br/ofertas');
  await screen.findByText('Este código abre uma página de www.exemplo.com.br no seu navegador.');
  // Nothing may open before the button is pressed.
  expect([app.screen(), opened.mock.calls]).toEqual(['leitor-qr-code', []]);
  fireEvent.click(screen.getByRole('button', { name: 'Continuar' }));
  expect(opened).toHaveBeenCalledWith('https://www.exemplo.com.br/ofertas', '_blank', 'noopener');
  expect(reader().errorObj).toBeNull();
  replaceToHome();
  await app.shown('Início');
});

test("a till's QR code identifies the customer, and an alert shows the result", async () => {
  const till = '{"storeId": 101, "posId": "7"}';
  // The reader's own alert stays null for a till, as the result appears among the app's alerts
  // instead.
  expect(await scanCode(till)).toBeNull();
  expect(sandbox.world.atTill).toMatchObject([{ storeId: 101, posId: '7' }]);
  await vi.waitFor(() => expect(app.alerts).toHaveLength(1));
  expect(getText(app.alerts[0]!.title)).toBe('Cliente identificado');
  app.alerts[0]!.onConfirm?.();
  await vi.waitFor(() => expect(app.state().mobilePayment.identifiedAlert).toBe(false));

  sandbox.fail('POST /api/mobile-payment/:brand/conversation', { status: 500, times: 1 });
  await scanCode(till);
  await vi.waitFor(() => expect(app.alerts).toHaveLength(2));
  expect(getText(app.alerts[1]!.title)).toBe('Dificuldade para ler');
});

// No code was scanned, so the state holds no mode to choose a screen by.
test('a visit without a store ends at the home, with an alert', async () => {
  app.dispatch(goToScanAndGo());
  await vi.waitFor(() => expect(app.alerts[0]).toMatchObject({ text: 'scan:store-communication:mode-not-found' }));
  await app.shown('Início');
});
