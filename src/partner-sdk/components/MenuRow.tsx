import { StyleSheet } from 'react-native';

import { ListWithIcon, type ListWithIconProps } from '../design-system/ListWithIcon';
import { Separator } from '../design-system/Separator';

type MenuRowProps = Pick<ListWithIconProps, 'title' | 'label' | 'subtitle' | 'onPress' | 'testID'> & {
  /** Whether the entry leaves the programme. */
  readonly isOutside?: boolean;
  /** Disables the row while a request is running. */
  readonly isBusy?: boolean;
};

/** Menu row that opens a page. */
export const MenuRow = ({ isOutside = false, isBusy = false, ...others }: MenuRowProps) => (
  <>
    <ListWithIcon
      {...others}
      disabled={isBusy}
      disableTouch={isBusy}
      isIconRight
      iconSourceRight={{ icon: isOutside ? 'external-link-alt' : 'chevron-right', size: 20 }}
      style={styles.row}
    />
    <Separator style={styles.line} />
  </>
);

const styles = StyleSheet.create({ row: { paddingVertical: 6 }, line: { marginLeft: 16 } });
