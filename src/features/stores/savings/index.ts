/*
 * Joins the savings' reducer and saga; the reducer's key matches the one in `RootState`.
 */
import { type Hub, runAll } from '@/core/hub';

import { ConsumptionHabitReducer } from './ConsumptionHabitReducer';
import { consumptionHabitSaga } from './consumptionHabitSaga';

export const consumptionHabit: Hub = {
  reducers: { consumptionHabit: ConsumptionHabitReducer },
  runSagas: runAll(() => [consumptionHabitSaga]),
};
