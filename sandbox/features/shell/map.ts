/*
 * Serves square map tiles as SVG, taking zoom, column and row from the address and handing them to
 * one of two drawing functions.
 */
import { SIZE } from '../../map/tile.ts';
import { drawTown } from '../../map/town.ts';
import { drawWorld } from '../../map/world.ts';
import type { Feature } from '../../routes.ts';

/** The map behind a browser's markers: countries from afar, and streets, which are made up, from near. */
export const map: Feature = () => ({
  'GET /api/map/:z/:x/:y': ({ params }) => {
    const [z, x, y] = [params.z, params.x, params.y!.replace(/\.svg$/, '')].map(Number) as [number, number, number];
    // At z = 3 a side has 8 tiles, so x and y run from 0 to 7. Text that is no number becomes NaN
    // and fails here too.
    const isTile = [x, y].every((place) => Number.isInteger(place) && place >= 0 && place < 2 ** z);
    if (!isTile || z > 20) return { status: 404, body: { message: 'no such tile' } };
    const drawing = z < 9 ? drawWorld({ x, y, z }) : drawTown({ x, y, z });
    return {
      status: 200,
      body: `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${drawing}</svg>`,
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
    };
  },
});
