import { colors } from '@/shared/theme/colors';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Banner } from '@/ui/feedback/Banner';
import { CheckInactive } from '@/ui/feedback/CheckInactive';
import { CircularProgress } from '@/ui/feedback/CircularProgress';
import { DisplayTag } from '@/ui/feedback/DisplayTag';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { RetailerDisplayTag } from '@/ui/feedback/RetailerDisplayTag';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

const nothing = () => {};

export const FeedbackSection = () => (
  <Box gap={12}>
    <Banner
      title="Increase your spend limit"
      description="Link your bank account to see whether you can spend more."
      iconName="SavingBank"
      iconColor={{ color: 'green', colorMode: 'light' }}
      backgroundColor={colors.paleGreen}
      ctaProps={{ title: 'Link now', onPress: nothing }}
    />
    <Banner
      title="You have an overdue payment"
      textColor={{ color: 'white' }}
      iconName="ExclamationMarkCircle"
      iconColor={{ color: 'red', colorMode: 'dark' }}
      backgroundColor={colors.slate}
      rightItem={
        <TouchableIcon iconName="Close" size={12} colorMode="dark" mr="m" accessibilityLabel="Dismiss" />
      }
    />
    <Banner
      title="Payments are delayed"
      description="We are looking into it."
      subDescription="Last updated 5 minutes ago"
      iconName="ExclamationMarkCircle"
      iconColor={{ color: 'amber', colorMode: 'light' }}
      backgroundColor={colors.white}
    />
    <Box horizontal centered flexWrap="wrap" gap={12}>
      <DisplayTag text="No fees" color="feeTag" />
      <DisplayTag text="10% off" color="voucherTag" />
      <DisplayTag text="5% rewards" color="rewardTag" />
      <DisplayTag text="In paler purple" color="purple" />
      <CheckInactive />
    </Box>
    <Box horizontal flexWrap="wrap" gap={12}>
      <Box width={160} height={100} borderRadius={12} backgroundColor={colors.paleBlue}>
        <RetailerDisplayTag text="New" color="purple" />
      </Box>
      <LoadingIndicator />
      <CircularProgress progress={0.25} nextProgress={0.5}>
        <StyledText type="Caption">25%</StyledText>
      </CircularProgress>
      <Box width={90} height={100} borderRadius={12} overflow="hidden">
        <LoadingIndicator fullscreen colorMode="dark" />
      </Box>
    </Box>
  </Box>
);
