import { RemoteImage, type RemoteImageProps } from '@/ui/retailer/RemoteImage';

interface InstitutionImageProps extends Omit<RemoteImageProps, 'source' | 'style'> {
  uri: string;
  size: number;
}

/** A bank's logo. */
export const InstitutionImage = ({ uri, size, ...image }: InstitutionImageProps) => (
  <RemoteImage
    {...image}
    source={{ uri }}
    resizeMode="contain"
    style={{ width: size, height: size, borderRadius: size / 6 }}
  />
);
