/*
 * Draws a row of day cards that scrolls sideways and, below it, a column of hour cards. It holds
 * no state: a press goes to the parent through a callback, and the highlight moves once the parent
 * passes a new `day` or `hour`. Days travel as plain strings, which serve as key, as value to
 * compare and as source of the label.
 */
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceMark } from '@/components/forms/ChoiceMark';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { getText } from '@/core/getText';
import type { FreightValue } from '@/core/models/ScheduleModel';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { dayjs } from '@/utils/dayjs';

/**
 * Apart from the colour everything is optional. The component fills in empty values, so without
 * data it draws two empty groups.
 */
export interface ZOVScheduleSelectorProps {
  /** "DD/MM/YYYY" */
  readonly days?: readonly string[];
  /**
   * Has to equal an entry of `days` character for character to be highlighted. An empty string
   * highlights none.
   */
  readonly day?: string;
  readonly hours?: readonly FreightValue[];
  /**
   * Partial because it is an empty object while no hour is selected.
   */
  readonly hour?: Partial<FreightValue>;
  /**
   * Receives the full date from `days`, not the shortened label.
   */
  readonly onDayPress?: (day: string) => void;
  readonly onHourPress?: (hour: FreightValue) => void;
  /** Colour of the open store. */
  readonly storeColor: StyleVariable;
}

/**
 * The explicit format makes "03/04/2025" the third of April; without it the day and month could be
 * swapped.
 */
const weekday = (day: string) => dayjs(day, ZOVDateFormatEnum.DATE_DMY).format('ddd').toUpperCase();
/**
 * Turns "08:30" into "08h30". A string pattern replaces just the first colon.
 */
const clock = (time: string) => time.replace(':', 'h');
/**
 * Serves as both the visible text and the spoken label of a card, so the two can't differ.
 */
const slotText = ({ ini, end }: FreightValue) =>
  getText('schedule:hour:card:text', { initial: clock(ini), end: clock(end) });

/** A row of days and the hours of the selected one. */
export function ZOVScheduleSelector({
  days = [],
  day = '',
  hours = [],
  hour = {},
  onDayPress,
  onHourPress,
  storeColor,
}: ZOVScheduleSelectorProps) {
  const color = styleText(storeColor);
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        accessibilityRole="radiogroup"
        accessibilityLabel={getText('common:date')}
        contentContainerStyle={styles.days}
      >
        {days.map((one) => {
          const isChosen = one === day;
          // The chosen day is inverted: the store colour moves to the background and the text
          // takes the contrasting font colour. The label keeps five characters, so "25/12/2025"
          // shows as "25/12".
          const ink = { color: isChosen ? styleText('$tertiaryFontColor') : color };
          return (
            <ZOVTouchable
              key={one}
              onPress={() => onDayPress?.(one)}
              activeOpacity={0.8}
              {...spokenRadio(`${weekday(one)} ${one.slice(0, 5)}`, isChosen)}
              style={[styles.day, { borderColor: color }, isChosen && { backgroundColor: color }]}
            >
              <ZOVText v4 bold accessible={false} textKey={weekday(one)} style={[styles.weekday, ink]} />
              <ZOVText v4 medium accessible={false} textKey={one.slice(0, 5)} style={[styles.date, ink]} />
            </ZOVTouchable>
          );
        })}
      </ScrollView>
      <View accessibilityRole="radiogroup" accessibilityLabel={getText('schedule:hours')} style={styles.hours}>
        {hours.map((slot) => {
          // Compared by `barrelRegionId`, while `id` serves as the key. With the default `{}` the
          // right side is undefined, so no slot that has a region is marked.
          const isChosen = slot.barrelRegionId === hour.barrelRegionId;
          return (
            <ZOVTouchable
              key={slot.id}
              onPress={() => onHourPress?.(slot)}
              activeOpacity={0.8}
              {...spokenRadio(slotText(slot), isChosen)}
            >
              <ZOVCard base style={styles.hour}>
                {isChosen && <ChoiceFrame style={{ borderColor: color }} />}
                <ChoiceMark checked={isChosen} color={color} />
                <ZOVText v4 bold accessible={false} textKey={slotText(slot)} style={styles.time} />
              </ZOVCard>
            </ZOVTouchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * `flexShrink` on the time lets a long text wrap beside the mark instead of running out of the
 * card.
 */
const styles = createStyles({
  days: { paddingHorizontal: 16, gap: 8 },
  day: {
    // Grows with large text.
    minWidth: 110,
    minHeight: 75,
    padding: 8,
    borderWidth: 1,
    borderRadius: '$defaultBorderRadiusV2Borders',
    alignItems: 'center',
    justifyContent: 'center',
  },
  weekday: { fontSize: 22, lineHeight: 28 },
  date: { fontSize: 16, lineHeight: 20 },
  hours: { paddingTop: 20, paddingHorizontal: 16, gap: 8 },
  hour: { minHeight: 63, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  time: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
