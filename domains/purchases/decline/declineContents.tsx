import type { ReactElement } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { DECLINE_NOTIFICATION_TYPES } from '@/shared/domain/declineNotificationTypes';
import { destinations } from '@/shared/navigation/destinations';
import type { Target } from '@/shared/navigation/routeParams';
import { DashStyledPoint, LimitParagraph, NumberedStyledPoint, OverdueHelp, Paragraph } from './bodyParts';
import {
  acquirerDeclinedMessages as acquirerDeclined,
  blockedMerchantMessages as blockedMerchant,
  completeIdvMessages as completeIdv,
  insufficientFundsMessages as insufficientFunds,
  limitDailyMessages as limitDaily,
  limitMonthlyMessages as limitMonthly,
  limitSplitMessages as limitSplit,
  limitTransactionMessages as limitTransaction,
  notUnlockedMessages as notUnlocked,
  overdueMessages as overdue,
  wrongRetailerMessages as wrongRetailer,
} from './messages';

interface DeclineNotificationContent {
  title: MessageDescriptor;
  /** The video, and a picture that shows until it plays. Both are files on the asset host. */
  video?: { file: string; thumbnail: string };
  /** A file on the asset host. */
  image?: string;
  body: ReactElement;
  buttonText: MessageDescriptor;
  /** Where the button leads. */
  target: Target;
}

const MONTHLY_LIMIT = 5000;
const DAILY_LIMIT = 2000;
const TRANSACTION_LIMIT = 2000;

const HOW_TO_ENABLE = {
  file: 'how-to-enable-your-varbo-card.mp4',
  thumbnail: 'how-to-enable-your-varbo-card.png',
};

const {
  OVERDUE_INSTALMENT,
  NOT_UNLOCKED_RETAILER,
  INSUFFICIENT_FUNDS,
  WRONG_RETAILER_UNLOCKED,
  BLOCKED_MERCHANT,
  COMPLETE_IDV,
  ACQUIRER_DECLINED,
  LIMIT_MONTHLY,
  LIMIT_DAILY,
  LIMIT_TRANSACTION,
  LIMIT_SPLIT,
} = DECLINE_NOTIFICATION_TYPES;

/** Why a card purchase was declined, and what can be done about it. */
export const declineContents: Record<DECLINE_NOTIFICATION_TYPES, DeclineNotificationContent> = {
  [OVERDUE_INSTALMENT]: {
    title: overdue.titleSingle,
    video: { file: 'decline_due_to_overdue_instalment.mp4', thumbnail: 'how_to_make_a_payment.png' },
    body: (
      <>
        <Paragraph text={overdue.paragraph} />
        <OverdueHelp />
      </>
    ),
    buttonText: overdue.payNowButton,
    target: destinations.upcomingPurchases,
  },
  [NOT_UNLOCKED_RETAILER]: {
    title: notUnlocked.title,
    video: HOW_TO_ENABLE,
    body: (
      <>
        <Paragraph text={notUnlocked.paragraph} />
        <NumberedStyledPoint number={1} text={notUnlocked.pointOne} />
        <NumberedStyledPoint number={2} text={notUnlocked.pointTwo} />
        <NumberedStyledPoint number={3} text={notUnlocked.pointThree} />
      </>
    ),
    buttonText: notUnlocked.buttonText,
    target: destinations.dashboard(),
  },
  [INSUFFICIENT_FUNDS]: {
    title: insufficientFunds.title,
    image: 'decline-insufficient-funds.png',
    body: (
      <>
        <Paragraph text={insufficientFunds.paragraph} />
        <NumberedStyledPoint number={1} text={insufficientFunds.pointOne} />
        <NumberedStyledPoint number={2} text={insufficientFunds.pointTwo} />
      </>
    ),
    buttonText: insufficientFunds.buttonText,
    target: destinations.dashboard(),
  },
  [WRONG_RETAILER_UNLOCKED]: {
    title: wrongRetailer.title,
    video: HOW_TO_ENABLE,
    body: (
      <>
        <Paragraph text={wrongRetailer.paragraph} />
        <NumberedStyledPoint number={1} text={wrongRetailer.pointOne} />
        <NumberedStyledPoint number={2} text={wrongRetailer.pointTwo} />
        <NumberedStyledPoint number={3} text={wrongRetailer.pointThree} />
        <NumberedStyledPoint number={4} text={wrongRetailer.pointFour} />
      </>
    ),
    buttonText: wrongRetailer.buttonText,
    target: destinations.dashboard(),
  },
  [BLOCKED_MERCHANT]: {
    title: blockedMerchant.title,
    image: 'coffee.png',
    body: (
      <>
        <Paragraph text={blockedMerchant.paragraphOne} />
        <Paragraph text={blockedMerchant.paragraphTwo} />
      </>
    ),
    buttonText: blockedMerchant.buttonText,
    target: destinations.dashboard(),
  },
  [COMPLETE_IDV]: {
    title: completeIdv.title,
    image: 'movie.png',
    body: (
      <>
        <Paragraph text={completeIdv.paragraph} />
        <DashStyledPoint text={completeIdv.pointOne} />
        <DashStyledPoint text={completeIdv.pointTwo} />
        <DashStyledPoint text={completeIdv.pointThree} />
      </>
    ),
    buttonText: completeIdv.buttonText,
    target: destinations.identityCheck,
  },
  [ACQUIRER_DECLINED]: {
    title: acquirerDeclined.title,
    image: 'coffee.png',
    body: (
      <>
        <Paragraph text={acquirerDeclined.paragraphOne} />
        <Paragraph text={acquirerDeclined.paragraphTwo} />
      </>
    ),
    buttonText: acquirerDeclined.buttonText,
    target: destinations.dashboard(),
  },
  [LIMIT_MONTHLY]: {
    title: limitMonthly.title,
    image: 'leg-up.png',
    body: (
      <>
        <LimitParagraph text={limitMonthly.paragraphOne} limit={MONTHLY_LIMIT} />
        <Paragraph text={limitMonthly.paragraphTwo} />
        <Paragraph text={limitMonthly.paragraphThree} />
      </>
    ),
    buttonText: limitMonthly.buttonText,
    target: destinations.dashboard(),
  },
  [LIMIT_DAILY]: {
    title: limitDaily.title,
    image: 'leg-up.png',
    body: (
      <>
        <LimitParagraph text={limitDaily.paragraphOne} limit={DAILY_LIMIT} />
        <Paragraph text={limitDaily.paragraphTwo} />
        <Paragraph text={limitDaily.paragraphThree} />
      </>
    ),
    buttonText: limitDaily.buttonText,
    target: destinations.dashboard(),
  },
  [LIMIT_TRANSACTION]: {
    title: limitTransaction.title,
    image: 'leg-up.png',
    body: (
      <>
        <LimitParagraph text={limitTransaction.paragraphOne} limit={TRANSACTION_LIMIT} />
        <Paragraph text={limitTransaction.paragraphTwo} />
      </>
    ),
    buttonText: limitTransaction.buttonText,
    target: destinations.dashboard(),
  },
  [LIMIT_SPLIT]: {
    title: limitSplit.title,
    image: 'leg-up.png',
    body: (
      <>
        <Paragraph text={limitSplit.paragraphOne} />
        <Paragraph text={limitSplit.paragraphTwo} />
      </>
    ),
    buttonText: limitSplit.buttonText,
    target: destinations.purchases,
  },
};
