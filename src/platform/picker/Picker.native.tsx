import { Picker as SystemPicker } from '@react-native-picker/picker';

import type { PickerProps } from './Picker';

export const Picker = ({ labels, selected, onSelect, isWheel: _isWheel, ...others }: PickerProps) => (
  // The system also reports the initially shown row.
  <SystemPicker
    {...others}
    selectedValue={selected}
    onValueChange={(index) => index >= 0 && index !== selected && onSelect(index)}
  >
    {selected < 0 && <SystemPicker.Item label="" value={-1} />}
    {labels.map((label, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- labels may repeat, and their place is all they are
      <SystemPicker.Item key={index} label={label} value={index} />
    ))}
  </SystemPicker>
);
