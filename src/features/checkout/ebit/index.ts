/*
 * Joins the saga and the reducer, under state key `ebit`.
 */
import { type Hub, runAll } from '@/core/hub';

import { EbitReducer } from './EbitReducer';
import { ebitSaga } from './ebitSaga';

export const ebit: Hub = { reducers: { ebit: EbitReducer }, runSagas: runAll(() => [ebitSaga]) };
