import { defineMessages } from '@/i18n/defineMessages';

export const helpMessages = defineMessages({
  cantAffordTitle: {
    id: 'paymentHelp.cantAffordTitle',
    defaultMessage: "I can't afford to pay my next instalment",
  },
  cantAffordParagraph: {
    id: 'paymentHelp.cantAffordParagraph',
    defaultMessage:
      'If you’re experiencing financial difficulties, get in touch with us as soon as possible so we can try to help.',
  },
  cantAffordButtonText: { id: 'paymentHelp.cantAffordButtonText', defaultMessage: 'Get help' },
  expectingRefundTitle: {
    id: 'paymentHelp.expectingRefundTitle',
    defaultMessage: 'I’m expecting a refund from retailer',
  },
  expectingRefundParagraph: {
    id: 'paymentHelp.expectingRefundParagraph',
    defaultMessage:
      "If you've got an upcoming payment with Varbo, please proceed with making it. We are unable to stop the payment until we receive the refund from your retailer.",
  },
  expectingRefundButtonText: { id: 'paymentHelp.expectingRefundButtonText', defaultMessage: 'Read on' },
  needRefundTitle: {
    id: 'paymentHelp.needRefundTitle',
    defaultMessage: 'I need refund from the retailer',
  },
  needRefundParagraph: {
    id: 'paymentHelp.needRefundParagraph',
    defaultMessage:
      'The quickest way to get a refund is to contact the retailer directly. Please note refunds can take up to 14 working days, but this can vary depending on the retailer.',
  },
  needRefundButtonText: { id: 'paymentHelp.needRefundButtonText', defaultMessage: 'Learn more' },
  issueRefundTitle: {
    id: 'paymentHelp.issueRefundTitle',
    defaultMessage: 'I have an issue with my refund',
  },
  issueRefundParagraphOne: {
    id: 'paymentHelp.issueRefundParagraphOne',
    defaultMessage: 'If you think your refund is incorrect, please get in touch so we can try to help.',
  },
  issueRefundParagraphTwo: {
    id: 'paymentHelp.issueRefundParagraphTwo',
    defaultMessage:
      'Please note that when a {fee} fee has been applied to your order, this will not be refunded.',
  },
  issueRefundButtonText: { id: 'paymentHelp.issueRefundButtonText', defaultMessage: 'Resolve my refund' },
  disputeTitle: {
    id: 'paymentHelp.disputeTitle',
    defaultMessage: 'I recognise this transaction but want to dispute it',
  },
  disputeParagraph: {
    id: 'paymentHelp.disputeParagraph',
    defaultMessage:
      'The fastest way to dispute a transaction is directly with the retailer. If the retailer doesn’t resolve the problem within 14 days, we might be able to help.',
  },
  disputeButtonText: { id: 'paymentHelp.disputeButtonText', defaultMessage: 'Dispute' },
  fraudTitle: { id: 'paymentHelp.fraudTitle', defaultMessage: 'I don’t recognise this transaction' },
  fraudParagraph: {
    id: 'paymentHelp.fraudParagraph',
    defaultMessage:
      'If you think someone has used your card without your permission, please let us know immediately.',
  },
  fraudButtonText: { id: 'paymentHelp.fraudButtonText', defaultMessage: 'Report fraud' },
  generalHelpTitle: {
    id: 'paymentHelp.generalHelpTitle',
    defaultMessage: 'I need help with this transaction',
  },
  generalHelpParagraph: {
    id: 'paymentHelp.generalHelpParagraph',
    defaultMessage:
      'If you’re experiencing financial difficulties, get in touch with us as soon as possible so we can try to help.',
  },
  generalHelpButtonText: { id: 'paymentHelp.generalHelpButtonText', defaultMessage: 'Get help' },
});
