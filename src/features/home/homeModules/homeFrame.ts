import type { ScreenParams } from '@/components/screen/ScreenParams';

/** The home draws under the status bar and has the app's footer, but no bar of its own. */
export const homeFrame: ScreenParams = {
  topBar: { visible: false },
  layout: {
    hasTabBar: true,
    forceSafeAreaViewInset: { top: 'never', bottom: 'always' },
    statusBar: { barStyle: 'light-content', color: 'transparent', translucent: true },
  },
};
