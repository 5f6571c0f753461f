import { Alert } from 'react-native';

export interface DeviceSheet {
  title: string;
  text: string;
  /** Closes the sheet, and says yes where there is a choice. */
  button: string;
  refusal?: string;
}

/** What the phone itself shows over the app, such as its wallet or its camera. Ends with what the customer says to it. */
export const showDeviceSheet = ({ title, text, button, refusal }: DeviceSheet) =>
  new Promise<boolean>((resolve) => {
    const refuse = refusal === undefined ? [] : [{ text: refusal, onPress: () => resolve(false) }];
    Alert.alert(title, text, [...refuse, { text: button, onPress: () => resolve(true) }]);
  });
