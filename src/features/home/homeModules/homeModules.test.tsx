/*
 * Runs the app against a sandboxed back-end and checks the home by what is on screen, in the store
 * and among the requests. Tests that need certain sections set the module response before the app
 * opens, because the home requests it early. Then they sign in, start the app and wait for the
 * home. Where something must not appear, they first wait for a sign that the answer has arrived,
 * or for a short time.
 */
import { fireEvent, screen } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { FaqAnalytics } from '@/analytics/events/FaqAnalytics';
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { StorageService } from '@/core/storage/StorageService';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { loadLatest } from '@/features/checkout/address/actions';
import { fetchWarningBanners } from '@/features/promotions/banners/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { trackedEvents } from '../../../../test/trackedEvents';
import { pauseAlerts } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('events after opening the home contain the signed-in customer', async () => {
  const known = vi.fn();
  const stopListening = AnalyticsService.initializeListener(known);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(fetchLoggedUser());
  // The event below must not be sent before the listener has been called, as it could then lack
  // the customer's id.
  await vi.waitFor(() => expect(known).toHaveBeenCalled(), 10_000);

  FaqAnalytics.faqClick({ appOrigin: 'Ruvix' });
  const press = (await trackedEvents(sandbox, 'firebase')).find(({ event }) => event === 'faq_click');
  expect(press?.payload.cliente_id).toBe('1001');
  stopListening();
});

const MODULES = 'GET /api/home-modules';
const WARNINGS = 'GET /api/banner/:kind';
/**
 * Module response with one section per id, in the given order: modules('spotlight', 'divider')
 * gives two sections, both with group g and 5 seconds. The empty menu has no lists, so the saga
 * passes them on as undefined.
 */
const modules = (...ids: string[]) => ({
  status: 200,
  body: { home: { sections: ids.map((id) => ({ id, bannerGroupId: 'g', transitionTimeSeconds: 5 })) }, menu: {} },
});
const heading = (text: string) => screen.findByRole('heading', { name: new RegExp(text) });
/**
 * Labels of the buttons in document order, with null for a button that has none.
 */
const labels = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));

async function openHome() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
}

test("the home shows the back-end's sections in their order and hides empty ones", async () => {
  // sandbox.fail also serves to replace a response: with status 200 the request succeeds and
  // returns this body.
  sandbox.fail(
    MODULES,
    modules('latest-news', 'of-tomorrow', 'events-ecom', 'carousel-banner', 'divider', 'spotlight'),
  );
  sandbox.world.banners['events-ecom'] = [];
  await openHome();
  await heading('FIQUE POR DENTRO');
  await screen.findByLabelText('Bom dia com desconto. Café, pão e geleia.');
  // That the empty section is hidden means something only after its answer has come. Before that
  // it would be missing anyway.
  await vi.waitFor(() => expect(app.state().bannersCore.answered.eventsEcomBanners).toBe(true));
  const news = ['Feira todo dia', 'Adega em festa', 'Receitas de verão'];
  // latest-news is first in the module list, so its entries have to be the first links on the
  // page.
  expect(
    screen
      .getAllByRole('link')
      .map((link) => link.getAttribute('aria-label'))
      .slice(0, 3),
  ).toEqual(news);
  expect(labels()).toEqual(expect.arrayContaining(['Ícone de Notificação', 'Próximo, botão']));
  // The new home alone has the carousel.
  expect(sandbox.requests('catalog-banner')).toEqual([]);
  // The start requests the large banners ahead of the home, which doesn't repeat that.
  expect([sandbox.requests('spotlight').length, sandbox.requests('featureToggle').length]).toEqual([1, 1]);
});

test("alerts show one after the other, and a notice without a banner doesn't block the queue", async () => {
  sandbox.fail(MODULES, modules('warning-banner', 'spotlight'));
  const { SIGN_UP_REGISTRATION_COMPLETE, DELETE_USER_DATA_ALERT } = ZOVModalIdEnum;
  await app.signIn();
  await app.start();
  // Queued before the home is shown, so this alert is ahead of the notice that the home adds.
  app.dispatch(setModalIdToOpen(SIGN_UP_REGISTRATION_COMPLETE));
  await app.shown('Início');
  const confirm = await screen.findByText('Entendi');
  expect(screen.getByText('Parabéns! Cadastro finalizado')).toBeDefined();
  // Now both are in the queue. Only then does the missing closeBanner prove that the notice waits
  // its turn.
  await vi.waitFor(() => expect(app.state().homeModules.modals).toHaveLength(2));
  expect(screen.queryByTestId('closeBanner')).toBeNull();

  fireEvent.click(confirm);
  await screen.findByTestId('closeBanner');
  // While the notice is showing, another alert is queued and the notice's banner disappears from
  // the back-end. After the new fetch the notice has to give way by itself, without being closed.
  app.dispatch(setModalIdToOpen(DELETE_USER_DATA_ALERT));
  sandbox.world.banners['modal-alert'] = [];
  app.dispatch(fetchWarningBanners());
  await screen.findByText('Cancelamento confirmado');
  expect(screen.queryByTestId('closeBanner')).toBeNull();
});

test('alerts wait until it is clear whether the tour opens', async () => {
  const ALERT = 'Parabéns! Cadastro finalizado';
  // A notice would come first in the queue.
  sandbox.world.banners['modal-alert'] = [];
  await app.signIn();
  await app.start();
  // The tour opens when this stored entry is missing, and the test below waits for it.
  await StorageService.remove(ZOVStorageEnum.TUTORIAL);
  await app.shown('Início');
  expect(app.state().homeModules.areAlertsPaused).toBe(true);
  await app.shown('Tutorial');
  replaceToHome();
  await heading('FIQUE POR DENTRO');

  // Pausing by hand lets the test decide when the wait ends, independently of the tour.
  app.dispatch(pauseAlerts(true));
  app.dispatch(setModalIdToOpen(ZOVModalIdEnum.SIGN_UP_REGISTRATION_COMPLETE));
  // There is no event to wait for when nothing should happen, so an alert shown by mistake gets
  // 300 ms to appear. Its appearance after the pause shows that it was held back and not lost.
  await new Promise((resolve) => void setTimeout(resolve, 300));
  expect(screen.queryByText(ALERT)).toBeNull();
  app.dispatch(pauseAlerts(false));
  await screen.findByText(ALERT);
});

test("a closed notice doesn't reopen when a late response contains it again", async () => {
  sandbox.fail(MODULES, modules('warning-banner'));
  await openHome();
  const close = async () => fireEvent.click(await screen.findByTestId('closeBanner'));
  await close();
  // The home remounts, as after a link, while the warning is already in the store.
  const asked = sandbox.requests('modal-alert').length;
  // The delay makes sure that the second closing happens before the new response arrives. The
  // notice closed there comes from the banners already in the store.
  sandbox.fail(WARNINGS, { delayMs: 500 });
  replaceToHome();
  await close();
  const before = app.state().bannersCore.warningBanners;
  // Compared by reference: a new response replaces the list even if its content is the same, so
  // the change marks the arrival.
  await vi.waitFor(() => expect(app.state().bannersCore.warningBanners).not.toBe(before));
  expect(sandbox.requests('modal-alert')).toHaveLength(asked + 1);
  await sandbox.answered();
  // The late response holds the same notice, yet the queue must stay empty.
  expect(app.state().homeModules.modals).toEqual([]);
});

test("the new home's header loads a missing delivery option as null", async () => {
  await openHome();
  // The same action that DeliverySection dispatches on mount, sent by hand because the old home is
  // open here.
  app.dispatch(loadLatest(true));
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.deliveryOptionIsReady).toBe(true));
  expect(app.state().deliveryOptionsSelect.selectedOnHomeFidelity).toBeNull();
});

test('a notice that arrives late waits until the customer returns to the home', async () => {
  sandbox.fail(MODULES, modules('warning-banner'));
  sandbox.fail(WARNINGS, { delayMs: 800 });
  await openHome();
  // The customer leaves within the 800 ms, before the notice is there.
  fireEvent.click(screen.getByRole('link', { name: 'acessar meus pedidos' }));
  // The notice is queued although the home has lost the focus. useIsModalShown keeps it hidden
  // until the focus returns.
  await vi.waitFor(() => expect(app.state().homeModules.modals).toHaveLength(1));
  await sandbox.answered();
  expect(screen.queryByTestId('closeBanner')).toBeNull();
  fireEvent.click(screen.getByRole('link', { name: 'acessar página inicial' }));
  await screen.findByTestId('closeBanner');
});

test('sections that failed offline load as soon as the phone is online again', async () => {
  const HIGHLIGHTS = 'GET /api/guided-purchase/:brand/promotion/summary/:store';
  sandbox.fail(MODULES, modules('spotlight', 'my-discounts', 'member-get-member', 'nur-pre-approved-card'));
  // The start of the app requests them, then the home.
  sandbox.fail(WARNINGS, { drop: true, times: 2 });
  // Each of these loses its first request only, so a repeated one gets the sandbox's usual answer.
  sandbox.fail(HIGHLIGHTS, { drop: true, times: 1 });
  sandbox.fail('GET /api/ecommerce/:brand/featureToggle', { drop: true, times: 1 });
  sandbox.fail('GET /api/member-get-member/member/detail', { drop: true, times: 1 });
  sandbox.fail('GET /api/ecommerce/:brand/nur-card/journey', { drop: true, times: 1 });
  await openHome();
  // The failures have to be in before the phone goes offline. Otherwise a first request still
  // under way could be mistaken for a repeated one.
  await vi.waitFor(() => expect(app.state().bannersCore.answered.spotlightBanners).toBe(true));
  await vi.waitFor(() => expect(app.state().guidedPurchaseFidelity.hasCategoriesSummaryFailed).toBe(true));
  expect(screen.queryByLabelText('Próximo, botão')).toBeNull();

  // Both the property and the events are simulated, as connectivity can be read from either. The
  // spy is restored at the end so that navigator.onLine is real again.
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  // Leaves time for the offline state to take effect, so that going online is a real change.
  await new Promise((resolve) => void setTimeout(resolve, 50));
  onLine.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  await screen.findByLabelText('Próximo, botão');
  await screen.findAllByLabelText(/Até \d+% OFF$/);
  await screen.findByLabelText(/^convide e ganhe/);
  await screen.findByLabelText(/^ícone de chat/);
  await screen.findByLabelText('Banner NUR');
  onLine.mockRestore();
});
