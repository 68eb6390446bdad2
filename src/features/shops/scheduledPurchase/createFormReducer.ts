/*
 * Keeps the scheduled purchase being edited, the step of its form and whether a creation is
 * running. The saga's actions replace these parts one at a time, while a product change goes
 * through withProduct, which also works out the totals again.
 */
import {
  type CreateFormAction,
  GET_SUBSCRIPTION_FAILED,
  GET_SUBSCRIPTION_SUCCESS,
  GO_TO_STEP_SUCCESS,
  SET_LOADING,
  SET_PRODUCT,
} from './actions';
import { type Subscription, withProduct } from './Subscription';

interface CreateFormState {
  /** Scheduled purchase created last. */
  readonly subscription: Subscription;
  readonly currentStep: number;
  readonly isLoading: boolean;
}

declare module '@/core/state' {
  interface RootState {
    createForm: CreateFormState;
  }
}

/**
 * The first step has index 0, matching the positions in formSteps.
 */
const initial: CreateFormState = { subscription: { products: [] }, currentStep: 0, isLoading: false };

export function createFormReducer(state = initial, action: CreateFormAction): CreateFormState {
  switch (action.type) {
    case GET_SUBSCRIPTION_SUCCESS:
      return { ...state, subscription: action.payload.subscription };
    // Drops the products of an earlier purchase too, but leaves the step as it is.
    case GET_SUBSCRIPTION_FAILED:
      return { ...state, subscription: initial.subscription };
    case SET_PRODUCT:
      return { ...state, subscription: withProduct(state.subscription, action.payload) };
    case GO_TO_STEP_SUCCESS:
      return { ...state, currentStep: action.payload.step };
    case SET_LOADING:
      return { ...state, isLoading: action.payload.isLoading };
    default:
      return state;
  }
}
