import type { World } from '../sandbox/routes.ts';

/**
 * Called before the app starts. Without content the home sends no requests that could use up a test's faults, and shows
 * no notice.
 */
export function leaveHomeEmpty({ banners, settings }: World) {
  const { home } = settings.homeDefault as { readonly home: { sections: unknown[] } };
  home.sections = [];
  banners['modal-alert'] = [];
}
