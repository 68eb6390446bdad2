import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import type { TextKey } from '@/core/getText';

/** Returns the frame of a shop-and-go screen, which keeps the app's tab bar. */
export const shopAndGoFrame = (title: TextKey): ScreenFrame => ({
  topBar: { visible: true, title: { text: title } },
  layout: { hasTabBar: true },
});
