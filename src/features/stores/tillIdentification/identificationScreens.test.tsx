/*
 * Walks through the app from the QR-code reader to the help page and on to the nearby stores, then
 * back the same way. The phone's position, the code detector and the back-end are simulated. The
 * request for stores fails once, so the walk also covers the error message and its retry button.
 */
import { fireEvent, screen } from '@testing-library/react';

import { replaceToHome } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { jumpToQrCodeReader } from '@/core/navigation/rootNavigation';
import * as codeDetector from '@/platform/camera/codeDetector';

import { placePhone } from '../../../../test/placePhone';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);

beforeEach(() => {
  // The detector's WebAssembly file can only be loaded in a browser.
  const detector = vi.spyOn(codeDetector, 'codeDetector').mockReturnValue({ detect: async () => [] } as never);
  // Vitest runs the function returned by beforeEach as the cleanup after each test.
  return () => detector.mockRestore();
});

test('the QR-code reader opens the help page, which opens the stores near the customer and leads back', async () => {
  placePhone({ latitude: -23.5587, longitude: -46.6612 });
  const stores = 'GET /api/store/:brand/stores/nearest';
  await app.signIn();
  await app.start();
  await app.shown('Início');
  // Set after the start page is shown, so that the failure hits the request made by the store list
  // and not one from the start of the app.
  sandbox.fail(stores, { drop: true, times: 1 });
  jumpToQrCodeReader();
  fireEvent.click(await screen.findByRole('link', { name: 'Ajuda' }));
  fireEvent.click(await screen.findByRole('link', { name: 'Ver as lojas perto de você' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  await screen.findByText('Escolha uma loja abaixo');
  expect(app.state().mobilePayment.stores.length).toBeGreaterThan(0);

  goBack();
  await app.shown('Ajuda da identificação no caixa');
  goBack();
  await app.shown('leitor-qr-code');
  replaceToHome();
  await app.shown('Início');
});
