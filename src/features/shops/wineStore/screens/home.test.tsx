/*
 * Walks through the wine store in the whole app, against a sandboxed back-end: sign in, choose the
 * scheduled delivery, reach the home, recover from a failed product request, open a category and
 * go on to the search. The steps build on each other, so each one waits for its screen or button
 * before the next begins.
 */
import { fireEvent, screen } from '@testing-library/react';

import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { navigateToEcom } from '@/core/shop/actions';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
// Imported eagerly, so that the test doesn't wait for the lazy screens.
import '@/features/checkout/deliveryOptions/screens/AdegaDeliveryScreenConnected';

import './AdegaHomeScreenConnected';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('loading the wines can be retried, and a category opens as a search', async () => {
  const group = 'GET /api/ecommerce/:brand/v2/products/banner/adega/:page/:group';
  const report = vi.spyOn(NavigationAnalytics, 'openScreen');
  // Registered before the first step, so the spy is also removed when the test fails halfway.
  onTestFinished(() => report.mockRestore());
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(navigateToEcom(ZOVEcomTypeEnum.ADEGA));
  jumpToAdega();
  await screen.findByRole('radio', { name: /^Agendada/, checked: true });
  // The failure has to be set before the click that opens the home, because that is where the
  // wines are first requested. It is lifted before the retry is pressed, so the second attempt
  // succeeds.
  sandbox.fail(group, { status: 503 });
  fireEvent.click(await screen.findByTestId('delivery:continue'));
  await app.shown(ADEGA_STACK.SCREEN.HOME);
  // The report of the opening contains all banners of the page.
  await vi.waitFor(() =>
    expect(report).toHaveBeenCalledWith(
      expect.objectContaining({ bannersImpression: expect.stringContaining('adega-em-festa') }),
    ),
  );
  const retry = await screen.findByRole('button', { name: 'Tente novamente' });
  sandbox.heal();
  fireEvent.click(retry);

  fireEvent.click(await screen.findByRole('button', { name: 'VER TODOS: Brancos' }));
  await app.shown(ADEGA_STACK.SCREEN.RESULT);
  // The results arrive after the screen does. Waiting for more than three also keeps the loop
  // below from passing on an empty list.
  await vi.waitFor(() => expect(app.state().search.searchResult.length).toBeGreaterThan(3));
  for (const { name } of app.state().search.searchResult) expect(name).toMatch(/Branco|Verde/);

  // The search starts empty, since nobody has entered the category's name.
  fireEvent.click(await screen.findByRole('button', { name: 'Brancos' }));
  await app.shown(ADEGA_STACK.SCREEN.SEARCH);
  const field = await screen.findByTestId<HTMLInputElement>('checkout:home:input:search:enabled');
  expect(field.value).toBe('');
  expect(await screen.findByRole('button', { name: 'Espumantes' })).toBeTruthy();
});
