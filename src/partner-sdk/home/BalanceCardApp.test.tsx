/*
 * Checks that the retry button of the standalone balance card exists only while a retry handler is
 * passed, and that a press calls it once.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { BalanceCardApp } from './BalanceCardApp';

test('the standalone app offers a retry when the balance fails to load', () => {
  const retry = vi.fn();
  const { rerender } = render(<BalanceCardApp balance="" onRetry={retry} />);
  fireEvent.click(screen.getByRole('button', { name: 'Carregar o saldo novamente' }));
  expect(retry).toHaveBeenCalledOnce();
  rerender(<BalanceCardApp balance="500" />);
  expect(screen.queryByRole('button', { name: 'Carregar o saldo novamente' })).toBeNull();
});
