/*
 * Maps the name of each picture to the width at which it is drawn and to a function that loads its
 * component. Whoever draws a page looks up its entry, awaits `load` and renders the result at
 * `width`. Because the imports are dynamic, what a module does while loading, such as the change
 * that `Shell` makes to the shared settings, doesn't happen until its page is asked for. Two
 * entries may share a module: `offer-cards` and `offer-details` take different exports of one,
 * while each "-narrow" entry shows the same component at 320 points instead of 390.
 */
import type { ComponentType } from 'react';

/**
 * Keys of `pages` are plain strings, so the compiler doesn't report a misspelled name; looking it
 * up gives undefined instead of an entry.
 */
interface Page {
  /** In points; 390 is a phone. */
  width: number;
  /**
   * Resolves to the component itself, since each entry picks its named export from the module; a
   * default export isn't needed. If the import fails, the promise rejects, and the caller has to
   * handle that. A second call reuses the module that is already loaded, so its top-level code
   * doesn't run again.
   */
  load: () => Promise<ComponentType>;
}

/** Pages that `npm run sheets` draws, by the name of their PNG. A component loads when its page is shown. */
export const pages: Record<string, Page> = {
  icons: { width: 1200, load: async () => (await import('./Icons')).Icons },
  'offer-cards': { width: 980, load: async () => (await import('./OfferCards')).OfferCards },
  'offer-details': { width: 1728, load: async () => (await import('./OfferCards')).OfferDetails },
  'personal-offers': { width: 390, load: async () => (await import('./PersonalOffers')).PersonalOffers },
  offers: { width: 390, load: async () => (await import('./KitOffers')).KitOffers },
  notices: { width: 390, load: async () => (await import('./KitNotices')).KitNotices },
  carousels: { width: 390, load: async () => (await import('./KitCarousels')).KitCarousels },
  'long-lists': { width: 1728, load: async () => (await import('./KitLongLists')).KitLongLists },
  popups: { width: 1728, load: async () => (await import('./KitPopups')).KitPopups },
  pictures: { width: 1000, load: async () => (await import('./Pictures')).Pictures },
  kit: { width: 390, load: async () => (await import('./KitControls')).KitControls },
  'kit-layout': { width: 390, load: async () => (await import('./KitLayout')).KitLayout },
  overlays: { width: 1728, load: async () => (await import('./KitOverlays')).KitOverlays },
  camera: { width: 1728, load: async () => (await import('./KitCamera')).KitCamera },
  'credit-card': { width: 390, load: async () => (await import('./CreditCard')).CreditCard },
  fields: { width: 390, load: async () => (await import('./KitFields')).KitFields },
  lists: { width: 1728, load: async () => (await import('./KitLists')).KitLists },
  tabs: { width: 1728, load: async () => (await import('./KitTabs')).KitTabs },
  loyalty: { width: 390, load: async () => (await import('./KitLoyalty')).KitLoyalty },
  forms: { width: 390, load: async () => (await import('./KitForms')).KitForms },
  frame: { width: 1728, load: async () => (await import('./KitFrame')).KitFrame },
  map: { width: 1728, load: async () => (await import('./KitMap')).KitMap },
  'partner-controls': { width: 390, load: async () => (await import('./PartnerControls')).PartnerControls },
  'partner-controls-narrow': { width: 320, load: async () => (await import('./PartnerControls')).PartnerControls },
  'partner-cards': { width: 390, load: async () => (await import('./PartnerCards')).PartnerCards },
  'partner-cards-narrow': { width: 320, load: async () => (await import('./PartnerCards')).PartnerCards },
  'partner-fields': { width: 390, load: async () => (await import('./PartnerFields')).PartnerFields },
  'partner-fields-narrow': { width: 320, load: async () => (await import('./PartnerFields')).PartnerFields },
  'partner-prizes': { width: 390, load: async () => (await import('./PartnerPrizes')).PartnerPrizes },
  'partner-prizes-narrow': { width: 320, load: async () => (await import('./PartnerPrizes')).PartnerPrizes },
  'partner-content': { width: 390, load: async () => (await import('./PartnerContent')).PartnerContent },
  'partner-overlays': { width: 1728, load: async () => (await import('./PartnerOverlays')).PartnerOverlays },
  'partner-drawings': { width: 1000, load: async () => (await import('./PartnerDrawings')).PartnerDrawings },
  'partner-foundation': { width: 390, load: async () => (await import('./PartnerFoundation')).PartnerFoundation },
  shell: { width: 1728, load: async () => (await import('./Shell')).Shell },
};
