/*
 * Gives tests and developers a view of the world's messages and log, and lets them list, add or
 * clear its faults.
 */
import { type Fault, type Feature, ok } from '../../routes.ts';

/** What a developer or a test looks at and switches. */
export const controls: Feature = (world) => ({
  'GET /__messages': () => ok(world.messages),
  'GET /__log': () => ok(world.log),
  'GET /__faults': () => ok(world.faults),
  'POST /__faults': ({ body }) => {
    const faults = (Array.isArray(body) ? body : [body]) as Fault[];
    // One entry without a path rejects the whole batch, before any is added.
    if (!faults.every((fault) => typeof fault?.path === 'string')) {
      return { status: 400, body: { message: 'a fault names a path' } };
    }
    world.faults.push(...faults);
    return ok(world.faults);
  },
  'DELETE /__faults': () => {
    world.faults.length = 0;
    return ok(world.faults);
  },
});
