/*
 * Raises toasts through `ToastrService` and checks how long they stay, where they stand and what
 * ends them early. `show` mounts the app's host next to a modal, which brings a host of its own
 * when open; both get the toasts by events, not by props. Time is simulated throughout, so `wait`
 * decides when a toast expires. Positions are read from the inline style of the host's
 * `toastMessage` element.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { useFootButton } from '@/components/buttons/useFootButton';
import { ToastrService } from '@/core/app/ToastrService';
import { emitter } from '@/core/emitter';
import { registerProvided } from '@/core/provided';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVText } from '../text/ZOVText';
import { ZOVModal } from './ZOVModal';
import { ZOVToastr } from './ZOVToastr';

beforeAll(configureTheme);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * The store never changes: its reducer returns `state` whatever is dispatched.
 */
const show = (state = {}, isModalOpen = false) =>
  render(
    <Provider store={createStore(() => state)}>
      <ZOVToastr />
      <ZOVModal isVisible={isModalOpen}>
        <ZOVText textKey="Detalhes" />
      </ZOVModal>
    </Provider>,
  );
const raise = (...toast: Parameters<typeof ToastrService.show>) => act(() => ToastrService.show(...toast));
const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
/**
 * Undefined without a toast. Two toasts at once would make the query throw, so each use also
 * checks that there is at most one.
 */
const shown = () => screen.queryByRole('alert')?.textContent;

test('a toast is announced with its parameters filled in and goes after 3 seconds', () => {
  show();
  raise('Faltam {{value}}', undefined, { value: 'R$ 10,00' });
  expect(shown()).toBe('Faltam R$ 10,00');
  // At 3000 ms the toast is still in the document, as it fades out before it is removed; at 3200
  // it has to be gone.
  wait(3000);
  expect(shown()).toBe('Faltam R$ 10,00');
  wait(200);
  expect(shown()).toBeUndefined();
});

test('a newer toast takes the place at once and has its whole time', () => {
  show();
  raise('Primeiro');
  wait(1000);
  raise('Segundo');
  expect(shown()).toBe('Segundo');
  // That is 3900 ms after the first toast, whose timer would have ended the second one if it were
  // still running.
  wait(2900);
  expect(shown()).toBe('Segundo');
  wait(300);
  expect(shown()).toBeUndefined();
});

test('a new submit hides the toast of the last one', () => {
  // Any type other than "SUBMIT", such as the one Redux sends at the start, leaves the form as it
  // is.
  const store = createStore((state = { form: { login: { isSubmitting: false } } }, { type }: { type: string }) =>
    type === 'SUBMIT' ? { form: { login: { isSubmitting: true } } } : state,
  );
  render(
    <Provider store={store}>
      <ZOVToastr />
    </Provider>,
  );
  raise('Ocorreu um erro');
  act(() => void store.dispatch({ type: 'SUBMIT' }));
  expect(shown()).toBeUndefined();
  // `isSubmitting` is still true here, so it is the change to true that hides a toast, not the
  // value.
  raise('Pronto');
  expect(shown()).toBe('Pronto');
});

/** Simulates a phone whose keyboard leaves `room` points of the window. */
function openKeyboard(room: number) {
  // The visible part of the window is 300 lower than the window itself, which is how an open
  // keyboard shows in a browser.
  const visible = Object.assign(new EventTarget(), { height: window.innerHeight - 300, scale: 1 });
  vi.stubGlobal('visualViewport', visible);
  const dimensions = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: room, scale: 1, fontScale: 1 });
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  // Registered here so that the field and the stubs are removed even if an expectation fails.
  onTestFinished(() => {
    field.remove();
    vi.unstubAllGlobals();
    dimensions.mockRestore();
  });
  // Restores the visual viewport alone; `Dimensions` goes on reporting `room`.
  return function close() {
    visible.height = window.innerHeight;
    visible.dispatchEvent(new Event('resize'));
  };
}
const place = () => screen.getByTestId('toastMessage').style;

test.each([
  [{}, '98px'],
  [{ app: { isTabBarVisible: true } }, '163px'],
])('with %j a toast stands above the keyboard, and above a button at the foot', (state, overButton) => {
  const closeKeyboard = openKeyboard(468);
  const Foot = () => {
    // Registers a button 90 high at the foot of the screen without drawing one.
    useFootButton(90);
    return null;
  };
  render(
    <Provider store={createStore(() => state)}>
      <ZOVToastr />
      <Foot />
    </Provider>,
  );
  raise('Ocorreu um erro');
  // 300 for the keyboard plus the usual 50. The foot button and the tab bar don't count while the
  // keyboard is open.
  expect(place().bottom).toBe('350px');
  act(closeKeyboard);
  // 90 for the button plus 8 makes 98; the tab bar adds 65, which makes 163.
  expect(place().bottom).toBe(overButton);
});

// With 315 points left the toast moves to the top, whereas 468 in the test above were enough to
// stay below.
test('with little space above the keyboard, a toast appears at the top, away from the field', () => {
  openKeyboard(315);
  show();
  raise('Ocorreu um erro');
  expect([place().top, place().bottom]).toEqual(['8px', '']);
});

test('a toast that would cover the main button of the screen stands at the top', () => {
  const dimensions = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 700, scale: 1, fontScale: 1 });
  onTestFinished(() => dimensions.mockRestore());
  // Stubs the prototype, so any element reports this box, whichever one the code measures.
  const button = (top: number) => {
    const box = vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(16, top, 358, 48));
    onTestFinished(() => box.mockRestore());
  };
  render(
    <Provider store={createStore(() => ({}))}>
      <ZOVToastr />
      <ZOVButton large text="Entrar" onPress={() => {}} />
    </Provider>,
  );
  button(100);
  raise('Ocorreu um erro');
  expect([place().top, place().bottom]).toEqual(['', '50px']);
  // The button now reaches from 560 to 608. A toast 50 above the bottom would have its lower edge
  // at 650, leaving it only 42 points below the button.
  button(560);
  // Nothing renders the button again, so its position has to be measured when a toast is raised.
  raise('Ocorreu outro erro');
  expect([place().top, place().bottom]).toEqual(['8px', '']);
});

test('a toast raised while another fades out stays', () => {
  show();
  raise('Primeiro');
  // The first toast has had its 3000 ms but is still fading. The end of that fade must not remove
  // the toast raised meanwhile.
  wait(3100);
  raise('Segundo');
  wait(2900);
  expect(shown()).toBe('Segundo');
});

test.each([
  [false, false, '50px'],
  [true, false, '74px'],
  [true, true, '82px'],
])(
  'with the cart: %s, and the tab bar: %s, a toast stands %s above the bottom',
  (isCartShown, isTabBarVisible, bottom) => {
    // The cart's state comes from a registered provider, not from the store, and is reset
    // afterwards for the other tests.
    registerProvided([{ isCartShown: () => isCartShown }]);
    onTestFinished(() => registerProvided([]));
    show({ app: { isTabBarVisible } });
    raise('Pronto');
    expect(screen.getByTestId('toastMessage').style.bottom).toBe(bottom);
  },
);

test('a new screen ends a toast only if the customer has pressed something since', () => {
  const openScreen = () => act(() => emitter.emit(AnalyticsService.SEND_OPEN_SCREEN, { currentRouteName: 'home' }));
  show();
  render(<ZOVButton text="Perfil" onPress={openScreen} />);
  const press = () => fireEvent.click(screen.getByRole('button', { name: 'Perfil' }));
  press();
  // Moves the clock on, so that the press is clearly older than the toast.
  wait(10);
  raise('Senha redefinida');
  // Half of a toast's time, so that it can't have expired by itself when the screen opens.
  wait(1500);
  openScreen();
  expect(shown()).toBe('Senha redefinida');
  // This press is later than the toast, and its handler opens a screen, which together end the
  // toast.
  press();
  expect(shown()).toBeUndefined();
});

test("an open modal doesn't cover messages", () => {
  show({}, true);
  raise('Promoção expirada');
  // The search is limited to the dialog, so a toast in the app's host behind the modal wouldn't
  // satisfy it.
  expect(within(screen.getByRole('dialog')).getByRole('alert').textContent).toBe('Promoção expirada');
});

test('a toast for modals shows inside the open modal, and nowhere without one', () => {
  const { unmount } = show();
  act(() => ToastrService.showModalToastr('Copiado'));
  // `ZOVToastr` doesn't listen to the event for modals, and a closed `ZOVModal` mounts no host
  // that does.
  expect(shown()).toBeUndefined();
  // Removes the first tree, so that only the host in the open modal can show the second toast.
  unmount();
  show({}, true);
  act(() => ToastrService.showModalToastr('Copiado'));
  expect(screen.getByRole('dialog').contains(screen.getByRole('alert'))).toBe(true);
});
