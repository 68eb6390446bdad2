import { type ComponentRef, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';

import { ZOVPaymentCardCodeEnum, ZOVPaymentCardStandardAttributes as Standard } from '@/core/enums/ZOVPaymentCardEnum';
import { creditCardMask, creditCardValidator } from '@/core/form/creditCard';
import { API } from '@/core/http/API';
import type { Drawing } from '@/platform/vector/drawing';
import type { CardLogoName } from '@/theme/cardLogos';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { digitsOf } from '@/utils/digitsOf';

import { type CardField, cardFields, type CardForm, type CardValues } from './cardFields';
import { type FieldHandle, ZOVCreditCardInput } from './ZOVCreditCardInput';
import { ZOVCreditCardView } from './ZOVCreditCardView';

export interface CreditCardHandle {
  readonly focus: (field: CardField) => void;
  /** Sets the values as if they were entered. */
  readonly setValues: (values: CardValues) => void;
}

interface Props {
  readonly ref?: Ref<CreditCardHandle>;
  readonly requiresExpiry?: boolean;
  readonly requiresCVC?: boolean;
  readonly requiresName?: boolean;
  /** Values shown on the card's picture instead of the entered ones. A fixed number has no field. */
  readonly fixedValues?: {
    readonly fixNumber?: string | undefined;
    readonly fixExpiry?: string | undefined;
    readonly fixCvc?: string | undefined;
    readonly fixName?: string | undefined;
  };
  /** Code of the card's kind; undefined until it is known. */
  readonly brand?: string | undefined;
  readonly cardColorFront?: StyleVariable | undefined;
  readonly cardColorBack?: StyleVariable | undefined;
  /** Path of an image, name of a drawing, or a drawing. */
  readonly cardLogo?: string | undefined;
  readonly cardLogoVector?: CardLogoName | undefined;
  readonly cardLogoComponent?: Drawing | undefined;
  readonly creditCardInputStyle?: StyleProp<TextStyle>;
  readonly v4?: boolean;
  /** Text keys. */
  readonly placeholders?: CardValues;
  readonly validColor?: StyleVariable;
  readonly invalidColor?: string;
  readonly placeholderColor?: string;
  readonly allowScroll?: boolean;
  readonly additionalInputsProps?: { readonly [Field in CardField]?: TextInputProps } & {
    /** The card is saved: only its missing values are entered. */
    readonly isSafeCard?: boolean;
  };
  /** Length of a complete number, including spaces. */
  readonly validByRequest?: { readonly cardType?: string | undefined; readonly maxLength: number };
  readonly onChange?: (form: CardForm) => void;
  readonly onFocus?: (field: CardField) => void;
}

const hints = { name: 'Full Name', number: '1234 5678 1234 5678', expiry: 'MM/YY', cvc: 'CVC' };
const testIds: CardValues = {
  number: 'checkout:payment:cardNumber',
  expiry: 'checkout:payment:expirationDate',
  cvc: 'checkout:payment:codeCvv',
};
/** Returns the digits that identify a card's kind. */
const kindDigits = (number: string | undefined) => digitsOf(number).slice(0, 6);
/** Horizontal margin of a field. */
const EDGE = 10;

/** Picture of a card above a row of fields. A complete field moves the focus to the next one. */
export function ZOVCreditCard({
  ref,
  requiresExpiry,
  requiresCVC,
  requiresName,
  fixedValues = {},
  brand,
  cardColorFront = '$primaryColor',
  cardColorBack = '$primaryColor',
  cardLogo,
  cardLogoVector,
  cardLogoComponent,
  creditCardInputStyle,
  v4,
  placeholders,
  validColor,
  invalidColor = styleText('$errorRed'),
  placeholderColor = styleText('$primaryColor'),
  allowScroll = false,
  additionalInputsProps = {},
  validByRequest,
  onChange,
  onFocus,
}: Props) {
  const { fixNumber, fixExpiry, fixCvc, fixName } = fixedValues;
  const isAsked = { number: !fixNumber, expiry: requiresExpiry, cvc: requiresCVC, name: requiresName };
  const fields = cardFields.filter((field) => isAsked[field]);
  const options = { isSafeCard: !!additionalInputsProps.isSafeCard, cvc: additionalInputsProps.cvc ?? {} } as const;

  const [typed, setTyped] = useState<CardValues>({});
  const [focused, setFocused] = useState<CardField | ''>('');
  const [width, setWidth] = useState(useWindowDimensions().width);
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const inputs = useRef<{ [Field in CardField]?: FieldHandle | null }>({});

  const kind = brand ? ZOVPaymentCardCodeEnum[brand] : undefined;
  const numberLength = validByRequest?.maxLength ?? kind?.numberMaxLength;

  const { status, valid } = creditCardValidator(fields, typed, validByRequest, options);
  const report = useEffectEvent(() => onChange?.({ values: typed, status, valid }));
  const statuses = fields.map((field) => status[field]).join();
  useEffect(() => report(), [typed, statuses]);

  const change = (values: CardValues) =>
    setTyped((before) => {
      const next = { ...before, ...values };
      const masked = { ...next, ...creditCardMask(fields, next, options) };
      // The limit belongs to the current kind of card: a pasted number of another kind may be longer.
      const isOfKnownKind = kindDigits(masked.number) === kindDigits(before.number);
      return isOfKnownKind ? { ...masked, number: masked.number?.slice(0, numberLength) } : masked;
    });
  const focus = (field: CardField | undefined) => field && inputs.current[field]?.focus();
  const neighbour = (field: CardField, step: number) => fields[fields.indexOf(field) + step];
  const handleFieldFocus = (field: CardField) => {
    row.current?.scrollTo({ x: Math.max(fields.indexOf(field), 0) * width, animated: true });
    setFocused(field);
    onFocus?.(field);
  };
  useImperativeHandle(ref, () => ({ focus, setValues: change }));

  const maxLengths = {
    number: Math.max(Standard.NUMBER_MAX_LENGTH, numberLength ?? 0),
    expiry: Standard.EXPIRY_MAX_LENGTH,
    cvc: kind?.cvcMaxLength ?? Standard.CVC_MAX_LENGTH,
    name: undefined,
  };

  return (
    <View>
      <ZOVCreditCardView
        focused={focused}
        brand={brand}
        logo={cardLogo && `${API.IMAGE}${cardLogo}`}
        logoVector={cardLogoVector}
        logoComponent={cardLogoComponent}
        cardColorFront={cardColorFront}
        cardColorBack={cardColorBack}
        name={fixName || (requiresName ? typed.name : ' ')}
        number={fixNumber || typed.number}
        expiry={fixExpiry || (requiresExpiry ? typed.expiry : ' ')}
        cvc={fixCvc || typed.cvc}
        textStyle={creditCardInputStyle}
        v4={v4}
      />
      <ScrollView
        ref={row}
        horizontal
        scrollEnabled={allowScroll}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.row}
      >
        {fields.map((field) => (
          <ZOVCreditCardInput
            key={field}
            ref={(input) => void (inputs.current[field] = input)}
            field={field}
            value={typed[field] ?? ''}
            status={status[field]}
            hasNext={field !== fields.at(-1)}
            placeholder={placeholders?.[field] ?? hints[field]}
            validColor={validColor}
            invalidColor={invalidColor}
            placeholderColor={placeholderColor}
            inputStyle={{ width: width - 2 * EDGE, marginHorizontal: EDGE, borderColor: placeholderColor }}
            maxLength={maxLengths[field]}
            testID={testIds[field]}
            additionalInputProps={additionalInputsProps[field]}
            onFocus={handleFieldFocus}
            onChange={(one, text) => change({ [one]: text })}
            onBecomeEmpty={(one) => focus(neighbour(one, -1))}
            onBecomeValid={(one) => focus(neighbour(one, 1))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({ row: { flexGrow: 0, marginTop: 20 } });
