/*
 * Draws four steps below each other, each with a round mark, a connecting bar and a title. A
 * single flag sets the whole picture: it decides whether the review or the waiting step is the
 * current one. The first step is always done and the last one always lies ahead, since a finished
 * proposal is not shown by this component.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import { texts } from '../textStyles';

/**
 * Drives mark, bar, title and details together, so one value keeps them consistent.
 */
type Progress = 'done' | 'current' | 'next';

interface StepProps {
  readonly name: string;
  readonly progress: Progress;
  /**
   * Leaves out the bar, as there is no further step to connect to.
   */
  readonly isLast?: boolean;
  /**
   * Rendered only while the step is the current one, so callers can pass details without checking
   * the progress themselves.
   */
  readonly children?: ReactNode;
}

/**
 * For example, "title:review" becomes "nur-pre-approved:form:success:status:title:review".
 */
const key = (name: string) => `nur-pre-approved:form:success:status:${name}`;

/**
 * The bar belongs to the step above it and is coloured once that step is done. The marks are
 * hidden from screen readers, which leaves the title and the details to be read.
 */
const Step = ({ name, progress, isLast, children }: StepProps) => (
  <View style={styles.step}>
    <View aria-hidden style={styles.side}>
      {progress === 'done' ? (
        <View style={styles.done}>
          <ZOVIcon name="check" size={20} style={styles.tick} />
        </View>
      ) : (
        <View style={[styles.open, progress === 'current' && styles.current]} />
      )}
      {!isLast && <View style={[styles.bar, progress === 'done' && styles.passed]} />}
    </View>
    <View style={styles.words}>
      <ZOVText
        v4
        semiBold={progress !== 'next'}
        textKey={key(`title:${name}`)}
        style={[styles.title, progress === 'done' && styles.doneTitle, progress === 'current' && styles.currentTitle]}
      />
      {progress === 'current' && children}
    </View>
  </View>
);

/**
 * The waiting step switches the subtitle off; both text keys are looked up for either step.
 */
const Details = ({ step, hasSubtitle = true }: { readonly step: string; readonly hasSubtitle?: boolean }) => (
  <View style={styles.details}>
    {hasSubtitle && <ZOVText v4 textKey={key(`${step}:subtitle`)} style={texts.strong} />}
    <ZOVText v4 textKey={key(`${step}:firstText`)} style={texts.text} />
    <ZOVText v4 textKey={key(`${step}:secondText`)} style={texts.text} />
  </View>
);

/** Progress of the proposal at the card company. */
export const Timeline = ({ isWaiting }: { readonly isWaiting: boolean }) => (
  <View>
    <Step name="received" progress="done" />
    <Step name="review" progress={isWaiting ? 'done' : 'current'}>
      <Details step="review" />
    </Step>
    <Step name="waiting" progress={isWaiting ? 'current' : 'next'}>
      <Details step="waiting" hasSubtitle={false} />
    </Step>
    <Step name="finished" progress="next" isLast />
  </View>
);

/**
 * A radius of 15 is just over half of 29, which makes the square a circle. The size equals the
 * line height of the title, so mark and first line of text are level.
 */
const mark = { width: 29, height: 29, borderRadius: 15 } as const;

/**
 * The row stretches both columns to the same height, so the bar with flex 1 grows along with the
 * details of its step. Its minimum of 18 keeps it visible beside a short title.
 */
const styles = createStyles({
  step: { flexDirection: 'row', gap: 15 },
  side: { alignItems: 'center' },
  done: { ...mark, alignItems: 'center', justifyContent: 'center', backgroundColor: '$primaryColorV2Colors' },
  tick: { color: '$whiteIconColor' },
  open: { ...mark, borderWidth: 2, borderColor: '$mediumGrayV2Colors' },
  current: { borderColor: '$primaryColorV2Colors' },
  bar: { flex: 1, width: 2, minHeight: 18, marginVertical: 3, backgroundColor: '$aluminumV2Colors' },
  passed: { backgroundColor: '$primaryColorV2Colors' },
  words: { flex: 1, paddingBottom: 12 },
  title: { fontSize: 16, lineHeight: 29, color: '$leadV2Colors' },
  doneTitle: { color: '$graphiteV2Colors' },
  currentTitle: { color: '$primaryColorV2Colors' },
  details: { gap: 8, marginTop: 4, paddingBottom: 4 },
});
