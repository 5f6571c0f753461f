import { Text } from 'react-native';

export function ProvidedApp() {
  return <Text>Varbo</Text>;
}
