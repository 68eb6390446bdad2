/*
 * Exercises the number formatters, the tag stripper and several interface components through the
 * DOM they render. Each test passes in its own props and reads back text, roles, aria attributes
 * or recorded callback calls, so the wording given to screen readers is checked along with the
 * behaviour. No variables are shared between the tests.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { Accordion } from './Accordion';
import { formatedDecimalValue, formatedValue } from './numbers';
import { OrbyMoneyStatus } from './OrbyMoneyStatus';
import { Slider } from './Slider';
import { StarRating } from './StarRating';
import { Stepper } from './Stepper';
import { replaceHtmlTag } from './StepsText';
import { Text } from './Text';

test('numbers have the Brazilian format', () => {
  // The fraction is cut off, not rounded: 1234567.89 gives 1.234.567 rather than 1.234.568.
  // Because `map` also passes the index and the array, the formatters must ignore extra arguments.
  expect([1234567.89, '2500', 'x'].map(formatedValue)).toEqual(['1.234.567', '2.500', 'NaN']);
  // At most three decimals are kept and no zeros are padded, so 0.12345 ends as 0,123 and 5 has no
  // comma.
  expect([1234.5, 0.12345, 4.5, 5].map(formatedDecimalValue)).toEqual(['1.234,5', '0,123', '4,5', '5']);
});

test('pressing a star reports its number', () => {
  const onPress = vi.fn();
  const { rerender } = render(<StarRating ratingValue={4.5} onPress={onPress} precisionNumber={7} />);
  expect(screen.getByText('4,5')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '2 estrelas' }));
  // A single call, carrying the star's number first and then `precisionNumber` unchanged.
  expect(onPress.mock.calls).toEqual([[2, 7]]);
  rerender(<StarRating ratingValue={0} maxStars={3} disabled onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: '1 estrela' }));
  // Still one call in total, as the click on the disabled stars added none.
  expect(onPress).toHaveBeenCalledOnce();
  expect(screen.queryByText('0')).toBeNull();
});

// Steps before the current one read as done, and the status describes the current one. A step may
// be given as text. Step 9 lies past the end, so all three are done and `warn` has no step to
// mark.
test.each([
  ['2', 'error', ['A, concluído', 'B, com problema', 'C']],
  [0, undefined, ['A', 'B', 'C']],
  [9, 'warn', ['A, concluído', 'B, concluído', 'C, concluído']],
  [3, 'outro', ['A, concluído', 'B, concluído', 'C, concluído']],
])('step %s with the status %s', (currentStep, currentStatus, spoken) => {
  render(
    <Stepper
      array={['A', 'B', 'C'].map((name) => ({ name }))}
      currentStep={currentStep}
      currentStatus={currentStatus}
    />,
  );
  expect(screen.getAllByRole('img').map((step) => step.getAttribute('aria-label'))).toEqual(spoken);
});

test('instructions lose only their paragraph and line break tags', () => {
  // Tags match in either case, self-closing or unpaired, while `<b>` survives.
  expect(replaceHtmlTag('<P>Toque em <b>Trocar</b>.<br /></p><BR>')).toBe('Toque em <b>Trocar</b>.');
});

test('shows the points missing for paying with points and money', () => {
  const { container, rerender } = render(<OrbyMoneyStatus progress={40} remainingOrby={1500} />);
  expect(container.textContent).toBe('Faltam 1.500 orby para você habilitar a opção orby + dinheiro');
  rerender(<OrbyMoneyStatus progress={100} />);
  expect(container.textContent).toMatch(/^Oba! Você já pode/);
});

test('a disabled section stays open', () => {
  const section = (disabled: boolean) => (
    <Accordion title="Como trocar" disabled={disabled}>
      <Text>Toque em Trocar</Text>
    </Accordion>
  );
  const { rerender } = render(section(false));
  const title = () => screen.getByRole('button', { name: 'Como trocar' });
  expect(screen.queryByText('Toque em Trocar')).toBeNull();
  fireEvent.click(title());
  // Disabling must neither close the open section nor let the next click do so.
  rerender(section(true));
  fireEvent.click(title());
  expect(screen.getByText('Toque em Trocar')).toBeTruthy();
  expect(title().getAttribute('aria-expanded')).toBe('true');
});

test('slider thumbs move by keyboard and never pass each other', () => {
  const onValuesChange = vi.fn();
  render(<Slider values={[2, 3]} max={10} onValuesChange={onValuesChange} />);
  const [lower, upper] = screen.getAllByRole('slider');
  // The parent never passes new values back, so each key press starts again from [2, 3]. Thumbs
  // may meet, as in [3, 3] and [2, 2], but not cross.
  fireEvent.keyDown(lower!, { key: 'ArrowRight' });
  fireEvent.keyDown(upper!, { key: 'ArrowRight' });
  fireEvent.keyDown(upper!, { key: 'ArrowLeft' });
  fireEvent.keyDown(lower!, { key: 'ArrowLeft' });
  expect(onValuesChange.mock.calls).toEqual([[[3, 3]], [[2, 4]], [[2, 2]], [[1, 3]]]);
});
