import { submitOnce } from './outcome';

test('an operation that two windows send in the same instant runs once', async () => {
  const send = vi.fn(() => Promise.resolve({ status: 200, data: undefined, headers: new Headers() }));
  const outcomes = await Promise.all([submitOnce('prize 1', send, {}), submitOnce('prize 1', send, {})]);
  expect([outcomes, send.mock.calls.length]).toEqual([[{ status: 200 }, { isUnknown: true }], 1]);
});
