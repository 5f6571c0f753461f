import { Banner } from '@/shared/ui/feedback/Banner';
import { baseColors } from '@/shared/ui/theme/colors';
import { confirmMessages as messages } from './messages';

/** Says why a card is asked for that the customer has linked before. */
export const ConfirmCardBanner = () => (
  <Banner
    title={messages.bannerTitle}
    description={messages.bannerDescription}
    backgroundColor={baseColors.paleGreen}
    textColor={{ color: 'slate' }}
    borderRadius={10}
    mb="m"
  />
);
