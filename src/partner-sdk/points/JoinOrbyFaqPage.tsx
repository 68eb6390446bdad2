import { ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '../design-system/Header';
import { Html } from '../design-system/Html';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { questions } from './questions';

declare module '../services/navigation' {
  interface RouteParams {
    JoinOrbyFaq: { readonly question?: number } | undefined;
  }
}

/** A question of the FAQ with its answer, by its index. */
export function JoinOrbyFaqPage({ route }: PageProps<'JoinOrbyFaq'>) {
  const { question, answer, Answer } = questions[route.params?.question ?? 0] ?? questions[0]!;
  return (
    <View style={styles.page}>
      <Header
        titleCenter={question}
        numberOfTitleLines={2}
        iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }}
      />
      <ScrollView contentContainerStyle={styles.answer}>
        {Answer ? <Answer /> : <Html html={answer ?? ''} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  answer: { gap: 8, padding: 16 },
});
