/*
 * Shows the member's invitation code with a copy button, the points their invitations bring, and
 * the friends. Mounting requests the contacts, and also the member's record if it isn't there; the
 * page renders meanwhile and fills in as the data arrives. Copying reports back through two flags,
 * one for the toast and one for the hint on copying by hand.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useRequireMember } from '../account/useRequireMember';
import { FilterButton } from '../catalogue/FilterButton';
import { CopyToast } from '../components/CopyToast';
import { useCopy } from '../components/useCopy';
import { Header } from '../design-system/Header';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useUser } from '../providers/UserProvider';
import { goBackOrHome } from '../services/navigation';
import { formatToThousand } from '../utils/formatToThousand';
import { useMGM } from './MGMProvider';
import { Referrals } from './Referrals';
import { paragraphsOf, useInvitationTexts } from './useInvitationTexts';

/** Points for each friend, as promised; the credited amount may differ. */
const POINTS_PER_FRIEND = 500;

/** The member's invitation code, and the friends who used it. */
export function MGMPage() {
  const { contacts, isLoaded, getMGMContacts } = useMGM();
  const { user, getUser } = useUser();
  const { title = '', subtitle, message } = useInvitationTexts();
  const { copy, isCopied, hasFailed } = useCopy();
  // Missing until the record is loaded; the copy button waits for it.
  const code = user.MGMCode_c;

  useRequireMember();
  useEffect(() => void getMGMContacts(), [getMGMContacts]);
  // Banners may open this page before the member's record is loaded.
  const isUnknown = !user.MemberNumber;
  // Depends on whether the number is missing, not on the record, so a reload of a known member
  // doesn't trigger another.
  useEffect(() => {
    if (isUnknown) void getUser();
  }, [isUnknown, getUser]);

  // The total is 500 for each contact, so 3 friends give 1500 before formatting. A dash stands
  // there until the contacts are loaded, because 0 would look like a result. The toast is outside
  // the scroll view and so doesn't scroll away with the content.
  return (
    <View style={styles.page}>
      <Header iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <Text bold type="h1" role="heading">
            {title} {'\n'}
            <Text bold type="h1" colorName="primary">
              {isLoaded ? formatToThousand(POINTS_PER_FRIEND * contacts.length) : '–'} orby
            </Text>
          </Text>
          {subtitle ? (
            <Text bold type="h4" colorName="secondary" role="heading" style={styles.subtitle}>
              {subtitle}
            </Text>
          ) : null}
          {paragraphsOf(message).map((paragraph) => (
            <Text key={paragraph}>{paragraph}</Text>
          ))}
          <View style={styles.box}>
            <View style={styles.code}>
              <Text type="cap1" colorName="secondary">
                Copie e compartilhe seu código
              </Text>
              <Text selectable bold type="h2" colorName="secondary" style={styles.letters}>
                {code}
              </Text>
            </View>
            {code ? <FilterButton text="Copiar" icon="copy" color={greys.white} onPress={() => copy(code)} /> : null}
          </View>
          {hasFailed && (
            <Text type="body2" colorName="errorDark" role="alert">
              Não foi possível copiar. Toque no código e segure para selecioná-lo.
            </Text>
          )}
        </View>
        <Separator big />
        <Referrals />
      </ScrollView>
      {isCopied && <CopyToast isOverPage />}
    </View>
  );
}

/**
 * Declared below the component that uses greys, which works because the component reads it on
 * rendering, after the module has run.
 */
const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

/**
 * The code may shrink and the box wraps, so on a narrow screen the button can move below the code.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { paddingBottom: 24 },
  texts: { gap: 8, padding: 16, paddingTop: 8, paddingBottom: 24 },
  subtitle: { marginTop: 12 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: brands.yellow,
  },
  code: { flexShrink: 1 },
  letters: { letterSpacing: 1 },
});
