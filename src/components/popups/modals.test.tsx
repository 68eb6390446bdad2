/*
 * Tests the ways in which modals close and what they leave behind: focus, the page below and stray
 * presses. Most tests use `sheet`, whose `hide` mock only counts requests; the sheet stays open
 * until a test renders it with `isFloatingModalVisible` false. That is why one sheet can be closed
 * in several ways in a row.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { DoubleTapGuard } from '@/platform/modal/DoubleTapGuard';
import { configureTheme } from '@/theme/configureTheme';
import { styleText } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { ZOVCameraModal } from './ZOVCameraModal';
import { ZOVFloatingModal, type ZOVFloatingModalProps } from './ZOVFloatingModal';
import { ZOVModal } from './ZOVModal';

beforeAll(configureTheme);

const hide = vi.fn();
// `hide` is shared by the whole module, so its count has to start at zero for each test.
beforeEach(() => void hide.mockClear());

const sheet = (props: Partial<ZOVFloatingModalProps>) => (
  <ZOVFloatingModal isFloatingModalVisible hideFloatingModal={hide} {...props}>
    <ZOVText textKey="Leve 3, pague 2" />
  </ZOVFloatingModal>
);
/**
 * Escape on the web stands for the back button of a phone.
 */
const escape = () => fireEvent.keyUp(document, { key: 'Escape' });
/**
 * The backdrop is given a mouse press and release, not the bare click that suffices for buttons.
 */
const pressBackdrop = () => {
  const backdrop = screen.getByTestId('backdrop');
  fireEvent.mouseDown(backdrop, { button: 0, buttons: 1 });
  fireEvent.mouseUp(backdrop, { button: 0 });
};

test('a sheet closes by its button, its backdrop, Escape and its footer, and gives the focus back', () => {
  // Gets the focus before the sheet opens, so that there is an element to return it to.
  const opener = document.body.appendChild(document.createElement('button'));
  opener.focus();
  const { rerender } = render(sheet({ title: 'Oferta', textButton: 'Ativar' }));
  expect(document.activeElement).toBe(screen.getByRole('dialog', { name: 'Oferta' }));

  fireEvent.click(screen.getByRole('button', { name: 'Fechar' }));
  fireEvent.click(screen.getByRole('button', { name: 'Ativar' }));
  pressBackdrop();
  escape();
  // One call for each of the four ways; a way that fired twice or not at all would change the sum.
  expect(hide).toHaveBeenCalledTimes(4);

  rerender(sheet({ isFloatingModalVisible: false }));
  expect(screen.queryByText('Leve 3, pague 2')).toBeNull();
  expect(document.activeElement).toBe(opener);
});

// Without title and footer caption the sheet has no button at all, so Escape is the one way left,
// and it must work despite `disabledBackdrop`.
test('a sheet without a backdrop press still closes by the back button', () => {
  render(sheet({ disabledBackdrop: true }));
  pressBackdrop();
  expect(hide).not.toHaveBeenCalled();
  escape();
  expect(hide).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button')).toBeNull();
});

test('the close button of a dark sheet is as light as its title', () => {
  render(sheet({ title: 'Oferta', darkMode: true }));
  const icon = screen.getByRole('button', { name: 'Fechar' }).querySelector('svg');
  expect(icon?.getAttribute('fill')).toBe(styleText('$darkModePrimaryFontColor'));
});

// `disabled: false` is passed on purpose: `isLoading` has to block the press by itself. The
// caption gives way to the progress bar but remains the accessible name, and `footer` yields to
// the button.
test('a busy footer shows that it is busy and takes no press', () => {
  render(sheet({ textButton: 'Ativar', isLoading: true, disabled: false, footer: <ZOVText textKey="rodapé" /> }));
  const button = screen.getByRole('button', { name: 'Ativar', busy: true });
  act(() => button.click());
  expect(hide).not.toHaveBeenCalled();
  expect(button.textContent).toBe('');
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(screen.queryByText('rodapé')).toBeNull();
});

test("the browser's back button closes a camera and leaves the screen under it", () => {
  const onBackButtonPress = vi.fn();
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ZOVCameraModal visible onBackButtonPress={onBackButtonPress} CameraComponent={() => null} text="Aponte" />
    </SafeAreaInsetsContext.Provider>,
  );
  screen.getByRole('dialog', { name: 'Aponte' });
  // Dispatched by hand, so the handler runs as it would for the browser's back button although the
  // history doesn't move.
  act(() => void window.dispatchEvent(Object.assign(new Event('popstate'), { state: null })));
  expect(onBackButtonPress).toHaveBeenCalledOnce();
});

test('a render error in a modal leaves the page below intact, and can be retried', () => {
  // React logs errors caught by a boundary, which would clutter the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Read anew at each render of `Offer`, so it must be false before the retry is pressed.
  let isBroken = true;
  const Offer = () => {
    if (isBroken) throw new Error('a record without a price');
    return <ZOVText textKey="Leve 3, pague 2" />;
  };
  render(
    <>
      <ZOVText textKey="Início" />
      <ZOVModal isVisible>
        <Offer />
      </ZOVModal>
    </>,
  );
  // Still there because `ZOVModal` has an error boundary around its children, which stops the
  // error inside the modal.
  screen.getByText('Início');
  isBroken = false;
  fireEvent.click(screen.getByRole('button', { name: 'Tente novamente' }));
  screen.getByText('Leve 3, pague 2');
});

test('the second of two quick presses on a closing modal does not reach the page', () => {
  vi.useFakeTimers();
  // Null means that the guard renders nothing. A missing pane would give undefined and fail the
  // check, so the two can't be confused.
  const pane = () => document.querySelector('[data-testid="pane"]')?.firstElementChild;
  const page = (isVisible: boolean) => (
    <>
      <ZOVModal isVisible={isVisible}>
        <ZOVText textKey="Leve 3, pague 2" />
      </ZOVModal>
      <div data-testid="pane">
        <DoubleTapGuard />
      </div>
    </>
  );
  const { rerender } = render(page(true));
  expect(pane()).toBeNull();
  rerender(page(false));
  // The guard has to be there 200 ms after the closing and gone at 300, long enough for a second
  // tap without blocking the page noticeably.
  act(() => void vi.advanceTimersByTime(200));
  expect(pane()).not.toBeNull();
  act(() => void vi.advanceTimersByTime(100));
  expect(pane()).toBeNull();
  vi.useRealTimers();
});
