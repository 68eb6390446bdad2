import { type Hub, runAll } from '@/core/hub';

import { MyCardsReducer } from './MyCardsReducer';
import { myCardsSaga } from './myCardsSaga';

export const myCards: Hub = {
  reducers: { myCards: MyCardsReducer },
  runSagas: runAll(() => [myCardsSaga]),
};
