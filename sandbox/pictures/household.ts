/*
 * Builds each picture as a string of SVG elements from a main colour, an optional word and a
 * second colour. Coordinates are written for a square of 200 by 200, the default of `frame`. Later
 * elements paint over earlier ones, so their order is the layering. `shapes.ts` merges these
 * functions with the other sets, where `drawGood` finds them by key.
 */
import { ball, round, type Shape, word } from './draw.ts';

/**
 * An array put straight into a template string would show commas between its items.
 */
const list = (parts: readonly string[]) => parts.join('');

/** Products for household, bathroom and pets that have a shape of their own. */
export const household = {
  // The lower layer starts at y 144 while the upper one ends at 148, so no gap shows. The pores
  // are tiny strokes whose round caps make them dots.
  sponge: (color, _text, second) => `
    ${round('M26 92c0-8 4-12 12-12h124c8 0 12 4 12 12v56H26z', color)}<path d="M26 144h148v22a12 12 0 0 1-12 12H38a12 12 0 0 1-12-12z" fill="${second}"/>
    <path d="M50 100l1 1M78 112l1 1M104 98l1 1M130 114l1 1M152 100l1 1M60 126l1 1M92 130l1 1M120 130l1 1M148 128l1 1" stroke="#000" stroke-width="9" stroke-linecap="round" opacity=".14"/>`,
  // The rotation applies before the shift, so both brushes lean alike and stand 34 apart, from -24
  // to 10. The second one paints over the first.
  brush: (color, _text, second) => `
    ${list(
      [
        [-24, color],
        [10, second],
      ].map(
        ([
          x,
          own,
        ]) => `<g transform="translate(${x} 0) rotate(18 100 110)">${round('M92 62h16l-2 116a6 6 0 0 1-12 0z', String(own))}
      <path d="M90 18h20a5 5 0 0 1 5 5v42H85V23a5 5 0 0 1 5-5z" fill="${own}"/><path d="M66 22h20v40H66z" fill="#EAF2F8"/><path d="M66 30h20M66 38h20M66 46h20M66 54h20" stroke="#9CC4E0" stroke-width="3"/></g>`,
      ),
    )}`,
  // Everything is placed as if the card were level, and the group then tilts it. The word sits at
  // x 124, about midway between the ribbon's edge at 62 and the card's at 188.
  giftCard: (color, text, second) => `
    <g transform="rotate(-6 100 116)">${round('M26 58h148a14 14 0 0 1 14 14v88a14 14 0 0 1-14 14H26a14 14 0 0 1-14-14V72a14 14 0 0 1 14-14z', color)}
    <path d="M46 58h16v116H46z" fill="${second}"/><path d="M54 62c-10-26-36-20-30-4 4 10 20 8 30 4zM54 62c10-26 36-20 30-4-4 10-20 8-30 4z" fill="none" stroke="${second}" stroke-width="8"/>
    ${word(text, 124, 130, 100, '#fff', 32)}</g>`,
  // The bubbles keep a fixed pale blue whatever the product's colours are, and `second` only draws
  // the emblem.
  soap: (color, _text, second) => `
    ${round('M20 122c0-28 20-42 80-42s80 14 80 42v20c0 28-20 40-80 40s-80-12-80-40z', color)}<ellipse cx="100" cy="120" rx="70" ry="28" fill="#fff" opacity=".28"/>
    <path d="M74 120c10-14 42-14 52 0-10 14-42 14-52 0z" fill="none" stroke="${second}" stroke-width="5"/>${ball(58, 58, 15, '#DDF1FB')}${ball(92, 42, 10, '#DDF1FB')}${ball(128, 58, 13, '#DDF1FB')}`,
  // The head comes after the handle and overlaps it by 2, from y 66 to 68, which hides the joint.
  razor: (color, _text, second) => `
    <g transform="rotate(28 100 110)">${round('M91 66h18l4 108a13 13 0 0 1-26 0z', color)}<path d="M94 96h12M94 108h12M95 120h10" stroke="${second}" stroke-width="5" stroke-linecap="round"/>
    <path d="M52 28h96a6 6 0 0 1 6 6v28a6 6 0 0 1-6 6H52a6 6 0 0 1-6-6V34a6 6 0 0 1 6-6z" fill="${second}"/><path d="M54 40h92M54 49h92M54 58h92" stroke="#E7ECF1" stroke-width="4"/></g>`,
  // The face mirrors around x 100, with eyes at 76 and 124 and ears at 36 and 164, so move such
  // parts in pairs.
  baby: (color, _text, second) => `
    ${ball(100, 106, 66, color)}<circle cx="36" cy="110" r="12" fill="${color}"/><circle cx="164" cy="110" r="12" fill="${color}"/>
    <path d="M96 44c-8-16 10-22 14-10" stroke="${second}" stroke-width="7" stroke-linecap="round" fill="none"/><circle cx="76" cy="104" r="7" fill="#3A2B20"/><circle cx="124" cy="104" r="7" fill="#3A2B20"/>
    <path d="M82 132c10 12 26 12 36 0" stroke="#3A2B20" stroke-width="6" stroke-linecap="round" fill="none"/><circle cx="60" cy="126" r="9" fill="#F28B82" opacity=".5"/><circle cx="140" cy="126" r="9" fill="#F28B82" opacity=".5"/>`,
  // The ears follow the head so that they hang over its sides. The muzzle is slightly transparent
  // and takes on some of the coat's colour.
  dog: (color, _text, second) => `
    ${round('M100 40c44 0 64 30 62 72-2 40-28 70-62 70s-60-30-62-70c-2-42 18-72 62-72z', color)}
    <path d="M50 52c-28-8-40 26-34 58 4 20 24 20 30 4zM150 52c28-8 40 26 34 58-4 20-24 20-30 4z" fill="${second}"/>
    <ellipse cx="100" cy="140" rx="36" ry="30" fill="#fff" opacity=".8"/><circle cx="76" cy="100" r="8" fill="#222"/><circle cx="124" cy="100" r="8" fill="#222"/>
    <path d="M84 122c8-6 24-6 32 0 0 12-8 16-16 16s-16-4-16-16z" fill="#222"/><path d="M100 138v10M84 148c6 8 14 6 16 0 2 6 10 8 16 0" stroke="#222" stroke-width="5" stroke-linecap="round" fill="none"/>`,
  // Unlike the dog's, the ears come before the head, which hides their lower edges. `second`
  // colours the inner ears and the stripes.
  cat: (color, _text, second) => `
    <path d="M38 92L34 26l46 30zM162 92l4-66-46 30z" fill="${color}"/><path d="M46 76l-2-32 24 18zM154 76l2-32-24 18z" fill="${second}"/>
    ${round('M100 50c42 0 66 26 66 64s-26 64-66 64-66-26-66-64 24-64 66-64z', color)}
    <path d="M88 54l4 22M112 54l-4 22M100 52v22" stroke="${second}" stroke-width="7" stroke-linecap="round"/><ellipse cx="74" cy="108" rx="8" ry="11" fill="#222"/><ellipse cx="126" cy="108" rx="8" ry="11" fill="#222"/>
    <path d="M92 128h16l-8 9z" fill="#E8788A"/><path d="M100 137c-2 12-14 12-18 6M100 137c2 12 14 12 18 6M46 130H14M48 142l-30 8M154 130h32M152 142l30 8" stroke="#222" stroke-width="4" stroke-linecap="round" fill="none"/>`,
  // The outline lies level in its own coordinates, and the group turns it by 30 degrees around
  // (100, 110).
  bone: (color, _text, second) => `
    <g transform="rotate(-30 100 110)">${round('M52 92h96c-8-20 18-32 28-12 22 0 22 26 8 30 14 4 14 30-8 30-10 20-36 8-28-12H52c8 20-18 32-28 12-22 0-22-26-8-30-14-4-14-30 8-30 10-20 36-8 28 12z', color)}
    <path d="M64 104h72" stroke="${second}" stroke-width="6" stroke-linecap="round" opacity=".6"/></g>`,
  // The small yellow flame must follow the larger one in `second`, or it would be hidden. The word
  // at y 70 stays above the flame's tip at 92.
  charcoal: (color, text, second) => `
    ${round('M44 24h112l8 160H36z', color)}<path d="M44 24h112l1 16H43z" fill="#000" opacity=".2"/>${word(text, 100, 70, 96, '#FFF9EC', 26)}
    <path d="M100 92c22 18 34 34 28 56-4 14-16 22-28 22s-24-8-28-22c-4-14 6-22 10-34 6 6 8 10 10 14 8-10 10-22 8-36z" fill="${second}"/><path d="M100 128c12 10 16 18 12 28-2 6-8 8-12 8s-10-2-12-8c-4-10 4-16 12-28z" fill="#FFE08A"/>`,
  // `x` is the left edge of a cell 50 wide. The two cells cover 46 to 96 and 104 to 154, which
  // centres the pair on 100. The metal tip reaches 2 below the cell's top edge, so they join.
  battery: (color, text, second) => `
    ${[46, 104]
      .map(
        (
          x,
        ) => `<path d="M${x + 17} 36h16v14H${x + 17}z" fill="#C9CED6"/>${round(`M${x} 54a6 6 0 0 1 6-6h38a6 6 0 0 1 6 6v122a8 8 0 0 1-8 8H${x + 8}a8 8 0 0 1-8-8z`, color)}
      <path d="M${x} 54a6 6 0 0 1 6-6h38a6 6 0 0 1 6 6v34H${x}z" fill="${second}"/>${word(text, x + 25, 130, 34, '#fff', 18)}`,
      )
      .join('')}`,
  // The base begins at y 146, just where the glass ends, and narrows in steps from 56 to 48 to 36
  // wide.
  bulb: (color, _text, second) => `
    ${round('M100 24c36 0 58 26 58 56 0 34-28 44-30 66H72c-2-22-30-32-30-66 0-30 22-56 58-56z', color)}<path d="M72 146h56v10H72zM76 160h48v9H76zM82 172h36l-6 12H88z" fill="${second}"/>
    <path d="M62 76c2-18 12-30 28-34" stroke="#fff" stroke-width="8" stroke-linecap="round" fill="none" opacity=".8"/>`,
} satisfies Record<string, Shape>;
