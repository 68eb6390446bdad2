/*
 * Paints one tile of the world map: water, land, Brazil with its border, then city dots and names.
 * Outlines are scaled from their own units by a canvas transform, which is undone before the
 * cities, so that dots and text keep their size in pixels at any zoom.
 */
import type { Tile } from './ground';
import { brazil, land, WORLD } from './land';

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

/**
 * Parsed at the first tile and shared by later ones.
 */
let outlines: { land: Path2D; brazil: Path2D } | undefined;

/** Continents, Brazil and its cities. */
export function drawWorld(canvas: CanvasRenderingContext2D, { x, y, z, size }: Tile) {
  outlines ??= { land: new Path2D(land), brazil: new Path2D(brazil) };
  const scale = (size * 2 ** z) / WORLD;
  canvas.fillStyle = paint.water;
  canvas.fillRect(0, 0, size, size);

  canvas.save();
  // Moves in pixels, so it must come before the scaling.
  canvas.translate(-x * size, -y * size);
  canvas.scale(scale, scale);
  canvas.fillStyle = paint.land;
  canvas.fill(outlines.land);
  canvas.fillStyle = paint.brazil;
  canvas.fill(outlines.brazil);
  canvas.strokeStyle = paint.border;
  // Cancels the scale, for a border one pixel wide.
  canvas.lineWidth = 1 / scale;
  canvas.stroke(outlines.brazil);
  canvas.restore();

  canvas.font = '500 12px Roboto-Medium, sans-serif';
  canvas.textBaseline = 'middle';
  canvas.lineJoin = 'round';
  for (const [name, latitude, longitude, fromZoom] of cities) {
    // Cities outside the tile aren't skipped, since a name may reach in from a neighbour. At zoom
    // 3 and size 256, São Paulo lies at 246.7 on tile column 2, and its name continues on column
    // 3.
    if (z < fromZoom) continue;
    const sine = Math.sin((latitude * Math.PI) / 180);
    const left = ((longitude + 180) / 360) * size * 2 ** z - x * size;
    // The Web Mercator projection: the equator falls at 0.5 of the world's height, and northern
    // latitudes above it.
    const top = (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size * 2 ** z - y * size;
    canvas.fillStyle = paint.city;
    canvas.beginPath();
    canvas.arc(left, top, 2.5, 0, 2 * Math.PI);
    canvas.fill();
    canvas.strokeStyle = paint.brazil;
    canvas.lineWidth = 3;
    // The light outline goes beneath the text, to keep it legible across borders.
    canvas.strokeText(name, left + 7, top);
    canvas.fillText(name, left + 7, top);
  }
}
