/*
 * Provides the two final pages of a survey, one for saved answers and one for a survey that can't
 * be answered. Both combine the shared picture card with a button that leaves the survey by
 * returning to the first screen of the stack. Neither takes props or reads state, so the choice
 * between them lies with whoever renders them.
 */
import { ScrollView, View } from 'react-native';

import { images } from '#images';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { popToTop } from '@/core/navigation/navigate';
import { createStyles } from '@/theme/createStyles';

import { SurveyCard } from './SurveyCard';

/**
 * Used by both endings, so they leave the survey in the same way.
 */
const HomeButton = () => (
  <ZOVButton large text="research:go-home-button:text" onPress={popToTop} containerStyle={styles.button} />
);

/** Shown after the answers have been saved. */
export const ResearchCompletedSection = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={styles.header}>
      <ZOVIcon name="check" size={28} style={styles.check} />
      <ZOVText v4 bold accessibilityRole="header" textKey="research:answer-completed:header" style={styles.title} />
    </View>
    <SurveyCard
      center
      picture={images.RESEARCH.THANKS_COVER}
      pictureHeight={80}
      text="research:answer-completed:text"
    />
    <HomeButton />
  </ScrollView>
);

/** Shown when the survey has expired or is unknown. */
export const ResearchUnavaibleSection = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <SurveyCard
      center
      isHeading
      picture={images.RESEARCH.UNAVAILABLE_COVER}
      pictureHeight={80}
      text="research:answer-unavaible:text"
    />
    <HomeButton />
  </ScrollView>
);

/**
 * With `flexGrow` the content fills at least the height of the scroll view, so a short page is
 * centred vertically while a longer one can still scroll.
 */
const styles = createStyles({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    paddingHorizontal: 16,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginBottom: 20 },
  check: { color: '$primaryColor' },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { width: '100%', margin: 0, marginTop: 24 },
});
