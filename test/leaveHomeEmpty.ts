import type { World } from '../sandbox/routes.ts';

/**
 * Called before the app starts: the home asks for nothing, so that faults meet the requests that they are meant for, and
 * no notice lies over it.
 */
export function leaveHomeEmpty({ banners, settings }: World) {
  const { home } = settings.homeDefault as { readonly home: { sections: unknown[] } };
  home.sections = [];
  banners['modal-alert'] = [];
}
