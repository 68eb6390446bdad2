/*
 * Passes customer id, push token and Adobe's visitor id to AppsFlyer, ignoring an empty customer
 * id or token.
 */
import { adobe } from '@/platform/adobe/adobe';
import { appsflyer } from '@/platform/appsflyer/appsflyer';

/** Ignores an empty id. `clearAppsflyerCustomer` removes the customer. */
export function setAppsflyerCustomerId(bpartner?: string | null) {
  if (bpartner) appsflyer.setCustomerUserId(bpartner);
}

export const clearAppsflyerCustomer = () => appsflyer.setCustomerUserId(undefined);

export function updateAppsflyerAPNSToken(token?: string | null) {
  if (token) appsflyer.updateServerUninstallToken(token, () => {});
}

/**
 * Waits for Adobe's id first. If that fails, the promise rejects, so callers must catch it.
 */
export async function setMarketingCloudId() {
  appsflyer.setAdditionalData({ marketingCloudID: await adobe.getExperienceCloudId() });
}
