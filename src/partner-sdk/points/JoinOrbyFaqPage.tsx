/*
 * Shows one entry of storeQuestions, with the question as the header and the answer in a scrolling
 * area. The route carries just an index into that list, so whoever navigates here must count
 * positions in the same array.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '../design-system/Header';
import { Html } from '../design-system/Html';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { storeQuestions } from './storeQuestions';

declare module '../services/navigation' {
  interface RouteParams {
    JoinOrbyFaq: { readonly question?: number } | undefined;
  }
}

/** A question of the FAQ with its answer, by its index. */
export function JoinOrbyFaqPage({ route }: PageProps<'JoinOrbyFaq'>) {
  // A missing index means 0, and an index outside the list also ends at the first entry, which
  // requires the list to be non-empty. An entry with renderAnswer ignores its answerHtml.
  const { question, answerHtml = '', renderAnswer } = storeQuestions[route.params?.question ?? 0] ?? storeQuestions[0]!;
  return (
    <View style={styles.page}>
      <Header
        titleCenter={question}
        numberOfTitleLines={2}
        iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }}
      />
      <ScrollView contentContainerStyle={styles.answer}>
        {renderAnswer ? renderAnswer() : <Html html={answerHtml} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  answer: { gap: 8, padding: 16 },
});
