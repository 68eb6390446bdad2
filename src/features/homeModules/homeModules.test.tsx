import { screen } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { FaqAnalytics } from '@/analytics/events/FaqAnalytics';
import { fetchLoggedUser } from '@/features/account/user/actions';

import { useSandbox } from '../../../test/sandbox';
import { trackedEvents } from '../../../test/trackedEvents';
import { wholeApp } from '../../../test/wholeApp';

const sandbox = useSandbox();
const app = wholeApp(sandbox);

test('from the home on, what a signed-in customer does is reported as theirs', async () => {
  const stopListening = AnalyticsService.initializeListener();
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(fetchLoggedUser());
  await screen.findByText('Olá, Ana!', undefined, { timeout: 10_000 });

  FaqAnalytics.faqClick({ appOrigin: 'Ruvix' });
  const events = await trackedEvents(sandbox, 'firebase');
  expect(events.at(-1)).toMatchObject({ event: 'faq_click', payload: { cliente_id: '1001' } });
  stopListening();
});
