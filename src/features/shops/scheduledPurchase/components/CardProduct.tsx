import { useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { TurningChevron } from '@/components/lists/TurningChevron';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVScheduledPurchaseProductStatusEnum } from '@/core/enums/ZOVScheduledPurchaseProductStatusEnum';
import { getText } from '@/core/getText';
import type { getStoreTheme } from '@/core/shop/storeTheme';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { createStyles, styleText } from '@/theme/createStyles';
import { ImageManagerService } from '@/utils/ImageManagerService';
import { Money } from '@/utils/Money';

import type { SubscriptionProduct } from '../Subscription';

interface Props {
  readonly product: SubscriptionProduct;
  readonly onPlus?: () => void;
  readonly onMinus?: () => void;
  readonly first?: boolean;
  readonly last?: boolean;
  readonly storeTheme: ReturnType<typeof getStoreTheme>;
}

const ignore = () => {};

/** Product of a scheduled purchase. The cards of a list form one block. */
export function CardProduct({
  product,
  onPlus = ignore,
  onMinus = ignore,
  first = false,
  last = false,
  storeTheme,
}: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const { name, image, qty, unit_price, status } = product;
  const fade = status === ZOVScheduledPurchaseProductStatusEnum.UNAVAILABLE && styles.faded;
  return (
    <View style={[styles.card, first ? styles.first : styles.next, last && styles.last]}>
      <View style={styles.row}>
        <ZOVImage
          source={image ? { uri: ImageManagerService.secure(image) } : undefined}
          resizeMode="contain"
          style={[styles.picture, fade]}
        />
        <View style={[styles.texts, fade]}>
          <ZOVText v4 textKey={name} numberOfLines={isExpanded ? 5 : 1} style={styles.name} />
          {!!unit_price && (
            <ZOVText
              v4
              bold
              textKey={Money.reais(unit_price)}
              style={[styles.price, storeTheme.subscriptionValueColorFont]}
            />
          )}
        </View>
        <ZOVTouchable
          onPress={() => setExpanded(!isExpanded)}
          accessibilityLabel={`${getText(isExpanded ? 'cart:products:hide-products' : 'cart:products:show-details')} ${name}`}
          accessibilityState={{ expanded: isExpanded }}
          style={styles.touch}
        >
          <View style={[styles.badge, storeTheme.primaryColorBackground]}>
            <TurningChevron
              name="filled-down-arrow"
              size={10}
              color={styleText('$tertiaryFontColor')}
              degrees={180}
              isTurned={isExpanded}
            />
          </View>
        </ZOVTouchable>
      </View>
      <ZOVCounter
        name={name ?? undefined}
        quantity={qty}
        onPlus={onPlus}
        onMinus={onMinus}
        iconStyle={storeTheme.primaryColorFont}
        plusIconWrapperStyle={styles.plus}
        quantityStyle={styles.quantity}
        style={[styles.counter, fade]}
      />
    </View>
  );
}

const styles = createStyles({
  card: { padding: 16, paddingBottom: 8, backgroundColor: '$secondaryBackgroundColor' },
  first: {
    borderTopLeftRadius: '$defaultBorderRadiusV2Borders',
    borderTopRightRadius: '$defaultBorderRadiusV2Borders',
  },
  next: { borderTopWidth: 1, borderTopColor: '$silverV2Colors' },
  last: {
    marginBottom: 15,
    borderBottomLeftRadius: '$defaultBorderRadiusV2Borders',
    borderBottomRightRadius: '$defaultBorderRadiusV2Borders',
  },
  faded: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  picture: { width: 42, height: 42 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  price: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  touch: { width: 44, height: 44, marginTop: -12, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  badge: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  // The touch targets are larger than the circles.
  counter: { alignSelf: 'flex-end', marginRight: -4 },
  quantity: { minWidth: 32, textAlign: 'center' },
  plus: { backgroundColor: 'transparent', borderWidth: 1, borderColor: '$ecommercePrimaryColor' },
});
