import { colors } from '@/shared/theme/colors';
import { Banner } from '@/ui/feedback/Banner';
import { confirmMessages as messages } from './messages';

/** Explains why customers have to enter their linked debit card again. */
export const ConfirmCardBanner = () => (
  <Banner
    title={messages.bannerTitle}
    description={messages.bannerDescription}
    backgroundColor={colors.paleGreen}
    textColor={{ color: 'slate' }}
    borderRadius={10}
    mb="m"
  />
);
