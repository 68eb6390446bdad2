/*
 * Tests the masks as plain functions, then the fields, list and switch built for typing and
 * choosing. Small parent components hold the value, because these controls show what the parent
 * passes back. Mocks record what each control reports, so the tests can tell a change on the
 * screen from a change reported to the parent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Animated } from 'react-native';

import { maskText, rawValue } from './fields/mask';
import { SearchField } from './SearchField';
import { SelectList } from './SelectList';
import { TextField, type TextFieldProps } from './TextField';
import { Toggle } from './Toggle';

/**
 * Whole numbers with a dot between thousands and no currency sign: `1500` becomes `1.500`.
 */
const wholeAmount = { precision: 0, separator: ',', delimiter: '.', unit: '', suffixUnit: '' };

// A leading +55 is dropped as the country code, but (55) is kept as an area code and the surplus
// last digit is cut. An amount fills from the right: `5` with two decimals is padded to `005` and
// shown as `R$0,05`.
test.each([
  ['cpf', '52998224725', {}, '529.982.247-25'],
  ['cel-phone', '11987654321', {}, '(11) 98765-4321'],
  ['cel-phone', '+55 11 98765-4321', {}, '(11) 98765-4321'],
  ['cel-phone', '(55) 98765-43210', {}, '(55) 98765-4321'],
  ['zip-code', '01310100', {}, '01310-100'],
  ['datetime', '05031990', {}, '05/03/1990'],
  ['datetime', '0328', { format: 'MM/YY' }, '03/28'],
  ['credit-card', '4111111111111111', { obfuscated: false }, '4111 1111 1111 1111'],
  ['money', '001500', wholeAmount, '1.500'],
  ['money', '', wholeAmount, ''],
  ['money', '5', {}, 'R$0,05'],
  ['custom', '12345', { mask: '9999' }, '1234'],
] as const)('%s: %s typed with %o is %s', (type, typed, options, shown) => {
  expect(maskText(type, typed, options)).toBe(shown);
  // The formatted text is the input for the next keystroke.
  expect(maskText(type, shown, options)).toBe(shown);
});

test('an amount has a numeric raw value', () => {
  // With precision 0 the digits 1500 are divided by 1. An empty amount gives NaN, not 0, so it can
  // be told from a typed zero. Other types return their digits as a string.
  expect([
    rawValue('money', '1.500', wholeAmount),
    rawValue('money', '', wholeAmount),
    rawValue('cpf', '529.9'),
  ]).toEqual([1500, Number.NaN, '5299']);
});

test('a field formats the typed text and shows its error', () => {
  const seen: unknown[] = [];
  // Plays the parent: it records each report and passes the formatted text back as the value.
  const Field = (props: TextFieldProps) => {
    const [value, setValue] = useState('');
    const change = (text: string, raw?: unknown) => {
      seen.push([text, raw]);
      setValue(text);
    };
    return <TextField label="Pontos" value={value} onChangeText={change} {...props} />;
  };
  const money = { type: 'money', options: wholeAmount, includeRawValueInChangeText: true } as const;
  const { rerender } = render(<Field {...money} />);
  // The label is followed by a comma even without a message; an error message is added after it.
  const input = screen.getByRole('textbox', { name: 'Pontos,' });
  fireEvent.change(input, { target: { value: '1500' } });
  // One keystroke gives one report, with the formatted text first and the number second.
  expect([seen, input]).toEqual([[['1.500', 1500]], expect.objectContaining({ value: '1.500' })]);

  rerender(<Field {...money} status="error" message="Saldo insuficiente" />);
  expect(screen.getByRole('alert').textContent).toBe('Saldo insuficiente');
  expect(screen.getByRole('textbox', { name: 'Pontos, Saldo insuficiente' }).getAttribute('aria-invalid')).toBe('true');
  // With `noField`, the success message isn't shown.
  rerender(<Field {...money} noField status="success" message="Tudo certo" />);
  expect(screen.queryByText('Tudo certo')).toBeNull();
});

describe('a search field with a delay', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());
  // Moves the clock inside `act`, so that state set by a timer is rendered before the next check.
  const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

  test('reports once after typing, and discards the pending text when cleared', () => {
    const report = vi.fn();
    const Search = () => {
      const [value, setValue] = useState('');
      const change = (text: string) => {
        report(text);
        setValue(text);
      };
      return (
        <SearchField value={value} onChangeText={change} changeDebounce={500} iconRightPress={() => setValue('')} />
      );
    };
    render(<Search />);
    const input = screen.getByRole<HTMLInputElement>('textbox', { name: 'pesquisa' });
    const type = (value: string) => fireEvent.change(input, { target: { value } });
    for (const text of ['c', 'ca', 'caf']) type(text);
    // One millisecond before the delay ends the input already shows the text, but the parent has
    // heard nothing.
    pass(499);
    expect([report.mock.calls, input.value]).toEqual([[], 'caf']);
    pass(1);
    expect(report.mock.calls).toEqual([['caf']]);

    type('cafe');
    pass(100);
    expect(input.value).toBe('cafe');
    // Clears 100 ms into the delay. The pending `cafe` must never be reported, so the count stays
    // at 1 however long the clock runs on.
    fireEvent.click(screen.getByRole('button', { name: /limpar/ }));
    pass(1000);
    expect([report.mock.calls.length, input.value]).toEqual([1, '']);
  });
});

test.each([
  [true, ['A', 'B'], ['A']],
  [false, ['B'], []],
])('a list with multiSelect=%s', (multiSelect, afterBoth, afterAgain) => {
  const onChangeText = vi.fn();
  // Builds a new `items` array on each render, so a list that compared arrays by identity would
  // lose its selection.
  const List = () => (
    <SelectList
      id="id"
      name="label"
      multiSelect={multiSelect}
      onChangeText={onChangeText}
      items={[
        { id: 1, label: 'A' },
        { id: 2, label: 'B' },
      ]}
    />
  );
  const { rerender } = render(<List />);
  const role = multiSelect ? 'checkbox' : 'radio';
  // The entry for all partners is a checkbox too, so it is filtered out of the chosen items.
  const chosen = () =>
    screen
      .queryAllByRole(role, { checked: true })
      .map(({ textContent }) => textContent)
      .filter((text) => !text?.startsWith('Todos'));
  const all = () => screen.getByRole('checkbox', { name: 'Filtrar por todos os parceiros' });
  const press = (name: string) => fireEvent.click(screen.getByRole(role, { name }));

  expect(all().textContent).toBe('Todos (2)');
  press('A');
  press('B');
  // Rendering again with equal items keeps the selection.
  rerender(<List />);
  expect([chosen(), all().getAttribute('aria-checked')]).toEqual([afterBoth, 'false']);
  // Pressing a chosen item again removes it, with radio buttons as well: the single list ends up
  // empty.
  press('B');
  expect(chosen()).toEqual(afterAgain);
  // `selected` is the state before the press: B is reported as false when it gets chosen and as
  // true when it is removed.
  expect(onChangeText.mock.calls.map(([{ label, selected }]) => [label, !!selected])).toEqual([
    ['A', false],
    ['B', false],
    ['B', true],
  ]);
  fireEvent.click(all());
  // Choosing all clears the single choices without a report, so the count stays at 3.
  expect([chosen(), onChangeText.mock.calls.length]).toEqual([[], 3]);
});

test('a switch animates when its value changes, not on every render', () => {
  const slide = vi.spyOn(Animated, 'timing');
  // Restores the real function even if the test fails, so later tests aren't affected.
  onTestFinished(() => slide.mockRestore());
  const onClick = vi.fn();
  const toggle = (check: boolean) => <Toggle check={check} onClick={onClick} accessibilityLabel="Novidades" />;
  const { rerender } = render(toggle(true));
  // Forgets the slide that runs on mount; only later ones count.
  slide.mockClear();
  rerender(toggle(true));
  expect(slide).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('switch', { name: 'Novidades', checked: true }));
  expect(onClick).toHaveBeenCalledOnce();
  // The press alone moved nothing. The slide starts when the parent passes the new value.
  rerender(toggle(false));
  expect(slide).toHaveBeenCalledOnce();
});

test('the search field shows a value set by the parent, even the one that was just cleared', () => {
  function Field() {
    const [value, setValue] = useState('');
    return (
      <>
        <SearchField value={value} onChangeText={setValue} iconRightPress={() => setValue('')} />
        <button onClick={() => setValue('fone')}>Buscar de novo</button>
      </>
    );
  }
  render(<Field />);
  const input = screen.getByRole<HTMLInputElement>('textbox', { name: 'pesquisa' });
  fireEvent.change(input, { target: { value: 'fone' } });
  fireEvent.click(screen.getByRole('button', { name: /limpar/ }));
  expect(input.value).toBe('');
  // The parent sets the same text that was typed before clearing. A field that skipped values
  // equal to the last typed one would stay empty here.
  fireEvent.click(screen.getByText('Buscar de novo'));
  expect(input.value).toBe('fone');
});
