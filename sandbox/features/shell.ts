/*
 * Serves the configuration that other features have collected in `world`, and renews sessions.
 * Settings, themes and toggles are read at each request, so later changes are included. Remote
 * config values go out as strings: `true` becomes "true".
 */
import { content, type Feature, ok } from '../routes.ts';

/** What the app asks for at every start. */
export const shell: Feature = (world) => {
  // Adds to the existing object instead of replacing it, so settings from other features survive.
  Object.assign(world.settings, {
    isAppUnderMaintenance: false,
    faq_url: `/web/faq`,
  });
  return {
    'GET /api/static/:file': ({ params }) => {
      // The name must match in full, with `ru` or `ke` in the middle; the part after it does not
      // change the answer.
      if (/^settings_(ru|ke)_\w+\.json$/.test(params.file!)) return ok(world.settings);
      if (/^themes_(ru|ke)_\w+\.json$/.test(params.file!)) return ok({ themes: world.themes });
      return { status: 404, body: {} };
    },
    'GET /api/information/:file': ({ params }) => {
      const file = world.information[params.file!.replace(/\.json$/, '')];
      return file === undefined ? { status: 404, body: {} } : ok(file);
    },
    'GET /api/remote-config/:brand': () =>
      ok(
        Object.fromEntries(
          Object.entries(world.remoteConfig).map(([key, value]) => [
            key,
            typeof value === 'string' ? value : JSON.stringify(value),
          ]),
        ),
      ),
    'GET /api/ecommerce/:brand/featureToggle': () => ok(world.featureToggles),
    'POST /api/ecommerce/:brand/user/refreshToken': ({ query }) => {
      const session = world.accounts.renew(query.get('refresh_token') ?? '');
      return session
        ? content(session)
        : { status: 401, body: { details: { error: 'invalid_grant', error_description: 'Invalid refresh token' } } };
    },
  };
};
