/*
 * Chooses between three notices, or none, from the entered term, the suggested term and the
 * fallback flag. The checks run from the least to the most specific text, and each returns, so
 * their order decides which notice wins when several conditions hold.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly searchTerm: string;
  /** Term that the search service used instead. */
  readonly suggestedTerm: string | null | undefined;
  /** Whether the search had no results, so that all products are shown. */
  readonly isFallback: boolean;
}

const MostWantedTitle = () => (
  <ZOVText
    v4
    semiBold
    accessibilityRole="header"
    textKey="searchresult:titleproductsnosearchresult"
    style={styles.title}
  />
);

/** Shown above results that don't match the entered term exactly. */
export function SearchNotice({ searchTerm, suggestedTerm, isFallback }: Props) {
  // Enlarged text may wrap; at normal size the suggestion is kept to one line.
  const hasLargeText = useHasLargeText();
  // An empty suggestion counts as none, just like null and undefined.
  if (!suggestedTerm && !isFallback) return null;
  // With no entered term there is nothing to quote, so the title stands alone, even if a
  // suggestion was passed.
  if (!searchTerm) {
    return (
      <View style={styles.notice}>
        <MostWantedTitle />
      </View>
    );
  }
  // A suggestion takes precedence over `isFallback`: with both set, the title for the fallback
  // products is left out.
  if (suggestedTerm) {
    return (
      <View style={styles.notice}>
        <ZOVTextBlock
          v4
          texts={[
            { textKey: 'searchresult:noresults:title-one' },
            { textKey: 'searchresult:noresults:title-two', textParams: { suggestedTerm }, bold: true },
          ]}
          textContainerProps={hasLargeText ? undefined : { numberOfLines: 1 }}
          commonTextStyle={styles.text}
        />
      </View>
    );
  }
  // Reached only with a term, no suggestion and `isFallback` set, so the text can quote
  // `searchTerm` and the title introduces the products that replace the results.
  return (
    <View style={styles.notice}>
      <ZOVTextBlock
        v4
        texts={[
          { textKey: 'searchresult:noresults:text-one' },
          { textKey: 'searchresult:noresults:text-two', textParams: { searchTerm }, bold: true },
          { textKey: 'searchresult:noresults:text-three' },
        ]}
        commonTextStyle={styles.text}
      />
      <MostWantedTitle />
    </View>
  );
}

const styles = createStyles({
  notice: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12, gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
