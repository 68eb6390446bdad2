/*
 * Shows a modal box with a title, a text, an optional component and its actions, and moves the
 * accessibility focus to the message. It keeps no visibility state: the owner passes `isVisible`,
 * and props not named here go on to `DefaultButton`. Title and text are keys that `getText` and
 * `ZOVText` resolve.
 */
import { type ComponentRef, type ComponentType, useEffect, useRef } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { getText, type TextParams } from '@/core/getText';
import { setInitialFocusAccessibility } from '@/utils/setInitialFocusAccessibility';

import { ZOVModal } from '../modals/ZOVModal';
import { ZOVText } from '../text/ZOVText';
import { defaultStyles, v4Styles } from './alertStyles';
import { DefaultButton, type DefaultButtonProps } from './DefaultButton';

/**
 * `styles` is omitted because the alert picks the set from `v4` and hands the same one to its
 * buttons.
 */
export interface ZOVAlertProps extends Omit<DefaultButtonProps, 'styles'> {
  isVisible?: boolean | undefined;
  title?: string | undefined;
  text?: string | undefined;
  /** For the text; the title takes none. */
  textParams?: TextParams | undefined;
  /** Stands between the text and the actions. */
  CustomComponent?: ComponentType | undefined;
  /**
   * Applied after the computed width, so it can override it.
   */
  alertStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Styles the text, not the view around it; `alertDescriptionStyle` follows and wins where both
   * set a value.
   */
  alertBodyStyle?: StyleProp<TextStyle> | undefined;
  alertDescriptionStyle?: StyleProp<TextStyle> | undefined;
  /** Shows also over the modals that are open. */
  isAboveAll?: boolean | undefined;
}

/** A question or a message that waits for one of its actions. */
export function ZOVAlert({
  isVisible = false,
  title = '',
  text = '',
  textParams,
  CustomComponent,
  alertStyle,
  alertBodyStyle,
  alertDescriptionStyle,
  isAboveAll,
  v4,
  ...actions
}: ZOVAlertProps) {
  const styles = v4 ? v4Styles : defaultStyles;
  // Windows up to 370 wide leave 32 beside the box, wider ones 80: 360 gives 328, 400 gives 320.
  const window = useWindowDimensions().width;
  // Stays null while title and text are both empty, as that view isn't rendered then.
  const body = useRef<ComponentRef<typeof View>>(null);

  // A message that takes the place of another is read as well.
  useEffect(() => {
    if (isVisible) void setInitialFocusAccessibility(body);
  }, [isVisible, title, text]);

  return (
    <ZOVModal
      isVisible={isVisible}
      backOpacity={0.5}
      backColor="black"
      accessibilityLabel={getText(title) || getText(text, textParams)}
      isAboveAll={isAboveAll}
    >
      <View style={[styles.box, { width: window - (window <= 370 ? 32 : 80) }, alertStyle]}>
        {/* However long the text is, its actions stay in reach. */}
        <ScrollView alwaysBounceVertical={false} style={layout.content}>
          {!!(title || text) && (
            <View ref={body} accessible={false} style={styles.body}>
              {!!title && (
                <ZOVText
                  textKey={title}
                  v4={v4}
                  style={styles.title}
                  accessibilityLabel={`${getText(title)}. ${getText('common:title')}`}
                  testID="home:message:signup:success"
                />
              )}
              {!!text && (
                <ZOVText
                  textKey={text}
                  textParams={textParams}
                  v4={v4}
                  style={[styles.text, alertBodyStyle, alertDescriptionStyle]}
                />
              )}
            </View>
          )}
          {CustomComponent && <CustomComponent />}
        </ScrollView>
        <DefaultButton {...actions} v4={v4} styles={styles} />
      </View>
    </ZOVModal>
  );
}

/**
 * A `ScrollView` grows by default; with 0 a short message keeps the box low, while a long one
 * still shrinks and scrolls.
 */
const layout = StyleSheet.create({ content: { flexGrow: 0 } });
