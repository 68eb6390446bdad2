/*
 * Holds the content of the home and a queue of alerts. An alert stays in the queue while it shows
 * and leaves it when closed, so the one on display is normally the head. Closing can also leave
 * nothing on display while others wait, until a later action shows the head again.
 */
import { ACTION_SET_MODAL_TO_OPEN } from '@/core/app/homeAlertActions';

import {
  ACTION_CLOSE_AND_FORCE_NEXT_MODAL,
  ACTION_FETCH_HOME_MODULES_SUCCESS,
  ACTION_PAUSE_ALERTS,
  ACTION_SET_MODAL_TO_CLOSE,
  ACTION_VALIDATE_HAS_NEXT_MODAL,
  type HomeModulesAction,
} from './actions';
import type { HomeSection, MenuEntry } from './HomeModulesService';

export interface HomeModulesState {
  readonly homeSections: readonly HomeSection[] | undefined;
  readonly menuFastIcons: readonly MenuEntry[] | undefined;
  readonly menuIcons: readonly MenuEntry[] | undefined;
  readonly menuSocialIcons: readonly MenuEntry[] | undefined;
  /** Ids of the alerts that wait for the loyalty home, the oldest first. */
  readonly modals: readonly string[];
  /** Id of the alert on display, "" while none shows. */
  readonly currentModalId: string;
  readonly areAlertsPaused: boolean;
}

declare module '@/core/state' {
  interface RootState {
    homeModules: HomeModulesState;
  }
}

const initial: HomeModulesState = {
  homeSections: [],
  menuFastIcons: [],
  menuIcons: [],
  menuSocialIcons: [],
  modals: [],
  currentModalId: '',
  areAlertsPaused: false,
};

export function HomeModulesReducer(state = initial, action: HomeModulesAction): HomeModulesState {
  const { modals } = state;
  switch (action.type) {
    case ACTION_FETCH_HOME_MODULES_SUCCESS:
      // Replaces just the fields that the payload carries; the alerts stay unless it names them.
      return { ...state, ...action.payload };
    case ACTION_SET_MODAL_TO_OPEN: {
      const { modalId } = action.payload;
      // The oldest waiting alert keeps its turn: with A queued, opening B gives A, B and shows A.
      // In an empty queue the new alert shows at once.
      return { ...state, modals: [...modals, modalId], currentModalId: modals[0] ?? modalId };
    }
    case ACTION_SET_MODAL_TO_CLOSE: {
      const { modalId, shouldOpenNextModal } = action.payload;
      // Removes each copy of the id, so an alert queued twice does not come back after closing.
      const left = modals.filter((id) => id !== modalId);
      // Both a refused next alert and an empty queue end up as "".
      return { ...state, modals: left, currentModalId: (shouldOpenNextModal && left[0]) || '' };
    }
    case ACTION_CLOSE_AND_FORCE_NEXT_MODAL: {
      const { modalId, nextModalId } = action.payload;
      const left = modals.filter((id) => id !== modalId);
      // The forced alert goes to the head of the queue, so closing it later continues with those
      // that waited.
      return { ...state, modals: [nextModalId, ...left], currentModalId: nextModalId };
    }
    case ACTION_PAUSE_ALERTS:
      return { ...state, areAlertsPaused: action.payload.arePaused };
    case ACTION_VALIDATE_HAS_NEXT_MODAL:
      return { ...state, currentModalId: modals[0] ?? '' };
    default:
      return state;
  }
}
