import { ToastrService } from '@/core/app/ToastrService';

import { ToastrConnected } from './ToastrConnected';

/** Host for the app's toasts, mounted once beside the navigation. */
export const ZOVToastr = () => (
  <ToastrConnected onCreateEvent={ToastrService.EVENTS.TOASTR_CREATED} testID="toastMessage" />
);
