/*
 * Calls `onRest` when momentum ends, or from a timer after a drag, which a new drag or starting
 * momentum cancels. The handlers are created once and find the newest `onRest` through a ref, so
 * the props stay the same across renders.
 */
import { useEffect, useRef, useState } from 'react';

import type { ScrollRestProps } from './useScrollEnd';

const NO_MOMENTUM_MS = 200;

export function useScrollEnd(onRest: () => void): ScrollRestProps {
  const latest = useRef(onRest);
  useEffect(() => {
    latest.current = onRest;
  });

  const [{ props, stop }] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWaiting = () => clearTimeout(timer);
    return {
      stop: stopWaiting,
      props: {
        onScrollBeginDrag: stopWaiting,
        onScrollEndDrag() {
          timer = setTimeout(() => latest.current(), NO_MOMENTUM_MS);
        },
        onMomentumScrollBegin: stopWaiting,
        onMomentumScrollEnd: () => latest.current(),
      },
    };
  });
  // Keeps a pending timer from calling `onRest` after unmounting.
  useEffect(() => stop, [stop]);
  return props;
}
