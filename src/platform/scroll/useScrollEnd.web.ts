import { useEffect, useRef, useState } from 'react';

import type { ScrollRestProps } from './useScrollEnd';

// React Native Web repeats the last scroll event after 100 ms, which restarts the wait.
const REST_MS = 100;

export function useScrollEnd(onRest: () => void): ScrollRestProps {
  const latest = useRef(onRest);
  useEffect(() => {
    latest.current = onRest;
  });

  const [{ props, stop }] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isScrolling = false;
    let isHeld = false;
    const stopWaiting = () => clearTimeout(timer);
    const wait = () => {
      clearTimeout(timer);
      // A finger may pause on the page and then scroll on.
      if (!isScrolling || isHeld) return;
      timer = setTimeout(() => {
        isScrolling = false;
        latest.current();
      }, REST_MS);
    };
    const handleRelease = () => {
      isHeld = false;
      wait();
    };
    return {
      stop: stopWaiting,
      props: {
        onScroll() {
          isScrolling = true;
          wait();
        },
        onTouchStart() {
          isHeld = true;
          stopWaiting();
        },
        onTouchEnd: handleRelease,
        onTouchCancel: handleRelease,
      },
    };
  });
  useEffect(() => stop, [stop]);
  return props;
}
