/*
 * Shows a warning box with the slot planned so far and a button to choose another. The box takes
 * the hours from the order but the day as ready text from its parent, which also owns the press
 * handler and the two flags that block the button. It neither dispatches actions nor keeps state.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import type { OrderModel } from '@/core/models/OrderModel';
import { createStyles } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { keepHoursTogether } from '@/utils/texts';

import { infoStyles } from './infoStyles';

interface Props {
  readonly order: OrderModel;
  /**
   * An empty string hides the line with the planned slot; the title and the button stay. An hour
   * missing from `timeChoosed` becomes empty text within that line.
   */
  readonly formattedDayChoosed: string;
  readonly onPress: () => void;
  readonly mainColor: StyleVariable;
  /**
   * Either flag disables the button, so no new slot can be chosen from here while a change to the
   * order is under way. Left out, both count as false.
   */
  readonly isBeingCancelled?: boolean;
  readonly isBeingRescheduled?: boolean;
}

/** Asks the customer to choose a new slot, and says what happens otherwise. */
export const RescheduleWarning = ({
  order: { timeChoosed },
  formattedDayChoosed,
  onPress,
  mainColor,
  isBeingCancelled = false,
  isBeingRescheduled = false,
}: Props) => (
  <View style={styles.box}>
    <ZOVText
      v4
      semiBold
      accessibilityRole="header"
      textKey="order-tracking:general-data:reschedule-delivery-warning-label"
      style={styles.title}
    />
    {!!formattedDayChoosed && (
      <ZOVTextBlock
        v4
        texts={[
          { textKey: 'order-tracking:general-data:planned-reschedule-delivery-label' },
          {
            semiBold: true,
            textKey: keepHoursTogether(
              getText('order-tracking:general-data:planned-reschedule-delivery-data', {
                date: formattedDayChoosed,
                hourBegin: timeChoosed?.ini ?? '',
                hourEnd: timeChoosed?.end ?? '',
              }),
            ),
          },
        ]}
        commonTextStyle={infoStyles.text}
      />
    )}
    <ZOVButton
      secondary
      color={mainColor}
      text="order-tracking:button:reschedule-delivery"
      onPress={onPress}
      disabled={isBeingCancelled || isBeingRescheduled}
      containerStyle={styles.button}
      testID="order:reschedule"
    />
  </View>
);

/**
 * The specific margins win over the shorthand: the box has 16 on three sides and 0 below, the
 * button 0 on three sides and 12 above.
 */
const styles = createStyles({
  box: {
    margin: 16,
    marginBottom: 0,
    padding: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$warningBackground',
  },
  title: { marginBottom: 4, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { minHeight: 44, margin: 0, marginTop: 12 },
});
