import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { RemoteImage } from '@/ui/retailer/RemoteImage';

interface LogoImageProps {
  isLoading?: boolean;
  /** There is little room: the banner stands above the logo, and the fee below the logo has to stay in view. */
  isCrowded: boolean;
  /** Missing for a Varbo Anywhere purchase, which isn't tied to a shop. */
  retailerImageUrl?: string;
}

/** The shop's logo, or Varbo's own. In a window that is short for the text size, it shrinks or isn't shown. */
export function LogoImage({ isLoading = false, isCrowded, retailerImageUrl }: LogoImageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { height, fontScale } = useWindowDimensions();
  const isShort = height - top - bottom < 640 * fontScale;
  if (isShort && isCrowded) return null;

  const size = isShort ? 40 : 80;
  return (
    <Box centered pt="l" testID="logo-image">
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
