/*
 * Draws the common frame of a delivery option: radio button, icon, title, price, further lines and
 * a strip at the bottom. The caller supplies the contents and the state, and the card only reports
 * presses. One touchable area holds everything from the radio to the further lines and speaks a
 * single text for screen readers, while content below it stays outside and reacts on its own. The
 * colours come from the current store and change with the selection.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVRadio } from '@/components/forms/ZOVRadio';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { colorStringToRGBStyle } from '@/theme/colorStringToRGBStyle';
import { createStyles, styleText } from '@/theme/createStyles';
import { useStoreVariable } from '@/theme/storeColors';

import type { CardType } from '../deliveryNames';

/**
 * The props that don't concern the contents of a card; Frame adds those.
 */
export interface ChoiceCardProps {
  readonly deliveryType: CardType;
  readonly selected?: boolean | undefined;
  /**
   * Stops presses on the main area and veils the card. Content passed as "below" isn't switched
   * off by this, because the veil lets touches through.
   */
  readonly disabled?: boolean | undefined;
  readonly onPress: () => void;
  readonly testID?: string | undefined;
}

interface Frame extends ChoiceCardProps {
  /** Price of the delivery; none for the courier's own app. */
  readonly price?: ReactNode;
  /** Lines below the title. */
  readonly children?: ReactNode;
  /** Content below the touchable area, which handles its own presses. */
  readonly below?: ReactNode;
  /** Strip along the bottom. */
  readonly footer?: string | undefined;
  /** The whole card as text for screen readers. */
  readonly spoken: string;
}

/** A delivery option as a radio button that covers the whole card. */
export function ChoiceCard({
  deliveryType: { title, icon, isNew, isHighlighted },
  selected = false,
  disabled = false,
  onPress,
  price,
  children,
  below,
  footer,
  spoken,
  testID,
}: Frame) {
  // Needed in two forms: the plain value for colorStringToRGBStyle, which adds an opacity, and the
  // converted one for use directly in styles.
  const color = useStoreVariable('$ecommercePrimaryColor');
  const own = styleText(color);
  // Selection wins over highlighting: a highlighted card has a strip with a 16% tint, and once
  // selected the full colour. A card that is neither gets no override here and keeps the grey of
  // the style sheet.
  const strip = selected
    ? { backgroundColor: own, color: styleText('$tertiaryFontColor') }
    : isHighlighted && { backgroundColor: colorStringToRGBStyle(color, 0.16), color: styleText('$graphiteV2Colors') };
  // The order matters, since later elements cover earlier ones: the selection frame lies under the
  // content, the veil over everything. The radio is only a picture with its own touch turned off,
  // so that a press reaches the surrounding area. Title and tag are hidden from screen readers as
  // separate elements, because "spoken" already stands for the whole card. The strip depends on
  // the resolved text, so a footer whose text is empty leaves no bare strip.
  return (
    <ZOVCard base style={[styles.card, selected && { backgroundColor: styleText('$secondaryBackgroundColor') }]}>
      {selected && <ChoiceFrame style={{ borderColor: own, backgroundColor: colorStringToRGBStyle(color, 0.08) }} />}
      <ZOVTouchable
        onPress={onPress}
        disabled={disabled}
        activeOpacity={0.8}
        {...spokenRadio(spoken, selected)}
        testID={testID}
        style={styles.content}
      >
        <ZOVRadio
          touchableOff
          checked={selected}
          borderStyle={[styles.radio, selected && { borderWidth: 5, borderColor: own }]}
        />
        {icon && <ZOVIcon name={icon} size={24} color={selected ? own : styleText('$leadV2Colors')} />}
        <View style={styles.texts}>
          <View style={styles.title}>
            <ZOVText v4 bold accessible={false} textKey={title} style={styles.name} />
            {isNew && (
              <View style={[styles.tag, { backgroundColor: own }]}>
                <ZOVText v4 semiBold uppercase accessible={false} textKey="common:new" style={styles.tagText} />
              </View>
            )}
            <View style={styles.price}>{price}</View>
          </View>
          {children}
        </View>
      </ZOVTouchable>
      {below}
      {!!getText(footer) && (
        <View style={[styles.strip, strip && { backgroundColor: strip.backgroundColor }]}>
          <ZOVText v4 bold textKey={footer} style={[styles.stripText, strip && { color: strip.color }]} />
        </View>
      )}
      {disabled && <View style={styles.veil} />}
    </ZOVCard>
  );
}

/**
 * The radio is a circle because its radius of 9 is half of 18; when selected, a border of 5 on
 * both sides leaves a dot of 8. The automatic margin keeps the price at the right edge, also on a
 * line of its own. The card clips what reaches its edges, such as strip and veil.
 */
const styles = createStyles({
  card: { padding: 0, overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16 },
  radio: { width: 18, height: 18, borderRadius: 9, marginTop: 3 },
  texts: { flex: 1 },
  // With large text the price wraps below the name.
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 24, columnGap: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  price: { marginLeft: 'auto' },
  tag: { paddingHorizontal: 6, borderRadius: 4 },
  tagText: { fontSize: 10, lineHeight: 16, color: '$tertiaryFontColor' },
  strip: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: '$silverV2Colors' },
  stripText: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  veil: {
    position: 'absolute',
    inset: 0,
    opacity: 0.8,
    backgroundColor: '$pearlV2Colors',
    pointerEvents: 'none',
  },
});
