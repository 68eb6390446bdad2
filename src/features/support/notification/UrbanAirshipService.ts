/*
 * Wraps the vendor's SDK: it ties the device to a customer, sends the customer's attributes and
 * reads the inbox. Remote config decides whether notifications are enabled and whether the inbox
 * replaces the back-end's history. Attributes are mirrored in local storage, which lets
 * updateAttribute skip values that haven't changed. Work that callers needn't wait for goes
 * through inBackground, where failures are dropped.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';
import { push } from '@/platform/push/push';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { urbanAirship } from '@/platform/urbanAirship/urbanAirship';

/**
 * For both attributes there is a storage key and, ending in PARAM, the name under which the vendor
 * receives it.
 */
const { AIRSHIP_BIRTHDATE, AIRSHIP_BIRTHDATE_PARAM, AIRSHIP_FIRSTNAME, AIRSHIP_FIRSTNAME_PARAM } = ZOVStorageEnum;

interface Customer {
  readonly bpartner?: string | null;
  readonly birthDate?: string | null;
  readonly firstName?: string | null;
}

/** Whether the vendor may show notifications. */
export const isPushActive = () => RemoteConfigService.getBoolean('pushAirshipActive');
/** Whether history and unread count come from the vendor's inbox. */
export const isMessageCenterAirshipActive = () => RemoteConfigService.getBoolean('messageCenterAirshipActive');

/**
 * Sends an attribute only if it differs from the stored copy. With Ana stored, Ana again does
 * nothing, while an empty value overwrites the copy and clears the attribute at the vendor. If
 * nothing was ever stored, an empty value counts as unchanged.
 */
async function updateAttribute(key: string, name: string, value = '') {
  if (value === ((await StorageService.getString(key)) ?? '')) return;
  // Must stay ahead of the call to the vendor: if storing fails, nothing is sent and the next call
  // tries again.
  await StorageService.setString(key, value);
  urbanAirship.setAttribute(name, value);
}

const inBackground = (work: Promise<unknown>) => void work.catch(() => {});

/** Vendor of push messages with an inbox. */
export const UrbanAirshipService = {
  init(isSignedIn: boolean) {
    UrbanAirshipService.onSetUserNotifications(isSignedIn);
    UrbanAirshipService.onSetDefaultMessageCenter();
  },
  // Needs both the remote switch and the argument: with the switch off, even a signed-in customer
  // gets false.
  onSetUserNotifications: (isEnabled: boolean) => urbanAirship.setUserNotificationsEnabled(isPushActive() && isEnabled),
  /** Disables the vendor's message centre, since the app has its own. */
  onSetDefaultMessageCenter: () => urbanAirship.setAutoLaunchDefaultMessageCenter(false),

  async setNamedUser(id: string) {
    // Identifies only when the id differs, so repeated calls for the same customer have no effect.
    if ((await urbanAirship.getNamedUser()) !== id) await urbanAirship.identify(id);
  },
  getBirthDateAsync: async () => (await StorageService.getString(AIRSHIP_BIRTHDATE)) ?? '',
  getFirstNameAsync: async () => (await StorageService.getString(AIRSHIP_FIRSTNAME)) ?? '',
  // Turns null into undefined, because the default value of updateAttribute applies to undefined
  // alone. A missing birth date therefore becomes an empty string.
  setBirthDate: (value?: string | null) =>
    updateAttribute(AIRSHIP_BIRTHDATE, AIRSHIP_BIRTHDATE_PARAM, value ?? undefined),
  setFirstName: (value?: string | null) =>
    updateAttribute(AIRSHIP_FIRSTNAME, AIRSHIP_FIRSTNAME_PARAM, value ?? undefined),
  onSetUrbanAirshipCustomAttributes({ bpartner, birthDate, firstName }: Customer) {
    // Without an id there is nobody to assign the attributes to, so nothing is sent at all.
    if (!bpartner) return;
    // The three updates start together and fail separately: a failed name doesn't hold up the
    // birth date.
    inBackground(UrbanAirshipService.setNamedUser(bpartner));
    inBackground(UrbanAirshipService.setBirthDate(birthDate));
    inBackground(UrbanAirshipService.setFirstName(firstName));
  },

  /** Resets the user first, so that the vendor clears the attributes of this device, not those of the customer. */
  async clearCustomer() {
    await urbanAirship.resetNamedUser();
    await Promise.all([UrbanAirshipService.setBirthDate(''), UrbanAirshipService.setFirstName('')]);
  },

  fetchNotifications: () => urbanAirship.getMessages(),
  async fetchTotalUnreadNotifications() {
    const messages = await urbanAirship.getMessages();
    // Counts on the device: of three messages with one read, the result is 2.
    return messages.filter(({ isRead }) => !isRead).length;
  },
  markAsReadAllNotifications() {
    const markAll = async () => {
      const messages = await urbanAirship.getMessages();
      // Messages are marked without waiting, so one failure doesn't stop the others or the reset
      // of the badge.
      for (const { id } of messages) inBackground(urbanAirship.markMessageRead(id));
      await UrbanAirshipService.clearBadgeNotificationNumber();
    };
    inBackground(markAll());
  },
  isMessageCenterActive: () => isMessageCenterAirshipActive(),
  clearBadgeNotificationNumber: () => push.setBadge(0),
};
