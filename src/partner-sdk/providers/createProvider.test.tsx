import { act, render, screen } from '@testing-library/react';
import { memo, useCallback, useState } from 'react';
import { Text } from 'react-native';

import { createProvider } from './createProvider';

test('renders consumers again only when a field changes', () => {
  let drawProvider = () => {};
  const [CounterProvider, useCounter] = createProvider(() => {
    const [count, setCount] = useState(0);
    const [, setDrawings] = useState(0);
    drawProvider = () => setDrawings((before) => before + 1);
    return { count, add: useCallback(() => setCount((before) => before + 1), []) };
  });
  let drawings = 0;
  let add = () => {};
  const Counter = memo(() => {
    const counter = useCounter();
    ({ add } = counter);
    drawings++;
    return <Text>{`${counter.count} of ${Object.keys(counter).length}`}</Text>;
  });

  const { rerender } = render(
    <CounterProvider>
      <Counter />
    </CounterProvider>,
  );
  act(() => drawProvider());
  expect(drawings).toBe(1);
  act(() => add());
  expect(screen.getByText('1 of 2')).toBeTruthy();
  expect(drawings).toBe(2);

  rerender(<Counter />);
  expect(screen.getByText('undefined of 0')).toBeTruthy();
});
