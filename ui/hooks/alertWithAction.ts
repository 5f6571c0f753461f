import { Alert } from 'react-native';

interface AlertWithAction {
  title: string;
  message: string;
  button: string;
  onPress: () => void;
}

/** The system's own dialog with one button that does something. */
export function alertWithAction({ title, message, button, onPress }: AlertWithAction) {
  Alert.alert(title, message, [{ text: button, onPress }]);
}
