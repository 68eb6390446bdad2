/*
 * Runs the whole app in a sandbox, signs a customer in, opens the home and checks that a later FAQ
 * press carries that customer's id.
 */
import { AnalyticsService } from '@/analytics/AnalyticsService';
import { FaqAnalytics } from '@/analytics/events/FaqAnalytics';
import { fetchLoggedUser } from '@/features/account/customer/actions';

import { useSandbox } from '../../../test/sandbox';
import { trackedEvents } from '../../../test/trackedEvents';
import { wholeApp } from '../../../test/wholeApp';

const sandbox = useSandbox();
const app = wholeApp(sandbox);

test('from the home on, what a signed-in customer does is reported as theirs', async () => {
  const known = vi.fn();
  const stopListening = AnalyticsService.initializeListener(known);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(known).toHaveBeenCalled(), 10_000);

  // The press comes after the listener has heard of the customer, as the id is attached only from
  // then on.
  FaqAnalytics.faqClick({ appOrigin: 'Ruvix' });
  const press = (await trackedEvents(sandbox, 'firebase')).find(({ event }) => event === 'faq_click');
  expect(press?.payload.cliente_id).toBe('1001');
  stopListening();
});
