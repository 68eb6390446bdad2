import { ZOVCheckBox, type ZOVCheckBoxProps } from '@/components/forms/ZOVCheckBox';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles } from '@/theme/createStyles';

/** Check box in the selection colour. The kit's default is only correct once the remote colours have loaded. */
export const TickBox = ({ checkboxStyle, ...box }: ZOVCheckBoxProps) => (
  <ZOVCheckBox {...box} checkboxStyle={[styles.box, checkboxStyle]} containerCheckedStyle={styles.checked} />
);

const styles = createStyles({ box: { borderColor: choiceColor }, checked: { backgroundColor: choiceColor } });
