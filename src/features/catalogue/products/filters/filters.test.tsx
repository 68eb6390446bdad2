/*
 * Tests the filter modal, the subcategory tags and the quick choice of quantities by pressing what
 * they render and comparing the recorded callbacks. The modal tests go through `open`, which
 * renders with default props, logs each callback with its arguments in one list and returns a way
 * to change the props. One shared list makes the order between different callbacks part of what is
 * checked.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVFastSelection } from '../card/ZOVFastSelection';
import { ZOVFilterModal } from './ZOVFilterModal';
import { ZOVFilterTag } from './ZOVFilterTag';

beforeAll(configureTheme);

/**
 * Given to the provider as its initial metrics, so that it renders its children at once without
 * waiting for a measurement.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const option = { id: 7, title: 'r$0 - r$10', number: 87, enable: true, isSelected: false };
/**
 * The first group has a disabled option, which must not appear, and the second has an option that
 * is already selected.
 */
const filters = [
  { title: 'Preço', navItemList: [option, { ...option, title: 'Nada', enable: false }] },
  { title: 'Marca', navItemList: [{ ...option, title: 'Campo Belo', isSelected: true }] },
];
const filterTypes = ['Maior Preço', 'Menor Preço'].map((title) => ({ title }));

/**
 * Later props win: the defaults, then `props`, then `more`. `change` renders the same tree again,
 * so the modal keeps its state. Each change starts from the defaults and `props` and not from the
 * previous change, so a prop given to one `change` is gone in the next.
 */
function open(props: Partial<ComponentProps<typeof ZOVFilterModal>> = {}) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  const modal = (more: object = {}) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ZOVFilterModal
        visible
        filters={filters}
        filterTypes={filterTypes}
        onApplyPress={note('apply')}
        onItemPress={note('item')}
        onFilterTypePress={note('type')}
        {...props}
        {...more}
      />
    </SafeAreaProvider>
  );
  const { rerender } = render(modal());
  return { calls, change: (more: object) => rerender(modal(more)) };
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * One boolean for each sort card, in the order of `filterTypes`.
 */
const chosen = () =>
  filterTypes.map(({ title }) => screen.getByRole('button', { name: title }).getAttribute('aria-pressed') === 'true');

// The second press on the same card deselects it, hence 1 and then -1. Clearing sends the default
// index 0 before `apply`. The presses on the cards themselves record no `apply`.
test('at most one sort order is selected, and clearing returns to the first', () => {
  const { calls } = open();
  expect(chosen()).toEqual([true, false]);
  press('Menor Preço');
  press('Menor Preço');
  expect(chosen()).toEqual([false, false]);
  press('LIMPAR FILTROS');
  expect(chosen()).toEqual([true, false]);
  expect(calls).toEqual([['type', 1], ['type', -1], ['type', 0], ['apply']]);
});

test('a pressed option is passed on with its new state, which the caller applies', () => {
  const { calls, change } = open({ defaultCheckedFilterIndex: -1 });
  expect(chosen()).toEqual([false, false]);
  expect(screen.queryByRole('checkbox')).toBeNull();
  press('Preço');
  const box = screen.getByRole('checkbox', { name: 'R$0 - R$10 (87)' });
  fireEvent.click(box);
  fireEvent.click(screen.getByText('R$0 - R$10 (87)'));
  // Both clicks report `isSelected: true`, because the props did not change in between: the
  // component flips what it was given and does not remember the first click. For the same reason
  // the box is still unticked below.
  const toggled = ['item', { ...option, isSelected: true }];
  expect(calls).toEqual([toggled, ['apply'], toggled, ['apply']]);
  expect(box.getAttribute('aria-checked')).toBe('false');
  expect(screen.queryByText(/Nada/)).toBeNull();

  // A group stays open while the modal is closed.
  change({ visible: false });
  // The modal is visible again, as this change does not repeat `visible: false`. The group is
  // still at index 0, which is what its open state is stored under, so the checkbox shows without
  // another press on the header.
  change({ filters: [{ title: 'Preço', navItemList: [{ ...option, isSelected: true }] }] });
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('true');
  change({ hideFilterTypeSection: true });
  expect(screen.queryByText('Preço')).toBeNull();
});

test('tags and quantities to choose from', () => {
  // Hides the helper of the same name. Both components below report to this one mock, so its calls
  // show them in order.
  const press = vi.fn();
  const tags = [
    { label: 'Tintos', term: 'tintos' },
    { label: '', term: 'x' },
    { label: 'Rosés', term: 'roses' },
  ];
  render(<ZOVFilterTag filters={tags} selectedSubCategory="roses" onPressFilter={press} />);
  // Two states for three tags, since the one without a label renders no button.
  expect(screen.getAllByRole('button').map((tag) => tag.getAttribute('aria-pressed'))).toEqual(['false', 'true']);
  fireEvent.click(screen.getByText('Tintos'));

  const store = createStore(() => ({ ecomCore: { currentRunning: 'samehour' } }));
  render(
    <Provider store={store}>
      <ZOVFastSelection quantities={[6, 12]} onPress={press} />
    </Provider>,
  );
  fireEvent.click(screen.getByText('+12'));
  // The tag arrives as the whole object, and the quantity as the plain number 12 without the plus
  // sign of its text.
  expect(press.mock.calls).toEqual([[tags[0]], [12]]);
});
