/*
 * Checks in a rendered DOM what presses, keys and states do to the button components. The tests
 * share two mocks, one for the press handler and one spying on the crash reporter's breadcrumbs.
 * Both are cleared before each test, so call counts start at zero, but within a test they add up
 * over several presses.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';

import { SentryService } from '@/core/reporting/SentryService';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVButton } from './ZOVButton';
import { ZOVLink } from './ZOVLink';
import { ZOVOldButton } from './ZOVOldButton';
import { ZOVTouchable } from './ZOVTouchable';

// Colours such as '$primaryColor' come from the theme, so it is set up before anything renders.
beforeAll(configureTheme);

/**
 * The spy still calls the real method.
 */
const breadcrumb = vi.spyOn(SentryService, 'setUserTouch');
const onPress = vi.fn();
beforeEach(() => {
  breadcrumb.mockClear();
  onPress.mockClear();
});

/**
 * Renders the element, clicks the one element with the given role and returns it for further
 * checks. `getByRole` throws if none or several match.
 */
const pressOn = (element: ReactElement, role = 'button') => {
  render(element);
  const pressed = screen.getByRole(role);
  fireEvent.click(pressed);
  return pressed;
};

test('a press on a button is done, then noted for crash reports', () => {
  pressOn(<ZOVButton text="Comprar" onPress={onPress} />);
  expect(onPress).toHaveBeenCalledTimes(1);
  // The first argument is the text as passed in, the second the details for the report with the
  // resolved label.
  expect(breadcrumb).toHaveBeenCalledWith('Comprar', expect.objectContaining({ accessibilityLabel: 'Comprar' }));
});

test('a loading button only calls its loading handler', () => {
  const onLoadingPress = vi.fn();
  const button = pressOn(<ZOVButton text="Comprar" loading onPress={onPress} onLoadingPress={onLoadingPress} />);
  // The spinner is what has this role.
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(button.getAttribute('aria-busy')).toBe('true');
  expect(onLoadingPress).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
  expect(breadcrumb).not.toHaveBeenCalled();
});

test.each([
  ['ZOVButton', <ZOVButton key="" text="Comprar" disabled onPress={onPress} />],
  ['ZOVOldButton', <ZOVOldButton key="" accessibilityLabel="Comprar" disabled onPress={onPress} />],
  ['ZOVTouchable', <ZOVTouchable key="" accessibilityLabel="Comprar" disabled onPress={onPress} />],
])('a disabled %s neither reacts nor flashes', (_, element) => {
  const button = pressOn(element);
  // The click is over by now, so a mouse button is held down to bring out the pressed look.
  fireEvent.mouseDown(button, { button: 0, buttons: 1 });
  // No inline opacity, or 1, means no flash; an enabled button would go down to 0.2, the context's
  // default.
  expect(['', '1']).toContain(getComputedStyle(button).opacity);
  expect(button.getAttribute('aria-disabled')).toBe('true');
  expect(onPress).not.toHaveBeenCalled();
  expect(breadcrumb).not.toHaveBeenCalled();
});

test('an older button leaves a breadcrumb only if it has a label', () => {
  render(
    <ZOVOldButton testID="silent" onPress={onPress}>
      <ZOVText textKey="Entrar" />
    </ZOVOldButton>,
  );
  // Found by its test ID, since a touchable without a label has no role.
  fireEvent.click(screen.getByTestId('silent'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(breadcrumb).not.toHaveBeenCalled();
  // The first button is still mounted, but having no role it doesn't disturb the search by role.
  pressOn(
    <ZOVOldButton accessibilityLabel="Olá {{name}}" accessibilityLabelParams={{ name: 'Ana' }} onPress={onPress} />,
  );
  expect(breadcrumb).toHaveBeenCalledWith('Olá Ana');
});

test('a link shows its text with params, and can be pressed while greyed', () => {
  const link = pressOn(
    <ZOVLink disabled text="Ver {{count}} lojas" textParams={{ count: 3 }} onPress={onPress} />,
    'link',
  );
  // The label has its placeholder filled in, like the visible text.
  expect(link.getAttribute('aria-label')).toBe('Ver 3 lojas');
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The last column is the expected number of presses. As in browsers, Enter follows a link and the
// space key doesn't, while space toggles a checkbox. Tab only moves the focus.
test.each([
  ['link', 'Enter', 1],
  ['link', ' ', 0],
  ['checkbox', ' ', 1],
  ['button', 'Tab', 0],
] as const)('on a %s the key "%s" presses %i times', (accessibilityRole, key, times) => {
  render(<ZOVTouchable accessibilityLabel="Ir" accessibilityRole={accessibilityRole} onPress={onPress} />);
  const target = screen.getByRole(accessibilityRole);
  // Both halves of the keystroke are sent, so the count also shows that one keystroke doesn't
  // press twice.
  fireEvent.keyDown(target, { key });
  fireEvent.keyUp(target, { key });
  expect(onPress).toHaveBeenCalledTimes(times);
});

test('a touchable announces its state, and has no label of its own by default', () => {
  render(
    <>
      <ZOVTouchable
        accessibilityLabel="<b>Filtro</b> {{name}}"
        accessibilityLabelParams={{ name: 'A' }}
        accessibilityState={{ selected: true }}
        onPress={onPress}
      />
      <ZOVTouchable testID="silent" onPress={onPress} />
    </>,
  );
  // The tags are gone from the name, and `selected` on a button shows up as pressed.
  expect(screen.getByRole('button', { name: 'Filtro A', pressed: true })).toBeTruthy();
  expect(screen.getByTestId('silent').getAttribute('role')).toBeNull();
});

test('a card may hold a button, and a press on that is not one on the card', () => {
  const onAdd = vi.fn();
  render(
    <ZOVTouchable accessibilityLabel="Leite" onPress={onPress}>
      <ZOVButton text="Adicionar" onPress={onAdd} />
    </ZOVTouchable>,
  );
  // The click bubbles up through the card in the DOM, so the inner button has to keep it from
  // counting there.
  fireEvent.click(screen.getByRole('button', { name: 'Adicionar' }));
  expect(onAdd).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});
