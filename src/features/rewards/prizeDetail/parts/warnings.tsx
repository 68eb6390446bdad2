/*
 * Draws the notices of a prize's page as variants of one styled info box. A private component sets
 * the brand's icon and the shared styles, and the exported ones add the text and decide whether to
 * show at all.
 */
import { ZOVInfo, type ZOVInfoProps } from '@/components/popups/ZOVInfo';
import { ZOVPrizeTypeEnum as TYPE } from '@/core/enums/ZOVPrizeTypeEnum';
import type { TextKey } from '@/core/getText';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

const icon = brandSelect({ ru: 'error-triangle', ke: 'info-filled' } as const);

/**
 * The props are spread last, so a caller replaces a default as a whole: its wrapperStyle drops the
 * box style unless it includes it again.
 */
const PrizeWarning = (props: Partial<ZOVInfoProps>) => (
  <ZOVInfo
    v4
    icon={icon}
    description=""
    wrapperStyle={styles.box}
    iconStyle={styles.icon}
    textStyle={styles.text}
    {...props}
  />
);

/**
 * The Record type makes a new prize type without a text a compile error.
 */
const descriptions: Readonly<Record<TYPE, TextKey>> = {
  [TYPE.PRODUCT]: 'prize:warning:cancellable-and-redeemable',
  [TYPE.SERVICE]: 'prize:warning:not-cancellable-and-redeemable',
  [TYPE.VOUCHER]: 'prize:warning:not-cancellable-and-redeemable',
  [TYPE.BONUS]: 'prize:warning:not-cancellable-and-not-redeemable',
  [TYPE.MGM]: 'prize:warning:not-cancellable-and-not-redeemable',
};

/** Explains what can't be done with a redeemed prize of this type. */
export const Warning = ({ type }: { type: TYPE }) => <PrizeWarning description={descriptions[type]} />;

/**
 * Shows unless the caller confirms that there are enough coins, so a missing value counts as not
 * enough.
 */
export const InsufficientCoinsWarning = ({
  hasEnoughCoinsToActivate = false,
}: {
  hasEnoughCoinsToActivate?: boolean;
}) => (hasEnoughCoinsToActivate ? null : <PrizeWarning description="prize-detail:warning:insufficient-coins" />);

/**
 * Hidden by default. It repeats the box style because wrapperStyle replaces the default one; the
 * bottom margin of 48 in apart then wins over the 12 in box.
 */
export const OutOfStockWarning = ({ isOutOfStock = false }: { isOutOfStock?: boolean }) =>
  isOutOfStock ? (
    <PrizeWarning title="warning" description="prize:warning:out-of-stock" wrapperStyle={[styles.box, styles.apart]} />
  ) : null;

const styles = createStyles({
  box: {
    marginBottom: 12,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: 8,
    backgroundColor: '$secondaryBackgroundColor',
  },
  apart: { marginTop: 24, marginBottom: 48 },
  icon: { color: '$leadV2Colors' },
  text: { lineHeight: 18 },
});
