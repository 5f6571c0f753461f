import { type ReactElement, useState } from 'react';
import { Linking } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { placeOfLink } from './placeOfLink';

/** As a web view tells it, among other things. */
export interface PageFailure {
  title: string | null;
  url: string;
  description: string;
}

/** On phones also the web view's own props. */
export interface HtmlFrameProps extends Pick<WebViewProps, 'androidLayerType' | 'bounces'> {
  /** A whole page. */
  html?: string;
  /** Where a page of somebody else is, in place of its text. */
  url?: string;
  /** Runs before the page's own content. */
  script?: string;
  /** Shows until the page is there. */
  loading?: ReactElement;
  /** The page can't be had. */
  onFailure?: (failure: PageFailure) => void;
  /** Names it to screen readers. */
  title: string;
  /** Hears each text that the page posts to `window.ReactNativeWebView`. */
  onMessage?: (text: string) => void;
  /** Nobody can reach into a page that is out of sight. */
  visible?: boolean;
  testID?: string;
}

/** Shows a page over which the app keeps watch. */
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
  // A phone that runs short of memory ends the page, above all while the app is away.
  const [life, setLife] = useState(1);
  const startAgain = () => setLife(life + 1);
  // A bank's page may link to the bank's app. The web view would fail on that, and the page with it.
  const follow = ({ url: link }: { url: string }) => {
    const place = placeOfLink(link);
    // Without that app the page stays too: it has other ways to ask.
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
      renderLoading={loading && (() => loading)}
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
