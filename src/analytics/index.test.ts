import * as enums from '@/core/enums';

import * as analytics from './index';

test('every listed name exists', () => {
  const missing = Object.entries({ ...enums, ...analytics }).filter(([, value]) => value === undefined);
  expect(missing).toEqual([]);
  // Fails when the merged tables share a key.
  expect(Object.keys(enums.ZOVAnalyticsEventsEnum)).toHaveLength(20);
});
