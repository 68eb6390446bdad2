import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';

import { fetchCardsInfo, fetchJourney } from '../../offer/actions';
import { infoCards } from '../cardChoice/infoCards';

/** Loads the offered cards, and renders its children once there are some. */
export function OfferedCards({ children }: { readonly children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { offeredVariants, cardsInfo, isJourneyKnown, areCardsKnown, hasLoadFailed } = useAppSelector(
    ({ nurOffer }) => nurOffer,
  );
  const hasVariants = offeredVariants.some((name) => infoCards[name]);

  const load = () => {
    dispatch(fetchCardsInfo());
    dispatch(fetchJourney());
  };
  useEffect(() => {
    dispatch(fetchCardsInfo());
    dispatch(fetchJourney());
  }, [dispatch]);

  if (hasVariants && cardsInfo.length > 0) return children;
  if (hasLoadFailed) return <LoadFailed onRetry={load} />;
  if (!isJourneyKnown || !areCardsKnown) return <ZOVLoader style={styles.loader} />;
  return (
    <View style={styles.none}>
      <ZOVText v4 center textKey="nur-pre-approved:no-offer" style={styles.text} />
    </View>
  );
}

const styles = sheet({
  loader: { flex: 1 },
  none: { paddingTop: 30, paddingHorizontal: 32 },
  text: { fontSize: 15, lineHeight: 20, color: '$leadV2Colors' },
});
