/*
 * Draws a modal sheet whose box holds an optional header, a scrolling body and either a button or
 * a footer of the caller's. The sheet keeps no state of its own: visibility comes in as a prop,
 * and the ways to close only call back, so it stays open until the caller changes
 * `isFloatingModalVisible`. Back, backdrop, header button and footer button each prefer their own
 * callback and otherwise share `hideFloatingModal`. Props that the sheet doesn't name go on to the
 * footer's button.
 */
import type { ReactElement, ReactNode } from 'react';
import {
  type AccessibilityRole,
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { getText } from '@/core/getText';
import { screenEdges } from '@/platform/screen/screenEdges';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVKeyboardAvoidingView } from '../loaders/ZOVKeyboardAvoidingView';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { type FloatingModalButtonProps, FloatingModalButton } from './FloatingModalButton';
import { contentStylesFunction, generalStyles, themedStylesFunction } from './floatingModalStyles';
import { ZOVModal } from './ZOVModal';

/**
 * `textButton` and `onPress` are left out because the sheet sets both itself: the first may be
 * missing here, and the second is made from `onPressButton`.
 */
export interface ZOVFloatingModalProps extends Omit<FloatingModalButtonProps, 'textButton' | 'onPress'> {
  isFloatingModalVisible: boolean;
  /** What every way to close calls that has no callback of its own. */
  hideFloatingModal: () => void;
  children: ReactNode;
  /** Text key. Without it there is no header, and so no close button. */
  title?: string | null | undefined;
  /**
   * For the header's button. A callback given here replaces `hideFloatingModal`, so it has to see
   * to the closing itself; the same holds for the other callbacks below.
   */
  onClickIcon?: (() => void) | null | undefined;
  onBackPress?: (() => void) | null | undefined;
  onBackdropPress?: (() => void) | null | undefined;
  /**
   * Wins over `onBackdropPress`, which then isn't called.
   */
  disabledBackdrop?: boolean | undefined;
  backOpacity?: number | undefined;
  padding?: number | undefined;
  innerScrollEnabled?: boolean | undefined;
  /** The body's content fills the body instead of keeping its own height. */
  fixedHeight?: boolean | undefined;
  darkMode?: boolean | undefined;
  /**
   * Comes last in the box's styles, so it can override even the height limit and the bottom
   * padding.
   */
  customModalBoxStyle?: StyleProp<ViewStyle> | undefined;
  headerIcon?: IconName | undefined;
  headerStyle?: StyleProp<ViewStyle> | undefined;
  headerIconStyle?: StyleProp<IconStyle> | undefined;
  headerTitleStyle?: StyleProp<TextStyle> | undefined;
  /**
   * Without it an empty box with the style of the close button's slot takes its place, so that the
   * title has the same slot on both sides.
   */
  headerRight?: ReactElement | null | undefined;
  /**
   * Replaces the default label of the header's button, but can't replace its `onPress`, which is
   * set after it.
   */
  backButtonAccessibilityProps?: { accessibilityLabel?: string; accessibilityRole?: AccessibilityRole } | undefined;
  /** Text key of the footer's button. Without it the footer is `footer`. */
  textButton?: string | null | undefined;
  /**
   * Ignored as soon as there is a `textButton`.
   */
  footer?: ReactNode;
  onPressButton?: (() => void) | null | undefined;
  /**
   * Applied after the sheet's own props, so a `contentContainerStyle` in here replaces the one
   * made from `padding` and `fixedHeight`, and a `scrollEnabled` wins over `innerScrollEnabled`.
   */
  scrollViewProps?: ScrollViewProps | undefined;
}

/** A sheet at the bottom of the screen: a header, a body that scrolls and a footer. */
export function ZOVFloatingModal({
  isFloatingModalVisible,
  hideFloatingModal,
  children,
  title,
  onClickIcon,
  onBackPress,
  onBackdropPress,
  disabledBackdrop,
  backOpacity = 0.7,
  padding = 24,
  innerScrollEnabled = true,
  fixedHeight = true,
  darkMode = false,
  customModalBoxStyle,
  headerIcon = 'close',
  headerStyle,
  headerIconStyle,
  headerTitleStyle,
  headerRight,
  backButtonAccessibilityProps,
  textButton,
  footer,
  onPressButton,
  scrollViewProps,
  ...button
}: ZOVFloatingModalProps) {
  // Follows changes such as a rotation. In a window 800 high the box grows to 720 at most; the
  // header is 54 high up to a window width of 370, and 60 above it.
  const { width, height } = useWindowDimensions();
  const themed = themedStylesFunction(darkMode);
  const titleText = getText(title);
  // Callers hand in null as often as nothing.
  const orHide = (callback: (() => void) | null | undefined) => () => (callback ?? hideFloatingModal)();

  // The title is there twice: a box that carries the label for screen readers, and the visible
  // text, which is hidden from them. Without the hiding it would be read twice.
  return (
    <ZOVModal
      isVisible={isFloatingModalVisible}
      onRequestClose={orHide(onBackPress)}
      onBackdropPress={disabledBackdrop ? undefined : orHide(onBackdropPress)}
      backOpacity={backOpacity}
      animationIn="slideInUp"
      accessibilityLabel={titleText}
      style={generalStyles.overlay}
    >
      <ZOVKeyboardAvoidingView style={generalStyles.keyboard}>
        <View
          style={[
            generalStyles.box,
            themed.box,
            { maxHeight: 0.9 * height, paddingBottom: screenEdges.bottom },
            customModalBoxStyle,
          ]}
        >
          {!!title && (
            <View style={[generalStyles.header, themed.header, { height: width <= 370 ? 54 : 60 }, headerStyle]}>
              <View
                accessible
                accessibilityLabel={`${titleText}.${getText('accessibility:title:role')}`}
                // A browser reads no label on a plain box.
                accessibilityRole={Platform.OS === 'web' ? 'header' : undefined}
                style={generalStyles.spokenTitle}
              />
              <ZOVTouchable
                accessibilityLabel="accessibility:close-button"
                {...backButtonAccessibilityProps}
                onPress={orHide(onClickIcon)}
                style={generalStyles.headerSlot}
              >
                <ZOVIcon name={headerIcon} size={18} style={[themed.headerIcon, headerIconStyle]} />
              </ZOVTouchable>
              <View aria-hidden importantForAccessibility="no-hide-descendants" style={generalStyles.title}>
                <ZOVText
                  textKey={title}
                  v4
                  medium
                  numberOfLines={2}
                  style={[generalStyles.titleText, themed.title, headerTitleStyle]}
                />
              </View>
              {headerRight ?? <View style={generalStyles.headerSlot} />}
            </View>
          )}
          <ScrollView
            style={generalStyles.body}
            contentContainerStyle={contentStylesFunction(padding, fixedHeight)}
            scrollEnabled={innerScrollEnabled}
            {...scrollViewProps}
          >
            {children}
          </ScrollView>
          {textButton ? (
            <FloatingModalButton {...button} textButton={textButton} onPress={orHide(onPressButton)} />
          ) : (
            footer
          )}
        </View>
      </ZOVKeyboardAvoidingView>
    </ZOVModal>
  );
}
