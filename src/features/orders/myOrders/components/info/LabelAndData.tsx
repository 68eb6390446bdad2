/*
 * Shows a label and its value as two pieces of one text block, so they flow and wrap together,
 * with the value in semi-bold.
 */
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { TextKey } from '@/core/getText';
import type { TextParams } from '@/core/getText';

import { infoStyles } from './infoStyles';

interface Props {
  readonly label: TextKey;
  /** Text key or value. */
  readonly data: string | number | null | undefined;
  /**
   * Fills placeholders of `data` only; the label gets none.
   */
  readonly dataParams?: TextParams | undefined;
}

export const LabelAndData = ({ label, data, dataParams }: Props) => (
  <ZOVTextBlock
    v4
    texts={[{ textKey: label }, { semiBold: true, textKey: data, textParams: dataParams }]}
    commonTextStyle={infoStyles.text}
  />
);
