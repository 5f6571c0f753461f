import { Alert } from 'react-native';

/** The system's own dialog. */
export function showAlert(title: string): void {
  Alert.alert(title);
}
