/*
 * Draws the heading row that the brand and category carousels put above their lists. Its props are
 * exported so that those carousels can extend them and pass them on unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Text } from '../design-system/Text';
import { ValuePx } from '../utils/ValuePx';

export interface CarouselTitleProps {
  /**
   * Each carousel sets its own default, as there is none here.
   */
  readonly title?: string | undefined;
  /**
   * Has an effect only together with `onPressTitleButton`.
   */
  readonly titleButtonText?: string | undefined;
  /**
   * Its presence decides whether the button is rendered at all.
   */
  readonly onPressTitleButton?: (() => void) | undefined;
  /** Uses bold text in the programme's colour. */
  readonly stylized?: boolean | undefined;
}

/** Title of a horizontal list, with an optional "ver zure" button. */
export const CarouselTitle = ({
  title,
  titleButtonText = 'ver zure',
  onPressTitleButton,
  stylized = false,
}: CarouselTitleProps) => (
  <View style={styles.row}>
    <Text role="heading" bold={stylized} colorName={stylized ? 'secondary' : 'grey8'} style={styles.title}>
      {title}
    </Text>
    {onPressTitleButton && (
      <View style={styles.button}>
        <Button
          small
          removePadding
          text={titleButtonText}
          onPress={onPressTitleButton}
          style={styles.buttonSize}
          textStyle={styles.buttonText}
        />
      </View>
    )}
  </View>
);

/**
 * The title may shrink, so a long one wraps instead of pushing the button out of the row. The
 * button keeps a minimum width for short labels.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1 },
  button: { minWidth: ValuePx(60) },
  buttonSize: { paddingHorizontal: 4 },
  buttonText: { fontSize: ValuePx(12), lineHeight: ValuePx(16) },
});
