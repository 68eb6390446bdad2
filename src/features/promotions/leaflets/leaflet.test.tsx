/*
 * Runs the app from the home screen to a leaflet that fails once, then retries.
 */
import { fireEvent, screen } from '@testing-library/react';

import { pushToPromotionsFromHome } from '@/core/navigation/fidelityStack';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('a leaflet that fails to load shows a retry, not the empty state', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  // Must precede the navigation, because opening the screen sends the request. With `times: 1` the
  // retry gets through to the file.
  sandbox.fail('GET /api/static/promocoes_sandbox_ru.json', { status: 503, times: 1 });
  pushToPromotionsFromHome();
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  await vi.waitFor(() => expect(app.state().promotions.banners).toHaveLength(3));
  expect(screen.queryByText('Nenhum banner a ser exibido')).toBeNull();
});
