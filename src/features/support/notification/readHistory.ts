/*
 * Turns two differently shaped sources, the service's sent notifications and the platform's inbox
 * messages, into the same Notification model. Both readers pass their date through the same
 * formatter, so the history shows one date style whatever the source.
 */
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { Notification } from '@/core/models/Notification';
import type { InboxMessage } from '@/platform/urbanAirship/urbanAirship';
import { dayjs } from '@/utils/dayjs';

import type { SentNotification } from './ApiNotificationsService';
import { BODY_FIELD, LINK_FIELD } from './inboxFields';

const { DATE_HHmmDDMMYYYY, DATE_YYYYMMDDHHmm } = ZOVDateFormatEnum;

/** undefined for an invalid date. */
function shownDate(date: ReturnType<typeof dayjs>) {
  // Formatting an invalid dayjs date would give the text "Invalid Date", so the field stays
  // undefined instead.
  return date.isValid() ? date.format(DATE_HHmmDDMMYYYY) : undefined;
}

/**
 * The three renamed fields are taken out first, so `same` carries only fields whose names already
 * fit the model.
 */
export const readSentNotification = ({ _id, send_date, has_read, ...same }: SentNotification) =>
  new Notification({
    ...same,
    id: _id,
    wasRead: has_read,
    sendDate: shownDate(dayjs(send_date, DATE_YYYYMMDDHHmm)),
  });

export const readInboxMessage = ({ id, title, sentDate, isRead, extras }: InboxMessage) =>
  new Notification({
    id,
    title,
    wasRead: isRead,
    sendDate: shownDate(dayjs(sentDate)),
    body: extras[BODY_FIELD],
    action: extras[LINK_FIELD],
  });
