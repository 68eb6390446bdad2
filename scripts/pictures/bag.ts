import type { Colors } from './colors.ts';
import type { Drawing } from './svg.ts';

export const defs = (c: Colors) => `<defs>
  <linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${c.light}"/><stop offset=".8" stop-color="${c.main}"/></linearGradient>
  <linearGradient id="bread" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#F6C173"/><stop offset="1" stop-color="#D98C3A"/></linearGradient>
  <linearGradient id="leaves" x1="0" y1="1" x2=".4" y2="0"><stop stop-color="#2F8F3A"/><stop offset="1" stop-color="#9BD250"/></linearGradient>
  <linearGradient id="gold" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="#FFE27A"/><stop offset=".6" stop-color="#FFC21F"/><stop offset="1" stop-color="#F5A300"/></linearGradient>
  <linearGradient id="steel" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#E3EBF2"/><stop offset="1" stop-color="#94A8BA"/></linearGradient>
</defs>`;

export const food = `
  <path d="M118 124C104 92 92 72 70 62C72 92 84 112 106 132Z" fill="url(#leaves)"/>
  <path d="M132 124C118 88 122 56 142 34C160 60 160 94 146 124Z" fill="url(#leaves)"/>
  <path d="M139 122C137 98 139 76 141 54" stroke="#D5F0A8" stroke-width="3" stroke-linecap="round"/>
  <g transform="rotate(17 206 90)"><rect x="186" y="28" width="35" height="120" rx="17" fill="url(#bread)"/>
    <path d="M193 58l21-9M193 78l21-9M193 98l21-9" stroke="#FCE4BC" stroke-width="5.5" stroke-linecap="round"/></g>
  <circle cx="170" cy="106" r="25" fill="#E03A2A"/><path d="M158 96q8-10 20-8" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>`;

export const legs = (c: Colors) => `
  <path d="M130 268v16M196 268v16" stroke="${c.dark}" stroke-width="16"/>
  <path d="M108 292c0-13 10-17 22-17h8v17ZM218 292c0-13-10-17-22-17h-8v17Z" fill="#4B2E1C" stroke="#4B2E1C" stroke-width="4" stroke-linejoin="round"/>`;
export const body = (c: Colors) => `
  <path d="M228 116L246 128L252 256Q252 268 243 271L224 278Z" fill="${c.dark}"/>
  <path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L234 264Q234 278 220 278H94Q80 278 80 264Z" fill="url(#bag)"/>
  <path d="M87 254H233" stroke="${c.dark}" stroke-width="3" opacity=".25"/>`;
const cheeks =
  '<g fill="#fff" opacity=".3"><ellipse cx="108" cy="202" rx="11" ry="7.5"/><ellipse cx="208" cy="202" rx="11" ry="7.5"/></g>';
export const happy = `
  <path d="M118 184q10-13 20 0M178 184q10-13 20 0" fill="none" stroke="#2A1B12" stroke-width="6.5" stroke-linecap="round"/>
  <path d="M136 199Q158 234 180 199Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="5" stroke-linejoin="round"/>
  <path d="M147 214Q158 205 169 214Q158 224 147 214Z" fill="#FF8080"/>${cheeks}`;
export const puzzled = `
  <g fill="#2A1B12"><ellipse cx="128" cy="184" rx="9" ry="10"/><ellipse cx="188" cy="184" rx="9" ry="10"/></g>
  <g fill="#fff"><circle cx="131.5" cy="180" r="3.4"/><circle cx="191.5" cy="180" r="3.4"/></g>
  <path d="M114 166q10-9 22-5M180 161q12-4 22 5" fill="none" stroke="#2A1B12" stroke-width="5" stroke-linecap="round"/>
  <path d="M142 215q8-9 16-3t16-3" fill="none" stroke="#2A1B12" stroke-width="6" stroke-linecap="round"/>${cheeks}`;

export const paper = (x: number, y: number, turn: number, color: string) =>
  `<rect x="-5" y="-3" width="10" height="6" rx="1.5" fill="${color}" transform="translate(${x} ${y}) rotate(${turn})"/>`;

const bottle = (x: number, y: number, turn: number, glass: string, label: string) => `
  <g transform="translate(${x} ${y}) rotate(${turn})">
    <path d="M-8-64H8V-36C8-26 18-22 18-8V60H-18V-8C-18-22-8-26-8-36Z" fill="${glass}"/>
    <path d="M-10-78H10V-52H-10Z" fill="${label}"/><path d="M-10-66H10" stroke="#fff" stroke-width="3" opacity=".5"/>
    <path d="M-11-6V50" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".25"/>
  </g>`;
const grapes = `
  <path d="M164 74q4-16 16-18" fill="none" stroke="#6B4A2B" stroke-width="5" stroke-linecap="round"/>
  <path d="M164 72C146 72 140 60 142 50C156 48 166 58 164 72Z" fill="url(#leaves)"/>
  <g fill="#8E4FB0">${[
    [146, 84],
    [164, 80],
    [182, 84],
    [155, 99],
    [173, 99],
    [164, 114],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="11"/>`)
    .join('')}</g>
  <g fill="#fff" opacity=".45"><circle cx="142" cy="80" r="3"/><circle cx="160" cy="76" r="3"/><circle cx="178" cy="80" r="3"/><circle cx="151" cy="95" r="3"/><circle cx="169" cy="95" r="3"/></g>`;
/** Contents of the wine store's bag. */
export const wines = `${bottle(118, 92, -12, '#2F6B45', '#F2B632')}${bottle(208, 90, 13, '#5B1730', '#E9DCC0')}${grapes}`;

/** The cheering bag of a placed order. Its top fifth stays empty for the title. */
export const orderFinish = (c: Colors, goods = food): Drawing => ({
  width: 300,
  height: 300,
  body: `${defs(c)}
<path d="M20 176C6 96 70 36 152 34C236 32 296 96 282 182C274 248 226 280 150 280C78 280 30 250 20 176Z" fill="${c.backdrop}"/>
<ellipse cx="152" cy="281" rx="98" ry="11" fill="${c.shade}"/>
${paper(48, 118, 24, c.sun)}${paper(66, 88, -38, c.second)}${paper(252, 112, -24, c.second)}${paper(236, 84, 40, c.sun)}${paper(34, 168, 60, c.light)}${paper(268, 166, 12, c.light)}${paper(100, 72, 70, c.light)}${paper(204, 70, -60, c.light)}
<g transform="translate(36 64) scale(.73)">
  ${goods}${legs(c)}
  <path d="M236 200C266 190 282 166 286 138" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <circle cx="287" cy="128" r="14" fill="${c.light}"/>
  ${body(c)}
  <path d="M90 204C56 194 38 168 32 138" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <circle cx="31" cy="128" r="14" fill="${c.light}"/>
  ${happy}
</g>
<g transform="translate(246 236)"><circle r="29" fill="#fff"/><circle r="24" fill="${c.second}"/><path d="M-11 1l8 8L11-8" fill="none" stroke="#fff" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"/></g>
`,
});

/** The bag looks puzzled at the object in its left hand. */
const puzzledBag = (c: Colors, held: string): Drawing => ({
  width: 420,
  height: 320,
  body: `${defs(c)}
<path d="M30 200C8 108 94 20 216 16C350 12 436 92 410 196C392 268 310 294 212 294C112 294 46 268 30 200Z" fill="${c.backdrop}"/>
<ellipse cx="206" cy="296" rx="150" ry="13" fill="${c.shade}"/>
<circle cx="70" cy="92" r="5" fill="${c.second}"/><path d="M92 52v16M84 60h16" stroke="${c.sun}" stroke-width="6" stroke-linecap="round"/>
<g transform="translate(20 6)">
  ${food}${legs(c)}
  ${body(c)}
  <path d="M88 206C66 206 52 218 48 238" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/><circle cx="48" cy="241" r="12" fill="${c.light}"/>
  ${puzzled}
</g>
${held}
`,
});
const arm = (c: Colors) => `
<path d="M258 214C276 216 288 208 296 194" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
<path d="M284 196a13 13 0 0 1 22-13l-3 17a13 13 0 0 1-19-4Z" fill="${c.light}"/>`;

/** An unplugged cable, for content that failed to load. */
export const loadFailed = (c: Colors) =>
  puzzledBag(
    c,
    `
<path d="M300 196C322 216 346 236 330 262C316 284 286 276 292 288" fill="none" stroke="#5E6B78" stroke-width="7" stroke-linecap="round"/>
<g transform="translate(306 170) rotate(32)">
  <path d="M-9-34v-20M9-34v-20" stroke="url(#steel)" stroke-width="7" stroke-linecap="round"/>
  <path d="M-22-34H22V-16C22 0 12 10 0 10S-22 0-22-16Z" fill="#fff" stroke="#DCE5EC" stroke-width="1.5"/><path d="M-22-34H22V-25H-22Z" fill="${c.second}"/>
  <rect x="-7" y="8" width="14" height="18" rx="5" fill="#5E6B78"/>
</g>
${arm(c)}
<g transform="translate(362 92) rotate(32)">
  <rect x="-27" y="-27" width="54" height="54" rx="13" fill="#fff" stroke="#DCE5EC" stroke-width="1.5"/><circle r="18" fill="#EDF1F5"/>
  <g fill="#5E6B78"><circle cx="-7" r="3.6"/><circle cx="7" r="3.6"/></g>
</g>
<path d="M318 78l-7-11M296 100l-13-4" stroke="${c.sun}" stroke-width="5" stroke-linecap="round"/>`,
  );

const MISTAKE = '#E4002B';
const cross = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><circle r="27" fill="#fff"/><circle r="22" fill="${MISTAKE}"/><path d="M-8-8L8 8M8-8L-8 8" stroke="#fff" stroke-width="6" stroke-linecap="round"/></g>`;

/** A torn receipt, for a cancelled order. */
export const orderCanceled = (c: Colors) =>
  puzzledBag(
    c,
    `
<g transform="translate(330 138) rotate(9)">
  <path d="M-42-82H42V74L31 66L21 74L10.5 66L0 74L-10.5 66L-21 74L-31 66L-42 74Z" fill="#fff" stroke="#DCE5EC" stroke-width="1.5"/>
  <path d="M-26-60H12" stroke="${c.main}" stroke-width="9" stroke-linecap="round"/>
  <path d="M-26-34H2M-26-16H8M-26 2H-4" stroke="#C3CFD9" stroke-width="6" stroke-linecap="round"/>
  <path d="M20-34H26M20-16H26M20 2H26" stroke="#94A8BA" stroke-width="6" stroke-linecap="round"/>
  <path d="M-28 20H28" stroke="#DCE5EC" stroke-width="2.5" stroke-dasharray="5 5"/>
  <path d="M-26 40H-10" stroke="#5E6B78" stroke-width="7" stroke-linecap="round"/>
</g>
${cross(364, 196)}${arm(c)}`,
  );

const CELL = 7;
/** Rows of modules of a QR code. */
const code = ['#.##.', '.#..#', '#.#.#', '.##.#', '#..#.'];
export const modules = code
  .flatMap((row, y) =>
    Array.from(row, (cell, x) => (cell === '#' ? `M${x * CELL} ${y * CELL}h${CELL}v${CELL}h-${CELL}Z` : '')),
  )
  .join('');
export const finder = (x: number, y: number) =>
  `<path d="M${x} ${y}h22v22h-22Z" fill="none" stroke="#22303C" stroke-width="6"/><path d="M${x + 7} ${y + 7}h8v8h-8Z" fill="#22303C"/>`;

/** A phone with an unreadable code. */
export const qrCodeFailed = (c: Colors) =>
  puzzledBag(
    c,
    `
<g transform="translate(334 132) rotate(9)">
  <rect x="-48" y="-84" width="96" height="164" rx="15" fill="#22303C"/><rect x="-41" y="-73" width="82" height="140" rx="6" fill="#fff"/>
  <rect x="-14" y="-80.5" width="28" height="4" rx="2" fill="#5E6B78"/>
  <g transform="translate(-31 -42)">${finder(0, 0)}${finder(40, 0)}${finder(0, 40)}
    <path transform="translate(27 20)" d="${modules}" fill="#22303C" opacity=".9"/></g>
  <path d="M-20 48H20" stroke="#DCE5EC" stroke-width="7" stroke-linecap="round"/>
</g>
${cross(366, 200)}${arm(c)}`,
  );

/** The bag with the customer's favourites on the left; the right side stays empty for the text. */
export const offersBanner = (c: Colors): Drawing => ({
  width: 716,
  height: 256,
  body: `${defs(c)}
<rect width="716" height="256" fill="${c.secondDark}"/>
<circle cx="146" cy="150" r="206" fill="${c.second}" opacity=".45"/>
<circle cx="146" cy="150" r="138" fill="#fff" opacity=".18"/>
<ellipse cx="152" cy="248" rx="112" ry="10" opacity=".2"/>
<g transform="translate(14 4) scale(.84)">
  ${food}${legs(c)}
  <path d="M236 200C262 196 280 180 288 156" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  ${body(c)}
  <path d="M90 204C62 200 46 184 38 160" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/>
  <circle cx="37" cy="150" r="13" fill="${c.light}"/>
  ${happy}
</g>
<g transform="translate(262 96) rotate(10)">
  <path d="M0 30C-34 8-32-22-14-24C-6-25 0-19 0-13C0-19 6-25 14-24C32-22 34 8 0 30Z" fill="#fff" stroke="#fff" stroke-width="7" stroke-linejoin="round"/>
  <path d="M0 30C-34 8-32-22-14-24C-6-25 0-19 0-13C0-19 6-25 14-24C32-22 34 8 0 30Z" fill="#E8304A"/>
  <path d="M-18-8q2-8 8-8" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".6"/>
</g>
<circle cx="256" cy="136" r="12" fill="${c.light}"/>
`,
});
