/*
 * Renders the loading components through the DOM and checks what a customer or a screen reader
 * would notice: roles, accessible names and the presence of an animation. The theme is configured
 * once before the tests, while each test sets its own conditions, such as a stubbed media query or
 * a changed build setting.
 */
import { render, screen } from '@testing-library/react';

import settings from '#settings';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVBlockLoader } from './ZOVBlockLoader';
import { ZOVContentLoader } from './ZOVContentLoader';

beforeAll(configureTheme);

test('while a request runs, its message covers the screen', () => {
  const { rerender } = render(<ZOVBlockLoader textContent="Enviando" />);
  expect(screen.queryByRole('progressbar')).toBeNull();
  rerender(<ZOVBlockLoader visible textContent="Enviando" />);
  expect(screen.getByRole('dialog', { name: 'Enviando' }).textContent).toBe('Enviando');
  // Without a text the dialog still needs a name for screen readers, so it falls back to a default
  // one and shows no words.
  rerender(<ZOVBlockLoader visible />);
  expect(screen.getByRole('dialog', { name: 'Carregando...' }).textContent).toBe('');
});

test('a loading list is announced once, however many cards it shows', () => {
  render(<SkeletonCards count={4} picture={24} lines={['50%', '80%']} buttons={2} />);
  // Comparing whole arrays proves two things: there is exactly one progress bar for the four
  // cards, and it is the labelled element.
  expect(screen.getAllByRole('progressbar')).toEqual([screen.getByLabelText('Carregando...')]);
});

test("with reduced motion a placeholder doesn't pulse, and is visible on its background", () => {
  // The stub matches whatever query it gets, so the one for reduced motion matches too.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  onTestFinished(() => void vi.unstubAllGlobals());
  const { container } = render(<ZOVContentLoader style={{ height: 20 }} duration={800} />);
  const tint = container.querySelector('div > div > div');
  expect(container.querySelector('[style*="800ms"]')).toBeNull();
  expect(tint && getComputedStyle(tint).opacity).toBe('0.5');
});

test('placeholders pulse only where animations are wanted', () => {
  const isPulsing = () => {
    const { container, unmount } = render(<ZOVContentLoader style={{ height: 20 }} duration={800} />);
    // Must be looked up before unmounting, which empties the container.
    const pulse = container.querySelector('[style*="800ms"]');
    unmount();
    return pulse !== null;
  };
  expect(isPulsing()).toBe(true);
  const build = settings as { IS_ANIMATED: boolean };
  // The component has to read this flag when it renders: a value copied at import would keep the
  // second result true.
  build.IS_ANIMATED = false;
  expect(isPulsing()).toBe(false);
  build.IS_ANIMATED = true;
});
