import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { copyText } from '@/shared/device/copyText';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { colors } from '@/shared/theme/colors';
import { retailerLogoSelector } from '@/state/spend/retailer/selectors';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { interstitialMessages as messages } from './messages';

/** Puts the voucher's code on the clipboard, and shows the voucher. */
export function CopiedVoucher({ voucher }: { voucher: Voucher }) {
  const { code = '', description } = voucher;
  const logo = useSelector(retailerLogoSelector);
  const [isCopied, setCopied] = useState(true);

  useEffect(() => {
    copyText(code).then(setCopied);
  }, [code]);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <RemoteImage
        source={{ uri: logo }}
        resizeMode="contain"
        style={styles.logo}
        testID="retailer-interstitial-image"
      />
      {isCopied && <CenteredFormattedMessage {...messages.codeCopied} type="Title3Regular" role="heading" />}
      <CenteredFormattedMessage {...messages.pasteAtCheckout} type="Title3Regular" />
      <Box
        justifyContent="center"
        width="80%"
        minHeight={58}
        mt="m"
        p="s"
        borderRadius={12}
        backgroundColor={colors.paleBlue}
      >
        <StyledText type="Title3Regular" center selectable testID="retailer-interstitial-voucher-code">
          {code}
        </StyledText>
      </Box>
      <StyledText center mt="m" mb="xxl">
        {description}
      </StyledText>
      <LoadingIndicator />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  logo: { width: 85, height: 85, marginBottom: 64, borderRadius: 20 },
});
