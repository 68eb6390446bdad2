/*
 * Fails a test that leaves keys in `missingTexts`.
 */
import { backendAddress } from './backend';
import { missingTexts, noteMissingText } from './missingTexts';
import './patience';

// Test files load only after this resolves.
await backendAddress();

beforeEach(() => {
  missingTexts.clear();
  globalThis.onTextNotFound = noteMissingText;
});
afterEach(() => expect([...missingTexts], 'keys without a text').toEqual([]));
