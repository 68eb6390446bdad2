export { oldTexts } from './old';
