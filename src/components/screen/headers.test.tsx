/*
 * Checks the back button and the side zones of the header through what a customer notices: whether
 * a press does something, whether the icon is still visible and which colour it has. The back
 * button cases go through one helper that renders, presses once and returns the icon's look.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { configureTheme } from '@/theme/configureTheme';
import { styleText } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { ZOVHeader } from './ZOVHeader';
import { ZOVHeaderBackButton, type ZOVHeaderBackButtonProps } from './ZOVHeaderBackButton';

beforeAll(configureTheme);

const goBack = vi.fn();
// The mock is shared by the whole file, so calls from one test would otherwise count in the next.
beforeEach(() => goBack.mockClear());

/**
 * The default label is a text key, so finding the button as 'Voltar' also shows that the key is
 * translated.
 */
function pressBack(props: Partial<ZOVHeaderBackButtonProps>, canGoBack = true) {
  render(<ZOVHeaderBackButton navigation={{ canGoBack: () => canGoBack, goBack }} type={undefined} {...props} />);
  const button = screen.getByRole('button', { name: 'Voltar' });
  const icon = button.querySelector('svg');
  fireEvent.click(button);
  // Read after the press, so the opacity is that of the pressed button. It is set on the icon's
  // parent, not on the svg.
  return {
    fill: icon?.getAttribute('fill'),
    opacity: icon?.parentElement && getComputedStyle(icon.parentElement).opacity,
  };
}

test('the back button vanishes at once and goes back where it can', () => {
  expect(pressBack({}).opacity).toBe('0');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('without a previous screen the back button does nothing', () => {
  pressBack({}, false);
  expect(goBack).not.toHaveBeenCalled();
});

test('a back button with its own handler stays visible', () => {
  const onBackButtonPress = vi.fn();
  expect(pressBack({ onBackButtonPress }).opacity).not.toBe('0');
  expect(onBackButtonPress).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
});

// The rows cover a shop with its own colour, a given colour that beats the shop's, and a shop
// without an entry, which gets the brand's colour.
test.each<[Partial<ZOVHeaderBackButtonProps>, string]>([
  [{ type: ZOVEcomTypeEnum.ADEGA }, '$topBarAdega.textColor'],
  [{ type: ZOVEcomTypeEnum.ADEGA, backButtonIconColor: { color: 'red' } }, 'red'],
  [{ type: ZOVEcomTypeEnum.SCANGO }, '$primaryColor'],
])('with %o the back button is %s', (props, color) => {
  // A literal such as 'red' is compared as it stands if `styleText` finds no value for it.
  expect(pressBack(props).fill).toBe(styleText(color) || color);
});

// The left zone has a handler but no content, so the only button is the right one.
test('an empty zone of a header keeps its place and takes no press', () => {
  render(
    <ZOVHeader right={<ZOVText textKey="Ajuda" />} rightLabel="Ajuda" onLeftPress={goBack} onRightPress={goBack}>
      <ZOVText textKey="Ofertas" />
    </ZOVHeader>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Ajuda' }));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
