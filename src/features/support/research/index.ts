/*
 * Registers the survey's reducer and its one saga with the app's hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { ResearchReducer } from './ResearchReducer';
import { researchSaga } from './researchSaga';

export const research: Hub = {
  reducers: { research: ResearchReducer },
  runSagas: runAll(() => [researchSaga]),
};
