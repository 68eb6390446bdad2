/*
 * Covers the popups that show pictures or float above a screen: sizes of cards, buttons that
 * depend on a picture's state, and callbacks of the floating button, tutorial and zoom modal. The
 * size functions are tested directly with numbers, the components by the names of their buttons.
 * Pictures don't load by themselves here, so tests send the load and scroll events that a browser
 * would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { eventModalSize, ZOVEventModal } from './ZOVEventModal';
import { ZOVFab } from './ZOVFab';
import { ZOVFeatureTutorial } from './ZOVFeatureTutorial';
import { ZOVImageZoomModal } from './ZOVImageZoomModal';
import { bannerSize, ZOVNotificationBanner } from './ZOVNotificationBanner';

beforeAll(configureTheme);

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Accessible names in document order; a button without a label would appear as null.
 */
const names = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
const ignore = () => {};

// The card takes 0.9 of the width at 360 and 414 and 0.85 at 480, but less than a third at 1600.
// The comparison is approximate because such products aren't exact in floating point.
test.each([
  [360, 640, 324],
  [414, 896, 372.6],
  [480, 800, 408],
  [1600, 900, 478.8],
])('in a window of %i by %i the event card is %d wide', (width, height, modalWidth) => {
  const size = eventModalSize({ width, height });
  expect(size.modalWidth).toBeCloseTo(modalWidth);
  expect(size.modalHeight).toBeLessThan(height);
});

// 360 - 48 = 312 and 1.8 * 312 = 561.6; 414 - 64 = 350 and 1.8 * 350 = 630. Both heights are below
// the window's height less 48.
test('notification cards leave room at their sides', () => {
  expect(bannerSize({ width: 360, height: 640 })).toEqual({ width: 312, height: 561.6 });
  expect(bannerSize({ width: 414, height: 896 })).toEqual({ width: 350, height: 630 });
});

// An error counts as settled too, so a picture that can't be loaded doesn't keep the customer from
// the buttons.
test.each([fireEvent.load, fireEvent.error])('the buttons of an event come when its picture is settled', (settle) => {
  render(
    <ZOVEventModal
      isVisible
      handleClose={ignore}
      image="/evento.png"
      imageAccessibilityLabel="Churrasco"
      buttons={[{ text: 'Participar', onPress: ignore }]}
    />,
  );
  // Closing must be possible even while the picture is loading.
  expect(names()).toEqual(['Fechar']);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  settle(document.querySelector('img')!);
  expect(names()).toEqual(['Participar', 'Fechar']);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('an event keeps its buttons between renders, until its picture changes', () => {
  // Makes a new `image` object at each call, so keeping the buttons requires comparing the address
  // rather than the object.
  const event = (uri: string) => (
    <ZOVEventModal isVisible handleClose={ignore} image={{ uri }} floatingButton="Participar" />
  );
  const { rerender } = render(event('/evento.png'));
  fireEvent.load(document.querySelector('img')!);
  rerender(event('/evento.png'));
  expect(names()).toEqual(['Participar', 'Fechar']);
  rerender(event('/feira.png'));
  // No load event was sent for the second picture, so the event counts as loading again.
  expect(names()).toEqual(['Fechar']);
});

test('a notification is pressable as a whole only if it consists of a picture', () => {
  const [onImagePress, handleClose] = [vi.fn(), vi.fn()];
  const notice = { visible: true, image: '/feira.png', imageAccessibilityLabel: 'Feira', onImagePress, handleClose };
  const { rerender } = render(<ZOVNotificationBanner {...notice} />);
  press('Feira');
  expect(onImagePress).toHaveBeenCalledTimes(1);
  // The title alone turns the picture back into plain content: `onImagePress` is still passed but
  // no button named "Feira" remains.
  rerender(<ZOVNotificationBanner {...notice} title="Feira fresca" />);
  expect(names()).toEqual(['Fechar']);
  press('Fechar');
  expect(handleClose).toHaveBeenCalledTimes(1);
});

test('the floating button calls `onPress` when its column opens, not when it closes', () => {
  const [onPress, onCart] = [vi.fn(), vi.fn()];
  render(
    <ZOVFab
      icon="chat"
      activeIcon="close"
      accessibilityLabel="Ajuda"
      onPress={onPress}
      buttons={[{ icon: 'cart', onPress: onCart, accessibilityLabel: 'Carrinho' }]}
    />,
  );
  // The column stays mounted while closed and is merely hidden, so it can be found by label before
  // it opens. A search by role would skip it.
  const column = screen.getByLabelText('Carrinho').parentElement!;
  const visibility = () => getComputedStyle(column).visibility;
  expect(visibility()).toBe('hidden');
  press('Ajuda');
  expect(visibility()).not.toBe('hidden');
  press('Carrinho');
  press('Ajuda');
  // The press on "Carrinho" leaves the column open, so the second press on "Ajuda" closes it and
  // `onPress` stays at one call.
  expect([visibility(), onPress.mock.calls.length, onCart.mock.calls.length]).toEqual(['hidden', 1, 1]);
});

test('a tutorial is skipped until its last slide, where it is closed', () => {
  // Fixes the width of a slide at 390, on which the scroll position below relies.
  const phone = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale: 1 });
  const toggle = vi.fn();
  render(
    <ZOVFeatureTutorial
      isVisible
      toggleModalFunction={toggle}
      source={{ BG: undefined, SCREENS: [{ uri: '/a.png' }, { uri: '/b.png' }] }}
      subtitle={[[<ZOVText key="1" textKey="Um" />, <ZOVText key="2" textKey="Dois" />], []]}
      testID="slides"
    />,
  );
  // `toggle` is a mock and `isVisible` stays set, so the tutorial remains open after being
  // skipped.
  press('PULAR');
  const row = screen.getByTestId('slides').querySelector('[class*="scrollSnapType"]')!;
  // There is no real layout to scroll, so the offset is set by hand: 390 / 390 = 1, the index of
  // the second and last slide.
  Object.defineProperty(row, 'scrollLeft', { value: 390 });
  fireEvent.scroll(row);
  press('FECHAR');
  expect(toggle).toHaveBeenCalledTimes(2);
  phone.mockRestore();
});

test('the zoom modal passes its options to a custom header', async () => {
  const onClose = vi.fn();
  // The asynchronous `act` lets updates that follow the first render finish before the header is
  // pressed.
  await act(async () => {
    render(
      <ZOVImageZoomModal
        isVisible
        images={['/a.png']}
        onClose={onClose}
        HeaderComponent={({ onClose: close }) => <button type="button" aria-label="Sair" onClick={close} />}
      />,
    );
  });
  press('Sair');
  expect(onClose).toHaveBeenCalledTimes(1);
  // The custom header replaces the standard one, including its close button.
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
});
