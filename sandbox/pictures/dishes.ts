/*
 * Builds SVG markup for one dish per key, layered from the back to the front: plate or vessel,
 * food, then toppings and highlights. Which part takes the first and second colour differs from
 * dish to dish, while plates, crusts and buns mostly keep fixed colours. Repeated toppings come
 * from lists of centres that are mapped to markup and joined, and herbs does this for the green
 * flakes. The functions share only these helpers and constants, so a dish can be changed alone,
 * but reordering the pieces inside one changes what hides what.
 */
import { ball, round, type Shape } from './draw.ts';

/**
 * Gives an empty string for an empty array, so a drawing without toppings would still be valid
 * markup.
 */
const list = (parts: readonly string[]) => parts.join('');
/**
 * Each flake turns about its own centre, so the angle never moves it. The angle grows by 47
 * degrees per place: 0, 47, 94, 141, 188. An ellipse looks the same after half a turn, so 188
 * shows as 8, and the flakes still look scattered while the output stays the same on every call.
 */
const herbs = (places: readonly (readonly [x: number, y: number])[], color = '#4C9A3A') =>
  list(
    places.map(
      ([x, y], i) =>
        `<ellipse transform="rotate(${i * 47} ${x} ${y})" cx="${x}" cy="${y}" rx="7" ry="3.5" fill="${color}"/>`,
    ),
  );

/** Ready dishes and oven dishes. */
export const dishes = {
  /** A filled oven dish. */
  casserole: (color, _text, second) => `
    ${round('M12 104h176l-14 62c-2 12-12 18-24 18H50c-12 0-22-6-24-18z', '#F1F3F6')}<path d="M4 104a10 10 0 0 1 10-10h172a10 10 0 0 1 0 20H14a10 10 0 0 1-10-10z" fill="#DDE2E8"/>
    <ellipse cx="100" cy="98" rx="84" ry="28" fill="#DDE2E8"/><ellipse cx="100" cy="96" rx="77" ry="23" fill="${color}"/>
    <path d="M40 92c14-10 30 8 46-4s26 8 42-2 20 4 30 0M54 104c18-8 28 6 46-2s30 4 44-4" stroke="${second}" stroke-width="7" stroke-linecap="round" fill="none"/>
    ${herbs([
      [64, 88],
      [104, 84],
      [140, 96],
      [86, 106],
      [120, 108],
    ])}`,
  // The inner arrays are typed as plain number lists, so an item may count as possibly undefined;
  // the exclamation marks settle that for the arithmetic and do nothing at run time. Herbs takes
  // pairs and needs none. The light spot sits 3 up and left: a ball at (58, 80) gets it at (55,
  // 77).
  bowl: (color, _text, second) => `
    ${round('M16 96h168c0 48-32 78-56 84H72c-24-6-56-36-56-84z', '#F1F3F6')}<path d="M70 178h60v8H70z" fill="#DDE2E8"/>
    <ellipse cx="100" cy="96" rx="84" ry="26" fill="#DDE2E8"/><path d="M24 94c8-34 40-50 76-50s68 16 76 50c-10 24-142 24-152 0z" fill="${color}"/>
    ${list(
      [
        [58, 80],
        [90, 62],
        [122, 72],
        [148, 88],
        [78, 94],
        [112, 96],
      ].map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="10" fill="${second}"/><circle cx="${x! - 3}" cy="${y! - 3}" r="3" fill="#fff" opacity=".45"/>`,
      ),
    )}
    ${herbs([
      [74, 72],
      [106, 82],
      [136, 78],
      [48, 94],
      [96, 104],
    ])}`,
  // Here the second colour is the bowl and the first the soup. The white ellipse has the width of
  // the bowl's top edge, 16 to 184, and the soup is 8 units narrower at each side, which leaves
  // the rim.
  soup: (color, _text, second) => `
    <path d="M76 46c-8-10 8-16 0-28M104 42c-8-10 8-16 0-28M132 46c-8-10 8-16 0-28" stroke="#B9C0C8" stroke-width="5" stroke-linecap="round" fill="none" opacity=".7"/>
    ${round('M16 90h168c0 52-32 84-56 92H72c-24-8-56-40-56-92z', second)}<ellipse cx="100" cy="90" rx="84" ry="27" fill="#fff"/><ellipse cx="100" cy="90" rx="76" ry="22" fill="${color}"/>
    <path d="M62 88c12-10 28 8 42 0s20 2 32-4" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".6"/>
    ${herbs([
      [76, 98],
      [112, 78],
      [134, 98],
    ])}`,
  // Two ellipses of equal size, 6 units apart in height, give the plate its thickness: the lower,
  // darker one shows only as an edge.
  pasta: (color, _text, second) => `
    <ellipse cx="100" cy="130" rx="94" ry="48" fill="#E3E7EC"/><ellipse cx="100" cy="124" rx="94" ry="48" fill="#F7F8FA"/><ellipse cx="100" cy="124" rx="66" ry="32" fill="#E9ECF0"/>
    <path d="M40 122c0-40 30-66 60-66s60 26 60 66c-12 26-108 26-120 0z" fill="${color}"/>
    <path d="M48 116c14-40 60-52 82-20M56 130c10-44 72-56 92-14M70 138c6-36 54-40 72-8M84 140c8-24 36-24 46-4M64 88c24-20 56-14 74 10" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".5"/>
    <path d="M66 84c6-22 24-34 40-32 20 2 32 18 34 34-10 12-24 2-34 10s-32 2-40-12z" fill="${second}"/>${herbs([
      [92, 66],
      [108, 74],
    ])}`,
  /** A roast chicken on a platter. */
  roast: (color, _text, second) => `
    <ellipse cx="100" cy="160" rx="94" ry="26" fill="#DDE2E8"/><ellipse cx="100" cy="154" rx="94" ry="26" fill="#F7F8FA"/>
    <path d="M20 150c4-18 22-14 30-6 6-14 24-12 28 0M122 146c6-14 24-14 30-2 10-8 26-8 30 8" stroke="#5BAA45" stroke-width="14" stroke-linecap="round" fill="none"/>
    ${round('M34 130c0-48 38-76 76-72 38 2 62 32 60 66-2 24-30 36-66 36s-70-8-70-30z', color)}
    <path d="M128 116c-4-28 18-42 34-36l12-14c4-8 16-4 14 6 10 0 12 12 4 16l-16 8c4 20-16 44-48 20z" fill="${second}"/>
    <path d="M56 108c10-20 28-32 48-32" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".35"/><path d="M70 140c12 8 32 8 44 0" stroke="${second}" stroke-width="6" stroke-linecap="round" fill="none"/>`,
  // An SVG arc that ends where it starts is not drawn, so the base ends 0.1 to the left and the
  // closing line fills the gap. The cut lines come last so that they run across the toppings too.
  pizza: (color, _text, second) => `
    ${round('M100 26a84 82 0 1 1-.1 0z', '#D9913F')}<circle cx="100" cy="108" r="70" fill="${color}"/>
    ${list(
      [
        [72, 76],
        [118, 66],
        [146, 100],
        [104, 108],
        [62, 118],
        [90, 148],
        [132, 142],
      ].map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="13" fill="${second}"/><circle cx="${x! - 4}" cy="${y! - 4}" r="4" fill="#fff" opacity=".3"/>`,
      ),
    )}
    ${herbs([
      [94, 84],
      [122, 122],
      [82, 104],
      [112, 160],
      [140, 78],
    ])}
    <path d="M100 108l58-58M100 108L42 166" stroke="#B5692A" stroke-width="3" opacity=".45"/>`,
  // The folds start under the crust so that no gap shows: at x 100 the line begins at y 130, and
  // the crust, painted later, reaches down to 137.
  pie: (color, _text, second) => `
    ${round('M16 108h168l-18 66c-2 7-10 10-18 10H52c-8 0-16-3-18-10z', '#C9822F')}
    <path d="M42 124l8 58M72 128l4 56M100 130v54M128 128l-4 56M158 124l-8 58" stroke="#000" stroke-width="4" opacity=".12"/>
    <ellipse cx="100" cy="106" rx="88" ry="31" fill="#E3A54B"/><ellipse cx="100" cy="102" rx="76" ry="23" fill="${color}"/>
    <path d="M50 98c14-8 26 6 40-2s24 6 36-2 18 4 26 2M68 112c12-6 22 4 34-2s20 2 30-2" stroke="${second}" stroke-width="7" stroke-linecap="round" fill="none"/>`,
  // Everything is drawn upright and turned 32 degrees by the group, so the last piece must close
  // it. The bone starts at y 120 and the meat ends at 138, which hides the joint.
  drumstick: (color, _text, second) => `
    <g transform="rotate(32 100 110)"><path d="M90 120h20v44c14-6 20 12 8 18-8 6-16 2-18-2-2 4-10 8-18 2-12-6-6-24 8-18z" fill="#F4E9D8"/>
    ${round('M100 20c34 0 50 28 46 58-4 28-28 40-34 60H88c-6-20-30-32-34-60-4-30 12-58 46-58z', color)}
    <path d="M72 60c4-14 14-22 28-22" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".4"/><path d="M118 96l6-8M108 112l6-8M86 100l-6-8" stroke="${second}" stroke-width="5" stroke-linecap="round"/></g>`,
  // The icing follows the sides so that its drips hang over them. Each cherry gets its own light
  // from ball; the one at x 58 has its white spot at (53.8, 57.2) with radius 2.4.
  cake: (color, _text, second) => `
    <path d="M14 172h172v8a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6z" fill="#DDE2E8"/>
    ${round('M28 92h144v80H28z', color)}<path d="M28 124h144v14H28z" fill="${second}" opacity=".9"/>
    <path d="M24 82c0-22 152-22 152 0v18c0 16-18 16-20 4-4 22-26 20-28 2-4 12-22 12-26 0-4 26-28 24-30 2-4 12-20 10-22-2-4 14-26 10-26-6z" fill="${second}"/>
    ${list([58, 100, 142].map((x) => ball(x, 62, 12, '#D7263D')))}`,
  /** A slice on a plate. */
  wedge: (color, _text, second) => `
    <ellipse cx="100" cy="164" rx="90" ry="20" fill="#E3E7EC"/><ellipse cx="100" cy="160" rx="90" ry="20" fill="#F7F8FA"/>
    <path d="M28 92l112-34 32 40v56l-32 6H28z" fill="${color}"/><path d="M28 92l112-34 32 40z" fill="${second}"/><path d="M28 124h144v10H28z" fill="${second}" opacity=".7"/>
    <path d="M140 98h32v56l-32 6z" fill="#000" opacity=".08"/>${ball(134, 62, 13, '#D7263D')}`,
  /** Coxinhas and similar snacks. */
  drops: (color, _text, second) => `
    <ellipse cx="100" cy="164" rx="92" ry="22" fill="#E3E7EC"/><ellipse cx="100" cy="160" rx="92" ry="22" fill="#F7F8FA"/>
    ${list(
      [
        [58, 8],
        [142, 8],
        [100, 0],
      ].map(
        ([
          x,
          y,
        ]) => `<g transform="translate(${x! - 100} ${y})">${round('M100 54c8 24 42 44 42 76 0 22-18 34-42 34s-42-12-42-34c0-32 34-52 42-76z', color)}
      <path d="M84 128l1 1M104 110l1 1M116 132l1 1M96 146l1 1M108 90l1 1M74 140l1 1" stroke="${second}" stroke-width="6" stroke-linecap="round"/></g>`,
      ),
    )}`,
  // The first colour is the patty and the second the salad. The patty is painted over the salad's
  // straight lower edge, and the cheese over the patty, so only its corner hangs down.
  burger: (color, _text, second) => `
    ${round('M24 92c0-36 34-56 76-56s76 20 76 56z', '#D9913F')}<path d="M64 62l6 3M96 52l6 2M126 60l5 4M80 78l6 1M112 76l6-1" stroke="#FFE9C0" stroke-width="6" stroke-linecap="round"/>
    <path d="M16 96c14-8 20 10 34 2s20 10 34 2 20 10 34 2 20 10 34 2 20 6 32 0v14H16z" fill="${second}"/>
    <path d="M22 112h156v26a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10z" fill="${color}"/><path d="M24 112h152l-30 20-24-20z" fill="#FFC93C"/>
    ${round('M24 150h152v14a20 20 0 0 1-20 20H44a20 20 0 0 1-20-20z', '#D9913F')}`,
  // The scoops cover the top edge of the cone, and the wavy line, in the second colour, then
  // covers the joint between them.
  scoop: (color, _text, second) => `
    ${round('M40 104h120l-50 80c-4 6-16 6-20 0z', '#DDA15E')}<path d="M56 108l58 68M88 108l38 46M144 108l-58 68M112 108l-38 46" stroke="#9C6B34" stroke-width="3" opacity=".6"/>
    ${ball(72, 84, 36, color)}${ball(128, 84, 36, second)}${ball(100, 48, 34, color)}<path d="M36 100c12 14 26 4 34 8s18 8 30 0 20 6 32 0 22 4 32-8" stroke="${second}" stroke-width="10" stroke-linecap="round" fill="none"/>`,
  // The coating repeats the arc of the body's top, a half circle of radius 40 over a width of 80,
  // so change both paths together or the edges no longer meet.
  popsicle: (color, _text, second) => `
    <g transform="rotate(14 100 110)"><path d="M92 138h16v44a8 8 0 0 1-16 0z" fill="#E3B778"/>
    ${round('M60 58a40 40 0 0 1 80 0v78a10 10 0 0 1-10 10H70a10 10 0 0 1-10-10z', color)}
    <path d="M60 58a40 40 0 0 1 80 0v30c-12 10-18-6-28 2s-18 4-26-2-18 6-26-4z" fill="${second}"/>
    <path d="M76 50c4-12 12-18 22-18" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".5"/></g>`,
} satisfies Record<string, Shape>;
