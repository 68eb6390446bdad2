/*
 * Holds what horizontal and vertical ribbons have in common: their names, texts and backgrounds.
 * `RibbonContent` turns a name into one or two lines of text, or into a drawing for the wholesale
 * ribbon, and `ribbonBackground` gives the style for the box around it. Both read the same
 * brand-dependent styles, in which the ribbon names are keys beside the looks of the texts.
 */
import { View } from 'react-native';

import { IS_RU } from '@/environments/brand';
import { withTheme } from '@/theme/withTheme';

import { ZOVText, type ZOVTextProps } from '../text/ZOVText';
import { ShineRibbonVector, TitleRibbonWhosale } from './RibbonVectors';

/**
 * A new name needs a background in `styles` and, unless it is drawn like 'wholeSale', its texts in
 * `lines`.
 */
export type RibbonName =
  | 'fidelity'
  | 'nur'
  | 'killer'
  | 'specialForYou'
  | 'offer'
  | 'goldenCard'
  | 'wholeSale'
  | 'blackFriday';

const v4Bold = { v4: true, bold: true } as const;
/** Texts of each ribbon, in one or two lines. */
const lines: Readonly<
  Record<Exclude<RibbonName, 'wholeSale'>, readonly (ZOVTextProps & { look?: keyof typeof styles })[]>
> = {
  fidelity: [{ ...v4Bold, textKey: 'common:fidelity-program' }],
  nur: [
    { v4: true, textKey: 'common:exclusive', look: 'exclusive' },
    { ...v4Bold, textKey: 'common:nur-card', look: 'card' },
  ],
  killer: [{ bold: true, textKey: 'common:must-see', look: 'mustSee' }],
  specialForYou: IS_RU
    ? [
        { ...v4Bold, textKey: 'common:my' },
        { ...v4Bold, textKey: 'common:discount-label' },
      ]
    : [{ ...v4Bold, textKey: 'common:my-discount' }],
  offer: [{ ...v4Bold, textKey: 'common:offer' }],
  goldenCard: [
    { v4: true, medium: true, textKey: 'common:offers-from', look: 'offersFrom' },
    { ...v4Bold, textKey: 'common:gold', look: 'gold' },
  ],
  blackFriday: (IS_RU ? ['common:black', 'common:friday'] : ['common:friday:black-friday']).map((textKey) => ({
    textKey,
    look: 'friday',
  })),
};

/** Content of a ribbon, rotated for vertical ones. */
export function RibbonContent({ name, isVertical = false }: { name: RibbonName; isVertical?: boolean }) {
  // This lettering already runs from bottom to top, so here the horizontal ribbon is the one to be
  // turned. The early return also rules out 'wholeSale' for the lookup below, as `lines` has no
  // entry for it.
  if (name === 'wholeSale') return <TitleRibbonWhosale style={!isVertical && styles.lying} />;
  // Each `textKey` also serves as the React key, so the lines of one ribbon must have different
  // texts. The other properties of an entry are spread after the defaults and can override them.
  const texts = lines[name];
  // Two lines start at the left, except for Black Friday, which stays centred even where the brand
  // splits it into two.
  const isCentred = texts.length === 1 || name === 'blackFriday';
  return (
    <View style={[isCentred ? styles.centred : styles.fromLeft, isVertical && styles.turned]}>
      {name === 'goldenCard' && <ShineRibbonVector style={[styles.shine, isVertical && styles.verticalShine]} />}
      {texts.map(({ look, ...text }) => (
        <ZOVText
          key={String(text.textKey)}
          uppercase
          center={isCentred}
          numberOfLines={1}
          allowFontScaling={false}
          {...text}
          style={[styles.text, look && styles[look]]}
        />
      ))}
    </View>
  );
}

/**
 * Meant for the box around the content, which sets the size and cuts off what sticks out.
 */
export const ribbonBackground = (name: RibbonName) => styles[name];

/**
 * The ribbon's look comes after `text` and wins: 'gold' has a font size of 14 instead of 10.
 * `fromLeft` is 88 by 28, as large as a horizontal ribbon; turned by 90 degrees around its centre
 * it covers 28 by 88, the size of a vertical one.
 */
const styles = withTheme(
  {
    fidelity: { backgroundColor: '$secondaryColorV2Colors' },
    nur: {},
    killer: {},
    specialForYou: { backgroundColor: '$secondaryColorV2Colors' },
    offer: {},
    goldenCard: { backgroundColor: '$sun' },
    wholeSale: { backgroundColor: '$primaryColorV2Colors' },
    blackFriday: { backgroundColor: '$black' },

    // Wider than the ribbon is long, so that no letter is cut off.
    centred: { width: 110 },
    fromLeft: { width: 88, height: 28, justifyContent: 'center', paddingLeft: 8 },
    turned: { transform: [{ rotate: '-90deg' }] },
    lying: { transform: [{ rotate: '90deg' }] },
    shine: { position: 'absolute', top: -33, left: 30, transform: [{ rotate: '-270deg' }, { scaleY: -1 }] },
    verticalShine: { top: -30, transform: [{ rotate: '-270deg' }] },

    text: { fontSize: 10, lineHeight: 12, color: '$tertiaryFontColor' },
    exclusive: {},
    card: {},
    mustSee: {},
    offersFrom: { lineHeight: 11 },
    gold: { fontSize: 14, lineHeight: 14 },
    friday: {},
  },
  {
    ru: {
      nur: { backgroundColor: '$primaryDarkColorV2Colors' },
      // Small enough for the card's name.
      card: { fontSize: 8, color: '$badgeGreen' },
      killer: { backgroundColor: '$pumpkin' },
      mustSee: { fontFamily: '$primaryFontRegularV2Fonts' },
      offer: { backgroundColor: '$supportColorOfferV2Colors' },
      friday: { fontFamily: '$MontserratExtraBoldV2Fonts', color: '$badgeGreen' },
    },
    ke: {
      nur: { backgroundColor: '$primaryColorV2Colors' },
      exclusive: { fontSize: 9 },
      card: { fontSize: 9, color: '$schoolBusYellowV2Colors' },
      killer: { backgroundColor: '$schoolBusYellowV2Colors' },
      mustSee: { color: '$secondaryColor' },
      offer: { backgroundColor: '$primaryColorV2Colors' },
      friday: { fontFamily: '$primaryFontBlackV2Fonts', color: '$white' },
    },
  },
);
