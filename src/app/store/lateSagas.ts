import type { Action } from 'redux';
import createSagaMiddleware, { stdChannel } from 'redux-saga';

/** A middleware whose sagas may start long after the store: they are then told what was dispatched meanwhile. */
export function createLateSagaMiddleware() {
  const channel = stdChannel<Action>();
  const tell = channel.put;
  const missed: Action[] = [];
  channel.put = (action) => void missed.push(action);
  return {
    middleware: createSagaMiddleware({ channel }),
    /** Called once its sagas run. */
    catchUp() {
      channel.put = tell;
      for (const action of missed.splice(0)) tell(action);
    },
  };
}
