/*
 * Maps each product name to a shape, its colours and an optional word, and turns an entry into SVG
 * markup. `drawGood` reads the entry, looks up its drawing function in `shapes` and lays the
 * result over a shadow. It returns a bare fragment without an `svg` element, so the caller has to
 * wrap it.
 */
import { shapes } from './shapes.ts';

/**
 * Items go by position, so a `text` needs a `second` before it. The shape must be a key of
 * `shapes`, which `satisfies` checks for every line below.
 */
type Good = readonly [shape: keyof typeof shapes, color: string, second?: string, text?: string];

/** What the shops sell, as it is drawn. A feature that needs another product adds a line. */
export const goods = {
  abacate: ['avocado', '#4B6B2A', '#DCE88A'],
  acucar: ['bag', '#2D7DD2', '#F4F6FA', 'Açúcar'],
  agua: ['flask', '#A9DDF3', '#1F7FBF', 'Água'],
  alface: ['leaves', '#7CBF45', '#4F9A35'],
  arroz: ['bag', '#E4572E', '#F7E8C8', 'Arroz'],
  azeite: ['bottle', '#6B7A1E', '#C8A02B', 'Azeite'],
  banana: ['banana', '#FFD23F'],
  biscoito: ['box', '#D7263D', '#F4B942', 'Biscoito'],
  cafe: ['bag', '#4B2E1E', '#C98B3C', 'Café'],
  carne: ['tray', '#B8323C', '#F3C6C2', 'Picanha'],
  cenoura: ['carrot', '#F58A1F'],
  cerveja: ['can', '#E0A100', '#8C2F14', 'Pilsen'],
  chocolate: ['bar', '#5A3220', '#D9A441', 'Cacau'],
  'creme-dental': ['box', '#1B9AAA', '#E63946', 'Menta'],
  detergente: ['flask', '#7ED957', '#1E8449', 'Coco'],
  espumante: ['bottle', '#2F5D3A', '#D4AF37', 'Brut'],
  farinha: ['bag', '#C9772B', '#FFF3DC', 'Trigo'],
  feijao: ['bag', '#7A1F2B', '#E9C9A0', 'Feijão'],
  frango: ['tray', '#F2B8A0', '#FFE3D6', 'Frango'],
  geleia: ['jar', '#A3123F', '#E8B04A', 'Morango'],
  iogurte: ['tub', '#E85D8A', '#FFD1DF', 'Iogurte'],
  laranja: ['orange', '#F7931E'],
  leite: ['carton', '#2E86DE', '#1B5FA8', 'Leite'],
  maca: ['apple', '#D62839'],
  macarrao: ['bag', '#F4B400', '#1E6B3A', 'Massa'],
  manteiga: ['tub', '#F3C623', '#D35400', 'Manteiga'],
  mel: ['jar', '#E69A17', '#7A4A12', 'Mel'],
  'molho-de-tomate': ['can', '#C8281E', '#3E8E36', 'Tomate'],
  oleo: ['flask', '#F5C542', '#D35400', 'Soja'],
  ovos: ['eggs', '#E8B98A', '#8FA3AD'],
  pao: ['bread', '#D08B3E', '#F3D19C'],
  'papel-higienico': ['rolls', '#6C63C7', '#B9B4F0', 'Macio'],
  queijo: ['cheese', '#FFD65C', '#F5BE2E'],
  refrigerante: ['can', '#C1121F', '#FFFFFF', 'Cola'],
  sabao: ['box', '#3A5BC7', '#7FE0D2', 'Lava'],
  shampoo: ['pump', '#2A9D8F', '#264653', 'Aloe'],
  suco: ['carton', '#F77F00', '#D62828', 'Suco'],
  tomate: ['tomato', '#E03A2A'],
  'vinho-branco': ['bottle', '#B9C36A', '#5B7F3A', 'Branco'],
  'vinho-rose': ['bottle', '#F0A6A0', '#B5566B', 'Rosé'],
  'vinho-tinto': ['bottle', '#3B1226', '#8E1B3A', 'Malbec'],
} as const satisfies Record<string, Good>;

export type GoodName = keyof typeof goods;

/** A product on its shadow. */
export function drawGood(name: GoodName) {
  // The cast widens entries of different lengths to one tuple type with optional items. `banana`
  // has just two, so `second` becomes '#FFD23F' as well and `text` is empty.
  const [shape, color, second = color, text = ''] = goods[name] as Good;
  // The text goes before the second colour here, unlike in the table: `arroz` calls `bag` with
  // '#E4572E', 'Arroz', '#F7E8C8'. The shadow comes first so that the product covers it.
  return `<ellipse cx="100" cy="186" rx="62" ry="7" opacity=".13"/>${shapes[shape](color, text, second)}`;
}
