/*
 * Picks a fixed banner and target page from the last part of the ad unit's path.
 */
import type { BannerName } from '../../pictures/banners.ts';
import { type Feature, ok } from '../../routes.ts';

const byPlacement: Readonly<Record<string, readonly [banner: BannerName, page: string]>> = {
  tvflash1: ['anuncio-cafe', '/web/'],
  tvflash2: ['anuncio-vinho', '/web/adega/'],
  inline: ['anuncio-cafe', '/web/'],
  footer: ['anuncio-limpeza', '/web/'],
  header: ['anuncio-vinho', '/web/adega/'],
};

/** The ad network: an ad unit's path ends in its place on the screen. */
export const ads: Feature = () => ({
  'GET /api/vendors/ads': ({ query }) => {
    // A unit that ends in `/footer` gets the banner for cleaning products. Places without an entry
    // in the table get a 404, so a new place must be added there.
    const ad = byPlacement[query.get('unit')?.split('/').at(-1) ?? ''];
    if (!ad) return { status: 404, body: { message: 'no such ad unit' } };
    return ok({ image: `{origin}/api/image/banners/${ad[0]}.svg`, link: `{origin}${ad[1]}` });
  },
});
