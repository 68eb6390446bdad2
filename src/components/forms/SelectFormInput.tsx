import { useRef } from 'react';
import { type ColorValue, type HostInstance, Platform, View } from 'react-native';

import type { Validators } from '@/core/form/rules';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { useStoreText } from '@/theme/storeColors';

import { ZOVIcon } from '../text/ZOVIcon';
import { useFieldBinding } from './useFieldBinding';
import { type SelectItem, ZOVSelect, type ZOVSelectProps } from './ZOVSelect';
import { ZOVTextInput, type ZOVTextInputProps } from './ZOVTextInput';

export interface SelectFormInputProps<Item extends SelectItem>
  extends
    Pick<ZOVSelectProps<Item>, 'items' | 'labelSearch' | 'editable' | 'testID'>,
    Pick<
      ZOVTextInputProps,
      | 'v4'
      | 'errorStyle'
      | 'containerStyle'
      | 'labelStyle'
      | 'focusedLabelStyle'
      | 'inputStyle'
      | 'sectionStyle'
      | 'onFocusColor'
      | 'onBlurColor'
    > {
  /** Name of the form field, whose value is the whole item. */
  name: string;
  /** Text key or text, also used as the title of the list. */
  label: string;
  validate?: Validators;
  onChange?: (item: Item) => void;
  marginRightIcon?: number;
  /** Colour of the icon shown after a selection. */
  iconColor?: ColorValue;
}

const ICON = 33;

/** Form field with a list of options, styled like the text fields. */
export function SelectFormInput<Item extends SelectItem>({
  name,
  label,
  items,
  labelSearch,
  editable = true,
  testID,
  validate,
  onChange,
  inputStyle,
  containerStyle,
  marginRightIcon = 0,
  iconColor,
  ...look
}: SelectFormInputProps<Item>) {
  const native = useRef<HostInstance>(null);
  const { input, meta } = useFieldBinding<Item | null | ''>(name, {
    validate,
    // On phones only text inputs can be focused.
    focus: Platform.OS === 'web' && editable ? () => native.current?.focus() : undefined,
    element: () => native.current,
  });
  const item = input.value || undefined;
  const storeColor = useStoreText('$primaryColorV2Colors');
  const icon = { color: storeColor, size: 30, style: { marginRight: marginRightIcon } };

  return (
    <ZOVTextInput
      {...look}
      float
      isForm
      label={label}
      editable={editable}
      containerStyle={[styles.field, containerStyle]}
      input={{ name, value: getText(item?.value), onChange: () => {} }}
      meta={meta}
      right={editable && <ZOVIcon name="chevron-down" {...icon} />}
      rightIconIfValid={
        item &&
        editable && (
          <ZOVIcon
            name="check"
            accessibilityLabel="accessibility:input:valid"
            {...icon}
            color={iconColor ?? storeColor}
          />
        )
      }
      control={
        // Makes the whole field open the list, including its icon.
        <View style={[styles.whole, { marginRight: -ICON - marginRightIcon }]}>
          <ZOVSelect
            items={items}
            selectedItem={item}
            onItemChange={(chosen) => {
              input.onChange(chosen);
              input.onBlur?.();
              onChange?.(chosen);
            }}
            onCancel={input.onBlur}
            editable={editable}
            label={label}
            labelSearch={labelSearch}
            accessibilityLabel={label}
            selectedItemStyle={[styles.chosen, look.v4 && styles.v4, inputStyle]}
            testID={testID}
            getRef={native}
          />
        </View>
      }
    />
  );
}

const styles = createStyles({
  field: { marginBottom: 20 },
  whole: { flex: 1, zIndex: 1 },
  // Aligns the text with that of a text field.
  chosen: { minHeight: 49, paddingTop: 22, fontSize: 18 },
  v4: { fontFamily: '$primaryFontRegularV2Fonts' },
});
