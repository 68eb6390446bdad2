/*
 * Runs the account and credit card features against the sandbox back-end, to check how long an
 * offer is kept, that a proposal isn't sent twice when its response is lost, what the menu opens
 * and when banners are shown. The tests dispatch actions or press banners, then compare the
 * `nurOffer` state, the requests counted by the sandbox and the device storage. Waiting relies on
 * two flags of the state: `isLoadingOffer` for loading and `isAcquiring` for proposals.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import settings from '#settings';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import * as fidelityStack from '@/core/navigation/fidelityStack';
import * as openPage from '@/core/navigation/openPage';
import { removeCustomerKeys } from '@/core/storage/customerKeys';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { deviceInfo } from '@/platform/device/deviceInfo';

import { creditCard } from '..';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { sampleProposal } from '../proposal/sampleProposal';
import { acquireCard, checkFlowUserToFastMenu, checkLastProposal, fetchJourney } from './actions';
import { ZOVNurBannerFirstPurchase, ZOVNurBannerPreApproved } from './components/journeyBanners';
import { ZOVNurBanner } from './components/ZOVNurBanner';
import { markProposal } from './sentProposal';

/**
 * Customers at different stages: the first is pre-approved, the second may pay with the card
 * before it arrives, and the third has no campaign to show.
 */
const [ANA, HELENA, GABRIELA] = ['52998224725', '47381620553', '28625587887'] as const;
const JOURNEY = '/nur-card/journey';
const ACQUIRE = '/nur-card/acquire';
const STATUS = '/nur-card/offerStatus';
const route = (path: string) => `/api/ecommerce/:brand${path}`;

const sandbox = useSandbox();
const app = testApp(sandbox, [account, creditCard]);
const slice = () => app.state().nurOffer;
/**
 * Works right after a dispatch, because the reducer sets the flag before `dispatch` returns.
 */
const idle = () => vi.waitFor(() => expect(slice().isLoadingOffer).toBe(false));
const countRequests = (path: string) => sandbox.requests(path).length;

/**
 * Waits for the profile too, as a later step takes the customer's id from it.
 */
async function signIn(cpf: string) {
  await app.signIn(cpf);
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBe(cpf));
}
async function loadJourney() {
  app.dispatch(fetchJourney());
  await idle();
}
/**
 * Waits up to 15 seconds, since a lost response is followed by looking up the status, at times
 * more than once.
 */
const acquired = () => vi.waitFor(() => expect(slice().isAcquiring).toBe(false), 15_000);
/**
 * Gives false for a failure as well as for an unknown result; `isAcquireUnknown` tells them apart.
 */
async function propose(proposal = sampleProposal) {
  app.dispatch(acquireCard(proposal));
  await acquired();
  return slice().hasAcquireSuccess;
}

test('an offer is fetched once a day, unless the customer may have used it meanwhile', async () => {
  await signIn(ANA);
  await loadJourney();
  await loadJourney();
  expect(slice()).toMatchObject({ isPreApproved: true, isFirstPurchase: false, imagesJourney: { isActive: true } });
  expect(slice().offeredVariants).toEqual(expect.arrayContaining(['Internacional', 'Gold']));
  // A variant offered by two networks is listed once: { A: ['Gold'], B: ['Gold', 'X'] } becomes
  // ['Gold', 'X'], while `brands` keeps both lists.
  expect(new Set(slice().offeredVariants).size).toBe(slice().offeredVariants.length);
  expect(slice().brands.Visa).toContain('Gold');
  expect(countRequests(JOURNEY)).toBe(1);

  // Without the stored offer, the next load has to ask the back-end.
  await StorageExpireService.removeItem(ZOVStorageEnum.NUR_OFFER);
  await signIn(HELENA);
  sandbox.fail('/api/my-prizes/*');
  await loadJourney();
  await loadJourney();
  // The journey counts even if fetching its pictures fails.
  expect(slice()).toMatchObject({ isPreApproved: false, isFirstPurchase: true });
  // The count includes the first customer: 1 + 2 = 3. Both loads asked the back-end here, because
  // a purchase in between may have changed the offer.
  expect(countRequests(JOURNEY)).toBe(3);

  await StorageExpireService.removeItem(ZOVStorageEnum.NUR_OFFER);
  await signIn(GABRIELA);
  // Earlier customers have already fetched pictures, so the count is compared with this one and
  // not with zero.
  const pictures = countRequests('nur-admin');
  await loadJourney();
  expect([slice().isFirstPurchase, countRequests('nur-admin')]).toEqual([false, pictures]);
});

test('repeated presses send one proposal, whose decision is loaded', async () => {
  await signIn(ANA);
  await loadJourney();
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, sampleProposal);
  // Not awaited, so that the proposal sent by `propose` comes while this one is still on its way.
  app.dispatch(acquireCard(sampleProposal));
  expect(await propose()).toBe(true);
  // One entry proves that the second press sent nothing. `income` has moved to the personal data
  // as `mainIncomeValue`, and `hasntNumber` and `dueDate`, which only the forms need, are gone.
  expect(sandbox.world.cardOffers.proposals.map(({ body }) => body as unknown)).toEqual([
    {
      personalData: {
        ...sampleProposal.contact,
        ...sampleProposal.personal,
        mainIncomeValue: 1500,
        personalAddress: expect.not.objectContaining({ hasntNumber: true }) as unknown,
      },
      professionalData: { natureOfOccupation: 'Autônomo(a)', profession: 'Dentista' },
      cardData: expect.not.objectContaining({ dueDate: expect.anything() as unknown }) as unknown,
    },
  ]);
  await vi.waitFor(async () => expect(await StorageService.getString(ZOVStorageEnum.DATA_NUR_FORM)).toBeNull());

  await vi.waitFor(() => expect(slice().offer.proposalStatus).toBe('filled'), 10_000);
  // Only a fetched journey changes `isPreApproved`, so it was loaded again after the proposal.
  expect(slice()).toMatchObject({ isPreApproved: false, hasAcquireSuccess: true });
  sandbox.world.cardOffers.decide('approved');
  await loadJourney();
  expect(slice()).toMatchObject({ isFirstPurchase: true, imagesJourney: { isActive: true } });
});

test('a proposal whose response gets lost is looked up before it is sent again', async () => {
  await signIn(ANA);
  // The sandbox receives the proposal but its response is lost, so the success below can only come
  // from the status.
  sandbox.fail(`POST ${route(ACQUIRE)}`, { drop: true, times: 1 });
  expect(await propose()).toBe(true);

  // Makes the customer pre-approved again, so that there can be a second proposal.
  sandbox.world.cardOffers.journeys.set(String(app.state().user.user?.id), 'pre_approved');
  sandbox.fail(`POST ${route(ACQUIRE)}`, { drop: true, times: 1 });
  // Without `times` this lasts until `heal`, so looking up the second proposal fails too and its
  // result stays unknown.
  sandbox.fail(`GET ${route(STATUS)}`, { status: 503 });
  app.dispatch(acquireCard(sampleProposal));
  // The result of the first proposal says nothing about this one.
  expect(slice()).toMatchObject({ offer: {}, hasAcquireSuccess: false });
  await acquired();
  expect(slice()).toMatchObject({ hasAcquireSuccess: false, isAcquireUnknown: true });
  expect(await propose()).toBe(false);
  // The third attempt only looked for the second proposal. Once the status can be read, that one
  // is found, and the count stays at 2.
  expect(countRequests(ACQUIRE)).toBe(2);
  sandbox.heal();
  expect(await propose()).toBe(true);
  expect(countRequests(ACQUIRE)).toBe(2);
});

test('a proposal that the back-end may still be working on is not sent again', async () => {
  const sentAt = (ms: number) => markProposal({ hasArrived: false, sentAt: ms });
  const check = async () => {
    app.dispatch(checkLastProposal());
    await acquired();
    return slice().isAcquireUnknown;
  };
  await signIn(ANA);
  // This status doesn't count as a refusal, since the back-end may be busy with the same proposal.
  sandbox.fail(`POST ${route(ACQUIRE)}`, { status: 409, times: 1 });
  expect(await propose()).toBe(false);
  // The elements are evaluated in order, so the requests are counted after both attempts.
  expect([await propose(), await check(), countRequests(ACQUIRE)]).toEqual([false, true, 1]);
  // Replaces the mark by one that is 61 seconds old. A proposal that the status still doesn't show
  // then counts as not arrived: the check ends as a failure, and the next press sends it again.
  await sentAt(Date.now() - 61_000);
  expect([await check(), slice().hasAcquireSuccess]).toEqual([false, false]);
  expect([await propose(), countRequests(ACQUIRE)]).toEqual([true, 2]);
});

test('a proposal is found although the status is late, or the app was closed before the response', async () => {
  await signIn(ANA);
  await loadJourney();
  sandbox.fail(`POST ${route(ACQUIRE)}`, { drop: true, times: 1 });
  // The first status has no proposal yet, so asking only once would miss it.
  sandbox.fail(`GET ${route(STATUS)}`, { status: 200, body: { content: { proposalStatus: null } }, times: 1 });
  expect(await propose()).toBe(true);

  // As if the app had been closed while sending, and the session was lost since.
  await markProposal({ hasArrived: false, sentAt: Date.now() });
  // The mark has to outlive the customer's other data. If it were removed here, the proposal would
  // be sent again and the count would be 2.
  await removeCustomerKeys();
  await signIn(ANA);
  expect(await propose()).toBe(true);
  expect(countRequests(ACQUIRE)).toBe(1);
});

test('a refused proposal keeps the form and can be sent again', async () => {
  await signIn(ANA);
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, sampleProposal);
  expect(await propose({ ...sampleProposal, contact: { ...sampleProposal.contact!, cpf: '1' } })).toBe(false);
  // The form is deleted only after a proposal has arrived, so the customer can correct this one.
  expect(await StorageService.getObject(ZOVStorageEnum.DATA_NUR_FORM)).toEqual(sampleProposal);
  expect(await propose()).toBe(true);
});

test('the menu opens the proposal while its campaign is active, otherwise the public page', async () => {
  const proposal = vi.spyOn(fidelityStack, 'pushToNurPreApproved').mockReturnValue();
  const page = vi.spyOn(openPage, 'pushToWebView').mockReturnValue();
  const press = () => app.dispatch(checkFlowUserToFastMenu());
  await signIn(ANA);
  press();
  await vi.waitFor(() => expect(proposal).toHaveBeenCalledTimes(1));

  sandbox.world.cardOffers.campaigns.pre_approved = false;
  press();
  await vi.waitFor(() => expect(page).toHaveBeenCalledTimes(1));
  // A journey that can't be fetched leads to the public page as well, instead of leaving the press
  // without effect.
  sandbox.fail(`GET ${route(JOURNEY)}`);
  press();
  await vi.waitFor(() => expect(page).toHaveBeenCalledTimes(2));
  const address = `${settings.URL_WEBVIEW_NUR}?appVersion=${deviceInfo.appVersion}`;
  expect(page.mock.calls).toEqual([1, 2].map(() => [address, 'nur-webview:title']));
  expect(proposal).toHaveBeenCalledTimes(1);
});

/**
 * Reduces the address of each picture to its name: 'a/b/pre-approved-home.svg?v' becomes
 * 'pre-approved-home'.
 */
const pictures = () => [...document.querySelectorAll('img')].map(({ src }) => src.replace(/.*\/|\.svg.*/g, ''));
const everywhere = (
  <>
    <ZOVNurBannerPreApproved home />
    <ZOVNurBannerFirstPurchase home />
    <ZOVNurBanner page="cartUrl" />
    <ZOVNurBanner page="checkoutUrl" />
    <ZOVNurBanner />
  </>
);

test('closing a banner hides it everywhere, but only for this customer', async () => {
  await signIn(ANA);
  const first = app.draw(everywhere);
  const all = ['pre-approved-home', 'pre-approved-cart', 'pre-approved-cart'];
  await waitFor(() => expect(pictures()).toEqual(all));
  fireEvent.click(screen.getByRole('button', { name: 'Fechar' }));
  // The last of these buttons belongs to the question that the first press opened. Closing the
  // question keeps the banners; only 'Continuar' hides them.
  fireEvent.click((await screen.findAllByRole('button', { name: 'Fechar' })).at(-1)!);
  expect(pictures()).toEqual(all);
  fireEvent.click(screen.getByRole('button', { name: 'Fechar' }));
  expect(await screen.findByText('45 dias.')).toBeDefined();
  fireEvent.click(screen.getByRole('button', { name: 'Continuar' }));
  await waitFor(() => expect(pictures()).toEqual([]));
  // `pictures` searches the whole document, so the banners of one customer must be gone before the
  // next are drawn.
  first.unmount();

  await StorageExpireService.removeItem(ZOVStorageEnum.NUR_OFFER);
  await signIn(HELENA);
  const second = app.draw(everywhere);
  await waitFor(() =>
    expect(pictures()).toEqual(['first-purchase-home', 'first-purchase-cart', 'first-purchase-cart']),
  );
  expect(screen.queryByRole('button', { name: 'Banner NUR' })).toBeNull();
  second.unmount();

  // The cart reads the mark itself, since the home may have no section for the card.
  await StorageExpireService.removeItem(ZOVStorageEnum.NUR_OFFER);
  await signIn(ANA);
  app.draw(<ZOVNurBanner page="cartUrl" />);
  await loadJourney();
  // No picture is shown before the journey is loaded either, so the empty list means something
  // only once the mark has been read.
  await waitFor(() => expect(app.state().nur.hideBanners).toBe(true));
  expect(pictures()).toEqual([]);
});
