/*
 * Shows the card variants offered to the customer in a swiper, and below it the benefits of the
 * variant in view. Mounting dispatches fetchJourney, whose outcome is read from the nurOffer
 * state. The swiper sets the page, the page selects a variant, and the variant selects its rows in
 * benefitsOf. With no variant to show, a failure notice, a loader or a text about the missing
 * offer takes the place of the whole page.
 */
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { pushToNurPreApproved, replaceToHome } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { maxLines } from '@/platform/screen/maxLines';
import { createStyles } from '@/theme/createStyles';

import { fetchJourney } from '../../offer/actions';
import { CardSwiper } from '../../proposal/cardChoice/CardSwiper';
import { type BenefitRow, benefitsOf } from './benefitRows';

/**
 * Adds the "benefits:" prefix that the rows leave out and turns the star into a style:
 * '*tag:text-spotlight' becomes the key 'benefits:tag:text-spotlight' in semi-bold. Without a star
 * the spread gets false, which adds nothing.
 */
const Row = ({ icon, parts }: BenefitRow) => (
  <View style={styles.row}>
    <ZOVIcon name={icon} size={24} style={styles.icon} />
    <View style={styles.words}>
      <ZOVTextBlock
        v4
        textContainerProps={{ numberOfLines: maxLines({ numberOfLines: 6 }) }}
        commonTextStyle={styles.text}
        texts={parts.map((part) => ({
          textKey: `benefits:${part.replace('*', '')}`,
          ...(part.startsWith('*') && { semiBold: true, style: styles.strong }),
        }))}
      />
    </View>
  </View>
);

function Benefits() {
  const dispatch = useAppDispatch();
  const { offeredVariants, isJourneyKnown, hasLoadFailed } = useAppSelector(({ nurOffer }) => nurOffer);
  const [page, setPage] = useState(0);
  // Returns nothing thanks to void; useEffect would take a returned value for its clean-up
  // function. The callback is stable as long as dispatch is, so the effect doesn't run again on
  // each render.
  const load = useCallback(() => void dispatch(fetchJourney()), [dispatch]);
  useEffect(load, [load]);

  // Leaves out variants without an entry for the current brand, whose benefits couldn't be shown.
  // The swiper gets this same list, so that its positions match page.
  const variants = offeredVariants.filter((name) => benefitsOf[name]);
  // The list may shrink after a new load: with page 2 and only two variants left, the first one is
  // shown. An empty list gives undefined.
  const variant = variants[page] ?? variants[0];
  const benefits = variant && benefitsOf[variant];
  // Failure and loading matter only when there is nothing to show, so benefits already on the
  // screen stay there during a new load. The failure is checked first, because otherwise a failed
  // load with an unknown journey would show the loader instead of the retry.
  if (!benefits) {
    if (hasLoadFailed) return <LoadFailed onRetry={load} />;
    if (!isJourneyKnown) return <ZOVLoader style={styles.loader} />;
    return <ZOVText v4 center textKey="nur-pre-approved:no-offer" style={styles.none} />;
  }
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <CardSwiper variants={variants} chosen={variants.indexOf(variant)} onSwipe={setPage} />
      <View aria-live="polite" style={styles.names}>
        <ZOVText v4 bold center accessibilityRole="header" textKey={variant} style={styles.name} />
        <ZOVText v4 center textKey={benefits.subtitle} style={styles.text} />
      </View>
      <View style={styles.list}>
        <ZOVCard base style={styles.rows}>
          {benefits.rows.map((row, at) => (
            <View key={row.parts[0]} style={at > 0 && styles.line}>
              <Row {...row} />
            </View>
          ))}
        </ZOVCard>
        <ZOVLink v4 semiBold text="benefits:current-rules" onPress={pushToNurPreApproved} style={styles.link} />
      </View>
    </ZOVScrollView>
  );
}

export const BenefitsScreenConnected = withBaseScreen(Benefits, {
  topBar: { title: { text: 'benefits:page:title' }, hideOnScroll: false, onBackButtonPress: () => replaceToHome() },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  loader: { flex: 1 },
  none: { marginTop: 30, paddingHorizontal: 32, fontSize: 15, lineHeight: 20, color: '$leadV2Colors' },
  page: { paddingTop: 24, paddingBottom: 32 },
  names: { marginTop: 16, paddingHorizontal: 16 },
  name: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  list: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, alignItems: 'center' },
  rows: { alignSelf: 'stretch', paddingVertical: 0, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  line: { borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  icon: { color: '$primaryColorV2Colors' },
  words: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strong: { color: '$graphiteV2Colors' },
  link: { fontSize: 14, lineHeight: 44, textDecorationLine: 'underline', color: '$primaryDarkColorV2Colors' },
});
