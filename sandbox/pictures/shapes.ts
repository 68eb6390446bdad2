import { letters } from './lettering.ts';

/** Packages and fresh food, drawn into a square of 200 by 200. */

const light = '#FFF9EC';
const ink = '#3A2B20';

/** A word as large as its place allows. */
const word = (text: string, x: number, y: number, width: number, color: string, largest = 22) => {
  const size = Math.min(largest, width / (text.length * 0.62));
  return letters(text, x, y + size * 0.35, size, color, 'montserrat', true);
};

/** A body that looks round: the colour under a soft light from the left. */
const round = (d: string, color: string) => `<path d="${d}" fill="${color}"/><path d="${d}" fill="url(#round)"/>`;

const label = (text: string, x: number, y: number, width: number, height: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="5" fill="${light}"/>
  <rect x="${x}" y="${y + height - 9}" width="${width}" height="5" fill="${color}" opacity=".8"/>
  ${word(text, x + width / 2, y + (height - 9) / 2, width - 14, ink, 17)}`;

type Shape = (color: string, text: string, second: string) => string;

const packages = {
  bottle: (color, text, second) => `
    ${round('M89 22h22v36c0 16 20 20 20 44v74a9 9 0 0 1-9 9H78a9 9 0 0 1-9-9v-74c0-24 20-28 20-44z', color)}
    ${round('M87 12h26v30H87z', second)}
    ${label(text, 69, 110, 62, 48, second)}
    <path d="M78 100c1-14 14-18 17-36" stroke="#fff" stroke-width="4" stroke-linecap="round" fill="none" opacity=".45"/>`,
  flask: (color, text, second) => `
    ${round('M66 82c0-18 18-20 20-38h28c2 18 20 20 20 38v92a11 11 0 0 1-11 11H77a11 11 0 0 1-11-11z', color)}
    ${round('M84 20a5 5 0 0 1 5-5h22a5 5 0 0 1 5 5v25H84z', second)}
    ${label(text, 66, 98, 68, 54, second)}`,
  pump: (color, text, second) => `
    <path d="M97 14h8v34h-8zM78 14h27v9H88l-10 6z" fill="${second}"/>
    ${round('M84 40h32v16H84z', second)}
    ${round('M62 72a16 16 0 0 1 16-16h44a16 16 0 0 1 16 16v101a12 12 0 0 1-12 12H74a12 12 0 0 1-12-12z', color)}
    ${word(text, 100, 112, 66, light)}
    <path d="M76 132h48M84 142h32" stroke="${light}" stroke-width="3" opacity=".7"/>`,
  can: (color, text, second) => `
    ${round('M64 40c0-12 72-12 72 0v134c0 14-72 14-72 0z', color)}
    <path d="M64 130c18 14 54-14 72 0v24c-18-14-54 14-72 0z" fill="${second}"/>
    <ellipse cx="100" cy="38" rx="34" ry="8" fill="#DDE1E6"/><ellipse cx="100" cy="37" rx="28" ry="5.5" fill="#B9C0C8"/>
    ${word(text, 100, 92, 56, light)}`,
  carton: (color, text, second) => `
    <path d="M60 70l14-30h52l14 30z" fill="${second}"/><path d="M74 24h52v18H74z" fill="${color}"/>
    ${round('M60 70h80v115H60z', color)}
    <path d="M60 132c26-16 54 14 80-2v55H60z" fill="${light}" opacity=".92"/>
    ${word(text, 100, 100, 70, light)}
    <circle cx="100" cy="55" r="7" fill="${light}"/>`,
  box: (color, text, second) => `
    <path d="M46 42l22-12h86l-20 12z" fill="${second}"/>
    <path d="M134 42l20-12v140l-20 15z" fill="${color}"/><path d="M134 42l20-12v140l-20 15z" opacity=".28"/>
    <path d="M46 42h88v143H46z" fill="${color}"/>
    <circle cx="90" cy="134" r="32" fill="${second}"/><circle cx="90" cy="134" r="22" fill="${light}" opacity=".85"/>
    ${word(text, 90, 74, 78, light)}`,
  bag: (color, text, second) => `
    ${round('M54 28h92l-5 16c12 40 12 88 5 126l4 15H50l4-15c-7-38-7-86 5-126z', color)}
    <path d="M54 28h92l-4 12H58zM51 180l3-9h92l3 9z" opacity=".16"/>
    <path d="M53 128c30 18 66-16 94 0 1 16 0 30-1 42l4 15H50l4-15c-1-12-2-26-1-42z" fill="${second}"/>
    ${word(text, 100, 88, 72, light, 26)}`,
  jar: (color, text, second) => `
    ${round('M58 86c0-14 8-20 14-22h56c6 2 14 8 14 22v84a15 15 0 0 1-15 15H73a15 15 0 0 1-15-15z', color)}
    ${round('M66 42a5 5 0 0 1 5-5h58a5 5 0 0 1 5 5v22H66z', second)}
    ${label(text, 58, 100, 84, 52, second)}`,
  tub: (color, text, second) => `
    ${round('M48 92h104l-13 86a8 8 0 0 1-8 7H69a8 8 0 0 1-8-7z', color)}
    ${round('M42 78a6 6 0 0 1 6-6h104a6 6 0 0 1 6 6v16H42z', second)}
    ${word(text, 100, 136, 80, light, 24)}`,
  tray: (color, text, second) => `
    <rect x="20" y="62" width="160" height="122" rx="16" fill="#2F3439"/>
    <rect x="30" y="72" width="140" height="102" rx="10" fill="#454C53"/>
    <path d="M42 128c0-34 24-46 46-40 22-14 66-2 68 30 2 30-26 46-54 42-28 6-60-2-60-32z" fill="${color}"/>
    <path d="M58 124c10-20 26-26 44-20M110 138c14 2 28-4 32-16" stroke="${second}" stroke-width="6" stroke-linecap="round" fill="none"/>
    <path d="M34 110L74 70h30L34 142z" fill="#fff" opacity=".16"/>
    ${label(text, 104, 66, 70, 36, second)}`,
  bar: (color, text, second) => `
    <g transform="rotate(-14 100 110)">${round('M28 76h144l6 8-6 8 6 8-6 8 6 8-6 8 6 8-6 8H28l-6-8 6-8-6-8 6-8-6-8 6-8-6-8z', color)}
    <path d="M44 76h14v64H44zM142 76h14v64h-14z" fill="${second}"/>${word(text, 100, 108, 76, light, 24)}</g>`,
  rolls: (color, text, second) => `
    ${[0, 1].map((i) => `<rect x="${42 + i * 58}" y="52" width="58" height="62" rx="20" fill="#F7F8FA" stroke="#DCE0E6" stroke-width="2"/>`).join('')}
    ${[0, 1].map((i) => `<rect x="${42 + i * 58}" y="118" width="58" height="64" rx="20" fill="#EEF0F4" stroke="#DCE0E6" stroke-width="2"/>`).join('')}
    <path d="M36 92h128v58H36z" fill="${color}"/><path d="M36 144h128v6H36z" fill="${second}"/>${word(text, 100, 118, 112, light, 28)}
    <path d="M48 58l16-10h72l16 10z" fill="${color}" opacity=".35"/>`,
} satisfies Record<string, Shape>;

const leaf = (x: number, y: number, turn: number, color = '#4C9A3A', size = 1) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 0c6-22 26-26 40-20C36 0 18 8 0 0z" fill="${color}"/>`;

const fresh = {
  apple: (color) => `
    ${round('M100 62c18-16 62-8 62 42 0 44-28 82-50 82-6 0-8-3-12-3s-6 3-12 3c-22 0-50-38-50-82 0-50 44-58 62-42z', color)}
    <path d="M100 66c0-14 4-26 12-34" stroke="#6B4A2B" stroke-width="6" stroke-linecap="round" fill="none"/>${leaf(106, 48, 8)}`,
  tomato: (color) => `
    ${round('M100 66c44-18 74 8 70 56-4 40-34 62-70 62s-66-22-70-62c-4-48 26-74 70-56z', color)}
    <path d="M100 70l-34 8 20-18-14-18 24 10 8-22 8 22 26-8-16 18 20 18z" fill="#3E8E36"/>`,
  orange: (color) => `
    ${round('M100 50a67 67 0 1 1-.1 0z', color)}<circle cx="100" cy="64" r="5" fill="#8A5A14"/>${leaf(102, 60, -6)}
    <path d="M70 96l1 1M130 92l1 1M112 128l1 1M82 136l1 1M142 122l1 1M98 160l1 1" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".4"/>`,
  banana: (color) => `
    <path d="M44 60c8 66 58 108 124 96 6-2 8-8 4-12C122 140 88 108 70 52c-2-8-4-18-12-18s-14 8-14 26z" fill="${color}"/>
    <path d="M52 62c-20 62 26 128 94 122 8 0 10-8 4-12-48-8-70-50-80-102z" fill="#F2B91D"/>
    <path d="M50 26c8-4 16 0 18 8l-12 8c-6-2-10-10-6-16z" fill="#7A5A1E"/><path d="M164 144l10 6-4 8-8-2z" fill="#7A5A1E"/>
    <path d="M58 66c14 46 44 78 90 84" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/>`,
  leaves: (color, _text, second) => `
    ${[-48, -28, 28, 48].map((turn) => `<path transform="rotate(${turn} 100 176)" d="M100 180c-40-26-46-86-14-126 8-12 20-12 28 0 32 40 26 100-14 126z" fill="${second}"/>`).join('')}
    ${[-18, 18, 0].map((turn) => `<path transform="rotate(${turn} 100 182)" d="M100 184c-42-26-46-90-16-132 8-14 24-14 32 0 30 42 26 106-16 132z" fill="${color}"/><path transform="rotate(${turn} 100 182)" d="M100 170V70M100 120l-16-18M100 120l16-18M100 146l-18-18M100 146l18-18" stroke="#fff" stroke-width="3" opacity=".45" fill="none"/>`).join('')}`,
  carrot: (color) => `
    ${[-24, 0, 24].map((turn) => `<path transform="rotate(${turn} 132 66)" d="M132 66c-10-16-10-36 0-52 10 16 10 36 0 52z" fill="#4C9A3A"/>`).join('')}
    <path d="M104 62c16-14 42-2 44 18 2 12-6 20-14 26l-84 74c-8 6-16-2-12-10z" fill="${color}"/>
    <path d="M104 84l16 10M84 112l12 8M110 124l-10-8M66 140l10 6" stroke="#C75A10" stroke-width="4" stroke-linecap="round"/>`,
  avocado: (color, _text, second) => `
    <path d="M100 22c28 0 32 34 42 56 24 52 0 108-42 108S34 130 58 78c10-22 14-56 42-56z" fill="${color}"/>
    <path d="M100 36c18 0 22 28 32 50 18 42 0 86-32 86s-50-44-32-86c10-22 14-50 32-50z" fill="${second}"/>
    <circle cx="100" cy="128" r="27" fill="#8A5A32"/><circle cx="92" cy="119" r="8" fill="#fff" opacity=".3"/>`,
  bread: (color, _text, second) => `
    <path d="M24 118c0-40 34-58 76-58s76 18 76 58c0 22-8 40-20 48-30 14-82 14-112 0-12-8-20-26-20-48z" fill="${color}"/>
    <path d="M56 78l16 44M88 68l14 48M122 70l12 44" stroke="${second}" stroke-width="12" stroke-linecap="round"/>
    <path d="M34 112c4-24 24-36 48-40" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".35"/>`,
  cheese: (color, _text, second) => `
    <path d="M20 118L128 54c30 6 48 26 52 64z" fill="${color}"/><path d="M20 118h160v54a8 8 0 0 1-8 8H28a8 8 0 0 1-8-8z" fill="${second}"/>
    ${[
      [54, 148, 13],
      [104, 138, 9],
      [140, 158, 12],
      [122, 92, 9],
    ]
      .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r! * 0.85}" fill="#D99A16" opacity=".75"/>`)
      .join('')}`,
  eggs: (color, _text, second) => `
    ${[48, 83, 118, 153].map((x) => `<ellipse cx="${x}" cy="104" rx="19" ry="26" fill="${color}"/><ellipse cx="${x - 6}" cy="94" rx="5" ry="8" fill="#fff" opacity=".45"/>`).join('')}
    <path d="M22 112c8 0 8 10 17 10h122c9 0 9-10 17-10l-8 60a10 10 0 0 1-10 8H40a10 10 0 0 1-10-8z" fill="${second}"/>
    <path d="M64 124v54M100 124v54M136 124v54" stroke="#000" stroke-width="4" opacity=".12"/>`,
} satisfies Record<string, Shape>;

export const shapes = { ...packages, ...fresh } as const;

export const frame = (content: string, width = 200, height = 200) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">
  <defs><linearGradient id="round"><stop offset="0" stop-opacity=".2"/><stop offset=".18" stop-color="#fff" stop-opacity=".28"/>
  <stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".22"/></linearGradient></defs>${content}</svg>`;
