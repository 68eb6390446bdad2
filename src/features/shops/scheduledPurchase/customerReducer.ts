/*
 * Remembers whether the customer may schedule purchases. The answer is false until a check
 * succeeds, so access has to be granted explicitly.
 */
import { type CustomerAction, VALIDATE_CUSTOMER_FAILED, VALIDATE_CUSTOMER_SUCCESS } from './actions';

interface CustomerState {
  /** Whether the customer may schedule purchases. */
  readonly isCustomerValid: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scheduledPurchaseCustomer: CustomerState;
  }
}

const initial: CustomerState = { isCustomerValid: false };

export function customerReducer(state = initial, action: CustomerAction): CustomerState {
  switch (action.type) {
    case VALIDATE_CUSTOMER_SUCCESS:
      return { ...state, isCustomerValid: action.payload };
    // A failed check also takes back a true left by an earlier one.
    case VALIDATE_CUSTOMER_FAILED:
      return initial;
    default:
      return state;
  }
}
