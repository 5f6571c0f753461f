import { defineMessages } from '@/i18n/defineMessages';

export const titleMessages = defineMessages({
  enableYourCard: {
    id: 'merchant.components.varboCardSection.cardTitle.enableYourCard',
    defaultMessage:
      'Enable the Varbo card{productName, select, undefined {} other { for {productName}}} to shop up to {uptoAmount}',
  },
  plusFee: {
    id: 'merchant.components.varboCardSection.cardTitle.plusFee',
    defaultMessage: '+ {fee} fee',
  },
  almostThere: {
    id: 'merchant.components.varboCardSection.cardTitle.almostThere',
    defaultMessage: "You're almost there, Let's add the Varbo card to your digital wallet",
  },
  youReady: {
    id: 'merchant.components.varboCardSection.cardTitle.youReady',
    defaultMessage: "You're ready! 🎉",
  },
  goShop: {
    id: 'merchant.components.varboCardSection.cardTitle.goShop',
    defaultMessage: 'Go shop{anywhere}up to {uptoAmount}',
  },
});

export const noteMessages = defineMessages({
  rememberToEnter: {
    id: 'merchant.components.varboCardSection.cardTitle.remembertoEnter',
    defaultMessage: 'Remember to enter the Varbo card details at checkout',
  },
  loanDisclaimerForUs: {
    id: 'merchant.components.varboCardSection.loanDisclaimerForUs',
    defaultMessage:
      'If you spend less than the amount above, you agree that your loan amount may be adjusted downward to equal the purchase price. E.g., $100 available to spend, purchase {exampleAmount}, your loan will be {firstInstalmentAmount}, split into 4 payments over 6 weeks.',
  },
  energyAdvisoryNote: {
    id: 'merchant.components.DetailsSection.energyAdvisoryNote',
    defaultMessage:
      "Advisory Note: If you're struggling to afford your energy bill, please contact your supplier to discuss ways to pay what you owe – they have to help you come to a solution that works for both of you.",
  },
});

export const affiliateMessages = defineMessages({
  amazon: { id: 'merchant.components.varboCardSection.amazon', defaultMessage: 'amazon' },
  amazonNotes: {
    id: 'merchant.components.varboCardSection.amazonNotes',
    defaultMessage: 'As an Amazon Associate, Varbo earns from qualifying purchases.',
  },
  ebay: { id: 'merchant.components.varboCardSection.ebay', defaultMessage: 'ebay' },
  ebayUk: { id: 'merchant.components.varboCardSection.ebayUk', defaultMessage: 'ebay uk' },
  ebayNotes: {
    id: 'merchant.components.varboCardSection.ebayNotes',
    defaultMessage: 'As an eBay partner, Varbo earns from qualifying purchases.',
  },
});
