/*
 * Supplies what the different question kinds have in common: their props, the test for the
 * selected option and the card around the options. The card shows the question as a heading and
 * groups its children as radio buttons. Each kind brings its own options as children and uses the
 * shared test to mark one of them.
 */
import type { ReactNode, Ref } from 'react';
import type { HostInstance } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import type { AnswerOption } from '../ResearchService';

/** Props shared by all kinds of questions. `onSelectAnswer` receives null when the answer is removed. */
export interface AnswerProps {
  readonly text: string;
  readonly options?: readonly AnswerOption[];
  readonly answer: AnswerOption | null;
  readonly onSelectAnswer: (option: AnswerOption | null) => void;
  readonly titleRef: Ref<HostInstance>;
}

/** Compares the code only: back-ends spell the description differently. */
export const isIconSelected = (answer: AnswerOption | null, option: AnswerOption) =>
  !!answer && answer.code === option.code;

interface AnswerCardProps extends Pick<AnswerProps, 'text' | 'titleRef'> {
  readonly children: ReactNode;
}

/**
 * The question labels the group for screen readers and is also the visible heading, which takes
 * the ref from the page.
 */
export const AnswerCard = ({ text, titleRef, children }: AnswerCardProps) => (
  <ZOVCard base role="radiogroup" aria-label={text} style={styles.card}>
    <ZOVText v4 semiBold center accessibilityRole="header" getRef={titleRef} textKey={text} style={styles.question} />
    {children}
  </ZOVCard>
);

const styles = createStyles({
  card: { paddingVertical: 24, paddingHorizontal: 16 },
  question: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
