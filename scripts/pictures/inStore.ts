import { body, defs, finder, food, happy, legs, modules, paper, wines } from './bag.ts';
import type { Colors } from './colors.ts';
import type { Drawing } from './svg.ts';

const confetti = (c: Colors) =>
  `${paper(54, 92, 24, c.sun)}${paper(84, 64, -38, c.second)}${paper(262, 84, -24, c.light)}${paper(126, 50, 70, c.light)}${paper(36, 138, 60, c.light)}${paper(284, 150, 12, c.sun)}`;
const sparks = (c: Colors) =>
  `<circle cx="52" cy="104" r="5" fill="${c.second}"/><path d="M84 58v16M76 66h16" stroke="${c.sun}" stroke-width="6" stroke-linecap="round"/>`;

/** The bag on the left holds out the screen's subject. */
const presents = (c: Colors, thing: string, { goods = food, air = sparks(c), cheers = false } = {}): Drawing => ({
  width: 300,
  height: 300,
  body: `${defs(c)}
<path d="M20 176C6 96 70 36 152 34C236 32 296 96 282 182C274 248 226 280 150 280C78 280 30 250 20 176Z" fill="${c.backdrop}"/>
<ellipse cx="152" cy="281" rx="112" ry="11" fill="${c.shade}"/>${air}
<g transform="translate(-22 100) scale(.62)">
  ${goods}${legs(c)}${body(c)}
  ${
    cheers
      ? `<path d="M90 204C68 196 62 172 62 148" fill="none" stroke="${c.main}" stroke-width="15" stroke-linecap="round"/><circle cx="62" cy="136" r="15" fill="${c.light}"/>`
      : `<path d="M88 206C66 206 54 218 50 236" fill="none" stroke="${c.main}" stroke-width="15" stroke-linecap="round"/><circle cx="50" cy="240" r="14" fill="${c.light}"/>`
  }
  ${happy}
</g>
${thing}
<path d="M136 226C148 230 158 226 166 216" fill="none" stroke="${c.main}" stroke-width="9.5" stroke-linecap="round"/><circle cx="168" cy="213" r="10" fill="${c.light}"/>
`,
});

/** LOCALIZATION: a shop on the map. */
export const localization = (c: Colors) =>
  presents(
    c,
    `<g fill="none" stroke="${c.second}"><ellipse cx="216" cy="262" rx="52" ry="13" stroke-width="4" opacity=".35"/><ellipse cx="216" cy="262" rx="28" ry="7" stroke-width="4" opacity=".7"/></g>
<g transform="translate(216 166)">
  <path d="M0 96C-12 62-62 36-62-16A62 62 0 0 1 62-16C62 36 12 62 0 96Z" fill="${c.second}"/>
  <path d="M-46-18A46 46 0 0 1-14-60" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".45"/>
  <circle cy="-15" r="38" fill="#fff"/>
  <path d="M-19-14H19V9H-19Z" fill="${c.light}"/><path d="M-5-4H8V9H-5Z" fill="#fff"/>
  <path d="M-20-34H20L26-18a6.5 6.5 0 0 1-13 0a6.5 6.5 0 0 1-13 0a6.5 6.5 0 0 1-13 0a6.5 6.5 0 0 1-13 0Z" fill="${c.main}"/>
</g>`,
  );

/** HOURGLASS: waiting for one's turn. */
export const hourglass = (c: Colors) =>
  presents(
    c,
    `<g transform="translate(218 176) rotate(5)">
  <path d="M-46-72V72M46-72V72" stroke="${c.second}" stroke-width="9"/>
  <path d="M-36-76H36V-52C36-24 9-16 9 0S36 24 36 52V76H-36V52C-36 24-9 16-9 0S-36-24-36-52Z" fill="#fff" stroke="#D3DFE8" stroke-width="3"/>
  <path d="M-29-40H29C25-20 7-14 4-1H-4C-7-14-25-20-29-40Z" fill="url(#gold)"/><path d="M0-4V40" stroke="#FFC21F" stroke-width="5"/>
  <path d="M-33 74V60C-28 44-12 38 0 30C12 38 28 44 33 60V74Z" fill="url(#gold)"/>
  <path d="M-25-64V-50" stroke="#D3DFE8" stroke-width="6" stroke-linecap="round"/>
  <rect x="-58" y="-92" width="116" height="20" rx="10" fill="${c.secondDark}"/><rect x="-58" y="72" width="116" height="20" rx="10" fill="${c.secondDark}"/>
</g>`,
  );

/** ACTIVE_CLOCK: a ringing alarm clock. */
export const activeClock = (c: Colors) =>
  presents(
    c,
    `<path d="M152 84l-11-12M172 64l-6-15M276 84l11-12M256 64l6-15" stroke="${c.sun}" stroke-width="7" stroke-linecap="round"/>
<g transform="translate(214 174)">
  <path d="M-36 50l-16 28M36 50l16 28" stroke="${c.secondDark}" stroke-width="13" stroke-linecap="round"/>
  <g fill="${c.secondDark}"><path d="M-60-40A27 27 0 0 1-18-72Z"/><path d="M60-40A27 27 0 0 0 18-72Z"/></g><path d="M0-76V-62" stroke="${c.secondDark}" stroke-width="11" stroke-linecap="round"/>
  <circle r="66" fill="${c.second}"/><circle r="51" fill="#fff"/>
  <path d="M0-42v7M42 0h-7M0 42v-7M-42 0h7" stroke="#B7C6D2" stroke-width="6" stroke-linecap="round"/>
  <path d="M0-27V0L17 12" fill="none" stroke="#22303C" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/><circle r="7" fill="${c.main}"/>
</g>`,
    { cheers: true, air: '' },
  );

/** CHECK: a tick on a disc. */
export const check = (c: Colors) =>
  presents(
    c,
    `<g transform="translate(216 164)"><circle r="70" fill="#fff"/><circle r="59" fill="${c.second}"/>
  <path d="M-44-14A46 46 0 0 1-14-44" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".4"/>
  <path d="M-27 3l19 19L27-17" fill="none" stroke="#fff" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/></g>`,
    { cheers: true, air: confetti(c) },
  );

const star = 'M0-58L17-20L58-16L27 11L36 52L0 31L-36 52L-27 11L-58-16L-17-20Z';
/** RATE: a star. */
export const rate = (c: Colors) =>
  presents(
    c,
    `<g fill="url(#gold)" stroke="#FFC21F" stroke-linejoin="round"><path transform="translate(150 78) rotate(-14) scale(.3)" stroke-width="18" d="${star}"/><path transform="translate(274 78) rotate(16) scale(.24)" stroke-width="18" d="${star}"/></g>
<g transform="translate(218 170) rotate(7)"><path d="${star}" fill="#fff" stroke="#fff" stroke-width="34" stroke-linejoin="round"/>
  <path d="${star}" fill="url(#gold)" stroke="#FFC21F" stroke-width="17" stroke-linejoin="round"/>
  <path d="M-40-11L-15-14L-4-38" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" opacity=".7"/></g>`,
    { cheers: true, air: `<circle cx="52" cy="104" r="5" fill="${c.second}"/>` },
  );

const code = (scale: number) =>
  `<g transform="scale(${scale}) translate(-31 -31)">${finder(0, 0)}${finder(40, 0)}${finder(0, 40)}<path transform="translate(27 27)" d="${modules}" fill="#22303C"/></g>`;

/** QR_CODE: an employee's badge with the code that approves alcohol. */
export const qrCode = (c: Colors) =>
  presents(
    c,
    `<path d="M211 94L194 44C188 14 248 14 242 44L225 94" fill="none" stroke="${c.second}" stroke-width="10" stroke-linejoin="round"/>
<g transform="translate(218 176)">
  <rect x="-54" y="-82" width="108" height="152" rx="14" fill="#fff" stroke="#DCE5EC" stroke-width="2"/>
  <path d="M-54-50V-68A14 14 0 0 1-40-82H40A14 14 0 0 1 54-68V-50Z" fill="${c.main}"/><rect x="-15" y="-74" width="30" height="9" rx="4.5" fill="#fff"/>
  <g transform="translate(0 10)">${code(1.2)}</g>
</g>
<g transform="translate(264 244)"><circle r="31" fill="#fff"/><circle r="26" fill="#22303C"/>
  <g fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"><path d="M-16-6L-12-9V9M9 0H18M13.5-4.5V4.5"/><circle cx="-1" cy="-4.5" r="4.2"/><circle cx="-1" cy="4.8" r="4.8"/></g></g>`,
    { goods: wines, air: '' },
  );

/** QRCODE_FINISH: the paid receipt on the phone, with a code that can't be scanned. */
export const qrCodeFinish = (c: Colors) =>
  presents(
    c,
    `<g transform="translate(220 160) rotate(6)">
  <rect x="-60" y="-104" width="120" height="206" rx="18" fill="#22303C"/><rect x="-52" y="-92" width="104" height="182" rx="8" fill="${c.backdrop}"/>
  <path d="M-40-62H40V74L30 66L20 74L10 66L0 74L-10 66L-20 74L-30 66L-40 74Z" fill="#fff"/>
  <circle cy="-60" r="23" fill="#fff"/><circle cy="-60" r="18" fill="${c.second}"/><path d="M-8-60l6 6L9-66" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M-28-26H6M-28-10H0M-28 6H8" stroke="#C3CFD9" stroke-width="6" stroke-linecap="round"/><path d="M20-26H28M20-10H28M20 6H28" stroke="#94A8BA" stroke-width="6" stroke-linecap="round"/>
  <path d="M-30 22H30" stroke="#DCE5EC" stroke-width="3" stroke-dasharray="5 5"/>
  <path d="M-28 42H-8" stroke="#5E6B78" stroke-width="8" stroke-linecap="round"/><path d="M10 42H28" stroke="${c.main}" stroke-width="8" stroke-linecap="round"/>
</g>`,
    { cheers: true, air: confetti(c) },
  );

/** SHOP: the bag leaves its full trolley, which is delivered home. */
export const shop = (c: Colors): Drawing => ({
  width: 420,
  height: 320,
  body: `${defs(c)}
<path d="M30 200C8 108 94 20 216 16C350 12 436 92 410 196C392 268 310 294 212 294C112 294 46 268 30 200Z" fill="${c.backdrop}"/>
<ellipse cx="212" cy="296" rx="168" ry="13" fill="${c.shade}"/>
<circle cx="62" cy="112" r="5" fill="${c.second}"/><path d="M96 62v16M88 70h16" stroke="${c.sun}" stroke-width="6" stroke-linecap="round"/>
<path d="M196 66C226 36 266 30 302 46" fill="none" stroke="${c.second}" stroke-width="6" stroke-linecap="round" stroke-dasharray="1 15"/>
<g transform="translate(350 66)"><path d="M0 56C-8 36-38 20-38-8A38 38 0 0 1 38-8C38 20 8 36 0 56Z" fill="${c.second}"/><circle cy="-8" r="25" fill="#fff"/>
  <path d="M-16-7L0-21L16-7M-11-9V7H11V-9" fill="${c.light}" stroke="${c.main}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></g>
<g transform="translate(-16 78) scale(.74)">${food}${legs(c)}${body(c)}
  <path d="M88 206C62 200 48 180 44 156" fill="none" stroke="${c.main}" stroke-width="14" stroke-linecap="round"/><circle cx="44" cy="148" r="14" fill="${c.light}"/>${happy}</g>
<g transform="translate(186 104) scale(.62)">${food}</g>
<g transform="translate(238 124)"><path d="M-14 0L0-20H28L42 0V56H-14Z" fill="#fff" stroke="#DCE5EC" stroke-width="2"/><path d="M-14 14H42V34H-14Z" fill="${c.second}"/><path d="M-2-8H30" stroke="#DCE5EC" stroke-width="4"/></g>
<circle cx="354" cy="164" r="20" fill="#F7931E"/><path d="M344 156q6-8 14-7" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".5"/>
<path d="M176 150H194a8 8 0 0 1 7.7 5.8L226 252a10 10 0 0 0 9.7 7.5H360" fill="none" stroke="#5E6B78" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M208 172H386L368 240H226Z" fill="${c.main}"/><path d="M240 184l8 44M270 184l4 44M300 184V228M330 184l-4 44M358 184l-8 44" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".5"/>
<rect x="200" y="166" width="194" height="13" rx="6.5" fill="${c.light}"/>
<g fill="#22303C"><circle cx="250" cy="282" r="14"/><circle cx="344" cy="282" r="14"/></g><g fill="#fff"><circle cx="250" cy="282" r="5"/><circle cx="344" cy="282" r="5"/></g>
<path d="M156 224C168 214 174 192 176 164" fill="none" stroke="${c.main}" stroke-width="10.5" stroke-linecap="round"/><circle cx="177" cy="153" r="11" fill="${c.light}"/>
`,
});
