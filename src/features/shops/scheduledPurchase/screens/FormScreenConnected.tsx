/*
 * Shows one step of the form at a time, as chosen by the step in the state. Its buttons dispatch
 * requests to move, the saga checks them against formSteps, and the new step comes back through
 * the selector. The first step lists the products and offers to add more; the others show a
 * placeholder with the title of the step.
 */
import { useCallback, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { DummyScreen } from '@/components/screen/DummyScreen';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';
import { pushToSearchOptions } from '@/core/navigation/scheduledPurchaseStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { goToFormNextStep, goToFormPreviousStep } from '../actions';
import { ScheduledPurchaseProductListScreenConnected } from '../components/ScheduledPurchaseProductListScreenConnected';
import { formSteps } from '../formSteps';
import { selectCurrentStep } from '../selectors';

/** Form for the products, place, time and payment of a scheduled purchase. */
function FormScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const step = useAppSelector(selectCurrentStep);
  const isFirst = step === 0;

  // Shared by the top bar, the back button of the device and the placeholder, so they agree: step
  // 2 goes to step 1, while step 0 leaves the screen.
  const leaveStep = useCallback(() => {
    if (isFirst) goBack();
    else dispatch(goToFormPreviousStep());
  }, [dispatch, isFirst]);
  // The top bar holds on to the function it was given, so it needs the new one whenever isFirst
  // changes. A layout effect does this before the step is painted.
  useLayoutEffect(() => navigation.setParams({ topBar: { onBackButtonPress: leaveStep } }), [navigation, leaveStep]);
  useBackPress(leaveStep);

  // Using the step as key builds a new scroll view for each step, so a step opens at its top
  // instead of at the previous scroll position.
  return (
    <View style={styles.page}>
      <ZOVScrollView key={step} contentContainerStyle={styles.content}>
        {isFirst ? (
          <ScheduledPurchaseProductListScreenConnected />
        ) : (
          <DummyScreen name={formSteps[step] ?? ''} onBack={leaveStep} />
        )}
      </ZOVScrollView>
      <FootBar>
        {isFirst && (
          <ZOVButton
            large
            secondary
            text="shoplist-item-detail:add-product"
            onPress={pushToSearchOptions}
            containerStyle={[styles.button, styles.first]}
          />
        )}
        <ZOVButton
          large
          text="scheduled-purchase:continue-button"
          onPress={() => dispatch(goToFormNextStep())}
          containerStyle={styles.button}
        />
      </FootBar>
    </View>
  );
}

export const FormScreenConnected = withBaseScreen(FormScreen, {
  topBar: { title: { text: 'scheduled-purchase:title' } },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: PAGE_MARGIN },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center', margin: 0 },
  first: { marginBottom: 8 },
});
