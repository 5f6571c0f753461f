import type { ColorName } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { UnorderedList } from '@/ui/lists/UnorderedList';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LearnMoreModal } from './LearnMoreModal';
import { informationMessages } from './messages';

interface AutoBillingInformationProps {
  isAutoBillingEnabled: boolean;
  navigateToTerms: () => void;
  color?: ColorName;
  /** Replaces the usual texts on a screen that words them differently. */
  messages?: typeof informationMessages;
  learnMoreTestID?: string;
}

/** Explains what it means that payments are collected automatically, or that they are not. */
export function AutoBillingInformation({
  isAutoBillingEnabled,
  navigateToTerms,
  color = 'darkGrey',
  messages = informationMessages,
  learnMoreTestID = 'auto-billing-terms-link',
}: AutoBillingInformationProps) {
  const { showModal, hideModal } = useModal();
  const learnMore = () => showModal(<LearnMoreModal onClose={hideModal} />, { key: 'auto-billing' });

  const bold = { type: 'SubheadlineBold', color } as const;
  const enabled = {
    message: messages.listItem1,
    params: {
      automaticallyCollected: <FormattedMessage {...messages.automaticallyCollected} {...bold} />,
      learnMore: (
        <FormattedMessage {...messages.learnMore} {...LINK} onPress={learnMore} testID={learnMoreTestID} />
      ),
    },
  };
  const disabled = {
    message: messages.listItem1Disabled,
    params: { manuallyPaying: <FormattedMessage {...messages.manuallyPaying} {...bold} /> },
  };
  const terms = (
    <FormattedMessage
      {...messages.termsAndConditions}
      {...LINK}
      onPress={navigateToTerms}
      testID="auto-billing-terms-link"
    />
  );

  return (
    <>
      <Box m="m">
        <UnorderedList
          list={[
            isAutoBillingEnabled ? enabled : disabled,
            { message: messages.listItem2 },
            { message: messages.listItem3 },
          ]}
          color={color}
        />
      </Box>
      <Box mh="m">
        <FormattedMessage
          {...(isAutoBillingEnabled ? messages.note : messages.noteDisabled)}
          values={{ terms }}
          type="Subheadline"
          color={color}
        />
      </Box>
    </>
  );
}

const LINK = { type: 'Subheadline', color: 'brightBlue', textDecorationLine: 'underline' } as const;
