import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { styleText } from '@/theme/createStyles';
import { getStoreColor } from '@/utils/storeTheme';

/** Returns the colour of the open shop. */
export const useStoreColor = () => styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
