/*
 * Draws one mission as a card and owns the open state of its details sheet. On each render it
 * turns the mission's dates and counts into one MissionState, from which missionRules derives
 * labels, points and the spoken text; the sheet gets the same object. A press logs the analytics
 * event and then shows the sheet, which closes through a callback. The card's measures are
 * exported for the slider and its skeleton.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { MyPrizesAnalytics } from '@/analytics/events/MyPrizesAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import type { Mission } from '../missions';
import { Image, OrbyCredits, Tags } from './missionParts';
import { getData, getSecondaryTags, isExpired, type MissionState } from './missionRules';
import { MissionSheet } from './MissionSheet';

/** Accessibility label of the whole card. */
function spoken({ name, orbyCredits }: Mission, state: MissionState) {
  // Left without `isModal`, so the points match those printed on the card. The labels below take
  // the sheet's wording instead, because a bare "2x" says little when read out, unlike "Concluído
  // 2x".
  const data = getData(orbyCredits, state);
  return [
    name,
    ...getSecondaryTags(state, true).map(({ textKey, textParams }) => getText(textKey, textParams)),
    `${getText(data.label)} ${getText('my-prizes:more-orby-card-earn-orby-points', data)}`,
    getText('common:details'),
  ].join('. ');
}

/** Mission with selected products. A press opens its details. */
export function ZOVPrizeMoreOrbyCard({ mission }: { mission: Mission }) {
  const [isOpen, setOpen] = useState(false);
  const { name, image, endsAt, orbyCredits, timesAchieved, maxConclusions } = mission;
  // The date itself isn't compared with anything; having one is enough. A completed mission can't
  // expire, so `completed` and `expired` are never both true here.
  const completed = !!mission.completedAt;
  // isExpired reads the clock during the render, so a card that stays on the screen turns grey
  // only when it renders again.
  const state = { completed, expired: isExpired(endsAt, completed), timesAchieved, maxConclusions };
  const open = () => {
    // Logged on each press, also when the same mission is opened again.
    MyPrizesAnalytics.openMissionModal({ missionName: name });
    setOpen(true);
  };
  return (
    <ZOVCard base style={styles.card}>
      <ZOVTouchable avoidOpacityOnScroll onPress={open} accessibilityLabel={spoken(mission, state)} style={styles.fill}>
        <View style={styles.picture}>
          <Image image={image} expired={state.expired} />
          <Tags state={state} />
        </View>
        <ZOVText v4 medium numberOfLines={3} textKey={name} style={styles.name} />
        <View style={styles.foot}>
          <OrbyCredits orbyCredits={orbyCredits} state={state} />
          <ZOVText v4 underline textKey="common:details" style={styles.details} />
        </View>
      </ZOVTouchable>
      <MissionSheet mission={mission} state={state} isVisible={isOpen} onClose={() => setOpen(false)} />
    </ZOVCard>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads. The height is only a minimum
 * for the card, but the exact height of its placeholder.
 */
export const MISSION_CARD = { width: 162, height: 172 };

const styles = createStyles({
  // Grows with large text.
  card: { flexGrow: 1, width: MISSION_CARD.width, minHeight: MISSION_CARD.height, padding: 0 },
  fill: { flexGrow: 1 },
  picture: {
    height: 78,
    overflow: 'hidden',
    borderTopLeftRadius: '$defaultBorderRadiusV2Borders',
    borderTopRightRadius: '$defaultBorderRadiusV2Borders',
  },
  name: { marginTop: 8, marginHorizontal: 8, fontSize: 12, lineHeight: 15, color: '$graphiteV2Colors' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 'auto',
    marginBottom: 7,
    marginHorizontal: 8,
  },
  details: { fontSize: 12, lineHeight: 15, color: '$mutedFontColor' },
});
