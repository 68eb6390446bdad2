/*
 * Renders one step as a centred column: a filled circle with the number, then a subtitle and a
 * description.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * The font scaling of this number is capped, because the circle around it has a fixed size and
   * wouldn't grow along with larger text.
   */
  readonly stepNumber: number;
  readonly textSubtitle: TextKey;
  readonly textDescription: TextKey;
}

/** A numbered step to take before leaving the store. */
export const ZOVValidatePaymentStep = ({ stepNumber, textSubtitle, textDescription }: Props) => (
  <View style={styles.step}>
    <View style={styles.circle}>
      <ZOVText v4 semiBold textKey={stepNumber} maxFontSizeMultiplier={maxFontScale.label} style={styles.number} />
    </View>
    <ZOVText v4 semiBold center textKey={textSubtitle} style={styles.subtitle} />
    <ZOVText v4 center textKey={textDescription} style={styles.description} />
  </View>
);

/**
 * The circle's radius of 15 is half of its width and height of 30. Whoever changes one of the
 * three has to change the others, or the circle becomes a rounded box.
 */
const styles = createStyles({
  step: { alignItems: 'center' },
  circle: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 15,
    backgroundColor: '$primaryColorV2Colors',
  },
  number: { fontSize: 18, lineHeight: 24, color: '$white' },
  subtitle: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  description: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
