/*
 * Draws the common kinds of packaging as SVG strings, each from a main colour, a word and a second
 * colour. Some functions also take `inside`, the name of a picture to show on the pack; it
 * defaults to an empty string, and its presence moves the word or swaps the decoration to make
 * room. `drawGood` passes three arguments, so its products get the plain variant. `label` and
 * `tallLabel` serve the packs with a paper label, which hand them the edges of their own body.
 * Elements are listed from back to front.
 */
import { ink, light, round, type Shape, small, word } from './draw.ts';

/**
 * `x` and `y` are the top left corner, and the word is centred in the space above the stripe. For
 * `bottle`, with y 110 and height 48, the stripe covers 149 to 154 and the word sits at y 129.5.
 * Its width of 62 leaves 48 for the word.
 */
const label = (text: string, x: number, y: number, width: number, height: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="5" fill="${light}"/>
  <rect x="${x}" y="${y + height - 9}" width="${width}" height="5" fill="${color}" opacity=".8"/>
  ${word(text, x + width / 2, y + (height - 9) / 2, width - 14, ink, 17)}`;

/** A label with room for a picture below the word. */
const tallLabel = (text: string, x: number, y: number, width: number, color: string, inside: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="68" rx="5" fill="${light}"/>
  <rect x="${x}" y="${y + 4}" width="${width}" height="4" fill="${color}" opacity=".8"/>
  ${word(text, x + width / 2, y + 18, width - 12, ink, 15)}${small(inside, x + width / 2, y + 46, 42)}`;

/**
 * Upright packs such as `bottle`, `can` and `carton` stand with their base at about y 185, next to
 * the shadow that `drawGood` centres on 186. A body that ends higher would seem to float.
 * `satisfies` checks each function against `Shape` but keeps the exact keys, from which `goods.ts`
 * takes its shape names.
 */
export const packages = {
  // The label is 62 wide, exactly the body from x 69 to 131, so a change to the body's width has
  // to reach the label too. The cap follows the body and hides the top of the neck.
  bottle: (color, text, second) => `
    ${round('M89 22h22v36c0 16 20 20 20 44v74a9 9 0 0 1-9 9H78a9 9 0 0 1-9-9v-74c0-24 20-28 20-44z', color)}
    ${round('M87 12h26v30H87z', second)}
    ${label(text, 69, 110, 62, 48, second)}
    <path d="M78 100c1-14 14-18 17-36" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".45"/>`,
  /** A wine bottle with high shoulders. */
  claret: (color, text, second) => `
    ${round('M90 20h20v46c0 8 22 10 22 26v84a9 9 0 0 1-9 9H77a9 9 0 0 1-9-9V92c0-16 22-18 22-26z', color)}
    ${round('M88 10h24v40H88z', second)}
    ${label(text, 68, 108, 64, 54, second)}
    <path d="M77 100c0-8 4-12 9-15" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".4"/>`,
  // The oval label touches both sides of the body, since its radius of 26 is half the width from x
  // 74 to 126. The word gets 40, which keeps it within the ring of radius 22.
  longneck: (color, text, second) => `
    ${round('M91 24h18v44c0 14 17 18 17 38v70a9 9 0 0 1-9 9H83a9 9 0 0 1-9-9v-70c0-20 17-24 17-38z', color)}
    <path d="M89 14h22l1 12H88z" fill="${second}"/><path d="M90 46h20v14H90z" fill="${second}"/>
    <ellipse cx="100" cy="134" rx="26" ry="25" fill="${light}"/><ellipse cx="100" cy="134" rx="22" ry="21" fill="none" stroke="${second}" stroke-width="3"/>
    ${word(text, 100, 134, 40, ink, 14)}
    <path d="M82 104c1-10 11-14 14-26" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".45"/>`,
  /** A two-litre bottle for soft drinks. */
  soda: (color, text, second) => `
    ${round('M88 30h24c0 18 26 22 26 48 0 12-5 16-5 28s5 16 5 30c0 12-4 18-4 34 0 10-4 15-12 15H78c-8 0-12-5-12-15 0-16-4-22-4-34 0-14 5-18 5-30s-5-16-5-28c0-26 26-30 26-48z', color)}
    ${round('M87 14a4 4 0 0 1 4-4h18a4 4 0 0 1 4 4v18H87z', second)}
    <path d="M63 88h74c0 8-4 10-4 18s4 12 4 22H63c0-10 4-14 4-22s-4-10-4-18z" fill="${second}"/>
    ${word(text, 100, 108, 54, light, 18)}
    <path d="M74 78c2-12 12-16 18-26" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>`,
  /** A square bottle for spirits. */
  decanter: (color, text, second) => `
    ${round('M86 34h28v26c22 2 30 12 30 26v86a13 13 0 0 1-13 13H69a13 13 0 0 1-13-13V86c0-14 8-24 30-26z', color)}
    ${round('M84 14a4 4 0 0 1 4-4h24a4 4 0 0 1 4 4v26H84z', second)}
    ${label(text, 64, 98, 72, 56, second)}
    <path d="M66 92c0-10 6-16 16-18" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".5"/>`,
  // With a picture the label grows from 54 to 68 high and starts at y 92 instead of 98, with the
  // word at y 110 and the picture at 138. Both labels are 68 wide, like the body from x 66 to 134.
  flask: (color, text, second, inside = '') => `
    ${round('M66 82c0-18 18-20 20-38h28c2 18 20 20 20 38v92a11 11 0 0 1-11 11H77a11 11 0 0 1-11-11z', color)}
    ${round('M84 20a5 5 0 0 1 5-5h22a5 5 0 0 1 5 5v25H84z', second)}
    ${inside ? tallLabel(text, 66, 92, 68, second, inside) : label(text, 66, 98, 68, 54, second)}`,
  // The stem runs down to y 48, and the collar from 40 to 56 is painted over its end. The body
  // begins at 56, right under the collar. The two thin lines stand in for small print.
  pump: (color, text, second) => `
    <path d="M97 14h8v34h-8zM78 14h27v9H88l-10 6z" fill="${second}"/>
    ${round('M84 40h32v16H84z', second)}
    ${round('M62 72a16 16 0 0 1 16-16h44a16 16 0 0 1 16 16v101a12 12 0 0 1-12 12H74a12 12 0 0 1-12-12z', color)}
    ${word(text, 100, 112, 66, light)}
    <path d="M76 132h48M84 142h32" stroke="${light}" stroke-width="3" opacity=".7"/>`,
  /** A spray bottle. */
  spray: (color, text, second) => `
    <path d="M70 18h46c10 0 16 8 16 18v8H96V34H70z" fill="${second}"/><path d="M62 20h10v12H62zM80 34l-8 20 8 3 10-20z" fill="${second}"/>
    ${round('M92 44h36v16H92z', second)}
    ${round('M90 60h40c0 18 16 22 16 44v68a13 13 0 0 1-13 13H75a13 13 0 0 1-13-13v-50c0-30 28-36 28-62z', color)}
    ${word(text, 104, 122, 72, light, 20)}
    <path d="M74 142c20 12 40-12 72 0v30a13 13 0 0 1-13 13H75a13 13 0 0 1-13-13v-24c4-4 8-6 12-6z" fill="${light}" opacity=".35"/>`,
  /** A tube that stands on its cap. */
  tube: (color, text, second, inside = '') => `
    ${round('M58 16h84l-12 134H70z', color)}<path d="M56 10h88v12H56z" fill="${second}"/>
    ${round('M70 150h60v28a7 7 0 0 1-7 7H77a7 7 0 0 1-7-7z', second)}
    ${word(text, 100, inside ? 50 : 76, 64, light, 20)}${small(inside, 100, 98, 62)}
    ${inside ? '' : `<path d="M76 100h48M82 111h36" stroke="${light}" stroke-width="3" opacity=".7"/>`}`,
  // The cap ends at y 76, where the body starts. It is 60 wide against 64, so the body shows a
  // step of 2 on either side.
  stick: (color, text, second) => `
    ${round('M68 76h64v98a11 11 0 0 1-11 11H79a11 11 0 0 1-11-11z', color)}
    ${round('M70 34c0-16 14-20 30-20s30 4 30 20v42H70z', second)}
    ${word(text, 100, 118, 56, light, 18)}<path d="M80 138h40M86 148h28" stroke="${light}" stroke-width="3" opacity=".7"/>`,
  // The lid follows the body because it has to cover the curved top, which rises to y 31 while the
  // outer ellipse spans 30 to 46. The wave's lower edge repeats its upper one 24 further down, so
  // the band keeps an even height.
  can: (color, text, second) => `
    ${round('M64 40c0-12 72-12 72 0v134c0 14-72 14-72 0z', color)}
    <path d="M64 130c18 14 54-14 72 0v24c-18-14-54 14-72 0z" fill="${second}"/>
    <ellipse cx="100" cy="38" rx="34" ry="8" fill="#DDE1E6"/><ellipse cx="100" cy="37" rx="28" ry="5.5" fill="#B9C0C8"/>
    ${word(text, 100, 92, 56, light)}`,
  /** A can with its content on the label. */
  tin: (color, text, second, inside = '') => `
    ${round('M46 66c0-12 108-12 108 0v106c0 17-108 17-108 0z', '#C9CED6')}
    ${round('M46 82c10 8 98 8 108 0v78c-10 10-98 10-108 0z', color)}
    <ellipse cx="100" cy="64" rx="53" ry="10" fill="#E7EAEE"/><ellipse cx="100" cy="63" rx="44" ry="7" fill="#C3C9D1"/>
    ${word(text, 100, inside ? 102 : 122, 84, light, 20)}${small(inside, 100, 138, 50)}
    ${inside ? '' : `<path d="M66 142h68" stroke="${second}" stroke-width="5" stroke-linecap="round"/>`}`,
  // The pale panel starts at y 116 with a picture and at 132 without. Its right side must make up
  // the difference to meet the base: 116 - 2 + 71 and 132 - 2 + 55 both give 185. Change the start
  // and that length together.
  carton: (color, text, second, inside = '') => `
    <path d="M60 70l14-30h52l14 30z" fill="${second}"/><path d="M74 24h52v18H74z" fill="${color}"/>
    ${round('M60 70h80v115H60z', color)}
    <path d="M60 ${inside ? 116 : 132}c26-16 54 14 80-2v${inside ? 71 : 55}H60z" fill="${light}" opacity=".92"/>
    ${word(text, 100, inside ? 92 : 100, 70, light)}${small(inside, 100, 150, 60)}
    <circle cx="100" cy="55" r="7" fill="${light}"/>`,
  // The front runs from x 46 to 134, so its word and circles are centred on 90 and not on 100. The
  // side is drawn twice: the second path has no fill of its own, so it is black, and at .28
  // opacity it shades the first. A picture replaces the two rings with a single pale disc.
  box: (color, text, second, inside = '') => `
    <path d="M46 42l22-12h86l-20 12z" fill="${second}"/>
    <path d="M134 42l20-12v140l-20 15z" fill="${color}"/><path d="M134 42l20-12v140l-20 15z" opacity=".28"/>
    <path d="M46 42h88v143H46z" fill="${color}"/>
    ${
      inside
        ? `<circle cx="90" cy="132" r="38" fill="${light}"/>${small(inside, 90, 130, 62)}`
        : `<circle cx="90" cy="134" r="32" fill="${second}"/><circle cx="90" cy="134" r="22" fill="${light}" opacity=".85"/>`
    }
    ${word(text, 90, 70, 78, light)}`,
  /** A flat box: toothpaste, foil or frozen food. */
  case: (color, text, second, inside = '') => `
    <path d="M18 84l18-16h146l-16 16z" fill="${second}"/>
    <path d="M166 84l16-16v86l-16 22z" fill="${color}"/><path d="M166 84l16-16v86l-16 22z" opacity=".28"/>
    <path d="M18 84h148v92H18z" fill="${color}"/>
    <path d="M18 150c40-18 96 16 148-6v32H18z" fill="${second}"/>
    ${inside ? `<circle cx="126" cy="128" r="34" fill="${light}"/>${small(inside, 126, 127, 56)}` : ''}
    ${word(text, inside ? 56 : 92, 118, inside ? 66 : 124, light, 26)}`,
  // With a picture the word moves up from y 88 to 68, clear of the disc, whose top is at 91.
  // `inside &&` gives an empty string when there is no picture, so nothing extra lands in the
  // markup. The fold and the bottom edge have no fill, which makes them a faint black shade over
  // the main colour.
  bag: (color, text, second, inside = '') => `
    ${round('M54 28h92l-5 16c12 40 12 88 5 126l4 15H50l4-15c-7-38-7-86 5-126z', color)}
    <path d="M54 28h92l-4 12H58zM51 180l3-9h92l3 9z" opacity=".16"/>
    <path d="M53 128c30 18 66-16 94 0 1 16 0 30-1 42l4 15H50l4-15c-1-12-2-26-1-42z" fill="${second}"/>
    ${word(text, 100, inside ? 68 : 88, 72, light, 26)}${inside && `<circle cx="100" cy="124" r="33" fill="${light}" opacity=".94"/>`}${small(inside, 100, 123, 56)}`,
  /** A bag full of air, with sealed ends. */
  pillow: (color, text, second, inside = '') => `
    ${round('M44 26l8-6 8 6 8-6 8 6 8-6 8 6 8-6 8 6 8-6 8 6 8-6 8 6 8-6 8 6v12c-6 10 8 34 8 68s-14 56-8 66v14l-8-6-8 6-8-6-8 6-8-6-8 6-8-6-8 6-8-6-8 6-8-6-8 6-8-6-8 6v-14c6-10-8-32-8-66s14-58 8-68z', color)}
    <path d="M44 38h112M44 172h112" stroke="#000" stroke-width="3" opacity=".14"/>
    <ellipse cx="100" cy="122" rx="50" ry="38" fill="${second}"/>${small(inside, 100, 122, 66)}
    ${word(text, 100, 66, 92, light, 26)}
    <path d="M50 60c-6 24-6 60 0 84" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".35"/>`,
  /** A heavy sack with a picture on its front. */
  sack: (color, text, second, inside = '') => `
    ${round('M42 22h116l-4 14c8 40 8 92 2 134l4 15H40l4-15c-6-42-6-94 2-134z', color)}
    <path d="M42 22h116l-4 14H46z" fill="${second}"/>
    <circle cx="100" cy="122" r="44" fill="${light}" opacity=".95"/>${small(inside, 100, 120, 76)}
    ${word(text, 100, 58, 96, light, 24)}`,
  // Chooses its label as `flask` does, but across a body 84 wide, from x 58 to 142. The tall label
  // leaves 84 - 12 = 72 for the word and the plain one 84 - 14 = 70. The lid ends at y 64, where
  // the shoulders begin.
  jar: (color, text, second, inside = '') => `
    ${round('M58 86c0-14 8-20 14-22h56c6 2 14 8 14 22v84a15 15 0 0 1-15 15H73a15 15 0 0 1-15-15z', color)}
    ${round('M66 42a5 5 0 0 1 5-5h58a5 5 0 0 1 5 5v22H66z', second)}
    ${inside ? tallLabel(text, 58, 96, 84, second, inside) : label(text, 58, 100, 84, 52, second)}`,
  // The lid is 6 wider than the body on each side and covers its top 2, which hides the seam. A
  // picture needs a disc from y 124 to 180, so the word moves up from 136 to 112 and its size
  // drops from 24 to 19.
  tub: (color, text, second, inside = '') => `
    ${round('M48 92h104l-13 86a8 8 0 0 1-8 7H69a8 8 0 0 1-8-7z', color)}
    ${round('M42 78a6 6 0 0 1 6-6h104a6 6 0 0 1 6 6v16H42z', second)}
    ${word(text, 100, inside ? 112 : 136, 80, light, inside ? 19 : 24)}
    ${inside && `<circle cx="100" cy="152" r="28" fill="${light}" opacity=".92"/>`}${small(inside, 100, 151, 48)}`,
  /** Connected small cups, such as yoghurts. */
  cups: (color, text, second, inside = '') => `
    ${[30, 102]
      .map(
        (
          x,
        ) => `${round(`M${x} 92h68l-8 86a8 8 0 0 1-8 7H${x + 16}a8 8 0 0 1-8-7z`, color)}${small(inside, x + 34, 140, 48)}
      <path d="M${x + 6} 158c20 10 36-8 56 0l-2 20a8 8 0 0 1-8 7H${x + 16}a8 8 0 0 1-8-7z" fill="${light}" opacity=".25"/>`,
      )
      .join('')}
    ${round('M24 70a6 6 0 0 1 6-6h140a6 6 0 0 1 6 6v24H24z', second)}${word(text, 100, 79, 130, light, 20)}`,
  // Without a picture the food is a blob in `color` with streaks in `second`, and the label's
  // stripe uses `second`. With one, the blob goes and the stripe takes `color`, which would
  // otherwise appear nowhere; `second` is then unused. The pale sheen comes after the food, as
  // film over it, but before the label, which stays clear of it.
  tray: (color, text, second, inside = '') => `
    <rect x="20" y="62" width="160" height="122" rx="16" fill="#2F3439"/>
    <rect x="30" y="72" width="140" height="102" rx="10" fill="#454C53"/>
    ${
      inside
        ? small(inside, 92, 128, 112)
        : `<path d="M42 128c0-34 24-46 46-40 22-14 66-2 68 30 2 30-26 46-54 42-28 6-60-2-60-32z" fill="${color}"/>
    <path d="M58 124c10-20 26-26 44-20M110 138c14 2 28-4 32-16" stroke="${second}" stroke-width="6" stroke-linecap="round" fill="none"/>`
    }
    <path d="M34 110L74 70h30L34 142z" fill="#fff" opacity=".16"/>
    ${label(text, 104, 66, 70, 36, inside ? color : second)}`,
  // The side edges zigzag in eight steps of 8, so the wrapper is 64 high, from y 76 to 140. The
  // two bands in `second` have that same height and must change with it. The group tilts wrapper,
  // bands and word together.
  bar: (color, text, second) => `
    <g transform="rotate(-14 100 110)">${round('M28 76h144l6 8-6 8 6 8-6 8 6 8-6 8 6 8-6 8H28l-6-8 6-8-6-8 6-8-6-8 6-8-6-8z', color)}
    <path d="M44 76h14v64H44zM142 76h14v64h-14z" fill="${second}"/>${word(text, 100, 108, 76, light, 24)}</g>`,
  /** A flat packet with its content on it: sliced cheese, soap or biscuits. */
  packet: (color, text, second, inside = '') => `
    ${round('M20 82l7-6-7-6 7-6h146l7 6-7 6 7 6-7 8 7 8-7 8 7 8-7 8 7 8-7 8 7 8-7 8 7 8-7 8H27l-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8z', color)}
    <path d="M40 64h8v112h-8zM152 64h8v112h-8z" fill="#000" opacity=".1"/>
    <path d="M48 136c34-20 70 14 104-6v46H48z" fill="${second}"/>
    ${inside ? `<circle cx="100" cy="137" r="31" fill="${light}"/>${small(inside, 100, 137, 54)}` : ''}
    ${word(text, 100, inside ? 88 : 104, 92, light, 24)}`,
  // `i` gives x 42 and 100, so two rolls of 58 touch and fill 42 to 158. The rows end at y 114 and
  // start again at 118, and the band from 92 to 150 is painted over that gap. The rolls stay near
  // white, while the colours belong to the wrapping.
  rolls: (color, text, second) => `
    ${[0, 1].map((i) => `<rect x="${42 + i * 58}" y="52" width="58" height="62" rx="20" fill="#F7F8FA" stroke="#DCE0E6" stroke-width="2"/>`).join('')}
    ${[0, 1].map((i) => `<rect x="${42 + i * 58}" y="118" width="58" height="64" rx="20" fill="#EEF0F4" stroke="#DCE0E6" stroke-width="2"/>`).join('')}
    <path d="M36 92h128v58H36z" fill="${color}"/><path d="M36 144h128v6H36z" fill="${second}"/>${word(text, 100, 118, 112, light, 28)}
    <path d="M48 58l16-10h72l16 10z" fill="${color}" opacity=".35"/>`,
  /** A soft square pack with a handle, such as nappies. */
  bundle: (color, text, second, inside = '') => `
    <path d="M74 40c4-22 48-22 52 0" stroke="${second}" stroke-width="7" fill="none" stroke-linecap="round"/>
    ${round('M38 46c20-10 104-10 124 0 8 40 8 88 2 132-30 9-98 9-128 0-6-44-6-92 2-132z', color)}
    <path d="M36 142c40-22 90 14 129-6 0 16 0 30-1 42-30 9-98 9-128 0z" fill="${second}"/>
    ${word(text, 100, 70, 100, light, 24)}${inside && `<circle cx="100" cy="124" r="36" fill="${light}" opacity=".95"/>`}${small(inside, 100, 123, 62)}`,
} satisfies Record<string, Shape>;
