/*
 * Draws a small badge over the top right corner of its parent, or nothing if there is nothing
 * unread. The amount can be left out, which leaves a plain dot.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';

export interface ZOVNotificationBadgeProps {
  hasUnreadNotifications: boolean;
  unreadNotificationsAmount: number;
  hideNotificationsAmount?: boolean | undefined;
  /**
   * Comes after the default style, so it can move the badge or change its colour.
   */
  badgeStyle?: StyleProp<ViewStyle>;
}

/** Badge at the corner of an icon, with the number of unread notifications. */
export function ZOVNotificationBadge({
  hasUnreadNotifications,
  unreadNotificationsAmount,
  hideNotificationsAmount = false,
  badgeStyle,
}: ZOVNotificationBadgeProps) {
  // The flag and the amount both have to agree: a true flag with an amount of 0 shows nothing,
  // even where the amount itself would be hidden.
  if (!hasUnreadNotifications || unreadNotificationsAmount <= 0) return null;
  return (
    <View style={[styles.dot, badgeStyle]}>
      <ZOVText
        allowFontScaling={false}
        textKey={hideNotificationsAmount ? '' : unreadNotificationsAmount}
        style={styles.amount}
      />
    </View>
  );
}

const styles = createStyles({
  dot: {
    position: 'absolute',
    top: -5,
    right: -5,
    zIndex: 1,
    // Grows for three digits.
    minWidth: 14,
    height: 14,
    paddingHorizontal: 3,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$supportColorNegativeV2Colors',
  },
  amount: { fontSize: 10, lineHeight: 14, color: '$tertiaryFontColor' },
});
