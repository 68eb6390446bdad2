/*
 * Runs `cancelWhen` on a real channel, once with the restart before the answer and once with the
 * answer alone.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { call, take } from 'typed-redux-saga';

import { cancelWhen } from './saga';

test('cancels a worker on a restart action, unless it has finished', async () => {
  const channel = stdChannel();
  const arrived: string[] = [];
  function* loadPage(page: string) {
    yield* take('ANSWER');
    arrived.push(page);
  }
  const load = (page: string) =>
    runSaga({ channel }, function* () {
      return yield* call(cancelWhen(loadPage, ['FILTER', 'LEFT']), page);
    }).toPromise();

  const late = load('late');
  channel.put({ type: 'FILTER' });
  // Comes after the cancellation: a worker that was still listening would add "late" to `arrived`,
  // which the last assertion rules out.
  channel.put({ type: 'ANSWER' });
  expect(await late).toEqual({ type: 'FILTER' });

  const timely = load('timely');
  channel.put({ type: 'ANSWER' });
  expect(await timely).toBeUndefined();
  expect(arrived).toEqual(['timely']);
});
