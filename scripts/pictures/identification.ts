import type { Colors } from './colors.ts';
import type { Drawing } from './svg.ts';

/** Modules between a code's three corners, row by row. */
const dots = [
  '....#.#....',
  '....##.....',
  '....#.#....',
  '.....#.....',
  '#.##.##.#.#',
  '.##.#..##..',
  '#..##.#.#.#',
  '....##.#.##',
  '....#.##..#',
  '.....#.#.#.',
  '....##..#.#',
];

/** A code of 11 by 11 modules. */
function qrCode(x: number, y: number, size: number, ink: string) {
  const dot = size / dots.length;
  const at = (column: number, row: number, width: number, look: string) =>
    `<rect x="${(x + column * dot).toFixed(1)}" y="${(y + row * dot).toFixed(1)}" width="${(width * dot).toFixed(1)}" height="${(width * dot).toFixed(1)}" ${look}/>`;
  const corner = (column: number, row: number) =>
    at(column + 0.4, row + 0.4, 2.7, `rx="3" fill="none" stroke="${ink}" stroke-width="${(dot * 0.8).toFixed(1)}"`) +
    at(column + 1.25, row + 1.25, 1, `rx="1" fill="${ink}"`);
  const rows = dots.flatMap((row, j) =>
    Array.from(row, (mark, i) => (mark === '#' ? at(i, j, 0.94, `rx="1.500" fill="${ink}"`) : '')),
  );
  return corner(0, 0) + corner(7.5, 0) + corner(0, 7.5) + rows.join('');
}

/** A grocery bag at the till scans the code on the screen with its phone. */
export const identification = (c: Colors): Drawing => ({
  width: 480,
  height: 340,
  body: `
<defs>
  <linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient>
  <linearGradient id="bread" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#F6C173"/><stop offset="1" stop-color="#D98C3A"/></linearGradient>
  <linearGradient id="leaves" x1="0" y1="1" x2=".4" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
  <linearGradient id="paper" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#EDF1F5"/></linearGradient>
  <linearGradient id="desk" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${c.second}"/><stop offset="1" stop-color="${c.secondDark}"/></linearGradient>
  <linearGradient id="steel" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#E3EBF2"/><stop offset="1" stop-color="#94A8BA"/></linearGradient>
  <linearGradient id="beam" x1="0" y1="0" x2="1" y2="0"><stop stop-color="${c.sun}" stop-opacity=".65"/><stop offset="1" stop-color="${c.sun}" stop-opacity=".08"/></linearGradient>
</defs>
<path d="M28 208C6 108 100 22 246 18C398 14 486 96 456 204C434 284 342 312 240 312C124 312 46 284 28 208Z" fill="${c.backdrop}"/>
<ellipse cx="250" cy="314" rx="212" ry="14" fill="${c.shade}"/>
<path d="M74 66v18M65 75h18" stroke="${c.sun}" stroke-width="6" stroke-linecap="round"/>
<circle cx="222" cy="46" r="5" fill="${c.second}"/><circle cx="436" cy="116" r="5" fill="${c.second}"/>

<rect x="346" y="186" width="14" height="62" fill="url(#steel)"/>
<path d="M258 252H446Q452 252 452 258V302Q452 312 442 312H262Q252 312 252 302V258Q252 252 258 252Z" fill="url(#desk)"/>
<rect x="244" y="242" width="216" height="16" rx="8" fill="#2B3440"/>
<path d="M262 250H442" stroke="#fff" stroke-width="2.500" stroke-dasharray="10 12" opacity=".25"/>
<path d="M276 278H428M276 292H392" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".25"/>
<g transform="translate(424 222)"><circle r="21" fill="#E03A2A"/><path d="M0-18C2-26 6-30 12-31" stroke="#4B2E1C" stroke-width="4" stroke-linecap="round" fill="none"/><path d="M-12-7q7-9 17-8" stroke="#fff" stroke-width="4.500" stroke-linecap="round" fill="none" opacity=".5"/></g>
<path d="M262 150L300 74V184L266 186Z" fill="url(#beam)"/>
<rect x="284" y="60" width="138" height="134" rx="16" fill="#2B3440"/>
<rect x="293" y="69" width="120" height="116" rx="9" fill="url(#paper)"/>
${qrCode(309, 83, 88, '#2A2433')}

<g transform="translate(-22 34)">
  <path d="M118 124C104 92 92 72 70 62C72 92 84 112 106 132Z" fill="url(#leaves)"/>
  <path d="M132 124C118 88 122 56 142 34C160 60 160 94 146 124Z" fill="url(#leaves)"/>
  <path d="M139 122C137 98 139 76 141 54" stroke="#D5F0A8" stroke-width="3" stroke-linecap="round"/>
  <g transform="rotate(14 200 90)"><rect x="178" y="40" width="34" height="110" rx="17" fill="url(#bread)"/>
    <path d="M185 68l20-9M185 88l20-9M185 108l20-9" stroke="#FCE4BC" stroke-width="5.500" stroke-linecap="round"/></g>

  <path d="M130 264v12M196 264v12" stroke="${c.dark}" stroke-width="16"/>
  <path d="M108 284c0-13 10-17 22-17h8v17ZM218 284c0-13-10-17-22-17h-8v17Z" fill="#4B2E1C" stroke="#4B2E1C" stroke-width="4" stroke-linejoin="round"/>
  <path d="M228 116L246 128L252 252Q252 264 243 267L224 274Z" fill="${c.dark}"/>
  <path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L234 260Q234 274 220 274H94Q80 274 80 260Z" fill="url(#bag)"/>
  <path d="M87 250H233" stroke="${c.dark}" stroke-width="3" opacity=".25"/>
  <path d="M88 206C68 210 58 222 54 240" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <circle cx="54" cy="242" r="11" fill="${c.light}"/>
  <g fill="#2A1B12"><ellipse cx="136" cy="178" rx="9" ry="10"/><ellipse cx="196" cy="178" rx="9" ry="10"/></g>
  <g fill="#fff"><circle cx="140" cy="174" r="3.400"/><circle cx="200" cy="174" r="3.400"/></g>
  <path d="M146 196Q166 226 186 196Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="5" stroke-linejoin="round"/>
  <path d="M156 209Q166 201 176 209Q166 218 156 209Z" fill="#FF8080"/>
  <g fill="#fff" opacity=".3"><ellipse cx="114" cy="198" rx="11" ry="7.500"/><ellipse cx="216" cy="198" rx="11" ry="7.500"/></g>
</g>

<path d="M214 236C236 238 250 226 256 206" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
<g transform="translate(254 172) rotate(10)">
  <rect x="-23" y="-42" width="46" height="84" rx="9" fill="#2A2433"/>
  <rect x="-18.500" y="-35" width="37" height="70" rx="4" fill="url(#paper)"/>
  <path d="M-11-12v-8h8M11-12v-8h-8M-11 4v8h8M11 4v8h-8" fill="none" stroke="${c.main}" stroke-width="3.500" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M-6-4l4.500 4.500L7-8" fill="none" stroke="${c.second}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
  <rect x="-8" y="22" width="16" height="4" rx="2" fill="${c.shade}"/>
</g>
<path d="M240 206a11 11 0 0 1 20-8l-2 16a11 11 0 0 1-18-8Z" fill="${c.light}"/>
`,
});
