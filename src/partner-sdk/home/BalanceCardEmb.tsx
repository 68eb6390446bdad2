/*
 * Provides the balance card for host apps, along with the amount and the retry button that the
 * standalone card reuses. The amount has three states, derived from two props: failed when
 * `onRetry` is set, loaded when `balance` has text, and loading otherwise. In the embedded card
 * the whole surface is one touchable, so the retry button is its sibling and not its child.
 */
import { ActivityIndicator, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Vector } from '@/platform/vector/Vector';

import { IconButton } from '../design-system/IconButton';
import { Icon } from '../design-system/icons/Icon';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { ValuePx } from '../utils/ValuePx';
import { spokenBalance } from './spokenBalance';

const { brands } = OrbyThemeDefault.colorsOrby;
/** Minimum window width in points at the normal text size. */
const ROOM_FOR_COINS = 360;

/** Whether the coins fit beside the balance. */
export function useHasCoins() {
  // Dividing by the font scale treats larger text like a narrower window: 390 points at scale 1
  // give 390 and show the coins, while at scale 1.3 they give 300 and hide them.
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale >= ROOM_FOR_COINS;
}

/**
 * Failure takes precedence: if both props are set, the dash is shown and not the balance.
 */
export interface BalanceProps {
  /** Formatted points; empty while loading. */
  readonly balance: string;
  /** Set when loading failed. */
  readonly onRetry?: (() => void) | undefined;
}

/**
 * An empty balance without `onRetry` means loading and shows the spinner, so a balance of zero has
 * to arrive as the text "0".
 */
export const Balance = ({ balance, onRetry }: BalanceProps) => (
  <View style={styles.balance}>
    <Text type="body2" colorName="secondary">
      {'Seu saldo é '}
    </Text>
    {balance || onRetry ? (
      <Text bold type="h2" colorName="secondary">
        {onRetry ? '–' : `${balance} orby`}
      </Text>
    ) : (
      <ActivityIndicator size={20} color={brands.secondary} aria-label="Carregando" />
    )}
  </View>
);

/**
 * Retry button beside the "–" of a balance that failed to load. Lies over the card, so a press doesn't open the
 * statement.
 */
export const BalanceRetry = ({ onPress }: { readonly onPress: () => void }) => (
  <View style={styles.retry}>
    <IconButton
      iconSource="redo"
      buttonBackgroundColor={brands.primaryLight}
      aria-label="Carregar o saldo novamente"
      onPress={onPress}
    />
  </View>
);

/**
 * The handler is required here, unlike in the standalone card, because the whole card is a button.
 */
interface BalanceCardProps extends BalanceProps {
  readonly handleNavigateToExtract: () => void;
}

/**
 * Goes before "Histórico de atividades" in the card's label, so that on iOS both read as one
 * sentence; empty on other platforms.
 */
const help = Platform.OS === 'ios' ? '[botão], toque duas vezes para exibir' : '';

/** Balance inside a host app. A press anywhere on the card opens the statement. */
export function BalanceCardEmb({ balance, onRetry, handleNavigateToExtract }: BalanceCardProps) {
  // The coins are decoration at the right edge and are left out when they would collide with the
  // balance.
  const hasCoins = useHasCoins();
  return (
    <View style={styles.place}>
      <Touchable
        aria-label={`${spokenBalance({ balance, hasFailed: !!onRetry })}. ${help} Histórico de atividades.`}
        onPress={handleNavigateToExtract}
        style={styles.card}
      >
        <View style={styles.rings}>
          <Vector markup={rings} grid={[150, 137]} width={ValuePx(150)} height={ValuePx(137)} />
        </View>
        {hasCoins && (
          <View style={styles.coins}>
            <Images.paymentCoins width={ValuePx(64)} height={ValuePx(60)} />
          </View>
        )}
        <Balance balance={balance} onRetry={onRetry} />
        <View style={styles.link}>
          <Text bold colorName="secondary">
            Histórico de atividades
          </Text>
          <Icon source="chevron-right" size={12} color={brands.secondary} />
        </View>
      </Touchable>
      {onRetry && <BalanceRetry onPress={onRetry} />}
    </View>
  );
}

/**
 * The rings share the centre (118, 52) in a grid of 150 by 137. The largest, with radius 84,
 * reaches x = 202 and y = -32, so it runs past the top right corner on purpose of the layout and
 * looks cut off there.
 */
const ring = (radius: number, opacity: number) => `<circle cx="118" cy="52" r="${radius}" opacity="${opacity}"/>`;
/**
 * Declared below the component that uses it, which works because it is read only on rendering,
 * after the module has been evaluated. The rings fade outwards, from opacity 0.5 to 0.2.
 */
const rings = `<g fill="none" stroke="#fff" stroke-width="2">${ring(42, 0.5)}${ring(62, 0.32)}${ring(84, 0.2)}</g>`;

/**
 * `overflow: 'hidden'` clips the decoration to the rounded corners. The retry button is placed
 * relative to `place`, outside the card, and its left offset leaves room for "Seu saldo é" and the
 * dash; check it when changing that text or the padding.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: 16 },
  card: {
    minHeight: ValuePx(88),
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: brands.primary,
  },
  rings: { position: 'absolute', right: 0, top: 0 },
  coins: { position: 'absolute', right: 16, top: 14 },
  balance: { minHeight: ValuePx(28), flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { minHeight: ValuePx(32), flexDirection: 'row', alignItems: 'center', gap: 4 },
  retry: { position: 'absolute', left: ValuePx(128), top: 12, width: ValuePx(32) },
});
