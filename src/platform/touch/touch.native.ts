import { useState } from 'react';

import type { TouchHelp } from './touch';

const FINGERTIP = 44;

export function useTouchProps({ hitSlop, onLayout, ...others }: TouchHelp): TouchHelp {
  const [missing, setMissing] = useState({ x: 0, y: 0 });
  if (hitSlop != null) return { ...others, hitSlop, onLayout };

  const { x, y } = missing;
  return {
    ...others,
    hitSlop: x || y ? { left: x, right: x, top: y, bottom: y } : undefined,
    onLayout(event) {
      const { width, height } = event.nativeEvent.layout;
      const newX = Math.max(0, (FINGERTIP - width) / 2);
      const newY = Math.max(0, (FINGERTIP - height) / 2);
      if (newX !== x || newY !== y) setMissing({ x: newX, y: newY });
      onLayout?.(event);
    },
  };
}

export function drawFocusRing() {}
