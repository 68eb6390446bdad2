import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { InfoAboutOrbyCardList } from '../components/InfoAboutOrbyCardList';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { type AffiliatePartner, brandColor } from './affiliates';
import { questions } from './questions';

interface Props {
  route: { readonly params?: { readonly partner?: AffiliatePartner } };
}

const unknown: AffiliatePartner = { name: '', commissionGroup: '' };

/** An online store, and what to mind there. */
export function JoinPartnerPage({ route }: Props) {
  const [partner] = useState(route.params?.partner ?? unknown);
  const { name, currency, logoUrl, predominantColor } = partner;
  return (
    <View style={styles.page}>
      <Header titleCenter="Juntar Orby" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.band, { backgroundColor: brandColor(predominantColor) || undefined }]}>
          <ImageCustom imagePartner source={{ uri: logoUrl }} resizeMode="contain" style={styles.logo} />
        </View>
        <View style={styles.texts}>
          <Text bold type="h3" role="heading">
            Compre na {name} na Loja Orby:
          </Text>
          <Text bold type="h3">
            Ganhe {currency} orby a cada R$ 1
          </Text>
          <Text type="cap2" colorName="grey5">
            Os orby serão creditados na conta que está logada. Para juntar orby em outro CPF, faça o login com outro
            usuário.
          </Text>
        </View>
        <View style={styles.texts}>
          <InfoAboutOrbyCardList />
        </View>
        <Text bold type="h3" role="heading" style={styles.heading}>
          Outras informações
        </Text>
        <View>
          {questions.map((one, at) => (
            <ListWithIcon
              key={one.question}
              withSeparator
              isIconRight
              iconSourceRight={{ icon: 'chevron-right', size: 16 }}
              title={one.question}
              onPress={() => navigate('JoinOrbyFaq', { question: at })}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.action}>
        <Button
          text="Ganhar orby na loja parceira"
          iconRight
          iconSource="chevron-right"
          disabled={!name}
          onPress={() => navigate('JoinRedirect', { partner })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { gap: 24, paddingBottom: 24 },
  band: { height: ValuePx(129), alignItems: 'center', justifyContent: 'center' },
  logo: { width: ValuePx(206), height: ValuePx(40), backgroundColor: 'transparent' },
  texts: { gap: 4, paddingHorizontal: 16 },
  heading: { marginHorizontal: 16, marginBottom: -12 },
  action: { padding: 16, paddingTop: 8 },
});
