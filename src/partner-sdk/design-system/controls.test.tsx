/*
 * Renders the basic controls and checks them as a user meets them: by role, accessible name,
 * computed colour and press. Expected colours are literal values rather than theme lookups, so a
 * change in the theme shows up here. The last test follows one picture through several renders,
 * where each step depends on the state left by the one before.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ParamsProvider } from '../providers/ParamsProvider';
import { Button, type ButtonProps } from './Button';
import { Checkbox } from './Checkbox';
import { Header } from './Header';
import { ImageCustom } from './ImageCustom';
import { Link } from './Link';
import { ListWithIcon } from './ListWithIcon';
import { Text } from './Text';

/**
 * Returns the fill of the button and the colour of its text. The text is looked up by the same
 * name, so the name must occur once on the screen.
 */
const colorsOf = (name: string) => {
  const button = screen.getByRole('button', { name });
  return [getComputedStyle(button).backgroundColor, getComputedStyle(screen.getByText(name)).color];
};

test('text types and colours are selected by name', () => {
  render(
    <>
      <Text>Saldo</Text>
      <Text bold type="h1" colorName="primary" style={{ textAlign: 'right' }}>
        Pontos
      </Text>
    </>,
  );
  // Keeps only the first font of the family list, so the fallback fonts can change without
  // breaking the test.
  const look = (text: string) => {
    const { fontFamily, fontSize, lineHeight, color } = getComputedStyle(screen.getByText(text));
    return [fontFamily.split(',')[0], fontSize, lineHeight, color];
  };
  expect(look('Saldo')).toEqual(['NunitoSans-Regular', '16px', '24px', 'rgba(27, 27, 28, 1.00)']);
  expect(look('Pontos')).toEqual(['NunitoSans-Bold', '28px', '32px', 'rgba(32, 180, 254, 1.00)']);
});

// Each row gives the props, then the expected fill and text colour. A disabled button ignores both
// its own fill and the cancel colours, while a loading one keeps its colours.
test.each<[string, ButtonProps, string, string]>([
  ['plain', {}, '#20B4FE', '#16074A'],
  ['in another colour', { buttonBackgroundColor: 'green' }, '#1BC035', '#16074A'],
  ['with a fill of its own', { style: { backgroundColor: '#B00020' } }, '#B00020', '#16074A'],
  ['disabled whatever its fill', { disabled: true, style: { backgroundColor: '#B00020' } }, '#E5E5EA', '#636367'],
  ['to cancel', { cancelButton: true }, '#FFFFFF', '#B00020'],
  ['to cancel, disabled', { cancelButton: true, disabled: true }, '#E5E5EA', '#636367'],
  ['to cancel, loading', { cancelButton: true, loading: true }, '#FFFFFF', '#B00020'],
])('a button %s has the right colours', (_, props, fill, ink) => {
  // The row's props come last, so they can override the defaults.
  render(<Button text="Trocar" onPress={() => {}} {...props} />);
  // Converts a hex colour to the form that computed styles return: `#20B4FE` is cut at 1, 3 and 5
  // into 20, B4 and FE, which gives `rgba(32, 180, 254, 1.00)`.
  const rgba = (hex: string) =>
    `rgba(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')}, 1.00)`;
  expect(colorsOf('Trocar')).toEqual([rgba(fill), rgba(ink)]);
});

// All five controls share one mock, so a single call from any of them fails the test.
test('busy and disabled controls ignore presses', () => {
  const onPress = vi.fn();
  render(
    <>
      <Button text="Pagar" loading onPress={onPress} />
      <Button text="Trocar" disabled onPress={onPress} />
      <Link text="Reenviar" loading onPress={onPress} />
      <Checkbox accessibilityLabel="Aceito" disabled onPress={onPress} />
      <ListWithIcon title="Sobre" disableTouch onPress={onPress} />
    </>,
  );
  for (const name of ['Pagar', 'Trocar', 'Reenviar']) fireEvent.click(screen.getByRole('button', { name }));
  fireEvent.click(screen.getByRole('checkbox', { name: 'Aceito' }));
  // The row is found by its title, so the test doesn't rely on it having a button role.
  fireEvent.click(screen.getByText('Sobre'));
  expect(onPress).not.toHaveBeenCalled();
});

test('a dimmed menu row accepts presses, and a checkbox is controlled by its parent', () => {
  const onPress = vi.fn();
  render(
    <>
      <ListWithIcon title="Ajuda" disabled onPress={onPress} />
      <Checkbox accessibilityLabel="Aceito" onPress={onPress} />
    </>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Ajuda' }));
  fireEvent.click(screen.getByRole('checkbox', { name: 'Aceito', checked: false }));
  expect(onPress).toHaveBeenCalledTimes(2);
  // The press was reported, but the parent passed no new value, so the box stays unchecked.
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('false');
});

test('header icons have accessibility labels', () => {
  const [back, search, close] = [vi.fn(), vi.fn(), vi.fn()];
  // The headers are rendered inside `ParamsProvider`, unlike the other controls tested here.
  const inProgramme = (children: ReactNode) => render(<ParamsProvider>{children}</ParamsProvider>);
  inProgramme(
    <>
      <Header titleCenter="Prêmios" iconLeft={{ iconSource: { iconName: 'chevron-left' }, onPress: back }} />
      <Header iconRight={{ iconSource: 'search', onPress: search }} />
      <Header iconRight={{ iconSource: 'times', onPress: close }} secondComponentLeft={() => <Text>Logo</Text>} />
    </>,
  );
  expect(screen.getByRole('heading').textContent).toBe('Prêmios');
  for (const [name, testID] of [
    ['Voltar', 'btn Voltar'],
    ['Pesquisar', 'btn PesquisaLupa'],
    ['Fechar', 'btn Fechar'],
  ] as const) {
    const button = screen.getByRole('button', { name });
    // The spoken name and the test ID must lead to the same element, even where they differ, as
    // for the search icon.
    expect(button).toBe(screen.getByTestId(testID));
    fireEvent.click(button);
  }
  for (const press of [back, search, close]) expect(press).toHaveBeenCalledOnce();
  // The third header has a second left component but no left icon, and the component is expected
  // to be left out.
  expect(screen.queryByText('Logo')).toBeNull();
});

test('a picture that fails to load shows the fallback until its address changes', () => {
  const onError = vi.fn();
  const picture = (uri: string) => <ImageCustom testID="picture" source={{ uri }} onError={onError} />;
  const { rerender } = render(picture('/gone.png'));
  // Gives undefined when there is no `img` at all; an `img` without an address would give null.
  const shown = () => screen.getByTestId('picture').querySelector('img')?.getAttribute('src');
  fireEvent.error(screen.getByTestId('picture').querySelector('img')!);
  expect(onError).toHaveBeenCalledOnce();
  expect(shown()).toBeUndefined();
  // A new address must clear the remembered failure, or the fallback would stay.
  rerender(picture('/there.png'));
  expect(shown()).toBe('/there.png');
  // An empty address shows the drawn fallback without any error event. With `sourceError`, that
  // picture takes its place.
  rerender(picture(''));
  expect(screen.getByTestId('picture').querySelector('svg')).toBeTruthy();
  rerender(<ImageCustom testID="picture" source={{ uri: '' }} sourceError={{ uri: '/none.png' }} />);
  expect(shown()).toBe('/none.png');
});
