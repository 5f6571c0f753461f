import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';

interface WalletPageProps {
  children: ReactNode;
  /** Stays at the bottom, however much there is to read. */
  footer: ReactNode;
}

const SPACIOUS = 740;

/** A page about the phone's wallet. On smaller phones the space around the logo shrinks. */
export function WalletPage({ children, footer }: WalletPageProps) {
  const isSpacious = useWindowDimensions().height >= SPACIOUS;
  return (
    <ScreenBox
      colorMode="light"
      expanded
      ph="l"
      justifyContent="space-between"
      insetTopEnabled={!isSpacious}
      insetBottomEnabled
    >
      <ScrollableBox flexGrow={1} centered showsVerticalScrollIndicator={false}>
        <Icon
          name="VarboLogoV"
          width={36}
          height={54}
          color="green"
          colorMode="dark"
          mb={isSpacious ? 'xxxxl' : 's'}
          style={{ marginTop: isSpacious ? 68 : 16 }}
        />
        {children}
      </ScrollableBox>
      {footer}
    </ScreenBox>
  );
}
