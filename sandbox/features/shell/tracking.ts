import { type Feature, ok } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** What brought a customer to install the app, as the attribution service tells it at the first launch. */
    install: { af_status: 'Organic' | 'Non-organic'; af_dp?: string };
  }
}

const pixel = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64');

/** Trackers with an address of their own. What they get stands with the vendors' events. */
export const tracking: Feature = (world) => {
  world.install = { af_status: 'Organic' };
  const keep = (sdk: string, event: string, payload: unknown) => {
    world.tracked.push({ time: new Date().toISOString(), sdk, event, payload });
    return ok();
  };
  return {
    'GET /api/vendors/appsflyer/conversion': () => ok(world.install),
    'POST /api/adverio': ({ body }) => keep('adverio', String(body?.type), body),
    'POST /api/linx/v7/events/views/product': ({ body }) => keep('linx', 'views/product', body),
    // The firm that rates shops gets a purchase with the request for a picture.
    'GET /api/ebit/bitrate/banners/b19045.gif': ({ query, headers }) => {
      if (headers.authorization) return { status: 400, body: { message: 'not for a ratings firm' } };
      keep('ebit', 'order', Object.fromEntries(query));
      return { status: 200, body: pixel, headers: { 'content-type': 'image/gif' } };
    },
    // Pairs after the last slash, each value encoded by itself.
    'GET /api/floodlight/ddm/activity/*': ({ path, headers }) => {
      if (headers.uniqueid || headers.authorization) return { status: 400, body: { message: 'not for an ad server' } };
      const pairs = path.slice(path.lastIndexOf('/') + 1).split(';');
      const fields = pairs.map((pair) => pair.split(/=(.*)/s, 2).map(decodeURIComponent) as [string, string]);
      return keep('floodlight', 'activity', Object.fromEntries(fields));
    },
  };
};
