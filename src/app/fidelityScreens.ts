// The loyalty area's own index: some screens of the general one, and those that only this one holds.
export { HomeFidelityScreenConnected } from './screens';
