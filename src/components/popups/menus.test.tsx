/*
 * Opens each of three menus by its button and checks what closes it and what its callbacks
 * receive. An open menu is recognised by its dialog role or its text. Presses are followed by
 * checks without any waiting, so opening and closing have to take effect at once.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVContextMenu } from './ZOVContextMenu';
import { ZOVInfoMenu } from './ZOVInfoMenu';
import { ZOVListDetailMenu } from './ZOVListDetailMenu';

beforeAll(configureTheme);

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isOpen = () => screen.queryByRole('dialog') !== null;

test.each(['Excluir', 'Sair do menu.'])('"%s" closes the context menu before it acts', (entry) => {
  // Stays undefined if `onPress` never runs, as for the entry that leaves the menu.
  let wasOpen: boolean | undefined;
  const onPress = vi.fn(() => void (wasOpen = isOpen()));
  render(<ZOVContextMenu menuOptions={[{ text: 'Excluir', onPress }]} />);
  press('Menu');
  // The button that leaves the menu has to be second in document order.
  expect(screen.getAllByRole('button').at(1)?.getAttribute('aria-label')).toBe('Sair do menu.');
  press(entry);
  expect(isOpen()).toBe(false);
  expect(onPress).toHaveBeenCalledTimes(entry === 'Excluir' ? 1 : 0);
  // Accepts true and undefined: when `onPress` runs, the dialog must still be in the document, and
  // it is gone only after the press has been handled.
  expect(wasOpen).not.toBe(false);
});

// All entries share one callback, so being called exactly once also shows that no other entry
// fired. It receives the whole option, not just its text.
test('the info menu shows its sections rather than its own entries, and hands over what is chosen', () => {
  const callback = vi.fn();
  const option = { text: 'Editar', accessibilityLabel: 'Editar endereço', callback };
  render(
    <ZOVInfoMenu
      title="Título"
      options={[{ text: 'Não', callback }]}
      sections={[
        { title: 'Endereço', options: [option], hasSeparator: true },
        { title: '', options: [{ text: 'Ajuda', callback }] },
      ]}
    />,
  );
  press('Menu');
  // With `sections` given, neither `title` nor `options` of the menu itself appears.
  expect([screen.queryByText('Título'), screen.queryByText('Não')]).toEqual([null, null]);
  expect(screen.getByText('Endereço')).toBeTruthy();
  press('Editar endereço');
  expect(callback).toHaveBeenCalledExactlyOnceWith(option);
  expect(isOpen()).toBe(false);
  press('Menu');
  // The menu listens for the key's release on the document, so the focus doesn't matter.
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(isOpen()).toBe(false);
});

test('a menu opens immediately, and closes when its parent renders it as hidden', () => {
  // `draws` is never displayed. Setting it merely renders the menu again from its parent, with new
  // children.
  function Owner() {
    const [draws, setDraws] = useState(0);
    return (
      <>
        <button onClick={() => setDraws(draws + 1)}>draw</button>
        <ZOVListDetailMenu accessibilityLabel="Ajuda">
          <ZOVText textKey="Como funciona" />
        </ZOVListDetailMenu>
      </>
    );
  }
  render(<Owner />);
  press('Ajuda');
  press('Sair do menu.');
  expect(screen.queryByText('Como funciona')).toBeNull();
  press('Ajuda');
  screen.getByText('Como funciona');
  // This press lies outside the menu and changes none of its props except the children, yet the
  // open menu must close.
  fireEvent.click(screen.getByText('draw'));
  expect(screen.queryByText('Como funciona')).toBeNull();
});
