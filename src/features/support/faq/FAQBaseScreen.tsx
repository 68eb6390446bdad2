/*
 * Renders questions that its parent has loaded, in one of four forms: skeletons, a failure notice,
 * a message for an empty list, or an accordion. It fetches nothing itself and passes `onRetry` to
 * the failure notice. The only state it keeps is which question is open.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVAccordion } from '@/components/lists/ZOVAccordion';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import type { Question } from './actions';
import { QuestionItem } from './QuestionItem';

interface Props {
  readonly questions: readonly Question[];
  readonly isLoading?: boolean;
  readonly error?: boolean;
  /**
   * Shown in place of the card when loading has succeeded with an empty list.
   */
  readonly noContentMessage?: TextKey;
  /** Rendered below the questions. */
  readonly FooterComponent?: ComponentType;
  readonly onRetry: () => void;
}

/** List of questions, of which at most one is open. */
export function FAQBaseScreen({
  questions,
  isLoading = false,
  error = false,
  noContentMessage = 'faq:no-content',
  FooterComponent,
  onRetry,
}: Props) {
  // Undefined while no question is open. With 3 open, a press on 5 stores 5, which closes 3 in the
  // same render; another press on 5 goes back to undefined.
  const [openId, setOpenId] = useState<Question['id']>();

  // Loading is checked before the error, so a retry shows skeletons even if the parent still
  // passes the old error.
  if (isLoading) return <SkeletonCards count={6} lines={['75%']} />;
  if (error) return <LoadFailed reason="faq:error" onRetry={onRetry} />;
  // The footer belongs to this branch: it follows the list or the empty message, but is absent
  // during loading and after a failure.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {questions.length === 0 ? (
        <ZOVText v4 center uppercase textKey={noContentMessage} style={styles.empty} />
      ) : (
        <ZOVCard base style={styles.card}>
          <ZOVAccordion>
            {questions.map((question, index) => (
              // oxlint-disable-next-line react/no-array-index-key -- two questions may share an id
              <View key={index} style={index > 0 && styles.line}>
                <QuestionItem
                  question={question}
                  isOpen={question.id === openId}
                  onPress={() => setOpenId(question.id === openId ? undefined : question.id)}
                />
              </View>
            ))}
          </ZOVAccordion>
        </ZOVCard>
      )}
      {FooterComponent && <FooterComponent />}
    </ScrollView>
  );
}

const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN },
  empty: { marginTop: 14, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  card: { paddingVertical: 0, paddingHorizontal: 16 },
  line: { borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
});
