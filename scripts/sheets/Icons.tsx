import { Text } from 'react-native';

export const Icons = () => <Text>Ícones</Text>;
