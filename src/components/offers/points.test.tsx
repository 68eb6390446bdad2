/*
 * Checks what a screen reader is told by the star row and the section header. Elements are found
 * by role and accessible name, so the queries themselves are assertions: `getByRole` throws when
 * nothing matches.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVSectionHeader } from '../layout/ZOVSectionHeader';
import { ZOVStarsRange } from './ZOVStarsRange';

configureTheme();

/**
 * The async `act` also lets promises started by the press settle before the test goes on.
 */
const press = (name: string, role = 'button') =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));

// Covers the default of no lit stars, rounding 2.5 up to 3, and cutting a total of 4.7 to 4, which
// also caps 9.
test.each([
  [5, undefined, '0 de 5 estrelas'],
  [5, 2.5, '3 de 5 estrelas'],
  [4.7, 9, '4 de 4 estrelas'],
])('of %d stars, %s are lit', (total, active, name) => {
  render(<ZOVStarsRange total={total} active={active} />);
  screen.getByRole('img', { name });
});

test('a rating is one choice among the stars', async () => {
  const onClick = vi.fn();
  render(<ZOVStarsRange total={3} active={2} onClick={onClick} />);
  screen.getByRole('radio', { name: '2 estrelas', checked: true });
  await press('1 estrela', 'radio');
  // The first star reports index 0, though its name says 1.
  expect(onClick).toHaveBeenCalledWith(0);
});

test('a section header is announced as shown, with the target of a press', () => {
  const title = { smallText: 'Ofertas para {{name}}', bigText: 'Descontos', textParams: { name: 'Ana' } };
  const { rerender } = render(<ZOVSectionHeader title={title} />);
  screen.getByRole('heading', { name: 'Ofertas para Ana Descontos.' });
  rerender(<ZOVSectionHeader title={title} isBiggerTextAbove onMorePress={() => {}} />);
  screen.getByRole('button', { name: 'Descontos Ofertas para Ana. Saiba zure' });
});
