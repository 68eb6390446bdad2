/*
 * Gives the savings an empty slice of the state and declares it in `RootState`; the fetch action
 * stores nothing there.
 */
import { ACTION_FETCH_MY_CONSUMPTION, type fetchMyConsumption } from './actions';

/** Empty, since no screen shows the savings yet. */
type ConsumptionHabitState = Readonly<Record<string, never>>;

declare module '@/core/state' {
  interface RootState {
    consumptionHabit: ConsumptionHabitState;
  }
}

const initial: ConsumptionHabitState = {};

export const ConsumptionHabitReducer = (state = initial, { type }: ReturnType<typeof fetchMyConsumption>) =>
  type === ACTION_FETCH_MY_CONSUMPTION ? initial : state;
