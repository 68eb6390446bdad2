/*
 * Guards the card choice: it requests the cards' details and the customer's journey, then decides
 * from the `nurOffer` state what to show. The children appear once there is a card to choose;
 * until then the customer sees a retry notice, a skeleton or a text saying that there is no offer.
 * The order of the returns decides which one wins.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchCardsInfo, fetchJourney } from '../../offer/actions';
import { infoCards } from '../cardChoice/infoCards';

/** Loads the offered cards, and renders its children once there are some. */
export function OfferedCards({ children }: { readonly children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { offeredVariants, cardsInfo, isJourneyKnown, areCardsKnown, hasLoadFailed } = useAppSelector(
    ({ nurOffer }) => nurOffer,
  );
  // An offered variant counts only if `infoCards` has an entry for its name. If none has one, the
  // customer ends at the text without an offer, even though the list isn't empty.
  const hasVariants = offeredVariants.some((name) => infoCards[name]);

  const load = () => {
    dispatch(fetchCardsInfo());
    dispatch(fetchJourney());
  };
  // Repeats the two requests instead of calling `load`, which is a new function on each render and
  // as a dependency would run the effect again each time.
  useEffect(() => {
    dispatch(fetchCardsInfo());
    dispatch(fetchJourney());
  }, [dispatch]);

  // Comes before the failure check, so cards that are already in the state stay visible when a
  // later request fails.
  if (hasVariants && cardsInfo.length > 0) return children;
  if (hasLoadFailed) return <LoadFailed onRetry={load} />;
  // Both answers must be known before an empty result can mean that there is no offer.
  if (!isJourneyKnown || !areCardsKnown) return <OpeningCards />;
  return (
    <View style={styles.none}>
      <ZOVText v4 center textKey="nur-pre-approved:no-offer" style={styles.text} />
    </View>
  );
}

/** In the layout of `SelectCardSection`. */
const OpeningCards = () => (
  <Skeleton style={styles.opening}>
    <View style={styles.chips}>
      <Bone width={134} height={44} style={styles.chip} />
      <Bone width={72} height={44} style={styles.chip} />
      <Bone width={102} height={44} style={styles.chip} />
    </View>
    <Bone height={56} style={styles.box} />
    <Bone width={230} height={20} style={styles.name} />
    <Bone width={250} height={158} style={styles.card} />
    <Bone height={48} style={styles.box} />
  </Skeleton>
);

const styles = createStyles({
  opening: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 16 },
  chips: { flexDirection: 'row', gap: 8 },
  chip: { borderRadius: 22 },
  box: { borderRadius: '$defaultBorderRadiusMediumV2Borders' },
  name: { alignSelf: 'center', marginTop: 12 },
  card: { alignSelf: 'center', marginBottom: 60, borderRadius: 12 },
  none: { paddingTop: 30, paddingHorizontal: 32 },
  text: { fontSize: 15, lineHeight: 20, color: '$leadV2Colors' },
});
