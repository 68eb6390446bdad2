/*
 * Draws the top of the statement in two forms that a round button switches between. Open, it shows
 * the decoration, the balance, the next expiry date and the service cards; collapsed, it shrinks
 * to one line with the back button and the balance. The open or collapsed state lives here, while
 * the balance comes from the store and the expiry date from the transaction provider, so
 * collapsing loses no data.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Motion } from '@/platform/modal/Motion';
import { Vector } from '@/platform/vector/Vector';

import { IconButton } from '../design-system/IconButton';
import { Icon } from '../design-system/icons/Icon';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { useMain } from '../providers/MainProvider';
import { navigate } from '../services/navigation';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { fortmatedDateDDMMAA } from '../utils/dates';
import { ValuePx } from '../utils/ValuePx';
import { useHasCoins } from './BalanceCardEmb';
import { spokenBalance } from './spokenBalance';
import { StatementMenu } from './StatementMenu';
import { useTransaction } from './TransactionProvider';

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

/**
 * Takes its action from the caller, because the statement page also uses this button in the plain
 * bar it shows without a balance.
 */
export const GoBackButton = ({ onPress }: { readonly onPress: () => void }) => (
  <Touchable accessibilityLabel="Voltar" onPress={onPress} style={styles.back}>
    <Icon source="chevron-left" size={18} color={brands.secondary} />
  </Touchable>
);

/** Collapsible header with the balance, the next expiry date and the services. */
export function StatementHeader({ onGoBack }: { readonly onGoBack: () => void }) {
  // Local state, so the header is open again each time it is mounted.
  const [isOpen, setOpen] = useState(true);
  const balance = useOrbySelector((state) => state.balance.balanceFormated);
  return (
    <View style={styles.header}>
      {isOpen && <Decoration />}
      <View style={styles.top}>
        <GoBackButton onPress={onGoBack} />
        {!isOpen && (
          <Text type="h4" colorName="secondary" style={styles.title}>
            {'Seu saldo é  '}
            <Text bold type="h4" colorName="secondary">{`${balance} orby`}</Text>
          </Text>
        )}
      </View>
      {isOpen && (
        <Motion play="fadeIn" durationMs={200}>
          <Points />
          <NextExpiry />
          <StatementMenu />
        </Motion>
      )}
      {isOpen && <View style={styles.gap} />}
      <ToggleHeader isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
    </View>
  );
}

function Points() {
  const { memberNumberContext } = useMain();
  const { balance, balanceFormated, error, loading } = useOrbySelector((state) => state.balance);
  const dispatch = useOrbyDispatch();
  // A balance that is already known wins over an error. If a reload fails while balanceFormated is
  // "1.200", the header keeps showing "1.200 orby" and offers no retry. Without a known balance, a
  // failure shows a dash and the retry button, and any other state shows the spinner, including a
  // retry that is still running.
  const hasFailed = error && !loading && !balanceFormated;
  // The inner view is accessible as a whole, so a screen reader speaks the label and the amount as
  // one phrase. The numeric balance is passed on only once a formatted one exists, which keeps a
  // starting value from being spoken as the real balance. The retry button stays outside that
  // group, since it couldn't be focused separately within it.
  return (
    <View style={styles.points}>
      <View
        accessible
        aria-label={spokenBalance({ balance: balanceFormated && balance, hasFailed })}
        style={styles.amount}
      >
        <Text type="h4" colorName="secondary">
          Seu saldo é
        </Text>
        {balanceFormated || hasFailed ? (
          <Text bold type="largeText" colorName="secondary">
            {hasFailed ? '–' : `${balanceFormated} orby`}
          </Text>
        ) : (
          <ActivityIndicator size={20} color={brands.secondary} style={styles.waiting} />
        )}
      </View>
      {hasFailed && (
        <View style={styles.retry}>
          <IconButton
            iconSource="redo"
            buttonBackgroundColor={brands.primaryLight}
            aria-label="Carregar o saldo novamente"
            onPress={() => dispatch(loadBalance(memberNumberContext))}
          />
        </View>
      )}
    </View>
  );
}

function NextExpiry() {
  const { nextExpire } = useTransaction();
  // Without a date a fixed spacer takes the place of the link, so that the balance and the service
  // cards don't touch.
  if (!nextExpire) return <View style={styles.noExpiry} />;
  return (
    <Touchable onPress={() => navigate('PointsValidity')} style={styles.expiry}>
      <Text colorName="secondary">{`Próximo vencimento em ${fortmatedDateDDMMAA(nextExpire)}.`}</Text>
      <Icon source="chevron-right" size={12} color={brands.secondary} />
    </Touchable>
  );
}

interface ToggleHeaderProps {
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

const ToggleHeader = ({ isOpen, onPress }: ToggleHeaderProps) => (
  <Touchable
    accessibilityLabel={isOpen ? 'Recolher saldo' : 'Expandir saldo'}
    aria-expanded={isOpen}
    onPress={onPress}
    style={styles.toggle}
  >
    <Icon source={isOpen ? 'sort-up' : 'sort-down'} size={18} color={brands.secondary} />
  </Touchable>
);

function Decoration() {
  const hasCoins = useHasCoins();
  return (
    <>
      <View style={styles.rings}>
        <Vector markup={rings} grid={[220, 220]} width={ValuePx(220)} height={ValuePx(220)} />
      </View>
      {hasCoins && (
        <View style={styles.coins}>
          <Images.paymentCoins width={ValuePx(76)} height={ValuePx(71)} />
        </View>
      )}
    </>
  );
}

/**
 * Every ring shares the centre (160, 70) in a grid of 220 by 220. Radius 60 spans x from 100 to
 * 220 and just touches the right edge; radius 98 would reach 258, so the larger rings run past
 * that edge.
 */
const ring = (radius: number, opacity: number) => `<circle cx="160" cy="70" r="${radius}" opacity="${opacity}"/>`;
/**
 * Opacity falls from 0.45 to 0.16 as the radius grows, so the rings fade outwards.
 */
const rings = `<g fill="none" stroke="#fff" stroke-width="2">${ring(60, 0.45)}${ring(98, 0.28)}${ring(140, 0.16)}</g>`;

/**
 * One size drives the button's width, height, radius and overhang. If ValuePx returns 24, the
 * radius is 12, which makes a circle, and the bottom margin is -12, which lets its lower half hang
 * below the header.
 */
const TOGGLE = ValuePx(24);

/**
 * The header's zIndex keeps the overhanging half of the toggle above the list that follows it. The
 * margin in toggle and the gap style belong together: the gap leaves room between the cards and
 * the button.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: brands.primary },
  rings: { position: 'absolute', top: 0, right: 0 },
  coins: { position: 'absolute', top: 36, right: 24 },
  top: { minHeight: ValuePx(52), flexDirection: 'row', alignItems: 'center' },
  back: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, marginRight: 16 },
  points: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, paddingHorizontal: 16 },
  amount: { flexShrink: 1 },
  waiting: { height: ValuePx(40), alignSelf: 'flex-start' },
  retry: { width: ValuePx(32), marginBottom: 4 },
  noExpiry: { height: 24 },
  expiry: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  gap: { height: 16 },
  toggle: {
    alignSelf: 'center',
    width: TOGGLE,
    height: TOGGLE,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -TOGGLE / 2,
    borderRadius: TOGGLE / 2,
    backgroundColor: backgrounds.lightDefault,
    boxShadow: '0 1px 6px rgba(22, 7, 74, 0.3)',
  },
});
