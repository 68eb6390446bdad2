/*
 * Registers the reader's reducer under the state key that its selector reads, together with its
 * saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { QrReaderReducer } from './QrReaderReducer';
import { qrReaderSaga } from './qrReaderSaga';

export const qrReader: Hub = {
  reducers: { qrReader: QrReaderReducer },
  runSagas: runAll(() => [qrReaderSaga]),
};
