import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { statusBar } from '@/platform/statusBar/statusBar';

export interface ZOVStatusBarProps {
  barStyle?: 'dark-content' | 'light-content' | undefined;
  barColor?: string | undefined;
  /** Whether the screen draws its content behind the status bar. */
  translucent?: boolean | undefined;
}

/** Styles the status bar each time the screen gets the focus. */
export function ZOVStatusBar({ barStyle = 'dark-content', barColor = '#fff', translucent }: ZOVStatusBarProps) {
  useFocusEffect(
    useCallback(() => {
      statusBar.setStyle(barStyle);
      if (!translucent) statusBar.setBackgroundColor(barColor);
    }, [barStyle, barColor, translucent]),
  );
  return null;
}
