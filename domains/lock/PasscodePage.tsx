import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { FullWidthContainer } from './FullWidthContainer';
import { PASSCODE_LENGTH } from './passcodeLength';
import { SecureInput } from './SecureInput';

interface PasscodePageProps {
  title: MessageDescriptor;
  inputLength: number;
  isShown: boolean;
  /** Drawn below the dots. */
  children?: ReactNode;
}

export const PasscodePage = ({ title, inputLength, isShown, children }: PasscodePageProps) => (
  <FullWidthContainer ph="m" aria-hidden={!isShown}>
    <FormattedMessage {...title} type="Title2" center mb="xl" maxFontSizeMultiplier={1.3} role="heading" />
    <SecureInput length={PASSCODE_LENGTH} inputLength={inputLength} />
    {children}
  </FullWidthContainer>
);
