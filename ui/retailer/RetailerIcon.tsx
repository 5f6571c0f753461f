import { View } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '../icons/Icon';
import { RemoteImage, type RemoteImageProps } from './RemoteImage';

interface RetailerIconProps extends Pick<RemoteImageProps, 'resizeMode'> {
  imageUrl?: string;
  /** Shows the mark of Varbo Anywhere in place of a retailer's logo. */
  varboAnywhere?: boolean;
  size?: number;
}

/** A retailer's logo in a circle. */
export function RetailerIcon({
  imageUrl,
  varboAnywhere = false,
  size = 74,
  resizeMode = 'contain',
}: RetailerIconProps) {
  return (
    <IconContainer size={size}>
      {varboAnywhere ? (
        <Icon name="MerchantVarboAnywhere" size={size} testID="varbo-anywhere-icon" />
      ) : (
        <RetailerLogo size={size} resizeMode={resizeMode} source={{ uri: imageUrl }} testID="retailer-icon" />
      )}
    </IconContainer>
  );
}

const IconContainer = styled(View)<{ size: number }>`
  border-radius: ${({ size }) => size * 2}px;
  overflow: hidden;
`;

const RetailerLogo = styled(RemoteImage)<{ size: number }>`
  width: ${({ size }) => size}px;
  height: ${({ size }) => size}px;
`;
