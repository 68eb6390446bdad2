/*
 * Keeps the name of the requested help page and the last page that was loaded. Setting the name
 * changes only `current` here; mobilePaymentInformationSaga reacts to the same action, loads the
 * page and puts fetchJsonSuccess, which replaces `json`. Until then the previous page stays, so
 * after a failed load the two fields can belong to different pages.
 */
import type { ZOVTagTypeEnum } from '@/core/enums/ZOVTagTypeEnum';

export const ACTION_SET_INFORMATION_TYPE = 'MOBILE_PAYMENT_INFORMATION.SET_INFORMATION_TYPE';
export const ACTION_FETCH_JSON_SUCCESS = 'MOBILE_PAYMENT_INFORMATION.SET_SUCCESSFULLY_RECEIVED_JSON';

/** A block of a help page; a "touchable" is a link. */
export interface HelpElement {
  /**
   * `string & {}` admits types that the enum lacks without hiding the enum's members from editor
   * suggestions.
   */
  readonly type: ZOVTagTypeEnum | (string & {});
  readonly content?: string | { readonly text?: string; readonly action?: string };
}
export interface HelpDocument {
  readonly elements?: readonly HelpElement[];
}

/** Loads a help page by its name, and opens it. */
export const setInformationType = (key: string) => ({ type: ACTION_SET_INFORMATION_TYPE, payload: key }) as const;
export const fetchJsonSuccess = (document: HelpDocument) =>
  ({ type: ACTION_FETCH_JSON_SUCCESS, payload: document }) as const;

export interface MobilePaymentInformationState {
  readonly current: string;
  readonly json: HelpDocument;
}

declare module '@/core/state' {
  interface RootState {
    mobilePaymentInformation: MobilePaymentInformationState;
  }
}

/**
 * The array has no `elements`, so the help screen has no blocks to show before the first page
 * arrives.
 */
const initial: MobilePaymentInformationState = { current: 'mobile_payment', json: [] as HelpDocument };

export function MobilePaymentInformationReducer(
  state = initial,
  action: ReturnType<typeof setInformationType | typeof fetchJsonSuccess>,
): MobilePaymentInformationState {
  switch (action.type) {
    case ACTION_SET_INFORMATION_TYPE:
      return { ...state, current: action.payload };
    case ACTION_FETCH_JSON_SUCCESS:
      return { ...state, json: action.payload };
    default:
      return state;
  }
}
