import { type Hub, runAll } from '@/core/hub';

import { ShopStoreReducer } from './ShopStoreReducer';
import { shopStoreSaga } from './shopStoreSaga';
import { TicketReducer } from './TicketReducer';
import { ticketSaga } from './ticketSaga';
import { userAddressesSaga } from './userAddressesSaga';

/** The slice of the addresses belongs to the checkout, whose address form requests them again. */
export const shopAndGo: Hub = {
  reducers: { shopStore: ShopStoreReducer, tickets: TicketReducer },
  runSagas: runAll(() => [shopStoreSaga, ticketSaga, userAddressesSaga]),
};
