/*
 * Shows the heading of a sign-in step and switches it to the wording for linking an account while
 * the store holds a social provider.
 */
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { formatSocialProviderName } from '@/utils/formatSocialProviderName';

import { ScreenTitle } from '../forms/ScreenTitle';
import { selectSocialProvider } from './selectors';

interface Props {
  readonly title: string;
  readonly text: string;
  /** Replaces the text while a social account is being linked. */
  readonly socialText: string;
}

/**
 * The title changes to one shared text for every step, whereas the text below it changes to the
 * step's own socialText. With provider "" both props are used as given.
 */
export function SignInTitle({ title, text, socialText }: Props) {
  const provider = useAppSelector(selectSocialProvider);
  // Passed in both cases, so ordinary texts may use appName too. The formatter is therefore also
  // called with the empty provider.
  const params = { appName: getText('app-name'), socialProvider: formatSocialProviderName(provider) };
  return (
    <ScreenTitle
      semiBold
      title={provider ? 'signin:social-signin:title' : title}
      text={provider ? socialText : text}
      params={params}
      style={styles.box}
      titleStyle={styles.title}
      textStyle={styles.text}
    />
  );
}

const styles = createStyles({
  box: { marginBottom: 24 },
  title: { fontSize: 22, lineHeight: 28, color: '$graphiteV2Colors' },
  text: {
    marginTop: 4,
    fontSize: 14,
    lineHeight: 20,
    color: brandSelect({ ru: '$leadV2Colors', ke: '$darkGrayV2Colors' }),
  },
});
