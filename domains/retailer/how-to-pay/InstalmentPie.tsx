import type { MessageDescriptor } from 'react-intl';
import { CircularProgress } from '@/ui/feedback/CircularProgress';
import { StyledText } from '@/ui/text/StyledText';
import { useTextValue } from '@/ui/text/TextValue';
import type { TypographyVariant } from '@/ui/text/Typography';

interface PieProps {
  size: number;
  /** How thick the ring is, in points. */
  width: number;
  /** How much of the ring is drawn as paid, from 0 to 1. */
  progress: number;
  /** How much of the ring is drawn faintly, from 0 to 1: the share that is paid once this payment is made. */
  nextProgress?: number;
  textType?: TypographyVariant;
}

const Pie = ({ textType = 'CaptionSmall', label, ...ring }: PieProps & { label?: string }) => (
  <CircularProgress {...ring}>
    <StyledText type={textType} maxFontSizeMultiplier={1}>
      {label}
    </StyledText>
  </CircularProgress>
);

const WithPercentage = ({ percentage, ...pie }: PieProps & { percentage: string }) => (
  <Pie {...pie} label={`${percentage}%`} />
);

const WithMessage = ({ message, ...pie }: PieProps & { message: MessageDescriptor }) => (
  <Pie {...pie} label={useTextValue(message)} />
);

/** One payment, as a part of the whole. */
export const InstalmentPie = { WithPercentage, WithMessage };
