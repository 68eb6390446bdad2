import { ToastrConnected } from './ToastrConnected';
import { ToastrService } from './ToastrService';

/** Host for the app's toasts, mounted once beside the navigation. */
export const ZOVToastr = () => (
  <ToastrConnected onCreateEvent={ToastrService.EVENTS.TOASTR_CREATED} testID="toastMessage" />
);
