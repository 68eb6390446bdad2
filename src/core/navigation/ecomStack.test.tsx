import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import * as ecom from './ecomStack';
import { getCurrentRoute } from './navigate';
import { navigationRef } from './navigationRef';

const { SCREEN } = ecom.ECOM_STACK;
const unbuilt = ['CART', 'MY_DISCOUNT_LIST', 'GUIDED_PURCHASE_DETAIL', 'SCAN_PRODUCT', 'MY_DISCOUNT'];

test('nothing happens before the container is there', () => {
  ecom.pushToSearch();
  ecom.resetToStoreHome();
  ecom.jumpToEcom();
  expect(getCurrentRoute()).toBeUndefined();
});
