/*
 * Renders the page that comes before a photo is taken: a title that addresses the customer by
 * name, some paragraphs, a tinted picture and the button that goes on. The name comes from the
 * store, so the screens pass only text keys, an icon and a callback.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { selectReviewedName } from '../selectors';
import { ReviewButton } from './ReviewButton';
import { ReviewPage } from './ReviewPage';

interface Props {
  /** Text with the parameter `userFirstName`. */
  readonly title: string;
  /**
   * Text keys, which also serve as React keys, so a page must not list the same one twice.
   */
  readonly texts: readonly string[];
  readonly icon: IconName;
  /**
   * Read by screen readers in place of the icon.
   */
  readonly iconLabel: string;
  readonly button: string;
  readonly onPress: () => void;
  /**
   * Goes to the button, not to the page.
   */
  readonly testID: string;
  /** Shown below the picture. */
  readonly children?: ReactNode;
}

/** Explains which photo comes next. */
export function WarningPage({ title, texts, icon, iconLabel, button, onPress, testID, children }: Props) {
  const userFirstName = useAppSelector(selectReviewedName);

  return (
    <ReviewPage action={<ReviewButton text={button} onPress={onPress} testID={testID} />}>
      <ZOVText v4 medium textKey={title} textParams={{ userFirstName }} style={styles.title} />
      {texts.map((text) => (
        <ZOVText key={text} v4 textKey={text} style={styles.text} />
      ))}
      <View style={styles.picture}>
        <View style={styles.tint} />
        <ZOVIcon name={icon} size={80} accessibilityLabel={iconLabel} style={styles.icon} />
      </View>
      {children}
    </ReviewPage>
  );
}

/**
 * The tint is a layer of its own because an opacity of 0.4 on the picture would fade the icon too.
 * It is rendered before the icon, which is therefore drawn over it, and overflow cuts it to the
 * rounded corners.
 */
const styles = createStyles({
  title: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  text: { marginTop: 12, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  picture: {
    height: 168,
    marginTop: 24,
    marginBottom: 24,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  tint: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    opacity: 0.4,
    backgroundColor: brandSelect({ ru: '$berylGreenV2Colors', ke: '$secondaryLightColorV2Colors' }),
  },
  icon: { color: '$iconsIdentificationReview' },
});
