/*
 * Registers the invitation programme's reducer and saga as one hub for the store.
 */
import { type Hub, runAll } from '@/core/hub';

import { MemberGetMemberReducer } from './MemberGetMemberReducer';
import { memberGetMemberSaga } from './memberGetMemberSaga';

export const memberGetMember: Hub = {
  reducers: { memberGetMember: MemberGetMemberReducer },
  runSagas: runAll(() => [memberGetMemberSaga]),
};
