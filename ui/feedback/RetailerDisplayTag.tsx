import { spacing } from '@/shared/theme/spacing';
import { DisplayTag, type DisplayTagProps } from './DisplayTag';

/** The tag in the top left corner of a retailer's picture. */
export function RetailerDisplayTag(tag: DisplayTagProps) {
  return (
    <DisplayTag position="absolute" top={spacing.values.s} left={spacing.values.s} maxWidth="90%" {...tag} />
  );
}
