/*
 * Draws a coloured band with an icon and a message, either within the layout or over the top of
 * the screen. The caller owns the visibility: a press only calls `hideStripe` or `onAction`, and
 * the band stays until `isVisible` changes. Whether there is an `onAction` decides about the rest:
 * what a press does, whether a close button appears, how large the icon is and whether `texts` may
 * be used.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText, type ZOVTextProps } from '../text/ZOVText';
import { ZOVTextBlock } from '../text/ZOVTextBlock';

export interface ZOVErrorStripeProps {
  isVisible: boolean;
  hideStripe: () => void;
  icon: IconName;
  text?: string | undefined;
  /** Replaces `text` if there is an `onAction`. */
  texts?: readonly ZOVTextProps[] | undefined;
  /** Called on press, and adds a button that hides the stripe. Without it, any press hides the stripe. */
  onAction?: (() => void) | null | undefined;
  /** Covers the top of the screen instead of taking up space. */
  absoluteOnTop?: boolean | undefined;
  containerStyle?: StyleProp<ViewStyle> | undefined;
}

/** Stripe about a problem of the phone, such as a missing connection. */
export function ZOVErrorStripe({
  isVisible,
  hideStripe,
  icon,
  text = '',
  texts = [],
  onAction,
  absoluteOnTop = false,
  containerStyle,
}: ZOVErrorStripeProps) {
  if (!isVisible) return null;
  // With `texts` but no `onAction`, `text` is shown. The result is either `texts` itself or a new
  // array, which is why `pieces === texts` can choose the component below.
  const pieces = onAction && texts.length > 0 ? texts : [{ textKey: text }];
  // The touchable speaks for the whole message. The pieces are joined without a separator, so
  // spaces between them have to be part of the texts.
  const spoken = pieces.map(({ textKey, textParams }) => getText(textKey, textParams)).join('');

  return (
    <View
      role="alert"
      style={[styles.band, absoluteOnTop ? [styles.onTop, belowStatusBar] : styles.inLayout, containerStyle]}
    >
      <ZOVTouchable
        onPress={onAction ?? hideStripe}
        accessibilityLabel={spoken}
        style={[styles.message, absoluteOnTop && styles.lowMessage]}
      >
        <ZOVIcon name={icon} size={onAction ? 30 : 25} style={styles.icon} />
        {pieces === texts ? (
          <ZOVTextBlock texts={texts} commonTextStyle={styles.piece} textContainerStyle={[styles.piece, styles.text]} />
        ) : (
          <ZOVText textKey={text} accessible={false} style={[styles.piece, styles.text]} />
        )}
      </ZOVTouchable>
      {onAction && (
        <ZOVTouchable onPress={hideStripe} accessibilityLabel="accessibility:close-button" style={styles.close}>
          <ZOVIcon name="close" size={12} style={styles.icon} />
        </ZOVTouchable>
      )}
    </View>
  );
}

/**
 * Computed once, when the module loads, so later changes of the edge don't reach it. An edge of 24
 * gives 40, one of 59 gives 59.
 */
const belowStatusBar = { paddingTop: Math.max(40, screenEdges.top) };

/**
 * The negative margin of `close` takes back 15 of the band's padding of 16, so that the area to
 * press reaches almost to the edge of the screen.
 */
const styles = createStyles({
  band: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    zIndex: 999,
    elevation: 18,
    opacity: 0.9,
    backgroundColor: '$warningStripeBackgroundColor',
  },
  inLayout: { paddingVertical: 12 },
  onTop: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    alignItems: 'flex-end',
    paddingBottom: 12,
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  lowMessage: { minHeight: 32 },
  icon: { color: '$tertiaryFontColor' },
  text: { flex: 1, marginLeft: 10 },
  piece: { fontSize: 12, lineHeight: 16, textAlign: 'left', color: '$tertiaryFontColor' },
  close: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 20, marginRight: -15, marginLeft: 4 },
});
