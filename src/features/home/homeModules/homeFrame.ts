import type { ScreenParams } from '@/components/screen/ScreenParams';

/** Frame of the home: drawn under the status bar, with the tab bar, without a top bar. */
export const homeFrame: ScreenParams = {
  topBar: { visible: false },
  layout: {
    hasTabBar: true,
    forceSafeAreaViewInset: { top: 'never', bottom: 'always' },
    statusBar: { barStyle: 'light-content', color: 'transparent', translucent: true },
  },
};
