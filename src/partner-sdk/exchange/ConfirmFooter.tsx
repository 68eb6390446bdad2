import { StyleSheet, View } from 'react-native';

import { LowBalance } from '../components/LowBalance';
import { Button } from '../design-system/Button';
import { MessageBar } from '../design-system/MessageBar';
import { OrbyThemeDefault } from '../design-system/theme';
import { UnknownOutcomeNotice } from './UnknownOutcomeNotice';
import { useVoucher } from './VoucherProvider';

const { backgrounds } = OrbyThemeDefault.colorsOrby;

const notices = {
  sameBag: 'Sua sacola mudou e nada foi trocado. Confira os prêmios e o total antes de confirmar.',
  bag: 'Não foi possível conferir sua sacola e nada foi trocado. Tente novamente.',
  samePrice: 'O valor deste prêmio mudou e nada foi trocado. Confira antes de confirmar.',
  price: 'Não foi possível conferir o valor do prêmio e nada foi trocado. Tente novamente.',
  points: undefined,
};

interface ConfirmFootProps {
  readonly disabled?: boolean;
  readonly onConfirm: () => void;
}

/** Footer with the exchange button, and the reason why the last attempt exchanged nothing. */
export function ConfirmFooter({ disabled = false, onConfirm }: ConfirmFootProps) {
  const { isUnknown, lack } = useVoucher().voucher;
  const notice = lack && notices[lack];
  return (
    <View style={styles.foot}>
      {isUnknown ? (
        <UnknownOutcomeNotice />
      ) : (
        <>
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
          {lack === 'points' && <LowBalance />}
        </>
      )}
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
