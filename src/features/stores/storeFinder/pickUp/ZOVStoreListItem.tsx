/*
 * Draws one pick-up store as a touchable card: an icon with the distance or a loader, the name,
 * the address and a badge about the next slot. One flag, worked out from the slot and the list of
 * unavailable stores, decides whether the card can be pressed, which colours the icon and badge
 * take and what the badge says. The texts are built first because they serve twice, in the visible
 * parts and in the one label of the touchable. The inner texts are therefore not accessible on
 * their own, or a screen reader could meet them twice.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { colorStringToRGBStyle } from '@/theme/colorStringToRGBStyle';
import { createStyles, styleText } from '@/theme/createStyles';

import type { PickUpStore } from '../PickUpStore';
import { getCustomProps } from './getCustomProps';
import { getNextBarrelInfo } from './getNextBarrelInfo';

type Shown = Pick<PickUpStore, 'id' | 'displayName' | 'street' | 'number' | 'city' | 'state' | 'distance' | 'barrel'>;

interface Props extends Shown {
  erpCode: string;
  index: number;
  /** Stores without a free slot. */
  unavailableStores?: readonly Pick<PickUpStore, 'id'>[];
  /** The store's free slots are being checked. */
  isChecking?: boolean;
  onPress: () => void;
}

/**
 * One shared array is the default, so a missing list does not create a new one on every render.
 */
const NONE: NonNullable<Props['unavailableStores']> = [];

/** A pick-up store with its next slot. */
export function ZOVStoreListItem({
  id,
  displayName,
  street,
  number,
  city,
  state,
  distance,
  barrel,
  erpCode,
  index,
  unavailableStores = NONE,
  isChecking = false,
  onPress,
}: Props) {
  // The running shop is read from the state, so the card takes new colours when the customer
  // changes shops.
  const colors = getCustomProps(useAppSelector(selectCurrentRunning));
  // Large text lifts the one-line limit on the name, which would otherwise be cut off early.
  const hasLargeText = useHasLargeText();
  // Either reason is enough: a store without a slot is unavailable even if the list does not name
  // it, and a listed store is unavailable even if it still carries a slot. Checking does not
  // count, so a card with a loader can still be pressed.
  const isUnavailable = !barrel || unavailableStores.some((store) => store.id === id);
  const name = `${erpCode} - ${displayName}`;
  const address = [street, number, city, state].join(', ');
  // A missing distance gives an empty text, which the filter in the label drops, so no stray comma
  // is spoken.
  const away = distance ? getText('delivery-options:title:distance', { distance }) : '';
  // The flag goes along with the slot because a store in the unavailable list may still have one,
  // which must not be offered.
  const nextBarrel = getNextBarrelInfo(barrel, isUnavailable);
  const badge = colorStringToRGBStyle(isUnavailable ? '$turbo' : colors.badgeBackgroundColor, 0.15);

  return (
    <ZOVTouchable
      onPress={onPress}
      disabled={isUnavailable}
      activeOpacity={0.8}
      avoidOpacityOnScroll
      accessibilityLabel={[name, away, address, nextBarrel].filter(Boolean).join(', ')}
      accessibilityState={{ disabled: isUnavailable, busy: isChecking }}
      testID={`item:${index}`}
      style={styles.card}
    >
      <View style={styles.header}>
        <ZOVIcon
          name="store2"
          size={24}
          color={styleText(isUnavailable ? '$disableItemColor' : colors.storeIconColor)}
        />
        {isChecking ? (
          <ZOVLoader size="small" color={colors.storeIconColor} style={styles.loader} />
        ) : (
          <ZOVText
            v4
            semiBold
            accessible={false}
            textKey={away}
            style={[styles.distance, { color: styleText(colors.distanceTextColor) }]}
          />
        )}
      </View>
      <ZOVText
        v4
        semiBold
        accessible={false}
        numberOfLines={hasLargeText ? undefined : 1}
        textKey={name}
        style={styles.name}
      />
      <ZOVText v4 accessible={false} numberOfLines={3} textKey={address} style={styles.address} />
      <View style={[styles.badge, { backgroundColor: badge }]}>
        {isUnavailable && <ZOVIcon name="alert" size={24} style={styles.alert} />}
        <ZOVText
          v4
          semiBold
          accessible={false}
          numberOfLines={2}
          textKey={nextBarrel}
          style={[
            styles.nextBarrel,
            { color: styleText(isUnavailable ? '$primaryFontColor' : colors.nextBarrelTextColor) },
          ]}
        />
      </View>
    </ZOVTouchable>
  );
}

/**
 * The header is at least as high as the icon and the loader, 24, so swapping the distance for the
 * loader does not make it collapse. Colours that depend on the shop or on availability are missing
 * here, since they are added while rendering.
 */
const styles = createStyles(
  {
    card: {
      marginBottom: 24,
      padding: 16,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$secondaryBackgroundColor',
      boxShadow: '0 1px 6px rgba(0, 0, 0, 0.1)',
    },
    header: { minHeight: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    loader: { height: 24 },
    distance: { fontSize: 14 },
    name: { marginTop: 12, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
    address: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
    badge: {
      marginTop: 12,
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: 8,
      paddingVertical: 6,
      paddingHorizontal: 12,
      borderRadius: '$defaultBorderRadiusMediumV2Borders',
    },
    alert: { color: '$supportColorCategoryMedium' },
    nextBarrel: { flexShrink: 1, fontSize: 14, lineHeight: 18 },
  },
  { distance: { fontSize: 12 } },
);
