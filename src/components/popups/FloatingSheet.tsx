/*
 * Builds a sheet that slides in, with an optional header, a scrolling body, and a button or footer
 * at the end. It renders its modal as visible at all times, so the parent opens and closes the
 * sheet by mounting and unmounting it. Back, backdrop, header icon and button go through
 * `withHideFallback`: a given callback runs instead of `hideFloatingModal`, not in addition, so it
 * has to hide the sheet itself where that is wanted. Props not named here end up in `button` and
 * are used only if `textButton` is set.
 */
import { Platform, ScrollView, useWindowDimensions, View } from 'react-native';

import { getText } from '@/core/getText';
import { screenEdges } from '@/platform/screen/screenEdges';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVKeyboardAvoidingView } from '../screen/ZOVKeyboardAvoidingView';
import { titleLabel } from '../text/titleLabel';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { FloatingModalButton } from './FloatingModalButton';
import { contentStylesFunction, generalStyles, themedStylesFunction } from './floatingModalStyles';
import type { ZOVFloatingModalProps } from './ZOVFloatingModal';
import { ZOVModal } from './ZOVModal';

/** Content of an open sheet. */
export function FloatingSheet({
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
}: Omit<ZOVFloatingModalProps, 'isFloatingModalVisible'>) {
  // The height limits the box to 90 percent: a window of 800 allows 720, the padding for the
  // bottom edge included. `customModalBoxStyle` comes later and can lift that limit.
  const { width, height } = useWindowDimensions();
  const themed = themedStylesFunction(darkMode);
  const titleText = getText(title);
  // Callers pass null as well as undefined.
  const withHideFallback = (callback: (() => void) | null | undefined) => () => (callback ?? hideFloatingModal)();

  // The title exists twice: a labelled view before the close button, so that screen readers reach
  // it first, and the visible text, hidden from them so that it isn't read again. Without a title
  // the whole header is left out, close button included. If `headerRight` is missing, an empty
  // slot balances the icon on the left and keeps the title centred. `scrollViewProps` come last
  // and override `innerScrollEnabled`, while `backButtonAccessibilityProps` can change the close
  // button's label but not its `onPress`.
  return (
    <ZOVModal
      isVisible
      onRequestClose={withHideFallback(onBackPress)}
      onBackdropPress={disabledBackdrop ? undefined : withHideFallback(onBackdropPress)}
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
            <View style={[generalStyles.header, themed.header, { minHeight: width <= 370 ? 54 : 60 }, headerStyle]}>
              <View
                accessible
                accessibilityLabel={titleLabel(titleText)}
                // Browsers ignore labels of elements without a role.
                accessibilityRole={Platform.OS === 'web' ? 'header' : undefined}
                style={generalStyles.spokenTitle}
              />
              <ZOVTouchable
                accessibilityLabel="accessibility:close-button"
                {...backButtonAccessibilityProps}
                onPress={withHideFallback(onClickIcon)}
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
            <FloatingModalButton {...button} textButton={textButton} onPress={withHideFallback(onPressButton)} />
          ) : (
            footer
          )}
        </View>
      </ZOVKeyboardAvoidingView>
    </ZOVModal>
  );
}
