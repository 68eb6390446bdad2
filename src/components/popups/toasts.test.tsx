import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ToastrService } from './ToastrService';
import { ZOVModal } from './ZOVModal';
import { ZOVToastr } from './ZOVToastr';

beforeAll(configureTheme);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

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
const shown = () => screen.queryByRole('alert')?.textContent;

test('a toast is announced with its parameters filled in and goes after 3 seconds', () => {
  show();
  raise('Faltam {{value}}', undefined, { value: 'R$ 10,00' });
  expect(shown()).toBe('Faltam R$ 10,00');
  wait(3000);
  expect(shown()).toBe('Faltam R$ 10,00');
  wait(200);
  expect(shown()).toBeUndefined();
});

test("a newer toast takes the place at once, but goes with the older one's time", () => {
  show();
  raise('Primeiro');
  wait(1000);
  raise('Segundo');
  expect(shown()).toBe('Segundo');
  wait(2200);
  expect(shown()).toBeUndefined();
});

test('a toast raised while another fades out stays', () => {
  show();
  raise('Primeiro');
  wait(3100);
  raise('Segundo');
  wait(2900);
  expect(shown()).toBe('Segundo');
});

test.each([
  [{}, '50px'],
  [{ cart: { renderCartFooter: true } }, '74px'],
  [{ cart: { renderCartFooter: true }, app: { isTabBarVisible: true } }, '82px'],
])('with %j a toast stands %s above the bottom of a small window', (state, bottom) => {
  show(state);
  raise('Pronto');
  expect(screen.getByTestId('toastMessage').style.bottom).toBe(bottom);
});

test('a toast for modals shows inside the open modal, and nowhere without one', () => {
  const { unmount } = show();
  act(() => ToastrService.showModalToastr('Copiado'));
  expect(shown()).toBeUndefined();
  unmount();
  show({}, true);
  act(() => ToastrService.showModalToastr('Copiado'));
  expect(screen.getByRole('dialog').contains(screen.getByRole('alert'))).toBe(true);
});
