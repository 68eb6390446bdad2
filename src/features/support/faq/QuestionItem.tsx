/*
 * Renders one question as an accordion item whose open state belongs to the parent. A press
 * reports to the parent, which passes back a new `isOpen`; that turns the chevron, colours the
 * question and unfolds the answer.
 */
import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { TurningChevron } from '@/components/lists/TurningChevron';
import { ZOVAccordionItem } from '@/components/lists/ZOVAccordionItem';
import { ZOVAccordionItemBody } from '@/components/lists/ZOVAccordionItemBody';
import { ZOVAccordionItemHeader } from '@/components/lists/ZOVAccordionItemHeader';
import { ZOVText } from '@/components/text/ZOVText';
import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { getText } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';

import type { Question } from './actions';

interface Props {
  readonly question: Question;
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

export function QuestionItem({ question: { question, answer }, isOpen, onPress }: Props) {
  const answerText = useRef<HostInstance>(null);
  // `isOpen` is still the value before the press here, so false means that this press opens the
  // answer. Accessibility focus then moves to the answer text. Closing leaves the focus on the
  // header.
  const press = () => {
    onPress();
    if (!isOpen) void setInitialFocusAccessibility(answerText);
  };
  // Names what the next press will do, not the current state: an open question gets the "collapse"
  // text. The label puts it after the question, and the visible text is not accessible, so it
  // isn't read twice.
  const move = getText(isOpen ? 'faq-screen:accordion-button:collapse' : 'faq-screen:accordion-button:expand');
  return (
    <ZOVAccordionItem>
      <ZOVAccordionItemHeader
        onPress={press}
        accessibilityLabel={`${question} ${move}`}
        accessibilityRole="button"
        style={styles.header}
      >
        <ZOVText v4 bold accessible={false} textKey={question} style={[styles.question, isOpen && styles.open]} />
        <TurningChevron
          name="chevron-down"
          size={20}
          color={styleText('$primaryColorV2Colors')}
          degrees={180}
          isTurned={isOpen}
        />
      </ZOVAccordionItemHeader>
      <ZOVAccordionItemBody collapsed={!isOpen} animationDuration={200}>
        <ZOVText v4 getRef={answerText} textKey={answer} style={styles.answer} />
      </ZOVAccordionItemBody>
    </ZOVAccordionItem>
  );
}

/**
 * The header has no border of its own, as the list draws the lines between questions.
 */
const styles = createStyles({
  header: { minHeight: 56, gap: 16, paddingVertical: 12, borderBottomWidth: 0 },
  question: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  open: { color: '$primaryColorV2Colors' },
  answer: { paddingRight: 40, paddingBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
