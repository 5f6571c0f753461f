import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import type { HelpCentrePage } from '@/shared/config/settingsTypes';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { customerHasMadeAPurchaseSelector } from '@/state/customer/purchaseSelectors';
import { useIntercom } from '@/ui/help/useIntercom';
import type { IconName } from '@/ui/icons/Icon';
import { HelpRow } from '../HelpRow';
import { SectionTitle } from '../SectionTitle';
import { messages } from './messages';

interface QuickLink {
  name: HelpCentrePage;
  message: MessageDescriptor;
  icon: IconName;
  isCollection?: boolean;
}

const GETTING_STARTED: QuickLink = {
  name: 'GETTING_STARTED',
  message: messages.gettingStarted,
  icon: 'OnlineFilled',
  isCollection: true,
};
const LIMIT_CHANGES: QuickLink = { name: 'LIMIT_CHANGES', message: messages.limitChanges, icon: 'Sort' };

/** Links to what the help centre says on the most common questions. */
export function QuickLinks() {
  const { openIntercomArticle, openIntercomCollection } = useIntercom();
  const { countryCode } = useCountry();
  const hasPurchases = useSelector(customerHasMadeAPurchaseSelector);
  const links: QuickLink[] = [
    hasPurchases ? LIMIT_CHANGES : GETTING_STARTED,
    { name: 'REFUNDS', message: messages.refunds, icon: 'Return', isCollection: true },
    { name: 'CARD_NOT_WORKING', message: messages.cardNotWorking, icon: 'Warning' },
    {
      name: 'CANT_PAY_BACK',
      message: messages.cantPayBack,
      icon: 'Delete',
      isCollection: countryCode !== CountryCode.US,
    },
    { name: 'LINKING_DEBIT_CARD', message: messages.linkingDebitCard, icon: 'Link' },
  ];

  return (
    <>
      <SectionTitle {...messages.quickLinks} />
      {links.map(({ name, message, icon, isCollection }) => (
        <HelpRow
          key={name}
          label={message}
          icon={icon}
          border={name !== 'LINKING_DEBIT_CARD'}
          onPress={() =>
            isCollection
              ? openIntercomCollection({ collectionName: name })
              : openIntercomArticle({ articleName: name })
          }
        />
      ))}
    </>
  );
}
