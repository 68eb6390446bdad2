import {
  type EbitAction,
  FETCH_SESSION_INFO,
  FETCH_SESSION_INFO_FAILED,
  FETCH_SESSION_INFO_SUCCESS,
  RESET_INFO_SESSION,
  SEND_CONCLUDED_INFO,
  SEND_CONCLUDED_INFO_FAILED,
  SEND_CONCLUDED_INFO_SUCCESS,
} from './actions';

/** Data about a purchase for the ratings firm, by parameter name. */
export type EbitInfo = Readonly<Record<string, string>>;

interface EbitState {
  readonly ebitInfo: EbitInfo;
  /** A purchase is being recorded or reported. */
  readonly isFetchingEbitInfo: boolean;
}

declare module '@/core/state' {
  interface RootState {
    ebit: EbitState;
  }
}

const initial: EbitState = { ebitInfo: {}, isFetchingEbitInfo: false };

export function EbitReducer(state = initial, action: EbitAction): EbitState {
  switch (action.type) {
    // Clears an earlier purchase: it must not be reported as this one.
    case FETCH_SESSION_INFO:
      return { ebitInfo: {}, isFetchingEbitInfo: true };
    case SEND_CONCLUDED_INFO:
      return { ...state, isFetchingEbitInfo: true };
    case FETCH_SESSION_INFO_SUCCESS:
      return { ebitInfo: { ...action.payload.ebitSession }, isFetchingEbitInfo: false };
    case FETCH_SESSION_INFO_FAILED:
    case SEND_CONCLUDED_INFO_SUCCESS:
    case SEND_CONCLUDED_INFO_FAILED:
      return { ...state, isFetchingEbitInfo: false };
    case RESET_INFO_SESSION:
      return initial;
    default:
      return state;
  }
}
