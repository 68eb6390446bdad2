import { type Hub, runAll } from '@/core/hub';

import { ShopStoreReducer } from './ShopStoreReducer';
import { shopStoreSaga } from './shopStoreSaga';
import { TicketReducer } from './TicketReducer';
import { ticketSaga } from './ticketSaga';

/** The addresses come from the checkout, which knows where the stores deliver. */
export const shopAndGo: Hub = {
  reducers: { shopStore: ShopStoreReducer, tickets: TicketReducer },
  runSagas: runAll(() => [shopStoreSaga, ticketSaga]),
};
