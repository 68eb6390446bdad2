import { ZOVCheckBox, type ZOVCheckBoxProps } from '@/components/forms/ZOVCheckBox';
import { choiceColor } from '@/theme/choiceColor';
import { sheet } from '@/theme/sheet';

/** A check box in the colour of choices. The kit's own is right only once the remote colours have arrived. */
export const TickBox = ({ checkboxStyle, ...box }: ZOVCheckBoxProps) => (
  <ZOVCheckBox {...box} checkboxStyle={[styles.box, checkboxStyle]} containerCheckedStyle={styles.checked} />
);

const styles = sheet({ box: { borderColor: choiceColor }, checked: { backgroundColor: choiceColor } });
