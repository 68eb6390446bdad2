import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppSelector } from '@/core/state';
import { styleText } from '@/theme/createStyles';

/** Returns the colour of the open shop. */
export const useStoreColor = () => styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
