/*
 * Runs the sagas and reducers of the till identification against a simulated back-end, with
 * actions dispatched directly instead of through screens. A spy on the navigation records the
 * names of opened routes. Each test dispatches an action and then waits for the slice, the
 * recorded routes or the toasts to change. The customer is signed in and the record emptied before
 * each test.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { navigationRef } from '@/core/navigation/navigationRef';
import { TAB } from '@/core/navigation/rootRoutes';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';

import { mobilePayment } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { handleMobilePaymentNavigation, resetQrCodeAlerts, sendQrCode } from './actions';
import { setInformationType } from './MobilePaymentInformationReducer';

const CPF = '52998224725';
const TILL = { storeId: 101, posId: '7' };
const CONVERSATION = 'POST /api/mobile-payment/:brand/conversation';
const { SCREEN } = FIDELITY_STACK;

const sandbox = useSandbox();
const app = testApp(sandbox, [account, mobilePayment]);
const slice = () => app.state().mobilePayment;

let opened: string[];
beforeEach(async () => {
  opened = [];
  // Nothing really opens, as the spy takes the place of the dispatch. An action with a name is
  // recorded by it; one that carries a list of routes is recorded by the first of them.
  vi.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { name, routes } = (action as { payload?: { name?: string; routes?: { name: string }[] } }).payload ?? {};
    opened.push(name ?? routes![0]!.name);
  });
  await app.signIn();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('the customer is identified for half a minute after the newest code', async () => {
  // The faked clock also moves on with real time, so that timers used along the way aren't frozen
  // while the test waits for a response.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  const identify = async (times: number) => {
    app.dispatch(sendQrCode(TILL));
    expect(slice().loading).toBe(true);
    // On the second call the slice still holds the first success, so the number of identifications
    // received is what shows that the new request arrived.
    await vi.waitFor(() => expect(sandbox.world.atTill).toHaveLength(times));
    await vi.waitFor(() => expect(slice()).toMatchObject({ loading: false, identified: true, identifiedAlert: true }));
  };
  await identify(1);
  expect(sandbox.world.atTill).toEqual([{ cpf: CPF, ...TILL }]);
  await vi.advanceTimersByTimeAsync(20_000);
  await identify(2);
  await vi.advanceTimersByTimeAsync(20_000);
  // The codes were sent at about 0 and 20 seconds, and it is now about 40. The first period would
  // have ended at 30, so the customer is still identified only because the second code cancelled
  // it.
  expect(slice().identified).toBe(true);
  await vi.advanceTimersByTimeAsync(10_000);
  // At about 50 seconds the second period is over too. The alert flag doesn't depend on that time
  // and waits for resetQrCodeAlerts.
  expect(slice()).toMatchObject({ identified: false, identifiedAlert: true });
});

test("a refused code ends the identification, and a response can't overwrite the slice's own fields", async () => {
  // `stores` and `showCamera` belong to the slice and must keep their values, while `ticket` is
  // unknown to it and gets added.
  sandbox.fail(CONVERSATION, { status: 200, body: { stores: 'none', showCamera: true, ticket: 5 }, times: 1 });
  app.dispatch(sendQrCode(TILL));
  await vi.waitFor(() => expect(slice()).toMatchObject({ identified: true, stores: [], showCamera: false, ticket: 5 }));
  sandbox.fail(CONVERSATION, { drop: true, times: 1 });
  app.dispatch(sendQrCode(TILL));
  await vi.waitFor(() =>
    expect(slice()).toMatchObject({ identified: false, loading: false, qrcodeAlertVisible: true }),
  );
  app.dispatch(resetQrCodeAlerts());
  expect(slice()).toMatchObject({ identifiedAlert: false, qrcodeAlertVisible: false });
});

test('the tutorial opens first and once, afterwards the reader or the notice', async () => {
  app.dispatch(handleMobilePaymentNavigation());
  await vi.waitFor(() => expect(opened).toEqual([SCREEN.TUTORIAL_IDENTIFICATION]));
  // The key is also the stored value, since the saga only tests whether there is some text under
  // it.
  expect(await StorageService.getString(ZOVStorageEnum.TUTORIAL_IDENTIFICATION)).toBe('TUTORIAL_IDENTIFICATION');
  app.dispatch(handleMobilePaymentNavigation());
  await vi.waitFor(() => expect(opened.at(-1)).toBe(TAB.TAB_QR));

  app.dispatch(sendQrCode(TILL));
  await vi.waitFor(() => expect(slice().identified).toBe(true));
  // The identification has already set identifiedAlert. Without this reset the wait below would
  // pass at once and prove nothing about the navigation.
  app.dispatch(resetQrCodeAlerts());
  // Counted after the identification, which itself navigates home.
  const before = opened.length;
  app.dispatch(handleMobilePaymentNavigation());
  await vi.waitFor(() => expect(slice().identifiedAlert).toBe(true));
  expect(opened).toHaveLength(before);
});

test('a help page opens once it is loaded', async () => {
  const help = () => app.state().mobilePaymentInformation;
  app.dispatch(setInformationType('mobile_payment'));
  await vi.waitFor(() => expect(opened).toEqual([SCREEN.INFORMATION]));
  const { json } = help();
  expect(json.elements?.[0]?.type).toBe('title');
  app.dispatch(setInformationType('gone'));
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:information']));
  // `current` already names the page that failed, while `json` is still the page loaded before it.
  expect(help()).toEqual({ current: 'gone', json });
  expect(opened).toHaveLength(1);
});
