import { geometric, rounded, slanted } from './letters.ts';
import { at, type Drawing, word } from './svg.ts';

const leaf = (d: string, fill: string) =>
  `<path d="${d}" fill="${fill}" stroke="${fill}" stroke-width="3" stroke-linejoin="round"/>`;

/** Two leaves that make a "v", 88 wide and 83 high, standing on a baseline at 0. */
export const sprout = (left: string, right: string) =>
  leaf('M38-1.500C13-6.500 0-25.500 2-53.500C26-51.500 40-32.500 38-1.500Z', left) +
  leaf('M43-1.500C38-41.500 51-71.500 85-81.500C90-39.500 74-9.500 43-1.500Z', right);

/** A "K" of a bar, a sun-coloured petal and a sea-coloured one, 94 wide and 84 high, standing on a baseline at 0. */
export const petals = (bar: string, upper: string, lower: string) =>
  `<g transform="skewX(-10)"><rect y="-84" width="22" height="84" rx="8" fill="${bar}"/>` +
  leaf('M30.500-44C31.500-70 50-82.500 78-82.500C79-56 59.500-41 30.500-44Z', upper) +
  leaf('M30.500-37C61.500-40 83-27 84-1.500C53-1.500 32-12 30.500-37Z', lower) +
  '</g>';

interface Greens {
  letters: string;
  leaf: string;
  dot: string;
}

/** Sets the first chain's words, with the sprout as "v" and a fruit as the dot of the "i". */
function sprouting(before: string, after: string, colors: Greens): Drawing {
  const start = word(rounded, before, colors.letters);
  const end = word(rounded, after, colors.letters);
  const x = start.width + 76;
  const fruit = after.startsWith('ı') ? `<circle cx="14" cy="-66" r="9.500" fill="${colors.dot}"/>` : '';
  return {
    width: x + end.width - 2,
    height: 77,
    body: at(
      -2,
      75.5,
      start.body + at(start.width + 0.5, 0, sprout(colors.letters, colors.leaf), 0.85) + at(x, 0, end.body + fruit),
    ),
  };
}

export const ruvena = (colors: Greens) => sprouting('ru', 'ena', colors);
export const ruvix = (colors: Greens) => sprouting('ru', 'ıx', colors);

/** The programme's logo beside members' prices, with "cliente" above the low letters. */
export function clienteRuvix(colors: Greens): Drawing {
  const programme = ruvix(colors);
  const client = word(rounded, 'cliente', colors.letters);
  return { ...programme, height: 112, body: at(0, 35, programme.body) + at(0, 34, client.body, 0.46) };
}

interface Reds {
  letters: string;
  sun: string;
  sea: string;
}

export function kelmar({ letters, sun, sea }: Reds): Drawing {
  const rest = word(slanted, 'elmar', letters);
  return { width: 82 + rest.width, height: 87, body: at(0, 85, petals(letters, sun, sea) + at(83, 0, rest.body)) };
}

/**
 * The programme's logo: the chain's name with "clube" above its low letters. Its white outline keeps it visible on
 * coloured backgrounds.
 */
export function clubeKelmar(colors: Reds): Drawing {
  const chain = kelmar(colors);
  const club = word(slanted, 'clube', colors.sea);
  const body = at(10, 20, chain.body) + at(6 + chain.width - 0.5 * club.width, 48, club.body, 0.5);
  const rim = '.rim * { fill: #fff; stroke: #fff; stroke-width: 22; stroke-linejoin: round }';
  return {
    width: chain.width + 20,
    height: 116,
    body: `<style>${rim}</style><g class="rim">${body}</g>${body}`,
  };
}

/** A word below its sign, both centred. */
function stacked(sign: Drawing, name: { width: number; body: string }, gap: number): Drawing {
  const width = Math.max(sign.width, name.width);
  return {
    width,
    height: sign.height + gap + 96,
    body: at((width - sign.width) / 2, 0, sign.body) + at((width - name.width) / 2, sign.height + gap + 74, name.body),
  };
}

/** A pharmacy chain: a cross of four petals. */
export function saludra(): Drawing {
  const petal = 'M0-7C-20-22-25-42-17-62C-11-70 11-70 17-62C25-42 20-22 0-7Z';
  const cross = ['#00BEA0', '#008A74', '#00BEA0', '#008A74']
    .map((fill, quarter) => `<path d="${petal}" fill="${fill}" transform="rotate(${quarter * 90})"/>`)
    .join('');
  return stacked({ width: 136, height: 136, body: at(68, 68, cross) }, word(geometric, 'saludra', '#00598F', 1), 4);
}

/** A pharmacy chain: a capsule on its way. */
export function farmavia(): Drawing {
  const capsule =
    '<g transform="rotate(-38)"><path d="M-2-27H-45A27 27 0 0 0-45 27H-2Z" fill="#F05A25"/>' +
    '<path d="M3-27H45A27 27 0 0 1 45 27H3Z" fill="#FFB92C"/>' +
    '<path d="M-46-14H-14M16-14H46" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".55"/></g>';
  return stacked({ width: 130, height: 118, body: at(65, 59, capsule) }, word(geometric, 'farmavia', '#4F257A', 1), 6);
}

/** A home-improvement chain: a tall house. */
export function casalto(): Drawing {
  const name = word(geometric, 'casalto', '#273896', 1);
  const house =
    '<path d="M12 46V92a8 8 0 0 0 8 8H72a8 8 0 0 0 8-8V46L46 18Z" fill="#273896"/>' +
    '<path d="M6 45L46 10L86 45" fill="none" stroke="#FAB914" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/>' +
    '<path d="M36 100V72a10 10 0 0 1 20 0V100Z" fill="#fff"/>';
  return { width: name.width + 108, height: 104, body: house + at(108, 99, name.body) };
}

/** The partners' points programme: its "o" is a planet with a coin for a moon. */
export function orby(): Drawing {
  const rest = word(geometric, 'rby', '#1e1745', 1);
  const planet =
    '<circle cx="30" cy="-27" r="21" fill="none" stroke="#00BEA0" stroke-width="17"/>' +
    '<circle cx="52" cy="-57" r="11" fill="#FFC609"/>';
  return { width: rest.width + 64, height: 96, body: at(0, 73, planet + at(64, 0, rest.body)) };
}

/** The wine store: grapes under the chain's leaves. */
export function adega(greens: Greens): Drawing {
  const grape = (x: number, y: number, fill: string) => `<circle cx="${x}" cy="${y}" r="17" fill="${fill}"/>`;
  const bunch =
    at(29, 42, sprout('#409A3C', '#8DC63F'), 0.5) +
    [28, 60, 92].map((x, index) => grape(x, 62, index === 1 ? '#924fac' : '#411d4f')).join('') +
    [44, 76].map((x, index) => grape(x, 90, index === 0 ? '#924fac' : '#411d4f')).join('') +
    grape(60, 118, '#411d4f');
  const store = stacked({ width: 120, height: 138, body: bunch }, word(rounded, 'adega', '#411d4f'), 2);
  const chain = ruvena(greens);
  const scale = 0.46;
  return {
    width: store.width,
    height: store.height + 36,
    body: store.body + at((store.width - chain.width * scale) / 2, store.height - 2, chain.body, scale),
  };
}

/** A square logo for narrow places: the sign above the programme's name. */
export function ruvixSquare({ letters, leaf: light, dot }: Greens): Drawing {
  const name = word(rounded, 'ruvıx', letters, -1);
  const scale = 118 / name.width;
  const fruit = `<circle cx="${name.width - 67}" cy="-66" r="9.500" fill="${dot}"/>`;
  return {
    width: 120,
    height: 120,
    body: at(23, 74, sprout(letters, light), 0.86) + at(1, 117, name.body + fruit, scale),
  };
}

export function clubeKelmarSquare({ letters, sun, sea }: Reds): Drawing {
  const chain = word(slanted, 'Kelmar', letters);
  const club = word(slanted, 'clube', sea);
  const scale = 116 / chain.width;
  return {
    width: 120,
    height: 120,
    body:
      at(24, 65, petals(letters, sun, sea), 0.76) +
      at(60 - club.width * 0.13, 86, club.body, 0.26) +
      at(2, 117, chain.body, scale),
  };
}
