/*
 * Lays out picture tiles in a wrapping row, each with a captioned image that runs its own callback
 * when pressed. The position in `data` decides whether a tile gets the left or the right padding,
 * so the order of the array is the order on the screen.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { createStoreStyles } from '@/theme/storeColors';

interface Tile {
  /** URL. */
  readonly image: string;
  /**
   * Also serves as the React key, so it must be unique within `data`.
   */
  readonly textKey: TextKey;
  readonly colorScheme: keyof typeof colorSchemes;
  readonly callback: () => void;
}

/** Picture links, two per row. */
export const ZOVSuggestions = ({ data }: { readonly data: readonly Tile[] }) => {
  const styles = useStyles();
  return (
    <View style={styles.tiles}>
      {data.map(({ image, textKey, colorScheme, callback }, index) => (
        <ZOVTouchable
          key={textKey}
          onPress={callback}
          accessibilityLabel={textKey}
          style={[styles.tile, index % 2 ? styles.right : styles.left]}
        >
          <ZOVImage source={{ uri: image }} style={styles.picture} />
          <ZOVText bold center accessible={false} textKey={textKey} style={colorSchemes[colorScheme].button} />
        </ZOVTouchable>
      ))}
    </View>
  );
};

/**
 * A new scheme needs a `button` style here; `Tile` takes its permitted names from these keys.
 */
const colorSchemes = {
  common: createStyles({
    button: { padding: 8, fontSize: 14, color: '$tertiaryFontColor', backgroundColor: '$ecommercePrimaryColor' },
  }),
};

/**
 * Each tile takes half the width and pads its inner side by 5, so two neighbours are 10 apart, the
 * same as `rowGap`.
 */
const useStyles = createStoreStyles({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  tile: { width: '50%' },
  left: { paddingRight: 5 },
  right: { paddingLeft: 5 },
  picture: { width: '100%', height: 108 },
});
