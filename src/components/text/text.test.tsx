/*
 * Checks which flag wins when several are given to a text, what a screen reader gets to hear, and
 * how an icon settles its colour and size. Texts are rendered with the configured theme and judged
 * by computed styles, attributes and the drawn SVG. Most cases combine props that conflict,
 * because the order of precedence is what callers rely on.
 */
import { render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';
import { styleText } from '@/theme/createStyles';

import { ZOVIcon } from './ZOVIcon';
import { ZOVText, type ZOVTextProps } from './ZOVText';

beforeAll(configureTheme);

/**
 * Finds the element by its visible text, so the props passed in must not change `Oferta` itself.
 */
const look = (props: ZOVTextProps) => {
  render(<ZOVText textKey="Oferta" {...props} />);
  return getComputedStyle(screen.getByText('Oferta'));
};

test.each<[ZOVTextProps, Record<string, string>]>([
  [{ uppercase: true, lowercase: true }, { textTransform: 'lowercase' }],
  [{ center: true, right: true }, { textAlign: 'right' }],
  [{ bold: true, black: true }, { fontWeight: '900' }],
  [{ light: true, medium: true }, { fontWeight: '300' }],
  [
    { italic: true, bold: true },
    { fontWeight: 'bold', fontStyle: 'normal' },
  ],
  [
    { bold: true, underline: true, style: { fontWeight: '400', fontSize: 30, color: 'red' } },
    { fontWeight: '400', fontSize: '30px' },
  ],
])('with the flags %o the text has the style %o', (props, shown) => {
  // Compares only the listed properties. Bold with italic stays upright, because the older theme
  // ignores the italic flag.
  expect(look(props)).toMatchObject(shown);
});

test.each<[ZOVTextProps, string]>([
  [{}, '$primaryFontRegularV2Fonts'],
  [{ italic: true }, '$primaryFontRegularItalicV2Fonts'],
  [{ semiBold: true, italic: true }, '$primaryFontSemiBoldItalicV2Fonts'],
  [{ semiBold: true, bold: true }, '$primaryFontSemiBoldV2Fonts'],
  [{ bold: true, black: true, medium: true }, '$primaryFontBlackV2Fonts'],
])('in the newer look %o has the font of %s', (props, variable) => {
  // `styleText` resolves the variable, so the test holds whatever font the theme assigns to it.
  expect(look({ v4: true, ...props }).fontFamily).toContain(styleText(variable));
});

test('a screen reader hears words instead of markup and marks', () => {
  render(
    <>
      <ZOVText textKey="<b>Nome</b> <i>completo</i>*" />
      <ZOVText textKey="10%" accessibilityLabel="{{value}} por cento" textParams={{ value: 10 }} />
      <ZOVText textKey="Calado*" accessible={false} />
      <ZOVText textKey={42} />
    </>,
  );
  // The markup is shown as it came, but hidden from screen readers because the spoken version
  // differs.
  expect(screen.getByText('<b>Nome</b> <i>completo</i>*').getAttribute('aria-hidden')).toBe('true');
  // The tags are gone and the asterisk has become a word.
  expect(screen.getByText(/^Nome completo asterisco/)).toBeTruthy();
  expect(screen.getByText('10%').getAttribute('aria-hidden')).toBe('true');
  // The label gets the same parameters as the text, so `{{value}}` becomes 10.
  expect(screen.getByText('10 por cento')).toBeTruthy();
  expect(screen.getByText('Calado*').getAttribute('aria-hidden')).toBe('true');
  // A text that isn't accessible is only hidden and gets no spoken version at all.
  expect(screen.getByText('Calado*').getAttribute('aria-label')).toBeNull();
  expect(screen.getByText('42')).toBeTruthy();
});

test('the style of an icon has the last word on its colour and size', () => {
  render(
    <>
      <ZOVIcon
        testID="a"
        name="search"
        size={10}
        color="red"
        style={[{ color: 'green' }, { color: 'blue', fontSize: 20 }]}
      />
      <ZOVIcon testID="b" name="search" width={40} accessibilityLabel="Buscar" />
      <ZOVIcon testID="c" name={'nothing' as 'search'} style={{ width: 30 }} accessibilityLabel="Nada" />
    </>,
  );
  const drawing = (id: string) => screen.getByTestId(id).querySelector('svg');
  // The last style entry beats the earlier one and both props: blue, and 20 enlarged by 10% gives
  // 22.
  expect(drawing('a')?.outerHTML).toMatch(/fill="blue".* width="22" height="22"/);
  // Only the width is given, so the height still comes from the default size: 24 enlarged by 10%.
  expect(drawing('b')?.outerHTML).toMatch(/ width="40" height="26.4"/);
  expect(screen.getByRole('img', { name: 'Buscar' })).toBe(screen.getByTestId('b'));
  // An unknown name draws nothing, yet the box keeps its style.
  expect([drawing('c'), getComputedStyle(screen.getByTestId('c')).width]).toEqual([null, '30px']);
  expect(screen.queryByRole('img', { name: 'Nada' })).toBeNull();
});
