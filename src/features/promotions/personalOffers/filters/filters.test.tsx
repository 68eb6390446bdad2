/*
 * Draws the bar in a test app and checks its labels, the selection, the use with a screen reader
 * and the sliding. Presses go through the DOM, and the results are read from the store or from the
 * redrawn bar. The expected texts are translated ones, so a changed translation fails here too.
 */
import { fireEvent, screen, within } from '@testing-library/react';

import { setAccessiblityActive } from '@/core/app/actions';
import { keepFocus } from '@/platform/focus/keepFocus';
import { configureTheme } from '@/theme/configureTheme';

import { guidedPurchase } from '..';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { setFilter } from '../actions';
import type { OffersSummary } from '../categoryPromotions';
import { Filters } from './Filters';

const app = testApp(useSandbox(), [guidedPurchase]);
/**
 * Reads the store at each call, so it can be polled in `waitFor`.
 */
const chosen = () => {
  const { selectedFilter, selectedSort } = app.state().guidedPurchase;
  return [selectedFilter, selectedSort];
};
const onSelectFilter = vi.fn();
/**
 * The numbers all differ, so a label that uses the wrong count is noticed. They also add up: 10 +
 * 50 = 60 and 60 + 40 = 100.
 */
const summary = { totalCount: 100, mdCount: 60, mdActivatedCount: 10, mdNotActivatedCount: 50, storeCount: 40 };

const draw = (summaryInfo: OffersSummary | null = summary) =>
  app.draw(<Filters filterVisible onSelectFilter={onSelectFilter} summaryInfo={summaryInfo} />);
/**
 * In document order, so the comparison also covers the order of the filters.
 */
const pills = () => screen.getAllByRole('button').map((button) => button.textContent);
const press = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * Leaves out the buttons of the bar; fails if no list is open.
 */
const list = () => within(screen.getByRole('dialog'));

beforeAll(configureTheme);
// The mock is shared by the tests, so calls from an earlier one would be counted.
beforeEach(() => onSelectFilter.mockClear());

test.each([
  [summary, ['Todas (100)', 'Red Eruvidad (60)', 'Ofertas da loja (40)', 'Tipos de oferta']],
  [{ ...summary, storeCount: 0 }, ['Todas (100)', 'Red Eruvidad (60)', 'Tipos de oferta']],
  [null, ['Todas', 'Red Eruvidad', 'Ofertas da loja', 'Tipos de oferta']],
])('filter labels with these numbers of offers: %o', (summaryInfo, expected) => {
  draw(summaryInfo);
  expect(pills()).toEqual([...expected, 'Classificar por: Zure relevantes']);
});

test('one filter and one sort order can be selected', async () => {
  draw();
  press('Red Eruvidad (60)');
  // No option has been pressed yet: opening the list selected the default.
  await vi.waitFor(() => expect(chosen()).toEqual(['discount-1', 'order_by-1']));
  expect(list().getAllByRole('button')).toHaveLength(3);
  fireEvent.click(list().getByText('Ativadas (10)'));
  await vi.waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(chosen()).toEqual(['discount-2', 'order_by-1']);
  // One call for the default on opening and one for the picked option.
  expect(onSelectFilter).toHaveBeenCalledTimes(2);

  // Opening the list again must not change the selected option.
  press('Red Eruvidad (60)');
  await screen.findByRole('dialog');
  expect(chosen()[0]).toBe('discount-2');
  // Picks the same option again to close the list; the call this causes is cleared on the next
  // line.
  fireEvent.click(list().getByText('Ativadas (10)'));
  onSelectFilter.mockClear();

  press('Classificar por: Zure relevantes');
  fireEvent.click(await screen.findByText('Menores preços'));
  await screen.findByText('Classificar por: Menores preços');
  expect(onSelectFilter).not.toHaveBeenCalled();
  press('Todas (100)');
  // The filter changes while the sort order chosen before stays.
  expect(chosen()).toEqual(['all', 'order_by-3']);
});

test('with a screen reader the list of options stays open and marks the selected one', async () => {
  app.dispatch(setAccessiblityActive(true));
  // Selected beforehand, so the button's name already contains the option and opening doesn't
  // dispatch the default.
  app.dispatch(setFilter('discount-1'));
  draw();
  const name =
    'Exibir filtros para 60 ofertas do Red Eruvidad. Selecionado todas as 60 ofertas do Red Eruvidad. Caixa de combinação contraída.';
  fireEvent.click(screen.getByRole('button', { name }));
  fireEvent.click(await screen.findByRole('button', { name: /^Selecionar todas as 10 ofertas/ }));
  // Finding the option with its new ending shows that the list is still open after the pick.
  await screen.findByRole('button', { name: /^Selecionar todas as 10 ofertas.*Filtro Selecionado$/ });
  fireEvent.click(
    screen.getByRole('button', { name: 'Fechar ofertas do Red Eruvidad. Caixa de combinação expandida' }),
  );
  await vi.waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

test('the hidden bar slides in while the keyboard is in it', async () => {
  // `keepFocus` runs right away, and the function it returns is called when the test ends.
  onTestFinished(keepFocus());
  app.draw(<Filters filterVisible={false} onSelectFilter={onSelectFilter} summaryInfo={summary} />);
  // The heading is a direct child of the animated bar, so its parent carries the shift.
  const shift = () => screen.getByRole('heading').parentElement!.style.transform;
  await vi.waitFor(() => expect(shift()).toBe('translateY(-50px)'));
  // The key press has to come before the focus, because the bar asks `isUsingKeyboard` at the
  // moment it gets the focus.
  fireEvent.keyDown(document.body, { key: 'Tab' });
  const [first] = screen.getAllByRole('button');
  fireEvent.focus(first!);
  await vi.waitFor(() => expect(shift()).toBe('translateY(0px)'));
  fireEvent.blur(first!);
  await vi.waitFor(() => expect(shift()).toBe('translateY(-50px)'));
});
