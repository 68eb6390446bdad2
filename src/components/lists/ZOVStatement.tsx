/*
 * Shows transactions in one tab per month, each row with a date box beside content that the caller
 * renders. The months become headings of the tab view, which takes the titles for its strip and
 * the headings' children as pages. A month without transactions shows a message in place of the
 * rows. Some fonts and sizes depend on the brand.
 */
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';

import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';
import { textCapitalize } from '@/utils/texts';

import { ZOVText } from '../text/ZOVText';
import { ZOVTabHeading } from './ZOVTabHeading';
import { ZOVTabView, type ZOVTabViewProps } from './ZOVTabView';

/**
 * Only the date is read here; the other fields are left to `TransactionContent`.
 */
interface Dated {
  /**
   * Has to be in a form that `dayjs` can parse.
   */
  readonly date: string;
}

/**
 * Months must be unique, as each is the React key of its heading. With no tabs the initial tab
 * works out as -1, which the tab view turns into 0.
 */
export interface ZOVStatementProps<Transaction extends Dated> {
  /** In the order of the tabs; the last one is selected at first. */
  tabs: readonly { readonly month: string; readonly statement: readonly Transaction[] }[];
  /** Renders the content beside the date. */
  TransactionContent: ComponentType<{ transaction: Transaction }>;
  /**
   * Gets the props of the month's heading, where `title` is the month, and `index`, its place in
   * `tabs`.
   */
  onChangeTab?: ZOVTabViewProps['onChangeTab'];
}

/** Transactions by month and day. */
export const ZOVStatement = <Transaction extends Dated>({
  tabs,
  TransactionContent,
  onChangeTab = () => {},
}: ZOVStatementProps<Transaction>) => (
  <View style={styles.page}>
    <ZOVTabView initialTab={tabs.length - 1} onChangeTab={onChangeTab} headingIndicatorStyle={styles.noLine}>
      {tabs.map(({ month, statement }) => (
        <ZOVTabHeading
          key={month}
          v4
          semiBold={brandSelect({ ru: true, ke: false })}
          uppercase
          title={month}
          style={styles.heading}
          selectedTabStyle={styles.selectedHeading}
        >
          <View style={styles.arrow} />
          {statement.length === 0 ? (
            <View style={styles.empty}>
              <ZOVText v4 center textKey="common:no-records-this-month" style={styles.emptyText} />
            </View>
          ) : (
            <ScrollView>
              {statement.map((transaction, index) => (
                // oxlint-disable-next-line react/no-array-index-key -- a day may have several
                <View key={index} style={[styles.row, index % 2 === 0 && styles.white]}>
                  <DateBox date={transaction.date} isWhite={index % 2 === 1} />
                  <View style={styles.content}>
                    <TransactionContent transaction={transaction} />
                  </View>
                </View>
              ))}
            </ScrollView>
          )}
        </ZOVTabHeading>
      ))}
    </ZOVTabView>
  </View>
);

/**
 * Chosen once, when the module loads, and spread into the day's text as a weight.
 */
const dayFace = brandSelect({ ru: { semiBold: true }, ke: { black: true } });

/**
 * The box takes the colour that its row doesn't have: row 0 has the `white` style and a box in the
 * page's colour, row 1 the reverse. For 5 March it reads "05" above the short month name, whose
 * capital comes from `textCapitalize`, since some locales write months in lower case.
 */
const DateBox = ({ date, isWhite }: { readonly date: string; readonly isWhite: boolean }) => (
  <View style={styles.dateColumn}>
    <View style={[styles.dateBox, isWhite && styles.white]}>
      <ZOVText v4 {...dayFace} accessible={false} textKey={dayjs(date).format('DD')} style={styles.day} />
      <ZOVText v4 light accessible={false} textKey={textCapitalize(dayjs(date).format('MMM'))} style={styles.month} />
    </View>
  </View>
);

/**
 * `arrow` is a triangle made of borders: the box has no size, its side borders are transparent,
 * and the bottom one shows as a shape 10 wide and 10 high that points up. `noLine` hides the
 * strip's indicator by taking its height. `white` has to follow `row` or `dateBox` in a style
 * array, because the later background wins.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$pearlV2Colors' },
  noLine: { height: 0 },
  heading: { fontSize: 14, color: '$aluminumV2Colors' },
  selectedHeading: {
    color: '$leadV2Colors',
    ...brandSelect({ ru: {}, ke: { fontFamily: '$primaryFontBoldV2Fonts' } as const }),
  },
  arrow: {
    alignSelf: 'center',
    width: 0,
    height: 0,
    borderRightWidth: 5,
    borderBottomWidth: 10,
    borderLeftWidth: 5,
    borderRightColor: 'transparent',
    borderBottomColor: '$statementsTabArrow',
    borderLeftColor: 'transparent',
  },
  empty: { flex: 1, paddingTop: 50, backgroundColor: '$secondaryBackgroundColor' },
  emptyText: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', backgroundColor: '$pearlV2Colors' },
  white: { backgroundColor: '$secondaryBackgroundColor' },
  content: { flex: 1 },
  dateColumn: { width: 100, alignItems: 'center' },
  dateBox: {
    minWidth: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$pearlV2Colors',
  },
  day: { fontSize: brandSelect({ ru: 18, ke: 20 }), lineHeight: 22, color: '$graphiteV2Colors' },
  month: { fontSize: 12, lineHeight: 14, color: '$graphiteV2Colors' },
});
