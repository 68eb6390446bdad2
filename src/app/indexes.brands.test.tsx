import * as analytics from '@/analytics';
import * as enums from '@/core/enums';
import * as models from '@/models';
import * as utils from '@/utils';

import * as kit from './kit';
import * as screens from './screens';
import * as services from './services';

test.each(Object.entries({ analytics, enums, kit, models, screens, services, utils }))(
  'every name of the index of %s leads to something',
  (_, index) => {
    const names = Object.entries(index);
    expect(names.length).toBeGreaterThan(0);
    expect(names.filter(([, value]) => value === undefined).map(([name]) => name)).toEqual([]);
  },
);
