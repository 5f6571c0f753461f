import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import type { EnvironmentConfig } from '@/shared/config/environments';
import { allIntercomQueuesDisabled, SupportButtonTypes } from '@/shared/domain/liveChat';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { useEnv } from '@/state/app/environment';
import { customerCurrencySelector, customerPlanDefaultPurchaseFeeSelector } from '@/state/customer/selectors';
import { useHelpArticle } from '@/ui/help/useHelpArticle';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { helpMessages as messages } from './messages';
import { SupportButton } from './SupportButton';
import type { SupportOptionType } from './supportOrder';

interface SupportOption {
  title: MessageDescriptor;
  paragraph: MessageDescriptor;
  buttonName: MessageDescriptor;
  /** The help article that the button opens. Without one it opens a chat with the team for this kind of help. */
  article?: keyof EnvironmentConfig['SUPPORT_BUTTONS'];
  testID: string;
}

const OPTIONS: Record<SupportOptionType, SupportOption> = {
  [SupportButtonTypes.CANT_AFFORD]: {
    title: messages.cantAffordTitle,
    paragraph: messages.cantAffordParagraph,
    buttonName: messages.cantAffordButtonText,
    testID: 'cant-afford-support',
  },
  [SupportButtonTypes.EXPECTING_REFUND]: {
    title: messages.expectingRefundTitle,
    paragraph: messages.expectingRefundParagraph,
    buttonName: messages.expectingRefundButtonText,
    article: 'EXPECTING_REFUND',
    testID: 'expecting-refund-support',
  },
  [SupportButtonTypes.NEED_REFUND]: {
    title: messages.needRefundTitle,
    paragraph: messages.needRefundParagraph,
    buttonName: messages.needRefundButtonText,
    article: 'NEED_REFUND',
    testID: 'need-refund-support',
  },
  [SupportButtonTypes.ISSUE_WITH_REFUND]: {
    title: messages.issueRefundTitle,
    paragraph: messages.issueRefundParagraphOne,
    buttonName: messages.issueRefundButtonText,
    testID: 'issue-with-refund-support',
  },
  [SupportButtonTypes.DISPUTE]: {
    title: messages.disputeTitle,
    paragraph: messages.disputeParagraph,
    buttonName: messages.disputeButtonText,
    testID: 'dispute-support',
  },
  [SupportButtonTypes.FRAUD]: {
    title: messages.fraudTitle,
    paragraph: messages.fraudParagraph,
    buttonName: messages.fraudButtonText,
    testID: 'fraud-support',
  },
  [SupportButtonTypes.GENERAL_TRANSACTION_HELP]: {
    title: messages.generalHelpTitle,
    paragraph: messages.generalHelpParagraph,
    buttonName: messages.generalHelpButtonText,
    testID: 'general-help-support',
  },
};

/** Puts the customer into one queue of the live chat, with the current time in seconds since 1970. */
const intoQueue = (queue: SupportOptionType) => ({
  ...allIntercomQueuesDisabled,
  [queue]: true,
  [`${queue}_at`]: Date.now() / 1000,
});

interface SupportVariantsProps {
  variant: SupportOptionType;
  isLast: boolean;
}

/** One way to get help. `variant` is also the name of its queue in the live chat. */
export function SupportVariants({ variant, isLast }: SupportVariantsProps) {
  const { paragraph, article, ...option } = OPTIONS[variant];
  const { SUPPORT_BUTTONS } = useEnv();
  const openArticle = useHelpArticle();
  const openChat = useOpenChat();

  const chat = () => openChat({ origin: option.testID, screen: 'payment-help-screen' }, intoQueue(variant));
  return (
    <SupportButton
      {...option}
      buttonAction={article ? () => openArticle(SUPPORT_BUTTONS[article]) : chat}
      isLast={isLast}
    >
      <FormattedMessage {...paragraph} type="Subheadline" color="darkGrey" />
      {variant === SupportButtonTypes.ISSUE_WITH_REFUND && <FeeNote />}
    </SupportButton>
  );
}

/** Says that the purchase fee isn't refunded. Empty for customers who pay no fee. */
function FeeNote() {
  const currency = useSelector(customerCurrencySelector);
  const fee = useSelector(customerPlanDefaultPurchaseFeeSelector);
  if (!fee) return null;
  return (
    <Box mt="m">
      <FormattedMessage
        {...messages.issueRefundParagraphTwo}
        values={{ fee: formatCurrencyAsWholeNumber(currency, fee) }}
        type="Subheadline"
        color="darkGrey"
      />
    </Box>
  );
}
