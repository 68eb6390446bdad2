/*
 * Draws a prize as a pressable row with picture, title and price, and offers a placeholder of the
 * same shape for loading. The row has a single spoken label, built from the same props as the
 * visible parts, so a change to what is shown usually needs a change in "spoken" as well. A
 * missing price counts as 0 in both. An unavailable prize is dimmed and gives no visible feedback
 * on press, yet still reacts to it.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Bone } from '@/components/layout/Skeleton';
import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPrizeRedeemTypeEnum } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { withTheme } from '@/theme/withTheme';
import { Money } from '@/utils/Money';

import { ZOVPrizePrice } from './ZOVPrizePrice';

interface ZOVCardPrizeProps {
  title: string;
  imageURI?: string;
  /** Also called for an unavailable prize. */
  onPress: () => void;
  /**
   * Puts a prefix before the title, takes the colours out of the picture, and sets the active
   * opacity to 1 so that a press doesn't fade the row.
   */
  unavailable?: boolean;
  price?: number | null;
  /**
   * Lays a badge over the row's top left corner and adds a phrase to the start of the spoken
   * label.
   */
  featured: boolean;
  currency: ZOVPrizeRedeemTypeEnum | '';
}

/**
 * Closes the title with a full stop so that a screen reader pauses before the price. A title that
 * already ends with one stays as it is, which avoids a double stop.
 */
const ends = (text: string) => (text.endsWith('.') ? text : `${text}.`);

function spokenPrice(quantity: number, currency: ZOVPrizeRedeemTypeEnum | '') {
  // Text and amount are joined directly, so a space between them has to come from the translated
  // text.
  if (currency === ZOVPrizeRedeemTypeEnum.MONEY) return `${getText('prize-detail:value')}${Money.reais(quantity)}`;
  // Currencies other than MONEY are read as a count. The plural starts above 1: a quantity of 2
  // takes it, while 0 and 1 take the singular.
  return quantity > 1
    ? getText('my-prizes:prize-list:price:plural:accessibility', { quantity })
    : getText('my-prizes:prize-list:price:singular:accessibility', { quantity });
}

/**
 * Order of speech: availability, featured, title, price. The parts are joined without a separator,
 * so the first two texts must bring their own spacing.
 */
function spoken({ title, unavailable, featured, price, currency }: ZOVCardPrizeProps) {
  return [
    unavailable ? getText('my-prizes:prize-list:unavailable:accessibility') : '',
    featured ? getText('my-prizes:prize-list:featured:accessibility') : '',
    `${ends(title)} `,
    spokenPrice(price ?? 0, currency),
  ].join('');
}

/** Row in a list of prizes. */
function CardPrize(props: ZOVCardPrizeProps) {
  const { title, imageURI = '', onPress, unavailable = false, price, featured, currency } = props;
  return (
    <ZOVTouchable
      avoidOpacityOnScroll
      activeOpacity={unavailable ? 1 : 0.2}
      onPress={onPress}
      accessibilityLabel={spoken(props)}
      style={styles.row}
    >
      <View style={[styles.picture, unavailable && styles.dimmed]}>
        <ZOVImage source={{ uri: imageURI }} style={styles.image} />
        {unavailable && <View style={styles.colourless} />}
      </View>
      <View style={[styles.texts, unavailable && styles.dimmed]}>
        <ZOVText
          v4
          numberOfLines={2}
          textKey={`${unavailable ? getText('my-prizes:prize-list:unavailable') : ''}${title}`}
          style={styles.title}
        />
        <ZOVPrizePrice value={price ?? 0} currency={currency} unavailable={unavailable} />
      </View>
      {/* Large text needs its room for long words. */}
      {!useHasLargeText() && <ZOVIcon name="chevron-right" size={25} style={styles.chevron} />}
      {featured && <ZOVImage source={images.FEATURED_PRIZE} resizeMode="contain" style={styles.featured} />}
    </ZOVTouchable>
  );
}

/**
 * Shares the styles "row" and "picture" with the real row, so both are 12 + 66 + 12 = 90 high. A
 * title of two lines with a price in reais needs 40 + 4 + 19 = 63, which still fits beside the
 * picture, and the list doesn't jump when the prizes arrive.
 */
const ZOVCardPrizeContentLoader = () => (
  <View style={styles.row}>
    <Bone style={styles.picture} />
    <Bone style={styles.waitingTexts} />
  </View>
);

/**
 * The bare row isn't exported, so users of this module get the version paired with its
 * placeholder.
 */
export const ZOVCardPrize = withContentLoader(CardPrize, ZOVCardPrizeContentLoader);

/**
 * The overlay works because black has no saturation: the blend keeps the lightness of the picture
 * below and drops its colour. The picture's hidden overflow trims the overlay to the rounded
 * corners.
 */
const styles = withTheme(
  {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 12,
      paddingLeft: 16,
      paddingRight: 12,
    },
    picture: { width: 61, height: 66, overflow: 'hidden', borderRadius: '$defaultBorderRadiusMediumV2Borders' },
    image: { width: '100%', height: '100%' },
    // Removes the colours of what lies below, on all platforms.
    colourless: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      backgroundColor: '$black',
      mixBlendMode: 'saturation',
    },
    dimmed: { opacity: 0.6 },
    texts: { flex: 1, gap: 4 },
    title: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
    chevron: { color: '$mediumGrayV2Colors' },
    featured: { position: 'absolute', top: 0, left: 0, width: 81, height: 78 },
    waitingTexts: { flex: 1, height: 44, borderRadius: 4 },
  },
  { ru: { title: { fontFamily: '$primaryFontMediumV2Fonts' } }, ke: {} },
);
