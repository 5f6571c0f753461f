import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** On phones also the web view's own props. */
export interface HtmlFrameProps extends Pick<WebViewProps, 'androidLayerType' | 'bounces'> {
  /** A whole page. */
  html: string;
  /** Names it to screen readers. */
  title: string;
  /** Hears each text that the page posts to `window.ReactNativeWebView`. */
  onMessage?: (text: string) => void;
  /** Nobody can reach into a page that is out of sight. */
  visible?: boolean;
  testID?: string;
}

/** Shows a page that comes with the app. */
export function HtmlFrame({ html, title, onMessage, visible = true, ...view }: HtmlFrameProps) {
  // A phone that runs short of memory ends the page, above all while the app is away.
  const [life, setLife] = useState(1);
  const startAgain = () => setLife(life + 1);
  return (
    <WebView
      {...view}
      key={life}
      source={{ html }}
      originWhitelist={['*']}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      aria-label={title}
      aria-hidden={!visible}
    />
  );
}
