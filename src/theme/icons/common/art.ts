// Written by scripts/icons.ts.
import { drawing } from '@/platform/vector/drawing';

/**
 * Each entry gives its SVG markup and a grid, the width and height that the coordinates refer to.
 * In "cart3" a circle of radius 52 around x = 52 is shifted by 0.5, so it spans 0.5 to 104.5 and
 * sits centred in the width of 105. Parts in "currentColor" follow the colour set from outside,
 * while hex colours stay: "orby-with-color" has a recolourable ring and a fixed dot. In "pix-mini"
 * the even-odd rule turns the inner outline into a hole, so the background shows through. The keys
 * are the icons' names, so renaming one affects its users.
 */
export const art = {
  cart3: drawing(() => ({
    grid: [105, 104],
    markup:
      '<g transform="translate(0.5 0)"><circle cx="52" cy="52" r="52" fill="#8DC63F" opacity=".3"/><path d="M35.5 39H82a3 3 0 0 1 2.9 3.8L80 60.8A4 4 0 0 1 76.1 64H41.2Z" fill="#fff"/><g fill="none" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><path d="M21 29h7.3a4 4 0 0 1 3.9 3.2L40.3 69a4 4 0 0 0 3.9 3.2H77"/><path d="M34.3 39H82a3 3 0 0 1 2.9 3.8L80 60.9A4 4 0 0 1 76.1 64H39.6"/></g><path d="M48.5 45.5l1.7 12M60 45.5v12M71.5 45.5l-1.7 12" fill="none" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M29 84.5H76M81.5 84.5H84" fill="none" stroke="#409A3C" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".3"/><g fill="#fff" stroke="#00652E" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="47" cy="78.5" r="3.5"/><circle cx="73" cy="78.5" r="3.5"/></g></g>',
  })),
  error: drawing(() => ({
    grid: [78, 78],
    fill: 'none',
    markup:
      '<circle cx="39" cy="37" r="37" fill="#FF6E7C" fill-opacity=".32"/><ellipse cx="39" cy="75.5" rx="22" ry="2.5" fill="#F0283C" fill-opacity=".32"/><circle cx="39" cy="37" r="26.5" fill="#fff"/><circle cx="39" cy="37" r="23" fill="#fff" stroke="#BD0013" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/><circle cx="39" cy="37" r="18" stroke="#FF6E7C" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" opacity=".32"/><path d="M32 25.5L39 32.5l7-7l4.5 4.5l-7 7l7 7l-4.5 4.5l-7-7l-7 7l-4.5-4.5l7-7l-7-7Z" fill="#fff" stroke="#BD0013" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>',
  })),
  formErrorNur: drawing(() => ({
    grid: [72, 72],
    markup:
      '<circle cx="36" cy="36" r="35"/><path d="M36 16.5a4.5 4.5 0 0 1 4.5 4.7l-.9 18.3a3.6 3.6 0 0 1-7.2 0L31.5 21.2A4.5 4.5 0 0 1 36 16.5Z" fill="#26292B"/><circle cx="36" cy="52" r="4.5" fill="#26292B"/>',
  })),
  'google-colorful-logo': drawing(() => ({
    grid: [24, 24],
    markup:
      '<g fill="none" stroke-width="3.8"><path d="M18.4 6.95A8.1 8.1 0 0 0 4.9 8.15" stroke="#EA4335"/><path d="M4.9 8.15a8.1 8.1 0 0 0 0 7.7" stroke="#FBBC05"/><path d="M4.9 15.85a8.1 8.1 0 0 0 12.3 2.35" stroke="#34A853"/><path d="M17.2 18.2A8.1 8.1 0 0 0 20.1 12H12" stroke="#4285F4"/></g>',
  })),
  'holder-cart-adega': drawing(() => ({
    grid: [104, 104],
    markup:
      '<g transform="translate(0 0)"><circle cx="52" cy="52" r="52" fill="#633FC6" opacity=".3"/><path d="M35.5 39H82a3 3 0 0 1 2.9 3.8L80 60.8A4 4 0 0 1 76.1 64H41.2Z" fill="#fff"/><g fill="none" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><path d="M21 29h7.3a4 4 0 0 1 3.9 3.2L40.3 69a4 4 0 0 0 3.9 3.2H77"/><path d="M34.3 39H82a3 3 0 0 1 2.9 3.8L80 60.9A4 4 0 0 1 76.1 64H39.6"/></g><path d="M48.5 45.5l1.7 12M60 45.5v12M71.5 45.5l-1.7 12" fill="none" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M29 84.5H76M81.5 84.5H84" fill="none" stroke="#633FC6" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".3"/><g fill="#fff" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="47" cy="78.5" r="3.5"/><circle cx="73" cy="78.5" r="3.5"/></g></g>',
  })),
  'holder-search-adega': drawing(() => ({
    grid: [104, 104],
    markup:
      '<circle cx="52" cy="52" r="52" fill="#633FC6" opacity=".3"/><ellipse cx="54" cy="90" rx="24" ry="2.5" fill="#503C9A" opacity=".3"/><g transform="rotate(-45 52 52)"><path d="M52 64V72" stroke="#411D4F" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><rect x="46" y="71" width="12" height="24" rx="5" fill="#fff" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="39" r="27" fill="#fff" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="39" r="21" fill="#CAC1EA" stroke="#411D4F" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/><path d="M38 39A14 14 0 0 1 45 26.9" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/></g>',
  })),
  'identity-back': drawing(() => ({
    grid: [80, 80],
    markup:
      '<g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2.5"><rect x="10" y="14" width="60" height="40" rx="5" fill="#fff"/><rect x="10" y="14" width="60" height="40" rx="5" fill="currentColor" fill-opacity=".12"/><path d="M17 22H41M17 29H37M17 36H41M17 46H30"/><path d="M50 37V30.5a7 7 0 0 1 14 0V37M54.7 38V31a2.3 2.3 0 0 1 4.6 0V40"/><path d="M47 78V71.5C47 66 41 57 38.5 50.5C36.8 46 43.3 43 46 47L53.5 57H64a7 7 0 0 1 7 7V66.5C71 71.5 68.5 73.5 68.5 78" fill="#fff"/></g>',
  })),
  'identity-photo': drawing(() => ({
    grid: [80, 80],
    markup:
      '<g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2.5"><rect x="10" y="14" width="60" height="40" rx="5" fill="#fff"/><rect x="10" y="14" width="60" height="40" rx="5" fill="currentColor" fill-opacity=".12"/><rect x="17" y="21" width="17" height="21" rx="2.5" fill="#fff"/><circle cx="25.5" cy="28.5" r="3.3"/><path d="M19.5 41.5c0-4 2.5-6.3 6-6.3s6 2.3 6 6.3M41 23H63M41 30H45"/><path d="M17 48H34"/><path d="M47 78V71.5C47 66 41 57 38.5 50.5C36.8 46 43.3 43 46 47L53.5 57H64a7 7 0 0 1 7 7V66.5C71 71.5 68.5 73.5 68.5 78" fill="#fff"/></g>',
  })),
  'identity-user': drawing(() => ({
    grid: [80, 80],
    markup:
      '<g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2.5"><circle cx="31" cy="24" r="13.5" fill="currentColor" fill-opacity=".12"/><path d="M6 74V66C6 54 14 47 25 47H37c6 0 10.5 2 14 5.5" fill="none"/><path d="M26 27.5a6 6 0 0 0 10 0M26.5 21.5v.1M35.5 21.5v.1"/><rect x="41" y="45" width="33" height="23" rx="3.5" fill="#fff"/><rect x="46" y="50.5" width="8.5" height="10.5" rx="1.5" fill="currentColor" fill-opacity=".25"/><path d="M60 52H68.5M60 58H66"/><path d="M46 76V66.5a3.75 3.75 0 0 1 7.5 0V69H61a4 4 0 0 1 4 4V76" fill="#fff"/></g>',
  })),
  lumbra: drawing(() => ({
    grid: [48, 48],
    markup:
      '<path d="M10 27a14 14 0 0 1 28 0v2H10Z" fill="#FFB92C"/><path d="M24 3.5V8M7.4 10.4l3.2 3.2M40.6 10.4l-3.2 3.2M2.5 25H5M43 25h2.5" stroke="#F29D13" stroke-width="2.8" stroke-linecap="round"/><path d="M4 27q10-6 20-1.5T44 27v1.5a1.5 1.5 0 0 1-1.5 1.5h-37A1.5 1.5 0 0 1 4 28.5Z" fill="#F05A25"/><g transform="translate(1.07 44) scale(0.127)"><path d="M19 0l-19 0 0-74.2 19 0 0 74.2m34.1 0.9q-6.6 0-11.8-2.6-5.3-2.6-8.3-8.2-2.9-5.5-2.9-14l0-30.3 19 0 0 27.2q0 6.3 2.3 9 2.4 2.7 6.7 2.7 2.8 0 5.1-1.3 2.3-1.3 3.7-4.1 1.4-2.9 1.4-7.4l0-26.1 19 0 0 54.2-18.1 0 0-15.3 3.5 4.3q-2.8 6-8.1 8.9-5.3 3-11.5 3m64.4-0.9l-19 0 0-54.2 18.1 0 0 15.1-3.6-4.3q3-5.8 8.2-8.8 5.2-2.9 11.6-2.9 7.3 0 12.9 3.7 5.5 3.8 7.4 11.7l-6.2-1.3q2.9-6.6 8.8-10.4 5.8-3.7 13.4-3.7 6.3 0 11.2 2.5 5 2.6 7.9 7.9 2.8 5.3 2.8 13.7l0 31-19 0 0-27.9q0-5.8-2.2-8.5-2.2-2.6-6-2.6-2.7 0-4.9 1.3-2.2 1.3-3.4 4-1.2 2.6-1.2 6.8l0 26.9-19 0 0-27.9q0-5.8-2.1-8.5-2.2-2.6-6.1-2.6-2.8 0-4.9 1.3-2.2 1.3-3.5 4-1.2 2.6-1.2 6.8l0 26.9m118.6 0.9q-7.3 0-12.1-3-4.9-3-7.3-9.2-2.4-6.2-2.4-15.9 0-9.5 2.5-15.7 2.6-6.2 7.5-9.2 4.9-3 11.8-3 7.4 0 13.5 3.4 6 3.4 9.6 9.6 3.5 6.3 3.5 14.9 0 8.7-3.5 15-3.6 6.2-9.6 9.6-6.1 3.5-13.5 3.5m-16-0.9l-18.1 0 0-74.2 19 0 0 29.1-1 17.9 0.1 17.9 0 9.3m12-14.2q3.2 0 5.7-1.5 2.6-1.5 4.2-4.5 1.5-2.9 1.5-7 0-4.1-1.5-6.9-1.6-2.9-4.2-4.4-2.5-1.5-5.7-1.5-3.2 0-5.8 1.5-2.5 1.5-4.1 4.4-1.5 2.8-1.5 6.9 0 4.1 1.5 7 1.6 3 4.1 4.5 2.6 1.5 5.8 1.5m57.4 14.2l-19 0 0-54.2 18.1 0 0 15.8-2.7-4.5q2.4-6.1 7.8-9.2 5.4-3 13.1-3l0 17.1q-1.3-0.2-2.3-0.2-0.9-0.1-2-0.1-5.8 0-9.4 3.2-3.6 3.1-3.6 10.2l0 24.9m71.6 0l-17.7 0 0-10.1-1.3-2.5 0-18.6q0-4.5-2.8-6.9-2.7-2.5-8.7-2.5-3.9 0-7.9 1.2-4 1.3-6.8 3.5l-6.4-12.9q4.6-3 11.1-4.7 6.4-1.6 12.8-1.6 13.2 0 20.5 6 7.2 6.1 7.2 19l0 30.1m-33.7 0.9q-6.5 0-11-2.2-4.5-2.2-6.8-6-2.4-3.8-2.4-8.5 0-5 2.6-8.7 2.5-3.6 7.8-5.6 5.3-1.9 13.7-1.9l12.8 0 0 9.9-10.2 0q-4.6 0-6.4 1.5-1.9 1.5-1.9 4 0 2.5 1.9 4 1.9 1.5 5.2 1.5 3.1 0 5.6-1.6 2.6-1.5 3.8-4.7l2.6 7q-1.5 5.6-5.9 8.4-4.3 2.9-11.4 2.9" fill="#C2410C"/></g>',
  })),
  orby: drawing(() => ({
    grid: [24, 24],
    markup:
      '<circle cx="10.5" cy="13.5" r="6.25" fill="none" stroke="currentColor" stroke-width="4.5"/><circle cx="19.5" cy="4.5" r="3" fill="currentColor"/>',
  })),
  'orby-disabled': drawing(() => ({
    grid: [24, 24],
    markup:
      '<circle cx="10.5" cy="13.5" r="6.25" fill="none" stroke="#C3C3C8" stroke-width="4.5"/><circle cx="19.5" cy="4.5" r="3" fill="#E2E2E5"/>',
  })),
  'orby-simplified': drawing(() => ({
    grid: [24, 24],
    markup:
      '<circle cx="10.5" cy="13.5" r="7.25" fill="none" stroke="currentColor" stroke-width="1.75"/><circle cx="19.5" cy="4.5" r="2.5"/>',
  })),
  'orby-with-color': drawing(() => ({
    grid: [24, 24],
    markup:
      '<circle cx="10.5" cy="13.5" r="6.25" fill="none" stroke="currentColor" stroke-width="4.5"/><circle cx="19.5" cy="4.5" r="3" fill="#FFC609"/>',
  })),
  'orby-with-text': drawing(() => ({
    grid: [223.3, 96],
    markup:
      '<g transform="translate(0 73)"><circle cx="30" cy="-27" r="21" fill="none" stroke="#00BEA0" stroke-width="17"/><circle cx="52" cy="-57" r="11" fill="#FFC609"/><g transform="translate(64 0)"><g fill="#1e1745"><g transform="translate(0 0)"><path d="M20.7 0L5.4 0L5.4-48.6L20.7-48.6L20.7 0M20.7-26.7L14.3-31.7Q16.2-40.2 20.7-44.9Q25.2-49.6 33.2-49.6Q36.7-49.6 39.4-48.6Q42-47.5 44-45.3L34.9-33.8Q33.9-34.9 32.4-35.5Q30.9-36.1 29-36.1Q25.2-36.1 23-33.8Q20.7-31.4 20.7-26.7"/></g><g transform="translate(45.4 0)"><path d="M33.4 1Q28.5 1 24.4-1.1Q20.3-3.1 17.7-6.6Q15.1-10 14.7-14.3L14.7-34.8Q15.1-39.1 17.7-42.5Q20.3-45.8 24.4-47.7Q28.5-49.6 33.4-49.6Q40.3-49.6 45.7-46.3Q51-43 54.1-37.3Q57.1-31.6 57.1-24.3Q57.1-17 54.1-11.3Q51-5.6 45.7-2.3Q40.3 1 33.4 1M20.5 0L5.4 0L5.4-72.6L20.7-72.6L20.7-36.7L18.2-24.9L20.5-13.1L20.5 0M30.7-12.8Q33.9-12.8 36.4-14.3Q38.8-15.8 40.2-18.4Q41.6-21 41.6-24.3Q41.6-27.7 40.2-30.3Q38.8-32.9 36.4-34.4Q33.9-35.8 30.7-35.8Q27.5-35.8 25-34.4Q22.5-32.9 21.2-30.3Q19.8-27.7 19.8-24.3Q19.8-20.9 21.2-18.3Q22.6-15.7 25.1-14.3Q27.5-12.8 30.7-12.8"/></g><g transform="translate(105.9 0)"><path d="M32.2 0.2L20.4 0.2L0.4-48.6L16.9-48.6L29.6-9.9L23.5-9.9L36.5-48.6L53-48.6L32.2 0.2M23.6 20.5L7.9 20.5L22.5-11L32.2 0.2L23.6 20.5"/></g></g></g></g>',
  })),
  pix: drawing(() => ({
    grid: [24, 24],
    markup:
      '<path d="M9.95 2.85a2.9 2.9 0 0 1 4.1 0l7.1 7.1a2.9 2.9 0 0 1 0 4.1l-7.1 7.1a2.9 2.9 0 0 1-4.1 0l-7.1-7.1a2.9 2.9 0 0 1 0-4.1Z" fill="none" stroke="currentColor" stroke-width="1.75"/><path d="M13.2 6.5l-5.1 6.3h3.3l-.6 4.7l5.1-6.3h-3.3Z" stroke="currentColor" stroke-width=".8" stroke-linejoin="round"/>',
  })),
  'pix-mini': drawing(() => ({
    grid: [24, 24],
    markup:
      '<path fill-rule="evenodd" d="M9.95 2.85a2.9 2.9 0 0 1 4.1 0l7.1 7.1a2.9 2.9 0 0 1 0 4.1l-7.1 7.1a2.9 2.9 0 0 1-4.1 0l-7.1-7.1a2.9 2.9 0 0 1 0-4.1ZM13.2 6.5l-5.1 6.3h3.3l-.6 4.7l5.1-6.3h-3.3Z"/>',
  })),
  'red-heart': drawing(() => ({
    grid: [24, 24],
    markup:
      '<path d="M12 21.3a1.5 1.5 0 0 1-1.06-.44L3.5 13.45A6.05 6.05 0 0 1 12 4.85a6.05 6.05 0 0 1 8.5 8.6l-7.44 7.41A1.5 1.5 0 0 1 12 21.3Z" fill="#F0283C"/><path d="M5.1 9a3.2 3.2 0 0 1 3-3.2" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" opacity=".75"/>',
  })),
  rotisserie: drawing(() => ({
    grid: [22, 21],
    fill: 'none',
    markup:
      '<path d="M1.8 13.5C1.8 8.4 5.4 4.5 9.9 4.5c1.9 0 3.6.6 4.9 1.7l1.7-1.7a1.85 1.85 0 1 1 3-1.3a1.85 1.85 0 1 1-1.4 3L16.5 8.1c.9 1.6 1.3 3.4 1.3 5.4c0 .8-.6 1.3-1.3 1.3H3.1c-.7 0-1.3-.5-1.3-1.3Z" fill="#fff"/><path d="M1.3 16.5h19.4a.9.9 0 0 1 .9 1.1A3.2 3.2 0 0 1 18.5 20h-15A3.2 3.2 0 0 1 .4 17.6a.9.9 0 0 1 .9-1.1Z" fill="#fff"/>',
  })),
  ruvena_simplifica: drawing(() => ({
    grid: [24, 24],
    markup:
      '<path d="M12 1.5a10.5 10.5 0 1 1-4.6 19.94L2.6 22.45a.8.8 0 0 1-.95-.98L2.9 17.3A10.5 10.5 0 0 1 12 1.5Z" fill="#00652E"/><g transform="translate(6.3 17.3) scale(0.13)"><path d="M38-1.500C13-6.500 0-25.500 2-53.500C26-51.500 40-32.500 38-1.500Z" fill="#8DC63F" stroke="#8DC63F" stroke-width="3" stroke-linejoin="round"/><path d="M43-1.500C38-41.500 51-71.500 85-81.500C90-39.500 74-9.500 43-1.500Z" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/></g>',
  })),
  ruvix: drawing(() => ({
    grid: [262.8, 77],
    markup:
      '<g transform="translate(-2 75.5)"><g fill="#00652E"><g transform="translate(0 0)"><path d="M14.3 0.9Q9.9 0.9 7.6-1.4Q5.2-3.7 5.2-8.1L5.2-41.2Q5.2-45.5 7.5-47.8Q9.7-50.1 13.9-50.1Q18.1-50.1 20.3-47.8Q22.5-45.5 22.5-41.2L22.5-37.1L21.5-37.1Q22.5-43.1 26.7-46.6Q30.8-50.1 37-50.3Q39.9-50.4 41.4-48.9Q42.8-47.3 42.9-43.1Q42.9-39.5 41.4-37.4Q39.9-35.3 35.7-34.9L33.4-34.7Q28.1-34.2 25.7-31.8Q23.3-29.3 23.3-24.5L23.3-8.1Q23.3-3.7 21-1.4Q18.7 0.9 14.3 0.9"/></g><g transform="translate(43.4 0)"><path d="M23.6 1.1Q17.2 1.1 13.1-1.3Q9-3.6 7-8.3Q4.9-13 4.9-20.2L4.9-41.2Q4.9-45.6 7.2-47.9Q9.5-50.1 13.8-50.1Q18.1-50.1 20.4-47.9Q22.7-45.6 22.7-41.2L22.7-19.7Q22.7-16.1 24.2-14.3Q25.7-12.5 28.9-12.5Q32.5-12.5 34.8-15.1Q37.1-17.7 37.1-22L37.1-41.2Q37.1-45.6 39.4-47.9Q41.7-50.1 46-50.1Q50.3-50.1 52.6-47.9Q54.9-45.6 54.9-41.2L54.9-8.1Q54.9 0.9 46.3 0.9Q42.1 0.9 39.8-1.4Q37.5-3.7 37.5-8.1L37.5-13.9L39.1-9Q36.9-4.1 33-1.5Q29 1.1 23.6 1.1"/></g></g><g transform="translate(104 0) scale(0.85)"><path d="M38-1.500C13-6.500 0-25.500 2-53.500C26-51.500 40-32.500 38-1.500Z" fill="#00652E" stroke="#00652E" stroke-width="3" stroke-linejoin="round"/><path d="M43-1.500C38-41.500 51-71.500 85-81.500C90-39.500 74-9.500 43-1.500Z" fill="#8DC63F" stroke="#8DC63F" stroke-width="3" stroke-linejoin="round"/></g><g transform="translate(179.5 0)"><g fill="#00652E"><g transform="translate(0 0)"><path d="M14 0.9Q9.8 0.9 7.5-1.6Q5.2-4.1 5.2-8.8L5.2-40.4Q5.2-45.1 7.5-47.6Q9.8-50.1 14-50.1Q18.3-50.1 20.7-47.6Q23-45.1 23-40.4L23-8.8Q23-4.1 20.7-1.6Q18.4 0.9 14 0.9"/></g><g transform="translate(28.1 0)"><path d="M12.1 0.8Q8.8 0.8 6.8-1Q4.8-2.8 4.8-5.6Q4.7-8.4 7-11.3L21.8-29.3L21.8-21.4L8.2-38Q5.9-41 6-43.8Q6-46.5 8-48.3Q10-50.1 13.3-50.1Q16.5-50.1 18.6-49.1Q20.6-48 22.5-45.6L31.8-33.6L25.6-33.6L34.9-45.6Q36.8-48 38.9-49.1Q41-50.1 44.1-50.1Q47.5-50.1 49.5-48.3Q51.4-46.5 51.5-43.7Q51.5-40.9 49.1-38L35.5-21.4L35.5-29.3L50.4-11.3Q52.8-8.5 52.7-5.7Q52.6-2.9 50.6-1.1Q48.6 0.8 45.2 0.8Q42.1 0.8 40-0.3Q37.9-1.3 36-3.7L25.6-17L31.7-17L21.2-3.7Q19.4-1.4 17.4-0.3Q15.3 0.8 12.1 0.8"/></g></g><circle cx="14" cy="-66" r="9.500" fill="#FF9D00"/></g></g>',
  })),
  'scan-product': drawing(() => ({
    grid: [150, 150],
    markup:
      '<circle cx="75" cy="75" r="70" opacity=".07"/><g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="3.5"><path d="M36 52L46 32H80L90 52V120a5 5 0 0 1-5 5H41a5 5 0 0 1-5-5Z" fill="#fff"/><path d="M36 52H90M46 32V24a2 2 0 0 1 2-2H78a2 2 0 0 1 2 2V32M80 32L73 52V125"/></g><g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="3.5"><rect x="60" y="48" width="62" height="82" rx="9" fill="#fff"/><path d="M86 121.5h10"/></g><path d="M75 68V100M82 68V100M87 68V100M95 68V100M100 68V100M107 68V100" fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="3" stroke-linecap="butt"/><path d="M68 64V60a3 3 0 0 1 3-3H75M107 57H111a3 3 0 0 1 3 3V64M68 104v4a3 3 0 0 0 3 3H75M107 111H111a3 3 0 0 0 3-3V104" fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2.5"/><path d="M53 84H129" stroke="#F0283C" stroke-width="3.5" stroke-linecap="round"/>',
  })),
  selvo: drawing(() => ({
    grid: [48, 48],
    markup:
      '<path d="M24 30C12 27 8 17 10 6C20 8 26 17 24 30Z" fill="#8DC63F"/><path d="M24 30C36 28 41 19 39.5 9C29 10.5 23 18 24 30Z" fill="#409A3C"/><path d="M24 30C21 20 22 11 26 3C31 11 30 21 24 30Z" fill="#00652E"/><g transform="translate(6.931 44) scale(0.127)"><path d="M24 0.9q-6.9 0-13.4-1.6-6.6-1.6-10.6-4l5.7-13q3.8 2.3 8.9 3.6 5.1 1.4 10 1.4 4.8 0 6.7-1 1.8-1 1.8-2.7 0-1.6-1.8-2.3-1.7-0.8-4.5-1.2-2.9-0.4-6.3-0.9-3.4-0.5-6.8-1.4-3.5-0.8-6.3-2.5-2.9-1.8-4.6-4.8-1.7-3-1.7-7.6 0-5.2 3.1-9.3 3-4 8.9-6.3 5.9-2.4 14.4-2.4 5.7 0 11.6 1.1 5.8 1.2 9.8 3.5l-5.7 12.9q-4-2.3-8-3.1-4-0.9-7.6-0.9-4.8 0-6.7 1.1-2 1.1-2 2.7 0 1.6 1.7 2.4 1.7 0.9 4.6 1.3 2.8 0.5 6.2 1 3.4 0.4 6.9 1.3 3.4 0.9 6.3 2.6 2.8 1.8 4.5 4.7 1.7 3 1.7 7.6 0 5-3 9-3.1 4-9 6.4-6 2.4-14.8 2.4m62.4 0q-9.6 0-16.7-3.6-7.2-3.7-11.1-10-4-6.4-4-14.5 0-8.1 3.9-14.5 3.8-6.3 10.6-9.9 6.8-3.5 15.3-3.5 8 0 14.6 3.2 6.6 3.3 10.5 9.6 3.9 6.3 3.9 15.3 0 1-0.1 2.3-0.1 1.3-0.2 2.4l-42.9 0 0-10 32.8 0-7.2 2.8q0.1-3.7-1.3-6.4-1.5-2.7-4-4.2-2.6-1.5-6-1.5-3.4 0-5.9 1.5-2.6 1.5-4 4.2-1.4 2.8-1.4 6.5l0 2.9q0 4 1.7 6.9 1.6 2.9 4.7 4.4 3.1 1.6 7.4 1.6 4 0 6.9-1.1 2.8-1.2 5.6-3.6l10 10.4q-3.9 4.3-9.6 6.5-5.7 2.3-13.5 2.3m53.8-0.9l-19 0 0-74.2 19 0 0 74.2m46 0l-19.6 0-22.3-54.2 19.5 0 17.8 45.3-9.8 0 18.7-45.3 18.1 0-22.4 54.2m52 0.9q-8.9 0-15.8-3.6-6.9-3.6-10.8-10-4-6.3-4-14.5 0-8.2 4-14.5 3.9-6.3 10.8-9.9 6.9-3.5 15.8-3.5 8.9 0 15.9 3.5 6.9 3.6 10.8 9.9 3.9 6.3 3.9 14.5 0 8.2-3.9 14.5-3.9 6.4-10.8 10-7 3.6-15.9 3.6m0-15.1q3.3 0 5.9-1.5 2.5-1.5 4-4.5 1.5-2.9 1.5-7 0-4.1-1.5-6.9-1.5-2.9-4-4.4-2.6-1.5-5.9-1.5-3.2 0-5.7 1.5-2.6 1.5-4.1 4.4-1.6 2.8-1.6 6.9 0 4.1 1.6 7 1.5 3 4.1 4.5 2.5 1.5 5.7 1.5" fill="#00652E"/></g>',
  })),
  'telvo-delivery-menu': drawing(() => ({
    grid: [24, 24],
    markup:
      '<path fill-rule="evenodd" d="M7 1.5h10A5.5 5.5 0 0 1 22.5 7v10a5.5 5.5 0 0 1-5.5 5.5H7A5.5 5.5 0 0 1 1.5 17V7A5.5 5.5 0 0 1 7 1.5M12.6 5.5a1.3 1.3 0 0 0-1.27 1.01L10.8 8.8H9.5a1.3 1.3 0 0 0 0 2.6h.7l-.73 3.2a3.2 3.2 0 0 0 3.13 3.9h2.1a1.3 1.3 0 0 0 0-2.6h-2.1a.6.6 0 0 1-.59-.73l.86-3.77h3.33a1.3 1.3 0 0 0 0-2.6h-2.74l.4-1.71a1.3 1.3 0 0 0-1.26-1.59M5.2 13.4a1 1 0 0 0 0 2h1.9a1 1 0 0 0 0-2Z"/>',
  })),
  'toque-blanche': drawing(() => ({
    grid: [24, 24],
    fill: 'none',
    markup:
      '<path d="M19 19.002V21a1 1 0 0 1-.883.993L18 22H6a1 1 0 0 1-1-1v-1.994a1 1 0 0 1 1-1l12-.004a1 1 0 0 1 1 1M12 2a5 5 0 0 1 4.533 2.888l.06.137l.136-.009a5 5 0 0 1 4.99 3.477l.063.213a5 5 0 0 1-2.696 5.831l-.087.037v1.428a1 1 0 0 1-1 1l-12 .004a1 1 0 0 1-.993-.883l-.007-.117v-1.433l-.123-.055a5 5 0 0 1-2.6-3.001l-.064-.223a5 5 0 0 1 5.193-6.27l.066-.142a5 5 0 0 1 4.302-2.877z"/>',
  })),
  vinorra: drawing(() => ({
    grid: [24, 24],
    markup:
      '<path d="M5.6 7.5q3.2-1.7 6.4 0t6.4 0C17.5 11.3 15.3 13.8 12 14.9C8.7 13.8 6.5 11.3 5.6 7.5Z"/><path d="M4.5 3C5 9.5 7.5 13.5 12 15C16.5 13.5 19 9.5 19.5 3M12 15V21M8 21h8" fill="none" stroke="currentColor" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"/>',
  })),
  vornel: drawing(() => ({
    grid: [48, 48],
    markup:
      '<rect x="15" y="2.5" width="18" height="5.5" rx="2" fill="#273896"/><path d="M15.5 9.5h17a5 5 0 0 1 3.5 4.7V25a5 5 0 0 1-5 5H17a5 5 0 0 1-5-5V14.2a5 5 0 0 1 3.5-4.7Z" fill="#00ACD7"/><rect x="14.5" y="14" width="19" height="11.5" rx="2.5" fill="#fff"/><path d="M24 15.3l1.3 2.7l2.9.4l-2.1 2l.5 2.9l-2.6-1.4l-2.6 1.4l.5-2.9l-2.1-2l2.9-.4Z" fill="#FFB92C"/><g transform="translate(3.242 44) scale(0.127)"><path d="M41.9 0l-19.6 0-22.3-54.2 19.5 0 17.8 45.3-9.8 0 18.7-45.3 18.1 0-22.4 54.2m52 0.9q-8.9 0-15.8-3.6-6.9-3.6-10.8-10-4-6.3-4-14.5 0-8.2 4-14.5 3.9-6.3 10.8-9.9 6.9-3.5 15.8-3.5 8.9 0 15.9 3.5 6.9 3.6 10.8 9.9 3.9 6.3 3.9 14.5 0 8.2-3.9 14.5-3.9 6.4-10.8 10-7 3.6-15.9 3.6m0-15.1q3.3 0 5.9-1.5 2.5-1.5 4-4.5 1.5-2.9 1.5-7 0-4.1-1.5-6.9-1.5-2.9-4-4.4-2.6-1.5-5.9-1.5-3.2 0-5.8 1.5-2.5 1.5-4 4.4-1.6 2.8-1.6 6.9 0 4.1 1.6 7 1.5 3 4 4.5 2.6 1.5 5.8 1.5m57.4 14.2l-19 0 0-54.2 18.1 0 0 15.8-2.7-4.5q2.4-6.1 7.8-9.2 5.4-3 13.1-3l0 17.1q-1.3-0.2-2.2-0.2-1-0.1-2.1-0.1-5.8 0-9.4 3.2-3.6 3.1-3.6 10.2l0 24.9m43.1 0l-19 0 0-54.2 18.1 0 0 15.4-3.5-4.5q3.1-5.9 8.5-8.9 5.4-2.9 12.2-2.9 6.3 0 11.4 2.5 5.1 2.6 8.1 7.9 2.9 5.3 2.9 13.7l0 31-19 0 0-27.9q0-5.8-2.3-8.5-2.4-2.6-6.6-2.6-3 0-5.5 1.4-2.5 1.3-3.9 4.1-1.4 2.8-1.4 7.3l0 26.2m78.7 0.9q-9.6 0-16.7-3.6-7.2-3.7-11.1-10-4-6.4-4-14.5 0-8.1 3.9-14.5 3.8-6.3 10.6-9.9 6.8-3.5 15.3-3.5 8 0 14.6 3.2 6.6 3.3 10.5 9.6 3.9 6.3 3.9 15.3 0 1-0.1 2.3-0.1 1.3-0.2 2.4l-42.9 0 0-10 32.8 0-7.2 2.8q0.1-3.7-1.3-6.4-1.5-2.7-4-4.2-2.6-1.5-6-1.5-3.4 0-6 1.5-2.5 1.5-3.9 4.2-1.4 2.8-1.4 6.5l0 2.9q0 4 1.6 6.9 1.7 2.9 4.8 4.4 3.1 1.6 7.4 1.6 4 0 6.8-1.1 2.9-1.2 5.7-3.6l10 10.4q-3.9 4.3-9.6 6.5-5.7 2.3-13.5 2.3m53.8-0.9l-19 0 0-74.2 19 0" fill="#273896"/></g>',
  })),
};
