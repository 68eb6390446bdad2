import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

import { coveredHeight } from './keyboard.web';

export function KeyboardRoom({ style, ...others }: ViewProps) {
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const measure = () => setCovered(coveredHeight());
    window.visualViewport?.addEventListener('resize', measure);
    return () => window.visualViewport?.removeEventListener('resize', measure);
  }, []);
  useEffect(() => {
    if (covered > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [covered]);

  return <View {...others} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
