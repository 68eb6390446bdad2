/*
 * Draws a delivery van twice over: alone, and in a street scene under a four-week calendar. Both
 * pictures put `defs` ahead of `van`, because the van's markup only names its gradients by id and
 * would lose those fills without them. SVG paints in document order, so the order of the strings
 * is the depth of the scene: houses, then road, then shadow, then food, then van. The food reaches
 * slightly below the top of the cargo box at y 36 and is painted first, so the box hides its lower
 * ends.
 */
import type { Colors } from './colors.ts';
import type { Drawing } from './svg.ts';

/**
 * The circles are drawn around 0, 0 and then moved, so `x` and `y` give the hub in the van's own
 * coordinates. With the hub at y 176 and a radius of 22 the tyre ends at 198. In the scene, which
 * moves the van down by 286, that is 484, inside the shadow ellipse around y 487; moving the van
 * means moving that shadow as well.
 */
const wheel = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><circle r="22" fill="#2B3440"/><circle r="11" fill="#DCE5EC"/><circle r="4" fill="#5E6B78"/></g>`;

/** A delivery van in a hurry, 300 wide; the bag on its side is in the brand's colours. */
const van = (c: Colors) => `
  <path d="M8 52Q8 36 24 36H176Q190 36 190 50V166H8Z" fill="url(#box)"/>
  <path d="M190 72H236Q246 72 252 81L280 120Q288 124 288 134V166H190Z" fill="url(#cab)"/>
  <path d="M206 86H232Q238 86 241 91L260 120H206Z" fill="url(#window)"/>
  <path d="M8 150H288V168Q288 176 280 176H16Q8 176 8 168Z" fill="${c.dark}"/>
  <circle cx="282" cy="146" r="7" fill="#FFE27A"/>
  <path d="M214 136h16" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".7"/>
  <g transform="translate(66 58)">
    <path d="M18 26V18a15 15 0 0 1 30 0v8" fill="none" stroke="${c.dark}" stroke-width="5"/>
    <path d="M4 24H62L67 76Q67 82 61 82H5Q-1 82-1 76Z" fill="url(#cab)"/>
    <path d="M20 50q5-7 10 0M37 50q5-7 10 0" fill="none" stroke="#2A1B12" stroke-width="4" stroke-linecap="round"/>
    <path d="M24 60Q33 74 43 60Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="3" stroke-linejoin="round"/>
  </g>
  ${wheel(62, 176)}${wheel(232, 176)}`;

/**
 * The ids are the link to the rest of the markup, so rename them together with their `url(#...)`
 * uses. The van needs "box", "cab" and "window", and "cab" also fills the bag on its side; "sky",
 * "leaves" and "bread" serve the full scene alone.
 */
const defs = (c: Colors) => `<defs>
  <linearGradient id="box" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#E3EBF2"/></linearGradient>
  <linearGradient id="cab" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient>
  <linearGradient id="window" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#D9F3FF"/><stop offset="1" stop-color="#8CCDEB"/></linearGradient>
  <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${c.backdrop}"/><stop offset="1" stop-color="#fff"/></linearGradient>
  <linearGradient id="leaves" x1="0" y1="1" x2=".4" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
  <linearGradient id="bread" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#F6C173"/><stop offset="1" stop-color="#D98C3A"/></linearGradient>
</defs>`;

/** The van alone, for dark backgrounds. */
export const truck = (c: Colors): Drawing => ({
  width: 320,
  height: 240,
  body: `${defs(c)}<g transform="translate(20 12)">${van(c)}</g>`,
});

/** A tick on every seventh day of four weeks. */
function days(c: Colors) {
  // The index runs row by row through 4 rows of 7. The pieces are joined with an empty separator
  // because an array put straight into a template string would leave commas in the markup.
  return Array.from({ length: 28 }, (_, i) => {
    // Centre of the cell. For i = 17 the column is 3 and the row 2, which gives x = 26 + 87 = 113
    // and y = 84 + 60 = 144. Column 3 thus lies on the middle of the 226 wide calendar.
    const [x, y] = [26 + (i % 7) * 29, 84 + Math.floor(i / 7) * 30];
    // Only 3, 10, 17 and 24 get past this line, the same weekday in each row. Subtracting 9
    // centres the 18 wide square on the cell.
    if (i % 7 !== 3) return `<rect x="${x - 9}" y="${y - 9}" width="18" height="18" rx="5" fill="#EDF1F5"/>`;
    // A radius of 14 is the practical limit: rows are 30 apart, so ticked circles in neighbouring
    // rows keep a gap of just 2.
    return `<circle cx="${x}" cy="${y}" r="14" fill="${c.main}"/><path d="M${x - 6} ${y}l4 5 8-9" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`;
  }).join('');
}

/**
 * `x` is the left wall and `height` stops at the eaves; the roof adds 0.45 of the width. For
 * house(18, 84, 96) the eaves are at 470 - 96 = 374 and the ridge is at 60, 336.2. The base at 470
 * lies 2 below the top of the road, which is painted later and covers the seam.
 */
const house = (x: number, width: number, height: number, color: string) =>
  `<path d="M${x} 470V${470 - height}L${x + width / 2} ${470 - height - width * 0.45}L${x + width} ${470 - height}V470Z" fill="${color}"/>`;

/** The van delivers the week's shopping, always on the same day. */
export const scheduledPurchase = (c: Colors): Drawing => ({
  width: 480,
  height: 571,
  body: `${defs(c)}
<rect width="480" height="571" fill="url(#sky)"/>
<circle cx="404" cy="86" r="34" fill="${c.sun}"/>
<g fill="#fff"><path d="M40 150a20 20 0 0 1 22-22a28 28 0 0 1 52 2a20 20 0 0 1 6 40H58a20 20 0 0 1-18-20Z" opacity=".9"/><path d="M388 190a14 14 0 0 1 16-15a20 20 0 0 1 37 2a14 14 0 0 1 4 28H400a14 14 0 0 1-12-15Z" opacity=".9"/></g>

<g transform="translate(128 84)">
  <rect x="4" y="8" width="222" height="206" rx="20" fill="${c.shade}"/>
  <rect width="226" height="206" rx="20" fill="#fff"/>
  <path d="M0 56V20Q0 0 20 0H206Q226 0 226 20V56Z" fill="${c.second}"/>
  <path d="M56-12V20M170-12V20" stroke="${c.secondDark}" stroke-width="12" stroke-linecap="round"/>
  <path d="M84 30H142" stroke="#fff" stroke-width="9" stroke-linecap="round"/>
  ${days(c)}
</g>

<g opacity=".55">${house(18, 84, 96, c.shade)}${house(96, 66, 62, c.light)}${house(352, 72, 74, c.light)}${house(404, 84, 112, c.shade)}</g>
<rect y="468" width="480" height="103" fill="${c.shade}"/>
<path d="M0 506H480" stroke="#fff" stroke-width="7" stroke-dasharray="38 26" opacity=".9"/>
<path d="M22 372H70M6 398H58M30 424H66" stroke="${c.main}" stroke-width="7" stroke-linecap="round" opacity=".5"/>
<ellipse cx="252" cy="487" rx="152" ry="10" opacity=".16"/>
<g transform="translate(92 286)">
  <path d="M52 40C38 20 36 4 42-14C60 2 66 20 66 40Z" fill="url(#leaves)"/>
  <path d="M72 40C62 14 68-8 82-24C96-4 96 20 88 40Z" fill="url(#leaves)"/>
  <g transform="rotate(14 124 20)"><rect x="110" y="-24" width="26" height="72" rx="13" fill="url(#bread)"/><path d="M115-4l16-7M115 12l16-7" stroke="#FCE4BC" stroke-width="5" stroke-linecap="round"/></g>
  <circle cx="104" cy="24" r="18" fill="#E03A2A"/><path d="M95 17q6-7 14-6" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".5"/>
  ${van(c)}
</g>
`,
});
