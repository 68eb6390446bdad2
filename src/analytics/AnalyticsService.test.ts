/*
 * Checks what reaches the SDKs after `dispatchEvent`: whose customer id an event has, which fields
 * are removed, how a failing SDK is contained and which screens the route history keeps. Most
 * tests send to Firebase and read the result back through `reported`. The customer and the route
 * history live in module variables, so they outlast a test; the hooks end the session to reset the
 * customer, but the history carries over.
 */
import { emitter } from '@/core/emitter';
import { ZOVAnalyticsSdksEnum as SDK } from '@/core/enums/ZOVAnalyticsSdksEnum';
import { registerToken, removeToken } from '@/core/http/token';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { smartlook } from '@/platform/smartlook/smartlook';
import { flushEvents } from '@/platform/vendors/sendToVendor';

import { useSandbox } from '../../test/sandbox';
import { trackedEvents } from '../../test/trackedEvents';
import { AnalyticsService } from './AnalyticsService';
import { routes, updateRoutesHistory } from './routeHistory';

const sandbox = useSandbox();
const { SEND_CUSTOMER_TO_ANALYTICS, SEND_OPEN_SCREEN } = AnalyticsService;
const toFirebase = { sdks: [SDK.Firebase] };

/**
 * Puts the event's name and its payload into one flat object, so that a test can compare both at
 * once.
 */
const reported = async () =>
  (await trackedEvents(sandbox, 'firebase')).map(({ event, payload }): Record<string, unknown> => ({
    event,
    ...payload,
  }));

let stopListening = () => {};
beforeEach(async () => {
  // Flushing comes before emptying the list, so that late events of an earlier test don't count in
  // the next one.
  await flushEvents();
  sandbox.world.tracked.length = 0;
  stopListening = AnalyticsService.initializeListener();
});
afterEach(async () => {
  // The session must end while the listener is still subscribed, since the listener is what resets
  // the customer. The other way round, the next test would start with this one's customer.
  await removeToken();
  stopListening();
  vi.restoreAllMocks();
});

test('an event contains the current customer, never the previous one', async () => {
  // The made-up id must lose: `track` spreads `data` first and writes `cliente_id` after it.
  AnalyticsService.dispatchEvent('before sign-in', { data: { cliente_id: 'made up' }, ...toFirebase });

  await registerToken('Bearer one');
  AnalyticsService.dispatchEvent('before the record', toFirebase);
  AnalyticsService.dispatchEvent('with its own id', { customerId: 7, ...toFirebase });
  emitter.emit(SEND_CUSTOMER_TO_ANALYTICS, { id: 7, bpartner: '0012' });
  AnalyticsService.dispatchEvent('signed in', toFirebase);

  await removeToken();
  AnalyticsService.dispatchEvent('signed out', toFirebase);
  await registerToken('Bearer two');
  AnalyticsService.dispatchEvent('next, before the record', toFirebase);
  emitter.emit(SEND_CUSTOMER_TO_ANALYTICS, { id: 8 });
  AnalyticsService.dispatchEvent('next', toFirebase);

  const who = (await reported()).map(({ event, ...fields }) => [event, fields.cliente_id, fields.bpartner]);
  // Two of the seven events are missing because a token was set while no customer id was known.
  // Without a customer, the id is the text "undefined" and `bpartner` the text "null". The last
  // row has "undefined" for `bpartner` because a new record replaces the old one entirely, so
  // "0012" doesn't survive.
  expect(who).toEqual([
    ['before sign-in', 'undefined', 'null'],
    ['with its own id', '7', 'null'],
    ['signed in', '7', '0012'],
    ['signed out', 'undefined', 'null'],
    ['next', '8', 'undefined'],
  ]);
});

test('no personal data leaves the app', async () => {
  const basket = { id: 3, zipCode: '04567000', deliveryAddress: { street: 'Rua A' }, coupons: ['X'] };
  AnalyticsService.dispatchEvent('cart', {
    data: {
      basket,
      cpf: '12345678909',
      emailConfirmation: 'a@b.com',
      phoneList: ['11912345678'],
      cliente_cep: '04567000',
      item: 'Olá ana@casa.com, CPF 123.456.789-09',
      searchTerm: '(11) 91234-5678 12345678909 7891000100103',
      transaction_id: '12345678909',
      // The field name contains a product category.
      descricao_md_CelulareseTelefones: 'Carregador',
    },
    ...toFirebase,
  });
  const [event] = await reported();
  expect(event).toMatchObject({
    basket: { id: 3, coupons: ['X'] },
    cliente_cep: '04567000',
    item: 'Olá ***, CPF ***',
    searchTerm: '*** *** 7891000100103',
    transaction_id: '12345678909',
    descricao_md_CelulareseTelefones: 'Carregador',
  });
  // `toMatchObject` ignores extra fields, even inside `basket`, so the removed ones need a check
  // of their own.
  expect(JSON.stringify(event)).not.toMatch(/Rua A|zipCode|a@b|"cpf"|phoneList/);
});

test('an SDK that throws or changes its payload affects neither the other SDKs nor the caller', async () => {
  const broken = vi.spyOn(smartlook, 'trackCustomEvent').mockImplementation((_, properties) => {
    (properties as { list: number[] }).list.push(2);
    throw new Error('broken SDK');
  });
  const circle: Record<string, unknown> = {};
  circle.circle = circle;
  // `JSON.stringify` throws on a cycle. The event is lost, but the caller doesn't notice.
  AnalyticsService.dispatchEvent('impossible', { data: circle, ...toFirebase });
  // Smartlook comes first and adds 2 to its list; Firebase must still get `[1]`.
  AnalyticsService.dispatchEvent('shared', { data: { list: [1] }, sdks: [SDK.Smartlook, SDK.GA, SDK.Firebase] });
  expect(await reported()).toMatchObject([{ event: 'shared', list: [1] }]);
  expect(broken).toHaveBeenCalledOnce();
});

test('the route history contains the last two screens and the content of the current one', () => {
  const shown = { sku: '1' };
  emitter.emit(SEND_OPEN_SCREEN, { currentRouteName: 'home', previousRouteName: '' });
  updateRoutesHistory({ name: 'product', params: { analyticParams: shown } });
  emitter.emit(SEND_OPEN_SCREEN, { currentRouteName: ECOM_STACK.TAB_NAME, previousRouteName: 'product' });
  updateRoutesHistory({ name: 'product' });
  expect(routes).toEqual({
    currentRoute: { name: 'product', params: shown },
    previousRoute: { name: 'home', params: {} },
  });

  // A different screen with the same params still reports them.
  updateRoutesHistory({ name: 'other', params: { analyticParams: { ...shown } } });
  expect(routes.currentRoute.params).toEqual(shown);

  // With the manual flag the history changes during the call, so the next lines can check it
  // without waiting.
  AnalyticsService.dispatchEvent('open_screen', {
    data: { screenName: 'other', shouldUpdateRouteManually: true, currentRoute: { name: 'other', params: {} } },
  });
  expect(routes.currentRoute).toEqual({ name: 'other', params: {} });
  expect(routes.previousRoute.name).toBe('product');
});
