import { colors } from '@/shared/theme/colors';
import { Banner } from '@/ui/feedback/Banner';
import { confirmMessages as messages } from './messages';

/** Says why a card is asked for that the customer has linked before. */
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
