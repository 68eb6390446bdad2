/*
 * Builds the picture column of a product card. The picture and the tick sit in animated wrappers
 * whose handles belong to the parent, which can then play effects without rendering the card
 * again. The labels follow below in a fixed order, each depending on its own data.
 */
import type { Ref } from 'react';
import { View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { Effect, type EffectHandle } from '@/platform/effect/Effect';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { AddedIcon, Attribute } from './CardMarks';
import type { CardProduct } from './cardProduct';
import { type OffersLabelStyles, ZOVCardOffersLabel } from './ZOVCardOffersLabel';

const Sponsored = () => (
  <View style={styles.sponsored}>
    <View style={styles.sponsoredMark}>
      <ZOVIcon name="info" size={14} style={styles.check} />
    </View>
    <ZOVText v4 textKey="cardproduct:sponsored-text" style={styles.sponsoredText} />
  </View>
);

interface Props {
  readonly product: CardProduct;
  readonly isAdded: boolean;
  readonly isSponsored: boolean | undefined;
  readonly labelStyle: OffersLabelStyles | undefined;
  /**
   * This handle exists as long as the card is mounted.
   */
  readonly pictureRef: Ref<EffectHandle>;
  /**
   * This one is set only while `isAdded` is true, because the tick is not mounted otherwise;
   * callers have to expect null.
   */
  readonly addedRef: Ref<EffectHandle>;
}

/** Picture with the cart's tick, above the labels for offer, volume and sponsoring. */
export function CardPicture({ product, isAdded, isSponsored, labelStyle, pictureRef, addedRef }: Props) {
  const { uri, stock, productPromotion, discountType, progressivePriceList, attribute } = product;
  // A product without stock keeps its picture at half opacity. `attribute` is tested with `!!` so
  // that a 0 isn't left as a bare child, and converted with `String` because `Attribute` measures
  // the length of a text.
  return (
    <View style={[styles.column, useHasLargeText() && styles.wide]}>
      <Effect ref={pictureRef}>
        <ZOVImage source={{ uri }} resizeMode="contain" style={[styles.picture, !stock && styles.pale]} />
      </Effect>
      {isAdded && <AddedIcon ref={addedRef} />}
      <ZOVCardOffersLabel
        productPromotion={productPromotion}
        discountType={discountType}
        progressivePrice={progressivePriceList}
        style={labelStyle}
      />
      {!!attribute && <Attribute text={String(attribute)} />}
      {isSponsored && <Sponsored />}
    </View>
  );
}

/**
 * `wide` comes after `column` in the style list, so its automatic width replaces the fixed one
 * when text is large.
 */
const styles = createStyles(
  {
    column: { width: 80 },
    // Large labels are wider than the picture.
    wide: { width: 'auto', alignSelf: 'flex-start', alignItems: 'flex-start' },
    picture: { width: 80, height: 80 },
    pale: { opacity: 0.5 },
    check: { color: '$tertiaryFontColor' },
    sponsored: { marginTop: 4, flexDirection: 'row', alignItems: 'center', gap: 4 },
    sponsoredMark: { borderRadius: 8, backgroundColor: '$sponsoredTagColor' },
    sponsoredText: { fontSize: 10, lineHeight: 14, color: '$leadV2Colors' },
  },
  { column: { width: 60 }, picture: { width: 60, height: 60 } },
);
