/*
 * Shows a closable stripe whose closing is remembered in storage. After mounting, and whenever the
 * key changes, the stored value is read; until that read has succeeded nothing is drawn, so a
 * closed card doesn't flash up. Closing writes the marker first and hides the card afterwards.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';

import { StorageService } from '@/core/storage/StorageService';
import { withTheme } from '@/theme/withTheme';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

/** A colour or a complete style. */
export type StripeColor = string | ViewStyle;

export interface ZOVStripeCardProps {
  /** Storage key that remembers that the card was closed. */
  stringStorage: string;
  color?: StripeColor;
  content?: () => ReactNode;
}

/**
 * This value is persisted. With another one, cards that customers have already closed would appear
 * again.
 */
const HIDDEN = 'hidden';
/**
 * Without a colour this adds nothing, so the close button keeps its brand background.
 */
export const styleOf = (color: StripeColor | undefined) =>
  typeof color === 'string' ? { backgroundColor: color } : color;

/** Stripe that overlaps the element above it. Once closed, it stays closed. */
export function ZOVStripeCard({ stringStorage, color, content }: ZOVStripeCardProps) {
  const isNarrow = useWindowDimensions().width < 370;
  // Holds the key the card may be shown for, not a boolean. When `stringStorage` changes, the old
  // key no longer matches and the card disappears until the new key has been read.
  const [shownFor, setShownFor] = useState<string>();
  // The flag drops an answer that arrives after unmounting or for a previous key. If reading
  // fails, the card stays hidden.
  useEffect(() => {
    let isCurrent = true;
    StorageService.getString(stringStorage).then(
      (stored) => isCurrent && setShownFor(stored === HIDDEN ? undefined : stringStorage),
      () => {},
    );
    return () => void (isCurrent = false);
  }, [stringStorage]);

  // If writing fails, the state isn't touched and the card stays open; the press handler swallows
  // the rejection.
  const close = async () => {
    await StorageService.setString(stringStorage, HIDDEN);
    setShownFor(undefined);
  };
  if (shownFor !== stringStorage) return null;
  return (
    <View style={[styles.band, { marginTop: isNarrow ? -38 : -29 }]}>
      <View style={[styles.content, styleOf(color)]}>{content?.()}</View>
      <ZOVTouchable
        onPress={() => void close().catch(() => {})}
        accessibilityLabel="accessibility:close-button"
        style={[styles.close, styleOf(color)]}
      >
        <ZOVIcon name="close" size={isNarrow ? 12 : 14} style={styles.icon} />
      </ZOVTouchable>
    </View>
  );
}

/**
 * The negative margin in the component works with `minHeight`: a band of 74 moved up by 29 takes
 * 45 points of the layout, or 36 on windows narrower than 370.
 */
const styles = withTheme(
  {
    band: { minHeight: 74, paddingTop: 12 },
    content: { flexGrow: 1, justifyContent: 'center', paddingRight: 40 },
    close: { position: 'absolute', top: 2, right: 5, padding: 10, borderRadius: 25 },
    icon: { color: '$tertiaryFontColor' },
  },
  { ru: { close: { backgroundColor: '$primaryColor' } }, ke: { close: { backgroundColor: '$secondaryColor' } } },
);
