import { type Feature, ok } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** The short links of campaigns: what stands behind "/l/", and the address it leads to. */
    dynamicLinks: Map<string, string>;
  }
}

/** The service behind short links. The app asks it at the first start with one. */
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
