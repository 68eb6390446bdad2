import type { Action, Middleware, MiddlewareAPI } from 'redux';
import { runSaga, type Saga, stdChannel, type Task } from 'redux-saga';

import type { Hub } from '@/core/hub';

interface Area {
  isListening: boolean;
}

/** An earlier action, replayed for areas whose sagas started later. */
class Earlier {
  readonly action: Action;
  readonly areas: ReadonlySet<Area>;

  constructor(action: Action, areas: ReadonlySet<Area>) {
    this.action = action;
    this.areas = areas;
  }
}

type Message = Action | Earlier;
type Taker = ((message: Message) => void) & { cancel?: () => void };
type Matcher = (action: Action) => boolean;

/**
 * Runs the sagas of `areaCount` areas, each as soon as its code has loaded. Every area gets all actions in the order of
 * their dispatch.
 */
export function createSagas(areaCount: number) {
  const channel = stdChannel<Message>();
  const earlier: Action[] = [];
  const tasks: Task[] = [];
  let waiting = areaCount;
  let isOver = false;
  let store: MiddlewareAPI | undefined;

  const middleware: Middleware = (api) => {
    store = api;
    return (next) => (action) => {
      const result = next(action);
      if (waiting > 0) earlier.push(action as Action);
      channel.put(action as Action);
      return result;
    };
  };

  /**
   * Returns the channel of one area: it passes on live actions once the area has caught up, and that area's replays.
   */
  const channelOf = (area: Area) => ({
    ...channel,
    take(taker: Taker, matches: Matcher = () => true) {
      const own: Taker = (message) => taker(message instanceof Earlier ? message.action : message);
      channel.take(own, (message: Message) =>
        message instanceof Earlier
          ? message.areas.has(area) && matches(message.action)
          : area.isListening && matches(message),
      );
      taker.cancel = own.cancel;
    },
  });

  function replayMissedActions(areas: readonly Area[]) {
    const missed = [...earlier];
    for (const area of areas) area.isListening = true;
    waiting -= areas.length;
    if (waiting === 0) earlier.length = 0;
    const listeners = new Set(areas);
    for (const action of missed) channel.put(new Earlier(action, listeners));
  }

  return {
    middleware,

    start(areas: readonly Hub['runSagas'][]) {
      const atOnce: Area[] = [];
      for (const runSagas of areas) {
        const area = { isListening: false };
        const options = { ...store, channel: channelOf(area) };
        const run = <S extends Saga>(saga: S, ...args: Parameters<S>) => {
          const task = runSaga(options, saga, ...args);
          if (isOver) task.cancel();
          tasks.push(task);
          return task;
        };
        const begun = runSagas({ run });
        if (begun) void begun.then(() => replayMissedActions([area]));
        else atOnce.push(area);
      }
      replayMissedActions(atOnce);
    },

    stop() {
      isOver = true;
      for (const task of tasks) task.cancel();
    },
  };
}
