import { useCallback, useLayoutEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { fetchFidelityFAQ } from '../actions';
import { FAQBaseScreen } from '../FAQBaseScreen';
import { selectFaq } from '../selectors';

/** The brand's questions and answers. */
function FAQScreen() {
  const dispatch = useAppDispatch();
  const { faqQuestions, isLoadingFaq, faqError } = useAppSelector(selectFaq);
  const load = useCallback(() => void dispatch(fetchFidelityFAQ()), [dispatch]);

  // Before the questions of the last visit could be drawn.
  useLayoutEffect(load, [load]);

  return <FAQBaseScreen questions={faqQuestions} isLoading={isLoadingFaq} error={faqError} onRetry={load} />;
}

export const FAQScreenConnected = withBaseScreen(FAQScreen, {
  reportsOpening: true,
  topBar: { visible: true, hideOnScroll: false, title: { text: 'faq:title' } },
});
