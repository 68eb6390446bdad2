export { oldTextsRu } from './old';
