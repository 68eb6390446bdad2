/*
 * Draws one prize of the bag and keeps no state: a new quantity or a removal goes to the
 * callbacks, and the row changes once the parent passes other props. Its foot has three exclusive
 * cases. A sold-out prize gets a note, a prize with a phone number shows its quantity as fixed
 * text, and any other gets the selector, or a spinner while the change is under way.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { isSoldOut } from '../components/SoldOutBar';
import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Select } from '../design-system/Select';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { useApiConfig } from '../providers/ApiConfigProvider';
import type { BagItem } from '../store/bag';
import { formatToThousand } from '../utils/formatToThousand';

const { brands, status } = OrbyThemeDefault.colorsOrby;

/**
 * Limits the choices offered, not the quantity a row can show: for 20 the list is 1 to 15 plus 20,
 * so the current value is still among them.
 */
const MAX_QUANTITY = 15;
/**
 * Compared exactly with `optionName`, so it has to stay equal to the name in the bag's data,
 * accents included.
 */
const PHONE_BONUS = 'Bônus Celular';

/**
 * The quantity may come as a number or a string; 3 and '3' give the same choice, which also
 * matches the `defaultValue` below.
 */
const choiceOf = (quantity: number | string) => ({ value: String(quantity), label: String(quantity) });
/**
 * `at` starts at 0, hence the 1 added. All rows share this array, so a larger quantity is added to
 * a copy.
 */
const selectList = Array.from({ length: MAX_QUANTITY }, (_, at) => choiceOf(at + 1));

interface BagItemRowProps {
  readonly item: BagItem;
  /** Whether the quantity is being changed. */
  readonly isBusy: boolean;
  /**
   * Gets a number, converted back from the selector's string.
   */
  readonly onQuantity: (quantity: number) => void;
  /**
   * Offered for sold-out prizes too, as one of them is enough for `BagFooter` to block the
   * confirmation.
   */
  readonly onRemove: () => void;
}

export function BagItemRow({ item, isBusy, onQuantity, onRemove }: BagItemRowProps) {
  // Joined with the thumbnail's path as it is; no slash is added between them.
  const { productsUrl } = useApiConfig().config;
  const { displayName, variantText, quantity } = item;
  // The same test as in `BagFooter`, so the row marked here is the one that blocks the bag.
  const isUnavailable = isSoldOut(item);
  // Its presence alone takes the selector away, so such a prize can only be removed, not
  // multiplied.
  const phone = item.additionalInfo?.phone;
  // Missing variants count as none, and options without a value are dropped. Several matches are
  // joined with commas, and an empty result draws no line.
  const bonus = (item.variant ?? [])
    .filter(({ optionName, optionValue }) => optionName === PHONE_BONUS && optionValue)
    .map(({ optionName, optionValue }) => `${optionName}: ${optionValue}`)
    .join(', ');
  return (
    <>
      <View role="listitem" style={styles.item}>
        <ImageCustom
          imagePartner
          source={{ uri: `${productsUrl}${item.primaryThumbImageURL}` }}
          resizeMode="contain"
          style={[styles.picture, isUnavailable && styles.dimmed]}
        />
        <View style={styles.content}>
          {item.partnerName ? <Text type="cap1" colorName="grey5">{`Por ${item.partnerName}`}</Text> : null}
          <Text numberOfLines={2}>{displayName}</Text>
          {bonus ? (
            <Text type="body2" colorName="grey5" numberOfLines={2}>
              {bonus}
            </Text>
          ) : null}
          {phone ? <Text type="body2" colorName="grey5">{`Telefone: ${phone}`}</Text> : null}
          {variantText ? (
            <Text type="body2" colorName="grey5">
              {variantText}
            </Text>
          ) : null}
          <View style={styles.foot}>
            {isUnavailable && (
              <Text bold colorName="grey5">
                Indisponível
              </Text>
            )}
            {!isUnavailable && phone ? <Text colorName="grey5">{`Quantidade ${quantity}`}</Text> : null}
            {!isUnavailable && !phone && (
              <View style={styles.quantity}>
                {isBusy ? (
                  <ActivityIndicator size="large" color={brands.primary} aria-label="Carregando" />
                ) : (
                  <Select
                    isCount
                    hideLabel
                    hasSelect={false}
                    label="Quantidade"
                    list={Number(quantity) > MAX_QUANTITY ? [...selectList, choiceOf(quantity)] : selectList}
                    defaultValue={String(quantity)}
                    onSelect={(value) => onQuantity(Number(value))}
                  />
                )}
              </View>
            )}
            <Touchable onPress={onRemove} accessibilityLabel={`Excluir ${displayName}`} style={styles.remove}>
              <Icon source="trash" size={18} color={status.error} />
            </Touchable>
            <Text bold type="h4" align="right" numberOfLines={1} style={styles.price}>
              {`${formatToThousand(item.unitPrice * Number(quantity))} orby`}
            </Text>
          </View>
        </View>
      </View>
      <Separator />
    </>
  );
}

/**
 * `price` takes the width left in its line, so its right-aligned text stays at the edge even after
 * wrapping.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 12, padding: 16 },
  picture: { width: 64, height: 40 },
  dimmed: { opacity: 0.45 },
  content: { flex: 1 },
  // Wraps on narrow phones, where the price moves to a second line.
  foot: { minHeight: 48, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 12 },
  quantity: { width: 84 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  price: { flexGrow: 1 },
});
