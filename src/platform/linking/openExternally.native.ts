export { openOutside as openExternally } from './openOutside';
