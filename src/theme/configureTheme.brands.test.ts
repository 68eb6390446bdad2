/*
 * Tests the theme from the merging of remote values to the computed styles, for the brand that the
 * run is set up for. Expected values that differ come from brandSelect, so the same tests serve
 * both brands. Before each test the remote tokens are emptied and the theme is rebuilt; a test
 * that changes the tokens or the window's width has to call configureTheme again before it reads a
 * style. Two further tests compare the variables with the bundled fonts and with the names used in
 * the source files.
 */
import { globSync, readFileSync } from 'node:fs';

import { Dimensions } from 'react-native';

import { brandSelect } from '@/environments/brand';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

import { colorStringToRGBStyle } from './colorStringToRGBStyle';
import { configureTheme } from './configureTheme';
import { createStyles, styleText, styleValue } from './createStyles';
import { fonts } from './fonts';
import { styleVariables } from './styleVariables';
import { withTheme } from './withTheme';

/**
 * Reads the names through styleValue, so a path such as "$topBar.height" works as well. An unknown
 * name gets undefined.
 */
const values = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, styleValue(name)]));
/**
 * The values are taken apart by position, so both brands have to list them in the same order.
 */
const [primary, ecommerce, radius, semiBold] = brandSelect({
  ru: ['#409A3C', '#88B04B', 12, 'Montserrat-SemiBold'],
  ke: ['#D20041', '#c02b27', 8, 'Roboto-Medium'],
});

const remoteTokens = vi.spyOn(RemoteConfigService, 'getJson');
beforeEach(() => {
  // This also replaces the throwing implementation that one of the tests installs, so its error
  // doesn't reach the next test.
  remoteTokens.mockReturnValue({});
  // Has to follow the mock, since configureTheme reads the tokens at once.
  configureTheme();
});

test('the built-in theme', () => {
  // The number holds for both brands, so a variable that is added to or removed from the built-in
  // table changes it here too.
  expect(Object.keys(styleVariables())).toHaveLength(311);
  const expected = {
    $primaryColorV2Colors: primary,
    $ecommercePrimaryColor: ecommerce,
    '$topBarEcom.backgroundColor': ecommerce,
    $defaultBorderRadiusV2Borders: radius,
    $primaryFontSemiBoldV2Fonts: semiBold,
    $fontSize14: 14,
    $dandelionWithOpacity16: '#FFD65941',
    $cozivoPrimaryColor: '#409A3C',
  };
  // The keys of the expected object double as the list of names to read, so a new line above is
  // enough to check another variable.
  expect(values(Object.keys(expected))).toEqual(expected);
});

test('remote values override and add variables; invalid values are ignored', () => {
  // Created once and read after each of the following builds, to show that an existing sheet
  // follows the current values.
  const early = createStyles({ title: { color: '$primaryColorV2Colors' } });
  // The first three are valid. The others are dropped one by one: null, an object for a plain
  // variable, a string for a group of fields, and a name without "$". The valid "$topBar" replaces
  // the whole built-in group, because the tables are merged by variable and not by field.
  remoteTokens.mockReturnValue({
    $primaryColorV2Colors: '#123456',
    $brandNew: 7,
    $topBar: { textColor: '#111111', height: 60 },
    $white: null,
    $black: { color: 'red' },
    $topBarEcom: 'red',
    fontSize: 3,
  });
  configureTheme();
  expect(early.title).toEqual({ color: '#123456' });
  expect(styleText('$primaryColorV2Colors')).toBe('#123456');
  // "$sameHourPrimaryColor" keeps the built-in primary colour although "$primaryColorV2Colors" is
  // overridden: a remote value changes just the variable that it names. The dropped tokens leave
  // the built-in values in place.
  expect(
    values([
      '$sameHourPrimaryColor',
      '$brandNew',
      '$topBar.height',
      '$white',
      '$black',
      '$topBarEcom.textColor',
      'fontSize',
    ]),
  ).toEqual({
    $sameHourPrimaryColor: primary,
    $brandNew: 7,
    '$topBar.height': 60,
    $white: '#FFFFFF',
    $black: '#000000',
    '$topBarEcom.textColor': '#FFFFFF',
    fontSize: undefined,
  });

  remoteTokens.mockImplementation(() => {
    throw new Error('no remote configuration');
  });
  // The error is caught and the table is made afresh from the built-in values, so the earlier
  // override "#123456" disappears too. The new build also makes the sheet compute its style again.
  configureTheme();
  expect(early.title).toEqual({ color: primary });
});

test("the brand's styles override the common ones", () => {
  // Styles are merged property by property: "title" takes the brand's colour and keeps the common
  // padding of 2. A style that just one brand defines, such as "only", is added for that brand
  // alone.
  const styles = withTheme(
    { title: { color: '$white', padding: 2 }, line: { height: 1 } },
    { ru: { title: { color: '$turbo' } }, ke: { title: { color: '$black' }, only: { width: 5 } } },
  );
  expect(styles).toEqual({
    title: { color: brandSelect({ ru: '#FFCB21', ke: '#000000' }), padding: 2 },
    line: { height: 1 },
    ...brandSelect({ ru: {}, ke: { only: { width: 5 } } }),
  });
  // Two reads within one build give the same object, so an unchanged style doesn't look new to a
  // component that compares by identity.
  expect(styles.title).toBe(styles.title);
});

test('narrow phones have their own sizes', () => {
  const width = vi.spyOn(Dimensions, 'get');
  const styles = createStyles({ title: { color: '$white', fontSize: 16 } }, { title: { fontSize: 14 } });
  // 370 is the last width that counts as narrow, so the pair tests both sides of the limit: 370
  // gives the font size 14 and 371 gives 16.
  const sizes = [370, 371].map((points) => {
    width.mockReturnValue({ width: points, height: 700, scale: 1, fontScale: 1 });
    // A style is kept until the next build, so without this call the second width would still
    // return the size computed for the first.
    configureTheme();
    // The width is looked up when the style is read, so the read has to happen while this width is
    // mocked.
    return styles.title;
  });
  // Restored before the expectation, so a failed comparison doesn't leave the mocked width to
  // other tests.
  width.mockRestore();
  expect(sizes).toEqual([
    { color: '#FFFFFF', fontSize: 14 },
    { color: '#FFFFFF', fontSize: 16 },
  ]);
});

test('a colour with an opacity', () => {
  // "$turbo" is #FFCB21, and its pairs FF, CB and 21 become 255, 203 and 33. Variables that don't
  // hold exactly six hex digits, and unknown names, give an empty string; the last one holds such
  // a colour in "ru" only.
  const names = ['$turbo', '$white', '$transparent', '$pumpkinWithOpacity', '$unknown', '$cardColorZureItau'];
  expect(names.map((name) => colorStringToRGBStyle(name, 0.15))).toEqual([
    'rgba(255, 203, 33, 0.15)',
    'rgba(255, 255, 255, 0.15)',
    '',
    '',
    '',
    brandSelect({ ru: 'rgba(141, 199, 63, 0.15)', ke: '' }),
  ]);
});

test('bundles exactly the fonts that variables refer to', () => {
  // Font variables are recognised by the first two letters of Roboto and Montserrat. A family that
  // begins otherwise isn't counted until the pattern includes it.
  const named = Object.values(styleVariables()).filter((value) => typeof value === 'string' && /^(Ro|Mo)/.test(value));
  // Sets are compared in both directions: a variable whose font isn't bundled fails, and so does a
  // bundled font that no variable names. Several variables may share a font.
  expect(new Set(Object.keys(fonts))).toEqual(new Set(named));
});

// The types accept any string as a colour; an unknown name would be rendered black.
test('all style variables used in the app exist', () => {
  // The paths below are relative to the working directory, so the test has to run from the
  // project's root. Test files are left out because they may use unknown names on purpose, as
  // "$unknown" above.
  const known = styleVariables();
  const files = globSync('src/{analytics,app,components,features,theme}/**/*.{ts,tsx}').filter(
    (file) => !file.includes('.test.'),
  );
  // Finds names that directly follow a single quote and cuts them at the first dot, so
  // '$topBar.textColor' gives "$topBar", which is a key of the table. Names in double quotes or
  // templates aren't found.
  const named = files.flatMap((file) => readFileSync(file, 'utf8').match(/(?<=')\$[a-z]\w*(?=[\w.]*')/g) ?? []);
  // Without this, a pattern that matches no files would give an empty list and the next
  // expectation would pass without having checked anything.
  expect(named.length).toBeGreaterThan(1000);
  // Repeated names are merged, so a failure lists each unknown variable once.
  expect([...new Set(named)].filter((name) => !(name in known))).toEqual([]);
});
