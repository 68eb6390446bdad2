import type { Task } from 'redux-saga';

import type { Hub } from '@/core/hub';

/**
 * Test files share their workers: an app that went on after its test would move the next one's screens. These hubs come
 * first, and `stop` ends the sagas of all that follow.
 */
export function stoppableSagas() {
  const tasks: Task[] = [];
  let isOver = false;
  const watch = (decidesStart: boolean): Hub => ({
    reducers: {},
    decidesStart,
    runSagas(middleware) {
      const run = middleware.run.bind(middleware);
      middleware.run = ((...saga: Parameters<typeof run>) => {
        const task = run(...saga);
        if (isOver) task.cancel();
        tasks.push(task);
        return task;
      }) as typeof run;
    },
  });
  return {
    watchers: [watch(true), watch(false)],
    stop() {
      isOver = true;
      for (const task of tasks) task.cancel();
    },
  };
}
