import { fireEvent, screen, within } from '@testing-library/react';

import { COZIVO_ORDERS_STACK, jumpToCozivo, resetToCozivoDelivery } from '@/core/navigation/cozivoOrdersStack';
import { goBack } from '@/core/navigation/navigate';
import { navigateToEcom } from '@/core/shop/actions';
// Imported eagerly, so that the test doesn't wait for the lazy screens.
import '@/features/checkout/deliveryOptions/screens/DepartmentDeliveryScreenConnected';
import '@/features/catalogue/products/listPage/DepartmentProductsListScreenConnected';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import './screens/CozivoHomeScreenConnected';
import './screens/CozivoOrdersCategoryListScreenConnected';

const sandbox = useSandbox();
const app = testApp(sandbox);
const { SCREEN } = COZIVO_ORDERS_STACK;

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const continueToStore = async () => {
  await screen.findByRole('radio', { name: /^Entrega Agendada/ });
  fireEvent.click((await screen.findAllByTestId('delivery:continue')).at(-1)!);
  await app.shown(SCREEN.HOME);
};
const asked = () => sandbox.requests('/categoria/cozivo');
/** Requests by the home, which shows the first dishes of the whole category. */
const askedForHome = () => asked().filter((request) => request.endsWith('/encomendas')).length;

test('dishes load with each choice of delivery, and those of a category only once', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(navigateToEcom('cozivo'));
  jumpToCozivo();
  sandbox.fail('GET /api/ecommerce/:brand/categoria/cozivo/encomendas', { status: 503, times: 1 });
  await continueToStore();
  await press('Tente novamente');

  await screen.findByText('Frango Assado com Farofa');
  await press('Como funciona');
  const help = await screen.findByRole('dialog');
  await within(help).findByText('2 horas');
  fireEvent.click(within(help).getByRole('button', { name: /fechar/i }));

  sandbox.fail('GET /api/ecommerce/:brand/categoria/cozivo/encomendas/massas', { status: 500, times: 1 });
  await press('Continuar para encomendas');
  await app.shown(SCREEN.CATEGORY_LIST);
  await press('Tente novamente');
  await screen.findByText('Lasanha à Bolonhesa');
  const openTab = async (name: string) => fireEvent.click(await screen.findByRole('tab', { name }));
  await openTab('Festas');
  await screen.findByText('Coxinha de Frango');
  const before = asked().length;
  await openTab('Encomendas');
  await screen.findByText('Lasanha à Bolonhesa');
  expect(asked()).toHaveLength(before);

  // Returning to the home sends no request, but a new choice of delivery reloads everything.
  goBack();
  await app.shown(SCREEN.HOME);
  expect(askedForHome()).toBe(2);
  sandbox.fail('GET /api/ecommerce/:brand/categoria/cozivo/encomendas', { status: 503, times: 1 });
  resetToCozivoDelivery();
  await continueToStore();
  await vi.waitFor(() => expect(askedForHome()).toBe(3));
  // A failed request doesn't bring back the dishes and prices of the previous delivery.
  await press('Tente novamente');
  await vi.waitFor(() => expect(askedForHome()).toBe(4));
  await press('Continuar para encomendas');
  await vi.waitFor(() => expect(asked().length).toBeGreaterThan(before + 2));
});
