import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { StyledText } from '@/ui/text/StyledText';
import { useSlideIn } from '../entry/useSlideIn';

/** The heading above the purchases of a day. */
export function SectionHeader({ title }: { title: string }) {
  const slideIn = useSlideIn();
  return (
    <AnimatedBox mh="m" mt="m" {...slideIn}>
      <StyledText type="BodyBold" role="heading" aria-level={2}>
        {title}
      </StyledText>
    </AnimatedBox>
  );
}
