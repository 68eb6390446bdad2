/*
 * Builds one text block from a label and an optional bold value; when the value is missing or
 * empty, the second entry is null and the label stands alone.
 */
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly name: TextKey;
  readonly value?: string;
}

/** A label with its value, such as "Frete: R$ 9,90". */
export const Fact = ({ name, value }: Props) => (
  <ZOVTextBlock
    v4
    commonTextStyle={styles.text}
    texts={[{ textKey: name }, value ? { textKey: value, bold: true, style: styles.value } : null]}
  />
);

const styles = createStyles({
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  value: { color: '$graphiteV2Colors' },
});
