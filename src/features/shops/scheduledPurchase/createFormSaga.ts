/*
 * Creates a scheduled purchase on the back-end and moves its form between steps. A creation sends
 * the request, stores the converted answer, resets the step and then opens the form, so the form
 * finds its data ready.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { pushToForm, SCHEDULED_PURCHASE_STACK } from '@/core/navigation/scheduledPurchaseStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import {
  CREATE_SUBSCRIPTION,
  type createSubscription,
  getSubscriptionFailed,
  getSubscriptionSuccess,
  GO_TO_FORM_NEXT_STEP,
  GO_TO_FORM_PREVIOUS_STEP,
  goToFormStepSuccess,
  setLoading,
} from './actions';
import { formSteps } from './formSteps';
import { SubscriptionService } from './ScheduledPurchaseService';
import { selectCurrentStep } from './selectors';
import { readSubscription } from './Subscription';

const service = new SubscriptionService();

function* handleCreateSubscription({ payload }: ReturnType<typeof createSubscription>) {
  yield* put(setLoading(true));
  try {
    const answer = yield* call(() => service.createSubscription(payload));
    yield* put(getSubscriptionSuccess(readSubscription(answer)));
    // The previous form may have been left at its last step.
    yield* put(goToFormStepSuccess(0));
    // The customer may have left the screen meanwhile.
    if (getCurrentRoute()?.name === SCHEDULED_PURCHASE_STACK.SCREEN.CREATE) yield* call(pushToForm);
  } finally {
    // Runs on failure too, and before the error leaves this handler, so loading has ended by the
    // time creationFailed is used.
    yield* put(setLoading(false));
  }
}

/**
 * Shows the message and returns the action that empties the stored purchase.
 */
function creationFailed() {
  ToastrService.show('error:unexpected');
  return getSubscriptionFailed();
}

const createStepHandler = (steps: 1 | -1) =>
  function* handleGoToFormStep() {
    const step = (yield* select(selectCurrentStep)) + steps;
    // Only indexes of formSteps are accepted. From step 4 the next would be 5, and from step 0 the
    // previous would be -1; neither exists, so the state stays unchanged.
    if (step in formSteps) yield* put(goToFormStepSuccess(step));
  };

export function* createFormSaga() {
  // One at a time: a second press must not create another scheduled purchase.
  yield* takeLeading(CREATE_SUBSCRIPTION, guarded(handleCreateSubscription, creationFailed));
  yield* takeLatest(GO_TO_FORM_NEXT_STEP, guarded(createStepHandler(1)));
  yield* takeLatest(GO_TO_FORM_PREVIOUS_STEP, guarded(createStepHandler(-1)));
}
