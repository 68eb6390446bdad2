export { openOutside as leaveFor } from './openOutside';
