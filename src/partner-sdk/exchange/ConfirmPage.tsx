/*
 * Frames a confirmation: header, the caller's content and the footer with the exchange button. The
 * caller starts the exchange through onConfirm, while the running state comes from the voucher
 * context. As long as that is loading, an indicator replaces both content and footer.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { ScrollArea } from '../design-system/ScrollArea';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Sku } from '../providers/prizeRecord';
import { goBackOrHome } from '../services/navigation';
import { ConfirmFooter } from './ConfirmFooter';
import { toAnalyticsItem } from './toAnalyticsItem';
import { useBackNavigation } from './useBackNavigation';
import { useVoucher } from './VoucherProvider';

interface ConfirmPageProps {
  readonly title: string;
  /**
   * Used for the analytics event on leaving; the exchange itself doesn't receive it from here.
   */
  readonly sku: Sku | undefined;
  readonly disabled?: boolean;
  readonly onConfirm: () => void;
  readonly children: ReactNode;
}

/** Last page before points are spent. It can't be left while the exchange is running. */
export function ConfirmPage({ title, sku, disabled, onConfirm, children }: ConfirmPageProps) {
  const { trackLogExtraEvent, sanitize } = useAnalytics();
  const { isLoading, clearOutcome } = useVoucher();

  // The outcome of an earlier exchange doesn't concern this one.
  useLayoutEffect(() => clearOutcome(), [clearOutcome]);
  // The hook gets the loading state together with the way out, and returns the header's left icon.
  // Leaving reports the removal first and then navigates.
  const iconLeft = useBackNavigation(isLoading, () => {
    trackLogExtraEvent('remove_from_cart', { currency: 'BRL', items: [toAnalyticsItem(sku, sanitize)] });
    goBackOrHome();
  });
  // Content and footer unmount while loading, so the button can't be pressed again during an
  // exchange. State kept inside children is lost then; keep whatever must survive in the caller or
  // a store.
  return (
    <View style={styles.page}>
      <Header titleCenter={title} iconLeft={iconLeft} />
      {isLoading ? (
        <LoadingSticks />
      ) : (
        <>
          <ScrollArea style={styles.room}>{children}</ScrollArea>
          <ConfirmFooter disabled={disabled} onConfirm={onConfirm} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  room: { flexGrow: 1 },
});
