import type { ScreenFrame } from '@/components/screen/withBaseScreen';
import type { TextKey } from '@/core/getText';

/** The app's footer stays in reach in all of shop and go. */
export const shopAndGoFrame = (title: TextKey): ScreenFrame => ({
  topBar: { visible: true, title: { text: title } },
  layout: { hasTabBar: true },
});
