import { type ReactElement, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { placeOfLink } from './placeOfLink';

/** Why a page couldn't be loaded. On phones the web view adds further fields. */
export interface PageFailure {
  title: string | null;
  url: string;
  description: string;
}

/** The web view's own props have an effect on phones only. */
export interface HtmlFrameProps extends Pick<WebViewProps, 'androidLayerType' | 'bounces'> {
  /** The page's whole HTML text. */
  html?: string;
  /** The address of another company's page, in place of `html`. */
  url?: string;
  /** Runs before the page's own content. */
  script?: string;
  /** Shows until the page is there. */
  loading?: ReactElement;
  /** Called when the page can't be loaded. */
  onFailure?: (failure: PageFailure) => void;
  /** Names the page to screen readers. */
  title: string;
  /** Hears each text that the page posts to `window.ReactNativeWebView`. */
  onMessage?: (text: string) => void;
  /** While false, screen readers skip the page, and its links can't open other apps. */
  visible?: boolean;
  testID?: string;
}

/** Shows a web page. The app decides where its links may lead, and hears what the page posts. */
export function HtmlFrame({
  html = '',
  url,
  script,
  title,
  onMessage,
  loading,
  onFailure,
  visible = true,
  ...view
}: HtmlFrameProps) {
  // When memory is short, a phone may end the page, mostly while the app is away. A new `key` loads it again.
  const [life, setLife] = useState(1);
  const startAgain = () => setLife(life + 1);
  // A bank's page may link to the bank's app. A web view can't open such a link: it would show an error instead.
  const follow = ({ url: link }: { url: string }) => {
    const place = placeOfLink(link);
    // If the linked app isn't installed, nothing happens, and the customer can go on within the page.
    if (place === 'other app' && visible) Linking.openURL(link).catch(() => {});
    return place === 'web view';
  };
  return (
    <WebView
      nestedScrollEnabled
      {...view}
      key={life}
      source={url ? { uri: url } : { html }}
      injectedJavaScriptBeforeContentLoaded={script}
      onError={({ nativeEvent }) => onFailure?.(nativeEvent)}
      onHttpError={({ nativeEvent }) => onFailure?.(nativeEvent)}
      startInLoadingState={Boolean(loading)}
      renderLoading={loading && (() => <View style={styles.overPage}>{loading}</View>)}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={follow}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      aria-label={title}
      // A web view takes no `aria-hidden`.
      accessibilityElementsHidden={!visible}
      importantForAccessibility={visible ? 'auto' : 'no-hide-descendants'}
    />
  );
}

const styles = StyleSheet.create({
  // The page keeps the whole room, and can be used before its last picture has come.
  overPage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
