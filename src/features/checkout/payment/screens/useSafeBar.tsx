/*
 * Writes the title, a safety icon in the running store's colour and the back handler into the
 * route's topBar params.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import type { TopBarParams } from '@/components/screen/ScreenParams';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import type { TextKey } from '@/core/getText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppSelector } from '@/core/state';
import { styleText } from '@/theme/createStyles';

/** Sets the top bar of a payment step. */
export function useSafeBar(
  title: TextKey,
  onBackButtonPress: () => void,
  backButtonIconColor?: TopBarParams['backButtonIconColor'],
) {
  const navigation = useNavigation();
  const color = styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
  // Setting params renders the screen again, so onBackButtonPress must keep its identity between
  // renders, or the effect could repeat without end.
  useLayoutEffect(() => {
    // setParams merges only the top level, so this topBar replaces the former one whole. A colour
    // read from the route must be written back or it would be lost.
    const iconColor = backButtonIconColor && { backButtonIconColor };
    const sign = { component: () => <ZOVIcon name="safe_enviroment" size={30} color={color} /> };
    navigation.setParams({
      topBar: { title: { text: title }, rightButtons: [sign], onBackButtonPress, ...iconColor },
    } as never);
  }, [navigation, title, color, onBackButtonPress, backButtonIconColor]);
}
