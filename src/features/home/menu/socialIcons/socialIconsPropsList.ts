/*
 * Holds the constant table from which `SocialIcons` builds its links. Its type is a full record,
 * so a new enum member doesn't compile until it has an entry here. The handlers read their address
 * at the press, and all but the blog, which opens in a web view, go to the browser.
 */
import settings from '#settings';
import { ZOVMenuSocialLinksEnum } from '@/core/enums/ZOVMenuSocialLinksEnum';
import type { TextKey } from '@/core/getText';
import { pushToBrowser, pushToWebView } from '@/core/navigation/openPage';
import type { IconName } from '@/theme/icons/iconList';

interface SocialIcon {
  readonly iconName: IconName;
  /** Without a label only the icon shows. */
  readonly label?: TextKey;
  /**
   * The caller ignores the result, so handlers that open the browser discard it with `void`.
   */
  readonly onPress: () => void;
}

/** Icon, label and target of each channel that the home modules may name. */
export const socialIconsPropsList: Readonly<Record<ZOVMenuSocialLinksEnum, SocialIcon>> = {
  [ZOVMenuSocialLinksEnum.FACEBOOK]: {
    iconName: 'facebook',
    onPress: () => void pushToBrowser(settings.URL_FACEBOOK),
  },
  [ZOVMenuSocialLinksEnum.INSTAGRAM]: {
    iconName: 'instagram',
    onPress: () => void pushToBrowser(settings.URL_INSTAGRAM),
  },
  [ZOVMenuSocialLinksEnum.TWITTER]: {
    iconName: 'twitter',
    onPress: () => void pushToBrowser(settings.URL_TWITTER),
  },
  [ZOVMenuSocialLinksEnum.YOUTUBE]: {
    iconName: 'youtube',
    onPress: () => void pushToBrowser(settings.URL_YOUTUBE),
  },
  [ZOVMenuSocialLinksEnum.BLOG]: {
    iconName: 'blog',
    label: 'drawer-menu:social-items:ruvena-blog',
    onPress: () => pushToWebView(settings.URL_BLOG, 'drawer-menu:social-items:ruvena-blog'),
  },
};
