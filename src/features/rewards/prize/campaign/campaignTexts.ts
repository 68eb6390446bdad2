/*
 * Turns a campaign's dates and rates into translated texts for the screen, the alert and screen
 * readers. The days are formatted once and then go into a short subtitle and a longer period for
 * the alert. Each of them has its own wording for a campaign of a single day.
 */
import { getText } from '@/core/getText';
import { IS_RU } from '@/environments/brand';
import { getCurrentMonth } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';
import { textCapitalize } from '@/utils/texts';

import type { PromotionalRule, Rate } from '../preview';

/** Name for customers of the brand, such as "Ruvena Zure". */
const getCustomerName = () =>
  IS_RU ? `${getText('common:brand')} ${textCapitalize(getText('common:plus'))}` : getText('common:brand');

/** Returns the texts of a campaign, which lies within one month. `usual` is the rate that applies again after it. */
export function getData({ moneyAmount, orby, startsAt, endsAt }: PromotionalRule, usual?: Rate | null) {
  // Month and year are taken from the end alone, which is right only while both dates lie in the
  // same month.
  const [start, end] = [dayjs(startsAt), dayjs(endsAt)];
  const [firstDay, lastDay] = [start.format('DD'), end.format('DD')];
  const fullMonth = getCurrentMonth(end);
  // Compares days of the month, not dates: the 5th of two different months would count as one day.
  const isOneDay = firstDay === lastDay;

  const period = getText(
    isOneDay ? 'my-prizes:promotional-benefit:period-one-day' : 'my-prizes:promotional-benefit:period',
    { firstDay, lastDay, month: fullMonth, year: end.year() },
  );
  // Called twice, with the first three letters of the month for the screen and with its full name
  // for the screen reader, which would stumble over the short form.
  const subtitle = (month: string) => {
    const days = getText(
      isOneDay
        ? 'my-prizes:promotional-benefit:subtitle-one-day-period'
        : 'my-prizes:promotional-benefit:subtitle-period',
      { firstDay, lastDay, month },
    );
    return getText(
      isOneDay ? 'my-prizes:promotional-benefit:subtitle-one-day' : 'my-prizes:promotional-benefit:subtitle',
      { period: days },
    );
  };
  // Serves both rates, so the sentence about the usual rate also receives the campaign's period.
  const toTextParams = (rate: Rate) => ({ period, orby: rate.orby, moneyAmount: Money.reais(rate.moneyAmount) });
  return {
    subtitle: { textKey: subtitle(fullMonth.slice(0, 3)), accessibilityLabel: subtitle(fullMonth) },
    alertText: getText('my-prizes:promotional-benefit:alert-text-part-one', {
      ...toTextParams({ moneyAmount, orby }),
      brand: getCustomerName(),
      partTwo: usual ? getText('my-prizes:promotional-benefit:alert-text-part-two', toTextParams(usual)) : '',
    }),
    accessibilityLabelCard: getText('my-prizes:promotional-benefit:buy-and-earn-card-accessibility', {
      moneyAmount,
      orby,
    }),
  };
}
