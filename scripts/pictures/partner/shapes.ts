// Shapes of the programme's drawings, each centred on 0, 0.

import type { Drawing as Art } from '../svg.ts';

export type Drawing = Art;

/** The programme's colours, named as in its theme. */
export const c = {
  primary: '#20B4FE',
  primaryDark: '#196C96',
  primaryLight: '#97DCFF',
  secondary: '#16074A',
  secondaryLight: '#A691ED',
  green: '#1BC035',
  greenDark: '#13741D',
  greenLight: '#80EC91',
  pink: '#E20092',
  pinkDark: '#A8036D',
  pinkLight: '#FAA5DC',
  purple: '#9341F1',
  purpleDark: '#631BB6',
  purpleLight: '#D0AAFD',
  yellow: '#FECB44',
  yellowDark: '#E9A900',
  yellowLight: '#F2E27E',
  sky: '#E3F5FF',
  shade: '#BDE5FC',
  paper: '#FFFFFF',
  line: '#D8E6F0',
} as const;

const gradients: Record<string, string> = {
  planet:
    '<radialGradient id="planet" cx=".34" cy=".28" r=".82"><stop stop-color="#8FDCFF"/><stop offset=".5" stop-color="#20B4FE"/><stop offset="1" stop-color="#128ACB"/></radialGradient>',
  gold: '<linearGradient id="gold" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="#FFE68F"/><stop offset=".55" stop-color="#FECB44"/><stop offset="1" stop-color="#F0B01E"/></linearGradient>',
  violet:
    '<linearGradient id="violet" x1="0" y1="0" x2=".5" y2="1"><stop stop-color="#B980FF"/><stop offset="1" stop-color="#8431E3"/></linearGradient>',
  rose: '<linearGradient id="rose" x1="0" y1="0" x2=".5" y2="1"><stop stop-color="#FF62C0"/><stop offset="1" stop-color="#D4008A"/></linearGradient>',
  leaf: '<linearGradient id="leaf" x1="0" y1="0" x2=".5" y2="1"><stop stop-color="#5CE07A"/><stop offset="1" stop-color="#17AE30"/></linearGradient>',
  night:
    '<linearGradient id="night" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="#3A2891"/><stop offset="1" stop-color="#16074A"/></linearGradient>',
  red: '<linearGradient id="red" x1="0" y1="0" x2=".5" y2="1"><stop stop-color="#E5405D"/><stop offset="1" stop-color="#B00020"/></linearGradient>',
};

/** Returns the gradient definitions that a drawing uses. */
export function gradientsOf(body: string) {
  const used = Object.entries(gradients).filter(
    ([name]) => body.includes(`url(#${name})`) && !body.includes(`id="${name}"`),
  );
  return used.length > 0 ? `<defs>${used.map(([, markup]) => markup).join('')}</defs>` : '';
}

export const at = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`;

const round = 'stroke-linecap="round" stroke-linejoin="round"';

export const star = (x: number, y: number, size: number, fill: string = c.yellow) =>
  at(
    x,
    y,
    `<path d="M0-10C1.500-3 3-1.500 10 0C3 1.500 1.500 3 0 10C-1.500 3-3 1.500-10 0C-3-1.500-1.500-3 0-10Z" fill="${fill}"/>`,
    size / 10,
  );
export const dot = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const slip = (x: number, y: number, turn: number, fill: string) =>
  at(x, y, `<rect x="-5.500" y="-3" width="11" height="6" rx="1.500" fill="${fill}"/>`, 1, turn);

/** The mark of the programme: a planet's ring and its moon. */
export const mark = (ring: string, moon = ring) =>
  `<circle cx="-5" cy="6" r="19" fill="none" stroke="${ring}" stroke-width="15"/><circle cx="19" cy="-21" r="10" fill="${moon}"/>`;

/** A coin with a radius of 40. */
export const coin = `<circle cy="4" r="40" fill="#D99500"/><circle r="40" fill="url(#gold)"/><circle r="31" fill="none" stroke="#fff" stroke-width="3" opacity=".6"/>${at(1, 1, mark('#C98900'), 0.52)}`;

const faces = {
  happy: `<path d="M-36-9q9-13 18 0M18-9q9-13 18 0" fill="none" stroke="${c.secondary}" stroke-width="6" ${round}/>
    <path d="M-18 6Q0 38 18 6Z" fill="${c.secondary}" stroke="${c.secondary}" stroke-width="5" ${round}/><path d="M-9 20Q0 12 9 20Q0 29-9 20Z" fill="#FF7D9C"/>`,
  calm: `<ellipse cx="-26" cy="-8" rx="7" ry="8.500" fill="${c.secondary}"/><ellipse cx="26" cy="-8" rx="7" ry="8.500" fill="${c.secondary}"/><circle cx="-23.500" cy="-11" r="2.600" fill="#fff"/><circle cx="28.500" cy="-11" r="2.600" fill="#fff"/>
    <path d="M-13 11Q0 23 13 11" fill="none" stroke="${c.secondary}" stroke-width="5.500" ${round}/>`,
  puzzled: `<ellipse cx="-26" cy="-6" rx="7.500" ry="8.500" fill="${c.secondary}"/><ellipse cx="26" cy="-6" rx="7.500" ry="8.500" fill="${c.secondary}"/><circle cx="-23" cy="-9" r="2.800" fill="#fff"/><circle cx="29" cy="-9" r="2.800" fill="#fff"/>
    <path d="M-38-24q9-7 19-3M19-29q11-3 20 5" fill="none" stroke="${c.secondary}" stroke-width="4.500" ${round}/><path d="M-14 18q7-8 14-2.500t14-2.500" fill="none" stroke="${c.secondary}" stroke-width="5.500" ${round}/>`,
  asleep: `<path d="M-36-8q9 9 18 0M18-8q9 9 18 0" fill="none" stroke="${c.secondary}" stroke-width="5.500" ${round}/><ellipse cy="16" rx="7" ry="8" fill="${c.secondary}"/>`,
};
const limb = (d: string) => `<path d="${d}" fill="none" stroke="${c.primaryDark}" stroke-width="10" ${round}/>`;
const hand = (x: number, y: number) => dot(x, y, 9.5, '#5CC9FF');
const arms = {
  up: limb('M-54-18C-76-24-84-40-86-58') + hand(-86, -62) + limb('M54-18C76-24 84-40 86-58') + hand(86, -62),
  hold: limb('M-52 20C-66 30-66 44-54 50') + limb('M52 20C66 30 66 44 54 50'),
  shrug: limb('M-54 12C-72 14-82 4-90-8') + hand(-92, -12) + limb('M54 12C72 14 82 4 90-8') + hand(92, -12),
  wave: limb('M54-16C74-22 82-38 84-54') + hand(84, -58) + limb('M-52 20C-66 28-70 38-70 48') + hand(-70, 51),
  point: limb('M-54 8C-72 6-84-2-96-6') + hand(-100, -7) + limb('M52 20C66 28 70 38 70 48') + hand(70, 51),
  none: '',
};

/** The planet, 120 across, standing on y = 88. */
export const planet = (face: keyof typeof faces, arm: keyof typeof arms = 'none', legs = true) => `
  ${legs ? `<path d="M-20 52v24M20 52v24" stroke="${c.primaryDark}" stroke-width="11"/><path d="M-42 88c0-11 8-15 17-15h11v15ZM42 88c0-11-8-15-17-15H14v15Z" fill="${c.secondary}" stroke="${c.secondary}" stroke-width="3" stroke-linejoin="round"/>` : ''}
  ${arms[arm]}<circle r="60" fill="url(#planet)"/>
  <path d="M-47-30Q-30-50-6-52" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".5"/><path d="M-53 28Q-10 54 54 26A60 60 0 0 1-53 28Z" fill="${c.primaryDark}" opacity=".22"/>
  ${faces[face]}<g fill="#fff" opacity=".38"><ellipse cx="-42" cy="10" rx="9" ry="6"/><ellipse cx="42" cy="10" rx="9" ry="6"/></g>`;

export const wallet = `${at(-24, -40, coin, 0.5, -12)}${at(16, -46, coin, 0.58, 10)}
  <rect x="-62" y="-36" width="124" height="86" rx="17" fill="url(#violet)"/><path d="M-62-14V-19A17 17 0 0 1-45-36H45A17 17 0 0 1 62-19V-14Z" fill="#fff" opacity=".2"/>
  <path d="M-48 38H46" stroke="#fff" stroke-width="3" stroke-dasharray="6 7" stroke-linecap="round" opacity=".55"/>
  <path d="M28-10H68V26H28A18 18 0 0 1 28-10Z" fill="${c.purpleDark}" stroke="${c.purpleDark}" stroke-width="4" stroke-linejoin="round"/><circle cx="32" cy="8" r="7.500" fill="url(#gold)"/>`;

export const gift = `<path d="M0-32C-10-62-48-66-48-46C-48-32-18-28 0-32ZM0-32C10-62 48-66 48-46C48-32 18-28 0-32Z" fill="url(#gold)"/><path d="M-8-36C-16-50-34-54-36-46C-36-38-20-36-8-36ZM8-36C16-50 34-54 36-46C36-38 20-36 8-36Z" fill="#D99500" opacity=".75"/>
  <path d="M-46-8H46V44A9 9 0 0 1 37 53H-37A9 9 0 0 1-46 44Z" fill="url(#rose)"/><rect x="-55" y="-32" width="110" height="28" rx="8" fill="#F43FB4"/><path d="M-46-4H46V4H-46Z" fill="${c.pinkDark}" opacity=".3"/><path d="M-11-32H11V53H-11Z" fill="url(#gold)"/>`;

/** A phone of 76 by 136 with a screen of 60 by 112. */
export const phone = (shown = '', frame = 'url(#night)') =>
  `<rect x="-38" y="-68" width="76" height="136" rx="15" fill="${frame}"/><rect x="-31" y="-58" width="62" height="116" rx="8" fill="#fff"/><rect x="-9" y="-64.500" width="18" height="3.500" rx="1.750" fill="#fff" opacity=".6"/>${shown}`;
export const menu = `<rect x="-31" y="-58" width="62" height="34" rx="8" fill="${c.primary}"/><path d="M-31-34H31V-24H-31Z" fill="${c.primary}"/><path d="M-22-46H4M-22-37H-8" stroke="#fff" stroke-width="5" stroke-linecap="round"/>
  ${[-22, 1, 24]
    .map(
      (x, i) =>
        `<rect x="${x - 2}" y="-16" width="18" height="22" rx="4" fill="${[c.greenLight, c.pinkLight, c.yellow][i]}"/>`,
    )
    .join('')
    .replace('x="22"', 'x="22" visibility="hidden"')}
  <path d="M-22 18H20M-22 29H8" stroke="${c.line}" stroke-width="5" stroke-linecap="round"/><rect x="-22" y="38" width="44" height="11" rx="5.500" fill="${c.secondary}"/>`;

/** A coupon of this size, with its stub on the right. */
export const ticket = (width: number, height: number, fill: string, shown = '', rim = '') => {
  const [x, y, stub] = [width / 2, height / 2, width / 2 - height * 0.5];
  return `<path d="M${-x + 8}${-y}H${stub - 6}a6 6 0 0 0 12 0H${x - 8}a8 8 0 0 1 8 8V${y - 8}a8 8 0 0 1-8 8H${stub + 6}a6 6 0 0 0-12 0H${-x + 8}a8 8 0 0 1-8-8V${-y + 8}a8 8 0 0 1 8-8Z" fill="${fill}"${rim && ` stroke="${rim}" stroke-width="2.500"`}/>
  <path d="M${stub} ${-y + 13}V${y - 12}" stroke="${rim || '#fff'}" stroke-width="2.500" stroke-dasharray="1 7" stroke-linecap="round"/>${shown}`;
};

export const laptop = (shown = '') =>
  `<rect x="-62" y="-46" width="124" height="82" rx="9" fill="url(#night)"/><rect x="-54" y="-38" width="108" height="66" rx="4" fill="#fff"/>${shown}<path d="M-80 36H80V40A10 10 0 0 1 70 50H-70A10 10 0 0 1-80 40Z" fill="#C9D6E2"/><path d="M-18 36H18V38A4 4 0 0 1 14 42H-14A4 4 0 0 1-18 38Z" fill="#9FB2C3"/>`;

const person = (skin: string, hair: string, shirt: string) =>
  `<path d="M-34 56C-34 30-20 20 0 20S34 30 34 56Z" fill="${shirt}"/><rect x="-8" y="6" width="16" height="22" rx="8" fill="${skin}"/><circle cy="-10" r="22" fill="${skin}"/>${hair}
  <path d="M-11-8q3.500-5 7 0M4-8q3.500-5 7 0" fill="none" stroke="#3A2119" stroke-width="2.800" stroke-linecap="round"/><path d="M-6 0Q0 8 6 0Z" fill="#fff" stroke="#3A2119" stroke-width="2" stroke-linejoin="round"/>`;
export const member = person(
  '#E8B08A',
  '<path d="M-26 14C-32-8-26-36 0-36S32-8 26 14C20 8 21-4 19-13C8-13-6-17-11-25C-13-15-20-14-20-4C-20 4-21 10-26 14Z" fill="#4A2818"/>',
  c.primary,
);
export const friend = person(
  '#9C6242',
  '<path d="M-22-8C-26-30-14-37 0-37S26-30 22-8C19-17 14-21 0-21S-19-17-22-8Z" fill="#1E1420"/>',
  c.pink,
);
export const other = person(
  '#F3C9A5',
  '<path d="M-22-6C-27-30-12-38 3-36S25-24 22-8C18-14 17-20 12-24C2-18-12-20-18-18C-20-14-20-10-22-6Z" fill="#B4602A"/>',
  c.green,
);

export const shop = `<path d="M-54-12H54V48A6 6 0 0 1 48 54H-48A6 6 0 0 1-54 48Z" fill="#EDF4FA"/><path d="M-54-12H54V8H-54Z" fill="#C9DAE8"/><rect x="-40" y="12" width="42" height="28" rx="4" fill="${c.primaryLight}"/><path d="M14 54V18A6 6 0 0 1 20 12H36A6 6 0 0 1 42 18V54Z" fill="${c.secondary}"/>
  ${[0, 1, 2, 3, 4].map((i) => `<path d="M${-62 + i * 24.8}-14L${-54 + i * 21.6}-46H${-54 + (i + 1) * 21.6}L${-62 + (i + 1) * 24.8}-14A12.400 12.400 0 0 1 ${-62 + i * 24.8}-14Z" fill="${i % 2 ? '#FFE3F4' : c.pink}"/>`).join('')}`;

export const lens = `<path d="M22 24L44 48" stroke="${c.secondary}" stroke-width="14" stroke-linecap="round"/><circle r="33" fill="#fff" opacity=".85"/><circle r="33" fill="${c.primaryLight}" opacity=".4"/><circle r="33" fill="none" stroke="${c.secondary}" stroke-width="8"/><path d="M-18-6A19 19 0 0 1-4-19" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/>`;
export const seal = (fill = 'url(#leaf)', sign = 'M-15 1L-4 12L16-10') =>
  `<circle r="34" fill="#fff"/><circle r="28" fill="${fill}"/><path d="${sign}" fill="none" stroke="#fff" stroke-width="8" ${round}/>`;
export const plane = `<path d="M-52-2L52-46L26 46L-4 22Z" fill="url(#leaf)"/><path d="M52-46L-10 16L-4 46L10 28Z" fill="${c.greenDark}"/><path d="M52-46L-10 16L-52-2Z" fill="${c.greenLight}"/>`;
export const calendar = (shown = '') =>
  `<rect x="-46" y="-38" width="92" height="88" rx="12" fill="#fff"/><path d="M-46-14V-26A12 12 0 0 1-34-38H34A12 12 0 0 1 46-26V-14Z" fill="url(#rose)"/><path d="M-22-48V-30M22-48V-30" stroke="${c.secondary}" stroke-width="8" stroke-linecap="round"/>${shown}`;
export const sheet = (shown = '') =>
  `<path d="M-34-50H22L38-34V44A8 8 0 0 1 30 52H-34A8 8 0 0 1-42 44V-42A8 8 0 0 1-34-50Z" fill="#fff"/><path d="M22-50V-34H38Z" fill="${c.line}"/>${shown}`;
export const rows = (x: number, y: number, widths: readonly number[], gap = 14) =>
  widths
    .map(
      (width, i) =>
        `<path d="M${x} ${y + i * gap}h${width}" stroke="${c.line}" stroke-width="6" stroke-linecap="round"/>`,
    )
    .join('');
export const cart = `<path d="M-56-36H-42L-26 18H30L42-18H-34" fill="none" stroke="${c.secondary}" stroke-width="8" ${round}/><path d="M-36-20H44L33 16H-25Z" fill="${c.primaryLight}"/><circle cx="-18" cy="36" r="9" fill="${c.pink}"/><circle cx="24" cy="36" r="9" fill="${c.pink}"/>`;
export const box = `<path d="M-50-14L0-34L50-14V34L0 54L-50 34Z" fill="#E9B36A"/><path d="M0 6V54L50 34V-14Z" fill="#C98B43"/><path d="M-50-14L0 6L-18 22L-66 2ZM50-14L0 6L18 22L66 2Z" fill="#F4CB8C"/><path d="M-50-14L0-34L50-14L0 6Z" fill="#9B642B"/>`;

/** Background shape of a scene, 300 by 240, with its shadow. */
export const ground = (fill: string = c.sky, shade: string = c.shade) =>
  `<path d="M22 136C4 66 62 20 148 16C238 12 298 66 282 142C270 200 220 214 150 214C80 214 36 196 22 136Z" fill="${fill}"/><ellipse cx="150" cy="215" rx="104" ry="11" fill="${shade}"/>`;
export const paper = [
  slip(46, 92, 24, c.yellow),
  slip(68, 56, -38, c.pink),
  slip(252, 88, -24, c.green),
  slip(232, 52, 40, c.yellow),
  slip(34, 146, 60, c.purple),
  slip(268, 138, 12, c.pink),
  slip(110, 36, 70, c.green),
  slip(196, 34, -60, c.purple),
].join('');
