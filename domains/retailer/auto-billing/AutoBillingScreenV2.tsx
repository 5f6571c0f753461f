import type { MessageDescriptor } from 'react-intl';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import type { ActiveTab } from '../ActiveTab';
import { ExpandableHeader } from '../tabs/ExpandableHeader';
import { ExpandableTab } from '../tabs/ExpandableTab';
import { AutoBillingInformation } from './AutoBillingInformation';
import { choiceMessages as messages } from './messages';
import { useTermsNavigation } from './useTermsNavigation';

interface AutoBillingScreenV2Props {
  isVarboAnywhere: boolean;
  activeTab: ActiveTab;
  setActiveTab: (tab: ActiveTab) => void;
}

/** Asks whether the payments of all new purchases are to be collected automatically. */
export function AutoBillingScreenV2({ isVarboAnywhere, activeTab, setActiveTab }: AutoBillingScreenV2Props) {
  const navigateToTerms = useTermsNavigation(isVarboAnywhere);

  const drawTab = (name: 'enable' | 'disable', title: MessageDescriptor, preview: MessageDescriptor) => (
    <ExpandableTab
      selected={activeTab[name]}
      header={
        <ExpandableHeader
          selected={activeTab[name]}
          onTabPress={() => setActiveTab({ enable: name === 'enable', disable: name === 'disable' })}
          description={
            <>
              <FormattedMessage {...title} type="Title3" />
              {!activeTab[name] && <FormattedMessage {...preview} type="Caption" color="darkGrey" />}
            </>
          }
          descriptionTestId={`autobilling-${name}-preview`}
          testID={`autobilling-${name}-for-all-new-purchases`}
        />
      }
    >
      <AutoBillingInformation isAutoBillingEnabled={name === 'enable'} navigateToTerms={navigateToTerms} />
    </ExpandableTab>
  );

  return (
    <Box m="m" pb="xxxl">
      <CenteredFormattedMessage {...messages.autoBillingTitle} type="Title1" mb="s" role="heading" />
      {drawTab('enable', messages.enableForAllNew, messages.enableForAllNewPreview)}
      {drawTab('disable', messages.disableForAllNew, messages.disableForAllNewPreview)}
    </Box>
  );
}
