// Written by scripts/icons.ts.
import { drawing } from '@/platform/vector/drawing';

/**
 * Multicolour drawings with their colours written into the markup; a passed fill only reaches
 * elements that set none. Later elements cover earlier ones, so their order is part of the
 * picture. Where a shape is scaled, its stroke width is divided by the scale to keep the visible
 * line the same: in "loading" 3.676 × 0.68 is 2.5, and in "success" 1.515 × 1.65 is also 2.5.
 * Changing a scale means recalculating that width. The gradient in "emptyEcomCart" is found
 * through its id, so the id and the url(#bag) that refers to it must change together.
 */
export const art = {
  emptyEcomCart: drawing(() => ({
    grid: [312, 312],
    markup:
      '<defs><linearGradient id="bag" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="#E9355F"/><stop offset=".8" stop-color="#D20041"/></linearGradient></defs><path d="M24 152C18 80 80 16 160 14C246 12 304 76 300 154C296 242 240 290 156 290C76 290 30 230 24 152Z" fill="#FFE9EC"/><ellipse cx="166" cy="292" rx="104" ry="11" fill="#FBC9D3"/><path d="M62 52v18M53 61h18M262 66v14M255 73h14" stroke="#FFB92C" stroke-width="6.5" stroke-linecap="round"/><g transform="translate(14 -44)"><path d="M228 116L246 128L250 256L224 278Z" fill="#9E0031"/><path d="M86 116L96 110L106 116L116 110L126 116L136 110L146 116L156 110L166 116L176 110L186 116L196 110L206 116L216 110L228 116L232 278H82Z" fill="url(#bag)"/><path d="M90 122Q157 134 226 122" stroke="#9E0031" stroke-width="4" stroke-linecap="round" fill="none" opacity=".25"/><g fill="#2A1B12"><ellipse cx="124" cy="176" rx="11" ry="12.5"/><ellipse cx="190" cy="176" rx="11" ry="12.5"/></g><g fill="#fff"><circle cx="127.5" cy="170.5" r="4.6"/><circle cx="193.5" cy="170.5" r="4.6"/></g><path d="M141 194Q157 214 173 194Z" fill="#2A1B12" stroke="#2A1B12" stroke-width="6" stroke-linejoin="round"/><g fill="#fff" opacity=".32"><ellipse cx="103" cy="198" rx="12" ry="8"/><ellipse cx="211" cy="198" rx="12" ry="8"/></g></g><path d="M68 182H276L258 246H88Z" fill="#fff" opacity=".92"/><path d="M24 122H42Q50 122 52 130L68 182H276L260 240Q258 248 250 248H98Q90 248 88 240L68 182M92 248L100 266H250" fill="none" stroke="#0079C2" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/><path d="M112 200l5 32M146 200l2 32M180 200v32M212 200l-3 32M244 200l-6 32" stroke="#0079C2" stroke-width="6" stroke-linecap="round" opacity=".45"/><g fill="#00598F"><circle cx="118" cy="282" r="14"/><circle cx="232" cy="282" r="14"/></g><g fill="#fff"><circle cx="118" cy="282" r="5"/><circle cx="232" cy="282" r="5"/></g><g fill="#E9355F" stroke="#D20041" stroke-width="4"><ellipse cx="106" cy="180" rx="15" ry="12"/><ellipse cx="240" cy="180" rx="15" ry="12"/></g>',
  })),
  'holder-cart': drawing(() => ({
    grid: [104, 104],
    markup:
      '<g transform="translate(0 0)"><circle cx="52" cy="52" r="52" fill="#0079C2" opacity=".3"/><path d="M35.5 39H82a3 3 0 0 1 2.9 3.8L80 60.8A4 4 0 0 1 76.1 64H41.2Z" fill="#fff"/><g fill="none" stroke="#0079C2" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><path d="M21 29h7.3a4 4 0 0 1 3.9 3.2L40.3 69a4 4 0 0 0 3.9 3.2H77"/><path d="M34.3 39H82a3 3 0 0 1 2.9 3.8L80 60.9A4 4 0 0 1 76.1 64H39.6"/></g><path d="M48.5 45.5l1.7 12M60 45.5v12M71.5 45.5l-1.7 12" fill="none" stroke="#0079C2" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M29 84.5H76M81.5 84.5H84" fill="none" stroke="#0079C2" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".3"/><g fill="#fff" stroke="#0079C2" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="47" cy="78.5" r="3.5"/><circle cx="73" cy="78.5" r="3.5"/></g></g>',
  })),
  'holder-search': drawing(() => ({
    grid: [104, 104],
    markup:
      '<circle cx="52" cy="52" r="52" fill="#0079C2" opacity=".3"/><ellipse cx="54" cy="90" rx="24" ry="2.5" fill="#0079C2" opacity=".3"/><g transform="rotate(-45 52 52)"><path d="M52 64V72" stroke="#0079C2" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><rect x="46" y="71" width="12" height="24" rx="5" fill="#fff" stroke="#0079C2" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="39" r="27" fill="#fff" stroke="#0079C2" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="39" r="21" fill="#0079C2" fill-opacity=".3" stroke="#0079C2" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M38 39A14 14 0 0 1 45 26.9" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/></g>',
  })),
  loading: drawing(() => ({
    grid: [78, 78],
    fill: 'none',
    markup:
      '<circle cx="39" cy="39" r="39" fill="#0079C2" fill-opacity=".32"/><path d="M12 58.5H66" stroke="#0079C2" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><ellipse cx="39" cy="55" rx="7" ry="1.5" fill="#0079C2" fill-opacity=".3"/><path transform="translate(17.5 44) scale(0.68)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(17.5 44) scale(0.68)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5" fill="none" stroke="#0079C2" stroke-width="3.676470588235294" stroke-linecap="round" stroke-linejoin="round"/><path transform="translate(39 33) scale(0.68)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(39 33) scale(0.68)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5" fill="none" stroke="#0079C2" stroke-width="3.676470588235294" stroke-linecap="round" stroke-linejoin="round"/><path transform="translate(60.5 44) scale(0.68)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(60.5 44) scale(0.68)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5" fill="none" stroke="#0079C2" stroke-width="3.676470588235294" stroke-linecap="round" stroke-linejoin="round"/>',
  })),
  nurVoucher: drawing(() => ({
    grid: [55, 35],
    markup:
      '<rect width="55" height="35" rx="5" fill="#D20041"/><path d="M55 9V30a5 5 0 0 1-5 5H18C32 32 47 23 55 9Z" fill="#9E0031"/><rect x="6" y="12" width="8.5" height="6.5" rx="1.5" fill="#FFD659"/><path d="M6 15.25h3M11.5 15.25h3M10.25 12v6.5" stroke="#DA9412" stroke-width=".7"/><path d="M6 27h4M12.5 27h4M19 27h4" stroke="#fff" stroke-width="1.8" stroke-linecap="round" opacity=".8"/><g transform="translate(36 16.5) scale(0.14)"><g transform="skewX(-10)"><rect y="-84" width="22" height="84" rx="8" fill="#fff"/><path d="M30.500-44C31.500-70 50-82.500 78-82.500C79-56 59.500-41 30.500-44Z" fill="#FFB92C" stroke="#FFB92C" stroke-width="3" stroke-linejoin="round"/><path d="M30.500-37C61.500-40 83-27 84-1.500C53-1.500 32-12 30.500-37Z" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/></g></g>',
  })),
  'prohibited-to-minors': drawing(() => ({
    grid: [24, 24],
    fill: 'none',
    markup:
      '<path fill-rule="evenodd" d="M6 1.5H18A4.5 4.5 0 0 1 22.5 6V18a4.5 4.5 0 0 1-4.5 4.5H6A4.5 4.5 0 0 1 1.5 18V6A4.5 4.5 0 0 1 6 1.5ZM6 3.7A2.3 2.3 0 0 0 3.7 6V18A2.3 2.3 0 0 0 6 20.3H18A2.3 2.3 0 0 0 20.3 18V6A2.3 2.3 0 0 0 18 3.7Z" fill="#D20041"/><g transform="translate(5.581 16.375) scale(0.125)"><path d="M32.8 0l-19.8 0 0-62.9 8.5 8.2-21.5 0 0-15.3 32.8 0 0 70m39.5 1.4q-9.1 0-15.9-2.7-6.8-2.7-10.6-7.7-3.9-4.9-3.9-11.6 0-6.6 3.9-11.3 3.8-4.6 10.6-7.1 6.9-2.4 15.9-2.4 9 0 15.9 2.4 6.8 2.5 10.7 7.1 3.8 4.7 3.8 11.3 0 6.7-3.8 11.6-3.8 5-10.7 7.7-6.8 2.7-15.9 2.7m0-13.9q4.8 0 7.7-2.3 2.8-2.3 2.8-6.4 0-4-2.8-6.4-2.9-2.3-7.7-2.3-4.8 0-7.6 2.3-2.9 2.4-2.9 6.4 0 4.1 2.9 6.4 2.8 2.3 7.6 2.3m0-30.3q3.8 0 6.1-1.9 2.3-2 2.3-5.4 0-3.6-2.3-5.5-2.4-1.9-6.1-1.9-3.7 0-6 1.9-2.3 1.9-2.3 5.5 0 3.4 2.3 5.4 2.3 1.9 6 1.9m0 11.2q-8.2 0-14.4-2.3-6.3-2.3-9.9-6.7-3.6-4.3-3.6-10.4 0-6.3 3.5-10.8 3.6-4.5 9.9-7.1 6.3-2.5 14.5-2.5 8.3 0 14.6 2.5 6.2 2.6 9.8 7.1 3.5 4.5 3.5 10.8 0 6.1-3.5 10.4-3.6 4.4-9.9 6.7-6.3 2.3-14.5 2.3" fill="#4E4F56"/></g>',
  })),
  success: drawing(() => ({
    grid: [78, 78],
    fill: 'none',
    markup:
      '<circle cx="39" cy="39" r="39" fill="#0079C2" fill-opacity=".32"/><path d="M10 64.5H68" stroke="#0079C2" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><path transform="translate(39 36) scale(1.65)" d="M-9.5-8h19a2 2 0 0 1 2 1.8l1.7 18.6a2.5 2.5 0 0 1-2.5 2.8H-10.7a2.5 2.5 0 0 1-2.5-2.8L-11.5-6.2A2 2 0 0 1-9.5-8Z" fill="#fff"/><path transform="translate(39 36) scale(1.65)" d="M-4.5-3.5V-10a4.5 4.5 0 0 1 9 0V-3.5M-5 4.5l3.7 3.7L5.2 1.3" fill="none" stroke="#0079C2" stroke-width="1.5151515151515151" stroke-linecap="round" stroke-linejoin="round"/>',
  })),
  voucher: drawing(() => ({
    grid: [46, 28],
    fill: 'none',
    markup:
      '<path d="M3 0H43a3 3 0 0 1 3 3V9.5a4.5 4.5 0 0 0 0 9V25a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V18.5a4.5 4.5 0 0 0 0-9V3A3 3 0 0 1 3 0Z" fill="#FABB00"/><path fill-rule="evenodd" d="M28.3 6.3a1.5 1.5 0 0 1 2.2 2.1L18.2 21.7a1.5 1.5 0 0 1-2.2-2.1ZM17.5 6a4 4 0 1 1 0 8a4 4 0 0 1 0-8m0 2.7a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 0 0 0-2.6M29 14a4 4 0 1 1 0 8a4 4 0 0 1 0-8m0 2.7a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 0 0 0-2.6" fill="#BE001B"/>',
  })),
  warning: drawing(() => ({
    grid: [104, 104],
    fill: 'none',
    markup:
      '<circle cx="52" cy="48" r="48" fill="#0079C2" fill-opacity=".32"/><ellipse cx="52" cy="99" rx="30" ry="3" fill="#0079C2" fill-opacity=".32"/><g transform="translate(7.3 5.5) scale(.86)"><path d="M43.8 17.5a9.5 9.5 0 0 1 16.4 0L91 71a9.5 9.5 0 0 1-8.2 14.2H21.2A9.5 9.5 0 0 1 13 71Z" fill="#fff"/><path d="M46.4 20.7a6.5 6.5 0 0 1 11.2 0L87 71.5a6.5 6.5 0 0 1-5.6 9.7H22.6A6.5 6.5 0 0 1 17 71.5Z" fill="#fff" stroke="#0079C2" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/><path d="M50.3 31a2 2 0 0 1 3.4 0L77.3 71.8a2 2 0 0 1-1.7 3H28.4a2 2 0 0 1-1.7-3Z" fill="#fff" stroke="#0079C2" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><path d="M48.5 42h7l-1 16.5h-5ZM52 63.5a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 0 1 0-6.4Z" fill="#fff" stroke="#0079C2" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/></g>',
  })),
};
