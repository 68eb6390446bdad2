import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { NoticePage } from '../status/NoticePage';

interface UnknownResultProps {
  readonly title: string;
  readonly text: string;
  readonly onStatement: () => void;
  readonly onStart: () => void;
}

/** Shown when the outcome is unknown. Leads to the statement instead of a retry, which might book the points twice. */
export const UnknownResult = ({ title, text, onStatement, onStart }: UnknownResultProps) => (
  <NoticePage drawing={Images.errorPanel} title={title} text={text}>
    <View style={styles.ways}>
      <Button text="Ver histórico de atividades" onPress={onStatement} />
      <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={onStart} />
    </View>
  </NoticePage>
);

const styles = StyleSheet.create({ ways: { alignSelf: 'stretch', gap: 12 } });
