import { useEffect } from 'react';

import { redirectDeepLink } from '@/core/links/actions';
import { SentryService } from '@/core/reporting/SentryService';
import { useAppDispatch } from '@/core/state';
import { DeepLinkService } from '@/features/home/links/DeepLinkService';
import { redirectByActionLink } from '@/features/support/notification/actions';
import { dynamicLinks } from '@/platform/links/dynamicLinks';
import { urbanAirship } from '@/platform/urbanAirship/urbanAirship';

/** Delay before a notification's deep link opens, so that the notification's own screen opens first. */
const PUSH_PAUSE_MS = 500;

async function getInitialDeepLink() {
  const dynamicLink = await dynamicLinks.getInitialLink().catch(() => null);
  return dynamicLink?.url ?? DeepLinkService.getInitialURL();
}

/** Opens the link that started the app, and every later one. */
export function DeepLinkListener() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    let isFirst = true;
    const open = (link: string) => {
      isFirst = false;
      dispatch(redirectDeepLink(link));
    };
    getInitialDeepLink().then(
      // A link that arrived in the meantime takes precedence.
      (link) => link && isFirst && open(link),
      (error: unknown) => SentryService.captureException(error),
    );
    const ends = [
      dynamicLinks.onLink(({ url }) => open(url)),
      DeepLinkService.onURL(open),
      urbanAirship.onDeepLink(({ deepLink }) => {
        if (!deepLink) return;
        const timer = setTimeout(() => {
          timers.delete(timer);
          dispatch(redirectByActionLink(deepLink, true));
        }, PUSH_PAUSE_MS);
        timers.add(timer);
      }),
    ];
    return () => {
      for (const end of ends) end();
      for (const timer of timers) clearTimeout(timer);
    };
  }, [dispatch]);

  return null;
}
