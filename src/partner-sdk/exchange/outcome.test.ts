/*
 * Tests that `submitOnce` holds back a repeated operation, both while the first is running and
 * after a request with an unclear result. The requests are mocks, so no page or server is
 * involved.
 */
import { HttpError } from '../services/client';
import { submitOnce } from './outcome';

test('an operation that two windows send in the same instant runs once', async () => {
  const send = vi.fn(() => Promise.resolve({ status: 200, data: undefined, headers: new Headers() }));
  // Neither call is awaited before the other starts. The second finds the operation running and
  // resolves to `isUnknown` without calling `send`.
  const outcomes = await Promise.all([submitOnce('prize 1', send, {}), submitOnce('prize 1', send, {})]);
  expect([outcomes, send.mock.calls.length]).toEqual([[{ status: 200 }, { isUnknown: true }], 1]);
});

test('sends an operation again a minute after a server error if the points weren’t loaded before', async () => {
  const send = vi.fn(async () => ({ status: 200, data: {}, headers: new Headers() }));
  send.mockRejectedValueOnce(new HttpError({ status: 500, data: {}, headers: new Headers() }));
  expect(await submitOnce('cancellation 1', send, {})).toEqual({ isUnknown: true });
  const { now } = Date;
  // Uses the saved `now`, since calling `Date.now` here would recurse. After the minute, a record
  // without points leaves nothing to compare, so the operation is sent.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  onTestFinished(() => clock.mockRestore());
  expect(await submitOnce('cancellation 1', send, {})).toEqual({ status: 200 });
});
