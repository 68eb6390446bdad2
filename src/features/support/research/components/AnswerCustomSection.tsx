/*
 * Renders a question whose options are bordered rows of text. The section works out which row is
 * selected and what a tap means, while the rows only display that and report the press. The
 * selection isn't kept here: it comes in as a prop and goes out through the callback.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import type { AnswerOption } from '../ResearchService';
import { AnswerCard, type AnswerProps, isIconSelected } from './AnswerCard';

interface Props extends Omit<AnswerProps, 'answer'> {
  readonly selectedAnswer: AnswerProps['answer'];
}

/** Question with text answers. */
export const AnswerCustomSection = ({ text, titleRef, options = [], selectedAnswer, onSelectAnswer }: Props) => (
  <AnswerCard text={text} titleRef={titleRef}>
    <View style={styles.options}>
      {options.map((option) => {
        // Computed once per option, since it decides both the look of the row and the effect of a
        // tap.
        const isSelected = isIconSelected(selectedAnswer, option);
        return (
          <AnswerCustomItemSection
            key={option.code}
            data={option}
            selected={isSelected}
            onPress={() => onSelectAnswer(isSelected ? null : option)}
          />
        );
      })}
    </View>
  </AnswerCard>
);

interface ItemProps {
  readonly data: AnswerOption;
  readonly selected: boolean;
  readonly onPress: () => void;
}

/**
 * The touchable carries the spoken label and state, so the text inside is hidden from
 * accessibility and isn't read as a second element. Selection inverts the colours and makes the
 * text semi-bold.
 */
const AnswerCustomItemSection = ({ data: { description }, selected, onPress }: ItemProps) => (
  <ZOVTouchable
    onPress={onPress}
    activeOpacity={0.6}
    {...spokenRadio(description, selected)}
    style={[styles.item, selected && styles.selected]}
  >
    <ZOVText
      v4
      semiBold={selected}
      accessible={false}
      textKey={description}
      style={[styles.text, selected && styles.selectedText]}
    />
  </ZOVTouchable>
);

const styles = createStyles({
  options: { gap: 8, marginTop: 24 },
  item: {
    minHeight: 48,
    justifyContent: 'center',
    padding: 8,
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: '$defaultBorderColor',
    borderRadius: 4,
  },
  selected: { borderColor: '$primaryColor', backgroundColor: '$primaryColor' },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  selectedText: { color: '$secondaryBackgroundColor' },
});
