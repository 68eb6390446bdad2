/*
 * Renders a link that opens the prize's regulation, or nothing when the URL is null, undefined or
 * empty. The wallet's prize screen is passed as the previous screen, whichever page draws the
 * link.
 */
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { pushToPrizeRegulation } from '@/core/navigation/myPrizesStack';
import { WALLET_STACK } from '@/core/navigation/walletStack';
import { createStyles } from '@/theme/createStyles';

export const Regulation = ({ regulationUrl }: { regulationUrl: string | null | undefined }) =>
  regulationUrl ? (
    <ZOVLink
      v4
      semiBold
      text="go-to-regulation"
      onPress={() =>
        pushToPrizeRegulation({ regulationUrl, previousScreenName: WALLET_STACK.SCREEN.WALLET_PRIZE_DETAIL })
      }
      style={styles.link}
    />
  ) : null;

const styles = createStyles({
  link: {
    paddingVertical: 12,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: '$primaryColorV2Colors',
  },
});
