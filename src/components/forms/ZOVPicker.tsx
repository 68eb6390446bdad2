import { type SelectItem, ZOVSelect, type ZOVSelectProps } from './ZOVSelect';

export type ZOVPickerProps<Item extends SelectItem> = Omit<ZOVSelectProps<Item>, 'isPlain' | 'labelSearch'>;

/** Shows the chosen item of a short list, which a press opens. */
export const ZOVPicker = <Item extends SelectItem>(props: ZOVPickerProps<Item>) => <ZOVSelect {...props} isPlain />;
