/*
 * Lets the customer choose a quantity, compares its cost with the balance and hands the redeem to
 * the caller through onRedeemPress. One button drives both steps: if contact data is required, the
 * first press moves on to the confirmation and the second redeems; otherwise the first press
 * redeems. The sheet keeps only the quantity and the step. Visibility, the busy flag and the
 * balance belong to the caller, so the sheet stays open until isVisible changes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import { brandSelect } from '@/environments/brand';
import { SheetButtonGuard } from '@/platform/modal/DoubleTapGuard';
import { createStyles } from '@/theme/createStyles';

import type { Balance } from '../../prize/actions';
import { pointsOf } from '../../prize/pointsOf';
import type { UpdatedData } from '../actions';
import { ConfirmDataStep } from './ConfirmDataStep';
import { QuantityStep } from './QuantityStep';

interface Props {
  isVisible: boolean;
  /** Price of one prize, in points. */
  coins?: number;
  /**
   * Gets an empty object unless the confirmation step was passed, so the caller can't rely on a
   * phone number or email being there.
   */
  onRedeemPress: (userUpdatedData: UpdatedData, quantity: number) => void;
  onCloseModal: () => void;
  /** Whether the prize asks for the customer's phone number. */
  shouldUpdateData?: boolean;
  userData: {
    readonly cellPhone?: string;
    readonly email?: string;
    /**
     * Null counts as zero points, which blocks a prize with a price but not one that costs
     * nothing.
     */
    readonly orbyBalance: Balance | null;
    readonly isFormValid: boolean;
  };
  isRedeemingPrize: boolean;
}

const buttonColor = brandSelect({ ru: '$secondaryColorV2Colors', ke: '$primaryColorV2Colors' } as const);

/** Sheet that redeems a prize in the selected quantity. Must stand in the form "updateData". */
export function ZOVActivatePrizeModal({
  isVisible,
  coins = 0,
  onRedeemPress,
  onCloseModal,
  shouldUpdateData = false,
  userData: { cellPhone, email, orbyBalance, isFormValid },
  isRedeemingPrize,
}: Props) {
  // Closing doesn't reset this: while the component stays mounted, reopening the sheet shows the
  // last quantity.
  const [quantity, setQuantity] = useState(1);
  const [isConfirming, setConfirming] = useState(false);
  // With 12,345 points and a price of 1,500, a quantity of 8 costs 12,000 and passes, while 9
  // costs 13,500 and disables the button.
  const isEnough = quantity * coins <= (pointsOf(orbyBalance) ?? 0);

  // Goes back to the first step, so that a reopened sheet doesn't start at the confirmation.
  const close = () => {
    setConfirming(false);
    onCloseModal();
  };
  const press = () => {
    if (!isConfirming && shouldUpdateData) {
      setConfirming(true);
      return;
    }
    // An empty or missing value adds no key, so the caller never receives a blank phone number or
    // email.
    onRedeemPress(isConfirming ? { ...(cellPhone && { cellPhone }), ...(email && { email }) } : {}, quantity);
    setConfirming(false);
  };
  return (
    <ZOVFloatingModal
      isFloatingModalVisible={isVisible}
      hideFloatingModal={close}
      title={
        isConfirming ? 'prize-detail:prize-activation-confirmation-title' : 'prize-detail:prize-redeem:modal-title'
      }
      padding={16}
      fixedHeight={false}
      footer={
        <View style={styles.foot}>
          <ZOVButton
            large
            text="prize-detail:prize-redeem:redeem-button"
            color={buttonColor}
            disabled={!isRedeemingPrize && (!isEnough || !isFormValid)}
            loading={isRedeemingPrize}
            onPress={press}
            containerStyle={styles.button}
          />
          {/* The button that opens the sheet, or its next step, lies in the same place. */}
          <SheetButtonGuard key={String(isConfirming)} />
        </View>
      }
    >
      {isConfirming ? (
        <ConfirmDataStep />
      ) : (
        <QuantityStep
          quantity={quantity}
          cost={quantity * coins}
          balance={orbyBalance}
          isBusy={isRedeemingPrize}
          onChange={setQuantity}
        />
      )}
      {!isEnough && (
        <ZOVText
          v4
          center
          accessibilityRole="alert"
          textKey="prize-detail:prize-redeem:not-enough-stars"
          style={styles.missing}
        />
      )}
    </ZOVFloatingModal>
  );
}

const styles = createStyles({
  missing: { marginTop: 16, fontSize: 14, lineHeight: 20, color: '$supportColorNegativeV2Colors' },
  foot: { padding: 16 },
  button: { width: '100%', margin: 0 },
});
