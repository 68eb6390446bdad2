import type { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';

export const ACTION_SET_MODAL_TO_OPEN = 'HOME_MODULES.SET_MODAL_TO_OPEN';

/** Queues an alert of the loyalty home behind the current one. */
export const setModalIdToOpen = (modalId: ZOVModalIdEnum) =>
  ({ type: ACTION_SET_MODAL_TO_OPEN, payload: { modalId } }) as const;
