import { call, put } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { select } from '@/core/state';
import { dayjs } from '@/utils/dayjs';

import { type chooseStore, chooseStoreSuccess } from '../actions';
import { AgendaService } from '../AgendaService';
import { selectExpressCashier } from '../selectors';

const service = new AgendaService();

/** Loads the store's free hours of today. */
export function* loadHours({ payload: store }: ReturnType<typeof chooseStore>) {
  const answer = yield* call(() => service.getStoreAvaiableHours(store.number, dayjs().format('YYYY-MM-DD')));
  const avaiableHours = requireList(answer, 'hours').filter((hour) => typeof hour === 'string');
  const { selectedStore } = yield* select(selectExpressCashier);
  // Ignores the response if the customer has selected another store meanwhile.
  if (!selectedStore || selectedStore.id === store.id) yield* put(chooseStoreSuccess({ ...store, avaiableHours }));
}
