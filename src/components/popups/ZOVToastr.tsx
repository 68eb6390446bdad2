import { ToastrConnected } from './ToastrConnected';
import { ToastrService } from './ToastrService';

/** The app-wide host of toasts, drawn once beside the navigation. */
export const ZOVToastr = () => (
  <ToastrConnected onCreateEvent={ToastrService.EVENTS.TOASTR_CREATED} testID="toastMessage" />
);
