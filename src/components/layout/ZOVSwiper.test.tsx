import { act, fireEvent, render } from '@testing-library/react';
import { Dimensions } from 'react-native';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVSwiper } from './ZOVSwiper';

beforeAll(configureTheme);

test('pages turn by themselves, but not while the customer is moving them', () => {
  vi.useFakeTimers();
  const phone = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale: 1 });
  onTestFinished(() => {
    vi.useRealTimers();
    phone.mockRestore();
  });
  const { container } = render(
    <ZOVSwiper autoplay duration={3}>
      <ZOVText textKey="Um" />
      <ZOVText textKey="Dois" />
    </ZOVSwiper>,
  );
  const row = container.querySelector<HTMLElement>('[class*="scrollSnapType"]')!;
  const scroll = vi.fn();
  row.scroll = scroll;
  const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  const move = (scrollLeft: number) => {
    Object.defineProperty(row, 'scrollLeft', { value: scrollLeft, configurable: true });
    act(() => void fireEvent.scroll(row));
  };

  pass(2900);
  move(40);
  pass(90);
  move(60);
  pass(90);
  expect(scroll).not.toHaveBeenCalled();
  move(0);
  pass(300);
  pass(3000);
  expect(scroll).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ left: 390 }));
});
