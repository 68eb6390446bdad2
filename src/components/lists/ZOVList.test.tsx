/*
 * Covers the list of links, the store's footer button and the wrapper that swaps a component for
 * its placeholder. Each test renders once and then again with other props, so the mounted
 * component has to follow the change.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { withContentLoader } from '@/components/loading/withContentLoader';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVStoreButtonFooter } from '../buttons/ZOVStoreButtonFooter';
import { ZOVText } from '../text/ZOVText';
import { ZOVList } from './ZOVList';

configureTheme();

test('a list passes on the pressed item', () => {
  const onItemPress = vi.fn();
  const data = [{ title: 'CARNES E AVES', uiLink: '/carnes' }];
  const { rerender } = render(
    <ZOVList data={data} itemKey="title" callbackIdentifierKey="uiLink" capitalize onItemPress={onItemPress} />,
  );
  // `capitalize` puts the name in title case but leaves the short word "e" in lower case.
  fireEvent.click(screen.getByRole('button', { name: 'Carnes e Aves' }));
  // Without `callbackIdentifierKey` the first argument is undefined, while the whole item still
  // comes second.
  rerender(<ZOVList data={data} itemKey="title" onItemPress={onItemPress} />);
  fireEvent.click(screen.getByRole('button', { name: 'CARNES E AVES' }));
  expect(onItemPress.mock.calls).toEqual([
    ['/carnes', data[0]],
    [undefined, data[0]],
  ]);
  rerender(<ZOVList data={[]} itemKey="title" onItemPress={onItemPress} EmptyComponent={() => <p>Nada aqui</p>} />);
  // `getByText` throws if the text is missing, so it needs no `expect`.
  screen.getByText('Nada aqui');
});

test("a store's button ignores presses while it is loading", () => {
  const onPress = vi.fn();
  const { rerender } = render(<ZOVStoreButtonFooter title="CONTINUAR" isLoading onPress={onPress} />);
  // The `busy` filter makes the query fail unless the button announces the expected state.
  const press = (busy = false) => fireEvent.click(screen.getByRole('button', { name: 'CONTINUAR', busy }));
  press(true);
  expect(onPress).not.toHaveBeenCalled();
  rerender(<ZOVStoreButtonFooter title="CONTINUAR" onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledOnce();
});

test("a placeholder gets the component's props, overridden by its own", () => {
  // The placeholder draws an `<i>`, which tells it apart from the real text.
  const Card = withContentLoader(ZOVText, ({ textKey }: { textKey: string }) => <i>{textKey}</i>);
  // Both sides give a `textKey`, and the loader's "…" has to win.
  const { container, rerender } = render(<Card loading textKey="Prêmio" contentLoaderProps={{ textKey: '…' }} />);
  expect(container.querySelector('i')?.textContent).toBe('…');
  rerender(<Card textKey="Prêmio" />);
  expect(container.textContent).toBe('Prêmio');
});
