import { Platform } from 'react-native';

import settings from '#settings';
import { WebPage } from '@/platform/webView/WebPage';

import { ValuePx } from '../utils/ValuePx';

interface HTMLProps {
  readonly html: string;
}

/** Phones lay the page out at this width in pixels and scale it down; browsers use the real width. */
const PHONES_PAGE_WIDTH = 980;
const WINDOW_WIDTH = 390;
const scale = Platform.OS === 'web' ? WINDOW_WIDTH / PHONES_PAGE_WIDTH : 1;
const px = (size: number) => `${Number((ValuePx(size) * scale).toFixed(2))}px`;

const { URL_FONT_SERVICE: styles, URL_FONT_FILES: files } = settings;

/** Styles placed before each text. */
export const cssStyle = {
  header:
    `<header><link rel="preconnect" href="${styles}"><link rel="preconnect" href="${files}" crossorigin>` +
    `<link rel="stylesheet" href="${styles}/css2?family=Nunito+Sans&display=swap"></header>`,
  // Padding only on the body: on every element it would cut off the numbers of lists.
  fontStyle:
    `* { font-family: 'Nunito Sans'; font-size: ${px(40)}; color: #1B1B1C; line-height: ${px(58)} } ` +
    `body { margin: 0; padding: ${px(24)} ${px(40)} ${px(80)} }`,
  tableStyle:
    `table, th, td { border: 1px solid black; border-collapse: collapse; font-size: ${px(36)}; padding: ${px(8)} } ` +
    `.text-block table { margin-left: ${px(4)} } .text-block p { margin-left: ${px(16)} }`,
};

/** Long HTML text with tables. Rendered in a sandboxed page of its own. */
export const HTML = ({ html }: HTMLProps) => (
  <WebPage source={{ html: `${cssStyle.header}<style>${cssStyle.fontStyle}${cssStyle.tableStyle}</style>${html}` }} />
);
