import { StyleSheet, View } from 'react-native';
import { HtmlFrame } from '@/platform/HtmlFrame';
import { getIpAddress } from '@/platform/ipAddress';
import type { BrowserInfo } from '@/state/spend/payNow/types';
import { getBrowserInfoHtml } from './getBrowserInfoHtml';
import { readPageMessage } from './readPageMessage';

const NO_ADDRESS = '0.0.0.0';

/** An invisible page that finds out what a bank wants to know about the browser in which its own page would run. */
export function BrowserInfoPage({ onCollected }: { onCollected: (browserInfo: BrowserInfo) => void }) {
  const collect = async (text: string) => {
    const message = readPageMessage(text);
    if (message.process !== 'browserInfo') return;
    const IP = await getIpAddress().catch(() => NO_ADDRESS);
    onCollected({ ...message.browserInfo, IP });
  };
  return (
    <View style={styles.unseen}>
      <HtmlFrame
        html={getBrowserInfoHtml}
        title="Browser information"
        onMessage={collect}
        visible={false}
        androidLayerType="software"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: '100%', height: 0, overflow: 'hidden' },
});
