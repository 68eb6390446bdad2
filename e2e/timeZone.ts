/**
 * The customers' time zone. In the last hour of São Paulo's day it is that of western Brazil, where the express till
 * still has times to book.
 */
export const timeZone = new Date().getUTCHours() === 2 ? 'America/Rio_Branco' : 'America/Sao_Paulo';
