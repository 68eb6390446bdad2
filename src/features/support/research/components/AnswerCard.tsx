import type { ReactNode } from 'react';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

import type { AnswerOption } from '../ResearchService';

/** A question's page gets its options, the chosen one, and what hears of a choice; null takes it back. */
export interface AnswerProps {
  readonly text: string;
  readonly options?: readonly AnswerOption[];
  readonly answer: AnswerOption | null;
  readonly onSelectAnswer: (option: AnswerOption | null) => void;
}

/** The text is not compared: back-ends write it in many ways. */
export const isIconSelected = (answer: AnswerOption | null, option: AnswerOption) =>
  !!answer && answer.code === option.code;

export const AnswerCard = ({ text, children }: { readonly text: string; readonly children: ReactNode }) => (
  <ZOVCard base role="radiogroup" aria-label={text} style={styles.card}>
    <ZOVText v4 semiBold center accessibilityRole="header" textKey={text} style={styles.question} />
    {children}
  </ZOVCard>
);

const styles = sheet({
  card: { paddingVertical: 24, paddingHorizontal: 16 },
  question: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
