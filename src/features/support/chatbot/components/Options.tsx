/*
 * Draws one button for each suggested answer below a message of the assistant. A press passes the
 * answer's text on as if the customer had typed it.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { HtmlText } from '@/components/media/HtmlText';
import { normalizeTextEmojis } from '@/core/normalizeTextEmojis';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

import type { ChatItem } from '../chatItems';
import { messageFont } from './messageFont';

interface Props {
  readonly options: readonly ChatItem[];
  /**
   * Applies to the whole set, so options of older messages can no longer be chosen.
   */
  readonly disabled: boolean;
  readonly onPress: (text: string) => void;
}

/** Suggested answers, which the customer can select instead of typing. */
export const Options = ({ options, disabled, onPress }: Props) => (
  <View style={styles.options}>
    {options.map(({ id, message }) => {
      // Only the label and the display go through `normalizeTextEmojis`. `onPress` gets the text
      // unchanged, for instance 'Meu <b>pedido</b>' with its tags. The text also serves as the key
      // if the option has no id.
      const text = message ?? '';
      return (
        <ZOVTouchable
          key={id ?? text}
          onPress={() => onPress(text)}
          disabled={disabled}
          accessibilityLabel={normalizeTextEmojis(text)}
          accessibilityState={{ disabled }}
          activeOpacity={0.6}
          style={[styles.option, disabled && styles.disabled]}
        >
          <HtmlText v4 html={normalizeTextEmojis(text)} style={styles.text} />
        </ZOVTouchable>
      );
    })}
  </View>
);

/**
 * The left margin of 77 is the avatar's width of 65 plus the row's gap of 12, so the options line
 * up with the bubble.
 */
const styles = createStyles({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12, marginLeft: 77 },
  option: {
    maxWidth: '100%',
    paddingVertical: 16,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: '$primaryColorV2Colors',
    borderRadius: brandSelect({ ru: '$defaultBorderRadiusV2Borders', ke: '$defaultBorderRadiusMediumV2Borders' }),
    backgroundColor: '$secondaryBackgroundColor',
  },
  disabled: { opacity: 0.5 },
  text: { ...messageFont, fontSize: 12, lineHeight: 21 },
});
