import { Alert } from 'react-native';

/** The system's own dialog, with one button that closes it. */
export function showAlert(title: string, message?: string, button?: string): void {
  Alert.alert(title, message, button ? [{ text: button }] : undefined);
}
