import { View } from 'react-native';
import styled from 'styled-components/native';
import { useLoading } from '@/shared/store/useRequestState';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { fetchPromoInfo, updateAxiosClients } from '@/state/app/actions';
import { useRewardsPercentage } from '@/ui/hooks/useRewardsPercentage';
import { Icon } from '@/ui/icons/Icon';
import { BlurBox } from '@/ui/layout/BlurBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

interface PaymentExampleProps extends Pick<SpacingProps, 'ml' | 'mr'> {
  method: 'payIn4' | 'payIn1';
}

/** One way to pay, in a small box. */
export function PaymentExample({ method, ...margins }: PaymentExampleProps) {
  const { promoRewardsPercentage: rewardsPercentage } = useRewardsPercentage();
  // Until the back end has answered, `rewardsPercentage` is the rate for when it can't be reached.
  const isAwaited = useLoading(updateAxiosClients.loadingKey, fetchPromoInfo.loadingKey);
  return (
    <ShadowBox {...margins}>
      <Container>
        <Veil>
          <Box horizontal>
            <ShadowMessage {...messages[method]} type="BodyBold" expanded />
            <Icon name="CheckMarkCircle" size={20} color="green" colorMode="dark" style={RIGID} />
          </Box>
          {method === 'payIn1' && (
            <ShadowMessage
              {...messages.percentBack}
              values={{ rewardsPercentage }}
              type="Subheadline"
              style={{ opacity: isAwaited ? 0 : 1 }}
            />
          )}
        </Veil>
      </Container>
    </ShadowBox>
  );
}

/** A browser would squeeze the icon otherwise. */
const RIGID = { flexShrink: 0 };

const ShadowBox = styled(View)<SpacingProps>`
  ${SpacingStyle}
  flex: 1;
  border-radius: 10px;
  shadow-color: ${({ theme }) => theme.colors.slate};
  shadow-offset: 0px 4px;
  shadow-opacity: 0.6;
  shadow-radius: 10px;
`;

const Container = styled(BlurBox).attrs({ blurType: 'light', blurAmount: 10 })`
  flex-grow: 1;
  border-radius: 10px;
  overflow: hidden;
  elevation: 10;
`;

/** Keeps white text readable on any blur, even the plain white of systems that reduce transparency. */
const Veil = styled(Box)`
  flex-grow: 1;
  padding: 9px 15px;
  border: 1px solid ${({ theme }) => theme.colors.lowOpacity.white};
  border-radius: 10px;
  min-height: 64px;
  background-color: ${({ theme }) => theme.colors.highOpacity.forestGreen};
`;

const ShadowMessage = styled(FormattedMessage).attrs({ color: 'white', maxFontSizeMultiplier: 1.3 })`
  text-shadow: 0 0 3.98734px rgba(0, 0, 0, 0.3);
`;
