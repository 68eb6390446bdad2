import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';

import type { KeyboardRoom as Room } from './KeyboardRoom';
import { useKeyboardHeight } from './useKeyboardHeight';

export function KeyboardRoom({ style, parentTop: _parentTop, ...others }: ComponentProps<typeof Room>) {
  const covered = useKeyboardHeight();

  useEffect(() => {
    if (covered > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [covered]);

  return <View {...others} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
