import { sendToVendor } from '../vendors/sendToVendor';

export interface DataLayerEntry {
  readonly event: string;
  readonly [field: string]: unknown;
}

/** The data layer of a Google Tag Manager container. */
export const dataLayer = {
  push(container: string, entries: readonly DataLayerEntry[]) {
    for (const entry of entries) sendToVendor('google-tag-manager', entry.event, { container, ...entry });
  },
};
