/*
 * Draws a question as a radio group in a card, with one pressable row per answer. It keeps no
 * selection: a press reports the answer's id, and the row looks selected once the caller passes
 * that id back as `checked`.
 */
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVCard } from '../layout/ZOVCard';
import { ZOVText } from '../text/ZOVText';
import { spokenRadio } from './spokenRadio';
import { ZOVRadio } from './ZOVRadio';

/**
 * Ids are compared strictly, so 1 and '1' are different answers. They are also the React keys and
 * must be unique within a question.
 */
type Id = string | number;

export interface ZOVQuestionCardProps {
  question?: string;
  answers?: readonly { readonly IdResposta: Id; readonly DescResposta: string }[];
  /** Id of the selected answer. */
  checked?: Id | null;
  /**
   * Also called when the answer already selected is pressed.
   */
  onPress?: (number: number | undefined, answerId: Id, idGroup: Id | undefined, idQuestion: Id | undefined) => void;
  /** These three are only passed back to `onPress`. */
  number?: number;
  idGroup?: Id;
  idQuestion?: Id;
}

/** Question with a single-choice answer. */
export const ZOVQuestionCard = ({
  question = '',
  answers = [],
  checked,
  onPress = () => {},
  number,
  idGroup,
  idQuestion,
}: ZOVQuestionCardProps) => (
  <ZOVCard base role="radiogroup" aria-label={question}>
    <ZOVText v4 medium textKey={question} style={styles.question} />
    {answers.map(({ IdResposta, DescResposta }) => (
      <ZOVTouchable
        key={IdResposta}
        onPress={() => onPress(number, IdResposta, idGroup, idQuestion)}
        activeOpacity={0.6}
        {...spokenRadio(DescResposta, checked === IdResposta)}
        style={styles.row}
      >
        <ZOVRadio touchableOff checked={checked === IdResposta} />
        <ZOVText v4 accessible={false} textKey={DescResposta} style={styles.answer} />
      </ZOVTouchable>
    ))}
  </ZOVCard>
);

/**
 * The row with its minimum height of 44 is the press target, since the mark inside it is rendered
 * without a touchable.
 */
const styles = createStyles({
  question: { marginBottom: 8, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  answer: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
