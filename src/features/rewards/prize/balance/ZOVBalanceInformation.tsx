/*
 * Renders a card with the customer's points, or with a notice in their place, next to a link to
 * the catalogue. One flag, derived from the balance, the error and the participation, selects the
 * content, the layout and the spoken label, so the three stay in step. The component keeps no
 * state, and the exported version is wrapped together with a skeleton for the time of loading.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Bone } from '@/components/layout/Skeleton';
import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVOrbyScreensEnum } from '@/core/enums/ZOVOrbyScreensEnum';
import { getText } from '@/core/getText';
import { pushToOrby } from '@/core/navigation/fidelityStack';
import { createStyles } from '@/theme/createStyles';

import type { Balance } from '../actions';
import { ZOVCoinsAmount } from './ZOVCoinsAmount';

interface ZOVBalanceInformationProps {
  /** Null until the balance is known. */
  orbyBalance: Balance | null;
  /**
   * Wins over a known balance: "12.345" with this flag set still shows the notice.
   */
  errorFetchingOrbyBalance: boolean;
  userParticipate: boolean;
  /**
   * Changes only the size of the amount and the wording of the exchange link.
   */
  isNewLayout: boolean;
  /**
   * Without it the content is a plain view; the exchange link works in both cases.
   */
  onPress?: (() => void) | undefined;
}

/**
 * Needs no props, so it lives outside the component and stays the same function on every render.
 */
const exchange = () => pushToOrby(ZOVOrbyScreensEnum.CATALOG);

/** Card with the customer's points and a link to exchange them. */
function ZOVBalanceInformationComponent({
  orbyBalance,
  errorFetchingOrbyBalance,
  userParticipate,
  isNewLayout,
  onPress,
}: ZOVBalanceInformationProps) {
  // Compares with null instead of testing for a truthy value, because 0 is a real balance: a
  // participant with 0 sees the amount, while null leads to the notice.
  const hasBalance = orbyBalance !== null && !errorFetchingOrbyBalance && userParticipate;
  // Used only when no balance is shown. Participation is checked before the error, so a customer
  // outside the programme gets the invitation even if the fetch has failed as well.
  const [title, text] = userParticipate
    ? ['my-prizes:balance-information:error:title', 'my-prizes:balance-information:error:subtitle']
    : ['common:attention-2', 'balance-preview:user-not-participate-text'];
  // Built once and placed below in either the link or the plain view, so both show the same
  // content.
  const content = hasBalance ? (
    <>
      <ZOVText v4 textKey="my-prizes:balance-information:title" style={styles.label} />
      <ZOVCoinsAmount
        amount={orbyBalance}
        textStyle={[styles.amount, !isNewLayout && styles.smallerAmount]}
        unitStyle={styles.unit}
      />
    </>
  ) : (
    <>
      <ZOVText v4 semiBold textKey={title} style={styles.title} />
      <ZOVText v4 textKey={text} style={styles.label} />
    </>
  );
  // The picture's layer comes before the content because later siblings are drawn over earlier
  // ones. It is positioned absolutely and takes no room in the row or column. The link's label is
  // put together from translated texts, so that title and amount, or title and notice, are read
  // out as one phrase.
  return (
    <View style={[styles.card, hasBalance ? styles.row : styles.column]}>
      <View style={styles.background}>
        <ZOVImage source={images.ORBY_BACKGROUND} style={styles.picture} />
      </View>
      {onPress ? (
        <ZOVTouchable
          avoidOpacityOnScroll
          onPress={onPress}
          accessibilityRole="link"
          accessibilityLabel={
            hasBalance
              ? `${getText('my-prizes:balance-information:title')} ${getText('coins:amount', { amount: orbyBalance })}`
              : `${getText(title)}. ${getText(text)}`
          }
          style={hasBalance && styles.grow}
        >
          {content}
        </ZOVTouchable>
      ) : (
        <View style={hasBalance && styles.grow}>{content}</View>
      )}
      <ZOVTouchable
        onPress={exchange}
        accessibilityRole="link"
        accessibilityLabel="my-prizes-balance-information:change-points"
        style={[styles.exchange, !hasBalance && styles.below]}
      >
        <ZOVText
          v4
          semiBold
          accessible={false}
          textKey={
            isNewLayout
              ? 'my-prizes-balance-information:change-points'
              : 'my-prizes-balance-information:change-points-old'
          }
          style={styles.exchangeText}
        />
        <ZOVIcon name="chevron-right" size={20} style={styles.chevron} />
      </ZOVTouchable>
    </View>
  );
}

/**
 * Borrows the card's own style but fixes the height at 92, the card's least height, so that little
 * moves when the real content takes its place.
 */
const ZOVBalanceInformationContentLoader = () => (
  <View style={[styles.card, styles.column, styles.waiting]}>
    <Bone style={styles.waitingTitle} />
    <Bone style={styles.waitingAmount} />
    <Bone style={styles.waitingLink} />
  </View>
);

/**
 * Wrapped once, when the module loads. Wrapping during a render would create a new component type
 * each time and make React mount the card anew.
 */
export const ZOVBalanceInformation = withContentLoader(
  ZOVBalanceInformationComponent,
  ZOVBalanceInformationContentLoader,
);

/**
 * The exchange link's radius of 22 is half its least height of 44, which makes its ends round. Its
 * placeholder repeats both numbers and sits at top 24, the middle of the 92 high skeleton: (92 -
 * 44) / 2 = 24.
 */
const styles = createStyles({
  card: {
    minHeight: 92,
    padding: 16,
    overflow: 'hidden',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$paua',
  },
  // Wraps when a long amount leaves no room for the exchange link.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 8 },
  column: { gap: 12 },
  grow: { flexGrow: 1, maxWidth: '100%' },
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'flex-end' },
  // Keeps the planets at the picture's right edge in the card's corner.
  picture: { height: '100%', minWidth: '100%', aspectRatio: 3 },
  label: { fontSize: 14, lineHeight: 20, color: '$white' },
  title: { fontSize: 16, lineHeight: 20, color: '$white' },
  amount: { fontSize: 28, lineHeight: 36, letterSpacing: -0.3, color: '$white', fontFamily: '$primaryFontBoldV2Fonts' },
  smallerAmount: { fontSize: 24, lineHeight: 32 },
  unit: { fontSize: 16, letterSpacing: 0, fontFamily: '$primaryFontSemiBoldV2Fonts' },
  exchange: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    maxWidth: '100%',
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 22,
    backgroundColor: '#FFFFFF29',
  },
  below: { alignSelf: 'flex-start' },
  exchangeText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$white' },
  chevron: { color: '$white' },
  waiting: { backgroundColor: '$white', height: 92, gap: 6 },
  waitingTitle: { width: 80, height: 14, borderRadius: 4 },
  waitingAmount: { width: 160, height: 24, borderRadius: 4 },
  waitingLink: { position: 'absolute', top: 24, right: 16, width: 110, height: 44, borderRadius: 22 },
});
