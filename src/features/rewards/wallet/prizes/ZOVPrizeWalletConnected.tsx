/*
 * Shows the redeemed prizes in two collapsible groups, vouchers and partner prizes. Which group is
 * open is local state, whereas the vouchers, their loading flag and their error come from the
 * shared wallet state. Vouchers are fetched when their group is open and the screen has focus, not
 * before. A prize type in the route opens the voucher group if it belongs there, and leaving the
 * screen dispatches goBack to reset the wallet.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVAccordionItemBody } from '@/components/lists/ZOVAccordionItemBody';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVWalletPrizeGroupsEnum as GROUPS } from '@/core/enums/ZOVWalletPrizeGroupsEnum';
import type { TextKey } from '@/core/getText';
import { pushToOrby } from '@/core/navigation/fidelityStack';
import type { WalletParams } from '@/core/navigation/walletStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchVoucherPrizes, goBack } from '../actions';
import { selectPartnerBanner, selectWallet } from '../selectors';
import { WalletPrizeSection } from './WalletPrizeSection';

interface Props {
  route?: { readonly params?: Partial<WalletParams> };
}

/** Redeemed prizes in groups that open. */
export function ZOVPrizeWalletConnected({ route }: Props) {
  const dispatch = useAppDispatch();
  const prizeType = route?.params?.prizeType;
  // Without a route parameter the type is undefined, matches no entry, and the group stays closed.
  const isVoucher = GROUPS.VOUCHERS.types.some((type) => type === prizeType);

  const [lastPrizeType, setLastPrizeType] = useState<string>();
  const [isOpen, setOpen] = useState(false);
  const [arePartnersOpen, setPartnersOpen] = useState(false);
  // Opens the group of a prize that has just been redeemed.
  if (lastPrizeType !== prizeType) {
    // Setting state while rendering makes React render again at once, before the children.
    // Remembering the type is what ends this: on the next pass both values are equal. Without it
    // the component would loop.
    setLastPrizeType(prizeType);
    // Opens but never closes, so a later type from outside this group leaves the customer's choice
    // alone.
    if (isVoucher) setOpen(true);
  }
  // Does its work in the cleanup, hence on unmount and when the prize type changes. React runs
  // cleanups before new effects, so after a change goBack goes out ahead of the fetch below. This
  // goBack is the wallet action and doesn't navigate.
  useEffect(() => () => void dispatch(goBack()), [dispatch, prizeType]);

  const isFocused = useIsFocused();
  // As an effect event it sees the latest focus and open state, and it must not be listed as a
  // dependency.
  const refresh = useEffectEvent(() => {
    if (isFocused && isOpen) dispatch(fetchVoucherPrizes());
  });
  // The dependencies are the moments to reload: focus returns, the group opens, or another prize
  // arrives while it is already open. Closing the group or losing focus also runs this, but the
  // check in "refresh" stops the dispatch.
  useEffect(() => refresh(), [isFocused, isOpen, prizeType]);

  // The loader is for a first load: fetching with 0 prizes shows it, while fetching with 3 keeps
  // those 3 on screen.
  const { voucherPrizes, isFetchingVoucherPrizes, errors } = useAppSelector(selectWallet);
  // Prizes that are shown already stay until the response.
  const isWaiting = isFetchingVoucherPrizes && voucherPrizes.length === 0;
  return (
    <View style={styles.groups}>
      <Group title={GROUPS.VOUCHERS.section} isOpen={isOpen} isLoading={isWaiting} onPress={() => setOpen(!isOpen)}>
        {errors.voucherPrizes ? (
          <View style={styles.failure}>
            <ZOVText v4 center textKey="wallet:prize-list:unexpected-error" style={styles.text} />
            <RetryLink onPress={() => dispatch(fetchVoucherPrizes())} />
          </View>
        ) : (
          <WalletPrizeSection prizes={voucherPrizes} />
        )}
      </Group>
      <Group title={GROUPS.PARTNERS.section} isOpen={arePartnersOpen} onPress={() => setPartnersOpen(!arePartnersOpen)}>
        <PartnerBanner />
      </Group>
    </View>
  );
}

interface GroupProps {
  title: TextKey;
  isOpen: boolean;
  /**
   * Holds the body closed even if isOpen is true, so an opened group unfolds by itself once the
   * response is there.
   */
  isLoading?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A heading that toggles its body. The title isn't accessible on its own because the touchable
 * already speaks it, along with the expanded and busy states. Loader and chevron are both 24 wide,
 * so the title doesn't shift when they swap.
 */
const Group = ({ title, isOpen, isLoading = false, onPress, children }: GroupProps) => (
  <ZOVCard base style={styles.card}>
    <ZOVTouchable
      onPress={onPress}
      accessibilityLabel={title}
      accessibilityState={{ expanded: isOpen, busy: isLoading }}
      style={styles.head}
    >
      <ZOVText v4 semiBold uppercase accessible={false} textKey={title} style={styles.title} />
      {isLoading ? (
        <ZOVLoader size="small" style={styles.loader} />
      ) : (
        <ZOVIcon name={isOpen ? 'chevron-down' : 'chevron-right'} size={24} style={styles.chevron} />
      )}
    </ZOVTouchable>
    <ZOVAccordionItemBody collapsed={!isOpen || isLoading} animationDuration={200}>
      {children}
    </ZOVAccordionItemBody>
  </ZOVCard>
);

/** Link to the prizes redeemed in the partner programme. */
function PartnerBanner() {
  // The banner takes 15 % of the window's height, for example 120 at 800, and the picture is
  // fitted inside without cropping.
  const { height } = useWindowDimensions();
  const uri = useAppSelector(selectPartnerBanner);
  return (
    <ZOVTouchable
      onPress={() => pushToOrby()}
      accessibilityRole="link"
      accessibilityLabel="prize-wallet:partners-prize:accessibility-label"
      style={styles.banner}
    >
      <ZOVImage source={{ uri }} resizeMode="contain" style={[styles.picture, { height: 0.15 * height }]} />
    </ZOVTouchable>
  );
}

/**
 * The card has no padding of its own, so the heading's touch area reaches the card's edges; the
 * parts inside set their own spacing.
 */
const styles = createStyles({
  groups: { gap: 12 },
  card: { padding: 0 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  loader: { width: 24, height: 24 },
  chevron: { color: '$primaryColorV2Colors' },
  failure: { paddingTop: 20, paddingHorizontal: 32, borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  banner: { paddingHorizontal: 16, paddingBottom: 16 },
  picture: { width: '100%' },
});
