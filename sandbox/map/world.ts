/*
 * Draws one tile of the world map as SVG: water, then land and Brazil, then the cities on top. The
 * outlines are whole paths that a transform scales and shifts to the tile. Cities are projected to
 * pixels one by one outside that transform, so dots and names keep their size at every zoom level.
 */
import { brazil, land, WORLD } from './land.ts';
import { ground, SIZE, type Tile } from './tile.ts';

const paint = { water: '#b7dcf0', land: '#eef1ee', brazil: '#f8faf6', border: '#c9d3cd', city: '#5c6670' };

const cities: readonly (readonly [name: string, latitude: number, longitude: number, fromZoom: number])[] = [
  ['São Paulo', -23.55, -46.63, 3],
  ['Brasília', -15.79, -47.88, 3],
  ['Salvador', -12.97, -38.5, 4],
  ['Fortaleza', -3.73, -38.52, 4],
  ['Manaus', -3.12, -60.02, 4],
  ['Porto Alegre', -30.03, -51.23, 4],
  ['Recife', -8.05, -34.9, 5],
  ['Rio de Janeiro', -22.91, -43.2, 5],
  ['Belo Horizonte', -19.92, -43.94, 5],
  ['Curitiba', -25.43, -49.27, 5],
  ['Belém', -1.46, -48.49, 5],
  ['Goiânia', -16.69, -49.25, 6],
  ['Cuiabá', -15.6, -56.1, 5],
  ['Campo Grande', -20.44, -54.65, 5],
  ['Florianópolis', -27.59, -48.55, 6],
  ['Vitória', -20.32, -40.34, 6],
  ['Natal', -5.79, -35.21, 6],
  ['São Luís', -2.53, -44.3, 5],
  ['Teresina', -5.09, -42.8, 6],
  ['Campinas', -22.91, -47.06, 7],
  ['Santos', -23.96, -46.33, 7],
];

/** Continents, Brazil and its cities. */
export function drawWorld({ x, y, z }: Tile) {
  const side = SIZE * 2 ** z;
  // Pixels per unit of the outlines. Dividing the border's width by it cancels the transform,
  // which leaves a border of one pixel.
  const scale = side / WORLD;
  const outlines = [
    `<path d="${land}" fill="${paint.land}"/>`,
    `<path d="${brazil}" fill="${paint.brazil}" stroke="${paint.border}" stroke-width="${1 / scale}"/>`,
  ];
  const names = cities.flatMap(([name, latitude, longitude, fromZoom]) => {
    const sine = Math.sin((latitude * Math.PI) / 180);
    // Position in the whole world's pixels minus the tile's origin. São Paulo at zoom 3 lies at
    // 758.7 of 2048, so at 246.7 on column 2 and at -9.3 on column 3.
    const left = ((longitude + 180) / 360) * side - x * SIZE;
    const top = (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * side - y * SIZE;
    // Keeps cities up to two tiles away, because a name can run across an edge and each tile draws
    // its own part.
    if (z < fromZoom || Math.abs(left) > 2 * SIZE || Math.abs(top) > 2 * SIZE) return [];
    return [`<circle cx="${left}" cy="${top}" r="2.5"/>`, `<text x="${left + 7}" y="${top + 4}">${name}</text>`];
  });
  return [
    ground(paint.water),
    `<g transform="translate(${-x * SIZE} ${-y * SIZE}) scale(${scale})">${outlines.join('')}</g>`,
    `<g fill="${paint.city}" stroke="${paint.brazil}" stroke-width="3" stroke-linejoin="round" paint-order="stroke" `,
    `font-family="Roboto, sans-serif" font-weight="500" font-size="12">${names.join('')}</g>`,
  ].join('');
}
