// Everything that the app may use of the partner programme. Must not load the programme itself before it is opened.
export { BalanceService } from './services/BalanceService';
export { clearMember } from './services/member';
export { OrbyEntry } from './entry/lazyEntry';
export { Opening } from './entry/Opening';
