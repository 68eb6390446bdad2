// The programme's drawings by the names that its screens use.
import * as s from './shapes.ts';

const { at, c, coin, planet } = s;
const ring = 'stroke-linecap="round" stroke-linejoin="round"';

/** A soft disc of 96, shown at 48 beside a text. */
const badge = (body: string, scale = 0.6, fill: string = c.sky, x = 48, y = 48): s.Drawing => ({
  width: 96,
  height: 96,
  body: `<circle cx="48" cy="48" r="48" fill="${fill}"/>${at(x, y, body, scale)}`,
});
const scene = (body: string, fill?: string, shade?: string): s.Drawing => ({
  width: 300,
  height: 240,
  body: s.ground(fill, shade) + body,
});
const small = (body: string, scale = 0.62): s.Drawing => ({ width: 96, height: 96, body: at(48, 48, body, scale) });
const stars =
  s.star(48, 62, 9) +
  s.star(258, 74, 11, c.pink) +
  s.dot(74, 34, 4, c.purple) +
  s.dot(236, 40, 4, c.green) +
  s.dot(36, 128, 4, c.pink);

const percent = (fill: string, x = 0) =>
  at(
    x,
    0,
    `<path d="M11-13L-11 13" stroke="${fill}" stroke-width="6" stroke-linecap="round"/><circle cx="-9" cy="-9" r="5.500" fill="none" stroke="${fill}" stroke-width="4.500"/><circle cx="9" cy="9" r="5.500" fill="none" stroke="${fill}" stroke-width="4.500"/>`,
  );
const coins = at(-20, 14, coin, 0.62) + at(24, 18, coin, 0.62) + at(2, -20, coin, 0.7);
const stack =
  [30, 16, 2, -12]
    .map(
      (y) =>
        `<ellipse cx="0" cy="${y + 6}" rx="34" ry="12" fill="#D99500"/><ellipse cx="0" cy="${y}" rx="34" ry="12" fill="url(#gold)"/>`,
    )
    .join('') + `<ellipse cx="0" cy="-12" rx="24" ry="7" fill="none" stroke="#fff" stroke-width="2.500" opacity=".6"/>`;
const phoneOf = (fill: string, sign: string) =>
  small(
    s.phone(
      `<rect x="-31" y="-58" width="62" height="116" rx="8" fill="${fill}"/>${at(0, -14, sign)}<rect x="-20" y="34" width="40" height="11" rx="5.500" fill="#fff"/>`,
    ),
    0.66,
  );
const leafSign =
  '<path d="M-4 22C-24 18-30 2-28-14C-10-12 0 4-4 22Z" fill="#fff"/><path d="M1 22C-3-8 7-30 30-36C33-6 22 14 1 22Z" fill="#D6F5A3"/>';
const petalSign =
  '<rect x="-26" y="-28" width="13" height="52" rx="5" fill="#fff" transform="skewX(-10)"/><path d="M-8-5C-6-20 4-27 20-27C20-12 10-4-8-5ZM-9 0C8-2 20 6 20 21C4 21-8 14-9 0Z" fill="#FFC94D"/>';
const pillSign =
  '<g transform="rotate(-38)"><path d="M-1-13H-22A13 13 0 0 0-22 13H-1Z" fill="#F05A25"/><path d="M1-13H22A13 13 0 0 1 22 13H1Z" fill="#FFB92C"/></g>';
const flowerSign = [0, 90, 180, 270]
  .map(
    (turn) =>
      `<path d="M0-3C-9-10-11-19-8-27C-5-31 5-31 8-27C11-19 9-10 0-3Z" fill="${turn % 180 ? '#9FF0DF' : '#fff'}" transform="rotate(${turn})"/>`,
  )
  .join('');

const couponArt = (body: string): s.Drawing => ({ width: 117, height: 64, body });
const worth = (points: string, fill: string) =>
  couponArt(at(58, 32, s.ticket(108, 54, fill, at(-32, 0, coin, 0.36) + points)));
const figure = { 1: 'M-4-9L3-14V12', 5: 'M8-13H-6L-7-3C0-7 9-4 9 4C9 12-2 15-9 9' };
const digit = (d: string, x: number) => at(x, 1, `<path d="${d}" fill="none" stroke="#fff" stroke-width="6" ${ring}/>`);

const error =
  at(150, 118, planet('puzzled', 'shrug')) +
  at(214, 50, coin, 0.42) +
  `<path d="M192 30l-9-14M208 24l2-16M184 44l-16-5" stroke="${c.pink}" stroke-width="5" stroke-linecap="round"/>` +
  s.star(60, 66, 9) +
  s.dot(250, 130, 4, c.purple) +
  s.dot(48, 120, 4, c.green);
const partner = (sign: string, fill: string): s.Drawing => ({
  width: 170,
  height: 124,
  body: `<ellipse cx="85" cy="114" rx="64" ry="7" fill="${c.shade}"/>${at(66, 62, s.shop, 1)}<circle cx="66" cy="46" r="25" fill="${fill}"/><circle cx="66" cy="46" r="25" fill="none" stroke="#fff" stroke-width="4"/>${at(66, 46, sign, 0.58)}${at(134, 88, coin, 0.6, 12)}${at(142, 42, coin, 0.34, -10)}${s.star(150, 16, 7, c.pink)}`,
});
/** A page of the introduction: 316 of 360 high, as wide as the window. */
const slide = (body: string): s.Drawing => ({
  width: 360,
  height: 316,
  body:
    at(0, 34, s.ground(), 1.2) +
    s.star(40, 74, 11) +
    s.star(322, 92, 12, c.pink) +
    s.dot(80, 34, 5, c.purple) +
    s.dot(286, 46, 5, c.green) +
    s.dot(26, 170, 5, c.pink) +
    body,
});
const wide = (body: string, fill: string): s.Drawing => ({
  width: 390,
  height: 245,
  body: `<path d="M0 0H390V245H0Z" fill="${fill}"/>${body}`,
});

/** The coin that points are converted to, as large as a point's. */
const quon = `<circle cy="4" r="40" fill="${c.purpleDark}"/><circle r="40" fill="url(#violet)"/><circle r="31" fill="none" stroke="#fff" stroke-width="3" opacity=".6"/>${at(1, 1, s.mark('#fff'), 0.52)}`;

export const drawings: Record<string, s.Drawing> = {
  // Registry `Images`.
  Done: {
    width: 113,
    height: 94,
    body: `<ellipse cx="56" cy="88" rx="34" ry="5" fill="${c.shade}"/>${at(56, 50, planet('happy', 'up', false), 0.5)}${at(84, 72, s.seal(), 0.44)}`,
  },
  DoneFilled: {
    width: 200,
    height: 150,
    body:
      s.paper.replace(
        /translate\((\d+) (\d+)\)/g,
        (_, x, y) => `translate(${Math.round(x * 0.66)} ${Math.round(y * 0.66)})`,
      ) +
      `<ellipse cx="100" cy="142" rx="48" ry="6" fill="${c.greenDark}" opacity=".28"/>${at(100, 74, planet('happy', 'up'), 0.74)}`,
  },
  GiftOrby: badge(s.gift, 0.56, '#FFE6F5', 48, 50),
  WalletOrby: badge(s.wallet, 0.5, '#F1E6FF', 46, 54),
  PhoneOrby: badge(s.phone(s.menu), 0.52, c.sky),
  PhoneCodeOrby: scene(
    stars +
      at(
        128,
        120,
        s.phone(
          `<rect x="-24" y="-34" width="48" height="36" rx="8" fill="${c.sky}"/><path d="M-8 2L-10 12L2 2Z" fill="${c.sky}"/>${[-12, 0, 12].map((x) => s.dot(x, -16, 4, c.primary)).join('')}${[-20, -10, 0, 10, 20].map((x) => `<path d="M${x - 3} 30h6" stroke="${c.secondary}" stroke-width="4" stroke-linecap="round"/>`).join('')}`,
        ),
        1.2,
      ) +
      at(206, 146, planet('calm', 'point'), 0.72) +
      at(
        172,
        62,
        `<rect x="-44" y="-20" width="88" height="40" rx="12" fill="${c.secondary}"/><path d="M-26 18L-34 32L-12 18Z" fill="${c.secondary}"/>${[-27, -13.5, 0, 13.5, 27].map((x, i) => `<path d="M${x}-6V6M${x - 5}-3L${x + 5} 3M${x + 5}-3L${x - 5} 3" stroke="${i < 3 ? c.yellow : '#fff'}" stroke-width="3.200" stroke-linecap="round"/>`).join('')}`,
      ),
  ),
  ErrorClose: {
    width: 48,
    height: 48,
    body: `<circle cx="24" cy="24" r="24" fill="url(#red)"/><path d="M16 16L32 32M32 16L16 32" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`,
  },
  OnboardingIllustration: scene(
    stars +
      at(150, 118, planet('happy', 'up')) +
      at(70, 184, s.gift, 0.5) +
      at(232, 182, s.wallet, 0.5) +
      at(214, 46, coin, 0.46),
  ),
  Exclude: badge(
    `<path d="M-30-26H30L25 42A10 10 0 0 1 15 50H-15A10 10 0 0 1-25 42Z" fill="url(#red)"/><path d="M-38-28H38" stroke="#7E0018" stroke-width="10" stroke-linecap="round"/><path d="M-12-34V-42H12V-34" fill="none" stroke="#7E0018" stroke-width="7" ${ring}/><path d="M-12-10L-10 32M12-10L10 32" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`,
    0.55,
    '#FFE1E7',
  ),
  CheckIcon: {
    width: 48,
    height: 48,
    body: '<circle cx="24" cy="24" r="24" fill="url(#leaf)"/><path d="M13 25L21 33L36 17" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>',
  },
  checkGreen: {
    width: 24,
    height: 24,
    body: `<path d="M5 12.500L10 17.500L19.500 7" fill="none" stroke="${c.green}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  WalletSuccess: badge(s.wallet + at(46, 42, s.seal(), 0.62), 0.48, '#F1E6FF', 44, 52),
  People: badge(at(-28, 4, s.friend, 0.82) + at(28, 4, s.other, 0.82) + at(0, 12, s.member), 0.62, '#FFF3D1', 48, 48),
  PhoneSuccess: badge(s.phone(s.menu) + at(34, 44, s.seal(), 0.66), 0.5, c.sky, 45, 47),
  FrameTicket: { width: 358, height: 128, body: at(179, 64, s.ticket(356, 126, '#fff', '', '#E5E5EA')) },
  // Registry `Illustrations`.
  wallet: small(s.wallet, 0.66),
  computer: small(
    s.laptop(
      `<rect x="-54" y="-38" width="108" height="16" rx="4" fill="${c.primary}"/>${at(-26, 4, coin, 0.42)}${s.rows(0, -6, [42, 30, 38], 12)}`,
    ),
    0.58,
  ),
  joinMoreOrby: small(
    at(-6, 6, stack, 1.15) +
      `<path d="M46 34V-34M46-34L28-14M46-34L64-14" fill="none" stroke="${c.green}" stroke-width="11" ${ring}/>`,
    0.64,
  ),
  prize: small(s.gift, 0.72),
  phone: small(s.phone(s.menu), 0.66),
  phoneRuvena: phoneOf('#409A3C', leafSign),
  phoneKelmar: phoneOf('#D20041', petalSign),
  phoneFarmavia: phoneOf('#4F257A', pillSign),
  phoneSaludra: phoneOf('#00796B', flowerSign),
  coupons: couponArt(
    at(52, 30, s.ticket(84, 42, c.pink, percent('#fff', -10)), 1, -12) +
      at(66, 36, s.ticket(84, 42, c.purple, at(-10, 0, coin, 0.34)), 1, 6),
  ),
  coupom1: worth(digit(figure[1], 4), c.green),
  coupom5: worth(digit(figure[5], 4), c.pink),
  coupom20: worth(
    at(
      -4,
      0,
      digit('M-8-8C-7-15 8-16 8-6C8 1-6 7-8 12H9', 0) +
        at(17, 1, '<ellipse rx="6.500" ry="12.500" fill="none" stroke="#fff" stroke-width="6"/>'),
      0.84,
    ),
    c.purple,
  ),
  coupomItau: couponArt(
    at(
      58,
      32,
      s.ticket(
        108,
        54,
        '#0D2B45',
        `<path d="M-36-5H-14M-21-12L-14-5L-21 2" fill="none" stroke="#00F5EC" stroke-width="5" ${ring}/>${at(10, 0, coin, 0.4)}`,
      ),
    ),
  ),
  // Panels and screens.
  'error-panel': scene(error),
  'empty-result': scene(
    s.dot(58, 70, 4, c.pink) +
      s.star(246, 60, 9) +
      at(138, 120, planet('puzzled', 'hold')) +
      at(196, 148, s.lens, 1.05),
  ),
  'error-block': {
    width: 120,
    height: 120,
    body: `<circle cx="60" cy="60" r="60" fill="#fff"/>${at(60, 62, planet('puzzled', 'none', false), 0.72)}`,
  },
  'no-store': scene(
    at(150, 134, s.shop, 1.35) +
      at(222, 74, planet('puzzled', 'none', false), 0.46) +
      at(
        74,
        176,
        `<path d="M0 34C-22 8-28-4-28-14A28 28 0 0 1 28-14C28-4 22 8 0 34Z" fill="url(#red)"/><circle cy="-14" r="11" fill="#fff"/>`,
        0.9,
      ),
  ),
  avatar: {
    width: 96,
    height: 96,
    body: `<defs><clipPath id="disc"><circle cx="48" cy="48" r="48"/></clipPath></defs><g clip-path="url(#disc)"><path d="M0 0H96V96H0Z" fill="${c.primaryLight}"/><circle cx="80" cy="18" r="34" fill="#fff" opacity=".35"/>${at(48, 54, planet('happy', 'none', false), 0.62)}</g>`,
  },
  visitor: badge(
    planet('calm', 'none', false) +
      `<path d="M-62-22H62L48-30C44-56 28-64 14-58C6-54-6-54-14-58C-28-64-44-56-48-30Z" fill="${c.secondary}"/><path d="M-46-32H46" stroke="${c.pink}" stroke-width="8"/>`,
    0.56,
    c.sky,
    48,
    56,
  ),
  expiring: {
    width: 300,
    height: 300,
    body: at(
      0,
      30,
      s.ground('#FFF3D1', '#F6DD9B') +
        s.star(52, 60, 10, c.pink) +
        s.dot(250, 60, 5, c.primary) +
        s.dot(40, 130, 5, c.green) +
        at(
          122,
          104,
          s.calendar(
            `${[0, 1, 2, 3, 4, 5, 6, 7].map((i) => `<rect x="${-34 + (i % 4) * 19}" y="${-2 + Math.floor(i / 4) * 19}" width="12" height="12" rx="3.500" fill="${i === 6 ? c.pink : c.line}"/>`).join('')}`,
          ),
          1.5,
        ) +
        at(218, 150, planet('puzzled', 'point'), 0.72) +
        at(76, 196, coins, 0.72),
    ),
  },
  download: badge(
    s.phone(
      `<rect x="-31" y="-58" width="62" height="116" rx="8" fill="${c.sky}"/>${at(0, -8, planet('happy', 'none', false), 0.36)}<path d="M0 22V44M-9 36L0 45L9 36" fill="none" stroke="${c.secondary}" stroke-width="6" ${ring}/>`,
    ),
    0.58,
    '#F1E6FF',
  ),
  'empty-statement': scene(
    stars +
      at(122, 112, s.sheet(s.rows(-28, -22, [34, 50, 42, 50, 30])), 1.5) +
      at(212, 142, planet('calm', 'wave'), 0.74),
  ),
  'empty-exchanges': scene(stars + at(146, 150, s.box, 1.4) + at(146, 76, planet('calm', 'up', false), 0.62)),
  'exchange-done': {
    width: 240,
    height: 170,
    body:
      s.paper.replace(
        /translate\((\d+) (\d+)\)/g,
        (_, x, y) => `translate(${Math.round(x * 0.8)} ${Math.round(y * 0.72)})`,
      ) +
      `<ellipse cx="120" cy="162" rx="74" ry="7" fill="${c.greenDark}" opacity=".28"/>${at(84, 88, planet('happy', 'up'), 0.8)}${at(172, 122, s.gift, 0.72)}`,
  },
  'almost-yours': {
    width: 390,
    height: 320,
    body: `<path d="M0 0H390V272C300 316 90 316 0 272Z" fill="${c.sky}"/><ellipse cx="195" cy="270" rx="118" ry="12" fill="${c.shade}"/>${s.star(62, 84, 13)}${s.star(330, 70, 15, c.pink)}${s.dot(104, 48, 6, c.purple)}${s.dot(292, 36, 5, c.green)}${s.dot(44, 190, 6, c.green)}${s.dot(350, 196, 6, c.purple)}${at(144, 148, planet('happy', 'wave'), 1.36)}${at(270, 206, s.gift, 1.15)}${at(196, 46, coin, 0.56)}`,
  },
  'points-sent': {
    width: 200,
    height: 130,
    body: `<path d="M16 104C50 128 92 112 96 82" fill="none" stroke="#fff" stroke-width="5" stroke-dasharray="1 12" stroke-linecap="round"/>${at(122, 56, `<path d="M-52-2L52-46L26 46L-4 22Z" fill="#fff"/><path d="M52-46L-10 16L-4 46L10 28Z" fill="${c.primaryDark}"/><path d="M52-46L-10 16L-52-2Z" fill="#EAF7FF"/>`)}${at(40, 46, coin, 0.6, -10)}${at(176, 96, coin, 0.42, 12)}${s.star(82, 18, 8)}`,
  },
  maintenance: scene(
    stars +
      at(146, 118, planet('calm', 'hold')) +
      `<path d="M92 78C94 40 122 30 146 30S198 40 200 78Z" fill="${c.yellow}"/><path d="M82 78H210" stroke="${c.yellowDark}" stroke-width="11" stroke-linecap="round"/><path d="M136 32V58M156 32V58" stroke="${c.yellowDark}" stroke-width="7" stroke-linecap="round"/>` +
      at(
        222,
        170,
        `<path d="M-34 40L4-2" stroke="${c.secondary}" stroke-width="14" stroke-linecap="round"/><path d="M2-26A24 24 0 0 1 32-34L18-18L26-8L42-18A24 24 0 0 1 6 8Z" fill="#9FB2C3"/>`,
      ),
  ),
  'new-version': scene(
    stars +
      at(150, 112, s.phone(at(0, 2, planet('happy', 'none', false), 0.42)), 1.25) +
      at(
        206,
        62,
        `<circle r="30" fill="url(#leaf)"/><path d="M0 14V-13M-12-2L0-14L12-2" fill="none" stroke="#fff" stroke-width="8" ${ring}/>`,
      ),
  ),
  'session-over': scene(
    stars +
      at(146, 118, planet('asleep', 'hold')) +
      `<path d="M206 66h20l-20 22h20M234 36h14l-14 16h14" fill="none" stroke="${c.purple}" stroke-width="6" ${ring}/>`,
  ),
  'tour-end': scene(s.paper + at(150, 118, planet('happy', 'up')) + at(214, 172, s.seal(), 0.9)),
  invite: scene(
    stars +
      at(92, 134, s.friend, 1.35) +
      at(210, 134, s.member, 1.35) +
      at(151, 92, coin, 0.7) +
      at(151, 168, s.gift, 0.6),
  ),
  // Icons beside texts.
  'step-status': badge(
    s.sheet(
      s.rows(-6, -22, [26, 26, 26], 22) +
        [-22, 0, 22].map((y, i) => s.dot(-24, y, 7, i < 2 ? c.green : c.line)).join(''),
    ),
    0.58,
    '#E4FBE7',
  ),
  'step-cpf': badge(
    `<rect x="-56" y="-38" width="112" height="76" rx="12" fill="#fff"/><path d="M-56-18V-26A12 12 0 0 1-44-38H44A12 12 0 0 1 56-26V-18Z" fill="${c.primary}"/>${at(-28, 12, s.member, 0.42)}${s.rows(2, -2, [40, 28], 15)}`,
    0.6,
    c.sky,
  ),
  'step-next': badge(
    s.gift + at(42, 38, s.seal('url(#violet)', 'M-10 0H12M3-10L13 0L3 10'), 0.66),
    0.54,
    '#FFE6F5',
    46,
    48,
  ),
  'payment-coins': { width: 96, height: 90, body: at(48, 44, coins, 0.86) },
  payment: badge(coins, 0.66, '#FFF3D1', 46, 48),
  'news-easy': badge(
    at(-4, 2, planet('happy', 'none', false), 0.82) + s.star(56, -48, 16) + s.star(66, -12, 9, c.pink),
    0.62,
    c.sky,
    46,
    50,
  ),
  'news-find': badge(s.lens + at(0, 2, s.gift, 0.4), 0.84, '#FFE6F5', 42, 42),
  'news-trade': badge(
    at(-30, -20, coin, 0.8) +
      at(30, 24, s.gift, 0.62) +
      `<path d="M14-44C32-44 44-34 46-18M46-18L34-28M46-18L56-30M-14 48C-32 48-42 40-46 26M-46 26L-56 38M-46 26L-34 36" fill="none" stroke="${c.green}" stroke-width="7" ${ring}/>`,
    0.64,
    '#E4FBE7',
  ),
  'send-wallet': badge(at(-10, 12, s.wallet, 0.8) + at(34, -34, s.plane, 0.5), 0.6, '#F1E6FF', 48, 48),
  'send-free': badge(at(0, 0, s.ticket(104, 54, c.pink, percent('#fff', -12)), 1, -10), 0.68, '#FFE6F5'),
  'send-friend': badge(at(-26, 0, s.phone(s.menu), 0.8) + at(26, 10, s.friend, 0.86), 0.56, '#FFF3D1', 48, 48),
  'tip-cart': badge(s.cart, 0.62, c.sky, 50, 48),
  'tip-cookies': badge(
    `<circle r="46" fill="#E3A55B"/><circle r="46" fill="none" stroke="#C4823A" stroke-width="5"/>${[
      [-18, -16, 8],
      [12, -24, 6],
      [22, 6, 8],
      [-8, 14, 7],
      [-28, 12, 4.5],
      [6, 32, 6],
    ]
      .map(([x, y, r]) => s.dot(x!, y!, r!, '#6B3B1A'))
      .join('')}<circle cx="42" cy="-34" r="17" fill="#FFF3D1"/>`,
    0.62,
    '#FFF3D1',
  ),
  'tip-total': badge(
    `<path d="M-36-52L-24-44L-12-52L0-44L12-52L24-44L36-52V50L24 42L12 50L0 42L-12 50L-24 42L-36 50Z" fill="#fff"/>${s.rows(-22, -24, [44, 32], 15)}<path d="M-22 14H-4" stroke="${c.line}" stroke-width="6" stroke-linecap="round"/>${at(14, 16, coin, 0.4)}`,
    0.6,
    '#E4FBE7',
  ),
  'tip-history': badge(
    `<circle r="44" fill="#fff"/><circle r="44" fill="none" stroke="url(#violet)" stroke-width="9"/><path d="M0-24V2L17 12" fill="none" stroke="${c.secondary}" stroke-width="8" ${ring}/>`,
    0.62,
    '#F1E6FF',
  ),
  // Conversion of points into coins and back.
  'coins-from': badge(at(-26, 6, stack, 0.9) + at(34, -6, quon, 0.82), 0.62, '#FFF3D1'),
  'coins-app': badge(s.phone(at(0, -4, s.mark(c.primary, c.yellow), 0.9)), 0.52, c.sky),
  'coins-back': badge(s.ticket(112, 60, c.purple, at(-16, 0, coin, 0.46)), 0.66, '#F1E6FF'),
  'coins-pile': {
    width: 112,
    height: 96,
    body: at(34, 58, coin, 0.74) + at(76, 60, quon, 0.8) + at(58, 24, coin, 0.5),
  },
  'coins-missing': scene(
    s.dot(62, 62, 4, c.pink) +
      s.star(250, 72, 10) +
      at(136, 120, planet('puzzled', 'hold')) +
      at(228, 168, quon, 0.72) +
      at(52, 182, coin, 0.5),
    '#FFF3D1',
    '#F6DD9B',
  ),
  'coins-converted': {
    width: 240,
    height: 170,
    body:
      s.paper.replace(
        /translate\((\d+) (\d+)\)/g,
        (_, x, y) => `translate(${Math.round(x * 0.8)} ${Math.round(y * 0.72)})`,
      ) +
      `<ellipse cx="120" cy="162" rx="84" ry="7" fill="${c.greenDark}" opacity=".28"/>${at(120, 88, planet('happy', 'up'), 0.8)}${at(46, 122, coin, 0.8)}${at(194, 122, quon, 0.8)}`,
  },
  'coins-kept': {
    width: 240,
    height: 170,
    body: `<ellipse cx="120" cy="162" rx="84" ry="7" fill="#5E0012" opacity=".5"/>${at(120, 88, planet('puzzled', 'shrug'), 0.8)}${at(40, 126, coin, 0.74)}${at(200, 126, quon, 0.74)}${s.star(48, 40, 8)}${s.dot(196, 34, 5, c.pinkLight)}`,
  },
  // Headers of the screens about earning points.
  'be-a-partner': {
    width: 390,
    height: 195,
    body: `<ellipse cx="195" cy="178" rx="150" ry="9" fill="${c.greenDark}" opacity=".16"/>${at(96, 116, s.shop, 1.12)}${at(206, 102, planet('happy', 'up'), 0.86)}${at(300, 128, s.wallet, 0.78)}${at(140, 30, coin, 0.34)}${at(262, 26, coin, 0.42)}${s.star(40, 40, 9)}${s.star(344, 54, 11, c.pink)}${s.dot(318, 26, 5, c.purple)}${s.dot(74, 26, 4, c.primary)}`,
  },
  'earn-header': wide(
    `<circle cx="326" cy="36" r="120" fill="#fff" opacity=".22"/><circle cx="40" cy="226" r="90" fill="#fff" opacity=".2"/><ellipse cx="196" cy="222" rx="160" ry="11" fill="${c.primaryDark}" opacity=".25"/>${at(96, 148, s.shop, 1.22)}${at(206, 136, planet('happy', 'up'), 0.96)}${at(318, 166, s.wallet, 1.02)}${at(150, 42, coin, 0.5, -12)}${at(262, 52, coin, 0.66, 12)}${at(212, 26, coin, 0.36)}${s.star(46, 58, 12, '#fff')}${s.star(350, 74, 11, '#fff')}`,
    c.primary,
  ),
  // Categories of the partners' online stores.
  'category-food': small(
    `<path d="M-34-4C-38-34-14-40 0-30C14-40 38-34 34-4C30 30 12 44 0 38C-12 44-30 30-34-4Z" fill="url(#red)"/><path d="M0-30C-2-40 2-50 10-54" fill="none" stroke="${c.secondary}" stroke-width="6" stroke-linecap="round"/><path d="M6-40C10-54 26-56 34-50C30-38 18-34 6-40Z" fill="url(#leaf)"/><path d="M-22-8C-22-18-16-23-10-24" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`,
    0.8,
  ),
  'category-beauty': small(
    `<path d="M-8-54H10L22-48V-42H8V-30H-8Z" fill="${c.secondary}"/><path d="M-16-30H16A12 12 0 0 1 28-18V40A10 10 0 0 1 18 50H-18A10 10 0 0 1-28 40V-18A12 12 0 0 1-16-30Z" fill="url(#rose)"/><rect x="-28" y="-4" width="56" height="32" fill="#fff"/><path d="M0 22C-14 14-14 2-6 2C-2 2 0 6 0 8C0 6 2 2 6 2C14 2 14 14 0 22Z" fill="${c.pink}"/>`,
    0.8,
  ),
  'category-travel': small(
    `<path d="M-16-28V-42A6 6 0 0 1-10-48H10A6 6 0 0 1 16-42V-28" fill="none" stroke="${c.secondary}" stroke-width="7" stroke-linejoin="round"/><rect x="-46" y="-28" width="92" height="68" rx="12" fill="url(#gold)"/><path d="M-26-28V40M26-28V40" stroke="#D99500" stroke-width="8"/><path d="M-30 40V48M30 40V48" stroke="${c.secondary}" stroke-width="9" stroke-linecap="round"/>`,
    0.8,
  ),
  'earn-online-header': wide(
    `<circle cx="60" cy="30" r="120" fill="#fff" opacity=".2"/><ellipse cx="196" cy="222" rx="160" ry="11" fill="${c.purpleDark}" opacity=".3"/>${at(150, 142, s.laptop(`<rect x="-54" y="-38" width="108" height="16" rx="4" fill="${c.primary}"/>${at(0, 4, s.cart, 0.5)}`), 1.5)}${at(300, 146, planet('happy', 'wave'), 0.88)}${at(64, 60, coin, 0.6)}${at(236, 42, coin, 0.46)}${s.star(340, 54, 12, '#fff')}`,
    c.purpleLight,
  ),
  'partner-RU': partner(leafSign, '#409A3C'),
  'partner-KE': partner(petalSign, '#D20041'),
  'partner-FV': partner(pillSign, '#4F257A'),
  'partner-SL': partner(flowerSign, '#00796B'),
  'partner-CASALTO': partner(
    '<path d="M-24 26V-4L0-26L24-4V26Z" fill="#fff"/><path d="M-32 0L0-30L32 0" fill="none" stroke="#FAB914" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/><path d="M-7 26V10H7V26Z" fill="#273896"/>',
    '#273896',
  ),
  'partner-ITAU': {
    width: 170,
    height: 124,
    body: `<ellipse cx="85" cy="114" rx="64" ry="7" fill="${c.shade}"/>${at(64, 60, s.phone(`<rect x="-31" y="-58" width="62" height="116" rx="8" fill="#00F5EC"/><path d="M-14-14L0 14L14-14" fill="none" stroke="#0D2B45" stroke-width="11" ${ring}/>`), 0.82)}${at(134, 82, coin, 0.72)}<path d="M98 40C112 26 126 30 132 44M132 44L120 40M132 44L137 32" fill="none" stroke="${c.secondary}" stroke-width="5" ${ring}/>`,
  },
  // Standalone app of the programme.
  onboardingOne: slide(
    at(180, 178, planet('happy', 'up'), 1.18) +
      at(78, 246, s.gift, 0.62) +
      at(284, 66, coin, 0.62, 12) +
      at(76, 76, coin, 0.5, -12),
  ),
  onboardingTwo: slide(
    at(100, 214, s.shop, 1.12) +
      at(222, 186, planet('happy', 'wave'), 1.02) +
      at(100, 112, coin, 0.56, -10) +
      at(154, 76, coin, 0.42) +
      at(206, 66, coin, 0.34, 10),
  ),
  onboardingThree: slide(
    at(92, 216, s.wallet, 1.02) +
      at(236, 186, planet('calm', 'hold'), 1.02) +
      `<path d="M96 128C116 66 196 56 226 96" fill="none" stroke="${c.secondaryLight}" stroke-width="5" stroke-dasharray="1 12" stroke-linecap="round"/>` +
      at(124, 92, coin, 0.4, -10) +
      at(172, 70, coin, 0.48),
  ),
  onboardingFour: slide(
    at(110, 188, planet('happy', 'up'), 1.02) +
      at(246, 228, s.gift, 0.92) +
      at(244, 122, s.ticket(108, 54, c.purple, percent('#fff', -14)), 1, 10),
  ),
  onboardingFive: slide(
    at(126, 174, s.phone(s.menu), 1.3) + at(232, 198, planet('happy', 'point'), 0.98) + at(232, 84, coin, 0.5, 10),
  ),
  SplashFrame: {
    width: 390,
    height: 166,
    body: `<path d="M0 66C92 8 298 8 390 66V166H0Z" fill="${c.sky}"/><path d="M0 112C104 62 286 62 390 112V166H0Z" fill="${c.shade}"/>${at(195, 84, planet('happy', 'up', false), 0.66)}${at(84, 78, coin, 0.4, -12)}${at(312, 74, coin, 0.46, 12)}${s.star(132, 30, 9)}${s.star(262, 26, 9, c.pink)}${s.dot(40, 44, 5, c.purple)}${s.dot(352, 40, 5, c.green)}`,
  },
};
