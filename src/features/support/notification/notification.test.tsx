/*
 * Tests the feature as a whole: actions go into a store with the account and notification
 * features, and the sandbox plays back-end, push service and vendors. The checks look at the
 * resulting state, the recorded redirects and the requests or events that the sandbox received.
 * Since sagas answer later, most results are awaited with vi.waitFor. A direct expect follows
 * where the effect is immediate or where nothing should have happened.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useEffect } from 'react';

import settings from '#settings';
import { REDIRECT_DEEP_LINK, redirectDeepLink } from '@/core/links/actions';
import { Message } from '@/core/models/Message';
import { account } from '@/features/account';
import { fetchLoggedUser, removeLoggedUser } from '@/features/account/customer/actions';
import type { PushPayload } from '@/platform/push/push';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { urbanAirship, VENDOR_PUSH_ID } from '@/platform/urbanAirship/urbanAirship';
import { encode } from '@/utils/base64';

import { notification } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  addNewNotification,
  checkNewNotifications,
  fetchNotificationHistory,
  notificationMessage,
  notificationStoreMessage,
  redirectByActionLink,
} from './actions';
import { UrbanAirshipService } from './UrbanAirshipService';
import { useNotification } from './useNotification';
import { ZOVUrbanAirship } from './ZOVUrbanAirship';

/**
 * Route of the back-end's history, used to make exactly this request fail.
 */
const HISTORY = 'GET /api/notification-api/me/push';

// Removes the spies on the remote config, which would otherwise switch later tests to the vendor's
// inbox.
afterEach(() => void vi.restoreAllMocks());

const sandbox = useSandbox();
const app = testApp(sandbox, [account, notification]);
/**
 * A function and not a constant, because the reducer replaces the slice with a new object on each
 * change.
 */
const slice = () => app.state().notification;
/**
 * Reads the count as a screen should: the amount matters only while the flag is set.
 */
const badge = () => (slice().hasUnreadNotifications ? slice().unreadNotificationsAmount : 0);
/**
 * Collects the redirects dispatched so far, so a check on its length also notices a link that
 * opened twice.
 */
const links = () => app.actions.filter(({ type }) => type === REDIRECT_DEEP_LINK);

/**
 * Stands for the home: it listens while mounted, and what listen returns is the effect's cleanup,
 * so unmounting ends it.
 */
function Listener() {
  const listen = useNotification();
  useEffect(listen, [listen]);
  return null;
}

/**
 * Waits until the customer is in the store, because registration of the device waits for that as
 * well.
 */
async function signIn() {
  await app.signIn();
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user).toBeTruthy());
}
async function readHistory() {
  // The reducer sets the loading flag during this dispatch, so the wait below can't end before the
  // response.
  app.dispatch(fetchNotificationHistory());
  await vi.waitFor(() => expect(slice().notificationLoading).toBe(false));
}

test('the badge counts unread messages until the history has loaded', async () => {
  await signIn();
  app.dispatch(checkNewNotifications());
  await vi.waitFor(() => expect(badge()).toBe(3));

  // Fails once only, so the second readHistory in this test succeeds.
  sandbox.fail(HISTORY, { status: 503, times: 1 });
  await readHistory();
  // The failed load leaves the 3 unread messages and an empty list and only sets the error.
  expect([badge(), slice().notificationsError, slice().messages]).toEqual([3, true, []]);

  await readHistory();
  // The successful load resets the count, yet the entry itself still says unread, so that the
  // screen can mark it as new.
  expect([badge(), slice().notificationsError, slice().messages[0]]).toEqual([
    0,
    false,
    expect.objectContaining({
      id: 'n1',
      wasRead: false,
      sendDate: expect.stringMatching(/^\d\d:\d\d \d\d\/\d\d\/\d{4}$/),
    }),
  ]);
  // Counting starts again at 1, not at 4, because the history has reset the amount.
  app.dispatch(addNewNotification());
  expect(badge()).toBe(1);
});

test('a push message opens its link and is stored once, until the history contains it', async () => {
  await signIn();
  // Title and body stand in data and the link in _data, so this also covers the fallbacks of the
  // saga.
  const opened: PushPayload = {
    gcm: { message_id: 'm1' },
    data: { title: 'Oi', body: 'Ofertas' },
    _data: { action: 'https://a.test/meu-desconto' },
  };
  // Dispatched twice on purpose: both taps open the link, but the messageId m1 is stored and
  // counted once.
  app.dispatch(notificationMessage(opened));
  app.dispatch(notificationMessage(opened));
  // Has a title but no body, so the saga stops before the link. That is why two links are expected
  // below and not three.
  app.dispatch(notificationMessage({ gcm: { message_id: 'm2' }, title: 'Sem texto', action: 'https://a.test/x' }));
  const link = redirectDeepLink('https://a.test/meu-desconto');
  expect([links(), slice().messages, badge()]).toEqual([
    [link, link],
    [expect.objectContaining({ messageId: 'm1', title: 'Oi', action: 'https://a.test/meu-desconto' })],
    1,
  ]);

  // Put straight into the store under m3. The history then receives the same title and body under
  // no messageId.
  app.dispatch(notificationStoreMessage(new Message({ messageId: 'm3', title: 'Novidade', body: 'Loja nova' })));
  sandbox.world.push({ title: 'Novidade', body: 'Loja nova' });
  await readHistory();
  // m3 has given way to the history's entry with the same text. m1 isn't part of the history, so
  // it stays and comes first.
  expect(
    slice()
      .messages.map(({ messageId, title }) => [messageId, title])
      .slice(0, 3),
  ).toEqual([
    ['m1', 'Oi'],
    [undefined, 'Novidade'],
    [undefined, expect.stringMatching(/^Feira fresca/)],
  ]);
});

test("a campaign's short link goes through the attribution service", async () => {
  // Built from the settings, so that the link has the domain by which short links are recognized.
  const link = `https://${settings.APPSFLYER_SHORT_LINK_DOMAIN}/x?af_dp=${settings.APPSFLYER_ONELINK_BASE_URL}faq`;
  const events = () => sandbox.events('appsflyer').map(({ event }) => event);
  app.dispatch(notificationMessage({ title: 'a', body: 'b', action: link }));
  await vi.waitFor(() => expect(events()).toEqual(['appOpen']));
  // Messages of the vendor count as well.
  app.dispatch(redirectByActionLink(link, true));
  // Uses toContain, because the event of the first link is still in the list.
  await vi.waitFor(() => expect(events()).toContain('af_opened_from_push_notification'));
  // An empty link must not redirect. The short link hasn't dispatched a redirect either, so the
  // list is still empty.
  app.dispatch(redirectByActionLink('', true));
  expect(links()).toEqual([]);
});

test('a device receives push messages only while its customer is signed in', async () => {
  const { unmount } = app.draw(<Listener />);
  // The listener is already mounted here, so registration has to wait for the customer.
  await signIn();
  await vi.waitFor(() => expect(slice().fcmToken).toMatch(/^browser-/));
  // Looks for a push topic among the live connections, which shows that the device is listening.
  const isHeard = () => sandbox.world.live.topics().some((topic) => topic.includes('/push/'));
  await vi.waitFor(() => expect(isHeard()).toBe(true));

  const message = { title: 'Seu pedido saiu', body: 'Chega hoje', action: '/fale-conosco' };
  // The result is 1 for a registered device and 0 after the sign-out below.
  expect(sandbox.world.push(message)).toBe(1);
  await vi.waitFor(() => expect(badge()).toBe(1));
  // Arrival alone raises the count; the link opens with the click that follows.
  expect(links()).toEqual([]);
  fireEvent.click(screen.getByText('Seu pedido saiu'));
  // The relative link of the message is completed with the address of the app.
  expect(links()).toEqual([redirectDeepLink(`${sandbox.url}/fale-conosco`)]);

  // A tap while the app is closed opens the link at the next start, and only once.
  unmount();
  // Without this wait, the next message could still reach the listener that is about to end.
  await vi.waitFor(() => expect(isHeard()).toBe(false));
  sandbox.world.push({ ...message, action: '/meus-dados', isOpened: true });
  // Mounts twice, yet the total below is 2: one link from the click and one from the tap while
  // closed.
  for (const _ of ['the home mounts', 'and mounts anew']) app.draw(<Listener />).unmount();
  await vi.waitFor(() => expect(links()).toHaveLength(2));

  app.dispatch(removeLoggedUser());
  await vi.waitFor(() => expect(sandbox.requests('logout')).toHaveLength(1));
  // Sent after the logout request, by which time the device has been unregistered.
  expect(sandbox.world.push(message)).toBe(0);
  expect(slice()).toMatchObject({ fcmToken: null, messages: [] });
});

test('a device whose registration failed is registered on the next visit of the home', async () => {
  // The first registration fails and later ones succeed, so the token appears only if the saga
  // tries again.
  sandbox.fail('POST /api/client/customerDevice/v2', { status: 503, times: 1 });
  app.draw(<Listener />);
  await signIn();
  await vi.waitFor(() => expect(sandbox.requests('customerDevice')).toHaveLength(1));
  // Lets the failed response arrive first, so that the saga is already waiting for the action
  // below.
  await sandbox.answered();
  // The home asks for new messages when visited, and this action is what wakes the retry.
  app.dispatch(checkNewNotifications());
  await vi.waitFor(() => expect(slice().fcmToken).toBeTruthy());
  expect(sandbox.world.push({ title: 'Seu pedido saiu', body: 'Chega hoje' })).toBe(1);
});

test('a device receives no more messages even if the back-end missed the sign-out', async () => {
  app.draw(<Listener />);
  await signIn();
  await vi.waitFor(() => expect(slice().fcmToken).toBeTruthy());
  // Has no limit on the number of failures, so the back-end never learns of the sign-out and only
  // the push service can stop the messages.
  sandbox.fail('DELETE /api/client/customerDevice/v2', { status: 503 });
  app.dispatch(removeLoggedUser());
  await vi.waitFor(() => expect(sandbox.world.push({ title: 'Seu pedido saiu', body: 'Chega hoje' })).toBe(0));
});

test("a late response of the inbox isn't shown to the next customer", async () => {
  // Switches on the vendor's inbox alone; every other boolean of the remote config reads as false.
  vi.spyOn(RemoteConfigService, 'getBoolean').mockImplementation((key) => key === 'messageCenterAirshipActive');
  // The inbox belongs to a named user, so the device needs one before it can request messages.
  await UrbanAirshipService.setNamedUser(sandbox.world.accounts.byCpf('52998224725')!.bpartner);
  await signIn();
  // Holds the responses for 300 ms, which leaves time to sign out while both are pending.
  sandbox.fail('GET /api/vendors/urbanAirship/inbox/:user', { holdMs: 300 });
  app.dispatch(fetchNotificationHistory());
  app.dispatch(checkNewNotifications());
  // Two requests are expected, since both the history and the unread count read the inbox.
  await vi.waitFor(() => expect(sandbox.requests('inbox')).toHaveLength(2));
  app.dispatch(removeLoggedUser());
  // Waits for the held responses; checking earlier would pass even if they were still to be shown.
  await sandbox.answered();
  expect([slice().messages, badge()]).toEqual([[], 0]);
});

test("the vendor's inbox can replace the history, and its messages open their links", async () => {
  vi.spyOn(RemoteConfigService, 'getBoolean').mockImplementation((key) => key === 'messageCenterAirshipActive');
  const { bpartner } = sandbox.world.accounts.byCpf('52998224725')!;
  UrbanAirshipService.onSetUrbanAirshipCustomAttributes({ bpartner, firstName: 'Ana', birthDate: '1990-01-01' });
  // Repeats the call with another birth date, as happens when a customer changes the profile.
  UrbanAirshipService.onSetUrbanAirshipCustomAttributes({ bpartner, firstName: 'Ana', birthDate: '1990-02-01' });
  await vi.waitFor(async () => expect(await urbanAirship.getNamedUser()).toBe(bpartner));
  await signIn();
  app.dispatch(checkNewNotifications());
  await vi.waitFor(() => expect(badge()).toBe(3));

  app.draw(<ZOVUrbanAirship />);
  // Encoded the way the vendor sends it: JSON with the campaign's categories, in Base64.
  const metadata = encode(JSON.stringify({ campaigns: { categories: ['natal'] } }));
  // The first entry matches an inbox message and has a readable campaign. The second has an
  // unknown id and metadata that can't be decoded, so it must lead to neither a link nor an event.
  for (const extras of [
    { _uamid: 'n2', 'com.urbanairship.metadata': metadata },
    { _uamid: 'unknown', 'com.urbanairship.metadata': '%' },
  ]) {
    urbanAirship.reportOpened({ [VENDOR_PUSH_ID]: '1', ...extras });
  }
  await vi.waitFor(() => expect(links()).toEqual([redirectDeepLink(`${sandbox.url}/meu-desconto`)]));

  await readHistory();
  expect(slice().messages[0]).toMatchObject({ id: 'n1', body: expect.stringMatching(/^Frutas/), wasRead: false });
  // Reading the history marks the messages at the vendor without waiting, hence the wait for zero.
  await vi.waitFor(async () => expect(await UrbanAirshipService.fetchTotalUnreadNotifications()).toBe(0));
  // With the vendor's inbox active, the back-end's history must not be asked at all.
  expect(sandbox.requests('notification-api')).toEqual([]);

  await vi.waitFor(
    () => expect(sandbox.events('appsflyer').map(({ event }) => event)).toEqual(['pushNotification']),
    5000,
  );
  // Lists the attributes sent so far, including earlier values, because the events pile up.
  const attributes = () =>
    sandbox.events('urbanAirship').flatMap(({ event, payload }) => (event === 'attribute' ? [payload] : []));
  expect(attributes()).toContainEqual({ name: 'first_name', value: 'Ana' });

  // A sign-out removes them from the device and from the vendor.
  app.dispatch(removeLoggedUser());
  await vi.waitFor(
    () =>
      expect(attributes()).toEqual(
        expect.arrayContaining([
          { name: 'first_name', value: '' },
          { name: 'birthday_date', value: '' },
        ]),
      ),
    5000,
  );
  // The local copies must be empty too, or the next customer with the same name would count as
  // unchanged and not be sent.
  expect([await UrbanAirshipService.getFirstNameAsync(), await UrbanAirshipService.getBirthDateAsync()]).toEqual([
    '',
    '',
  ]);
});
