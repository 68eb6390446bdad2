import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export class ApiNotificationsService extends BaseService {
  constructor() {
    super(API.NOTIFICATION_API);
  }

  checkNewNotifications() {
    return this.get<{ readonly total: number }>('me/push/unread');
  }
}
