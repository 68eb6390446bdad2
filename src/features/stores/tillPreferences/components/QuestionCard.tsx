/*
 * Draws one question of the preferences slice as a card with a radio group. The parent passes the
 * question's text key, and the card finds the matching question in the store by it, so no answers
 * travel through props. A press dispatches `changeSelectedOption`, and the new choice comes back
 * through the selector. Nothing is sent to the back-end here; that waits for the save action.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVRadio } from '@/components/forms/ZOVRadio';
import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles } from '@/theme/createStyles';

import { changeSelectedOption } from '../actions';
import { selectPreferences } from '../selectors';

interface Props {
  readonly title: TextKey;
  /** Text key of the explanation that an info button opens. */
  readonly info?: TextKey;
  /**
   * Drawn below the answers, inside the same card, such as the link to the stores under the print
   * question.
   */
  readonly children?: ReactNode;
}

/**
 * Opens the explanation in the app's global alert, so the card needs no state for an open popup.
 * The title is the same for each question; the text differs.
 */
const explain = (text: TextKey) =>
  ZOVGlobalAlert.show({
    v4: true,
    title: 'fidelity:preferences:info:title',
    text,
    onConfirmText: 'alert:confimation',
  });

/** A question with its answers, which apply at the tills. */
export function QuestionCard({ title, info, children }: Props) {
  const dispatch = useAppDispatch();
  // While a save is running the options are disabled. The saga reads the answers once, at its
  // start, so a choice made during the request would be missing from what was sent.
  const { questions, isSaving } = useAppSelector(selectPreferences);
  // The title serves as the question's identity, so it must equal a key of `fieldByQuestion`
  // exactly.
  const question = questions.find((one) => one.title === title);
  // Before the questions are in the store, or with an unknown title, the whole card is left out,
  // including its children.
  if (!question) return null;

  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <ZOVText v4 semiBold textKey={title} style={styles.title} />
        {info && (
          <ZOVTouchable
            onPress={() => explain(info)}
            accessibilityLabel={`${getText('fidelity:preferences:info:title')}: ${getText(title)}`}
            style={styles.info}
          >
            <ZOVIcon name="info" size={22} style={styles.infoIcon} />
          </ZOVTouchable>
        )}
      </View>
      <View role="radiogroup" aria-label={getText(title)} style={styles.options}>
        {question.options.map((option) => (
          <ZOVTouchable
            key={option.title}
            activeOpacity={0.6}
            disabled={isSaving}
            onPress={() => dispatch(changeSelectedOption(question, option))}
            {...spokenRadio(option.title, option.checked)}
            style={[styles.option, option.checked && styles.chosen]}
          >
            <ZOVRadio
              touchableOff
              checked={option.checked}
              borderStyle={styles.mark}
              borderCheckedStyle={styles.checkedMark}
            />
            <ZOVText v4 medium accessible={false} textKey={option.title} style={styles.answer} />
          </ZOVTouchable>
        ))}
      </View>
      {children}
    </View>
  );
}

/**
 * The chosen option changes just its border colour, keeping the width of 1, so the row doesn't
 * shift. The checked mark is a thick ring: 20 wide with a border of 6 on both sides leaves a
 * centre of 8.
 */
const styles = createStyles({
  card: {
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.08)',
  },
  heading: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
  info: { marginLeft: 12 },
  infoIcon: { color: '$primaryColorV2Colors' },
  options: { marginTop: 12, gap: 8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
  },
  chosen: { borderColor: choiceColor },
  mark: { width: 20, height: 20, borderRadius: 10 },
  checkedMark: { borderWidth: 6, borderColor: choiceColor },
  answer: { flex: 1, marginLeft: 12, fontSize: 14, color: '$graphiteV2Colors' },
});
