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
