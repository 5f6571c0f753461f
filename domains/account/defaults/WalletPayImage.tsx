import { Image } from 'react-native';
import type { WalletService } from '@/platform/deviceWalletTypes';
import { getWalletImage } from '@/shared/domain/getWalletImage';

interface WalletPayImageProps {
  wallet: WalletService;
  width: number;
  height: number;
}

/** Hidden from screen readers, since the wallet's name stands beside it. */
export const WalletPayImage = ({ wallet, ...size }: WalletPayImageProps) => (
  <Image source={getWalletImage(wallet)} resizeMode="contain" style={size} aria-hidden />
);
