import { useEffect } from 'react';

import { SentryService } from '@/core/reporting/SentryService';
import { useAppSelector } from '@/core/state';

/** Tells the crash reporter whose app it is, until the customer signs out. */
export function CustomerWatcher() {
  const user = useAppSelector((state) => state.user?.user);
  useEffect(() => {
    if (user) SentryService.setUser(String(user.id), String(user.bpartner));
    else SentryService.removeUser();
  }, [user]);
  return null;
}
