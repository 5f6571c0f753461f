import { WebView } from 'react-native-webview';

export interface ChallengeFrameProps {
  html: string;
  /** Hears each text that the page posts. */
  onMessage: (text: string) => void;
  /** Nobody can reach into a page that is out of sight. */
  visible: boolean;
}

/** Runs a page that talks to the app by posting texts to `window.ReactNativeWebView`. */
export const ChallengeFrame = ({ html, onMessage, visible }: ChallengeFrameProps) => (
  <WebView
    source={{ html }}
    originWhitelist={['*']}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    androidLayerType="software"
    aria-hidden={!visible}
    testID="bot-challenge"
  />
);
