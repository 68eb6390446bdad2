/*
 * Renders both picture components into a DOM and checks the labels, image sources and pixel sizes
 * that come out. The sizes follow from the numbers of a packaged source or from a mocked
 * `Image.getSize`.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Image, type ImageRequireSource } from 'react-native';

import { ZOVImage } from './ZOVImage';
import { ZOVScalableImage } from './ZOVScalableImage';

test('a picture is announced only by its label, and leaves its box empty when it is missing', () => {
  render(
    <>
      <ZOVImage testID="plain" source={{ uri: 'https://x/a.png' }} />
      <ZOVImage source={{ uri: '' }} accessibilityLabel="Leite {{size}}" accessibilityLabelParams={{ size: '1 l' }} />
    </>,
  );
  expect(screen.getByTestId('plain').querySelector('img')?.src).toBe('https://x/a.png');
  // Only the labelled picture may have the image role, so `others` has to be empty although the
  // plain one is rendered too.
  const [labelled, ...others] = screen.getAllByRole('img');
  expect([labelled?.getAttribute('aria-label'), labelled?.childElementCount, others]).toEqual(['Leite 1 l', 0, []]);
});

test('a photo that arrives as text is drawn from it', async () => {
  const photo = 'R0lGODlhAQABAAAAACwAAAAAAQABAAA=';
  const loaded = Promise.withResolvers<void>();
  render(<ZOVImage isBase64 source={{ uri: photo }} onLoadEnd={loaded.resolve} />);
  await act(() => loaded.promise);
  expect(document.body.innerHTML).toContain(`data:image/gif;base64,${photo}`);
});

// The proportions are 3 to 2: a width of 300 gives a height of 300 * 400 / 600 = 200. In a box of
// 300 by 100 the height decides, and the width is 100 * 600 / 400 = 150.
test.each([
  [{ width: 300 }, '300px', '200px'],
  [{ width: 300, height: 100 }, '150px', '100px'],
  [{}, '600px', '400px'],
])('a picture of 600 by 400 fits into %o', async (box, width, height) => {
  const onSize = vi.fn();
  const packaged = { uri: '/a.png', width: 600, height: 400 } as unknown as ImageRequireSource;
  await act(async () => void render(<ZOVScalableImage testID="a" imageSource={packaged} onSize={onSize} {...box} />));
  const style = getComputedStyle(screen.getByTestId('a'));
  expect([style.width, style.height]).toEqual([width, height]);
  expect(onSize).toHaveBeenCalledExactlyOnceWith({ width: Number.parseInt(width), height: Number.parseInt(height) });
});

test('the size of a remote picture is requested', async () => {
  // The reported 100 by 50 is twice as wide as high, so a height of 100 has to give a width of
  // 200.
  const getSize = vi
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, ok: (w: number, h: number) => void) => ok(100, 50)) as typeof Image.getSize);
  render(<ZOVScalableImage testID="a" imageUrl="https://x/a.png" height={100} />);
  await waitFor(() => expect(getComputedStyle(screen.getByTestId('a')).width).toBe('200px'));
  getSize.mockRestore();
});
