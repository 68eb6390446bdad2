/*
 * Decides what the card and the sheet say about a mission, as text keys with parameters and a
 * `look` that missionParts maps to styles. Nothing is drawn or stored; isExpired and endOf read
 * the clock, while the other results follow from the arguments alone. `expired` has to be worked
 * out with isExpired first, since the text functions take it from MissionState. The order of
 * conditions matters: completed comes before expired, and in statusOf expired comes before merely
 * achieved.
 */
import { getAccessibleDate } from '@/core/accessibility/accessibleText';
import { addThousandSeparator } from '@/utils/addThousandSeparator';
import { getCurrentTimeZoneDate } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

/** The customer's progress with a mission. */
export interface MissionState {
  readonly completed: boolean;
  readonly expired: boolean;
  readonly timesAchieved: number;
  /** 0 or null when unlimited. */
  readonly maxConclusions: number | null;
}

/** Whether the mission ended without being completed. */
export const isExpired = (endsAt: string, completed: boolean) =>
  !completed && dayjs().isAfter(getCurrentTimeZoneDate(endsAt));

/**
 * Completions to show. When a completed mission has a count of 0, its limit is used: 0 of 2 gives
 * 2. That takes `||`, as `??` would keep the 0. Callers check first that the mission is completed
 * or was achieved, because a new one would give its limit as well.
 */
const countOf = ({ timesAchieved, maxConclusions }: MissionState) => timesAchieved || (maxConclusions ?? 0);

type Look = 'plain' | 'full' | 'own' | 'gone';
export interface Tag {
  readonly look: Look;
  /**
   * Key for getText, or finished text such as "2x".
   */
  readonly textKey: string;
  readonly textParams?: Readonly<Record<string, number>>;
  readonly icon?: 'check' | 'double-check';
}

/** Returns the labels about the mission's progress. */
export function getSecondaryTags(state: MissionState, isModal = false): readonly Tag[] {
  const { completed, expired, timesAchieved } = state;
  const count = countOf(state);
  const tags: Tag[] = [];
  // A completed mission with neither count nor limit gets no label at all.
  if (completed && count > 0) {
    tags.push(
      isModal
        ? { look: 'full', textKey: 'common:finished' }
        : { look: 'full', textKey: `${count}x`, icon: 'double-check' },
    );
  } else if (timesAchieved > 0) {
    tags.push(
      isModal
        ? { look: 'own', textKey: 'my-prizes:more-orby:tags:times-achieved', textParams: { timesAchieved } }
        : { look: 'own', textKey: `${timesAchieved}x`, icon: 'check' },
    );
  }
  // Added to the count, not in place of it: a mission that expired after two of three completions
  // shows "2x" and "Expirado".
  if (expired && !completed) tags.push({ look: 'gone', textKey: 'common:expired' });
  return tags;
}

/** Returns the points that the mission earns or has earned. */
export function getData(orbyCredits: number, state: MissionState, isModal = false) {
  const { completed, expired, timesAchieved } = state;
  // Multiplies before formatting, so 1500 points earned twice give "3.000".
  const toCredits = (label: string, times = 1) => ({
    label,
    orbyCredits: addThousandSeparator(orbyCredits * times),
  });
  // Nothing more can be earned, so card and sheet both show the total.
  if (completed || (expired && timesAchieved > 0)) return toCredits('common:you-earned', countOf(state));
  if (timesAchieved > 0 && isModal) return toCredits('common:you-already-earned', timesAchieved);
  return toCredits('my-prizes:more-orby-card-earn-orby');
}

/** Returns a short text about the mission's state. */
export function statusOf(state: MissionState) {
  // After expiry a partly achieved mission reads as expired here; its count still appears in the
  // labels and its total in the points.
  if (state.completed || (state.timesAchieved > 0 && !state.expired)) {
    return {
      look: 'reached',
      textKey: 'my-prizes:more-orby:tags:times-achieved',
      textParams: { timesAchieved: countOf(state) },
    } as const;
  }
  return state.expired
    ? ({ look: 'expired', textKey: 'common:expired' } as const)
    : ({ look: 'open', textKey: 'common:iniciated' } as const);
}

/**
 * The text for a single time contains its own number, so it gets no parameter.
 */
const times = (count: number, many: string, once: string) =>
  count > 1 ? { textKey: many, textParams: { times: count }, semiBold: true } : { textKey: once, semiBold: true };

/** Returns the pieces of a sentence about how often the mission was, or still can be, completed. */
export function getAchievedLabel(state: MissionState) {
  const { completed, expired, timesAchieved, maxConclusions } = state;
  if (completed || (expired && timesAchieved > 0)) {
    return [
      { textKey: 'my-prizes:more-orby:modal:times-achieved-label:completed' },
      times(countOf(state), 'common:times', 'common:once'),
    ];
  }
  // Ended without a completion, so there is nothing to tell.
  if (expired) return [];
  // Catches 0 as well as null, before the limit is used in the subtraction below.
  if (!maxConclusions) return [{ textKey: 'my-prizes:more-orby:modal:times-achieved-label:ilimited' }];
  const left = { textKey: 'my-prizes:more-orby:modal:times-achieved-label:times-achieved' };
  // With two of three done, 3 - 2 = 1 reads "+1 vez". With none done, all three are offered as "3
  // vezes", without the plus sign.
  return timesAchieved > 0
    ? [left, times(maxConclusions - timesAchieved, 'common:more-times', 'common:more-once')]
    : [left, times(maxConclusions, 'common:times', 'common:once')];
}

const HOUR_MS = 3_600_000;
const MINUTE_MS = 60_000;
const DAY_HOURS = 24;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Returns the last day, or the remaining time when less than a day is left. */
export function endOf(endsAt: string) {
  const end = getCurrentTimeZoneDate(endsAt);
  const left = end.diff(dayjs());
  // An end in the past shows its day. Because of the rounding, the date is used from 23 h 30 min
  // upwards, so the hours below stay between 0 and 23.
  if (left < 0 || Math.round(left / HOUR_MS) >= DAY_HOURS) {
    const date = end.format('DD/MM/YYYY');
    return {
      isNear: false,
      textKey: 'prize-mission-content:date',
      date,
      spokenKey: 'prize-mission-content:date-accessibility',
      spokenDate: getAccessibleDate(date),
    } as const;
  }
  // Both are cut off, not rounded, so the minutes can't reach 60: 5 h 30 min 59 s gives 05h30.
  const [hours, minutes] = [Math.floor(left / HOUR_MS), Math.floor((left % HOUR_MS) / MINUTE_MS)];
  return {
    isNear: true,
    textKey: 'prize-mission-content:hours-left',
    date: `${twoDigits(hours)}h${twoDigits(minutes)}`,
    spokenKey: 'prize-mission-content:hours-left',
    spokenDate: `${hours} horas e ${twoDigits(minutes)} minutos`,
  } as const;
}
