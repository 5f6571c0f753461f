import type { ComponentProps } from 'react';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';

interface GroupTitleProps extends Omit<ComponentProps<typeof StyledText>, 'children'> {
  title: TextValue;
}

/** The heading of a group of shops. */
export const GroupTitle = ({ title, ...text }: GroupTitleProps) => (
  <StyledText type="Title3Regular" role="heading" aria-level={2} mh="m" {...text}>
    {useTextValue(title)}
  </StyledText>
);
