/*
 * Bundles the questions' reducer and saga into one hub object.
 */
import { type Hub, runAll } from '@/core/hub';

import { FAQReducer } from './FAQReducer';
import { faqSaga } from './faqSaga';

export const faq: Hub = {
  reducers: { faq: FAQReducer },
  runSagas: runAll(() => [faqSaga]),
};
