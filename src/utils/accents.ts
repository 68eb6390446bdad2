// Letters whose canonical decomposition doesn't start with the plain letter.
const special: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries({
    AE: 'ÆǼ',
    ae: 'æǽ',
    OE: 'Œ',
    oe: 'œ',
    IJ: 'Ĳ',
    ij: 'ĳ',
    TH: 'Þ',
    th: 'þ',
    D: 'ÐĐ',
    d: 'ðđ',
    E: 'Ɛ',
    e: 'ɛ',
    H: 'Ħ',
    h: 'ħ',
    I: 'Ɨ',
    i: 'ıɨ',
    L: 'ĿŁ',
    l: 'ŀł',
    n: 'ŉ',
    O: 'ØǾ',
    o: 'øǿ',
    T: 'Ŧ',
    t: 'ŧ',
    s: 'ſ',
    f: 'ƒ',
  }).flatMap(([plain, accented]) => accented.split('').map((letter) => [letter, plain])),
);

const letters = [
  '\u00C0-\u00D6\u00D8-\u00DE\u00E0-\u00F6\u00F8-\u0137\u0139-\u0149\u014C-\u017F',
  '\u0192\u01A0\u01A1\u01AF\u01B0\u01CD-\u01DC\u01E6-\u01E9\u01F0\u01F4\u01F5\u01F8-\u021B\u021E\u021F\u0228\u0229',
  '\u0403\u040C\u0453\u045C',
  '\u1E08\u1E09\u1E10\u1E11\u1E14-\u1E17\u1E1C\u1E1D\u1E28-\u1E2B\u1E2E-\u1E31\u1E3E\u1E3F\u1E4C\u1E4D\u1E50-\u1E55',
  '\u1E64-\u1E67\u1E78\u1E79\u1E80-\u1E83\u1EA4-\u1EA7\u1EAE-\u1EB7\u1EBE-\u1EC1\u1ED0-\u1ED3\u1EE8-\u1EEB\u1EF2\u1EF3',
].join('');
// Letters whose accent is a combining character of its own, since Unicode has no single character for both.
const marked = [
  '[CKMNPRTVXYckmnprtvxy]\u0306',
  '[Xx]\u0301',
  '[AEIaei]\u030B',
  '[BFJMPQVWXYbfjmpqvwxy]\u030C',
  '[ABƐIƗMOQUXZabɛiɨmoquxz]\u0327',
];
const pattern = [`[${letters}]`, ...marked].join('|');
const first = new RegExp(pattern);
const all = new RegExp(pattern, 'g');

export const hasAccents = (text: string) => first.test(text);

/** "Ção" becomes "Cao"; letters without a plain form, such as "ß", stay. */
export const removeAccents = (text: string) =>
  text.replace(all, ([letter = '']) => special[letter] ?? letter.normalize('NFD').charAt(0));
