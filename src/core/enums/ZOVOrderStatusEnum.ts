import type { TextKey } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';

interface StatusTexts {
  readonly icon: IconName;
  /** Text while this is the current status or a future step. */
  readonly trackingText: TextKey;
  /** Text for a completed step. */
  readonly passedTrackingText?: TextKey;
}

export interface OrderStatus extends StatusTexts {
  /** Overrides for orders that are collected at a store. */
  readonly driveThru?: StatusTexts;
  /** Whether the order waits for someone to act. */
  readonly hasOrderStopped?: boolean;
  /** Whether the status is shown as a problem. */
  readonly warning?: boolean;
  /** Whether the customer must act. */
  readonly alert?: boolean;
}

const received: OrderStatus = {
  icon: 'search4',
  trackingText: 'order-status:tracking:received-order',
  passedTrackingText: 'order-status:tracking:received-order',
};
const inAnalysis: OrderStatus = {
  icon: 'search4',
  trackingText: 'order-status:tracking:processing-payment',
  passedTrackingText: 'order-status:tracking:approved-payment',
};
const unpaid: OrderStatus = {
  icon: 'close',
  trackingText: 'order-status:tracking:unapproved-payment',
  hasOrderStopped: true,
  warning: true,
};
const cancelled: OrderStatus = {
  icon: 'close',
  trackingText: 'order-status:tracking:canceled',
  hasOrderStopped: true,
  warning: true,
};
const inSeparation: OrderStatus = {
  icon: 'shopping-cart',
  trackingText: 'order-status:tracking:in-separation',
  passedTrackingText: 'order-status:already-separed',
};

/** Icon and texts of an order's status, by the back-end's status code. */
export const ZOVOrderStatusEnum = {
  ACR: received,
  AMC: received,
  AAP: received,
  NEAS: inAnalysis,
  PRC: inAnalysis,
  PGNOK: unpaid,
  PNA: unpaid,
  REC: {
    icon: 'close',
    trackingText: 'order-status:tracking:change-payment-method',
    hasOrderStopped: true,
    warning: true,
  },
  INT: {
    icon: 'search4',
    trackingText: 'order-status:tracking:approved-payment',
    passedTrackingText: 'order-status:tracking:approved-payment',
  },
  CAN: cancelled,
  CANM: cancelled,
  CAP: inSeparation,
  AES: inSeparation,
  ETR: {
    icon: 'truck',
    trackingText: 'order-status:tracking:order-sent',
    passedTrackingText: 'order-status:tracking:order-out-for-delivery',
    driveThru: {
      icon: 'store',
      trackingText: 'order-status:tracking:order-awaiting-withdrawal',
      passedTrackingText: 'order-status:tracking:order-awaiting-withdrawal',
    },
  },
  SPP: {
    icon: 'truck',
    trackingText: 'order-status:tracking:is-next',
    passedTrackingText: 'order-status:tracking:is-next',
  },
  SPE: {
    icon: 'truck',
    trackingText: 'order-status:tracking:went-out-for-delivery',
    passedTrackingText: 'order-status:tracking:went-out-for-delivery',
  },
  RIE: { icon: 'pin-person', trackingText: 'order-status:tracking:order-not-delivered', warning: true },
  ENT: {
    icon: 'pin-person',
    trackingText: 'order-status:tracking:order-delivered',
    driveThru: { icon: 'pin-person', trackingText: 'order-status:tracking:order-withdrawn' },
  },
  /** Set by the app, not by a back-end, for an order in analysis whose delivery must be rescheduled. */
  NRSC: { icon: 'alert', trackingText: 'order-status:need-reschedule', hasOrderStopped: true, alert: true },
} as const satisfies Record<string, OrderStatus>;
export type ZOVOrderStatusEnum = keyof typeof ZOVOrderStatusEnum;
