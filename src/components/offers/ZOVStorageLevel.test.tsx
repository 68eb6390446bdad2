/*
 * Renders the stock display for each level and for an unknown one, then checks the caption and the
 * bars. Bars are recognised by their computed width of 4px, so a new bar width needs a change here
 * too.
 */
import { render } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVStorageLevel } from './ZOVStorageLevel';

beforeAll(configureTheme);

test.each([
  ['low', 2, 'Disponibilidade:Baixo'],
  ['medium', 4, 'Disponibilidade:Médio'],
  ['high', 6, 'Disponibilidade:Alto'],
  ['none', 0, 'Disponibilidade:'],
])('of a %s stock %i bars are filled', (level, filled, text) => {
  const { container } = render(<ZOVStorageLevel row hasLabel level={level} />);
  expect(container.textContent).toBe(text);
  const colours = Array.from(container.querySelectorAll('div'), (box) => getComputedStyle(box))
    .filter(({ width }) => width === '4px')
    .map(({ backgroundColor }) => backgroundColor);
  // An unknown level has 0 filled bars and must draw none; the others draw all six, filled or not.
  expect(colours).toHaveLength(filled && 6);
  expect(colours.filter((colour) => !colour.startsWith('rgba(195, 195, 200'))).toHaveLength(filled);
});
