import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';

import { useKeyboardHeight } from './useKeyboardHeight';

export function KeyboardRoom({ style, ...others }: ViewProps) {
  const covered = useKeyboardHeight();

  useEffect(() => {
    if (covered > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [covered]);

  return <View {...others} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
