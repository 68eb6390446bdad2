/*
 * Shows how purchases earn points, as a list of topics built from the credits rule and the prize
 * information in the store. The screen fetches the preview itself when the rule is missing, and
 * the first topic fills in once the rule arrives. The other topics are there from the first
 * render.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScalableImage } from '@/components/media/ZOVScalableImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchPrizesPreview } from '../actions';
import type { MyPrizesInfo } from '../challenge/mission';
import type { OrbyCreditsRule } from '../preview';
import { selectMyPrizesInfo, selectOrbyCreditsRule } from '../selectors';

/**
 * A topic without a title is drawn as plain text, and one with a title as a card that uses the
 * title as its React key. Titles must therefore differ, and only one topic may go without.
 */
interface Topic {
  readonly title?: string;
  readonly text: string | undefined;
}

/** The first topic has no title, and is empty until the rule is known. */
export function getData({
  moneyAmount,
  orby,
  orbyPointsLimit,
  nonParticipatingCategories,
}: Pick<OrbyCreditsRule, 'moneyAmount' | 'orby'> & MyPrizesInfo): { readonly topics: readonly Topic[] } {
  // The first answer is translated here because it needs values: 5 points for each 10 spent, with
  // a limit of 500, end up inside the sentence. The second and third topics pass on translation
  // keys. The fourth passes on the categories as they come, which may be undefined.
  return {
    topics: [
      { text: orby ? getText('my-prizes-earn:topics:first-answer', { moneyAmount, orby, orbyPointsLimit }) : '' },
      { title: 'my-prizes-earn:topics:second-title', text: 'my-prizes-earn:topics:second-answer' },
      { title: 'my-prizes-earn:topics:third-title', text: 'my-prizes-earn:topics:third-answer' },
      { title: 'my-prizes-earn:topics:fourth-title', text: nonParticipatingCategories },
    ],
  };
}

/** Explains how purchases earn points. */
function EarnScreen() {
  const dispatch = useAppDispatch();
  const rule = useAppSelector(selectOrbyCreditsRule);
  const info = useAppSelector(selectMyPrizesInfo);
  // A rule of zero points counts as unknown, just like a missing one.
  const isRuleKnown = !!rule.orby;
  // A deep link may open this screen before any other has fetched the rule.
  useEffect(() => {
    // The effect runs again only when the rule becomes known or unknown, so a failed fetch is not
    // repeated in a loop while the screen stays open.
    if (!isRuleKnown) dispatch(fetchPrizesPreview());
  }, [dispatch, isRuleKnown]);

  // The information is spread after the rule, so it wins if both carry a field of the same name.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      <ZOVScalableImage imageSource={images.ORBY_LOGO} width={83} />
      <ZOVText v4 semiBold accessibilityRole="header" textKey="my-prizes-earn:title" style={styles.title} />
      {getData({ ...rule, ...info }).topics.map(({ title, text }) =>
        title ? (
          <ZOVCard base key={title} style={styles.card}>
            <ZOVText v4 semiBold accessibilityRole="header" textKey={title} style={styles.topic} />
            <ZOVText v4 textKey={text} style={styles.text} />
          </ZOVCard>
        ) : (
          <View key="first" style={styles.first}>
            <ZOVText v4 textKey={text} style={styles.text} />
          </View>
        ),
      )}
    </ScrollView>
  );
}

export const MyPrizesEarnScreen = withBaseScreen(EarnScreen, { reportsOpening: true });

const styles = createStyles(
  {
    page: { gap: 12, padding: 16, paddingTop: 24, paddingBottom: 40 },
    title: { marginTop: 4, fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
    first: { marginTop: 3, marginBottom: 8 },
    card: { gap: 4, padding: 16 },
    topic: { fontSize: 14, lineHeight: 22, color: '$graphiteV2Colors' },
    text: { fontSize: 14, lineHeight: 22, color: '$leadV2Colors' },
  },
  { text: { lineHeight: 18 } },
);
