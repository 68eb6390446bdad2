import { StyleSheet, View } from 'react-native';

import { useSpendingPageGuard } from '@/platform/modal/DoubleTapGuard';

import { LowBalance } from '../components/LowBalance';
import { Button } from '../design-system/Button';
import { MessageBar } from '../design-system/MessageBar';
import { OrbyThemeDefault } from '../design-system/theme';
import { useVoucher } from './VoucherProvider';

const { backgrounds } = OrbyThemeDefault.colorsOrby;

const notices = {
  bagChanged: 'Sua sacola mudou e nada foi trocado. Confira os prêmios e o total antes de confirmar.',
  bagUnavailable: 'Não foi possível conferir sua sacola e nada foi trocado. Tente novamente.',
  priceChanged: 'O valor deste prêmio mudou e nada foi trocado. Confira antes de confirmar.',
  priceUnavailable: 'Não foi possível conferir o valor do prêmio e nada foi trocado. Tente novamente.',
  lowBalance: undefined,
};

interface ConfirmFooterProps {
  readonly disabled?: boolean;
  readonly onConfirm: () => void;
}

/** Footer with the exchange button, and the reason why the last attempt exchanged nothing. */
export function ConfirmFooter({ disabled = false, onConfirm }: ConfirmFooterProps) {
  const { obstacle } = useVoucher().voucher;
  const notice = obstacle && notices[obstacle];
  // The footer also mounts again after each attempt: the second press of a double tap would confirm a changed bag or price
  // that the member hasn't seen.
  useSpendingPageGuard();
  return (
    <View style={styles.foot}>
      {notice && (
        <View role="alert">
          <MessageBar status="warning" text={notice} style={styles.notice} />
        </View>
      )}
      <Button
        text="Confirmar troca"
        iconLeft
        iconSource="check-circle"
        buttonBackgroundColor="green"
        disabled={disabled}
        onPress={onConfirm}
      />
      {obstacle === 'lowBalance' && <LowBalance />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { borderRadius: 8 },
  foot: {
    gap: 12,
    padding: 16,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: '0 -2px 8px rgba(22, 7, 74, 0.1)',
  },
});
