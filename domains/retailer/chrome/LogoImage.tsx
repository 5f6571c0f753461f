import { StyleSheet } from 'react-native';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { RemoteImage } from '@/shared/ui/retailer/RemoteImage';

interface LogoImageProps {
  isLoading?: boolean;
  /** Missing for a purchase anywhere. */
  retailerImageUrl?: string;
}

const SIZE = 80;

/** Where the customer buys. */
export const LogoImage = ({ isLoading = false, retailerImageUrl }: LogoImageProps) => (
  <Box centered>
    {!isLoading && retailerImageUrl && (
      <RemoteImage
        source={{ uri: retailerImageUrl }}
        resizeMode="contain"
        style={styles.logo}
        testID="retailer-logo"
      />
    )}
    {!isLoading && !retailerImageUrl && (
      <Icon name="MerchantVarboAnywhere" size={SIZE} testID="varbo-anywhere-logo" />
    )}
  </Box>
);

const styles = StyleSheet.create({ logo: { width: SIZE, height: SIZE, borderRadius: 9 } });
