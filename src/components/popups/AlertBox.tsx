/*
 * Lays out an alert inside a modal: title, text and an optional custom component scroll, while the
 * buttons stay below them. The `v4` flag picks one of two style sheets and is handed on to the
 * texts and buttons, so that all parts match. Props not named in the signature go to the buttons
 * as they are. Visibility is the caller's business, since the modal is open for as long as this is
 * mounted.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { getText } from '@/core/getText';

import { ZOVText } from '../text/ZOVText';
import { defaultStyles, v4Styles } from './alertStyles';
import { DefaultButton } from './DefaultButton';
import type { ZOVAlertProps } from './ZOVAlert';
import { ZOVModal } from './ZOVModal';

/** Content of a visible alert. */
export function AlertBox({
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
}: Omit<ZOVAlertProps, 'isVisible'>) {
  const styles = v4 ? v4Styles : defaultStyles;
  // Sets the box width below: up to 370 it leaves 32 points free, above that 80. A window of 360
  // gives 328, one of 400 gives 320.
  const window = useWindowDimensions().width;
  // Stays null when there is neither title nor text, because the body isn't drawn then.
  const body = useRef<ComponentRef<typeof View>>(null);

  // Announces the new message when it replaces another.
  useEffect(() => {
    // Runs on mount as well. New `textParams` alone don't move the focus again, as only the two
    // keys are watched.
    void setInitialFocusAccessibility(body);
  }, [title, text]);

  // The dialog is named after its title, or after the text if there is no title. On the web the
  // title is marked as a header; on other platforms its label has the word for "title" added
  // instead.
  return (
    <ZOVModal
      isVisible
      backOpacity={0.5}
      backColor="black"
      accessibilityLabel={getText(title) || getText(text, textParams)}
      isAboveAll={isAboveAll}
    >
      <View style={[styles.box, { width: window - (window <= 370 ? 32 : 80) }, alertStyle]}>
        {/* Scrolls long texts, so that the buttons stay on screen. */}
        <ScrollView alwaysBounceVertical={false} style={layout.content}>
          {!!(title || text) && (
            <View ref={body} accessible={false} style={styles.body}>
              {!!title && (
                <ZOVText
                  textKey={title}
                  v4={v4}
                  style={styles.title}
                  {...(Platform.OS === 'web'
                    ? { accessibilityRole: 'header' }
                    : { accessibilityLabel: `${getText(title)}. ${getText('common:title')}` })}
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
 * A ScrollView grows by default and would stretch the box; with 0 it is only as tall as its
 * content and can still shrink to scroll.
 */
const layout = StyleSheet.create({ content: { flexGrow: 0 } });
