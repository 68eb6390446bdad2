/*
 * Lays out one mission in a modal: picture with labels, name, progress sentence and description
 * above a footer with points, end and status. It keeps no state, as the card that opens it decides
 * on its visibility. The card also hands over the MissionState it draws itself with, so both
 * agree. The shared parts switch to larger sizes and fuller texts with `isModal`.
 */
import { useWindowDimensions, View } from 'react-native';

import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { createStyles } from '@/theme/createStyles';

import type { Mission } from '../missions';
import { ExpirationDate, Image, OrbyCredits, Status, Tags } from './missionParts';
import { getAchievedLabel, type MissionState } from './missionRules';

interface Props {
  mission: Mission;
  /**
   * Must belong to `mission`. It is passed in rather than worked out again, because isExpired
   * reads the clock and could give another answer here.
   */
  state: MissionState;
  isVisible: boolean;
  onClose: () => void;
}

/** Details of a mission. Its points and state stay in the footer while the text scrolls. */
export function MissionSheet({ mission, state, isVisible, onClose }: Props) {
  // Follows the window, also after a rotation. In a window of 400 x 800 the sheet is at most 640
  // high and the picture 152.
  const { width, height } = useWindowDimensions();
  // Empty for a mission that expired without being achieved; the whole block is then left out,
  // along with its margin.
  const achieved = getAchievedLabel(state);
  return (
    <ZOVFloatingModal
      isFloatingModalVisible={isVisible}
      hideFloatingModal={onClose}
      title="my-prizes:earn-more-orby"
      padding={16}
      fixedHeight={false}
      customModalBoxStyle={{ maxHeight: 0.8 * height }}
      footer={
        <View style={styles.foot}>
          <OrbyCredits isModal orbyCredits={mission.orbyCredits} state={state} />
          <View style={styles.state}>
            <ExpirationDate endsAt={mission.endsAt} />
            <Status state={state} />
          </View>
        </View>
      }
    >
      <View style={[styles.picture, { height: 0.38 * width }]}>
        <Image image={mission.image} expired={state.expired} />
        <Tags isModal state={state} />
      </View>
      <ZOVText v4 semiBold numberOfLines={2} textKey={mission.name} style={styles.name} />
      {achieved.length > 0 && (
        <ZOVTextBlock v4 texts={achieved} textContainerStyle={styles.achieved} commonTextStyle={styles.achievedText} />
      )}
      <ZOVText v4 textKey={mission.description} style={styles.description} />
    </ZOVFloatingModal>
  );
}

/**
 * The footer's shadow is offset upwards, towards the scrolling text. `state` may shrink, so a long
 * date wraps instead of pushing the points aside.
 */
const styles = createStyles({
  picture: { overflow: 'hidden', borderRadius: '$defaultBorderRadiusV2Borders' },
  name: { marginTop: 16, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  achieved: { marginTop: 8 },
  achievedText: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  description: { marginTop: 8, marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '$white',
    shadowColor: '$black',
    shadowOffset: { width: 0, height: -2 },
    shadowRadius: 8,
    shadowOpacity: 0.08,
    elevation: 8,
  },
  state: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
});
