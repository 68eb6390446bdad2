/*
 * Presses the copy button with a mocked clipboard and checks the text written and the one toast
 * that follows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { ToastrService } from '@/core/app/ToastrService';
import { clipboard } from '@/platform/clipboard/clipboard';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVCopyToClipboard } from './ZOVCopyToClipboard';

beforeAll(configureTheme);

// A failed copy shows the error even if there is a feedback text. The code contains `$&`, which
// `String.replace` would take for a pattern in its replacement, so the toast also shows that it is
// inserted literally.
test.each([
  [undefined, true, 'Código A1$& copiado'],
  ['Senha copiada', true, 'Senha copiada'],
  ['Senha copiada', false, 'unexpected:error'],
])('with the feedback %s and a clipboard that works: %s, the toast is "%s"', async (feedback, works, toast) => {
  const write = vi.spyOn(clipboard, 'write').mockImplementation(() => (works ? Promise.resolve() : Promise.reject()));
  const show = vi.spyOn(ToastrService, 'show');
  render(<ZOVCopyToClipboard code="A1$&" label="seu código" feedback={feedback} />);
  expect(screen.getByText('seu código é: A 1 $ &')).toBeTruthy();
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'copie seu código' })));
  expect(write).toHaveBeenCalledWith('A1$&');
  expect(show).toHaveBeenCalledExactlyOnceWith(toast);
  write.mockRestore();
  show.mockRestore();
});
