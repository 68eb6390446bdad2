export { ruIconList as brandIconList } from './ruIconList';
