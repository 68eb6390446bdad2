/*
 * Draws the pieces that the card and its details sheet share: picture, labels, points, status and
 * end. Apart from the picture, the parts ask missionRules what to say and only choose the styles,
 * so wording and conditions are changed there. Tags and OrbyCredits pass `isModal` on to the rules
 * for the text and use it again for the size. The `look` returned by the rules is the key into the
 * style maps at the end.
 */
import { View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { withTheme } from '@/theme/withTheme';

import { endOf, getData, getSecondaryTags, type MissionState, statusOf, type Tag } from './missionRules';

interface PartProps {
  state: MissionState;
  /** Whether the part stands in the details sheet. */
  isModal?: boolean;
}

/** Picture of the mission, grey once it has expired. */
export const Image = ({ image, expired }: { image: string; expired: boolean }) => (
  <View style={styles.image}>
    <ZOVImage source={{ uri: image }} style={styles.image} />
    {expired && <View style={styles.colourless} />}
  </View>
);

/**
 * Stands in front of the progress labels on every mission. It is kept out of getSecondaryTags,
 * whose result the card also reads aloud.
 */
const plain: Tag = { look: 'plain', textKey: 'my-prizes:more-orby' };

/** Labels on the picture. */
export const Tags = ({ state, isModal = false }: PartProps) => (
  <View style={[styles.tags, isModal && styles.modalTags]}>
    {[plain, ...getSecondaryTags(state, isModal)].map(({ look, textKey, textParams, icon }) => (
      <View key={look} style={[styles.tag, isModal && styles.modalTag, tagStyles[look]]}>
        {icon && <ZOVIcon name={icon} size={12} style={tagTextStyles[look]} />}
        <ZOVText
          v4
          semiBold
          accessible={false}
          textKey={textKey}
          textParams={textParams}
          style={[styles.tagText, isModal && styles.modalTagText, tagTextStyles[look]]}
        />
      </View>
    ))}
  </View>
);

/**
 * The same state can read differently in both places: after one of three completions at 1500
 * points, the card offers the next 1.500, while the sheet tells that 1.500 were already earned.
 */
export function OrbyCredits({ orbyCredits, state, isModal = false }: PartProps & { orbyCredits: number }) {
  const data = getData(orbyCredits, state, isModal);
  return (
    <View>
      <ZOVText v4 textKey={data.label} style={[styles.creditsLabel, isModal && styles.modalCreditsLabel]} />
      <ZOVText
        v4
        semiBold
        textKey="my-prizes:more-orby-card-earn-orby-points"
        textParams={{ orbyCredits: data.orbyCredits }}
        style={[styles.credits, isModal && styles.modalCredits]}
      />
    </View>
  );
}

export function Status({ state }: PartProps) {
  // `look` is taken out to pick the style. The rest goes to ZOVText as props, so statusOf may only
  // return further fields that this component accepts.
  const { look, ...text } = statusOf(state);
  return <ZOVText v4 semiBold right {...text} style={[styles.status, statusStyles[look]]} />;
}

export function ExpirationDate({ endsAt }: { endsAt: string }) {
  // The short text on the screen has a fuller spoken one: "Vál. (até 11/03/2026)" is read as
  // "Válido até 11 de Março de 2026". Remaining hours are those at the time of the render and
  // don't count down by themselves.
  const { isNear, textKey, date, spokenKey, spokenDate } = endOf(endsAt);
  return (
    <ZOVText
      v4
      right
      numberOfLines={2}
      textKey={textKey}
      textParams={{ date }}
      accessibilityLabel={getText(spokenKey, { date: spokenDate })}
      style={[styles.end, isNear && styles.nearEnd]}
    />
  );
}

/**
 * Black has no saturation, so blending with it in this mode keeps the lightness of the picture and
 * drops its colour. `isolation` confines the effect to the image's own view; without it the
 * overlay could blend with what lies behind. The labels have a radius of half their minimum
 * height, 9 for 18 and 13 for 26, which gives them round ends.
 */
const styles = createStyles({
  image: { width: '100%', height: '100%', isolation: 'isolate' },
  // Removes the colours of what lies below, on all platforms.
  colourless: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: '$black',
    mixBlendMode: 'saturation',
  },
  tags: { position: 'absolute', top: 6, left: 8, gap: 4, alignItems: 'flex-start' },
  modalTags: { top: 16, left: 16, gap: 6 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 18, paddingHorizontal: 7, borderRadius: 9 },
  modalTag: { minHeight: 26, paddingHorizontal: 12, borderRadius: 13 },
  tagText: { fontSize: 10, lineHeight: 14 },
  modalTagText: { fontSize: 14, lineHeight: 18 },
  creditsLabel: { fontSize: 12, lineHeight: 15, color: '$mutedFontColor' },
  modalCreditsLabel: { fontSize: 14, lineHeight: 20 },
  credits: { fontSize: 14, lineHeight: 17, color: '$meteorite' },
  modalCredits: { fontSize: 24, lineHeight: 30 },
  status: { fontSize: 12, lineHeight: 16 },
  end: { fontSize: 12, lineHeight: 16, color: '$mediumGrayV2Colors' },
  nearEnd: { color: '$supportColorNegativeV2Colors' },
});

// Outline that separates the label from pictures in its own colour.
const own = { borderWidth: 1, borderColor: '$white' } as const;
/**
 * Keyed by the `look` of a Tag, like tagTextStyles, so a new look needs an entry in both. Tags
 * also uses the look as React key, which works because a mission has at most one label of each
 * look.
 */
const tagStyles = withTheme(
  {
    plain: { backgroundColor: '$white' },
    full: { backgroundColor: '$energyYellow' },
    gone: { backgroundColor: '$quartzColorV2Colors' },
    own,
  },
  {
    ru: { own: { backgroundColor: '$primaryColorV2Colors' } },
    ke: { own: { backgroundColor: '$supportColorPositiveV2Colors' } },
  },
);
/**
 * A label's icon takes this style too, and so has the colour of its text.
 */
const tagTextStyles = createStyles({
  plain: { color: '$graphiteV2Colors' },
  full: { color: '$gamboge' },
  gone: { color: '$stormGreyV2Colors' },
  own: { color: '$white' },
});
/**
 * Keyed by the looks of statusOf, which differ from those of the labels. `reached` has no shared
 * colour; it is set under `ru` and `ke`.
 */
const statusStyles = withTheme(
  { expired: { color: '$lightGrayV2Colors' }, open: { color: '$meteorite' } },
  { ru: { reached: { color: '$primaryColorV2Colors' } }, ke: { reached: { color: '$secondaryColorV2Colors' } } },
);
