import { type SelectItem, ZOVSelect, type ZOVSelectProps } from './ZOVSelect';

export type ZOVPickerProps<Item extends SelectItem> = Omit<ZOVSelectProps<Item>, 'isPlain' | 'labelSearch'>;

/** Shows the selected item of a short list and opens the list. */
export const ZOVPicker = <Item extends SelectItem>(props: ZOVPickerProps<Item>) => <ZOVSelect {...props} isPlain />;
