/*
 * Requests the customer's sent push messages and the number of unread ones. notificationSaga uses
 * both while the vendor's inbox is switched off.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** Entry of the notification history as the back-end sends it. */
export interface SentNotification {
  readonly _id: string;
  readonly bpartner: string;
  readonly title: string;
  readonly body: string;
  /** "YYYY-MM-DD HH:mm". */
  readonly send_date: string;
  readonly has_read: boolean;
  readonly action: string;
}

export class ApiNotificationsService extends BaseService {
  constructor() {
    super(API.NOTIFICATION_API);
  }

  fetchNotifications() {
    return this.get<readonly SentNotification[]>('me/push');
  }

  /**
   * Fetches just a total, so the badge needs no download of the history.
   */
  checkNewNotifications() {
    return this.get<{ readonly total: number }>('me/push/unread');
  }
}
