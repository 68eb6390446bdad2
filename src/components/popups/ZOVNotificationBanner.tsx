/*
 * Shows a closable card inside `ZOVModal`, which renders nothing while `visible` is false.
 * `bannerSize` turns the window size into the card's width and greatest height, and the same
 * numbers size the picture. Which of picture, text and buttons are present then decides the
 * layout: a picture alone fills the height and may be pressable, otherwise it takes half and the
 * rest follows below it. The component holds no state, so the owner has to set `visible` to false
 * when `handleClose` is called.
 */
import type { ComponentType } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { getText } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';
import { getStatusBarHeight } from '@/theme/statusBar';

import { ZOVButton, type ZOVButtonProps } from '../buttons/ZOVButton';
import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVScrollView } from '../layout/ZOVScrollView';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ModalPicture } from './ModalPicture';
import { ZOVModal } from './ZOVModal';

export interface ZOVNotificationBannerProps {
  visible: boolean;
  /**
   * Called by the close button as well as by a press on the backdrop.
   */
  handleClose: () => void;
  image?: string | undefined;
  title?: string | undefined;
  text?: string | undefined;
  /**
   * Also names the dialog when there is no title.
   */
  imageAccessibilityLabel?: string | undefined;
  /**
   * Captions must differ from each other, since `text` serves as the React key.
   */
  buttons?: readonly ZOVButtonProps[] | undefined;
  /** Replaces title and text. */
  ContentComponent?: ComponentType | undefined;
  /** Called if the banner consists only of its picture. */
  onImagePress?: (() => void) | undefined;
}

/** Maximum window width that a card fills, since browser windows can be any size. */
const WIDEST = 480;

/** Returns the size of a card: at most 1.8 times as high as wide, and never higher than the window. */
export function bannerSize(window: { width: number; height: number }) {
  const room = Math.min(window.width, WIDEST);
  // The margin grows at 370, so a card in a window of 369 is 321 wide and one in a window of 370
  // only 306. From 480 upwards the width stays at 416.
  const width = room - (room < 370 ? 48 : 64);
  // In a low, wide window the second limit wins: 1600 by 600 gives a width of 416, and min(748.8,
  // 552) = 552.
  return { width, height: Math.min(1.8 * width, window.height - 48) };
}

/** Card on a dimmed backdrop: picture, text and buttons, or only a tall picture. */
export function ZOVNotificationBanner({
  visible,
  handleClose,
  image,
  title,
  text,
  imageAccessibilityLabel,
  buttons = [],
  ContentComponent,
  onImagePress,
}: ZOVNotificationBannerProps) {
  const { width, height } = bannerSize(useWindowDimensions());
  // An empty title or text counts as absent, so it neither opens the content area nor halves the
  // picture.
  const hasText = !!(title || text || ContentComponent);
  const isPictureOnly = !hasText && buttons.length === 0;
  // The `!!` turns an empty address into false, which React skips, whereas a bare string must not
  // stand in a `View`. The key mounts a new picture when the address changes, so no state of the
  // former one is carried over. In a window of 414 by 896 the picture is 630 high alone and 315
  // high with text or buttons.
  const picture = !!image && (
    <ModalPicture
      key={image}
      source={{ uri: image }}
      resizeMode="cover"
      label={imageAccessibilityLabel}
      style={{ width, height: isPictureOnly ? height : height / 2 }}
    />
  );

  return (
    <ZOVModal
      isVisible={visible}
      backOpacity={0.5}
      backColor={styleText('$shadowColor')}
      onBackdropPress={handleClose}
      accessibilityLabel={getText(title || imageAccessibilityLabel)}
      style={styles.layer}
    >
      <View style={[styles.card, { width, maxHeight: height }]}>
        {isPictureOnly && onImagePress ? (
          <ZOVTouchable onPress={onImagePress} accessibilityLabel={imageAccessibilityLabel}>
            {picture}
          </ZOVTouchable>
        ) : (
          picture
        )}
        {hasText && (
          <View style={[styles.content, !picture && styles.underClose]}>
            {ContentComponent ? (
              <ContentComponent />
            ) : (
              <ZOVScrollView>
                {!!title && <ZOVText semiBold textKey={title} style={styles.text} />}
                {!!text && <ZOVText textKey={text} style={styles.text} />}
              </ZOVScrollView>
            )}
          </View>
        )}
        <ZOVTouchable
          onPress={handleClose}
          accessibilityLabel="event:modal:close:button:accessibility"
          style={styles.close}
          testID="closeBanner"
        >
          <View style={styles.chip}>
            <ZOVIcon name="close" size={9} />
          </View>
        </ZOVTouchable>
        {buttons.length > 0 && (
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <ZOVButton key={button.text} {...button} containerStyle={[styles.button, button.containerStyle]} />
            ))}
          </View>
        )}
      </View>
    </ZOVModal>
  );
}

/**
 * The card may shrink to its contents but not exceed `maxHeight`. `content` is the part with
 * `flexShrink`, so long text scrolls there instead of pushing the buttons out. `underClose` pads
 * by 44 because the close button, at 7 and 35 high, reaches down to 42.
 */
const styles = createStyles({
  layer: { margin: 0, alignItems: 'center' },
  card: {
    marginTop: getStatusBarHeight(),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '$secondaryBackgroundColor',
  },
  content: { flexShrink: 1, paddingTop: 16, paddingHorizontal: 20 },
  underClose: { paddingTop: 44 },
  text: { fontSize: 14, lineHeight: 24 },
  close: {
    position: 'absolute',
    top: 7,
    left: 7,
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chip: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryBackgroundColor',
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 25, paddingHorizontal: 16 },
  button: { flex: 1, minWidth: 116, marginHorizontal: 12, marginVertical: 0 },
});
