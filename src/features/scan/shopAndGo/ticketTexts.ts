import { formatDateString } from '@/utils/dates';

import type { Ticket } from './ticketActions';

const WRITTEN = 'YYYY-MM-DDTHH:mm:ss.SSS';

/** Returns the order number that employees and customers see. */
export const orderNumber = ({ id }: Pick<Ticket, 'id'>) => id.slice(0, 6).toUpperCase();

/** Formats "Rua dos Pinheiros, 870 Conjunto 41 - Pinheiros". */
export const addressLine = ({ street, locationNumber, complement, neighborhood }: Ticket['address']) =>
  `${street}, ${locationNumber} ${complement ? `${complement} ` : ''}- ${neighborhood}`;

export const dayOf = (date: string) => formatDateString(date, WRITTEN, 'DD/MM/YYYY');
export const timeOf = (date = '') => formatDateString(date, WRITTEN, 'DD/MM/YYYY - HH:mm');
