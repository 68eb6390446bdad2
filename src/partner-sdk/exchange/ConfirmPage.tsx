import { type ReactNode, useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { ScrollArea } from '../design-system/ScrollArea';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Sku } from '../prize/prizeRecord';
import { goBack, resetTo } from '../services/navigation';
import { ConfirmFoot } from './ConfirmFoot';
import { reportedSku } from './reportedSku';
import { useVoucher } from './VoucherProvider';

interface ConfirmPageProps {
  readonly title: string;
  readonly sku: Sku | undefined;
  readonly disabled?: boolean;
  readonly onConfirm: () => void;
  readonly children: ReactNode;
}

/** The last page before points are spent. Nobody leaves it while that happens. */
export function ConfirmPage({ title, sku, disabled, onConfirm, children }: ConfirmPageProps) {
  const { trackLogExtraEvent, sanitize } = useAnalytics();
  const { voucher, isLoading, forgetOutcome } = useVoucher();
  const { isUnknown } = voucher;

  // What became of the last exchange says nothing of this one.
  useLayoutEffect(() => forgetOutcome(), [forgetOutcome]);
  useBackPress(
    useCallback(() => {
      if (isLoading) return;
      if (isUnknown) resetTo('MyExchanges');
      else goBack();
    }, [isLoading, isUnknown]),
  );

  const leave = () => {
    trackLogExtraEvent('remove_from_cart', { currency: 'BRL', items: [reportedSku(sku, sanitize)] });
    goBack();
  };
  return (
    <View style={styles.page}>
      <Header
        titleCenter={title}
        iconLeft={isLoading || isUnknown ? undefined : { iconSource: 'chevron-left', onPress: leave }}
      />
      {isLoading ? (
        <LoadingSticks />
      ) : (
        <>
          <ScrollArea style={styles.room}>{children}</ScrollArea>
          <ConfirmFoot disabled={disabled} onConfirm={onConfirm} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  room: { flex: 1 },
});
