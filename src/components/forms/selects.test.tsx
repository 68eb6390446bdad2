/*
 * Checks the controls that offer a choice: a list in place, an action sheet, a wheel, a dropdown
 * and suggestions below a text box. The shared concern is when a choice is reported: once, as the
 * whole item, and not when the customer leaves without choosing. The sheet is replaced by a mock
 * whose arguments the test uses to play the customer, while the others are operated through the
 * page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { SelectItemModel } from '@/core/models/SelectItemModel';
import { actionSheet } from '@/platform/picker/actionSheet';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { useAutocomplete } from './useAutocomplete';
import { ZOVAndroidSelect } from './ZOVAndroidSelect';
import { ZOVAutocomplete } from './ZOVAutocomplete';
import { ZOVContainedInput } from './ZOVContainedInput';
import { ZOVDropdown } from './ZOVDropdown';
import { ZOVIosActionSheetSelect } from './ZOVIosActionSheetSelect';
import { ZOVIosPicker } from './ZOVIosPicker';

configureTheme();

/**
 * The keys "k0" to "k2" differ from the positions, so a control that confused the two would be
 * noticed.
 */
const items = ['Crédito', 'Débito', 'Pix'].map((value, index) => new SelectItemModel({ key: `k${index}`, value }));
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

test("a list in place reports the whole item, and shows none before the customer's choice", () => {
  const onValueChange = vi.fn();
  render(<ZOVAndroidSelect items={items} onValueChange={onValueChange} accessibilityLabel="Pagamento" />);
  const list = screen.getByLabelText<HTMLSelectElement>('Pagamento');
  // With nothing selected, an empty entry stands first, so the browser doesn't present "Crédito"
  // as if it had been chosen.
  expect(list.selectedOptions[0]?.textContent).toBe('');
  // The list's values are positions: "1" stands for the second item, whose key is "k1".
  fireEvent.change(list, { target: { value: '1' } });
  expect(onValueChange).toHaveBeenCalledWith(items[1]);
});

test("the iPhone's sheet ends with a way out that reports nothing", async () => {
  const show = vi.fn<NonNullable<typeof actionSheet.show>>();
  // The mock is removed afterwards, or the following tests would find a sheet too.
  actionSheet.show = show;
  onTestFinished(() => {
    delete actionSheet.show;
  });
  const onValueChange = vi.fn();
  render(<ZOVIosActionSheetSelect items={items} selectedValue={items[2]} onValueChange={onValueChange} />);
  await press('Pix');
  // Takes apart what the sheet was given. The way out follows the three items, so its index, 3,
  // equals their number.
  const [options, cancelIndex, onChoose] = show.mock.lastCall!;
  expect([options, cancelIndex]).toEqual([['Crédito', 'Débito', 'Pix', 'Cancelar'], 3]);
  // The index of the way out belongs to no item and must be ignored. The same callback then has to
  // work for a real choice.
  onChoose(3);
  expect(onValueChange).not.toHaveBeenCalled();
  onChoose(1);
  expect(onValueChange).toHaveBeenCalledExactlyOnceWith(items[1]);
});

// Turning the wheel only moves a draft position, which is reported by "Done".
test('the selection of a wheel applies on confirmation, and its position is kept', async () => {
  const onValueChange = vi.fn();
  render(<ZOVIosPicker items={items} onValueChange={onValueChange} accessibilityLabel="Pagamento" />);
  const wheel = () => screen.getByRole<HTMLSelectElement>('listbox');
  await press('Pagamento');
  expect(wheel().value).toBe('0');
  fireEvent.change(wheel(), { target: { value: '2' } });
  // Escape closes the wheel without reporting, yet the draft stays at position 2.
  await act(async () => void fireEvent.keyUp(document, { key: 'Escape' }));
  expect(screen.queryByRole('listbox')).toBeNull();
  expect(onValueChange).not.toHaveBeenCalled();

  await press('Pagamento');
  expect(wheel().value).toBe('2');
  // Confirms without turning again, so the reported item can only come from the kept position.
  await press('Done');
  expect(onValueChange).toHaveBeenCalledExactlyOnceWith(items[2]);
  expect(screen.queryByRole('listbox')).toBeNull();
});

describe('a dropdown', () => {
  const options = [
    { label: '1x de R$ 90,00', value: 1 },
    { label: '2x de R$ 45,00', value: 2 },
  ];
  type Props = Partial<ComponentProps<typeof ZOVDropdown>>;
  // The given props come last and override the defaults, so each test states only what matters to
  // it.
  const dropdown = (props: Props) => (
    <ZOVDropdown options={options} placeholder="Parcelas" storeColor="$primaryColor" onChange={() => {}} {...props} />
  );

  test('reports a selection once and collapses', async () => {
    const onChange = vi.fn();
    render(dropdown({ selectedValue: 1, onChange }));
    await press('1x de R$ 90,00');
    await press('2x de R$ 45,00');
    expect(onChange).toHaveBeenCalledExactlyOnceWith(options[1]);
    // The selected value is still 1, so the second label could be on the page only if the list
    // were open.
    expect(screen.queryByText('2x de R$ 45,00')).toBeNull();
  });

  test('collapses when its selection is cleared', async () => {
    const { rerender } = render(dropdown({ selectedValue: 1 }));
    await press('1x de R$ 90,00');
    // The selection is withdrawn while the list is open. `getByRole` fails on several matches, so
    // it also proves that no option is left.
    rerender(dropdown({}));
    expect(screen.getByRole('button').textContent).toBe('Parcelas');
  });

  // In the last case the text "1" doesn't equal the number 1, so no option counts as selected and
  // the placeholder is shown.
  test.each<[string, Props, shown: string, canOpen: boolean]>([
    ['its only option is chosen', { options: options.slice(0, 1), selectedValue: 1 }, '1x de R$ 90,00', false],
    [
      'it may open all the same',
      { options: options.slice(0, 1), selectedValue: 1, shouldOpenIfOnlyItemIsSelected: true },
      '1x de R$ 90,00',
      true,
    ],
    ['a text is no number', { selectedValue: '1' }, 'Parcelas', false],
  ])('opens only when there is something to choose: %s', (_, props, shown, canOpen) => {
    render(dropdown(props));
    // A missing `aria-disabled` counts as able to open, just like "false".
    expect(screen.getByRole('button', { name: shown }).getAttribute('aria-disabled') !== 'true').toBe(canOpen);
  });
});

// Follows the focus through the box, the suggestions and an unrelated button, since it decides
// whether the list is visible.
test('suggestions stand under their text box while it has the focus, and the keyboard reaches them', async () => {
  function Search() {
    const input = useRef<TextInputInstance>(null);
    const { setAutocompleteLayout, showAutocomplete, closeAutocomplete, onSelectOption, autocompleteLayout } =
      useAutocomplete(input);
    const [chosen, setChosen] = useState('');
    // The first button stands in for the layout event and also serves as a place outside the
    // search to move the focus to.
    return (
      <>
        <button onClick={() => setAutocompleteLayout({ nativeEvent: { layout: frame } } as never)}>measure</button>
        <ZOVContainedInput placeholder="Loja" inputRef={input} onFocus={showAutocomplete} onBlur={closeAutocomplete} />
        <ZOVAutocomplete
          options={['Centro', 'Jardins']}
          getOptionKey={(option) => option}
          autocompleteLayout={autocompleteLayout}
          renderOption={(option) => (
            <ZOVTouchable
              accessibilityLabel={option}
              onPress={() => {
                setChosen(option);
                onSelectOption();
              }}
            />
          )}
        />
        <p>{chosen}</p>
      </>
    );
  }
  // Declared after the component but read only when the button is pressed, by which time it has
  // its value.
  const frame = { x: 16, y: 20, width: 300, height: 44 };
  render(<Search />);
  const box = () => screen.getByRole('textbox', { name: 'Loja' });
  const focus = (element: HTMLElement) => act(async () => element.focus());
  const first = () => screen.queryByRole('button', { name: 'Centro' });

  // Focus alone isn't enough: until the box has been measured, there is no position for the list.
  await focus(box());
  expect(first()).toBeNull();
  await focus(screen.getByText('measure'));
  await press('measure');
  await focus(box());
  // The list begins where the box ends, at 20 + 44 = 64, and takes over its width of 300.
  expect(getComputedStyle(document.getElementById('suggestions')!)).toMatchObject({ top: '64px', width: '300px' });

  // The box loses the focus here, but the list stays open while the focus moves within it. It
  // closes when the focus goes to the button outside.
  await focus(first()!);
  await focus(screen.getByRole('button', { name: 'Jardins' }));
  await focus(screen.getByText('measure'));
  expect(first()).toBeNull();

  await focus(box());
  await press('Centro');
  // After the choice the name remains only in the paragraph, so the suggestion itself is gone.
  expect([first(), screen.queryByText('Centro')?.tagName]).toEqual([null, 'P']);
});
