export { keIconList as brandIconList } from './keIconList';
