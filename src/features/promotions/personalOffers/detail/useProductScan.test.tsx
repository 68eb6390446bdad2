/*
 * Runs the scanner hook against a stubbed camera permission, with the test playing the parent
 * component. `scan` renders the hook, and its helpers feed in codes and hand over search results
 * as new props. The tests then compare the phase and the calls of the two callbacks. `allowCamera`
 * has to run before `open`, because opening asks for the permission.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { useProductScan } from './useProductScan';

const stream = { getTracks: () => [] };
function allowCamera(state: PermissionState) {
  const permissions = { query: () => Promise.resolve({ state }) };
  const mediaDevices = { getUserMedia: () => Promise.resolve(stream) };
  const values = { permissions: { value: permissions }, mediaDevices: { value: mediaDevices } };
  // The two properties shadow those of the real navigator, which becomes the prototype and isn't
  // changed itself.
  vi.stubGlobal('navigator', Object.create(navigator, values));
}
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

type Props = Pick<Parameters<typeof useProductScan>[0], 'isFiltering' | 'filteredProducts'>;
function scan() {
  const [onRead, onReset] = [vi.fn(), vi.fn()];
  const hook = renderHook(
    (props: Props) => useProductScan({ products: [{ plu: 1, eans: ['1'] }], onRead, onReset, ...props }),
    { initialProps: { isFiltering: false, filteredProducts: undefined } as Props },
  );
  const phase = () => hook.result.current.phase;
  return {
    onRead,
    onReset,
    phase,
    // An empty list means that the search found nothing, undefined that it failed.
    answer: (filteredProducts?: Props['filteredProducts']) => hook.rerender({ isFiltering: false, filteredProducts }),
    run: (step: (current: typeof hook.result.current) => void) => act(() => step(hook.result.current)),
    async open() {
      act(() => hook.result.current.open());
      await waitFor(() => expect(phase()).not.toBe('closed'));
    },
    read(data: string) {
      act(() => {
        // A camera reports the same code repeatedly.
        hook.result.current.read({ data });
        // Both calls see the phase of the same render, so the hook's ref has to drop the second
        // one.
        hook.result.current.read({ data });
        // The search must start in the same `act` as the read, or the hook would find `asking`
        // without a running search and go to `failed`. Code 1 belongs to a loaded product and
        // needs no search.
        hook.rerender({ isFiltering: data !== '1', filteredProducts: undefined });
      });
    },
  };
}

test("a scanned code is searched among all products before the app reports that the offer doesn't cover it", async () => {
  allowCamera('granted');
  const { onRead, onReset, phase, answer, run, open, read } = scan();
  await open();
  read('2');
  expect([phase(), onRead.mock.calls]).toEqual(['asking', [['2']]]);
  answer([]);
  expect(phase()).toBe('notFound');
  run(({ resume }) => resume());
  expect([phase(), onReset.mock.calls.length]).toEqual(['reading', 1]);

  read('3');
  answer();
  expect(phase()).toBe('failed');
  run(({ resume }) => resume());
  read('4');
  answer([{ plu: 4 }]);
  expect(phase()).toBe('closed');

  await open();
  read('1');
  expect(phase()).toBe('closed');
});

test("the scanner reports when it reads nothing, and doesn't open without the permission", async () => {
  allowCamera('granted');
  // The fake clock also advances with real time, otherwise the polling in `waitFor` would stand
  // still.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { phase, open } = scan();
  await open();
  act(() => void vi.advanceTimersByTime(15_000));
  expect(phase()).toBe('failed');

  allowCamera('denied');
  const other = scan();
  await other.open();
  expect(other.phase()).toBe('refused');
});
