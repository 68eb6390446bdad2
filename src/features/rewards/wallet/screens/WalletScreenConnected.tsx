/*
 * Stacks the cashback section above the prizes in one scrolling page. The cashback depends on a
 * selector, while the prizes are rendered in either case and receive the route, so that its
 * parameters reach them.
 */
import { ScrollView } from 'react-native';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import type { WalletParams } from '@/core/navigation/walletStack';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { CashbackSection } from '../cashback/CashbackSection';
import { ZOVPrizeWalletConnected } from '../prizes/ZOVPrizeWalletConnected';
import { selectHasCashback } from '../selectors';

function WalletScreen({ route }: ScreenProps<WalletParams>) {
  // Without cashback its section isn't mounted at all, rather than shown empty.
  const hasCashback = useAppSelector(selectHasCashback);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {hasCashback && <CashbackSection />}
      <ZOVPrizeWalletConnected route={route} />
    </ScrollView>
  );
}

export const WalletScreenConnected = withBaseScreen(WalletScreen, { reportsOpening: true });

const styles = createStyles({ page: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 40 } });
