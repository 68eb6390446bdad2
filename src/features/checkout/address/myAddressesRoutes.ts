import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { getPreviousRoute, goBack } from '@/core/navigation/navigate';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';

const routes: readonly string[] = [ECOM_STACK, ADEGA_STACK, SAME_HOUR_STACK, COZIVO_ORDERS_STACK].map(
  ({ SCREEN }) => SCREEN.MY_ADDRESSES,
);

/** Whether the route is the list of the customer's addresses, in any shop. */
export const isMyAddresses = (route: { readonly name: string } | undefined) => !!route && routes.includes(route.name);

/**
 * Returns to the list of addresses if it opened the form. Otherwise the shop opened it, and would do so again: goes to
 * the loyalty home.
 */
export function leaveAddressForm() {
  if (isMyAddresses(getPreviousRoute())) goBack();
  else replaceToHome();
}
