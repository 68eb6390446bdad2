import type { AppSettings } from '@/core/appSettings/types';
import type { RootState } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

import type { CardType } from './deliveryNames';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Labels of the delivery types by the back-end's names. */
    readonly customDeliveryOptionsLabel?: Readonly<Record<string, CardType | undefined>> | null;
    /** Minimum age for `specialBarrelMessage`. */
    readonly specialBarrelYearsOld?: number;
    readonly specialBarrelMessage?: string;
    readonly forNow?: { readonly infoText?: string };
    /** The courier of another app. */
    readonly telvo_delivery?: {
      readonly display_as_delivery_option?: boolean;
      readonly link?: string;
      readonly appstore_id?: string;
      readonly appstore_name?: string;
      readonly playstore_id?: string;
      readonly ecom_delivery_card_max_item_quantity?: number;
      readonly ecom_delivery_card_title?: string;
      readonly ecom_delivery_card_body?: string;
    };
  }
}

const none: AppSettings = {};

/** Returns the settings about deliveries. */
export const selectDeliverySettings = ({ appSettings }: RootState) => appSettings.settings ?? none;

/** Returns the message about slots reserved for customers above a certain age. */
export function selectBarrelMessage(state: RootState) {
  const { specialBarrelYearsOld, specialBarrelMessage } = selectDeliverySettings(state);
  const age = Number(selectUser(state)?.age);
  return specialBarrelYearsOld && age >= specialBarrelYearsOld ? specialBarrelMessage : undefined;
}
