/*
 * Describes the points area as one plain object: its pages by route name, the providers it brings
 * along and the hook for a typed code. Page modules are imported on demand through `lazyPage`,
 * while both providers and `useRepeat` are ordinary imports and load together with this module.
 */
import { useRepeat } from '../exchange/useOperation';
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { InstitutionalProvider } from './InstitutionalProvider';
import { PointsTransferProvider } from './PointsTransferProvider';

/**
 * The keys of `routes` are the names that `navigate` and `reset` are called with, such as
 * 'P2PSummary' in `useTransfer`, so a renamed key has to change there too. 'p2p' is likewise the
 * `origin` that `useTransfer` gives.
 */
export const points: Area = {
  routes: {
    P2PPresentation: lazyPage(async () => (await import('./P2PPresentationPage')).P2PPresentationPage),
    P2PContact: lazyPage(async () => (await import('./P2PContactPage')).P2PContactPage),
    P2POrbyPoints: lazyPage(async () => (await import('./P2POrbyPointsPage')).P2POrbyPointsPage),
    P2PSummary: lazyPage(async () => (await import('./P2PSummaryPage')).P2PSummaryPage),
    P2PSuccess: lazyPage(async () => (await import('./P2PSuccessPage')).P2PSuccessPage),
    P2PError: lazyPage(async () => (await import('./P2PErrorPage')).P2PErrorPage),
    JoinAllPartners: lazyPage(async () => (await import('./JoinAllPartnersPage')).JoinAllPartnersPage),
    JoinOrby: lazyPage(async () => (await import('./JoinOrbyPage')).JoinOrbyPage),
    JoinOrbyFaq: lazyPage(async () => (await import('./JoinOrbyFaqPage')).JoinOrbyFaqPage),
    JoinPartner: lazyPage(async () => (await import('./JoinPartnerPage')).JoinPartnerPage),
    JoinRedirect: lazyPage(async () => (await import('./JoinRedirectPage')).JoinRedirectPage),
    PartnerDetail: lazyPage(async () => (await import('./PartnerDetailPage')).PartnerDetailPage),
  },
  providers: { InstitutionalProvider, PointsTransferProvider },
  codes: { p2p: useRepeat },
};
