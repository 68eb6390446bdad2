import { harmless, report } from './report';

export const FaqAnalytics = harmless({
  faqClick: ({ appOrigin }: { readonly appOrigin: string | undefined }) =>
    report('faq_click', { app_origin: appOrigin }),
});
