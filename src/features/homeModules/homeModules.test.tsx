import { screen } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { replaceToHome } from '@/core/navigation/fidelityStack';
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
  replaceToHome();

  await vi.waitFor(async () => {
    const view = (await trackedEvents(sandbox, 'firebase')).find(({ event }) => event === 'open_screen');
    expect(view?.payload).toMatchObject({ nome_tela: 'Ruvix - Início', cliente_id: '1001' });
  }, 8000);
  stopListening();
});
