/*
 * Dispatches the fetch action in an app with this hub alone and looks for the request in the
 * sandbox's record.
 */
import { consumptionHabit } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchMyConsumption } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [consumptionHabit]);

test('a request for the savings reaches its back-end', async () => {
  app.dispatch(fetchMyConsumption());
  await vi.waitFor(() =>
    expect(sandbox.requests()).toContainEqual(expect.stringMatching(/^GET \/api\/consumption-habit/)),
  );
  // The answer is not stored.
  expect(app.state().consumptionHabit).toEqual({});
});
