/*
 * Walks the customer through the card proposal in one scroll view, driven by the step that
 * `useProposal` holds. CurrentStep maps that step to a section: the card choice, one of the five
 * forms, or the result. A form section hands its part of the data to `proceed`, and the next
 * render shows the step that the hook then holds. The title, the top bar's button, the background
 * and the progress header are derived from the same state, so they follow a change of step without
 * further calls.
 */
import { type ComponentRef, useEffect, useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVNurPreApprovedStepsEnum as STEP } from '@/core/enums/ZOVNurPreApprovedStepsEnum';
import { getText } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import { createStyles } from '@/theme/createStyles';

import { cardTitle } from '../../offer/components/CardHeader';
import { SelectCardSection } from '../cardChoice/SelectCardSection';
import { ErrorSection, UnknownSection } from '../outcome/ErrorSection';
import { SuccessSection } from '../outcome/SuccessSection';
import { AddressSection } from '../steps/AddressSection';
import { ContactSection } from '../steps/ContactSection';
import { CustomCardSection } from '../steps/CustomCardSection';
import { OccupationSection } from '../steps/OccupationSection';
import { PersonalSection } from '../steps/PersonalSection';
import { useProposal } from '../useProposal';
import { OfferedCards } from './OfferedCards';
import { PreApprovedStepsHeader } from './PreApprovedStepsHeader';

type Proposal = ReturnType<typeof useProposal>;

/**
 * The position here is the index given to the progress header: ADDRESS is at 2, so three bullets
 * light up. The header has its own count, FORM_STEPS, which must change together with this list.
 */
const formSteps: readonly string[] = [STEP.CONTACT, STEP.PERSONAL, STEP.ADDRESS, STEP.OCCUPATION, STEP.CUSTOM_CARD];

/**
 * Takes the whole state of the hook; what isn't named here ends up in `sent`, which the failure
 * case reads. A step without a case renders nothing.
 */
function CurrentStep({ step, proposal, requestDate, proceed, setStep, ...sent }: Proposal) {
  const { brand = '', cardName = '', minIncome } = proposal;
  switch (step) {
    case STEP.SELECT_CARD:
      return (
        <OfferedCards>
          <SelectCardSection onContinue={proceed} />
        </OfferedCards>
      );
    case STEP.CONTACT:
      return <ContactSection onContinue={proceed} />;
    case STEP.PERSONAL:
      return <PersonalSection onContinue={proceed} />;
    case STEP.ADDRESS:
      return <AddressSection onContinue={proceed} />;
    case STEP.OCCUPATION:
      return <OccupationSection onContinue={proceed} minIncome={minIncome} />;
    case STEP.CUSTOM_CARD:
      return <CustomCardSection onContinue={proceed} brand={brand} variant={cardName} />;
    case STEP.SUCCESS:
      return <SuccessSection {...{ cardName, brand, requestDate }} handleFinishForm={goBack} />;
    case STEP.FAILURE:
      // An unknown result offers a check of the proposal instead of the way back to the form. In
      // the other case the review starts again at the contact step, where the kept values are
      // still filled in.
      return sent.isAcquireUnknown ? (
        <UnknownSection isChecking={sent.isAcquiring} onCheck={sent.checkProposal} />
      ) : (
        <ErrorSection handleReview={() => setStep(STEP.CONTACT)} />
      );
  }
}

/** Proposal for the credit card: select a card, fill in the steps, see the result. */
function PreApproved({ navigation }: ScreenProps) {
  const state = useProposal();
  const { step, proposal, goToPreviousStep } = state;
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const isChoosing = step === STEP.SELECT_CARD;
  // Is -1 for the card choice and the results, which hides the progress header there.
  const formStep = formSteps.indexOf(step);
  const title = isChoosing
    ? cardTitle()
    : getText('nur-card:pre-approved:title', { brand: getText('nur-card:name'), variant: proposal.cardName ?? '' });

  // A layout effect runs before the screen is painted, so the bar doesn't show the former step's
  // title or icon for a moment.
  useLayoutEffect(() => {
    navigation.setParams({
      topBar: {
        title: { text: title },
        backButtonIcon: isChoosing ? 'chevron-left' : 'close',
        backButtonIconSize: isChoosing ? 28 : 16,
        backButtonAccessibilityText: isChoosing ? 'accessibility:back-button' : 'accessibility:close-button',
      },
    });
  }, [navigation, title, isChoosing]);
  // The scroll view stays mounted between steps, so without this a new step would open at the
  // offset where the last one was left.
  useEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [step]);

  return (
    <ZOVScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      style={[styles.page, isChoosing && styles.choice]}
      contentContainerStyle={styles.content}
    >
      {formStep >= 0 && <PreApprovedStepsHeader stepActive={formStep} handleGoBack={goToPreviousStep} />}
      <CurrentStep {...state} />
    </ZOVScrollView>
  );
}

export const NURPreApprovedScreen = withBaseScreen(PreApproved, { layout: { hasTabBar: false } });

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  choice: { backgroundColor: '$pearlV2Colors' },
  content: { flexGrow: 1 },
});
