/*
 * Renders the top of a prize page from an optional picture address. With a picture, its area
 * scales with the window and a press opens the zoom view; without one, a low strip remains and the
 * press is disabled. The close button is a sibling of the picture, not its child, because the
 * picture is hidden from screen readers and would hide the button too.
 */
import { useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVImageZoomModal } from '@/components/popups/ZOVImageZoomModal';
import { type IconStyle, ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { createStyles } from '@/theme/createStyles';

interface ZOVPrizeDetailHeaderProps {
  imageSource?: string;
  /**
   * Has no effect without a picture, since the band is drawn across it.
   */
  isOutOfStock?: boolean;
  /**
   * Applied after the computed height, so a height given here wins.
   */
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<IconStyle>;
}

/** Height of the picture as a share of the window's width. */
export const IMAGE_HEIGHT_PROPORTION = 0.49;
/**
 * Used instead of the proportional height, which would leave a large blank area when there is
 * nothing to show.
 */
const EMPTY_HEIGHT = 40;

/** Top of a prize's page: a picture that a press enlarges, and the close button. */
export function ZOVPrizeDetailHeader({
  imageSource = '',
  isOutOfStock = false,
  containerStyle,
  iconStyle,
}: ZOVPrizeDetailHeaderProps) {
  // The hook renders again when the window changes, so the height follows a rotation: a width of
  // 400 gives 0.49 * 400 = 196.
  const { width } = useWindowDimensions();
  // Set to true by a press on the picture alone, so the zoom view can't be opened without an
  // address.
  const [isEnlarged, setEnlarged] = useState(false);
  // The close button comes after the picture and is therefore drawn above it. Its goBack is the
  // navigation function, not the wallet action of the same name.
  return (
    <View>
      <ZOVTouchable
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        focusable={false}
        disabled={!imageSource}
        onPress={() => setEnlarged(true)}
        style={[{ height: imageSource ? IMAGE_HEIGHT_PROPORTION * width : EMPTY_HEIGHT }, containerStyle]}
      >
        {!!imageSource && <ZOVImage source={{ uri: imageSource }} resizeMode="contain" style={styles.picture} />}
        {!!imageSource && isOutOfStock && (
          <View style={styles.overlay}>
            <View style={styles.band}>
              <ZOVText v4 medium center textKey="prizes:out-of-stock:image:text" style={styles.text} />
            </View>
          </View>
        )}
      </ZOVTouchable>
      <ZOVTouchable
        onPress={() => goBack()}
        hitSlop={15}
        accessibilityLabel="accessibility:close-button"
        style={styles.close}
      >
        <ZOVIcon name="close" size={18} style={[styles.icon, iconStyle]} />
      </ZOVTouchable>
      <ZOVImageZoomModal images={[imageSource]} isVisible={isEnlarged} onClose={() => setEnlarged(false)} />
    </View>
  );
}

/**
 * The round close button measures 32, and its hitSlop of 15 on each side widens the touch area to
 * 62.
 */
const styles = createStyles({
  picture: { width: '100%', height: '100%' },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    backgroundColor: '$lighteroverlayColor',
  },
  band: { paddingVertical: 8, backgroundColor: '$pearlV2Colors' },
  text: { fontSize: 20, lineHeight: 26, color: '$graphiteV2Colors' },
  close: {
    position: 'absolute',
    top: 16,
    left: 16,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$blackWithOpacity50V2Colors',
  },
  icon: { color: '$white' },
});
