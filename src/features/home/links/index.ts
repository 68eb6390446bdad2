/*
 * Registers the link saga as a hub without reducers.
 */
import { type Hub, runAll } from '@/core/hub';

import { dynamicLinkSaga } from './dynamicLinkSaga';

export const dynamicLink: Hub = {
  reducers: {},
  runSagas: runAll(() => [dynamicLinkSaga]),
};
