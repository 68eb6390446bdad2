/*
 * Connects the app to the phone's push messages: it asks for permission and a token, registers
 * that token with the back-end and subscribes to push events. The static methods need no state,
 * while an instance holds one function per subscription that ends it. Subscribe through the on…
 * methods and end everything with unregisterListeners. Messages that arrive are presented first
 * and then reported to the callback.
 */
import { updateAppsflyerAPNSToken } from '@/analytics/sdks/appsflyerSetup';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { normalizeTextEmojis } from '@/core/normalizeTextEmojis';
import { brandSelect } from '@/environments/brand';
import { uniqueDeviceId } from '@/platform/device/deviceInfo';
import { type Presentation, push, type PushNotification, type PushPayload } from '@/platform/push/push';
import { VENDOR_PUSH_ID } from '@/platform/urbanAirship/urbanAirship';
import { IS_ANDROID, IS_IOS } from '@/utils/platform';

/**
 * How an arriving message is presented, in the foreground as in the background. The badge is left
 * out here; UrbanAirshipService resets its number.
 */
const SHOWN: Presentation = { alert: true, sound: true, badge: false };

/**
 * Stands in for a subscription that doesn't exist yet and swallows errors that nobody needs to
 * handle.
 */
const nothing = () => {};

/** Push messages of this device. */
export class NotificationService extends BaseService {
  /**
   * These four fields hold the function that ends the subscription of the same name. Each has room
   * for one, so call unregisterListeners before subscribing anew, or the earlier function is lost.
   */
  NotificationOpenedListener = nothing;
  NotificationForegroundListener = nothing;
  NotificationBackgroundListener = nothing;
  TokenRefreshListener = nothing;

  constructor() {
    super(API.CLIENT_COMMON);
  }

  /** Calls back with the notification that started the app, if any. */
  static async getInitialNotification(callback: (notification: PushNotification) => void) {
    const notification = await push.consumeInitialNotification();
    if (notification) callback(notification);
  }

  /** Resolves to null if the customer refuses notifications. */
  static async getToken() {
    const isRegistered = await push.register();
    // The result of the registration decides only on iOS. Elsewhere the outcome is whatever
    // push.getToken gives.
    if (!IS_IOS) return push.getToken();
    if (!isRegistered) return null;
    // Not awaited, and errors are dropped: the attribution service must neither delay nor prevent
    // the token for push messages.
    void NotificationService.getAPNSTokenAndUpdateAppsflyer().catch(nothing);
    return push.getToken();
  }

  /**
   * Passes on Apple's own token, which is a different one from the token that getToken returns.
   */
  static async getAPNSTokenAndUpdateAppsflyer() {
    updateAppsflyerAPNSToken(await push.getAppleToken());
  }

  static registerAppWithFCM() {
    return push.register();
  }

  static getBrand() {
    return brandSelect({ ru: 'RUVENA', ke: 'KELMAR' });
  }

  static getSystemName() {
    return IS_ANDROID ? 'android' : 'ios';
  }

  /**
   * Puts the system's name before the device id without a separator, so an id of 42 on Android
   * gives android42.
   */
  static async getUniqueID() {
    return `${NotificationService.getSystemName()}${await uniqueDeviceId()}`;
  }

  static normalizeNotificationTextForEmojis(text?: string) {
    return normalizeTextEmojis(text);
  }

  getNotificationHistory() {
    // This path starts from another API than the one given to the constructor, hence the raw URL.
    return this.get<unknown>(`${API.FIDELITY}/push/list`, null, { useRawUrl: true });
  }

  /** Registers this device's token for the customer's messages. */
  registerToken(token: string) {
    return this.post('customerDevice/v2', { token });
  }

  /** Stops messages to this device. */
  unregisterToken() {
    return this.delete('customerDevice/v2');
  }

  onNotificationOpenedListener(callback: (payload: PushPayload) => void) {
    // Skips the callback if the opened notification has no payload, so callers can rely on getting
    // one.
    this.NotificationOpenedListener = push.onOpened(({ payload }) => payload && callback(payload));
  }

  onNotificiationForegroundListener(callback: () => void) {
    this.NotificationForegroundListener = push.onForeground((_, present) => {
      present(SHOWN);
      callback();
    });
  }

  onNotificiationBackgroundListener(callback: () => void) {
    this.NotificationBackgroundListener = push.onBackground((payload, present) => {
      // The vendor's SDK presents its own messages.
      if (!payload[VENDOR_PUSH_ID]) present(SHOWN);
      // Runs for the vendor's messages too, so that they count as unread although they aren't
      // presented here.
      callback();
    });
  }

  /**
   * Uses one callback for both states of the app, so a caller that counts messages needn't know
   * which one applied.
   */
  onNotificationListener(callback: () => void) {
    this.onNotificiationBackgroundListener(callback);
    this.onNotificiationForegroundListener(callback);
  }

  onTokenRefreshListener(callback: (token: string) => void) {
    this.TokenRefreshListener = push.onTokenRefresh(callback);
  }

  /**
   * Can run before any subscription, because the fields start with a function that does nothing.
   */
  unregisterListeners() {
    this.NotificationOpenedListener();
    this.NotificationForegroundListener();
    this.NotificationBackgroundListener();
    this.TokenRefreshListener();
  }
}
