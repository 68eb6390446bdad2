import { ToastrConnected } from './ToastrConnected';
import { ToastrService } from './ToastrService';

/** The host inside an open modal. */
export const ZOVToastrModal = () => <ToastrConnected onCreateEvent={ToastrService.EVENTS.TOASTR_MODAL_CREATED} />;
