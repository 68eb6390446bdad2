/*
 * Tests fetching and joining events against a sandbox, through the real saga and reducer. One
 * customer joins the same event four times: accepted, refused, failed with a message and failed
 * without a response.
 */
import { account } from '@/features/account';

import { events } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchEventsButtons, persistEvent, setCurrentEvent } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, events]);
const slice = () => app.state().eventsCore;

test('a customer can join an event once, and sees the reason for a refusal', async () => {
  await app.signIn('52998224725');
  app.dispatch(fetchEventsButtons());
  await vi.waitFor(() => expect(slice().eventsButtons).toHaveLength(1));
  const [event] = slice().eventsButtons;
  expect(event).toMatchObject({ eventCode: 'CHURRASCO', imageModal: expect.stringContaining(sandbox.url) });

  // Sets the event anew each time, because every outcome clears it. The loading flag rises
  // synchronously with the dispatch, so it can be checked at once.
  const joinEvent = async () => {
    app.dispatch(setCurrentEvent(event!));
    app.dispatch(persistEvent({ event_code: event!.eventCode }));
    expect(slice().isPersistingCurrentEvent).toBe(true);
    await vi.waitFor(() => expect(slice().isPersistingCurrentEvent).toBe(false));
  };
  await joinEvent();
  expect(slice()).toMatchObject({ currentEvent: null, prizeRetrieveModal: event, errorPersisting: null });
  await joinEvent();
  expect(slice().errorPersisting).toEqual({ message: 'Você já participou deste evento.' });
  // A refusal goes to the state only, not to a toast.
  expect(app.toasts).toEqual([]);

  sandbox.fail('POST /api/events/promote-events', { status: 503, body: { message: 'Volte mais tarde.' }, times: 1 });
  await joinEvent();
  sandbox.fail('POST /api/events/promote-events', { drop: true });
  await joinEvent();
  // The 503 brings its own message; the dropped connection has none, so the general key is shown.
  expect(app.toasts).toEqual(['Volte mais tarde.', 'error:unexpected']);
  expect(slice()).toMatchObject({ eventsButtons: [event], currentEvent: null, errorPersisting: null });
});
