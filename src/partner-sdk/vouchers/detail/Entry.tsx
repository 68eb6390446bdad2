import { StyleSheet } from 'react-native';

import { ListWithIcon } from '../../design-system/ListWithIcon';
import { Separator } from '../../design-system/Separator';

interface EntryProps {
  readonly title: string;
  /** Disables the row while a request is running. */
  readonly isBusy?: boolean;
  readonly onPress: () => void;
}

/** A row that opens a page about an exchange. */
export const Entry = ({ title, isBusy = false, onPress }: EntryProps) => (
  <>
    <ListWithIcon
      title={title}
      disabled={isBusy}
      disableTouch={isBusy}
      onPress={onPress}
      isIconRight
      iconSourceRight={{ icon: 'chevron-right', size: 20 }}
      style={styles.row}
    />
    <Separator style={styles.line} />
  </>
);

const styles = StyleSheet.create({ row: { paddingVertical: 6 }, line: { marginLeft: 16 } });
