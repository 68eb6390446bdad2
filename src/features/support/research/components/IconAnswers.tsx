/*
 * Renders a question whose options are icons, either a row of faces or a pair of thumbs. Both
 * exported sections use the same component and differ only in the table that maps an option's
 * description to its icon and label. Selection works by option code and is owned by the caller, so
 * the table affects only how an option looks and is read out.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVSatisfactionLevelEnum as LEVEL } from '@/core/enums/ZOVSatisfactionLevelEnum';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { type IconName, toIconName } from '@/theme/icons/iconList';

import type { AnswerOption } from '../ResearchService';
import { AnswerCard, type AnswerProps, isIconSelected } from './AnswerCard';

interface Face {
  /** Icon of the selected state. The other one has the same name with "-outline". */
  readonly icon: IconName;
  readonly label: TextKey;
}

/**
 * Keyed by the description that comes with an option, not by its code. A new level needs an entry
 * here and, besides the icon itself, one with the "-outline" suffix.
 */
const emojis: Readonly<Record<string, Face>> = {
  [LEVEL.VERY_DISSATISFIED]: { icon: 'emoji-really-bad', label: 'research:answer-very-dissatisfied:text' },
  [LEVEL.DISSATISFIED]: { icon: 'emoji-bad', label: 'research:answer-dissatisfied:text' },
  [LEVEL.NEUTRAL]: { icon: 'emoji-neutral', label: 'research:answer-neutral:text' },
  [LEVEL.SATISFIED]: { icon: 'emoji-good', label: 'research:answer-satisfied:text' },
  [LEVEL.VERY_SATISFIED]: { icon: 'emoji-really-good', label: 'research:answer-very-satisfied:text' },
};
const thumbs: Readonly<Record<string, Face>> = {
  [LEVEL.LIKE]: { icon: 'like', label: 'research:answer-like:text' },
  [LEVEL.DESLIKE]: { icon: 'deslike', label: 'research:answer-deslike:text' },
};

/** Question with a scale from very bad to very good. */
export const AnswerEmojisSection = (props: AnswerProps) => <IconAnswers {...props} faces={emojis} />;
/** Question with a thumb up or down. */
export const AnswerLikeSection = (props: AnswerProps) => <IconAnswers {...props} faces={thumbs} />;

/**
 * Receives the table as `faces` and looks up each option in it. Options keep the order in which
 * they arrive, and the table's order has no influence.
 */
const IconAnswers = ({
  text,
  titleRef,
  options = [],
  answer,
  onSelectAnswer,
  faces,
}: AnswerProps & { faces: typeof emojis }) => (
  <AnswerCard text={text} titleRef={titleRef}>
    <View style={styles.row}>
      {options.map((option) => {
        // A tap on the selected icon passes null and so clears the answer; a tap on another icon
        // replaces it.
        const isSelected = isIconSelected(answer, option);
        return (
          <IconAnswer
            key={option.code}
            option={option}
            face={faces[option.description]}
            isSelected={isSelected}
            onPress={() => onSelectAnswer(isSelected ? null : option)}
          />
        );
      })}
    </View>
  </AnswerCard>
);

interface IconAnswerProps {
  readonly option: AnswerOption;
  /** undefined for answers that this version doesn't know. */
  readonly face: Face | undefined;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

/**
 * An option without a face still takes its place and can be pressed. It then shows no icon or
 * label, and its raw description is what gets spoken. With a face, the label is always spoken but
 * only visible while selected.
 */
const IconAnswer = ({ option, face, isSelected, onPress }: IconAnswerProps) => (
  <ZOVTouchable
    onPress={onPress}
    activeOpacity={0.6}
    {...spokenRadio(face?.label ?? option.description, isSelected)}
    style={styles.answer}
  >
    {face && (
      <ZOVIcon
        name={isSelected ? face.icon : toIconName(`${face.icon}-outline`)}
        size={36}
        style={isSelected ? styles.selected : styles.icon}
      />
    )}
    <View style={styles.label}>
      {isSelected && face && (
        <ZOVText v4 semiBold center accessible={false} textKey={face.label} style={styles.labelText} />
      )}
    </View>
  </ZOVTouchable>
);

/**
 * Each answer takes a fifth of the row, so five fit side by side and two thumbs stay centred. The
 * label area keeps its minimum height when empty, so selecting an icon doesn't push the layout
 * around for a label of up to two lines.
 */
const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'center' },
  answer: { width: '20%', alignItems: 'center', paddingTop: 36 },
  icon: { color: '$secondaryFontColor' },
  selected: { color: '$primaryColor' },
  label: { minHeight: 36, paddingTop: 8 },
  labelText: { fontSize: 12, lineHeight: 14, color: '$primaryColor' },
});
