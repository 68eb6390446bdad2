import * as analytics from '@/analytics';
import * as enums from '@/core/enums';
import * as models from '@/models';
import * as baseModels from '@/models/baseModels';
import * as utils from '@/utils';

import * as baseScreens from './baseScreens';
import * as ecomComponents from './ecomComponents';
import * as ecomHooks from './ecomHooks';
import * as fidelityComponents from './fidelityComponents';
import * as hooks from './hooks';
import * as kit from './kit';
import * as services from './services';

const indexes = {
  analytics,
  baseModels,
  baseScreens,
  ecomComponents,
  ecomHooks,
  enums,
  fidelityComponents,
  hooks,
  kit,
  models,
  services,
  utils,
};

test.each(Object.entries(indexes))('every name of the index of %s leads to something', (_, index) => {
  const names = Object.entries(index);
  expect(names.length).toBeGreaterThan(0);
  expect(names.filter(([, value]) => value === undefined)).toEqual([]);
});
