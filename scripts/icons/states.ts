// Large pictures for empty, loading, failed and finished screens, in one colour scheme for each look of the app.
import type { Art } from '../../src/platform/vector/drawing.tsx';

/**
 * The three colours go unescaped into double-quoted SVG attributes, so a value must be a plain
 * colour without quotes. The pictures draw light and middle at an opacity of .3 or .32 and dark at
 * full strength. A strong light therefore still gives a pale disc, and the screen's background
 * shows through it.
 */
export interface Scheme {
  /** The disc behind the picture. */
  light: string;
  /** Floor lines and shadows. */
  middle: string;
  /** Lines and marks. */
  dark: string;
}

/**
 * Three separate tones. The disc looks much paler than its value: #8DC63F at .3 on white comes out
 * near #DDEEC5.
 */
export const green: Scheme = { light: '#8DC63F', middle: '#409A3C', dark: '#00652E' };
/**
 * One colour serves all three roles, so opacity alone tells them apart. A floor line at .3 over
 * the disc at .3 covers 1 - .7 × .7 = .51 of the background, which keeps it visible on the disc.
 */
export const blue: Scheme = { light: '#0079C2', middle: '#0079C2', dark: '#0079C2' };
/**
 * Disc and floor line share a colour here too and differ by overlap; only the lines and marks have
 * a tone of their own.
 */
export const purple: Scheme = { light: '#633FC6', middle: '#633FC6', dark: '#411D4F' };

/**
 * Returns attributes, not an element: put on a group they are inherited by the shapes in it, and
 * fill is left to the caller. The width counts in the units of the surrounding transform, so 3
 * inside the .86 group of the warning is drawn as 2.58. Round caps add half the width at each open
 * end, which is how the magnifying glass's short neck, 64 to 72 at width 6, reaches from 61 to 75
 * and meets both lens and grip.
 */
const pen = (color: string, width: number) =>
  `stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;

/** An empty shopping cart on its disc. */
export const emptyCart = ({ light, middle, dark }: Scheme, shift = 0): Art => ({
  grid: [104 + shift * 2, 104],
  markup:
    `<g transform="translate(${shift} 0)"><circle cx="52" cy="52" r="52" fill="${light}" opacity=".3"/>` +
    `<path d="M35.5 39H82a3 3 0 0 1 2.9 3.8L80 60.8A4 4 0 0 1 76.1 64H41.2Z" fill="#fff"/>` +
    `<g fill="none" ${pen(dark, 2.5)}><path d="M21 29h7.3a4 4 0 0 1 3.9 3.2L40.3 69a4 4 0 0 0 3.9 3.2H77"/>` +
    '<path d="M34.3 39H82a3 3 0 0 1 2.9 3.8L80 60.9A4 4 0 0 1 76.1 64H39.6"/></g>' +
    `<path d="M48.5 45.5l1.7 12M60 45.5v12M71.5 45.5l-1.7 12" fill="none" ${pen(dark, 2.5)}/>` +
    `<path d="M29 84.5H76M81.5 84.5H84" fill="none" ${pen(middle, 2)} opacity=".3"/>` +
    `<g fill="#fff" ${pen(dark, 2.5)}><circle cx="47" cy="78.5" r="3.5"/><circle cx="73" cy="78.5" r="3.5"/></g></g>`,
});

/** A magnifying glass that found nothing. Its lens is as pale as the disc, or has a colour of its own. */
export const emptySearch = ({ light, middle, dark }: Scheme, lens?: string): Art => ({
  grid: [104, 104],
  markup:
    `<circle cx="52" cy="52" r="52" fill="${light}" opacity=".3"/>` +
    `<ellipse cx="54" cy="90" rx="24" ry="2.5" fill="${middle}" opacity=".3"/>` +
    '<g transform="rotate(-45 52 52)">' +
    `<path d="M52 64V72" ${pen(dark, 6)}/>` +
    `<rect x="46" y="71" width="12" height="24" rx="5" fill="#fff" ${pen(dark, 2.5)}/>` +
    `<circle cx="52" cy="39" r="27" fill="#fff" ${pen(dark, 2.5)}/>` +
    `<circle cx="52" cy="39" r="21" fill="${lens ?? light}"${lens ? '' : ' fill-opacity=".3"'} ${pen(dark, 2.5)}/>` +
    `<path d="M38 39A14 14 0 0 1 45 26.9" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/></g>`,
});

/** A sign that something needs care. */
export const warning = ({ light, middle, dark }: Scheme): Art => ({
  grid: [104, 104],
  fill: 'none',
  markup:
    `<circle cx="52" cy="48" r="48" fill="${light}" fill-opacity=".32"/>` +
    `<ellipse cx="52" cy="99" rx="30" ry="3" fill="${middle}" fill-opacity=".32"/>` +
    '<g transform="translate(7.3 5.5) scale(.86)">' +
    '<path d="M43.8 17.5a9.5 9.5 0 0 1 16.4 0L91 71a9.5 9.5 0 0 1-8.2 14.2H21.2A9.5 9.5 0 0 1 13 71Z" fill="#fff"/>' +
    `<path d="M46.4 20.7a6.5 6.5 0 0 1 11.2 0L87 71.5a6.5 6.5 0 0 1-5.6 9.7H22.6A6.5 6.5 0 0 1 17 71.5Z" fill="#fff" ${pen(dark, 3)}/>` +
    `<path d="M50.3 31a2 2 0 0 1 3.4 0L77.3 71.8a2 2 0 0 1-1.7 3H28.4a2 2 0 0 1-1.7-3Z" fill="#fff" ${pen(light, 3)} opacity=".32"/>` +
    `<path d="M48.5 42h7l-1 16.5h-5ZM52 63.5a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4Z" fill="#fff" ${pen(dark, 3)}/></g>`,
});

/**
 * Drawn around its own origin, scaled first and moved second, so x and y are not scaled. The shape
 * runs from -8 to 15.2 in height: at y 44 and size .68 its foot lies near 54.3, just above the
 * floor line at 58.5. It has no outline and shows up only as white on the disc.
 */
const bag = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/>`;
/**
 * Takes the same x, y and size as its bag and must follow it in the markup, because the lower ends
 * lie on top of the white. Dividing the width by the size cancels the scaling: 2.5 / .68 is about
 * 3.68, drawn as 2.5 again, so small and large bags have equally thick lines. Size must not be 0.
 * The mark is appended to the same path data, so it has to start with its own M and uses the bag's
 * unscaled coordinates.
 */
const handles = (x: number, y: number, size: number, color: string, mark = '') =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5${mark}" fill="none" ${pen(color, 2.5 / size)}/>`;

/** Three shopping bags in motion. */
export const loading = ({ light, middle, dark }: Scheme): Art => ({
  grid: [78, 78],
  fill: 'none',
  markup:
    `<circle cx="39" cy="39" r="39" fill="${light}" fill-opacity=".32"/>` +
    `<path d="M12 58.5H66" ${pen(middle, 2)} opacity=".32"/>` +
    `<ellipse cx="39" cy="55" rx="7" ry="1.5" fill="${middle}" fill-opacity=".3"/>` +
    [17.5, 39, 60.5]
      .map((x, i) => bag(x, i === 1 ? 33 : 44, 0.68) + handles(x, i === 1 ? 33 : 44, 0.68, dark))
      .join(''),
});

/** A packed shopping bag with a tick. */
export const success = ({ light, middle, dark }: Scheme): Art => ({
  grid: [78, 78],
  fill: 'none',
  markup:
    `<circle cx="39" cy="39" r="39" fill="${light}" fill-opacity=".32"/>` +
    `<path d="M10 64.5H68" ${pen(middle, 2)} opacity=".32"/>` +
    bag(39, 36, 1.65) +
    handles(39, 36, 1.65, dark, 'M-5 4.5l3.7 3.7L5.2 1.3'),
});

/** A failure. Its inner ring takes the text colour. */
export const failure: Art = {
  grid: [78, 78],
  fill: 'none',
  markup:
    '<circle cx="39" cy="37" r="37" fill="#FF6E7C" fill-opacity=".32"/>' +
    '<ellipse cx="39" cy="75.5" rx="22" ry="2.5" fill="#F0283C" fill-opacity=".32"/>' +
    '<circle cx="39" cy="37" r="26.5" fill="#fff"/>' +
    `<circle cx="39" cy="37" r="23" fill="#fff" ${pen('#BD0013', 3)}/>` +
    `<circle cx="39" cy="37" r="18" ${pen('#FF6E7C', 3)} opacity=".32"/>` +
    `<path d="M32 25.5L39 32.5l7-7l4.5 4.5l-7 7l7 7l-4.5 4.5l-7-7l-7 7l-4.5-4.5l7-7l-7-7Z" fill="#fff" ${pen('#BD0013', 3)}/>`,
};

/** A refused form: an exclamation mark on a disc in the text colour. */
export const refused: Art = {
  grid: [72, 72],
  markup:
    '<circle cx="36" cy="36" r="35"/>' +
    '<path d="M36 16.5a4.5 4.5 0 0 1 4.5 4.7l-.9 18.3a3.6 3.6 0 0 1-7.2 0L31.5 21.2A4.5 4.5 0 0 1 36 16.5Z" fill="#26292B"/>' +
    '<circle cx="36" cy="52" r="4.5" fill="#26292B"/>',
};
