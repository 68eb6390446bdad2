import { call, put } from 'typed-redux-saga';

import { setTabBarVisible } from '@/core/app/actions';
import { pushToAddressFormAdega } from '@/core/navigation/adegaStack';
import { jumpToCozivo, pushToAddressFormCozivo } from '@/core/navigation/cozivoOrdersStack';
import { pushToAddEditAddress } from '@/core/navigation/ecomStack';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { jumpToSameHour, pushToAddressFormSameHour } from '@/core/navigation/sameHourStack';
import { withEcom } from '@/core/shop/withEcom';

/** A deep link may open these shops before their tab exists. */
function* openInTab(jumpToTab: () => void, pushToForm: () => void) {
  yield* call(navigateToDeepLink, jumpToTab, pushToForm);
  yield* put(setTabBarVisible(false));
}

/** Opens the form for a new address in the open shop. */
export function* openAddressForm() {
  yield* withEcom(
    call(pushToAddEditAddress, false),
    call(pushToAddressFormAdega),
    call(openInTab, jumpToSameHour, pushToAddressFormSameHour),
    call(openInTab, jumpToCozivo, pushToAddressFormCozivo),
  );
}
