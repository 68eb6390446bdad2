import { fireEvent, screen } from '@testing-library/react';

import { placePhone } from '../../../../test/placePhone';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { setInformationType } from './MobilePaymentInformationReducer';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('the help page opens the stores near the customer, and loads them itself', async () => {
  placePhone({ latitude: -23.5587, longitude: -46.6612 });
  const stores = 'GET /api/store/:brand/stores/nearest';
  await app.signIn();
  await app.start();
  await app.shown('Início');
  sandbox.fail(stores, { drop: true, times: 1 });
  app.dispatch(setInformationType('mobile_payment'));
  fireEvent.click(await screen.findByRole('link', { name: 'Ver as lojas perto de você' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  await screen.findByText('Escolha uma loja abaixo');
  expect(app.state().mobilePayment.stores.length).toBeGreaterThan(0);
});
