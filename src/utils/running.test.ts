import { callOnce } from './callOnce';
import { debounce } from './debounce';
import { handleAsyncValidation } from './handleAsyncValidation';

describe('with time', () => {
  beforeEach(() => {
    vi.useFakeTimers();
  });
  afterEach(() => {
    // Fires what a test left pending, while the fake clock still exists.
    vi.runAllTimers();
    vi.useRealTimers();
  });

  test('one gate serves all presses', () => {
    const opened: string[] = [];
    callOnce(() => opened.push('a'));
    callOnce(() => opened.push('b'));
    vi.advanceTimersByTime(499);
    callOnce(() => opened.push('c'));
    vi.advanceTimersByTime(1);
    callOnce(() => opened.push('d'), 3000);
    vi.advanceTimersByTime(2999);
    callOnce(() => opened.push('e'));
    expect(opened).toEqual(['a', 'd']);
  });

  test('a burst of calls ends in one', () => {
    const runs: string[] = [];
    const run = (text: string) => runs.push(text);
    const [search, first] = [debounce(run, 100), debounce(run, 100, { leading: true })];
    // The calls come at 0, 60 and 120 ms, each restarting the 100 ms wait. The loop ends at 180,
    // so the run is due 40 ms later.
    for (const text of ['l', 'le', 'lei']) {
      search(text);
      vi.advanceTimersByTime(60);
    }
    expect(runs).toEqual([]);
    vi.advanceTimersByTime(40);
    expect(runs.splice(0)).toEqual(['lei']);
    search('x');
    search.cancel();
    // The leading call runs at once and isn't repeated; only "b" is left for the end of the burst.
    first('a');
    expect(runs).toEqual(['a']);
    first('b');
    vi.advanceTimersByTime(100);
    expect(runs).toEqual(['a', 'b']);
  });
});

test("a form's validation is settled by the saga that handles the action", async () => {
  const dispatch = (action: { payload?: { data: number; resolve: (value: number) => void } }) => {
    action.payload?.resolve(action.payload.data + 1);
    return action;
  };
  await expect(handleAsyncValidation(dispatch as never, 'CHECK', 1)).resolves.toBe(2);
});
