import { FadeIn, FadeOut } from 'react-native-reanimated';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { CircleRetailer } from '@/ui/retailer/CircleRetailer';
import { RetailerIcon } from '@/ui/retailer/RetailerIcon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { ECJStep } from '../ECJStep';
import { drawerMessages as messages } from './messages';

interface HeaderProps {
  isVarboAnywhere: boolean;
  ecjAnywhereStep: ECJStep;
  retailerLogo?: string;
  retailerName?: string;
  loading: boolean;
}

const LOGO_SIZE = 44;

/** What the step asks, and the shop that it is about. */
export const Header = ({
  isVarboAnywhere,
  ecjAnywhereStep,
  retailerLogo,
  retailerName,
  loading,
}: HeaderProps) => (
  <Box horizontal centered gap={16} m="m" testID="ecj-sheet-header-container">
    {loading && !isVarboAnywhere ? (
      <LoadingPlaceholder width={LOGO_SIZE} height={LOGO_SIZE} borderRadius={LOGO_SIZE / 2} m="none" />
    ) : (
      <Box testID={`ecj-sheet-logo-${isVarboAnywhere ? 'anywhere' : 'retailer'}-container`}>
        {isVarboAnywhere ? (
          <RetailerIcon varboAnywhere size={LOGO_SIZE} />
        ) : (
          <CircleRetailer logo={retailerLogo} location="ecj" size={LOGO_SIZE} />
        )}
      </Box>
    )}
    <Box expanded>
      {isVarboAnywhere && ecjAnywhereStep === ECJStep.WHERE_TO_PAY ? (
        <AnimatedBox key="where" exiting={FadeOut.duration(200)}>
          <FormattedMessage
            {...messages.whereToPayTitle}
            type="HeadlineBold"
            role="heading"
            testID="ecj-where-to-pay-title"
          />
        </AnimatedBox>
      ) : (
        <AnimatedBox key="how" entering={FadeIn.duration(200).delay(100)}>
          <FormattedMessage
            {...messages.howYouLikeToPay}
            type="HeadlineBold"
            role="heading"
            testID="ecj-how-to-pay-title"
          />
        </AnimatedBox>
      )}
      {isVarboAnywhere ? (
        <FormattedMessage {...messages.anywhereSubtitle} color="darkGrey" testID="ecj-how-to-pay-subtitle" />
      ) : (
        <StyledText color="darkGrey" testID="ecj-how-to-pay-subtitle">
          {retailerName}
        </StyledText>
      )}
    </Box>
  </Box>
);
