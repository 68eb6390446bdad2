/*
 * Checks the icon table of whichever brand the tests are built for: its exact set of names, which
 * brand icons replace or reuse common ones, and how colours and sizes reach the rendered SVG. The
 * expected names are joined from a common list, a list of names that both brands have, and the
 * list that brandSelect picks. A last test reads the character map straight from the font file and
 * compares it with the glyph table that the font component uses. Expectations that differ by brand
 * are written against IS_RU, so the same tests run for either build.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { render } from '@testing-library/react';

import { brandSelect, IS_RU } from '@/environments/brand';

import { commonIconList } from './common/commonIconList';
import selection from './font/selection.json';
import { ZOVFidelityIcon } from './font/ZOVFidelityIcon';
import { iconList, type IconName, toIconName } from './iconList';

/**
 * Trimming first matters: the lists start and end with a line break, and splitting those would add
 * empty names that no icon table contains.
 */
const words = (text: string) => text.trim().split(/\s+/);

// Servers refer to icons by these names, so all of them must exist.
const common = words(`
  add_product airplane alcohol-content alert apple-logo bar-code bar-code2 barcode-scan barrel basket bell
  blog_ruvena calendar calendar2 camera camera-outline car car-and-store car3 cart cart-with-check cart2 cart3
  carteira cashback cashback-error check check-round check_box check_box_outline checked2 chevron-down chevron-left
  chevron-right chevron-up clipboard clock-time clock2 close code coffee contactNur coracao_off coracao_on
  credit-card-payment-method credit-cards-device desconto deslike deslike-outline deslike-outline2 deslike2 dica
  digital-magazine dollar double-check drugstore-delivery emoji-bad emoji-bad-outline emoji-good emoji-good-outline
  emoji-neutral emoji-neutral-outline emoji-really-bad emoji-really-bad-outline emoji-really-good
  emoji-really-good-outline enabled-phone endereco error error-triangle exchange facebook facebook-logo file
  filled-down-arrow filter filtro food-card-payment-method formErrorNur gift glass google-colorful-logo google-logo
  grape headset heart holder-cart-adega holder-search-adega home-adega home-nur hot-coffee icon-filter icon_get
  id-and-pay identity identity-back identity-photo identity-user info info-alert info-filled instagram itau-logo
  lampIdea like like-outline like-outline2 like2 list list-add lista lista-pessoal lock lock1 lock2 locked-phone
  loja2 lumbra mail-check map-marker2 mapa mapOff menu menu-help menu2 message microphone microphone2 minus
  mobile-payment moreVertical most-bought my-location my-preferences no-connection no-location offer orby
  orby-disabled orby-simplified orby-with-color orby-with-text order order-analysis padlock pan paper paper2 parking
  payment-phone payment-wallet pending-cashback pending-password pending-voucher percent percent2 phone-check
  phone-check-inside phone-pay pin pix pix-mini play plus point-map product_added qr-code radio_button_checked
  radio_button_unchecked receita recipies recycle red-heart region rotisserie ruvena_simplifica ruvix
  safe_enviroment safe_environment_outline scan-bar-code scan-product scan-qr-code-device scan_add scanMenuBasket
  scooter-delivery search search2 search3 selvo send-message settings share share2 share3 shopping-cart-nur stamp
  star star2 star_with_border starOutline store telvo-delivery-menu telvo-delivery-modality termometer text
  toggle-camera toque-blanche tree trophy truck truck-fast truck2 truck3 twitter two-credit-cards-payment-method
  user vinorra visibility visibility-off-outline visibility-on-outline visibility_off vornel voucher-error
  voucher-redeem wallet wallet-history warning-calendar weekly-flyer wine wine-gustatory wine-harmonization
  wine-measure wine-olfactory wine-visual youtube
`);
/**
 * Both builds must have these names, though the drawing behind a name can differ. "alert" is in
 * the common list as well, because a brand replaces the common drawing; the set built in the test
 * merges the two.
 */
const ofBothBrands = words(`
  account alert barCode blog brand brand-simplified-logo brand-with-label cart-add chat contact copy cpf credit-card
  delivery-truck discount emptyEcomCart exit faq filter2 get-ninjas holder-cart holder-search home info2
  list-shopping lixeira loading lock3 loop mail member-get-member my-order my-prizes notification nur nurVoucher
  order-paper phone piggy-bank pin-person preferences prohibited-to-minors receipt receive scan-qr-code search4
  shopping-cart store2 success transfer tutorial voucher wallet2 warning
`);
/**
 * Names that a single brand has. Adding an icon to one brand means adding its name here under that
 * brand; putting it in a shared list would make the other build fail.
 */
const ofBrand = {
  ru: words(`
  adega beerRu blog-outline empty-ecom-warning emptyEcomCartAdega express glass2 paper-bag plastic-bag
  wineAndCheeseRu
`),
  ke: words(`
  clock-plus folheteria
`),
};

/**
 * Renders an icon and returns its root svg element. A name without a drawing throws at once with
 * that name, which is easier to trace than React's complaint about an undefined component.
 */
const draw = (name: IconName, props = {}) => {
  const Drawing = iconList[name];
  if (!Drawing) throw new Error(`no drawing for "${name}"`);
  const { container } = render(<Drawing {...props} />);
  return container.querySelector('svg') as SVGElement;
};

// Comparing sets for equality works in both directions: a missing icon fails, and so does a new
// icon that was not added to the lists above. Order and repeated names don't matter.
test('has a drawing for every name of the brand, and for no other', () => {
  const wanted = new Set([...common, ...ofBothBrands, ...brandSelect(ofBrand)]);
  expect(new Set(Object.keys(iconList))).toEqual(wanted);
  // toIconName only casts, so any string from a server can end up as a key. On an ordinary object
  // "toString" would return the inherited function, which would then be taken for a component; the
  // joined table must not expose inherited members.
  expect(iconList[toIconName('toString')]).toBeUndefined();
});

// These checks compare components by identity. Each call of drawing() returns a new function, so
// two names are equal only when they share one component, not when their pictures merely look
// alike.
test('brand icons override common ones', () => {
  expect(iconList.alert).not.toBe(commonIconList.alert);
  expect(iconList['telvo-delivery-modality']).toBe(iconList['scooter-delivery']);
  // Comparing the result with IS_RU tests both cases: one brand reuses the cart3 component for
  // this name, and the other must have a different one.
  expect(iconList['holder-cart'] === iconList.cart3).toBe(IS_RU);
  expect(iconList.brand === iconList['brand-with-label']).toBe(!IS_RU);
});

test("props override a drawing's own colour and size", () => {
  // Without props the values come from the drawing itself: its own fill, and the 22 by 21 grid as
  // width and height. They are compared as strings because DOM attributes are strings.
  const own = draw('rotisserie');
  expect([own.getAttribute('fill'), own.getAttribute('width'), own.getAttribute('height')]).toEqual([
    'none',
    '22',
    '21',
  ]);

  // All three values differ from the defaults, and width differs from height, so a prop that is
  // ignored or swapped shows up.
  const passed = draw('rotisserie', { fill: '#123456', width: 40, height: 30 });
  expect(['fill', 'width', 'height'].map((name) => passed.getAttribute(name))).toEqual(['#123456', '40', '30']);
});

test('a one-colour icon has no colour of its own, whether it is made of lines or of shapes', () => {
  for (const name of ['search', 'star', 'calendar', 'like2', 'home'] as const) {
    // Matches only the exact attributes fill and stroke. Names such as stroke-width or fill-rule
    // don't match, as the equals sign must follow directly. innerHTML leaves out the svg element's
    // own attributes, so only the shapes inside are examined.
    const colors = draw(name).innerHTML.matchAll(/(?:fill|stroke)="([^"]+)"/g);
    // The set is seeded with the two permitted values, so an icon may use either or both and the
    // size stays 2. One fixed colour such as "#D20041" would make it 3. The name is passed as the
    // message to show which icon failed.
    expect(new Set(['none', 'currentColor', ...[...colors].map(([, color]) => color)]).size, name).toBe(2);
  }
});

/** Returns the code points that a TrueType font has glyphs for, read from its character map. */
function charactersOf(file: Buffer) {
  // Positions of the font's table records, which start at byte 12 and take 16 bytes each: 12, 28,
  // 44 and so on. All numbers in the file are big-endian.
  const tables = Array.from({ length: file.readUInt16BE(4) }, (_, i) => 12 + i * 16);
  // A record starts with a four-letter tag and holds the table's position in the file 8 bytes
  // further on.
  const map = file.readUInt32BE((tables.find((at) => file.toString('latin1', at, at + 4) === 'cmap') ?? 0) + 8);
  // The character map can hold several subtables. Their offsets count from the start of the map,
  // not of the file, hence the added "map".
  const parts = Array.from({ length: file.readUInt16BE(map + 2) }, (_, i) => map + file.readUInt32BE(map + 8 + i * 8));
  // Only format 4 is decoded. It stores 16-bit codes as segments, which is enough for codes such
  // as U+E924.
  const segments = parts.find((at) => file.readUInt16BE(at) === 4) ?? 0;
  // This is the byte length of one array of segment values, two bytes per segment, so size / 2 is
  // the number of segments.
  const size = file.readUInt16BE(segments + 6);
  // Walks the array of last codes, which starts 14 bytes into the subtable. The array of first
  // codes follows it after 2 bytes of padding, so the partner of each entry lies size + 2 bytes
  // further. With 4 segments, size is 8: the first segment's end is at 14 and its start at 14 + 8
  // + 2 = 24. Both ends of a segment are inclusive, hence the + 1 in the length below.
  return Array.from({ length: size / 2 }, (_, i) => segments + 14 + i * 2).flatMap((end) => {
    const [first, last] = [file.readUInt16BE(end + size + 2), file.readUInt16BE(end)];
    return Array.from({ length: last - first + 1 }, (_, i) => first + i);
  });
}

test('the loyalty font has a glyph for each entry of its table', () => {
  const characters = charactersOf(readFileSync(join(import.meta.dirname, 'font/ZOVRuvixIcon.ttf')));
  const codes = selection.icons.map(({ properties }) => properties.code);
  // Fixes the number of entries, so it must change along with the table. It also keeps the next
  // check meaningful, since arrayContaining with an empty list would pass for any font.
  expect(codes).toHaveLength(18);
  // This works one way only: the font may contain characters that the table doesn't list.
  expect(characters).toEqual(expect.arrayContaining(codes));

  // The label serves as the handle to find the element by, and it also keeps the component from
  // marking the icon as hidden.
  const { getByLabelText } = render(
    <ZOVFidelityIcon name="star" style={{ color: 'red' }} accessibilityLabel="estrela" />,
  );
  const star = getByLabelText('estrela');
  expect(star.textContent).toBe('\uE924');
  // The family comes from the component's own style and the colour from the caller's, so this
  // shows that the two are merged. The colour is expected in the normalised form that the web
  // renderer writes, not as "red".
  expect([star.style.fontFamily, star.style.color]).toEqual(['ZOVRuvixIcon', 'rgba(255, 0, 0, 1.00)']);
});
