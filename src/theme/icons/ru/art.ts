// Written by scripts/icons.ts.
import { drawing } from '@/platform/vector/drawing';

/**
 * Markup coordinates are in grid units, so the two change together: voucher's outline ends at 42
 * by 29, its grid. A scaled path also scales its stroke, so widths are divided beforehand: in
 * loading 3.676 × 0.68 gives 2.5, in success 1.515 × 1.65 gives 2.5. Voucher needs fill-rule
 * evenodd, because its inner shapes wind the same way as the outline and would otherwise be filled
 * instead of cut out. Only 'empty-ecom-warning' draws in currentColor; the others fix their
 * colours in the markup. The id in url(#bag) must match the gradient defined in the same markup.
 */
export const art = {
  beerRu: drawing(() => ({
    grid: [48, 48],
    markup:
      '<path d="M33 19h4.5a5 5 0 0 1 5 5v7a5 5 0 0 1-5 5H33" fill="none" stroke="#DA9412" stroke-width="4"/><path d="M9 15H34V39a4 4 0 0 1-4 4H13a4 4 0 0 1-4-4Z" fill="#FFC933"/><path d="M15.5 24V36M21.5 24V36M27.5 24V36" stroke="#F29D13" stroke-width="2.8" stroke-linecap="round"/><path d="M12 19.5a5.5 5.5 0 0 1-3.3-9.9A6.5 6.5 0 0 1 17.5 6a7.5 7.5 0 0 1 12 1.2a6.3 6.3 0 0 1 4 12.3a3 3 0 0 1-2.5.3v3.4a2.4 2.4 0 0 1-4.8 0v-3.7Z" fill="#FFF8E7"/><path d="M12 19.5a5.5 5.5 0 0 1-3.3-9.9A6.5 6.5 0 0 1 17.5 6a7.5 7.5 0 0 1 12 1.2a6.3 6.3 0 0 1 4 12.3a3 3 0 0 1-2.5.3v3.4a2.4 2.4 0 0 1-4.8 0v-3.7Z" fill="none" stroke="#E8C97A" stroke-width="1.6" stroke-linejoin="round"/>',
  })),
  'empty-ecom-warning': drawing(() => ({
    grid: [75, 75],
    markup:
      '<g fill="none" stroke="currentColor" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"><path d="M18 24H57a4 4 0 0 1 4 3.7L63.7 62a6 6 0 0 1-6 6.5H17.3a6 6 0 0 1-6-6.5L14 27.7A4 4 0 0 1 18 24Z"/><path d="M26.5 32V18a11 11 0 0 1 22 0V32M37.5 39.5V50.5M37.5 58.5V58.6"/></g>',
  })),
  emptyEcomCart: drawing(() => ({
    grid: [312, 312],
    markup:
      '<defs><linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="#8DC63F"/><stop offset=".8" stop-color="#409A3C"/></linearGradient></defs><path d="M24 152C18 80 80 16 160 14C246 12 304 76 300 154C296 242 240 290 156 290C76 290 30 230 24 152Z" fill="#E9F6D8"/><ellipse cx="166" cy="292" rx="104" ry="11" fill="#C9E5AC"/><path d="M62 52v18M53 61h18M262 66v14M255 73h14" stroke="#FFC609" stroke-width="6.5" stroke-linecap="round"/><g transform="translate(14 -44)"><path d="M228 116L246 128L250 256L224 278Z" fill="#00652E"/><path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L232 278H82Z" fill="url(#bag)"/><path d="M90 122Q157 134 226 122" stroke="#00652E" stroke-width="4" stroke-linecap="round" fill="none" opacity=".25"/><g fill="#2A1B12"><ellipse cx="124" cy="176" rx="11" ry="12.5"/><ellipse cx="190" cy="176" rx="11" ry="12.5"/></g><g fill="#fff"><circle cx="127.5" cy="170.5" r="4.6"/><circle cx="193.5" cy="170.5" r="4.6"/></g><path d="M141 194Q157 214 173 194Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="6" stroke-linejoin="round"/><g fill="#fff" opacity=".32"><ellipse cx="103" cy="198" rx="12" ry="8"/><ellipse cx="211" cy="198" rx="12" ry="8"/></g></g><path d="M68 182H276L258 246H88Z" fill="#fff" opacity=".92"/><path d="M24 122H42Q50 122 52 130L68 182H276L260 240Q258 248 250 248H98Q90 248 88 240L68 182M92 248L100 266H250" fill="none" stroke="#00BEA0" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/><path d="M112 200l5 32M146 200l2 32M180 200v32M212 200l-3 32M244 200l-6 32" stroke="#00BEA0" stroke-width="6" stroke-linecap="round" opacity=".45"/><g fill="#008A74"><circle cx="118" cy="282" r="14"/><circle cx="232" cy="282" r="14"/></g><g fill="#fff"><circle cx="118" cy="282" r="5"/><circle cx="232" cy="282" r="5"/></g><g fill="#8DC63F" stroke="#409A3C" stroke-width="4"><ellipse cx="106" cy="180" rx="15" ry="12"/><ellipse cx="240" cy="180" rx="15" ry="12"/></g>',
  })),
  emptyEcomCartAdega: drawing(() => ({
    grid: [312, 312],
    markup:
      '<defs><linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="#B67BCB"/><stop offset=".8" stop-color="#924fac"/></linearGradient></defs><path d="M24 152C18 80 80 16 160 14C246 12 304 76 300 154C296 242 240 290 156 290C76 290 30 230 24 152Z" fill="#F4EBF8"/><ellipse cx="166" cy="292" rx="104" ry="11" fill="#DFCBE8"/><path d="M62 52v18M53 61h18M262 66v14M255 73h14" stroke="#ffc72c" stroke-width="6.5" stroke-linecap="round"/><g transform="translate(14 -44)"><path d="M228 116L246 128L250 256L224 278Z" fill="#411d4f"/><path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L232 278H82Z" fill="url(#bag)"/><path d="M90 122Q157 134 226 122" stroke="#411d4f" stroke-width="4" stroke-linecap="round" fill="none" opacity=".25"/><g fill="#2A1B12"><ellipse cx="124" cy="176" rx="11" ry="12.5"/><ellipse cx="190" cy="176" rx="11" ry="12.5"/></g><g fill="#fff"><circle cx="127.5" cy="170.5" r="4.6"/><circle cx="193.5" cy="170.5" r="4.6"/></g><path d="M141 194Q157 214 173 194Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="6" stroke-linejoin="round"/><g fill="#fff" opacity=".32"><ellipse cx="103" cy="198" rx="12" ry="8"/><ellipse cx="211" cy="198" rx="12" ry="8"/></g></g><path d="M68 182H276L258 246H88Z" fill="#fff" opacity=".92"/><path d="M24 122H42Q50 122 52 130L68 182H276L260 240Q258 248 250 248H98Q90 248 88 240L68 182M92 248L100 266H250" fill="none" stroke="#411d4f" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/><path d="M112 200l5 32M146 200l2 32M180 200v32M212 200l-3 32M244 200l-6 32" stroke="#411d4f" stroke-width="6" stroke-linecap="round" opacity=".45"/><g fill="#411d4f"><circle cx="118" cy="282" r="14"/><circle cx="232" cy="282" r="14"/></g><g fill="#fff"><circle cx="118" cy="282" r="5"/><circle cx="232" cy="282" r="5"/></g><g fill="#B67BCB" stroke="#924fac" stroke-width="4"><ellipse cx="106" cy="180" rx="15" ry="12"/><ellipse cx="240" cy="180" rx="15" ry="12"/></g>',
  })),
  'holder-search': drawing(() => ({
    grid: [104, 104],
    markup:
      '<circle cx="52" cy="52" r="52" fill="#8DC63F" opacity=".3"/><ellipse cx="54" cy="90" rx="24" ry="2.5" fill="#409A3C" opacity=".3"/><g transform="rotate(-45 52 52)"><path d="M52 64V72" stroke="#00652E" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><rect x="46" y="71" width="12" height="24" rx="5" fill="#fff" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="39" r="27" fill="#fff" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="39" r="21" fill="#8DC63F" fill-opacity=".3" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M38 39A14 14 0 0 1 45 26.9" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/></g>',
  })),
  loading: drawing(() => ({
    grid: [78, 78],
    fill: 'none',
    markup:
      '<circle cx="39" cy="39" r="39" fill="#8DC63F" fill-opacity=".32"/><path d="M12 58.5H66" stroke="#409A3C" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><ellipse cx="39" cy="55" rx="7" ry="1.5" fill="#409A3C" fill-opacity=".3"/><path transform="translate(17.5 44) scale(0.68)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(17.5 44) scale(0.68)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5" fill="none" stroke="#00652E" stroke-width="3.676470588235294" stroke-linecap="round" stroke-linejoin="round"/><path transform="translate(39 33) scale(0.68)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(39 33) scale(0.68)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5" fill="none" stroke="#00652E" stroke-width="3.676470588235294" stroke-linecap="round" stroke-linejoin="round"/><path transform="translate(60.5 44) scale(0.68)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(60.5 44) scale(0.68)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5" fill="none" stroke="#00652E" stroke-width="3.676470588235294" stroke-linecap="round" stroke-linejoin="round"/>',
  })),
  nurVoucher: drawing(() => ({
    grid: [55, 35],
    markup:
      '<rect width="55" height="35" rx="5" fill="#00652E"/><path d="M55 9V30a5 5 0 0 1-5 5H18C32 32 47 23 55 9Z" fill="#409A3C"/><rect x="6" y="12" width="8.5" height="6.5" rx="1.5" fill="#FFD659"/><path d="M6 15.25h3M11.5 15.25h3M10.25 12v6.5" stroke="#DA9412" stroke-width=".7"/><path d="M6 27h4M12.5 27h4M19 27h4" stroke="#fff" stroke-width="1.8" stroke-linecap="round" opacity=".8"/><g transform="translate(38.5 15.5) scale(0.13)"><path d="M38-1.500C13-6.500 0-25.500 2-53.500C26-51.500 40-32.500 38-1.500Z" fill="#8DC63F" stroke="#8DC63F" stroke-width="3" stroke-linejoin="round"/><path d="M43-1.500C38-41.500 51-71.500 85-81.500C90-39.500 74-9.500 43-1.500Z" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/></g>',
  })),
  'plastic-bag': drawing(() => ({
    grid: [133, 153],
    markup:
      '<circle cx="66.5" cy="86.5" r="66.5" fill="#8DC63F" fill-opacity=".3"/><path d="M34 10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4V24c0 9 7 15 16.5 15S83 33 83 24V10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4V34c0 8 3 13 5.5 20c3 8.5 4.5 17 4.5 27V135a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8V81c0-10 1.5-18.5 4.5-27C31 47 34 42 34 34Z" fill="#fff" stroke="#00652E" stroke-width="4" stroke-linejoin="round"/><path d="M42 16V37c0 10-5.5 15-7 27M91 16V37c0 10 5.5 15 7 27M36 133.5H97" fill="none" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" opacity=".35"/><g transform="translate(40 120) scale(0.62)"><path d="M38-1.500C13-6.500 0-25.500 2-53.500C26-51.500 40-32.500 38-1.500Z" fill="#12592E" stroke="#12592E" stroke-width="3" stroke-linejoin="round"/><path d="M43-1.500C38-41.500 51-71.500 85-81.500C90-39.500 74-9.500 43-1.500Z" fill="#00652E" stroke="#00652E" stroke-width="3" stroke-linejoin="round"/></g>',
  })),
  'prohibited-to-minors': drawing(() => ({
    grid: [24, 24],
    fill: 'none',
    markup:
      '<g transform="translate(5.581 16.375) scale(0.125)"><path d="M32.8 0l-19.8 0 0-62.9 8.5 8.2-21.5 0 0-15.3 32.8 0 0 70m39.5 1.4q-9.1 0-15.9-2.7-6.8-2.7-10.6-7.7-3.9-4.9-3.9-11.6 0-6.6 3.9-11.3 3.8-4.6 10.6-7.1 6.9-2.4 15.9-2.4 9 0 15.9 2.4 6.8 2.5 10.7 7.1 3.8 4.7 3.8 11.3 0 6.7-3.8 11.6-3.8 5-10.7 7.7-6.8 2.7-15.9 2.7m0-13.9q4.8 0 7.7-2.3 2.8-2.3 2.8-6.4 0-4-2.8-6.4-2.9-2.3-7.7-2.3-4.8 0-7.6 2.3-2.9 2.4-2.9 6.4 0 4.1 2.9 6.4 2.8 2.3 7.6 2.3m0-30.3q3.8 0 6.1-1.9 2.3-2 2.3-5.4 0-3.6-2.3-5.5-2.4-1.9-6.1-1.9-3.7 0-6 1.9-2.3 1.9-2.3 5.5 0 3.4 2.3 5.4 2.3 1.9 6 1.9m0 11.2q-8.2 0-14.4-2.3-6.3-2.3-9.9-6.7-3.6-4.3-3.6-10.4 0-6.3 3.5-10.8 3.6-4.5 9.9-7.1 6.3-2.5 14.5-2.5 8.3 0 14.6 2.5 6.2 2.6 9.8 7.1 3.5 4.5 3.5 10.8 0 6.1-3.5 10.4-3.6 4.4-9.9 6.7-6.3 2.3-14.5 2.3" fill="#4E5256"/></g><path d="M12 1a11 11 0 1 1 0 22a11 11 0 0 1 0-22Zm0 2.2a8.8 8.8 0 1 0 0 17.6a8.8 8.8 0 0 0 0-17.6Z" fill-rule="evenodd" fill="#F0283C"/>',
  })),
  success: drawing(() => ({
    grid: [78, 78],
    fill: 'none',
    markup:
      '<circle cx="39" cy="39" r="39" fill="#8DC63F" fill-opacity=".32"/><path d="M10 64.5H68" stroke="#409A3C" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><path transform="translate(39 36) scale(1.65)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(39 36) scale(1.65)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5M-5 4.5l3.7 3.7L5.2 1.3" fill="none" stroke="#00652E" stroke-width="1.5151515151515151" stroke-linecap="round" stroke-linejoin="round"/>',
  })),
  voucher: drawing(() => ({
    grid: [42, 29],
    fill: 'none',
    markup:
      '<path fill-rule="evenodd" d="M4 0H27V29H4a4 4 0 0 1-4-4V19a4.5 4.5 0 0 0 0-9V4A4 4 0 0 1 4 0ZM20.1 7.2a1.3 1.3 0 0 1 1.9 1.8L11.4 21.8a1.3 1.3 0 0 1-1.9-1.8ZM11 7a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4M20.5 15.6a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4" fill="#8DC63F"/><path d="M29 0H38a4 4 0 0 1 4 4V10a4.5 4.5 0 0 0 0 9V25a4 4 0 0 1-4 4H29Z" fill="#00652E"/>',
  })),
  warning: drawing(() => ({
    grid: [104, 104],
    fill: 'none',
    markup:
      '<circle cx="52" cy="48" r="48" fill="#8DC63F" fill-opacity=".32"/><ellipse cx="52" cy="99" rx="30" ry="3" fill="#409A3C" fill-opacity=".32"/><g transform="translate(7.3 5.5) scale(.86)"><path d="M43.8 17.5a9.5 9.5 0 0 1 16.4 0L91 71a9.5 9.5 0 0 1-8.2 14.2H21.2A9.5 9.5 0 0 1 13 71Z" fill="#fff"/><path d="M46.4 20.7a6.5 6.5 0 0 1 11.2 0L87 71.5a6.5 6.5 0 0 1-5.6 9.7H22.6A6.5 6.5 0 0 1 17 71.5Z" fill="#fff" stroke="#00652E" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/><path d="M50.3 31a2 2 0 0 1 3.4 0L77.3 71.8a2 2 0 0 1-1.7 3H28.4a2 2 0 0 1-1.7-3Z" fill="#fff" stroke="#8DC63F" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><path d="M48.5 42h7l-1 16.5h-5ZM52 63.5a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4Z" fill="#fff" stroke="#00652E" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/></g>',
  })),
  wineAndCheeseRu: drawing(() => ({
    grid: [48, 48],
    markup:
      '<path d="M6 5H24l1 9.5A10 10 0 0 1 5 14.5Z" fill="#F3E9F5"/><path d="M5.5 11.5q4.7-2.2 9.5 0t9.5 0l.5 3A10 10 0 0 1 5 14.5Z" fill="#A3195B"/><path d="M15 24V40M8.5 41.5h13" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round"/><path d="M6 5H24l1 9.5A10 10 0 0 1 5 14.5Z" fill="none" stroke="#411D4F" stroke-width="2.5" stroke-linejoin="round"/><path d="M21.5 32.5L38.5 20.5a7 7 0 0 1 6 7V32.5Z" fill="#FFD659"/><path d="M21.5 32.5h23V41a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2Z" fill="#FFB92C"/><g fill="#DA9412"><circle cx="29" cy="38.5" r="2.5"/><circle cx="38.5" cy="36.8" r="1.9"/><circle cx="37.5" cy="27.5" r="1.7"/></g>',
  })),
};
