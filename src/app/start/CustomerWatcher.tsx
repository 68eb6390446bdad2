import { useEffect } from 'react';

import { SentryService } from '@/core/reporting/SentryService';
import { useAppSelector } from '@/core/state';

/** Sets the crash reporter's user, and clears it on sign-out. */
export function CustomerWatcher() {
  const user = useAppSelector((state) => state.user?.user);
  useEffect(() => {
    if (user) SentryService.setUser(String(user.id), String(user.bpartner));
    else SentryService.removeUser();
  }, [user]);
  return null;
}
