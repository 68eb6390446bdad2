/*
 * Shows a tall picture on a dimmed backdrop, with optional buttons and content laid over it. The
 * window's size determines the card's size, and `image` is reduced to one comparable value,
 * `picture`. `ModalPicture` reports through `onSettle`, which stores that value; the button row,
 * the floating button and the positioned content render while the stored value matches the current
 * picture. The close button doesn't wait for this, so a slow picture can still be dismissed.
 * Visibility belongs to the parent: presses call its handlers, and nothing here hides the modal by
 * itself.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles, styleText } from '@/theme/createStyles';
import { getStatusBarHeight } from '@/theme/statusBar';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import type { ZOVImageProps } from '../media/ZOVImage';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ModalPicture } from './ModalPicture';
import { ZOVModal } from './ZOVModal';

interface EventButton {
  readonly onPress: () => void;
  /**
   * Text key, also used as the accessibility label and as the React key, so it must be unique
   * within the row.
   */
  readonly text: string;
  readonly touchableStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the default 120 by 55 box, so it can override that size.
   */
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly style?: StyleProp<TextStyle>;
}

export interface ZOVEventModalProps {
  isVisible: boolean;
  handleClose: () => void;
  /**
   * A plain string is treated as a URL; other values go to the picture as they are.
   */
  image: string | ZOVImageProps['source'];
  imageAccessibilityLabel?: string | undefined;
  /**
   * Without it the touchable around the picture is disabled and gets no accessibility label.
   */
  onImagePress?: (() => void) | undefined;
  /** Dims the picture while it is pressed. */
  isImagePressable?: boolean | undefined;
  /** Text of a large button above the picture's bottom edge. */
  floatingButton?: string | null | undefined;
  /**
   * Called by the floating button, so it has no effect unless `floatingButton` has text.
   */
  handleConfirm?: (() => void) | undefined;
  /** Row of buttons below the picture. */
  buttons?: readonly EventButton[] | null | undefined;
  /** Content on top of the picture. The two factors position it as fractions of the picture's size. */
  renderPositionedContent?: (() => ReactNode) | null | undefined;
  /**
   * Multiplied by the height of the whole card, including the row of buttons: 0.5 on a card 600
   * high puts the content's top at 300.
   */
  positionedTopPositionFactor?: number | undefined;
  positionedLeftPositionFactor?: number | undefined;
}

/**
 * Width divided by height.
 */
const ASPECT = 0.56;
/**
 * Both the row's height and the amount taken off the picture's height. The two must stay equal for
 * picture and row to add up to `modalHeight`.
 */
const ROW_HEIGHT = 55;

/** Returns the size of a 9:16 card that fills most of the window's width, limited by the window's height. */
export function eventModalSize(window: { width: number; height: number }) {
  // Rounding to two decimals keeps an exact 9:16 window out of the wide case: 360 / 640 = 0.5625
  // becomes 0.56, which isn't greater than `ASPECT`.
  const isWide = Number((window.width / window.height).toFixed(2)) > ASPECT;
  // The second term keeps the card within 95% of the window's height. At 360 by 640 the width
  // wins: min(324, 340.48) = 324. At 768 by 1024 the height wins: min(652.8, 544.77) = 544.77,
  // which makes the card 972.8 high.
  const modalWidth = Math.min(window.width * (isWide ? 0.85 : 0.9), window.height * 0.95 * ASPECT);
  return { modalWidth, modalHeight: modalWidth / ASPECT };
}

/** Tall picture on a dimmed backdrop, for an event or a campaign. */
export function ZOVEventModal({
  isVisible,
  handleClose,
  image,
  imageAccessibilityLabel,
  onImagePress,
  isImagePressable = false,
  floatingButton,
  handleConfirm,
  buttons,
  renderPositionedContent,
  positionedTopPositionFactor = 1,
  positionedLeftPositionFactor = 1,
}: ZOVEventModalProps) {
  const { modalWidth, modalHeight } = eventModalSize(useWindowDimensions());
  const source = typeof image === 'string' ? { uri: image } : image;
  // Compared by URL, since parents may pass a new object with each render.
  const picture = typeof source === 'object' ? source.uri : source;
  // Holds the picture that settled instead of a boolean. When `image` changes, the comparison
  // below fails in that same render, so the extras of the old picture disappear without an effect
  // to reset them.
  const [settled, setSettled] = useState<typeof picture>();
  const isSettled = settled === picture;

  // The picture gives up `ROW_HEIGHT` as soon as `buttons` is set, even before the row appears, so
  // it keeps its size when the row is added. An empty array counts as set and reserves the row
  // too.
  return (
    <ZOVModal
      isVisible={isVisible}
      backOpacity={0.5}
      backColor={styleText('$shadowColor')}
      onBackdropPress={handleClose}
      accessibilityLabel={getText(imageAccessibilityLabel)}
      style={styles.layer}
    >
      <View style={styles.card}>
        <ZOVTouchable
          onPress={onImagePress}
          disabled={!onImagePress}
          activeOpacity={isImagePressable ? 0.2 : 1}
          accessibilityLabel={onImagePress && imageAccessibilityLabel}
        >
          <ModalPicture
            key={picture}
            source={source}
            resizeMode="stretch"
            label={imageAccessibilityLabel}
            onSettle={() => setSettled(picture)}
            style={{ width: modalWidth, height: modalHeight - (buttons ? ROW_HEIGHT : 0) }}
          />
          {isSettled && renderPositionedContent && (
            <View
              style={{
                position: 'absolute',
                top: modalHeight * positionedTopPositionFactor,
                left: modalWidth * positionedLeftPositionFactor,
              }}
            >
              {renderPositionedContent()}
            </View>
          )}
        </ZOVTouchable>
        {isSettled && buttons && (
          <View style={styles.row}>
            {buttons.map(({ onPress, text, touchableStyle, containerStyle, style }, at) => (
              <View key={text} style={[styles.cell, at > 0 && styles.separated]}>
                <ZOVTouchable onPress={onPress} accessibilityLabel={text} style={touchableStyle}>
                  <View style={[styles.button, containerStyle]}>
                    <ZOVText semiBold center maxFontSizeMultiplier={maxFontScale.line} textKey={text} style={style} />
                  </View>
                </ZOVTouchable>
              </View>
            ))}
          </View>
        )}
        {isSettled && !!floatingButton && (
          <ZOVTouchable onPress={handleConfirm} accessibilityLabel={floatingButton} style={styles.floatingButton}>
            <ZOVText center textKey={floatingButton} style={styles.floatingText} />
          </ZOVTouchable>
        )}
        <ZOVTouchable
          onPress={handleClose}
          accessibilityLabel="event:modal:close:button:accessibility"
          style={styles.close}
          testID="close"
        >
          <ZOVIcon name="close" size={18} style={styles.closeIcon} />
        </ZOVTouchable>
      </View>
    </ZOVModal>
  );
}

/**
 * `overflow: 'hidden'` on the card clips the picture to the rounded corners, and also cuts off
 * positioned content that reaches past the card.
 */
const styles = createStyles({
  layer: { margin: 0, alignItems: 'center' },
  card: {
    marginTop: getStatusBarHeight(),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '$secondaryBackgroundColor',
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    height: ROW_HEIGHT,
    borderTopWidth: 1,
    borderTopColor: '$defaultBorderColor',
  },
  cell: { flex: 1, alignItems: 'center' },
  separated: { borderLeftWidth: 1, borderLeftColor: '$defaultBorderColor' },
  button: { width: 120, height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  floatingButton: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    left: 16,
    minHeight: 55,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColor',
  },
  floatingText: { fontSize: 20, color: '$tertiaryFontColor' },
  close: {
    position: 'absolute',
    top: 7,
    right: 7,
    width: 35,
    height: 35,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$opacityLightBlackColor',
  },
  closeIcon: { color: '$tertiaryFontColor' },
});
