export { oldTextsKe } from './old';
