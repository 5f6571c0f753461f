import { Alert } from 'react-native';

export interface WalletSheet {
  title: string;
  text: string;
  /** Closes the sheet, and says yes where there is a choice. */
  button: string;
  refusal?: string;
}

/** What the phone's wallet shows over the app. Ends with what the customer says to it. */
export const showWalletSheet = ({ title, text, button, refusal }: WalletSheet) =>
  new Promise<boolean>((resolve) => {
    const refuse = refusal === undefined ? [] : [{ text: refusal, onPress: () => resolve(false) }];
    Alert.alert(title, text, [...refuse, { text: button, onPress: () => resolve(true) }]);
  });
