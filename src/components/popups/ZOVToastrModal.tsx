import { ToastrService } from '@/core/app/ToastrService';

import { ToastrConnected } from './ToastrConnected';

const { TOASTR_CREATED, TOASTR_MODAL_CREATED } = ToastrService.EVENTS;

/** Host for toasts inside an open modal, which covers the app's own host. Shows the toasts of both. */
export const ZOVToastrModal = () => (
  <>
    <ToastrConnected onCreateEvent={TOASTR_CREATED} />
    <ToastrConnected onCreateEvent={TOASTR_MODAL_CREATED} />
  </>
);
