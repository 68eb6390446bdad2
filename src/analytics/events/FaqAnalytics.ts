import { catchingErrors, report } from './report';

export const FaqAnalytics = catchingErrors({
  faqClick: ({ appOrigin }: { readonly appOrigin: string | undefined }) =>
    report('faq_click', { app_origin: appOrigin }),
});
