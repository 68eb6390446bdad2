import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { focusText } from '@/platform/focus/keepFocus';

/** Title of a step. It gets the focus when it appears, so that the new step is read out. */
export function StepTitle(props: ZOVTextProps) {
  const title = useRef<HostInstance>(null);
  useEffect(() => focusText(title.current), []);
  return <ZOVText {...props} v4 accessibilityRole="header" getRef={title} />;
}
