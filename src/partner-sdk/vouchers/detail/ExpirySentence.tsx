/*
 * Renders one centred sentence with the formatted date in bold, or nothing when the date is null,
 * undefined or empty. The text pieces are string literals so that the spaces around the date
 * survive JSX's trimming.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../../design-system/Text';
import { fortmatedDateDDMMAA } from '../../utils/dates';

/** Date until which a prize can be collected. */
export const ExpirySentence = ({ date }: { readonly date: string | null | undefined }) =>
  date ? (
    <Text align="center" style={styles.sentence}>
      {'Para resgatar, confira as regras de utilização abaixo. Você tem até o dia '}
      <Text bold>{fortmatedDateDDMMAA(date)}</Text>
      {' para fazer isso.'}
    </Text>
  ) : null;

const styles = StyleSheet.create({ sentence: { marginBottom: 20 } });
