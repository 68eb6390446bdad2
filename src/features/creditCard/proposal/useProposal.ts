/*
 * Leads through the steps of the proposal in the order of the enum and merges what each step hands
 * over into one object. Any step but the custom card saves the whole and moves on; that one also
 * sends it, and the step then waits until `nurOffer` no longer reports acquiring. The outcome in
 * that slice picks success or failure.
 */
import { useEffect, useState } from 'react';

import { ZOVNurPreApprovedStepsEnum as STEP } from '@/core/enums/ZOVNurPreApprovedStepsEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { dayjs } from '@/utils/dayjs';

import { acquireCard, checkLastProposal } from '../offer/actions';
import { filledForm } from './actions';
import type { NurProposalData } from './NurProposalData';
import { readSavedProposal } from './prefillForms';

type Step = (typeof STEP)[keyof typeof STEP];
/**
 * Moving on and going back both count in this order, so reordering the enum's members reorders the
 * steps.
 */
const steps: readonly Step[] = Object.values(STEP);

/** Returns the current step of the proposal and the data collected so far, which each step saves on the device. */
export function useProposal() {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>(STEP.SELECT_CARD);
  const [proposal, setProposal] = useState<NurProposalData>({});
  const [requestDate, setRequestDate] = useState('');
  const [isSent, setSent] = useState(false);
  const { isAcquiring, hasAcquireSuccess, isAcquireUnknown } = useAppSelector(({ nurOffer }) => nurOffer);

  useEffect(() => {
    let isShown = true;
    dispatch(filledForm());
    void readSavedProposal().then((saved) => {
      // Reading may end after the customer has typed, so typed fields override saved ones.
      if (isShown && saved) setProposal((typed) => ({ ...saved, ...typed }));
    });
    return () => {
      isShown = false;
    };
  }, [dispatch]);

  // Only the response to the proposal ends the last step.
  if (isSent && !isAcquiring) {
    // Clearing the flag during the render makes React render again without repeating this branch.
    setSent(false);
    setStep(hasAcquireSuccess ? STEP.SUCCESS : STEP.FAILURE);
  }

  return {
    step,
    proposal,
    requestDate,
    isAcquiring,
    isAcquireUnknown,
    setStep,
    checkProposal() {
      dispatch(checkLastProposal());
      setSent(true);
    },
    goToPreviousStep: () => setStep(steps[steps.indexOf(step) - 1]!),
    proceed(part: NurProposalData) {
      const whole = { ...proposal, ...part };
      setProposal(whole);
      // A failed save is ignored, as the proposal goes on from memory.
      void StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, whole).catch(() => {});
      if (step !== STEP.CUSTOM_CARD) {
        setStep(steps[steps.indexOf(step) + 1]!);
        return;
      }
      setRequestDate(dayjs().format('DD/MM/YYYY'));
      dispatch(acquireCard(whole));
      setSent(true);
    },
  };
}
