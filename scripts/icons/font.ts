// The loyalty icon font: its glyph table in the form of the IcoMoon tool's selection file, and the font made from that.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

import loadPathKit, { type Path } from 'pathkit-wasm';
import svg2ttf from 'svg2ttf';

import { familyIcon } from './family.ts';

const family = 'ZOVRuvixIcon';
const em = 1024;
/** Distance between the baseline and the lower edge, in units of the em. */
const descent = 64;
/** Stroke width in units of the em. */
const pen = 92;
const gold = 'rgb(255, 196, 0)';

/** Name, code point, advance width, and motif: an icon of the family or a path of our own. */
const glyphs: [name: string, code: number, width: number, motif: string | { d: string; hasLines: boolean }][] = [
  ['bar-code', 0xe900, 972, { d: 'M0 0V20M4 0V20M8 0V20M9 0V20M13 0V20M17 0V20M20 0V20', hasLines: true }],
  ['error-triangle', 0xe901, 1086, 'alert-triangle'],
  ['bell', 0xe902, 840, 'bell'],
  ['camera', 0xe903, 1434, 'camera'],
  ['cart', 0xe904, 1064, 'shopping-cart'],
  ['arrow-down', 0xe905, 1741, 'chevron-down'],
  ['arrow-left', 0xe906, 602, 'chevron-left'],
  [
    'ruvix',
    0xe907,
    1278,
    {
      d: 'M38-1.5C13-6.5 0-25.5 2-53.5C26-51.5 40-32.5 38-1.5ZM43-1.5C38-41.5 51-71.5 85-81.5C90-39.5 74-9.5 43-1.5Z',
      hasLines: false,
    },
  ],
  ['airplane', 0xe91d, 1024, 'plane-tilt'],
  ['cart-2', 0xe91e, 1092, 'shopping-cart-filled'],
  ['checked', 0xe91f, 1418, 'check'],
  ['eye', 0xe920, 1024, 'eye'],
  ['glass', 0xe921, 632, 'glass'],
  ['headset', 0xe922, 1024, 'headset'],
  ['star', 0xe924, 1126, 'star-filled'],
  ['arrow-right', 0xe927, 602, 'chevron-right'],
  ['close', 0xe928, 1020, 'x'],
  ['search2', 0xe929, 1024, 'search'],
];

const pathKit = await loadPathKit({
  wasmBinary: readFileSync(fileURLToPath(import.meta.resolve('pathkit-wasm/bin/pathkit.wasm'))),
});

/** Scales a path to the glyph's box and centres it. */
function fit(path: Path, width: number, margin: number) {
  const { fLeft, fTop, fRight, fBottom } = path.computeTightBounds();
  const scale = Math.min((width - margin) / (fRight - fLeft), (em - margin) / (fBottom - fTop));
  const x = (width - scale * (fLeft + fRight)) / 2;
  const y = (em - scale * (fTop + fBottom)) / 2;
  return path.transform(scale, 0, x, 0, scale, y, 0, 0, 1);
}

function outline(d: string, hasLines: boolean, width: number) {
  const path = fit(pathKit.FromSVGString(d), width, hasLines ? pen : 0);
  if (hasLines) path.stroke({ width: pen, join: pathKit.StrokeJoin.ROUND, cap: pathKit.StrokeCap.ROUND });
  return path.toCmds().map(instruction).join('');
}

const letters = ['M', 'L', 'Q', 'Q', 'C', 'Z'];

/**
 * Converts one path command to SVG. SVG has no conics, which round lines consist of: each becomes two quadratic curves.
 */
function instruction([verb = 0, ...numbers]: number[], index: number, all: number[][]) {
  let points = numbers;
  if (verb === 3) {
    const [x0 = 0, y0 = 0] = all[index - 1]?.slice(verb === all[index - 1]?.[0] ? -3 : -2) ?? [];
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0, w = 1] = numbers;
    const first = [x0 + w * x1, y0 + w * y1].map((value) => value / (1 + w));
    const second = [w * x1 + x2, w * y1 + y2].map((value) => value / (1 + w));
    points = [...first, ...first.map((value, i) => (value + (second[i] ?? 0)) / 2), ...second, x2, y2];
  }
  return (letters[verb] ?? '') + points.map(Math.round).join(' ');
}

const icons = glyphs.map(([name, code, width, motif], index) => {
  const { d, hasLines } = typeof motif === 'string' ? familyIcon(motif) : motif;
  const attrs = [{ fill: name === 'star' ? gold : 'rgb(0, 0, 0)' }];
  return {
    icon: {
      paths: [outline(d, hasLines, width)],
      attrs,
      ...(width !== em && { width }),
      isMulticolor: false,
      isMulticolor2: false,
      grid: 0,
      tags: [name.replace(/\d$/, '')],
    },
    attrs,
    properties: { order: index + 1, id: index, name, prevSize: 32, code },
    setIdx: 0,
    setId: 1,
    iconIdx: index,
  };
});

export const selection = {
  IcoMoonType: 'selection',
  icons,
  height: em,
  metadata: { name: family },
  preferences: {
    showGlyphs: true,
    showCodes: true,
    showQuickUse: true,
    showQuickUse2: true,
    showSVGs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: family, majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: em, baseline: (100 * descent) / em, whitespace: 50 },
      embed: false,
      autoHost: true,
    },
    imagePref: { prefix: 'icon-', png: true, useClassSelector: true, color: 0, bgColor: 0xffffff },
    historySize: 50,
    gridSize: 16,
    showLiga: false,
    quickUsageToken: {},
  },
};

/** Flips the path, since a font's y axis points up from the baseline. */
const upright = (d: string) =>
  pathKit
    .FromSVGString(d)
    .transform(1, 0, 0, 0, -1, em - descent, 0, 0, 1)
    .toSVGString();

export function fontFile() {
  const drawn = icons.map(
    ({ icon, properties }) =>
      `<glyph glyph-name="${properties.name}" unicode="&#${properties.code};" horiz-adv-x="${icon.width ?? em}" d="${upright(icon.paths.join(''))}"/>`,
  );
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${em}">` +
    `<font-face font-family="${family}" units-per-em="${em}" ascent="${em - descent}" descent="${-descent}"/>` +
    `<missing-glyph horiz-adv-x="${em}"/>${drawn.join('')}</font></defs></svg>`;
  // A fixed date, so that unchanged drawings produce an identical file.
  return svg2ttf(svg, { ts: Date.UTC(2026, 0, 1) / 1000, description: 'Loyalty icons', url: '' }).buffer;
}
