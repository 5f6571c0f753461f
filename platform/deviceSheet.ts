import { Alert } from 'react-native';

export interface DeviceSheet {
  title: string;
  text: string;
  /** The label of the button that closes the sheet. If there is a `refusal` too, this button means yes. */
  button: string;
  refusal?: string;
}

/** Stands in for what the phone itself shows over the app, such as its wallet. Gives whether the customer agrees. */
export const showDeviceSheet = ({ title, text, button, refusal }: DeviceSheet) =>
  new Promise<boolean>((resolve) => {
    const refuse = refusal === undefined ? [] : [{ text: refusal, onPress: () => resolve(false) }];
    Alert.alert(title, text, [...refuse, { text: button, onPress: () => resolve(true) }]);
  });
