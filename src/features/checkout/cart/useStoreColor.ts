import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { styleText } from '@/theme/sheet';
import { getStoreColor } from '@/utils/storeTheme';

/** The colour of the shop that is open. */
export const useStoreColor = () => styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
