import { useAppSelector } from '@/core/state';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';
import { styleText } from '@/theme/sheet';
import { getStoreColor } from '@/utils/storeTheme';

/** The colour of the shop that is open. */
export const useStoreColor = () => styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
