/*
 * Shows one box for all channels and one box for each channel. The component keeps no state of its
 * own: the caller passes the current values in, and the upper box writes back through `change`.
 * The single boxes are tied to the form by their field name instead, so the caller's values must
 * come from that same form for both kinds to agree.
 */
import { View } from 'react-native';

import { ZOVCheckBoxRadioForm } from '@/components/forms/ZOVCheckBoxRadioForm';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { TickBox } from './TickBox';

/**
 * Pairs a form field with the text key of its label, in display order. `as const` keeps the names
 * literal, so that `Channel` and the required props follow from this list.
 */
const channels = [
  ['fidelityNewsLetter', 'common:email'],
  ['fidelityNewsLetterSMS', 'common:sms'],
  ['indPush', 'sign-up:second-step:custom-offers-push'],
] as const;
type Channel = (typeof channels)[number][0];

type Props = { readonly [C in Channel]: boolean | undefined } & {
  /** Writes into the surrounding form. */
  readonly change: (field: Channel, value: boolean) => void;
};

/** Selects the channels for offers and news. */
export function ZOVNotificationOptin({ change, ...chosen }: Props) {
  // A channel without a value yet is undefined and counts as not chosen.
  const isAll = channels.every(([field]) => chosen[field]);
  const toggleAll = () => {
    // `isAll` is fixed for the whole loop, so each channel gets the same value although every call
    // may change the form. With e-mail and push on but SMS off, all three become true; the next
    // press sets all three to false.
    for (const [field] of channels) change(field, !isAll);
  };
  return (
    <View>
      <ZOVText
        v4
        bold
        accessibilityRole="header"
        textKey="sign-up:second-step:custom-offers-title"
        style={styles.title}
      />
      <ZOVText
        v4
        textKey="sign-up:second-step:custom-offers-subtitle"
        textParams={{ brand: getText('app-name') }}
        style={styles.text}
      />
      <TickBox checked={isAll} onPress={toggleAll} accessibilityLabel="common:check-all">
        <Label text="common:check-all" isBold />
      </TickBox>
      {channels.map(([field, label]) => (
        <ZOVCheckBoxRadioForm
          key={field}
          name={field}
          InputComponent={(props) => (
            <TickBox {...props} accessibilityLabel={label}>
              <Label text={label} />
            </TickBox>
          )}
        />
      ))}
    </View>
  );
}

/** Hidden from screen readers, which read the label of the box. */
const Label = ({ text, isBold }: { readonly text: string; readonly isBold?: boolean }) => (
  <ZOVText v4 bold={isBold} accessible={false} textKey={text} style={styles.label} />
);

const styles = createStyles({
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { marginTop: 4, marginBottom: 8, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  label: { flex: 1, marginLeft: 12, fontSize: 14, color: '$leadV2Colors' },
});
