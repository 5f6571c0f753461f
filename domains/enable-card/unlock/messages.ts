import { defineMessages } from '@/i18n/defineMessages';

export const unlockErrorMessages = defineMessages({
  verifyingIdTitle: { id: 'purchase.hooks.verifyingIdTitle', defaultMessage: 'Verifying your ID' },
  verifyingIdMessage: {
    id: 'purchase.hooks.verifyingIdMessage',
    defaultMessage:
      'We are currently verifying your ID, until we have done this, you will not be able to make a purchase with Varbo. We will email you once your ID has been verified.',
  },
  noCardTitle: { id: 'purchase.hooks.noCardTitle', defaultMessage: 'Card not ready yet' },
  noCardMessage: {
    id: 'purchase.hooks.noCardMessage',
    defaultMessage:
      "You're a little too fast for us as we don't have the Varbo card ready yet. Please give us a few minutes and try again.",
  },
  noAccountSetupMessage: {
    id: 'purchase.hooks.noAccountSetupMessage',
    defaultMessage:
      "We're still busy setting up your account in the background right now. This means you can't shop just yet, but please check back soon and you will be able to, thanks!",
  },
  backToStorefront: { id: 'purchase.hooks.backToStorefront', defaultMessage: 'Back to Storefront' },
  genericErrorMessage: {
    id: 'purchase.hooks.genericErrorMessage',
    defaultMessage: 'Oops, something went wrong',
  },
});
