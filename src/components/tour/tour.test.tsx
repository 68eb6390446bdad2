/*
 * Renders the tour layer for one step, focuses its next button and renders the following step into
 * the same tree, then checks both the focus and the spoken text. The element types and their order
 * stay equal between the two renders, so React updates the mounted tree instead of building a new
 * one.
 */
import { act, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { configureTheme } from '@/theme/configureTheme';

import { TourLayer } from './TourLayer';

beforeAll(configureTheme);

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const ignore = () => {};
const step = (y: number, title: string) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <TourLayer
      place={{ x: 0, y, width: 390, height: 100, hasMargins: false }}
      currentStep={{ text: { title, description: 'Toque para abrir' } }}
      isFirstStep={y === 0}
      isLastStep={false}
      handleNext={ignore}
      handlePrev={ignore}
      handleStop={ignore}
    />
  </SafeAreaProvider>
);

test('the next step is announced, and the focus stays on the button that led to it', async () => {
  const { rerender } = render(step(0, 'Ofertas'));
  // Searches again on each call, so the later check compares the focus with the button that is in
  // the document after the rerender.
  const next = () => screen.getByRole('button', { name: 'Próximo' });
  act(() => next().focus());
  rerender(step(500, 'Prêmios'));
  expect(document.activeElement).toBe(next());
  // The expected text is the title and the description of the new step, joined by a full stop and
  // a space.
  await vi.waitFor(() =>
    expect(document.getElementById('announcements')?.textContent).toContain('Prêmios. Toque para abrir'),
  );
});
