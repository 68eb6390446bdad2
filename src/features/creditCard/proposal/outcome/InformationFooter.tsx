/*
 * Shows two phone numbers that can be tapped to call and, on request, a link to the company's app
 * in the store. Texts come from one group of translation keys, and the phone numbers to dial are
 * taken from those same texts. The app row needs both the caller's flag and a configured app, so
 * either one alone leaves it out. With large system text the rows turn into columns.
 */
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { LinkingService } from '@/core/device/LinkingService';
import { getText } from '@/core/getText';
import { openOutside } from '@/platform/linking/openOutside';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { digitsOf } from '@/utils/digitsOf';

import { useCardSettings } from '../cardSettings';
import { texts } from '../textStyles';

/**
 * For example, "title" becomes "nur-pre-approved:form:status:information-footer:title".
 */
const key = (name: string) => `nur-pre-approved:form:status:information-footer:${name}`;

/**
 * The visible translation is also the source of the dialled number, reduced to its digits, so
 * editing that text changes the call. A screen reader gets number and description as one link
 * label, which is why both inner texts are marked as not accessible.
 */
const Phone = ({ name }: { readonly name: string }) => (
  <ZOVTouchable
    accessibilityRole="link"
    accessibilityLabel={`${getText(key(name))} ${getText(key(`${name}:description`))}`}
    onPress={() => void openOutside(`tel:${digitsOf(getText(key(name)))}`)}
    style={styles.phone}
  >
    <ZOVText v4 semiBold center accessible={false} textKey={key(name)} style={styles.number} />
    <ZOVText v4 center accessible={false} textKey={key(`${name}:description`)} style={texts.small} />
  </ZOVTouchable>
);

/** Contacts of the card company. */
export function InformationFooter({ hasAppLink = false }: { readonly hasAppLink?: boolean }) {
  // Also the argument for the store link, so the check before the app row guarantees that the link
  // has a target.
  const { appVavodivo } = useCardSettings();
  // Side by side, enlarged numbers would compete for the width. The vertical divider is dropped as
  // well, since it only makes sense between neighbours in a row.
  const hasLargeText = useHasLargeText();
  return (
    <View style={styles.footer}>
      <ZOVText v4 bold center textKey={key('title')} style={texts.strong} />
      <ZOVIcon name="contactNur" size={32} style={styles.icon} />
      <ZOVText v4 bold center textKey={key('text-icon')} style={texts.strong} />
      <View style={[styles.phones, hasLargeText && styles.stacked]}>
        <Phone name="first-number" />
        {!hasLargeText && <View style={styles.divider} />}
        <Phone name="second-number" />
      </View>
      {hasAppLink && appVavodivo && (
        <View style={[styles.app, hasLargeText && styles.stacked]}>
          <ZOVIcon name="phone-check-inside" size={32} style={styles.sign} />
          <ZOVText v4 bold textKey={key('app')} style={texts.strong} />
          <ZOVLink
            v4
            semiBold
            text={key('app:download')}
            onPress={() => void LinkingService.linkToStore(appVavodivo)}
            style={styles.link}
          />
        </View>
      )}
    </View>
  );
}

/**
 * "stacked" changes nothing but the direction, so it has to come after "phones" or "app" in a
 * style array to win over their "row".
 */
const styles = createStyles({
  footer: { marginTop: 24, paddingTop: 20, alignItems: 'center', borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  icon: { marginTop: 16, marginBottom: 8, color: '$primaryColorV2Colors' },
  sign: { color: '$primaryColorV2Colors' },
  phones: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 12 },
  stacked: { flexDirection: 'column' },
  phone: { minHeight: 44, justifyContent: 'center' },
  number: { fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
  divider: { width: 1, height: 40, backgroundColor: '$aluminumV2Colors' },
  app: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  link: { fontSize: 14, lineHeight: 44, textDecorationLine: 'underline', color: '$primaryDarkColorV2Colors' },
});
