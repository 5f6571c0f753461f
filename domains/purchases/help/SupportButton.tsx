import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import styled from 'styled-components/native';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface SupportButtonProps {
  title: MessageDescriptor;
  buttonName: MessageDescriptor;
  buttonAction: () => void;
  isLast: boolean;
  testID: string;
  /** Explains what the customer should know before they press the button. */
  children: ReactNode;
}

/** One way to get help. */
export const SupportButton = ({
  title,
  buttonName,
  buttonAction,
  isLast,
  testID,
  children,
}: SupportButtonProps) => (
  <SupportButtonContainer isLast={isLast} testID={testID}>
    <FormattedMessage {...title} type="BodyBold" mb="s" role="heading" aria-level={2} />
    {children}
    <Button
      title={buttonName}
      variant="secondary"
      onPress={buttonAction}
      mt="m"
      mb="l"
      testID={`${testID}-button`}
    />
  </SupportButtonContainer>
);

const SupportButtonContainer = styled(Box).attrs({ mv: 'm' })<{ isLast: boolean }>`
  border-bottom-width: ${({ isLast }) => (isLast ? 0 : 1)}px;
  border-bottom-color: ${({ theme }) => theme.colors.lightGrey};
`;
