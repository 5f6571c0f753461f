import { Image, type ImageProps } from 'expo-image';
import { Platform } from 'react-native';
import { ddWarn } from '@/services/logging';

export interface RemoteImageProps extends Omit<ImageProps, 'source' | 'onError' | 'resizeMode'> {
  /** An address, or the number of a picture that comes with the app. */
  source?: { uri?: string } | number;
  /** Fades the picture in once it is there. */
  animated?: boolean;
  resizeMode?: 'contain' | 'cover';
  onError?: () => void;
}

/** No fade in browsers: on a screen that is drawn before it opens, a loaded picture would fade out and stay away. */
const FADE_DURATION = Platform.OS === 'web' ? 0 : 250;

/** A picture from the web. A failed one is logged and leaves its place empty. */
export function RemoteImage({ animated = true, resizeMode = 'cover', onError, ...image }: RemoteImageProps) {
  const uri = typeof image.source === 'object' ? image.source.uri : undefined;
  const reportFailure = () => {
    const { testID: testId } = image;
    const details = [testId && `id: ${testId}`, uri && `url: ${uri}`].map((detail) => detail ?? '').join(' ');
    ddWarn(`RemoteImage: Cannot retrieve image ${details}`, { testId, uri });
    onError?.();
  };
  // By default an empty label hides the picture from screen readers, since it only repeats the text beside it.
  return (
    <Image
      accessibilityLabel=""
      contentFit={resizeMode}
      transition={animated ? FADE_DURATION : 0}
      recyclingKey={uri}
      draggable={false}
      {...image}
      onError={reportFailure}
    />
  );
}
