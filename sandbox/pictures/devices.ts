/*
 * Builds SVG markup for one electrical product per key, with the caller's two colours written
 * straight into fill and stroke attributes. The functions hold no state, and the order of the
 * pieces in a string is the order of painting, so a later piece covers an earlier one. Pieces made
 * with round and ball are painted a second time with the paint named round, so the page that shows
 * them must define that id. The result needs an svg element around it with a 200 by 200 view box.
 */
import { ball, round, type Shape } from './draw.ts';

/**
 * An array put straight into a template literal would be joined with commas; the empty separator
 * keeps them out of the markup.
 */
const list = (parts: readonly string[]) => parts.join('');
/**
 * Fixed grey for parts that ignore the passed colours, such as the laptop base and the sole of the
 * iron.
 */
const metal = '#DDE2E8';

/** Electronics. Colours: case, highlights. */
export const devices = {
  // The unused text parameter keeps its place because the second colour comes third in Shape. The
  // legs are painted first, so the body, which ends at y 158, covers their round tops.
  tv: (color, _text, second) => `
    <path d="M62 160l-14 24M138 160l14 24" stroke="${color}" stroke-width="8" stroke-linecap="round"/><rect x="6" y="40" width="188" height="118" rx="7" fill="${color}"/>
    <rect x="12" y="46" width="176" height="104" rx="3" fill="${second}"/><path d="M12 120c30-40 52 4 82-22s56-22 94 10v39a3 3 0 0 1-3 3H15a3 3 0 0 1-3-3z" fill="#fff" opacity=".28"/>
    <circle cx="146" cy="76" r="14" fill="#FFE08A"/><path d="M12 46h60L12 112z" fill="#fff" opacity=".18"/>`,
  // The four squares start at x 72, 87, 102 and 117. The last ends at 128, which leaves 8 units to
  // the screen's edge on both sides.
  phone: (color, _text, second) => `
    ${round('M58 28a16 16 0 0 1 16-16h52a16 16 0 0 1 16 16v140a16 16 0 0 1-16 16H74a16 16 0 0 1-16-16z', color)}<rect x="64" y="20" width="72" height="156" rx="10" fill="${second}"/>
    <path d="M64 120c20-30 40-6 72-34v80a10 10 0 0 1-10 10H74a10 10 0 0 1-10-10z" fill="#fff" opacity=".3"/><rect x="88" y="26" width="24" height="7" rx="3.500" fill="${color}"/>
    ${list([0, 1, 2, 3].map((i) => `<rect x="${72 + i * 15}" y="150" width="11" height="11" rx="3" fill="#fff" opacity=".85"/>`))}`,
  // The lid ends at y 150, exactly where the base starts, so move both together.
  laptop: (color, _text, second) => `
    <path d="M32 50a8 8 0 0 1 8-8h120a8 8 0 0 1 8 8v100H32z" fill="${color}"/><path d="M40 50h120v92H40z" fill="${second}"/><path d="M40 112c34-36 60 8 120-32v62H40z" fill="#fff" opacity=".25"/>
    ${round('M10 150h180l-4 22a12 12 0 0 1-12 10H26a12 12 0 0 1-12-10z', metal)}<path d="M80 150h40v6a4 4 0 0 1-4 4H84a4 4 0 0 1-4-4z" fill="#000" opacity=".18"/>`,
  // The band comes first so that the cups hide its ends. The right cup mirrors the left one about
  // x 100 (22 becomes 178), so a change to one needs the mirrored change in the other.
  headphones: (color, _text, second) => `
    <path d="M40 118c-6-110 126-110 120 0" stroke="${color}" stroke-width="14" fill="none" stroke-linecap="round"/>${round('M22 128c0-20 12-26 28-26h8v74h-8c-16 0-28-8-28-26z', second)}${round('M178 128c0-20-12-26-28-26h-8v74h8c16 0 28-8 28-26z', second)}
    <path d="M58 104h8v70h-8zM134 104h8v70h-8z" fill="${color}"/>`,
  speaker: (color, _text, second) => `
    ${round('M54 34a18 18 0 0 1 18-18h56a18 18 0 0 1 18 18v132a18 18 0 0 1-18 18H72a18 18 0 0 1-18-18z', color)}<circle cx="100" cy="124" r="36" fill="#222A30"/><circle cx="100" cy="124" r="24" fill="${second}"/><circle cx="100" cy="124" r="9" fill="#222A30"/>
    <circle cx="100" cy="56" r="19" fill="#222A30"/><circle cx="100" cy="56" r="9" fill="${second}"/>`,
  // The lid is painted after the glass and overlaps its rim by 2 units, so no gap shows between
  // them.
  blender: (color, _text, second) => `
    <path d="M62 26h82l-10 92H72z" fill="#DCEFF6" opacity=".9"/><path d="M68 70h71l-5 48H72z" fill="${second}"/><path d="M142 40h14a8 8 0 0 1 8 8v34a8 8 0 0 1-8 8h-18l1-11h12V52h-10z" fill="${color}"/>
    <path d="M58 14h90v14H58z" fill="${color}"/><path d="M76 36l6 70" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".7"/>
    ${round('M68 118h70l14 66H54z', color)}${ball(103, 154, 13, metal)}`,
  /** An air fryer. */
  fryer: (color, _text, second) => `
    ${round('M40 56c0-28 24-40 60-40s60 12 60 40v112a16 16 0 0 1-16 16H56a16 16 0 0 1-16-16z', color)}<path d="M46 98h108v58a10 10 0 0 1-10 10H56a10 10 0 0 1-10-10z" fill="#000" opacity=".25"/>
    <path d="M84 112h32v22a10 10 0 0 1-10 10H94a10 10 0 0 1-10-10z" fill="${metal}"/><circle cx="100" cy="58" r="21" fill="${second}"/><path d="M100 58l9-11" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`,
  // The body is one outline with an opening from y 58 to 154, right of x 72. The jug ends at y 151
  // and so stands inside it.
  coffee: (color, _text, second) => `
    ${round('M34 26a10 10 0 0 1 10-10h106a10 10 0 0 1 10 10v32H72v96h92v18a12 12 0 0 1-12 12H46a12 12 0 0 1-12-12z', color)}
    <path d="M84 84h66l-6 60a8 8 0 0 1-8 7H98a8 8 0 0 1-8-7z" fill="#DCEFF6"/><path d="M86 106h62l-4 38a8 8 0 0 1-8 7H98a8 8 0 0 1-8-7z" fill="#4B2E1E"/><path d="M150 92h10a10 10 0 0 1 10 10v16a14 14 0 0 1-14 14h-8" stroke="${second}" stroke-width="8" fill="none"/>
    <path d="M100 58h34l-8 18h-18z" fill="#222A30"/><circle cx="54" cy="40" r="8" fill="${second}"/>`,
  // The remainder of i by 3 gives the column and the whole part of i / 3 the row: button 7 is in
  // column 1, row 2, at (164, 126). With radius 4.5 the columns span 146.5 to 181.5, in line with
  // the display above.
  microwave: (color, _text, second) => `
    ${round('M8 56a10 10 0 0 1 10-10h164a10 10 0 0 1 10 10v110a10 10 0 0 1-10 10H18a10 10 0 0 1-10-10z', color)}<rect x="20" y="58" width="116" height="106" rx="6" fill="#222A30"/><rect x="28" y="66" width="100" height="90" rx="4" fill="#3B464E"/>
    <ellipse cx="78" cy="142" rx="38" ry="7" fill="#C9D3DA" opacity=".6"/><path d="M28 66h50L28 130z" fill="#fff" opacity=".14"/><rect x="146" y="60" width="36" height="20" rx="3" fill="${second}"/>
    ${list([0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => `<circle cx="${151 + (i % 3) * 13}" cy="${96 + Math.floor(i / 3) * 15}" r="4.500" fill="#8C98A2"/>`))}<rect x="146" y="142" width="36" height="20" rx="4" fill="#8C98A2"/>`,
  // The bowl hides the lower 6 units of the shaft, and the base, painted later, hides the foot of
  // the column.
  mixer: (color, _text, second) => `
    ${round('M26 58c0-22 16-34 40-34h86c16 0 26 10 26 24s-10 24-26 24H96v14H64V72H50c-14 0-24-4-24-14z', color)}${round('M30 72h34v100H30z', color)}
    <path d="M124 72h10v40h-10z" fill="#8C98A2"/><path d="M76 106h104c0 36-14 58-34 62h-36c-20-4-34-26-34-62z" fill="${metal}"/><path d="M76 106h104l-2 12H78z" fill="#fff" opacity=".6"/>
    ${round('M18 168h156a8 8 0 0 1 8 8v8H18z', color)}<circle cx="150" cy="48" r="8" fill="${second}"/>`,
  iron: (color, _text, second) => `
    <path d="M64 54c50-12 90 0 98 50h-22c-6-28-28-36-70-30z" fill="${color}"/>${round('M10 148c10-38 46-56 94-56h62c8 18 14 38 16 56z', color)}<path d="M4 150h182v14a8 8 0 0 1-8 8H22c-14 0-20-8-18-22z" fill="${metal}"/>
    <path d="M46 132c14-16 34-22 58-22" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".5"/><circle cx="138" cy="122" r="12" fill="${second}"/>`,
  // Blades and spokes are drawn pointing up and then turned about the hub at (100, 80); spoke 3
  // turns 90 degrees and ends at (164, 80). The spokes are 64 long, so they end within the outer
  // ring's stroke. The hub comes last to cover the point where they all meet.
  fan: (color, _text, second) => `
    <path d="M93 130h14v46H93z" fill="${color}"/>${round('M60 176c0-8 20-12 40-12s40 4 40 12v8H60z', color)}
    ${list([0, 120, 240].map((turn) => `<path transform="rotate(${turn} 100 80)" d="M100 80c-26-14-26-50 0-60 24 8 26 40 0 60z" fill="${second}"/>`))}
    <circle cx="100" cy="80" r="66" fill="none" stroke="${color}" stroke-width="7"/><circle cx="100" cy="80" r="44" fill="none" stroke="${color}" stroke-width="2" opacity=".5"/>
    ${list(Array.from({ length: 12 }, (_, i) => `<path transform="rotate(${i * 30} 100 80)" d="M100 80V16" stroke="${color}" stroke-width="2" opacity=".5"/>`))}${ball(100, 80, 13, color)}`,
  vacuum: (color, _text, second) => `
    <path d="M150 22l-64 116" stroke="#8C98A2" stroke-width="9" stroke-linecap="round"/>${round('M128 20c10-14 40 0 34 18l-22 40c-10 12-42-2-36-18z', color)}<path d="M112 66l30 16-10 20-32-16z" fill="${second}"/>
    <path d="M40 142h86a12 12 0 0 1 12 12v22a8 8 0 0 1-8 8H36a8 8 0 0 1-8-8v-22a12 12 0 0 1 12-12z" fill="${color}"/><path d="M34 170h98v8H34z" fill="${second}"/>`,
  // The circle of radius 27 is about 170 units round. The dash takes 120 and the gap of 60 is
  // longer than the rest, so a single open arc appears.
  watch: (color, _text, second) => `
    <path d="M74 8h52l6 48H68zM74 192h52l6-48H68z" fill="${second}"/>${round('M56 62a16 16 0 0 1 16-16h56a16 16 0 0 1 16 16v76a16 16 0 0 1-16 16H72a16 16 0 0 1-16-16z', color)}
    <rect x="64" y="54" width="72" height="92" rx="10" fill="#10171C"/><circle cx="100" cy="100" r="27" fill="none" stroke="#2EC4B6" stroke-width="7" stroke-dasharray="120 60"/><path d="M100 86v14l9 6" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none"/>`,
  /** A sandwich or waffle maker. */
  grill: (color, _text, second) => `
    ${round('M18 96c0-34 26-50 82-50s82 16 82 50v14H18z', color)}<path d="M18 110h164v12H18z" fill="#222A30"/>${round('M18 122h164v20c0 22-20 32-34 32H52c-14 0-34-10-34-32z', color)}
    <path d="M40 174h24v10H40zM136 174h24v10h-24z" fill="#222A30"/><path d="M78 52c0-14 44-14 44 0" stroke="#222A30" stroke-width="9" fill="none" stroke-linecap="round"/><circle cx="84" cy="86" r="6" fill="${second}"/><circle cx="106" cy="86" r="6" fill="#7ED957"/>`,
  // The half-clear black and white details darken or lighten the case, so they suit different
  // colours.
  dryer: (color, _text, second) => `
    ${round('M78 108h36l8 66a10 10 0 0 1-10 10H92a10 10 0 0 1-10-10z', color)}${round('M24 66c0-30 26-44 56-44h62v84H80c-30 0-56-10-56-40z', color)}<path d="M142 26h18l22-8v92l-22-8h-18z" fill="${second}"/>
    <circle cx="62" cy="64" r="20" fill="#000" opacity=".2"/><path d="M50 56h24M48 64h28M50 72h24" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".6"/>`,
} satisfies Record<string, Shape>;
