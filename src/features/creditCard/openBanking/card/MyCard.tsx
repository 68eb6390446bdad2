/*
 * Shows the holder, the masked number, the best day for purchases and the logo of the card in the
 * openBankingMyCard state. The component doesn't start the first load; it dispatches fetchCardData
 * only when the customer presses the retry row. Details appear once there is an accountId and
 * neither an error nor a running load.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { cardLogos } from '@/theme/cardLogos';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';

import { fetchCardData } from '../actions';
import { RetryRow } from './RetryRow';

/**
 * Stands for one group of four digits. Three groups are always masked, the last one only after the
 * customer hides it.
 */
const HIDDEN = '• • • •';
/**
 * The keys must equal creditBrand exactly, including upper and lower case. Any other brand is
 * shown without a logo.
 */
const logos: Readonly<Record<string, typeof cardLogos.CartaoVisa | undefined>> = {
  Visa: cardLogos.CartaoVisa,
  Mastercard: cardLogos.CartaoMastercard,
};

/** Holder and last digits of the card. */
export function MyCard() {
  const dispatch = useAppDispatch();
  const { card, isLoading, showError } = useAppSelector(({ openBankingMyCard }) => openBankingMyCard);
  // Kept in the component and not in the store, so the last digits are visible again after each
  // mount.
  const [isNumberShown, setNumberShown] = useState(true);
  // The defaults keep the word "undefined" out of the number and let the logo lookup find nothing.
  // The card itself must be an object even before the first load, as destructuring undefined would
  // throw.
  const { accountId, name, lastFourDigits = '', creditBrand = '', bestTransactionDate } = card;
  // Capitalized because JSX takes a lower-case tag for a built-in element.
  const Logo = logos[creditBrand];

  // The number has its own label for screen readers: 1234 becomes "1 2 3 4", which is read digit
  // by digit, and a hidden number is a single bullet instead of sixteen. String() is needed for
  // digits that arrive as a number, from which Array.from would make an empty array.
  return (
    <View>
      <View style={styles.header}>
        <ZOVImage source={images.LOGO_HEADER} resizeMode="contain" style={styles.logo} />
        <ZOVIcon name="itau-logo" size={28} style={styles.icon} />
      </View>
      <View style={styles.block}>
        {showError && <RetryRow text="my-card:error" onRetry={() => dispatch(fetchCardData())} />}
        {isLoading && <ZOVLoader />}
        {!showError && !isLoading && !!accountId && (
          <>
            {!!name && <ZOVText v4 semiBold textKey={name} style={styles.name} />}
            <View style={styles.row}>
              <ZOVText
                v4
                textKey={`${HIDDEN}  ${HIDDEN}  ${HIDDEN}  ${isNumberShown ? lastFourDigits : HIDDEN}`}
                accessibilityLabel={isNumberShown ? Array.from(String(lastFourDigits)).join(' ') : '•'}
                style={styles.number}
              />
              <ZOVTouchable
                accessibilityLabel={isNumberShown ? 'my-card:hide-number' : 'my-card:show-number'}
                onPress={() => setNumberShown(!isNumberShown)}
                style={styles.eye}
              >
                <ZOVIcon
                  name={isNumberShown ? 'visibility-off-outline' : 'visibility-on-outline'}
                  style={styles.icon}
                />
              </ZOVTouchable>
            </View>
            <View style={styles.row}>
              <View style={styles.best}>
                <ZOVText v4 textKey="my-card:best-purchase-day" style={styles.label} />
                {!!bestTransactionDate && (
                  <ZOVText
                    v4
                    semiBold
                    textKey={dayjs(bestTransactionDate).format(ZOVDateFormatEnum.DATE_DM)}
                    style={styles.day}
                  />
                )}
              </View>
              {Logo && <Logo width={64} height={41} />}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The eye button centres its icon in an area of 44 by 44, which leaves space beside the icon. The
 * negative margin moves the area 10 to the right, so that the icon sits closer to the edge of the
 * row.
 */
const styles = createStyles({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: brandSelect({ ru: { width: 95, height: 22 }, ke: { width: 110, height: 32 } } as const),
  icon: { color: '$primaryColorV2Colors' },
  // Same height while loading, so that the content below doesn't move.
  block: { minHeight: 125, marginTop: 12, justifyContent: 'center' },
  name: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  eye: { width: 44, height: 44, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
  best: { flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  day: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
