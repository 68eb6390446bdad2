/*
 * Turns the status code of a voucher into one of three results. An available voucher gets its
 * expiry sentence and a stepper, a status listed in `ends` gets a heading with a text or a
 * drawing, and any other status renders nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '../../design-system/images/Images';
import { Stepper } from '../../design-system/Stepper';
import { Text } from '../../design-system/Text';
import { AVAILABLE, type MemberVoucher } from '../records';
import { ExpirySentence } from './ExpirySentence';

const steps = [{ name: 'Pedido realizado' }, { name: 'Pronto para usar' }, { name: 'Utilizado com sucesso' }];
/**
 * Counts from one: 2 marks "Pronto para usar" as done and leaves "Utilizado com sucesso" open.
 */
const READY = 2;

/** Texts for vouchers that can no longer be used. */
const ends = new Map<string | null | undefined, readonly [title: string, text?: string]>([
  ['ORA_VOUC_STATUS_USED', ['Item resgatado com sucesso!']],
  [
    'ORA_VOUC_STATUS_EXPR',
    [
      'Sua troca expirou 😢',
      'O prazo para retirar seu prêmio acabou. Para retirar o mesmo prêmio é preciso realizar uma nova troca, sujeito a disponibilidade do item no parceiro.',
    ],
  ],
  [
    'ORA_VOUC_STATUS_CANC',
    [
      'Item cancelado',
      'Você cancelou este item do seu pedido. Seus orby serão estornados em até 24 horas a partir da data de cancelamento',
    ],
  ],
]);

/** Progress of a voucher, or how it ended. */
export function VoucherProgress({ voucher: { StatusCode, ExpirationDate_c } }: { readonly voucher: MemberVoucher }) {
  // Handled before the lookup because this status has no entry in `ends` and would otherwise
  // render nothing.
  if (StatusCode === AVAILABLE) {
    return (
      <View style={styles.block}>
        <ExpirySentence date={ExpirationDate_c} />
        <Stepper array={steps} currentStep={READY} currentStatus="success" containerWidth={80} />
      </View>
    );
  }
  // A null or unknown status finds no entry, and the empty array then leaves `title` undefined.
  // For a used voucher only `text` is undefined, which centres the title and shows the drawing.
  const [title, text] = ends.get(StatusCode) ?? [];
  if (!title) return null;
  return (
    <View style={[styles.block, styles.end]}>
      <Text bold type="h4" align={text ? 'left' : 'center'} role="heading" colorName="secondary">
        {title}
      </Text>
      {text ? (
        <Text>{text}</Text>
      ) : (
        <View style={styles.drawing}>
          <Images.exchangeDone width={150} height={120} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingVertical: 24 },
  end: { gap: 12 },
  drawing: { alignSelf: 'center' },
});
