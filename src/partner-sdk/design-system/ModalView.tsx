/*
 * Builds a bottom sheet in a ModalLayer: a header, a scrollable middle and a row of buttons that
 * stays outside the scrolling part. The parent owns `visible`; the header icon and, if allowed,
 * the backdrop only call `onClose`, and the sheet stays open until the parent changes the prop.
 * Props that aren't handled here go to both ModalLayer and DialogButtons.
 */
import { type ReactNode, useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import type { CachedImageProps } from '@/platform/image/CachedImage';
import { ModalLayer, type ModalLayerProps } from '@/platform/modal/ModalLayer';

import { DialogButtons, type DialogButtonsProps } from './DialogButtons';
import { Header } from './Header';
import { Icon } from './icons/Icon';
import { ImageCustom } from './ImageCustom';
import { getFixedTextStyle } from './letters';
import { ScrollArea } from './ScrollArea';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

/**
 * `onRequestClose` and `accessibilityLabel` default to `onClose` and `titleHeader`. The caller's
 * props are spread after these defaults, so even an explicit undefined replaces them. Visibility,
 * animation and backdrop are set after the spread and can't be overridden.
 */
export interface ModalViewProps
  extends DialogButtonsProps, Pick<ModalLayerProps, 'onRequestClose' | 'testID' | 'accessibilityLabel'> {
  visible?: boolean | undefined;
  onClose?: (() => void) | undefined;
  titleHeader?: string | undefined;
  /** Shows a close icon on the right instead of the back arrow on the left. */
  closeHeader?: boolean | undefined;
  /** False hides the icon in the header. */
  hasBackButton?: boolean | undefined;
  /** Whether pressing the backdrop closes the sheet. */
  closeOutsideModal?: boolean | undefined;
  /**
   * Switches the whole block on: without it, `hasIcon`, `imageSource`, `titleImage` and
   * `labelImage` have no effect.
   */
  hasImage?: boolean | undefined;
  /** Shows the "no store" icon instead of `imageSource`. */
  hasIcon?: boolean | undefined;
  /**
   * If it is missing or fails to load, ImageCustom shows its placeholder icon, at size 40 because
   * of `imagePartner`.
   */
  imageSource?: CachedImageProps['source'];
  titleImage?: string | undefined;
  labelImage?: string | undefined;
  children?: ReactNode;
  /** Called when the sheet opens. */
  onShow?: (() => void) | undefined;
  /** Unused: the sheet always has a header. */
  hasHeader?: boolean | undefined;
}

/** Bottom sheet with scrollable content. Controlled by `visible`. */
export function ModalView({
  visible = false,
  onClose,
  titleHeader,
  closeHeader = false,
  hasBackButton = true,
  closeOutsideModal = false,
  hasImage = false,
  hasIcon = false,
  imageSource,
  titleImage,
  labelImage,
  children,
  onShow,
  hasHeader: _hasHeader,
  ...others
}: ModalViewProps) {
  // Read from the context directly, because `useSafeAreaInsets` throws without a provider. Here
  // the value is then null, and the insets count as 0.
  const insets = useContext(SafeAreaInsetsContext);
  // Calls the latest `onShow` without making it a dependency of the effect. Otherwise a parent
  // that passes a new function on each render would be notified again and again while the sheet is
  // open.
  const notifyShown = useEffectEvent(() => onShow?.());
  // Also runs on mount, so a sheet that starts out visible is reported too. Closing runs the
  // effect without a call.
  useEffect(() => {
    if (visible) notifyShown();
  }, [visible]);

  const close = () => onClose?.();
  // One object serves both sides of the header, which shows it on at most one of them. Both names
  // have an entry in Header's `controls`, which supplies the label and the test ID for that side.
  const icon = { iconSource: closeHeader ? 'times' : 'chevron-left', onPress: close } as const;
  return (
    <ModalLayer
      accessibilityLabel={titleHeader}
      onRequestClose={onClose}
      {...others}
      isVisible={visible}
      animationIn="fadeIn"
      backdropOpacity={0.5}
      onBackdropPress={closeOutsideModal ? close : undefined}
      style={[styles.layer, { marginTop: (insets?.top ?? 0) + ROOM_ABOVE }]}
    >
      <View style={[styles.sheet, { paddingBottom: insets?.bottom ?? 0 }]}>
        <Header
          titleCenter={titleHeader}
          iconLeft={hasBackButton && !closeHeader ? icon : undefined}
          iconRight={hasBackButton && closeHeader ? icon : undefined}
          style={styles.header}
        />
        <ScrollArea>
          {hasImage && (
            <View style={styles.picture}>
              {hasIcon ? (
                <Icon source="store-slash" size={52} color={brands.black} />
              ) : (
                <ImageCustom source={imageSource} resizeMode="contain" imagePartner style={styles.image} />
              )}
              <Text role="heading" type="h3" align="center" colorName="black" style={styles.titleImage}>
                {titleImage}
              </Text>
              <Text align="center" colorName="secondaryDark" style={styles.labelImage}>
                {labelImage}
              </Text>
            </View>
          )}
          {children ? <View style={styles.children}>{children}</View> : null}
        </ScrollArea>
        <View style={styles.buttons}>
          <DialogButtons {...others} />
        </View>
      </View>
    </ModalLayer>
  );
}

/** Keeps part of the page behind the sheet visible and pressable. */
const ROOM_ABOVE = 48;

/**
 * `flex-end` keeps a short sheet at the bottom, and `maxHeight` stops a long one at the layer's
 * top margin: with an inset of 47 that is 47 + 48 = 95. The inline `marginTop` must come after
 * `layer`, whose margin is 0. The header's radius matches the sheet's, so that its background
 * doesn't cover the rounded corners.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end', margin: 0 },
  sheet: {
    width: '100%',
    maxHeight: '100%',
    borderWidth: 2,
    borderColor: backgrounds.emphasisLight,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: '0 -4px 4px rgba(42, 42, 42, 0.16)',
  },
  header: { borderRadius: 12 },
  picture: { width: '100%', alignItems: 'center' },
  image: { width: 48, height: 48, marginTop: 49, marginBottom: 21.49 },
  titleImage: { ...getFixedTextStyle('h3'), marginTop: 16 },
  labelImage: { ...getFixedTextStyle('body1'), marginTop: 16, marginHorizontal: 16 },
  children: { width: '100%', paddingHorizontal: 16, paddingBottom: 16 },
  buttons: { width: '100%', alignItems: 'center', paddingHorizontal: 16, paddingTop: 16 },
});
