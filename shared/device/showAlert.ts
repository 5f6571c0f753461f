import { Alert } from 'react-native';

/** The system's own dialog. Its one button closes it, and then does what `onPress` says. */
export function showAlert(title: string, message?: string, button?: string, onPress?: () => void): void {
  Alert.alert(title, message, button ? [{ text: button, onPress }] : undefined);
}
