/*
 * Shows the contacts of the card company and a searchable list of frequent questions. The
 * questions are loaded when the screen opens, and the search filters them on the device without
 * another request. Pressing a question reports it to analytics and passes its text and answer on
 * to a page of its own. If loading fails, contacts and search stay in place and a retry row
 * appears below the heading.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { NurOpenBankingAnalytics } from '@/analytics/events/NurOpenBankingAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVSearchInput } from '@/components/forms/ZOVSearchInput';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToDoubt } from '@/core/navigation/nurOpenBankingStack';
import { createStyles, styleText } from '@/theme/createStyles';
import { removeAccents } from '@/utils/accents';

import { RetryRow } from '../card/RetryRow';
import { NurOpenBankingService } from '../NurOpenBankingService';
import type { Question } from '../OpenBanking';
import { Contacts } from './Contacts';

const service = new NurOpenBankingService();
/**
 * Makes the search ignore accents and case: "Cartão" and "CARTAO" both become "cartao".
 */
const plain = (text: string) => removeAccents(text).toLowerCase();

/** Contacts of the card company and frequent questions. */
function Attendance() {
  // Still empty after a failed load, which is how the retry row below recognizes the failure.
  const [questions, setQuestions] = useState<readonly Question[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [search, setSearch] = useState('');

  // Only its change matters: a new number makes the effect run again.
  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    // Belongs to one run of the effect, so each attempt has its own flag.
    let isShown = true;
    // The catch precedes the then, so that a failure arrives there as undefined and also ends the
    // loading state.
    void service
      .getFaq()
      .catch(() => undefined)
      .then((found) => {
        // Drops a response that arrives after the screen was closed or a newer attempt has
        // started.
        if (!isShown) return;
        if (found) setQuestions(found);
        setLoading(false);
      });
    return () => {
      isShown = false;
    };
  }, [attempt]);
  const reload = () => {
    // The effect doesn't set this itself. It also replaces the retry row with the loader, so the
    // customer can't start several attempts in a row.
    setLoading(true);
    setAttempt(attempt + 1);
  };

  const open = ({ question, answer }: Question) => {
    NurOpenBankingAnalytics.interactionOpenBanking({ action: 'faq:click:question', label: question });
    pushToDoubt({ question, answer });
  };
  // The line break keeps a search from matching across the end of the question and the start of
  // the answer. An empty search matches everything, as each string includes the empty one.
  const shown = questions.filter(({ question, answer }) => plain(`${question}\n${answer}`).includes(plain(search)));
  // Taps are "handled" so that a question opens at the first press even while the keyboard is up.
  // The contacts give way to the results as soon as there is a search text. "Not found" requires
  // loaded questions, which separates it from a failed load, and its live region is always mounted
  // so that screen readers can announce the text when it appears. The question is the React key
  // and must be unique.
  return (
    <ZOVScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <ZOVCard base style={styles.search}>
        <ZOVIcon name="search4" size={20} style={styles.icon} />
        <ZOVSearchInput
          v4
          autoFocus={false}
          value={search}
          placeholder={getText('search:inputsection:placeholder')}
          placeholderTextColor={styleText('$darkGrayV2Colors')}
          accessibilityLabel="search:inputsection:placeholder"
          onChangeText={setSearch}
          onSubmit={setSearch}
          containerStyle={styles.input}
        />
      </ZOVCard>
      {!search && <Contacts />}
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="scheduled-purchase:explanation-page:faq-title"
        style={styles.heading}
      />
      {shown.map((one) => (
        <ZOVTouchable key={one.question} accessibilityLabel={one.question} onPress={() => open(one)} style={styles.row}>
          <ZOVText v4 semiBold accessible={false} textKey={one.question} style={styles.question} />
          <ZOVIcon name="chevron-right" size={20} style={styles.icon} />
        </ZOVTouchable>
      ))}
      {isLoading && <ZOVLoader style={styles.loader} />}
      {!isLoading && questions.length === 0 && <RetryRow text="attendance:faq:error" onRetry={reload} />}
      <View aria-live="polite">
        {questions.length > 0 && shown.length === 0 && (
          <ZOVText v4 textKey="nur-open-banking:faq:not-found" style={styles.none} />
        )}
      </View>
    </ZOVScrollView>
  );
}

export const AttendanceScreenConnected = withBaseScreen(Attendance, {
  layout: { hasTabBar: false },
  reportsOpening: { screenName: 'cartoes:gestao:atendimento', pageType: 'cartoes:atendimento' },
});

const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 0,
    paddingHorizontal: 14,
  },
  icon: { color: '$primaryColorV2Colors' },
  input: { flex: 1 },
  heading: { marginTop: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: '$aluminumV2Colors',
  },
  question: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  loader: { height: 120 },
  none: { marginTop: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
