import { type Feature, ok } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** Targets of the campaigns' short links, by the name after "/l/". */
    dynamicLinks: Map<string, string>;
  }
}

/** Resolves short links. The app requests it at the first start with one. */
export const links: Feature = (world) => {
  world.dynamicLinks = new Map([['premios', '{origin}/meus-premios']]);
  return {
    'GET /api/vendors/dynamic-links': ({ query }) => {
      const name = /\/l\/([^?#]+)/.exec(query.get('link') ?? '')?.[1] ?? '';
      const url = world.dynamicLinks.get(name);
      return url ? ok({ url }) : { status: 404, body: { message: 'no such link' } };
    },
  };
};
