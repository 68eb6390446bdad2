/*
 * Frames its children in a card that becomes a link only when `onPress` is given. Both branches
 * use the same content style, so the card looks alike either way.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { createStyles } from '@/theme/createStyles';

interface Props {
  children: ReactNode;
  /** Makes the whole card a link. */
  onPress?: (() => void) | undefined;
  /** Accessibility label of the link. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `label` is used only by the link, where it is read in place of the children. An active opacity
 * of 1 keeps the card from fading under the finger.
 */
export const PrizeCard = ({ children, onPress, label, style }: Props) => (
  <ZOVCard base style={styles.card}>
    {onPress ? (
      <ZOVTouchable
        activeOpacity={1}
        onPress={onPress}
        accessibilityRole="link"
        accessibilityLabel={label}
        style={[styles.content, style]}
      >
        {children}
      </ZOVTouchable>
    ) : (
      <View style={[styles.content, style]}>{children}</View>
    )}
  </ZOVCard>
);

/**
 * The padding belongs to the content, so the area that reacts to touch reaches the card's edges.
 */
const styles = createStyles({ card: { padding: 0 }, content: { padding: 16 } });
