/*
 * Renders pick-up in a store as a free, selectable card. Once it is selected and a store is known,
 * a second pressable area below shows that store and leads to the list of stores. The card and
 * this area each have their own spoken label, built from the texts they show.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getText } from '@/core/getText';
import { IS_KE } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { useStoreText } from '@/theme/storeColors';
import { streetLine } from '@/utils/streetLine';

import { ChoiceCard, type ChoiceCardProps } from './ChoiceCard';
import { FreightValue } from './FreightValue';

/**
 * `onPress` of the card and `onPressStore` are separate, so that the area of the store can act
 * differently from the choice itself.
 */
export interface ZOVStoreDeliveryCardProps extends ChoiceCardProps {
  /** Opens the list of stores. */
  readonly onPressStore?: () => void;
  /** The selected store. */
  readonly address:
    | { readonly displayName?: string | undefined; readonly street: string; readonly number: string }
    | null
    | undefined;
  /**
   * Null and undefined are treated like the departments that show a pick-up time.
   */
  readonly ecomType?: ZOVEcomTypeEnum | null;
}

/**
 * Depends on the brand alone, so it is chosen once when the module loads.
 */
const time = IS_KE ? 'delivery-card:freight-date:drive-thru:time:ke' : 'delivery-card:freight-date:drive-thru:time';

/** Card for pick-up in a store. */
export function ZOVStoreDeliveryCard({ onPressStore, address, ecomType, ...card }: ZOVStoreDeliveryCardProps) {
  // These two stay in `card` as well, which is passed on whole to `ChoiceCard`.
  const { deliveryType, selected } = card;
  // Shared by the pin and the link, so that both follow the colour of the store.
  const color = useStoreText('$ecommercePrimaryColor');
  // False for `COZIVO_ORDERS`, which leaves the time out of both the card and the spoken text.
  const when = ecomType !== ZOVEcomTypeEnum.COZIVO_ORDERS && [
    { textKey: 'delivery-card:freight-date:drive-thru' },
    { bold: true, textKey: time },
  ];
  // The free text is fixed here because `FreightValue` gets no price below and shows the same
  // words. A full label thus reads title, free, time, divided by full stops.
  const spoken = [deliveryType.title, 'common:free'].map((key) => getText(key));
  if (when) spoken.push(when.map(({ textKey }) => getText(textKey)).join(''));
  // Stays null or undefined without an address; the area that uses it isn't rendered then.
  const place = address && streetLine(address);

  return (
    <ChoiceCard
      {...card}
      footer={deliveryType.subtitle}
      spoken={spoken.join('. ')}
      price={<FreightValue />}
      below={
        selected &&
        address && (
          <ZOVTouchable
            onPress={onPressStore}
            activeOpacity={0.6}
            accessibilityLabel={[address.displayName, place, getText('delivery:link:store')].join('. ')}
            style={styles.store}
          >
            <ZOVIcon name="pin" size={24} color={color} />
            <View style={styles.beside}>
              <View style={styles.texts}>
                <ZOVText v4 bold accessible={false} textKey={address.displayName} style={styles.storeName} />
                <ZOVText v4 accessible={false} textKey={place} style={styles.text} />
              </View>
              <ZOVText
                v4
                bold
                uppercase
                accessible={false}
                textKey="delivery:link:store"
                style={[styles.link, { color }]}
              />
            </View>
          </ZOVTouchable>
        )
      }
    >
      {when && <ZOVTextBlock v4 accessible={false} texts={when} commonTextStyle={styles.text} />}
    </ChoiceCard>
  );
}

/**
 * `texts` starts at a width of 140 and may grow or shrink; if the link doesn't fit beside it, the
 * link moves to the next row.
 */
const styles = createStyles({
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  store: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: '$aluminumV2Colors',
  },
  // With large text the link wraps below the address.
  beside: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  storeName: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  link: { fontSize: 12, lineHeight: 16 },
});
