/*
 * Checks how sheets and dialogs open, close and name their buttons. `showSheet` renders a sheet
 * and returns its button names and close mock.
 */
import { fireEvent, render, screen, within } from '@testing-library/react';

import { ParamsProvider } from '../providers/ParamsProvider';
import { Dialog } from './Dialog';
import { ModalView, type ModalViewProps } from './ModalView';

const showSheet = (props: ModalViewProps) => {
  const onClose = vi.fn();
  const { unmount } = render(<ModalView visible titleHeader="Ordenação" onClose={onClose} {...props} />, {
    wrapper: ParamsProvider,
  });
  // Takes the label of an icon button, or the text of a button without one.
  const names = within(screen.getByRole('dialog', { name: 'Ordenação' }))
    .queryAllByRole('button')
    .map((button) => button.getAttribute('aria-label') ?? button.textContent);
  return { onClose, names, unmount };
};

/**
 * Sends both halves of a mouse press to the backdrop.
 */
const pressAbove = () => {
  const backdrop = screen.getByTestId('backdrop');
  fireEvent.mouseDown(backdrop);
  fireEvent.mouseUp(backdrop);
};

test('a sheet closes with its icon and Escape, and with a press on the backdrop only if enabled', () => {
  const first = showSheet({});
  expect(first.names).toEqual(['Voltar']);
  fireEvent.click(screen.getByTestId('btn Voltar'));
  pressAbove();
  // Still one call: the icon closed the sheet, and the press on the backdrop was ignored.
  expect(first.onClose).toHaveBeenCalledTimes(1);
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(first.onClose).toHaveBeenCalledTimes(2);
  // Removed before the next sheet is shown, because the lookup by role expects a single dialog.
  first.unmount();

  const second = showSheet({
    closeHeader: true,
    closeOutsideModal: true,
    hasPrimaryButton: true,
    textPrimaryButton: 'OK',
    onPressPrimaryButton() {},
  });
  expect(second.names).toEqual(['Fechar', 'OK']);
  pressAbove();
  expect(second.onClose).toHaveBeenCalledOnce();
  second.unmount();

  // `hasBackButton: false` removes the header button even when `closeHeader` asks for the closing
  // icon.
  expect(showSheet({ hasBackButton: false, closeHeader: true }).names).toEqual([]);
});

test('a dialog shows its second title only with an illustration, and its delete button can be busy', () => {
  const onDelete = vi.fn();
  const dialog = (props: object) => (
    <Dialog
      visible
      hasHeader
      titleHeader="Excluir item"
      title="Certeza?"
      isDeleteDialog
      textDeleteButton="Excluir"
      onPressDeleteButton={onDelete}
      {...props}
    />
  );
  // A warning has no illustration, so only the header title appears; the error status brings in
  // the second one.
  const { rerender } = render(dialog({ status: 'warning' }));
  const headings = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);
  expect(headings()).toEqual(['Excluir item']);
  fireEvent.click(screen.getByTestId('btn Fechar'));
  fireEvent.click(screen.getByRole('button', { name: 'Excluir' }));
  rerender(dialog({ status: 'error', loadingDeleteButton: true }));
  expect(headings()).toEqual(['Excluir item', 'Certeza?']);
  fireEvent.click(screen.getByRole('button', { name: 'Excluir' }));
  // Counts only the first press on the delete button: neither the closing icon nor the press while
  // loading may add a call.
  expect(onDelete).toHaveBeenCalledOnce();
  rerender(dialog({ visible: false }));
  expect(screen.queryByRole('dialog')).toBeNull();
});
