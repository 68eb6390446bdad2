/*
 * Draws the voucher icon beside three lines of text about the card offer: title, highlighted offer
 * and subtitle. For one brand, the discount already given by the promotion is put in front of the
 * highlighted line.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { brandSelect, IS_KE } from '@/environments/brand';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

export interface CardStamp {
  readonly title: string;
  readonly spotlight: string;
  readonly subtitle: string;
}

interface Props {
  readonly nur: CardStamp;
  /**
   * May be undefined or null: the default value covers the first, the `??` in the body the second,
   * and both end up as an empty text.
   */
  readonly promotionPercentOff?: number | string | null | undefined;
}

/**
 * Shared by the three lines, so that they grow by the same limit when the system font is enlarged.
 */
const line = { v4: true, bold: true, maxFontSizeMultiplier: maxFontScale.word } as const;

/** Discount with the brand's credit card. */
export function NurStamp({ nur: { title, spotlight, subtitle }, promotionPercentOff = '' }: Props) {
  // Already translated here, because it is joined with `spotlight`. That key has to be translated
  // before joining too, since the combined string is no key. For the other brand the prefix is
  // empty and the line is the spotlight alone.
  const percent = IS_KE ? getText('nur-card:stamp:pdp:accumulative:promo', { percent: promotionPercentOff ?? '' }) : '';
  return (
    <View style={styles.row}>
      <ZOVIcon name="nurVoucher" width={57} height={35} />
      <View style={styles.texts}>
        <ZOVText {...line} textKey={title} style={styles.text} />
        <ZOVText {...line} textKey={percent + getText(spotlight)} style={[styles.text, styles.offer]} />
        <ZOVText {...line} textKey={subtitle} style={[styles.text, styles.offer]} />
      </View>
    </View>
  );
}

const styles = createStyles({
  row: { marginTop: 15, flexDirection: 'row', alignItems: 'center', gap: 15 },
  texts: { width: '70%', flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  offer: { color: brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColor' } as const) },
});
