import { type Feature, ok } from '../../routes.ts';

/** Collects what the app would send to the vendors of tracking, crash reporting and the like. */
export const vendors: Feature = (world) => ({
  'POST /api/vendors/:sdk': ({ params, body }) => {
    const now = new Date().toISOString();
    for (const one of Array.isArray(body) ? body : [body]) {
      const known = typeof one?.event === 'string' ? one : { event: '', payload: one };
      world.tracked.push({ time: known.time ?? now, sdk: params.sdk!, event: known.event, payload: known.payload });
    }
    return ok();
  },
  'GET /__events': ({ query }) => {
    const sdk = query.get('sdk');
    return ok(world.tracked.filter((one) => !sdk || one.sdk === sdk));
  },
  'DELETE /__events': () => {
    world.tracked.length = 0;
    return ok(world.tracked);
  },
});
