/*
 * Loads the questions each time the screen mounts and passes the slice on to FAQBaseScreen.
 */
import { useCallback, useLayoutEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { fetchFidelityFAQ } from '../actions';
import { FAQBaseScreen } from '../FAQBaseScreen';
import { selectFaq } from '../selectors';

/** The brand's frequent questions. */
function FAQScreen() {
  const dispatch = useAppDispatch();
  const { faqQuestions, isLoadingFaq, faqError } = useAppSelector(selectFaq);
  // Must keep its identity between renders: the effect below depends on it, and a new function per
  // render would start another request after each state change. It also serves as the retry.
  const load = useCallback(() => void dispatch(fetchFidelityFAQ()), [dispatch]);

  // Layout effect: the previous questions must not flash up.
  useLayoutEffect(load, [load]);

  return <FAQBaseScreen questions={faqQuestions} isLoading={isLoadingFaq} error={faqError} onRetry={load} />;
}

export const FAQScreenConnected = withBaseScreen(FAQScreen, {
  reportsOpening: true,
  topBar: { visible: true, hideOnScroll: false, title: { text: 'faq:title' } },
});
