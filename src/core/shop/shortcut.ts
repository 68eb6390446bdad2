import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import type { TextKey } from '@/core/getText';
import type { ShowcaseData } from '@/core/navigation/shopParams';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

/** A shortcut button on a department's home. */
export interface ShortcutConfig {
  readonly iconName: IconName;
  readonly title: TextKey;
  readonly buttonColor: StyleVariable;
  readonly iconColor?: StyleVariable;
  readonly onPress: () => void;
}

/** Returns the analytics data for a press on a shortcut. */
export const shortcutShowcase = (bannerName: string): ShowcaseData => ({
  banner_click: true,
  bannerName,
  showcaseName: ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_NAME,
  showcaseType: ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_TYPE,
});
