/*
 * Draws the survey's navigation: previous and next buttons, a page counter and the progress bar.
 * It holds no page state of its own and only reports presses, so the caller decides what next
 * means. The wording of the next button follows from page and count, and must agree with the page
 * on which the caller saves.
 */
import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import { PaginationProgressSection } from './PaginationProgressSection';

interface Props {
  /** Zero-based. */
  readonly page: number;
  readonly count: number;
  readonly isNextDisabled: boolean;
  readonly onPrevious: () => void;
  readonly onNext: () => void;
}

/** Buttons and progress of the survey. */
export function SurveySteps({ page, count, isNextDisabled, onPrevious, onNext }: Props) {
  // Tall windows get 24 instead of 8 points of space below the controls. The hook re-renders the
  // block when the window size changes.
  const isHigh = useWindowDimensions().height >= 812;
  // With five pages, the text for concluding appears on page 4, since pages count from zero.
  const next = page === count - 1 ? 'research:swipe-paginator:conclude-text' : 'research:swipe-paginator:next-text';
  return (
    <View style={[styles.block, isHigh && styles.high]}>
      <View style={styles.row}>
        {page > 0 && (
          <ZOVTouchable
            onPress={onPrevious}
            accessibilityLabel="research:swipe-paginator:prev-text"
            style={styles.control}
          >
            <ZOVIcon name="chevron-left" size={20} style={styles.icon} />
            <ZOVText v4 bold accessible={false} textKey="research:swipe-paginator:prev-text" style={styles.text} />
          </ZOVTouchable>
        )}
        <ZOVTouchable
          onPress={onNext}
          disabled={isNextDisabled}
          accessibilityLabel={next}
          accessibilityState={{ disabled: isNextDisabled }}
          style={[styles.control, styles.next]}
        >
          <ZOVText v4 bold accessible={false} textKey={next} style={[styles.text, isNextDisabled && styles.disabled]} />
          <ZOVIcon name="chevron-right" size={20} style={isNextDisabled ? styles.disabled : styles.icon} />
        </ZOVTouchable>
      </View>
      <ZOVText v4 center textKey={`${page + 1}/${count}`} style={styles.counter} />
      <PaginationProgressSection value={((page + 1) / count) * 100} />
    </View>
  );
}

const styles = createStyles({
  block: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingBottom: 8, paddingHorizontal: 16 },
  high: { paddingBottom: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  control: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  next: { marginLeft: 'auto' },
  text: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  icon: { color: '$primaryColorV2Colors' },
  disabled: { color: '$disableItemColor' },
  counter: { marginBottom: 8, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
