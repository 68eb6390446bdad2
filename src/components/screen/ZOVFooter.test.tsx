/*
 * Renders both footer components into a DOM and looks them up by role and name, as a screen reader
 * would. The cases cover when a press reaches the handler and which name the button then has.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVFooter } from './ZOVFooter';
import { ZOVFooterButtonWithIcon } from './ZOVFooterButtonWithIcon';

beforeAll(configureTheme);

test('a footer can be pressed only in its link form', () => {
  const action = vi.fn();
  const props = { title: 'Retire na loja', text: 'Em duas horas', icon: 'chevron-right', action } as const;
  const { rerender } = render(<ZOVFooter {...props} />);
  expect([screen.queryByRole('button'), screen.queryByText('Em duas horas')]).toEqual([null, null]);
  // Only `type` is new here, so the button, its texts and its press all come from the link form.
  rerender(<ZOVFooter {...props} type="Link" />);
  fireEvent.click(screen.getByRole('button', { name: 'Retire na loja. Em duas horas' }));
  expect(action).toHaveBeenCalledTimes(1);
});

test.each([
  ['at work', { isLoading: true, disabled: false }, ''],
  ['disabled', { isLoading: false, disabled: true }, 'Continuar'],
])('a footer button that is %s takes no press and keeps its name', (_, props, shown) => {
  const onPress = vi.fn();
  render(<ZOVFooterButtonWithIcon text="Continuar" onPress={onPress} {...props} />);
  const button = screen.getByRole('button', { name: 'Continuar' });
  fireEvent.click(button);
  // With the loader shown the button has no text content, so its name can come only from the
  // accessibility label.
  expect([onPress.mock.calls.length, button.textContent]).toEqual([0, shown]);
  expect(button.getAttribute('aria-busy')).toBe(String(props.isLoading));
});
