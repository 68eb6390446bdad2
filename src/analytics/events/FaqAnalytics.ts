/*
 * Reports a click on the FAQ with its app origin.
 */
import { withSafeReports, report } from './report';

export const FaqAnalytics = withSafeReports({
  faqClick: ({ appOrigin }: { readonly appOrigin: string | undefined }) =>
    report('faq_click', { app_origin: appOrigin }),
});
