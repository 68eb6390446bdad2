import { useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

const items = [
  ['scheduled-purchase:explanation-page:faq-question-1', 'scheduled-purchase:explanation-page:faq-answer-1'],
  ['scheduled-purchase:explanation-page:faq-question-2', 'scheduled-purchase:explanation-page:faq-answer-2'],
  ['scheduled-purchase:explanation-page:faq-question-3', 'scheduled-purchase:explanation-page:faq-answer-3'],
  ['scheduled-purchase:explanation-page:faq-question-4', 'scheduled-purchase:explanation-page:faq-answer-4'],
  ['scheduled-purchase:explanation-page:faq-question-5', 'scheduled-purchase:explanation-page:faq-answer-5'],
  ['scheduled-purchase:explanation-page:faq-question-6', 'scheduled-purchase:explanation-page:faq-answer-6'],
  ['scheduled-purchase:explanation-page:faq-question-7', 'scheduled-purchase:explanation-page:faq-answer-7'],
] as const;

function Item({ question, answer }: { readonly question: string; readonly answer: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.item}>
      <ZOVTouchable
        onPress={() => setOpen(!isOpen)}
        accessibilityLabel={question}
        accessibilityState={{ expanded: isOpen }}
        style={styles.row}
      >
        <ZOVText v4 bold accessible={false} textKey={question} style={styles.question} />
        <ZOVIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={30} style={styles.chevron} />
      </ZOVTouchable>
      {isOpen && <ZOVText v4 textKey={answer} style={styles.answer} />}
    </View>
  );
}

export const FAQ = () => (
  <View>
    <ZOVText
      v4
      bold
      accessibilityRole="header"
      textKey="scheduled-purchase:explanation-page:faq-title"
      style={styles.title}
    />
    {items.map(([question, answer]) => (
      <Item key={question} question={question} answer={answer} />
    ))}
  </View>
);

const styles = createStyles({
  title: {
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: '$primaryColor',
    fontSize: 20,
    lineHeight: 28,
    color: '$graphiteV2Colors',
  },
  item: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: '$aluminumV2Colors' },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  question: { flex: 1, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  chevron: { color: '$primaryColor' },
  answer: { paddingBottom: 8, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
