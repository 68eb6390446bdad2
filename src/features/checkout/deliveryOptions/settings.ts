import type { AppSettings } from '@/core/appSettings/types';
import type { RootState } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

import type { CardType } from './deliveryNames';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** How the delivery types are called, by the back-end's names of them. */
    readonly customDeliveryOptionsLabel?: Readonly<Record<string, CardType | undefined>> | null;
    /** From this age on the message is shown. */
    readonly specialBarrelYearsOld?: number;
    readonly specialBarrelMessage?: string;
    readonly forNow?: { readonly infoText?: string };
    /** Another app's courier. */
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

/** What the settings file says about deliveries. */
export const selectDeliverySettings = ({ appSettings }: RootState) => appSettings.settings ?? none;

/** Customers of a certain age read which hours are kept for them. */
export function selectBarrelMessage(state: RootState) {
  const { specialBarrelYearsOld, specialBarrelMessage } = selectDeliverySettings(state);
  const age = Number(selectUser(state)?.age);
  return specialBarrelYearsOld && age >= specialBarrelYearsOld ? specialBarrelMessage : undefined;
}
