/*
 * Builds SVG markup for one unpacked food per key, from one or two colours supplied by the caller.
 * Bodies are mostly a single outline, often passed through round for its light, with stems,
 * leaves, seeds and highlights laid over or under it by their place in the string. Groups of like
 * parts come from small tables of positions or angles that are mapped and joined. Entries that
 * need one colour declare only that parameter; they still fit Shape, since a function may ignore
 * further arguments, and satisfies checks this while keeping the exact keys. The drawings share no
 * changing state.
 */
import { ball, leaf, round, type Shape } from './draw.ts';

/**
 * Runs from (100, 66) up to (112, 32), which fits the dip in the apple. Pear, grapes and mango
 * draw their own stems because theirs start elsewhere.
 */
const stem = '<path d="M100 66c0-14 4-26 12-34" stroke="#6B4A2B" stroke-width="6" stroke-linecap="round" fill="none"/>';
/**
 * Adds nothing between the parts, so the order of a table is also the order in which its parts are
 * painted.
 */
const list = (parts: readonly string[]) => parts.join('');

/** Fruit, vegetables and other unpacked food. */
export const fresh = {
  // The stem starts 4 units below the dip at y 62 and is painted after the body, so it seems to
  // grow out of the fruit. The leaf is moved to (106, 48), on the right of the stem, and turned
  // about that point.
  apple: (color) => `
    ${round('M100 62c18-16 62-8 62 42 0 44-28 82-50 82-6 0-8-3-12-3s-6 3-12 3c-22 0-50-38-50-82 0-50 44-58 62-42z', color)}
    ${stem}${leaf(106, 48, 8)}`,
  // The green is leaf's own default, but it has to be written out here because the size comes
  // after it. A size of 0.8 shrinks the leaf towards its foot, so the foot stays at (106, 34).
  pear: (color) => `
    ${round('M100 44c18 0 24 18 28 38 6 26 32 34 32 62 0 28-26 42-60 42s-60-14-60-42c0-28 26-36 32-62 4-20 10-38 28-38z', color)}
    <path d="M100 48c0-12 2-22 8-30" stroke="#6B4A2B" stroke-width="6" stroke-linecap="round" fill="none"/>${leaf(106, 34, 10, '#4C9A3A', 0.8)}
    <path d="M78 92c-4 16-18 24-20 40" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".35"/>`,
  // Only the first point of the star is absolute. The other points are steps from the one before,
  // so changing one step shifts all that follow, and the closing line takes up the difference.
  tomato: (color) => `
    ${round('M100 66c44-18 74 8 70 56-4 40-34 62-70 62s-66-22-70-62c-4-48 26-74 70-56z', color)}
    <path d="M100 70l-34 8 20-18-14-18 24 10 8-22 8 22 26-8-16 18 20 18z" fill="#3E8E36"/>`,
  // The arc stops 0.1 short of its start because an arc with equal ends is not drawn; the result
  // is a circle of radius 67 around (100, 117). The pores are lines of one unit whose round caps
  // turn them into dots.
  orange: (color) => `
    ${round('M100 50a67 67 0 1 1-.1 0z', color)}<circle cx="100" cy="64" r="5" fill="#8A5A14"/>${leaf(102, 60, -6)}
    <path d="M70 96l1 1M130 92l1 1M112 128l1 1M82 136l1 1M142 122l1 1M98 160l1 1" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".4"/>`,
  /** A fruit cut in half: kiwi, passion fruit or coconut. */
  half: (color, _text, second) => `
    ${round('M100 48a69 69 0 1 1-.1 0z', color)}<circle cx="100" cy="117" r="57" fill="${second}"/>
    <circle cx="100" cy="117" r="16" fill="#fff" opacity=".75"/>
    ${list(Array.from({ length: 14 }, (_, i) => `<ellipse transform="rotate(${(i * 360) / 14} 100 117)" cx="100" cy="89" rx="3" ry="5.5" fill="#2B2B1E"/>`))}`,
  // Two fruits without the light of round. The first takes the passed colour; the second is
  // painted over it in a fixed yellow. The brown tips come after both so that they cover the ends.
  banana: (color) => `
    <path d="M44 60c8 66 58 108 124 96 6-2 8-8 4-12C122 140 88 108 70 52c-2-8-4-18-12-18s-14 8-14 26z" fill="${color}"/>
    <path d="M52 62c-20 62 26 128 94 122 8 0 10-8 4-12-48-8-70-50-80-102z" fill="#F2B91D"/>
    <path d="M50 26c8-4 16 0 18 8l-12 8c-6-2-10-10-6-16z" fill="#7A5A1E"/><path d="M164 144l10 6-4 8-8-2z" fill="#7A5A1E"/>
    <path d="M58 66c14 46 44 78 90 84" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>`,
  // Rows of four, three, two and one. Neighbours in a row are about 28 apart but 36 wide, so they
  // overlap and the later one lies on top. Keep the rows in order from top to bottom, or the upper
  // grapes will cover the lower ones.
  grapes: (color) => `
    <path d="M100 60c0-14 4-26 14-34" stroke="#6B4A2B" stroke-width="6" stroke-linecap="round" fill="none"/>${leaf(100, 58, -4, '#4C9A3A', 1.3)}
    ${list(
      [
        [58, 78],
        [86, 74],
        [114, 74],
        [142, 78],
        [72, 102],
        [100, 100],
        [128, 102],
        [86, 128],
        [114, 128],
        [100, 156],
      ].map(([x, y]) => ball(x!, y!, 18, color)),
    )}`,
  // The seeds are short strokes, 1 across and 3 down, which a width of 5 and round caps turn into
  // small ovals. The green crown comes last to hide the notch at the top of the fruit.
  strawberry: (color) => `
    ${round('M100 184c-40-20-66-62-58-92 8-24 40-28 58-14 18-14 50-10 58 14 8 30-18 72-58 92z', color)}
    <path d="M66 104l1 3M88 98l1 3M112 98l1 3M134 104l1 3M76 126l1 3M100 122l1 3M124 126l1 3M88 148l1 3M112 148l1 3M100 168l1 2" stroke="#FFE08A" stroke-width="5" stroke-linecap="round"/>
    <path d="M100 86L70 92l10-16-22-4 26-10 6-20 12 16 16-14 2 20 26 8-22 6 10 14z" fill="#3E8E36"/>`,
  // The remainder by 50 picks the green: -50, 0 and 50 leave zero, which counts as false, and get
  // the dark one; -28 and 28 get the light one. Changing an angle can therefore change its colour.
  // The body starts at y 72 and hides the feet of the leaves at 84.
  pineapple: (color) => `
    ${list([-50, -28, 0, 28, 50].map((turn) => `<path transform="rotate(${turn} 100 84)" d="M100 84c-12-18-10-46 0-66 10 20 12 48 0 66z" fill="${turn % 50 ? '#5BAA45' : '#3E8E36'}"/>`))}
    ${round('M100 72c32 0 46 26 46 58s-18 56-46 56-46-24-46-56 14-58 46-58z', color)}
    <path d="M62 96l60 84M82 78l60 74M56 128l34 56M138 96l-60 84M118 78l-60 74M144 128l-34 56" stroke="#9A5B12" stroke-width="3" opacity=".5"/>`,
  // Three half discs share the centre (100, 84), with radii 88, 78 and 70, so the rind is 10 units
  // thick and the pale layer 8. Each arc spans twice its radius; keep that when resizing, or the
  // centres drift apart.
  watermelon: (color, _text, second) => `
    <g transform="rotate(-10 100 110)">${round('M12 84a88 88 0 0 0 176 0z', color)}<path d="M22 84a78 78 0 0 0 156 0z" fill="#EAF6D0"/><path d="M30 84a70 70 0 0 0 140 0z" fill="${second}"/>
    <path d="M58 104l2 6M84 118l1 6M100 98l0 6M116 118l-1 6M142 104l-2 6M100 136l0 6" stroke="#3A1B1B" stroke-width="6" stroke-linecap="round"/></g>`,
  // The ribs start and end at the top and bottom points of the outline, near y 58 and 184, and
  // come in mirrored pairs about x 100.
  melon: (color, _text, second) => `
    ${round('M100 58c46 0 80 26 80 64s-34 62-80 62-80-24-80-62 34-64 80-64z', color)}
    <path d="M100 58c-30 20-42 90-8 126M100 58c30 20 42 90 8 126M84 60c-52 20-60 80-30 112M116 60c52 20 60 80 30 112" stroke="${second}" stroke-width="4" fill="none" opacity=".7"/>
    <path d="M98 60c0-10 6-16 14-18" stroke="#6B7A3A" stroke-width="8" stroke-linecap="round" fill="none"/>`,
  /** A smooth melon on its side. */
  honeydew: (color, _text, second) => `
    ${round('M20 124c0-38 38-62 84-62 44 0 78 26 78 62s-34 62-78 62c-46 0-84-24-84-62z', color)}
    <path d="M30 118c40-22 104-26 146-6M28 134c44 12 108 12 148 0M48 88c34-14 80-14 112 0M46 162c36 14 82 14 116 0" stroke="${second}" stroke-width="4" stroke-linecap="round" fill="none" opacity=".5"/>
    <path d="M22 116c-8-4-10-12-8-20" stroke="#8A7A3A" stroke-width="8" stroke-linecap="round" fill="none"/>`,
  // Stalks and leaves are painted before the root, whose top at y 66 covers the stalk feet at 74.
  // Their pink and green are fixed, so the two colours affect only the root and its rings.
  beet: (color, _text, second) => `
    <path d="M92 74C84 52 70 38 52 34M100 74V26M108 74c8-22 22-36 40-40" stroke="#C2185B" stroke-width="7" stroke-linecap="round" fill="none"/>
    <path d="M56 40C30 44 22 30 26 16c18 0 34 6 30 24zM100 34C84 24 86 8 100 2c14 6 16 22 0 32zM144 40c26 4 34-10 30-24-18 0-34 6-30 24z" fill="#3E8E36"/>
    ${round('M100 66c40-8 62 16 58 48-4 30-30 46-48 56-4 6-6 14-10 20-4-6-6-14-10-20-18-10-44-26-48-56-4-32 18-56 58-48z', color)}
    <path d="M58 104c22 8 62 8 84 0M62 130c22 8 54 8 76 0" stroke="${second}" stroke-width="4" stroke-linecap="round" fill="none" opacity=".5"/>`,
  // The second colour is laid over the first at 0.55 opacity, so the blush appears as a blend of
  // both and not as the exact colour passed in.
  mango: (color, _text, second) => `
    ${round('M58 74c26-38 92-32 110 16 14 42-14 90-66 94-48 4-76-26-70-64 3-20 14-30 26-46z', color)}
    <path d="M96 50c36-6 62 12 72 40 12 36-6 74-42 88 22-42 14-98-30-128z" fill="${second}" opacity=".55"/>
    <path d="M72 66c0-12 4-20 12-26" stroke="#6B4A2B" stroke-width="6" stroke-linecap="round" fill="none"/>${leaf(84, 46, 4)}
    <path d="M52 110c2-14 10-24 20-30" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".5"/>`,
  // Skin, flesh, hollow and seeds are nested from the outside in, each painted over the last. The
  // group closes after the list of seeds, so the seeds turn with the fruit. The coordinates are
  // used only as text here and need no exclamation marks.
  papaya: (color, _text, second) => `
    <g transform="rotate(24 100 104)">${round('M100 18c26 0 34 34 42 58 22 54-2 108-42 108S36 130 58 76c8-24 16-58 42-58z', color)}
    <path d="M100 32c18 0 24 28 32 50 18 42 0 88-32 88s-50-46-32-88c8-22 14-50 32-50z" fill="${second}"/>
    <path d="M100 76c16 8 22 34 14 56-4 12-24 12-28 0-8-22-2-48 14-56z" fill="#E8703A"/>
    ${list(
      [
        [100, 92],
        [93, 106],
        [107, 106],
        [100, 118],
        [92, 128],
        [108, 128],
      ].map(([x, y]) => `<circle cx="${x}" cy="${y}" r="5.5" fill="#2B2B2B"/>`),
    )}</g>`,
  // Skin and flesh take the two colours, while the stone is fixed. The flesh outline sits inside
  // the skin outline, so the skin shows as a border; widen the inner path and that border gets
  // thinner.
  avocado: (color, _text, second) => `
    <path d="M100 22c28 0 32 34 42 56 24 52 0 108-42 108S34 130 58 78c10-22 14-56 42-56z" fill="${color}"/>
    <path d="M100 36c18 0 22 28 32 50 18 42 0 86-32 86s-50-44-32-86c10-22 14-50 32-50z" fill="${second}"/>
    <circle cx="100" cy="128" r="27" fill="#8A5A32"/><circle cx="92" cy="119" r="8" fill="#fff" opacity=".3"/>`,
  // The back row in the second colour turns about (100, 176), the front row about (100, 182). In
  // the front row the angle 0 comes last, so the middle leaf lies on top. Each leaf is followed at
  // once by its own veins, so the next leaf hides the veins it covers.
  leaves: (color, _text, second) => `
    ${list([-48, -28, 28, 48].map((turn) => `<path transform="rotate(${turn} 100 176)" d="M100 180c-40-26-46-86-14-126 8-12 20-12 28 0 32 40 26 100-14 126z" fill="${second}"/>`))}
    ${list([-18, 18, 0].map((turn) => `<path transform="rotate(${turn} 100 182)" d="M100 184c-42-26-46-90-16-132 8-14 24-14 32 0 30 42 26 106-16 132z" fill="${color}"/><path transform="rotate(${turn} 100 182)" d="M100 170V70M100 120l-16-18M100 120l16-18M100 146l-18-18M100 146l18-18" stroke="#fff" stroke-width="3" opacity=".45" fill="none"/>`))}`,
  /** A bunch of herbs. */
  bunch: (color, _text, second) => `
    ${list([-30, -18, -6, 6, 18, 30].map((turn) => `<path transform="rotate(${turn} 100 190)" d="M100 184V80" stroke="${second}" stroke-width="6" stroke-linecap="round"/>`))}
    ${list(
      [
        [42, 76, 22],
        [70, 54, 24],
        [100, 44, 25],
        [130, 54, 24],
        [158, 76, 22],
        [58, 98, 20],
        [84, 84, 24],
        [116, 84, 24],
        [142, 98, 20],
      ].map(
        ([x, y, r], i) =>
          `<circle cx="${x}" cy="${y}" r="${r}" fill="${i % 2 ? color : second}"/><circle cx="${x! - 6}" cy="${y! - 6}" r="${r! * 0.4}" fill="#fff" opacity=".18"/>`,
      ),
    )}
    <rect x="76" y="140" width="48" height="13" rx="6" fill="#E4572E"/>`,
  /** A ball of leaves. */
  cabbage: (color, _text, second) => `
    <path d="M22 132c-8-44 28-84 78-84s86 40 78 84c-6 34-38 52-78 52s-72-18-78-52z" fill="${second}"/>
    ${round('M100 44c36 0 62 30 60 70s-28 66-60 66-58-26-60-66 24-70 60-70z', color)}
    <path d="M100 176c-6-44-4-92 0-126M98 90c-16-2-32 4-44 18M98 90c16-2 34 4 46 18M97 128c-14 0-26 6-34 18M99 128c14 0 28 6 36 18" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".55"/>`,
  // The third number is the radius. The branches come before the balls, which hide their ends, and
  // the large middle ball is followed by the top one at (100, 46), so that one lies in front.
  broccoli: (color, _text, second) => `
    <path d="M80 112h40l8 62c0 14-56 14-56 0z" fill="${second}"/><path d="M84 118L58 100M116 118l26-18" stroke="${second}" stroke-width="16" stroke-linecap="round"/>
    ${list(
      [
        [50, 92, 27],
        [150, 92, 27],
        [74, 62, 30],
        [126, 62, 30],
        [100, 88, 33],
        [100, 46, 24],
      ].map(([x, y, r]) => ball(x!, y!, r!, color)),
    )}
    <path d="M60 86l1 1M84 56l1 1M116 52l1 1M138 84l1 1M100 92l1 1M92 76l1 1M112 80l1 1M44 100l1 1M154 98l1 1" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".35"/>`,
  // The three leaves are one upright leaf turned about its foot at (132, 66). That point lies
  // inside the top of the root, which is painted later and hides where they meet.
  carrot: (color) => `
    ${list([-24, 0, 24].map((turn) => `<path transform="rotate(${turn} 132 66)" d="M132 66c-10-16-10-36 0-52 10 16 10 36 0 52z" fill="#4C9A3A"/>`))}
    <path d="M104 62c16-14 42-2 44 18 2 12-6 20-14 26l-84 74c-8 6-16-2-12-10z" fill="${color}"/>
    <path d="M104 84l16 10M84 112l12 8M110 124l-10-8M66 140l10 6" stroke="#C75A10" stroke-width="4" stroke-linecap="round"/>`,
  // The eyes are short strokes in the second colour, so a colour close to the first makes them
  // fade into the skin.
  potato: (color, _text, second) => `
    ${round('M34 128c-6-38 24-72 68-74 42-2 74 26 70 68-4 40-36 64-74 62-34-2-58-24-64-56z', color)}
    <path d="M68 104l8 4M112 86l8 2M138 122l-6 6M92 146l8 2M72 138l2 2" stroke="${second}" stroke-width="5" stroke-linecap="round"/>`,
  // The layer lines fan out from the neck near y 60 in mirrored pairs, with a straight one in the
  // middle. The shoots are painted last and start just inside the neck, at y 64.
  onion: (color, _text, second) => `
    ${round('M100 56c8 20 66 24 66 78 0 32-28 50-66 50s-66-18-66-50c0-54 58-58 66-78z', color)}
    <path d="M100 60c-22 28-42 60-26 118M100 60c22 28 42 60 26 118M100 60v122M96 62c-34 22-58 50-52 92M104 62c34 22 58 50 52 92" stroke="${second}" stroke-width="3.500" fill="none" opacity=".6"/>
    <path d="M100 64c-8-14-10-28-6-42M100 64c4-14 10-24 18-32" stroke="#8A9A4A" stroke-width="6" stroke-linecap="round" fill="none"/>`,
  // The folds are black at 0.12 opacity, so they darken whichever colour is passed and no second
  // colour is needed. The green cap covers their upper ends.
  pepper: (color) => `
    ${round('M100 70c20-18 66-12 66 34 0 42-20 82-42 80-10 0-14-7-24-7s-14 7-24 7c-22 2-42-38-42-80 0-46 46-52 66-34z', color)}
    <path d="M82 70c-12 26-12 70-4 108M118 70c12 26 12 70 4 108" stroke="#000" stroke-width="5" fill="none" opacity=".12"/>
    <path d="M72 70c16-12 40-12 56 0-10 8-46 8-56 0z" fill="#3E8E36"/><path d="M100 66c-4-16 0-28 14-38" stroke="#3E8E36" stroke-width="11" stroke-linecap="round" fill="none"/>`,
  // Drawn lying flat and then turned 32 degrees anticlockwise about (100, 116). The stub starts at
  // x -2, outside the square, but the turn brings that corner to about (10, 165). The ends are
  // half circles of radius 24 because the body is 48 high; keep the two in step.
  cucumber: (color, _text, second) => `
    <g transform="rotate(-32 100 116)">${round('M24 92h146a24 24 0 0 1 0 48H24a24 24 0 0 1 0-48z', color)}
    <path d="M26 104h144M22 117h154M26 129h144" stroke="${second}" stroke-width="4" stroke-linecap="round" opacity=".6"/><path d="M-2 110h8v12h-8z" fill="#6B7A3A"/></g>`,
  // The cap and stem follow the body to cover its top, and the group turns them with it, so all
  // points are given for an upright fruit.
  eggplant: (color) => `
    <g transform="rotate(38 100 110)">${round('M100 40c22 0 26 24 32 48 8 32 8 98-32 98s-40-66-32-98c6-24 10-48 32-48z', color)}
    <path d="M70 60c-4-20 18-34 30-34s34 14 30 34l-14-8-4 18-12-14-12 14-4-18z" fill="#4C8B3A"/><path d="M100 30V10" stroke="#4C8B3A" stroke-width="10" stroke-linecap="round"/>
    <path d="M80 98c-4 22-4 40 0 56" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".35"/></g>`,
  // Two husks are painted before the cob and one after it, so the cob seems to sit inside them.
  // The grid between them is only lines over the cob, which makes the kernels without drawing each
  // one.
  corn: (color) => `
    <g transform="rotate(24 100 110)"><path d="M100 186c-44-10-56-70-44-118 14 20 34 52 44 118z" fill="#5BAA45"/><path d="M100 186c44-10 56-70 44-118-14 20-34 52-44 118z" fill="#3E8E36"/>
    ${round('M100 14c24 0 32 40 32 82s-10 80-32 80-32-38-32-80 8-82 32-82z', color)}
    <path d="M84 30v136M100 18v156M116 30v136M70 58h60M68 80h64M68 102h64M70 124h60M74 146h52M78 38h44" stroke="#D48A08" stroke-width="3" opacity=".55"/>
    <path d="M100 186c-30-4-44-40-42-76 12 10 30 40 42 76z" fill="#7CC45A"/></g>`,
  // Two mushrooms, the larger cap in the first colour and the smaller in the second. Each stem
  // comes before its cap, which hides the stem's top edge, and the smaller mushroom comes last
  // because it stands in front.
  mushroom: (color, _text, second) => `
    ${round('M110 116h34l6 56c0 14-46 14-46 0z', '#F4EADB')}${round('M76 112c0-30 22-48 52-48s52 18 52 48c0 12-104 12-104 0z', color)}
    ${round('M46 134h30l6 42c0 11-42 11-42 0z', '#F4EADB')}${round('M18 132c0-26 18-40 44-40s44 14 44 40c0 10-88 10-88 0z', second)}`,
  // The cuts in the crust use the second colour. The body is filled flat, so the white line at the
  // upper left is its only light.
  bread: (color, _text, second) => `
    <path d="M24 118c0-40 34-58 76-58s76 18 76 58c0 22-8 40-20 48-30 14-82 14-112 0-12-8-20-26-20-48z" fill="${color}"/>
    <path d="M56 78l16 44M88 68l14 48M122 70l12 44" stroke="${second}" stroke-width="12" stroke-linecap="round"/>
    <path d="M34 112c4-24 24-36 48-40" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".35"/>`,
  // SVG applies the rightmost transform first: the loaf is turned about its middle (100, 110) and
  // then moved straight down by y. The middles end up at (100, 136) and (100, 102), and the upper
  // loaf, painted second, lies over the lower.
  baguette: (color, _text, second) => `
    ${list(
      [
        [-40, 26],
        [-40, -8],
      ].map(
        ([
          turn,
          y,
        ]) => `<g transform="translate(0 ${y}) rotate(${turn} 100 110)">${round('M10 110c0-20 30-24 90-24s90 4 90 24-30 24-90 24-90-4-90-24z', color)}
      <path d="M44 96l18 26M74 92l18 30M104 92l18 30M134 94l16 26" stroke="${second}" stroke-width="9" stroke-linecap="round"/></g>`,
      ),
    )}`,
  // The crumb repeats the crust's outline further in, so the crust shows as a border around it.
  // Only the crust goes through round, which leaves the cut face flat.
  slice: (color, _text, second) => `
    ${round('M36 84c-14-34 24-48 64-48s78 14 64 48c-4 8-8 10-8 18v74a9 9 0 0 1-9 9H53a9 9 0 0 1-9-9v-74c0-8-4-10-8-18z', color)}
    <path d="M50 82c-10-24 20-34 50-34s60 10 50 34c-4 8-8 12-8 20v66H58v-66c0-8-4-12-8-20z" fill="${second}"/>`,
  // The folds are strokes in the second colour, mirrored about x 100 like the body, so a change on
  // one side needs its counterpart on the other.
  croissant: (color, _text, second) => `
    ${round('M14 148c4-54 38-90 86-90s82 36 86 90c-12 10-28 6-36-8-10-18-28-28-50-28s-40 10-50 28c-8 14-24 18-36 8z', color)}
    <path d="M42 88c2 16 8 34 22 44M78 62c-4 18-2 38 6 52M122 62c4 18 2 38-6 52M158 88c-2 16-8 34-22 44" stroke="${second}" stroke-width="8" stroke-linecap="round" fill="none"/>`,
  /** Small round food, such as cheese rolls and sweets. */
  rounds: (color, _text, second) => `
    ${list(
      [
        [66, 106, 36],
        [134, 106, 36],
        [100, 68, 35],
        [40, 150, 34],
        [100, 150, 36],
        [160, 150, 34],
      ].map(
        ([x, y, r]) =>
          `${ball(x!, y!, r!, color)}<path d="M${x! - 14} ${y! + 6}c8 8 20 8 28 0" stroke="${second}" stroke-width="4" stroke-linecap="round" fill="none" opacity=".5"/>`,
      ),
    )}`,
  // The hole is a white disc painted over the icing and not an opening, so it stays white on a
  // coloured ground. The body uses the same arc with ends 0.1 apart as the orange, but with radii
  // of 72 and 70.
  donut: (color, _text, second) => `
    ${round('M100 46a72 70 0 1 1-.1 0z', color)}
    <path d="M100 52c40 0 66 28 66 60 0 14-10 12-16 22s-20 2-30 12-18 2-28 4-20-8-30-12-18-8-22-20-6-10-6-16c0-28 26-50 66-50z" fill="${second}"/>
    <circle cx="100" cy="112" r="20" fill="#fff"/><path d="M81 118a20 20 0 0 1 38-2" stroke="#000" stroke-width="5" fill="none" opacity=".15"/>
    <path d="M62 84l8 4M92 68l6-4M130 78l4 8M146 108l-8 2M60 118l6-4M74 140l6 4M124 142l4-6" stroke="#fff" stroke-width="6" stroke-linecap="round"/>`,
  // The top face takes the first colour and the front the second; they meet at y 118. Holes are
  // flattened to 0.85 of their width, so a radius of 12 gives a height radius of 10.2. Three lie
  // on the front and the one at y 92 on the top.
  cheese: (color, _text, second) => `
    <path d="M20 118L128 54c30 6 48 26 52 64z" fill="${color}"/><path d="M20 118h160v54a8 8 0 0 1-8 8H28a8 8 0 0 1-8-8z" fill="${second}"/>
    ${list(
      [
        [54, 148, 13],
        [104, 138, 9],
        [140, 158, 12],
        [122, 92, 9],
      ].map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r! * 0.85}" fill="#D99A16" opacity=".75"/>`),
    )}`,
  // The top ellipse is as wide as the side, from x 16 to 184, so both edges line up. The red label
  // and its white ring are fixed and share the centre (100, 95).
  wheel: (color, _text, second) => `
    ${round('M16 96c0-28 38-46 84-46s84 18 84 46v46c0 28-38 42-84 42s-84-14-84-42z', color)}
    <ellipse cx="100" cy="96" rx="84" ry="42" fill="${second}"/><ellipse cx="100" cy="95" rx="40" ry="20" fill="#C8281E"/><ellipse cx="100" cy="95" rx="32" ry="15" fill="none" stroke="#fff" stroke-width="3"/>
    <path d="M34 78c12-12 30-18 48-20" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".7"/>`,
  // The eggs reach from y 78 to 130 and the box, painted after them, starts its front edge at 122,
  // so their lower ends seem to stand in it. The eggs are 35 apart and 38 wide, so each slightly
  // covers the one before.
  eggs: (color, _text, second) => `
    ${list([48, 83, 118, 153].map((x) => `<ellipse cx="${x}" cy="104" rx="19" ry="26" fill="${color}"/><ellipse cx="${x - 6}" cy="94" rx="5" ry="8" fill="#fff" opacity=".45"/>`))}
    <path d="M22 112c8 0 8 10 17 10h122c9 0 9-10 17-10l-8 60a10 10 0 0 1-10 8H40a10 10 0 0 1-10-8z" fill="${second}"/>
    <path d="M64 124v54M100 124v54M136 124v54" stroke="#000" stroke-width="4" opacity=".12"/>`,
  // Tail and fins come first so that the body hides where they join it. The gill line and the eye
  // are painted on top, the white of the eye before its dark centre.
  fish: (color, _text, second) => `
    <path d="M142 116l42-34c4 22 4 48 0 68z" fill="${second}"/><path d="M78 76c10-20 34-24 50-18l-8 28zM86 152c8 14 22 18 36 14l-10-24z" fill="${second}"/>
    ${round('M12 120c18-34 52-50 84-48 30 2 48 20 62 44-14 26-34 42-62 44-32 2-66-10-84-40z', color)}
    <path d="M52 88c12 18 12 46 0 66" stroke="${second}" stroke-width="5" fill="none"/><circle cx="36" cy="112" r="7" fill="#fff"/><circle cx="36" cy="112" r="4" fill="#222"/>
    <path d="M76 98c8 6 8 14 0 20M98 94c8 6 8 14 0 20M120 100c8 6 8 14 0 20M76 126c8 6 8 12 0 18M98 124c8 6 8 14 0 20" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".4"/>`,
  // The rings of the shell, tail, eye and feelers all follow the body, since each lies on it or
  // crosses its edge. The tail and feelers share the second colour with the rings.
  shrimp: (color, _text, second) => `
    <path d="M52 70C84 34 158 44 168 104c8 50-34 84-84 78l-10-26c34 6 56-10 54-40-2-28-34-38-54-20z" fill="${color}"/>
    <path d="M128 48l-20 34M158 76l-32 22M170 116l-40 4M156 154l-32-22M120 178l-10-28" stroke="${second}" stroke-width="6" stroke-linecap="round"/>
    <path d="M84 182l-34 6 12-18-16-14 32 0z" fill="${second}"/><circle cx="68" cy="72" r="5" fill="#222"/>
    <path d="M54 68C36 52 26 50 14 56M56 76C38 68 28 70 18 80" stroke="${second}" stroke-width="4" stroke-linecap="round" fill="none"/>`,
  // Each sausage is a thick line with round caps and not a filled outline, so it cannot go through
  // round, which fills its path. The offset y is added to the start of each path: the bodies start
  // at y 66, 100 and 134, and with a width of 30 a gap of 4 stays between them.
  sausage: (color, _text, second) => `
    ${list(
      [0, 34, 68].map(
        (
          y,
        ) => `<path d="M34 ${66 + y}c30 30 102 30 132 0" stroke="${color}" stroke-width="30" stroke-linecap="round" fill="none"/>
      <path d="M38 ${60 + y}c30 24 94 24 124 0" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".35"/>
      <path d="M60 ${80 + y}l8 10M94 ${86 + y}l6 12M130 ${82 + y}l4 10" stroke="${second}" stroke-width="4" stroke-linecap="round"/>`,
      ),
    )}`,
  // The pale rim of fat is fixed and alone gets the light of round. The meat is a smaller outline
  // on top of it, and the marbling in the second colour comes last.
  steak: (color, _text, second) => `
    ${round('M26 116c-6-40 34-66 78-62 44 4 74 30 72 66-2 34-32 44-52 44-16 0-22 18-46 18-30 0-48-34-52-66z', '#F3D9CF')}
    <path d="M38 116c-4-32 28-52 66-50 38 4 62 26 60 54-2 24-24 32-42 32-18 0-24 18-44 18-22 0-36-28-40-54z" fill="${color}"/>
    <path d="M62 104c16-14 40-14 58-4M70 132c12-6 26-4 38-12M128 120c8 2 16-2 20-8" stroke="${second}" stroke-width="6" stroke-linecap="round" fill="none"/>`,
} satisfies Record<string, Shape>;
