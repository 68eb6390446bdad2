/*
 * Reacts when the customer opens a notification of the vendor, and renders nothing. The campaign
 * is reported at once. The link isn't taken from the notification but from the inbox message with
 * the same id, so the search waits for INBOX_PAUSE_MS and then dispatches the redirect. The
 * component has to stay mounted during that pause, since unmounting cancels pending searches.
 */
import { useEffect } from 'react';

import { AppsFlyerService } from '@/analytics/services/AppsFlyerService';
import { useAppDispatch } from '@/core/state';
import { type NotificationResponse, urbanAirship } from '@/platform/urbanAirship/urbanAirship';
import { decode } from '@/utils/base64';

import { redirectByActionLink } from './actions';
import { LINK_FIELD } from './inboxFields';
import { UrbanAirshipService } from './UrbanAirshipService';

/**
 * Key in the extras with the id of the matching inbox message.
 */
const INBOX_ID = '_uamid';
const METADATA = 'com.urbanairship.metadata';
/** Messages reach the inbox shortly after their notification. */
const INBOX_PAUSE_MS = 1000;

/**
 * Every level is optional, because this describes parsed JSON that nothing has validated.
 */
interface Metadata {
  readonly campaigns?: { readonly categories?: readonly string[] };
}

/**
 * Gives undefined if no message has this id or the message has no link; the caller then stays
 * where it is.
 */
async function findLink(id: unknown) {
  const messages = await UrbanAirshipService.fetchNotifications();
  return messages.find((message) => message.id === id)?.extras[LINK_FIELD];
}

/** Reports to the attribution service which campaign the customer opened. */
function reportCampaign(metadata: unknown) {
  if (typeof metadata !== 'string') return;
  try {
    const category = (JSON.parse(decode(metadata)) as Metadata | null)?.campaigns?.categories?.[0];
    if (category) AppsFlyerService.onPushRetargeting(category);
  } catch {
    // Unknown format, so there is no campaign to report.
  }
}

/** Opens the links of the vendor's notifications. */
export function ZOVUrbanAirship() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    // Several notifications can be opened within one pause, so each has its own timer, which
    // leaves the set when it fires.
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const end = urbanAirship.onNotificationResponse(({ notification: { extras } }: NotificationResponse) => {
      if (!extras) return;
      reportCampaign(extras[METADATA]);
      const timer = setTimeout(() => {
        timers.delete(timer);
        findLink(extras[INBOX_ID]).then(
          (link) => link && dispatch(redirectByActionLink(link, true)),
          () => {},
        );
      }, INBOX_PAUSE_MS);
      timers.add(timer);
    });
    // Ends the subscription first, so that no timer can be added after the rest are cleared.
    return () => {
      end();
      for (const timer of timers) clearTimeout(timer);
    };
  }, [dispatch]);

  return null;
}
