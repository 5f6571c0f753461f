import { useWindowDimensions } from 'react-native';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { RemoteImage } from '@/shared/ui/retailer/RemoteImage';

interface LogoImageProps {
  isLoading?: boolean;
  /** Missing for a purchase anywhere. */
  retailerImageUrl?: string;
}

/** Where the customer buys. On a short phone the logo leaves room to the words below it. */
export function LogoImage({ isLoading = false, retailerImageUrl }: LogoImageProps) {
  const size = useWindowDimensions().height < 640 ? 40 : 80;
  return (
    <Box centered>
      {!isLoading && retailerImageUrl && (
        <RemoteImage
          source={{ uri: retailerImageUrl }}
          resizeMode="contain"
          style={{ width: size, height: size, borderRadius: 9 }}
          testID="retailer-logo"
        />
      )}
      {!isLoading && !retailerImageUrl && (
        <Icon name="MerchantVarboAnywhere" size={size} testID="varbo-anywhere-logo" />
      )}
    </Box>
  );
}
