/*
 * Leads a first-time customer through the tutorial before the scan area opens. The pager reports
 * its index into `page`, which drives the analytics name, the button's text and the skip link.
 * Closing, skipping and finishing all dispatch `goToScanAndGo`. By then the preferences saga has
 * marked the tutorial as shown, so the same action that led here now opens the store.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { Pager, type PagerHandle } from '@/platform/pager/Pager';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { goToScanAndGo } from './actions';
import { steps } from './steps';
import { TutorialStep } from './TutorialStep';

/**
 * The pager calls this for its dots; the active style comes last so that its colour overrides the
 * base one.
 */
const dot = (isActive: boolean) => <View style={[styles.dot, isActive && styles.activeDot]} />;

/** Explains scan and go in three pages. */
function ScanAndGoTutorial({ sendToAnalyticsWithModal }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  const pager = useRef<PagerHandle>(null);
  // Counts from zero and follows the pager, which stays the owner of the position.
  const [page, setPage] = useState(0);

  // Reports a page when it appears and again when the customer returns to it. Index 0 is sent as
  // `passo1`, index 2 as `passo3`. A change of the store id also sends a report.
  useEffect(() => {
    const name = `${SCAN_AND_GO_STACK.SCREEN.TUTORIAL_SCREEN}:passo${page + 1}`;
    sendToAnalyticsWithModal(name, { 'u.storeID': storeId });
  }, [sendToAnalyticsWithModal, page, storeId]);

  const finish = () => dispatch(goToScanAndGo());
  // With three steps, index 2 is the last. Its button finishes instead of turning, so the pager is
  // never asked for index 3.
  const isLast = page === steps.length - 1;

  return (
    <View style={styles.screen}>
      <ZOVTouchable onPress={finish} accessibilityLabel="accessibility:close-button" style={styles.close}>
        <ZOVIcon name="close" size={16} style={styles.closeIcon} />
      </ZOVTouchable>
      <Pager ref={pager} onIndexChanged={setPage} renderDot={dot} dotsStyle={styles.dots} style={styles.pager}>
        {steps.map((step) => (
          <TutorialStep key={step.title} {...step} />
        ))}
      </Pager>
      <View style={styles.foot}>
        <MainButton
          text={isLast ? 'common:start' : 'common:next:f'}
          rightIcon="chevron-right"
          onPress={isLast ? finish : () => pager.current?.turnTo(page + 1)}
        />
        {!isLast && <ZOVLink v4 semiBold text="common:skip" onPress={finish} style={styles.skip} />}
      </View>
    </View>
  );
}

export const ScanAndGoTutorialScreenConnected = withBaseScreen(ScanAndGoTutorial);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  close: {
    width: 44,
    height: 44,
    marginTop: 10,
    marginLeft: PAGE_MARGIN,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$silverV2Colors',
  },
  closeIcon: { color: '$graphiteV2Colors' },
  pager: { flex: 1 },
  dots: { position: 'relative', bottom: 0, padding: 12, gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$lightGrayV2Colors' },
  activeDot: { backgroundColor: '$leadV2Colors' },
  foot: { height: 139, alignItems: 'center', paddingTop: 8, paddingHorizontal: PAGE_MARGIN },
  skip: { paddingVertical: 14, paddingHorizontal: 24, fontSize: 16, lineHeight: 24, color: '$primaryColorV2Colors' },
});
