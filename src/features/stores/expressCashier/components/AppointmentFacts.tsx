/*
 * Draws a card with the store, time and ticket number of an appointment. `AppointmentFacts` turns
 * the date into an hour with `hourOf` and leaves the upper part to `StoreAndTime`, which is
 * exported so that it can also stand without the card and the ticket.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { hourOf } from '../hourOf';
import type { useShownAppointment } from '../useShownAppointment';

interface Props {
  /**
   * Follows the result of the hook, so a change there shows up here as a type error. The hook
   * itself is called by the parent.
   */
  readonly appointment: ReturnType<typeof useShownAppointment>;
  /** Shown above the store. */
  readonly children?: ReactNode;
}

/** Store, time and ticket number of the appointment; the employee at the till asks for the number. */
export const AppointmentFacts = ({ appointment, children }: Props) => (
  <ZOVCard base style={styles.card}>
    {children}
    <StoreAndTime
      store={appointment.storeName}
      name="express-cashier:scheduled-time"
      time={hourOf(appointment.dtSchedule)}
    />
    <View style={styles.line} />
    <ZOVTextBlock
      v4
      textContainerStyle={styles.fact}
      texts={[
        { textKey: 'express-cashier:waiting-number', style: styles.ticketName },
        { textKey: appointment.ticket, bold: true, style: styles.ticket },
      ]}
    />
  </ZOVCard>
);

interface StoreAndTimeProps {
  /**
   * A finished name rather than a key, although it is passed on as `textKey`.
   */
  readonly store: string;
  /** Label of the time. */
  readonly name: TextKey;
  /**
   * Already formatted, since it is shown as given.
   */
  readonly time: string;
}

/**
 * Returns a fragment, so its two texts are laid out directly by whatever surrounds them.
 */
export const StoreAndTime = ({ store, name, time }: StoreAndTimeProps) => (
  <>
    <ZOVText v4 bold center textKey={store} style={styles.store} />
    <ZOVTextBlock
      v4
      textContainerStyle={styles.fact}
      texts={[
        { textKey: name, style: styles.text },
        { textKey: time, bold: true, style: styles.value },
      ]}
    />
  </>
);

/**
 * May stand below the components, because they read it only when they render, after the module has
 * loaded.
 */
const styles = createStyles({
  card: { padding: 16 },
  store: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  fact: { textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  value: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  line: { height: 1, marginVertical: 12, backgroundColor: '$aluminumV2Colors' },
  ticketName: { fontSize: 20, lineHeight: 32, color: '$leadV2Colors' },
  ticket: { fontSize: 26, lineHeight: 32, color: '$graphiteV2Colors' },
});
